namespace Vexa.Game.CareerModes;

/// <summary>The first steps of a new coach. Careers store their numbers.</summary>
public enum StarterChallenge
{
    SeeLineup = 0,
    WinMatch = 1,
    VisitFrontOffice = 2,
    VisitMinorTeam = 3,
    CoachAfterFirstWeek = 4,
    MarkProspect = 5,
    SeeAwards = 6,
    ChooseShop = 7,
    BookShow = 8,
    CoachInSecondHalf = 9,
    ReadHelp = 10,
    WinTitle = 16,
}
