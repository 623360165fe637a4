namespace Vexa.Game.CareerModes;

/// <summary>A skill with levels, each of which adds the skill's bonus once more.</summary>
public class EpicAbility : BasketballSkill
{
    public int MaxLevel { get; init; } = 4;

    public override string GetDescription(IStringProvider provider) =>
        base.GetDescription(provider) + provider.GetString("epic_tiers_ability_per_level");
}
