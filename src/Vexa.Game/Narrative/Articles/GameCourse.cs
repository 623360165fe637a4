namespace Vexa.Game.Narrative;

/// <summary>How a game was won, and what that means for the series or for a long run of wins or losses.</summary>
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
    FinalsReached,
    FinalsOpened,
    FinalsLed,
    FinalsLevel,
    FinalsShortened,

    /// <summary>Each has won three games, and the last one decides.</summary>
    FinalsDrawnOut,
    TitleInLastGame,
    Title,
    TitleKept,
    ChampionsOut,
    Streak,
    Slump,
    StreakEnded,
    SlumpEnded,
}
