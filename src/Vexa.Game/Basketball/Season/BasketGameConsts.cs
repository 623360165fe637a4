/*
 * Fixes the days on which the basketball season holds its events, for the league and for college.
 * BasketballSeason compares its CurrentDay with the award days in switch labels, so these have to
 * stay compile-time constants, and two that meet in one switch must differ or it won't compile.
 */
namespace Vexa.Game.Basketball;

/// <summary>The basketball calendar. Days are 0-based indexes of the season's game days.</summary>
public static class BasketGameConsts
{
    public const int SeasonLength = 82;
    public const int SeasonLengthCollege = 32;
    public const int PreseasonLength = 8;
    public const int DraftDay = 60;
    public const int DraftRoundsCount = 2;
    public const int AllStarDay = GameConsts.AllStarDay;
    public const int MvpElectionDay = GameConsts.MvpElectionDay;
    public const int PositionPlayersYearElectionDay = GameConsts.PositionPlayersYearElectionDay;
    public const int RookieElectionDay = GameConsts.RookieElectionDay;
    /// <summary>
    /// Lies within the 32 of SeasonLengthCollege, as the contest day below does.
    /// </summary>
    public const int CollegeAwardsDay = 28;
    public const int CollegeLegendsContestDay = 15;

    /// <summary>A day of the preseason.</summary>
    public const int CoverDay = 4;

    public const int DraftOpeningDay = 20;
    public const int CollegePreDraftDay = 24;
    public const int PlayerSoonRetiringDay = 27;
    public const int DraftDayProjections = 55;
    public const int DraftDayProspectInterview = 56;
    public const int DraftDayPreGame = 57;
    public const int PlayerTrainingRequest = 61;
}
