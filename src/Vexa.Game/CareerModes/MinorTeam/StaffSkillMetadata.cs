using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>Something that a coach or a scout can learn, level by level.</summary>
public abstract class StaffSkillMetadata
{
    /// <summary>Why somebody can't learn more of it now.</summary>
    public enum Refusal
    {
        None,
        KnowsItAll,

        /// <summary>Nobody knows more of a thing than his own level.</summary>
        NeedsHigherLevel,

        /// <summary>The thing is for the experienced.</summary>
        NeedsExperience,

        NotEnoughPoints,
    }

    public string Id { get; init; } = "";
    public string Name { get; init; } = "";

    /// <summary>"X" stands for the effect.</summary>
    public string Description { get; init; } = "";

    public string Icon { get; init; } = "";

    /// <summary>The level that it takes to begin with it.</summary>
    public int MinCoachLevel { get; init; }

    /// <summary>In training points.</summary>
    public int PricePerLevel { get; init; }

    public int MaxLevel { get; init; } = 5;
    public int EffectPerLevel { get; init; } = 1;

    /// <summary>What somebody has of it, or would have at its first level.</summary>
    public string GetDescription(MinorCoachSkill? skill) => Description.Replace(
        "X", (Math.Min(skill?.Level ?? 1, MaxLevel) * EffectPerLevel).ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);

    /// <summary>The next level's price.</summary>
    public int GetPrice(MinorCoachSkill? skill) => PricePerLevel * ((skill?.Level ?? 0) + 1);

    /// <param name="skill">What he has learned of it.</param>
    /// <param name="level">His own.</param>
    /// <param name="points">The team's training points.</param>
    public Refusal CheckLesson(MinorCoachSkill? skill, int level, int points) =>
        skill?.Level >= MaxLevel ? Refusal.KnowsItAll
        : skill?.Level >= level ? Refusal.NeedsHigherLevel
        : level < MinCoachLevel ? Refusal.NeedsExperience
        : points < GetPrice(skill) ? Refusal.NotEnoughPoints
        : Refusal.None;
}
