namespace Vexa.Game.Narrative;

/// <summary>How a game was won.</summary>
public enum GameCourse
{
    Overtime,
    LateComeback,
    SecondHalfComeback,
    LastQuarter,
    NarrowEscape,
    EarlyLead,
    OneQuarter,
    SteadyLead,
}
