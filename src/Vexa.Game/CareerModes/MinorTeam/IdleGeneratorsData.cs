namespace Vexa.Game.CareerModes;

/// <summary>The minor team's generators, one of each revenue type.</summary>
public sealed class IdleGeneratorsData
{
    public List<IdleGenerator> ListGenerators { get; init; } = [];

    public IdleGenerator GetGeneratorByRevenueType(int revenueType) => ListGenerators.First(generator => generator.RevenueType == revenueType);
}
