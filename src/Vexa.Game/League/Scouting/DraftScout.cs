namespace Vexa.Game.League;

/// <summary>A scout of the draft's prospects.</summary>
[SavedRecord]
public class DraftScout : Scout
{
    public const int TitleScoutYear = 0;
    public const int TitleAllStar = 1;
    public const int TitleMvp = 2;

    private const int MaxSkill = 100;
    private const int SkillPerLevel = 5;
    private const int ModestyMalus = 20;
    private const int LegendaryPrice = 2500;
    private const int AgeOfDecline = 61;

    public int LeaderSkill;

    [SavedName("PitchingSkill")]
    public int GuardsSkill;

    [SavedName("BattingSkill")]
    public int ForwardsSkill;

    public bool WantsToRetire;
    public List<int> ListTitles = [];
    public ScoutingReportAccuracy ScoutingAccuracy = ScoutingReportAccuracy.MEDIUM;
    public List<MinorCoachSkill> ListSkills = [];

    /// <summary>For reading a stored scout.</summary>
    public DraftScout()
    {
    }

    public DraftScout(string name, int universityId, int age, string originCity) : base(name, universityId, age, originCity)
    {
        LeaderSkill = DrawSkill();
        GuardsSkill = DrawSkill();
        ForwardsSkill = DrawSkill();
        Avatar = NpcRules.DrawPortrait(IsFemale());
    }

    /// <summary>In training points; good scouts cost more than their share.</summary>
    public int GetRecruitingPrice()
    {
        int skills = (LeaderSkill + GuardsSkill + ForwardsSkill) / 10 * 20;
        return IsLegendary ? LegendaryPrice : (skills / 100 + 1) * skills;
    }

    public int GetOverallRating() => (ForwardsSkill + LeaderSkill + GuardsSkill + 2 * SkillPerLevel * (Level - 1)) / 3;

    public int GetTotalGuardsSkills() => GuardsSkill + SkillPerLevel * (Level - 1);

    public int GetTotalForwardSkills() => ForwardsSkill + SkillPerLevel * (Level - 1);

    /// <summary>How likely he reveals a guard of the draft class, without what the staff has been taught.</summary>
    public int GetGuardsSkillForDraft() => GetTotalGuardsSkills() + GetReputation();

    public int GetForwardsSkillForDraft() => GetTotalForwardSkills() + GetReputation();

    /// <summary>Looking closely takes time.</summary>
    public int GetAccuracyMalusForScoutingProbability() => ScoutingAccuracy switch
    {
        ScoutingReportAccuracy.LOW => 7,
        ScoutingReportAccuracy.HIGH => -7,
        _ => 0,
    };

    public int GetSkillLevelByType(DraftScoutSkillMetadatas skillMetadatas, DraftScoutSkillMetadata.DraftScoutSkillType type) =>
        skillMetadatas.GetSkillByType(type) is { } metadata ? ListSkills.Find(skill => skill.SkillId == metadata.Id)?.Level ?? 0 : 0;

    public void ImproveLeadership(int bonus) => LeaderSkill = Improve(LeaderSkill, bonus);

    public void ImproveForwardsSkill(int bonus) => ForwardsSkill = Improve(ForwardsSkill, bonus);

    public void ImproveGuardsSkill(int bonus) => GuardsSkill = Improve(GuardsSkill, bonus);

    public void AddTitle(int title) => ListTitles.Add(title);

    public MinorCoachSkill? GetSkill(string id) => ListSkills.Find(skill => skill.SkillId == id);

    /// <summary>One level more of something that he can learn. The caller has paid for it.</summary>
    public void UpgradeSkill(DraftScoutSkillMetadata skillMetadata)
    {
        if (GetSkill(skillMetadata.Id) is { } skill)
        {
            skill.Level++;
        }
        else
        {
            ListSkills.Add(new MinorCoachSkill(skillMetadata.Id));
        }

        switch (skillMetadata.Type)
        {
            case DraftScoutSkillMetadata.DraftScoutSkillType.Leadership:
                LeaderSkill++;
                break;
            case DraftScoutSkillMetadata.DraftScoutSkillType.GuardsAccuracy:
                GuardsSkill++;
                break;
            case DraftScoutSkillMetadata.DraftScoutSkillType.ForwardsAccuracy:
                ForwardsSkill++;
                break;
        }
    }

    /// <summary>Unlike other scouts, he needs no drafted prospect.</summary>
    public override bool CanLevelUp(ScoutingMetadata metadata) => HasScoutedEnough(metadata.ListDraftScoutLevelUpRequiredProspects);

    /// <summary>He writes to the coach when this prospect has taught him enough for the next level.</summary>
    public void OnProspectScouted(ScoutingMetadata metadata)
    {
        bool couldLevelUp = CanLevelUp(metadata);
        ScoutedPlayers++;
        if (!couldLevelUp && CanLevelUp(metadata))
        {
            Career.Inbox.SendScoutLevelUpMessage(this);
        }
    }

    /// <summary>He learns something every year until he is old; then he forgets, and thinks of retiring more and more.</summary>
    public void OnSeasonEnds()
    {
        bool isOld = Age >= AgeOfDecline;
        Age++;
        if (isOld)
        {
            WantsToRetire = RandomExtension.RollD100() < 2 * (Age - AgeOfDecline);
        }

        int roll = RandomExtension.RollD100();
        if (isOld && roll < 50)
        {
            ImproveGuardsSkill(-2);
        }
        else if (isOld)
        {
            ImproveForwardsSkill(-2);
        }
        else if (roll < 33)
        {
            ImproveLeadership(1);
        }
        else if (roll > 65)
        {
            ImproveForwardsSkill(1);
        }
        else
        {
            ImproveGuardsSkill(1);
        }
    }

    private static int Improve(int skill, int bonus) => Math.Clamp(skill + bonus, 0, MaxSkill);

    private static int DrawSkill() => Improve(RandomExtension.RollGaussianD100(), -RandomExtension.NextInt(0, ModestyMalus));

    /// <summary>A few scouts are known for more, or less, than their skills say.</summary>
    private int GetReputation() => Name switch
    {
        "Bastrin" => -5,
        "Quendal" or "Ormiel" => 5,
        "Calvorn" => 10,
        _ => 0,
    };
}
