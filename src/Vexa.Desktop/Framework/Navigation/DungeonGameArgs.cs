namespace Vexa.Desktop.Framework;

/// <summary>A live match of a dungeon run.</summary>
public sealed record DungeonGameArgs(BasketballTeam CoachTeam, BasketballTeam VisitorTeam, List<int> ListModifiers) : INavigationArgs
{
    /// <summary>Says what a defeat costs.</summary>
    public DungeonMetadata? Dungeon { get; init; }

    /// <summary>What is left of the run's life.</summary>
    public int Life { get; init; }
}
