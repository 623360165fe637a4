namespace Vexa.Game.CareerModes;

/// <summary>The minor team's generators, one of each revenue type.</summary>
public sealed class IdleGeneratorsData
{
    public List<IdleGenerator> listGenerators { get; init; } = [];

    public IdleGenerator GetGeneratorByRevenueType(int revenueType) => listGenerators.First(generator => generator.revenueType == revenueType);
}
