namespace Vexa.Game.League;

/// <summary>The difficulties that a new career offers.</summary>
public enum ConfigurationDifficulty
{
    REGULAR = 0,
    HARD = 1,
    EXTREME = 2,

    /// <summary>The league follows the coach's results.</summary>
    DYNAMIC = 3,

    INTERMEDIATE = 4,
}
