namespace Vexa.Game.CareerModes;

/// <summary>A scout of the draft's prospects. In basketball the pitching skill stands for guards and the batting skill for forwards.</summary>
[SavedRecord]
public class DraftScout : Scout
{
    public const int TITLE_SCOUT_YEAR = 0;
    public const int TITLE_ALL_STAR = 1;
    public const int TITLE_MVP = 2;

    private const int SkillPerLevel = 5;
    private const int ModestyMalus = 20;

    public int LeaderSkill;
    public int PitchingSkill;
    public int BattingSkill;
    public bool WantsToRetire;
    public List<int> ListTitles = [];
    public ScoutingReportAccuracy ScoutingAccuracy = ScoutingReportAccuracy.MEDIUM;
    public List<MinorCoachSkill> listSkills = [];

    /// <summary>For reading a stored scout.</summary>
    public DraftScout()
    {
    }

    public DraftScout(string name, int universityId, int age, string originCity) : base(name, universityId, age, originCity)
    {
        LeaderSkill = DrawSkill();
        PitchingSkill = DrawSkill();
        BattingSkill = DrawSkill();
        Avatar = NpcRules.DrawPortrait(IsFemale());
    }

    public int GetTotalGuardsSkills() => PitchingSkill + SkillPerLevel * (Level - 1);

    public int GetTotalForwardSkills() => BattingSkill + SkillPerLevel * (Level - 1);

    /// <summary>How likely he reveals a guard of the draft class.</summary>
    public int GetGuardsSkillForDraft(DraftScoutSkillMetadatas draftScoutSkillMetadatas) =>
        GetTotalGuardsSkills() + GetReputation() + GetSkillLevelByType(draftScoutSkillMetadatas, DraftScoutSkillMetadata.DraftScoutSkillType.GuardsSpeed);

    public int GetForwardsSkillForDraft(DraftScoutSkillMetadatas draftScoutSkillMetadatas) =>
        GetTotalForwardSkills() + GetReputation() + GetSkillLevelByType(draftScoutSkillMetadatas, DraftScoutSkillMetadata.DraftScoutSkillType.ForwardsSpeed);

    /// <summary>Looking closely takes time.</summary>
    public int GetAccuracyMalusForScoutingProbability() => ScoutingAccuracy switch
    {
        ScoutingReportAccuracy.LOW => 7,
        ScoutingReportAccuracy.HIGH => -7,
        _ => 0,
    };

    public int GetSkillLevelByType(DraftScoutSkillMetadatas skillMetadatas, DraftScoutSkillMetadata.DraftScoutSkillType type) =>
        skillMetadatas.GetSkillByType(type) is { } metadata ? listSkills.Find(skill => skill.SkillId == metadata.Id)?.Level ?? 0 : 0;

    private static int DrawSkill() => Math.Clamp(RandomExtension.RollGaussianD100() - RandomExtension.NextInt(0, ModestyMalus), 0, 100);

    /// <summary>A few scouts are known for more, or less, than their skills say.</summary>
    private int GetReputation() => Name switch
    {
        "Bastrin" => -5,
        "Quendal" or "Ormiel" => 5,
        "Calvorn" => 10,
        _ => 0,
    };
}
