namespace Vexa.Game.LifeSim;

/// <summary>What arenas can build, sell and serve.</summary>
[NotBuiltYet]
public sealed class StadiumData
{
    public StadiumChefData StadiumChefData { get; init; } = new();
}
