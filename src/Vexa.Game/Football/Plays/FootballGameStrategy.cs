namespace Vexa.Game.Football;

/// <summary>A play of the book: what a side does with the ball, or against it.</summary>
public sealed class FootballGameStrategy
{
    public const int TypeRunningPlay = 0;
    public const int TypePassingShortPlay = 1;
    public const int TypePassingMediumPlay = 2;
    public const int TypePassingLongPlay = 3;
    public const int TypePunt = 4;
    public const int TypeFieldGoal = 5;

    private const int MalusOfOtherPasses = 20;

    /// <summary>Below 100, and unique among the offence's plays, or among the defence's.</summary>
    public int Id { get; init; }

    public string Name { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>What the offence does. A defence has none.</summary>
    public int Type { get; init; }

    public bool IsLongPass { get; init; }

    /// <summary>0 for a short way and 1 for a longer one: coaches are better at one of them.</summary>
    public int DistanceType { get; init; }

    /// <summary>What the play adds to a pass's chance, in percent.</summary>
    public int PassBonus { get; init; }

    /// <summary>The yards that it adds to a run.</summary>
    public int RunBonus { get; init; }

    /// <summary>The type of play that this defence has been drawn up against.</summary>
    public int Counter { get; init; }

    /// <summary>The yards that this defence takes from a run.</summary>
    public int MalusRun { get; init; }

    /// <summary>What it takes from a pass's chance, in percent.</summary>
    public int MalusShortPass { get; init; }

    public int MalusMediumPass { get; init; }

    /// <summary>Who may run with the ball, or catch it.</summary>
    public List<int> ListPlayerPositions { get; init; } = [];

    public int GetPassingMalus(int offensiveStrategyType) => offensiveStrategyType switch
    {
        TypePassingShortPlay => MalusShortPass,
        TypePassingMediumPlay => MalusMediumPass,
        _ => MalusOfOtherPasses,
    };
}
