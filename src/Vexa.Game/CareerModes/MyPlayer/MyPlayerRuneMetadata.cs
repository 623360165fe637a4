namespace Vexa.Game.CareerModes;

/// <summary>A rune for the franchise player. He carries two: one says when, the other what.</summary>
public sealed class MyPlayerRuneMetadata
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public RuneType Type { get; init; }
    public BasketballSkill.BadgeRarity Rarity { get; init; }

    /// <summary>The sign that is cut into it.</summary>
    public string Image { get; init; } = "";

    /// <summary>Of one that says when.</summary>
    public RuneCondition Condition { get; init; }

    /// <summary>Of one that says what.</summary>
    public BasketballSkill? Skill { get; init; }

    public enum RuneType
    {
        Condition = 0,
        Effect = 1,
    }

    public enum RuneCondition
    {
        Quarter = 0,
        MinPoints = 1,
        MaxPoints = 2,
        MinRebounds = 3,
        MaxRebounds = 4,
        MinAssists = 5,
        MaxAssists = 6,
        Winning = 7,
        Losing = 8,
    }

    /// <summary>What its sign means.</summary>
    public string GetDescription(IStringProvider provider) =>
        Skill?.GetDescription(provider) ?? provider.GetStringArray("my_player_rune_conditions")[(int)Condition];
}
