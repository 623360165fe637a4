using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>Something that a coach can learn.</summary>
public sealed class MinorCoachSkillMetadata
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public MinorSkillType Type { get; init; }

    /// <summary>"X" stands for the effect.</summary>
    public string Description { get; init; } = "";

    public string Icon { get; init; } = "";
    public int MinCoachLevel { get; init; }

    /// <summary>In training points.</summary>
    public int PricePerLevel { get; init; }

    /// <summary>The players' position that a position skill serves.</summary>
    public int Position { get; init; }

    public int MaxLevel { get; init; } = 5;
    public int EffectPerLevel { get; init; } = 1;

    /// <summary>What a coach has of it, or would have at its first level.</summary>
    public string GetDescription(MinorCoachSkill? skill) => Description.Replace(
        "X", (Math.Min(skill?.Level ?? 1, MaxLevel) * EffectPerLevel).ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);

    /// <summary>The next level's price.</summary>
    public int GetPrice(MinorCoachSkill? skill) => PricePerLevel * ((skill?.Level ?? 0) + 1);

    public enum MinorSkillType
    {
        Leadership = 0,
        Position = 1,
    }
}
