namespace Vexa.Game.CareerModes;

/// <summary>A kind of generator, and how many of them a minor team has.</summary>
public readonly record struct OwnedGenerator(IdleGenerator Kind, int Count)
{
    public bool IsComplete => Count >= Kind.MaxLevel;

    /// <summary>For each win.</summary>
    public double Revenue => Kind.GetRevenuePerClick(Count);

    public int NextPrice => Kind.GetNextLevelPrice(Count).TruncateToInt();
}
