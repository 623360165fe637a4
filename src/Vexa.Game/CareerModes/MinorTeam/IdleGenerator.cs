namespace Vexa.Game.CareerModes;

/// <summary>Something that produces by itself and costs more with each one owned.</summary>
public sealed class IdleGenerator
{
    public int Id { get; init; }

    /// <summary>What it produces: one of <see cref="MinorTeam"/>'s revenue types.</summary>
    public int revenueType { get; init; }

    public int initialCost { get; init; }
    public double initialRevenue { get; init; }
    public double coefficient { get; init; }

    /// <summary>The most that can be owned.</summary>
    public int maxLevel { get; init; } = 10;

    /// <summary>What this many of them produce at once.</summary>
    public double GetRevenuePerClick(int count) => initialRevenue * count;

    /// <summary>What one more costs when there are this many.</summary>
    public double GetNextLevelPrice(int count) => initialCost * Math.Pow(coefficient, count);
}
