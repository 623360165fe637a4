namespace Vexa.Game.Narrative;

/// <summary>How a game was won and, in the playoffs, what that means for the series.</summary>
public enum GameCourse
{
    Overtime,
    SeveralOvertimes,
    LateComeback,
    SecondHalfComeback,
    LastQuarter,
    NarrowEscape,
    EarlyLead,
    OneQuarter,
    SteadyLead,
    SeriesOpened,
    SeriesLed,
    SeriesLevel,
    SeriesShortened,
    SeriesWon,
    KnockedOut,
    Title,
}
