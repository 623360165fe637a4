namespace Vexa.Game.Football;

/// <summary>What both coaches have called for a play.</summary>
public readonly record struct Calls(FootballGameStrategy Offense, FootballGameStrategy Defense)
{
    /// <summary>The defence has seen it coming.</summary>
    public bool HasCountered => Offense.Type == Defense.Counter;

    public bool IsRunningPlay => Offense.Type == FootballGameStrategy.TypeRunningPlay;
}
