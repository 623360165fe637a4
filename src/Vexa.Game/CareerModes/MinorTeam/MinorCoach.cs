using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>A coach of the minor team, or one of the coach's assistants.</summary>
[SavedRecord]
public class MinorCoach : INpc
{
    public const int MostCoachingBonus = 10;
    public const int MostBonus = 100;

    private const int MaxLevel = 5;
    private const int LearnsToLeadChance = 19;

    /// <summary>Three assistants see better for it: together by about as much as one of them after a lesson of his own.</summary>
    private const int LeadershipPerLesson = 2;

    private const int BonusPerLevel = 5;
    private const int TrainingPricePerLevel = 300;
    private const int LegendaryPrice = 5000;
    private const int BestRating = 120;

    /// <summary>Up to this bonus his eye for defense costs nothing more.</summary>
    private const int PlainDefense = 10;

    public string Id = RandomExtension.GenerateShortId();
    public string FirstName = "";

    /// <summary>The last name, or the whole name of a coach who has no other.</summary>
    public string Name = "";

    public string Bio = "";
    public int Gender = RandomExtension.GetRandomBool() ? Npc.GenderFemale : Npc.GenderMale;
    public int Age;
    public int RetirementAge;

    /// <summary>Never retires.</summary>
    public bool IsImmortal;

    public bool IsLegendary;

    /// <summary>1 to 5.</summary>
    public int Level = 1;

    /// <summary>0 to 10; the other bonuses run to 100.</summary>
    public int CoachingBonus;

    [SavedName("PitchingBonus")]
    public int GuardsBonus;

    [SavedName("BatterBonus")]
    public int ForwardsBonus;

    public int DefenseBonus;
    public int Wins;
    public int Loses;
    public List<int> ListTitles = [];

    /// <summary>Where he comes from.</summary>
    public int UniversityId;

    public string Avatar = "";
    public Npc.PersonalityArchetype Personality = NpcRules.DrawPersonality();
    public List<Npc.NpcTag> ListTags = [];
    public List<MinorCoachSkill> ListSkills = [];

    /// <param name="name">The last name, or the whole one. A first name is drawn when there is none in it.</param>
    /// <param name="bio">The life story; "AGE" stands for the age.</param>
    /// <param name="maxUniversityId">How many universities he may come from.</param>
    /// <param name="proceduralTextMetadata">Holds the first names.</param>
    /// <param name="gender">Drawn when left out.</param>
    public static MinorCoach GenerateMinorCoach(string name, string bio, int maxUniversityId, ProceduralTextMetadata proceduralTextMetadata, int? gender = null)
    {
        (string firstName, string lastName) = NpcRules.SplitName(name);
        MinorCoach coach = new()
        {
            Name = lastName,
            Age = RandomExtension.NextInt(24, 65),
            RetirementAge = RandomExtension.NextInt(50, 70),
            CoachingBonus = RandomExtension.RollGaussianD100() / 10,
            ForwardsBonus = RandomExtension.RollGaussianD100(),
            GuardsBonus = RandomExtension.RollGaussianD100(),
            DefenseBonus = RandomExtension.RollGaussianD100(),
        };
        coach.Gender = gender ?? coach.Gender;
        coach.FirstName = firstName.Length > 0 ? firstName : NpcRules.DrawFirstName(proceduralTextMetadata, coach.IsFemale());
        coach.RetirementAge = Math.Max(coach.Age + 5, coach.RetirementAge);
        coach.Bio = bio.Replace("AGE", coach.Age.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
        coach.UniversityId = RandomExtension.NextInt(Math.Max(0, maxUniversityId - 1));
        coach.Avatar = NpcRules.DrawPortrait(coach.IsFemale());
        return coach;
    }

    public string GetId() => Id;

    public string GetFirstName() => FirstName.Length == 0 ? Name : FirstName;

    public string GetName() => Name;

    public string GetCompleteName() => FirstName.Length == 0 ? Name : FirstName + " " + Name;

    public string GetAvatar() => Avatar;

    public Npc.NpcType GetNpcType() => Npc.NpcType.Coach;

    public bool IsFemale() => Gender == Npc.GenderFemale;

    public bool HasTag(string tagName) => NpcRules.HasTagNamed(ListTags, tagName);

    public bool HasTag(Npc.NpcTag tag) => ListTags.Contains(tag);

    public void AddTag(Npc.NpcTag tag) => NpcRules.AddOnce(ListTags, tag);

    public void RemoveTag(Npc.NpcTag tag) => ListTags.Remove(tag);

    public Npc.PersonalityArchetype GetPersonality() => Personality;

    public void OnGameEnd(bool isWin)
    {
        if (isWin)
        {
            Wins++;
        }
        else
        {
            Loses++;
        }
    }

    /// <summary>From 0 to 1; 0 before his first game.</summary>
    public double GetWinningPercentage() => Wins + Loses == 0 ? 0 : (double)Wins / (Wins + Loses);

    public void AddTitle(int title) => ListTitles.Add(title);

    /// <summary>What it takes to hire him, in training points.</summary>
    public int GetPrice()
    {
        if (IsLegendary)
        {
            return LegendaryPrice;
        }

        double price = 31.667 * CoachingBonus + 7.2222 + 161.11;
        price += PriceBonus(GuardsBonus) + PriceBonus(ForwardsBonus) + (DefenseBonus > PlainDefense ? PriceBonus(DefenseBonus) : 0);
        return (price + 10 * CoachingBonus + GuardsBonus + ForwardsBonus + DefenseBonus).TruncateToInt();
    }

    public int GetOverallRating() => Math.Clamp((GuardsBonus + 10 * CoachingBonus + ForwardsBonus + DefenseBonus) / 4, 1, BestRating);

    /// <summary>Cheerful people see the team better than it is, the others worse.</summary>
    public bool HasPositiveAttitude() => NpcRules.HasPositiveAttitude(Personality);

    public void OnSeasonFinished() => Age++;

    public bool IsRetiring() => !IsImmortal && Age >= RetirementAge;

    public bool HasReachedMaxLevel() => Level >= MaxLevel;

    /// <summary>Whether his wins entitle him to the next level.</summary>
    public bool CanLevelUp()
    {
        Level = Math.Max(1, Level);
        return Level < MaxLevel && Wins >= GetRequiredWinsForLevel(Level + 1);
    }

    /// <summary>In training points.</summary>
    public int GetNextTrainingLevelPrice() => TrainingPricePerLevel * (Level + 1);

    /// <summary>He knows more of everything; now and then he also learns to lead.</summary>
    public void LevelUp()
    {
        CoachingBonus = Math.Min(MostCoachingBonus, CoachingBonus + (RandomExtension.RollD100() <= LearnsToLeadChance ? 1 : 0));
        GuardsBonus = Math.Min(MostBonus, GuardsBonus + BonusPerLevel);
        ForwardsBonus = Math.Min(MostBonus, ForwardsBonus + BonusPerLevel);
        DefenseBonus = Math.Min(MostBonus, DefenseBonus + BonusPerLevel);
        Level++;
    }

    /// <summary>Who leads the assistants is worth what he passes on to them.</summary>
    public void LearnToLead() => CoachingBonus = Math.Min(MostCoachingBonus, CoachingBonus + LeadershipPerLesson);

    /// <summary>What he has learned of a skill, if anything.</summary>
    public MinorCoachSkill? GetSkill(string id) => ListSkills.Find(skill => skill.SkillId == id);

    /// <summary>He learns a new skill, or more of one.</summary>
    public void UpgradeSkill(MinorCoachSkillMetadata skillMetadata)
    {
        if (GetSkill(skillMetadata.Id) is { } skill)
        {
            skill.Level++;
        }
        else
        {
            ListSkills.Add(new MinorCoachSkill(skillMetadata.Id));
        }
    }

    /// <summary>Every second level costs a hundred wins more than the two before it.</summary>
    public static int GetRequiredWinsForLevel(int level)
    {
        int wins = 0;
        for (int i = 1; i < level; i++)
        {
            wins += 100 * ((i + 1) / 2);
        }

        return wins;
    }

    private static double PriceBonus(int bonus) => 0.062 * bonus * bonus + 1.5501 * bonus + 8.724;
}
