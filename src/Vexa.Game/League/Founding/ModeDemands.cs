namespace Vexa.Game.League;

/// <summary>The options that a mode settles itself, whatever the player has chosen. What is empty is left to him.</summary>
public sealed record ModeDemands
{
    public bool? RandomRosters { get; private init; }

    public bool? Injuries { get; private init; }

    public bool? HardInjuries { get; private init; }

    public bool? ShortSeason { get; private init; }

    public static ModeDemands Of(GameMode mode) => mode switch
    {
        GameMode.JAM => new ModeDemands { Injuries = true, HardInjuries = true },
        GameMode.COLLEGE => new ModeDemands { RandomRosters = true, Injuries = true, ShortSeason = false },
        _ => new ModeDemands(),
    };
}
