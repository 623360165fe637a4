namespace Vexa.Game.CareerModes;

/// <summary>A skill with levels, each of which adds the skill's bonus once more.</summary>
public class EpicAbility : BasketballSkill
{
    public int MaxLevel { get; init; } = 4;

    public override string GetDescription(IStringProvider provider) =>
        base.GetDescription(provider) + provider.GetString("epic_tiers_ability_per_level");

    /// <summary>What it does in all at a level, which counts from 0.</summary>
    public string DescribeLevel(IStringProvider provider, int level) => Describe(provider, level + 1);
}
