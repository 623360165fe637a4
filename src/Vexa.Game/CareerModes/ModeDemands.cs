namespace Vexa.Game.CareerModes;

/// <summary>The options that a mode settles itself, whatever the player has chosen. What is empty is left to him.</summary>
public sealed record ModeDemands
{
    public bool? RandomRosters { get; init; }

    public bool? Injuries { get; init; }

    public bool? HardInjuries { get; init; }

    public bool? ShortSeason { get; init; }
}
