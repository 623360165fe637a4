namespace Vexa.Desktop.Framework;

/// <summary>A live match of a dungeon run.</summary>
public sealed record DungeonGameArgs(BasketballTeam CoachTeam, BasketballTeam VisitorTeam, List<int> ListModifiers) : INavigationArgs;
