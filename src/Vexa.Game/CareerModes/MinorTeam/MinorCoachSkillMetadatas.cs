namespace Vexa.Game.CareerModes;

/// <summary>Everything that coaches can learn.</summary>
public sealed class MinorCoachSkillMetadatas
{
    public List<MinorCoachSkillMetadata> ListSkills { get; init; } = [];

    /// <summary>The effect of what the coach has learned of this type.</summary>
    public int GetSkillLevelByType(MinorCoach minorCoach, MinorCoachSkillMetadata.MinorSkillType skillType) =>
        ListSkills.Find(skill => skill.Type == skillType) is { } metadata ? GetLearnedLevel(minorCoach, metadata) * metadata.EffectPerLevel : 0;

    /// <summary>How well the coach knows a position.</summary>
    public int GetSkillLevelByTypeAndPosition(MinorCoach minorCoach, int position) =>
        ListSkills.Find(skill => skill.Type == MinorCoachSkillMetadata.MinorSkillType.Position && skill.Position == position) is { } metadata
            ? GetLearnedLevel(minorCoach, metadata)
            : 0;

    private static int GetLearnedLevel(MinorCoach minorCoach, MinorCoachSkillMetadata metadata) => minorCoach.GetSkill(metadata.Id)?.Level ?? 0;
}
