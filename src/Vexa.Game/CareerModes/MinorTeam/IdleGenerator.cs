namespace Vexa.Game.CareerModes;

/// <summary>Something that produces by itself and costs more with each one owned.</summary>
public sealed class IdleGenerator
{
    public int Id { get; init; }

    /// <summary>What it produces: one of <see cref="MinorTeam"/>'s revenue types.</summary>
    public int RevenueType { get; init; }

    public int InitialCost { get; init; }
    public double InitialRevenue { get; init; }
    public double Coefficient { get; init; }

    /// <summary>The most that can be owned.</summary>
    public int MaxLevel { get; init; } = 10;

    /// <summary>What this many of them produce at once.</summary>
    public double GetRevenuePerClick(int count) => InitialRevenue * count;

    /// <summary>What one more costs when there are this many.</summary>
    public double GetNextLevelPrice(int count) => InitialCost * Math.Pow(Coefficient, count);
}
