using static Vexa.Game.CareerModes.BasketballSkill;

namespace Vexa.Game.CareerModes;

/// <summary>What a player can learn next, what it costs, and paying for it.</summary>
public sealed partial class EpicEngine
{
    private const int FirstSkillPrice = 100;
    private const int PriceStep = 60;
    private const int LastRisingLevel = 10;
    private const int MasterPrice = 2500;
    private const int LastMasterLevel = 19;
    private const int HeroPrice = 5000;
    private const double ImmortalFactor = 1.2;
    private const int AgeOfImmortals = 18;
    private const int MasteryLevel = 10;
    private const int MasteryTraining = 5;
    private const int SuperheroLevel = 21;

    private const int RivalLearnsChance = 40;

    /// <summary>Where skills came to a career that had none. The other modes hold against a coach who teaches in ways of their own.</summary>
    private const int RivalLearnsInUsualCareerChance = 70;

    public List<BasketballSkill> GetTree(BasketballPlayer player, SkillTree tree) => tree switch
    {
        SkillTree.Position => EpicTiersMetadata.GetPositionSkillsTree(player),
        SkillTree.Mastery => EpicTiersMetadata.MasterySkillstree,
        _ => EpicTiersMetadata.SuperheroSkillsTree,
    };

    /// <summary>Masters have learnt much and trained well. Who lives his own career is spared the training.</summary>
    public bool IsTreeOpen(BasketballPlayer player, SkillTree tree) => tree switch
    {
        SkillTree.Position => true,
        SkillTree.Mastery => GetPlayerLevel(player) >= MasteryLevel && (Career.Mode.FollowsOnePlayer || player.GetGeneralTrainingLevel() >= MasteryTraining),
        _ => GetPlayerLevel(player) >= SuperheroLevel,
    };

    /// <summary>A tree is a chain in which some badges stand in pairs: of a pair a player takes one, and either leads on.</summary>
    public bool IsSkillUnlockable(SportsPlayer player, List<BasketballSkill> skillsTree, BasketballSkill skill)
    {
        int index = skillsTree.IndexOf(skill);
        if (index < 0 || HasPlayerUnlockedSkill(player, skill) || HasPlayerUnlocked(player, skillsTree, skill.ExcludesAnotherBadge))
        {
            return false;
        }

        int before = index - 1;
        if (before >= 0 && skillsTree[before].ExcludesAnotherBadge == skill.Id)
        {
            before--;
        }

        return before < 0
            || HasPlayerUnlockedSkill(player, skillsTree[before])
            || HasPlayerUnlocked(player, skillsTree, skillsTree[before].ExcludesAnotherBadge);
    }

    /// <summary>What he could learn now, whatever it costs.</summary>
    public List<BasketballSkill> GetNextSkills(BasketballPlayer player) =>
        [.. Enum.GetValues<SkillTree>().SelectMany(tree => GetNextSkills(player, tree))];

    /// <summary>What he could learn now in one of his trees: one skill, or the two of a pair.</summary>
    public List<BasketballSkill> GetNextSkills(BasketballPlayer player, SkillTree tree)
    {
        List<BasketballSkill> skills = GetTree(player, tree);
        return IsTreeOpen(player, tree) ? skills.FindAll(skill => IsSkillUnlockable(player, skills, skill)) : [];
    }

    /// <summary>The starter whose next skill costs least.</summary>
    public BasketballPlayer? FindPupil(BasketballTeam team) => team.GetStarters().Where(player => GetNextSkills(player).Count > 0).MinBy(GetNextPrice);

    /// <summary>How many skill points the team lacks for the pupil's next skill.</summary>
    public int CountMissingPoints(BasketballTeam team, BasketballPlayer pupil) => Math.Max(0, GetNextPrice(pupil) - team.SkillPoints);

    /// <summary>For the skill that leads from this level to the next.</summary>
    public static int GetLevelUpPrice(int level) => level switch
    {
        < 1 => 0,
        1 => FirstSkillPrice,
        <= LastRisingLevel => GetLevelUpPrice(level - 1) + PriceStep * level,
        <= LastMasterLevel => MasterPrice,
        _ => HeroPrice,
    };

    public int GetLevelUpPrice(SportsPlayer player, BasketballSkill skill)
    {
        int price = GetLevelUpPrice(GetPlayerLevel(player));
        price = skill.Type == BadgeType.Immortal ? (price * ImmortalFactor).TruncateToInt() : price;
        return (GetPriceFactor("firebase_qhr23_skills_factor") * price).TruncateToInt();
    }

    /// <summary>For its first level, or for one more.</summary>
    public int GetAbilityLevelUpPrice(SportsPlayer player, EpicAbility ability)
    {
        int[] prices = EpicTiersMetadata.AbilityUnlockPrices;
        int price = prices[Math.Min(prices.Length - 1, GetAbilityLevel(player, ability) + 1)];
        return (GetPriceFactor("firebase_qhr_abilities_factor") * price).TruncateToInt();
    }

    /// <summary>The player learns the skill and the team pays for it. Nothing happens when he can't learn it yet, or the team can't pay.</summary>
    public bool UnlockSkill(BasketballTeam coachTeam, BasketballPlayer player, BasketballSkill skill)
    {
        int price = GetLevelUpPrice(player, skill);
        if (coachTeam.SkillPoints < price || !GetNextSkills(player).Contains(skill))
        {
            return false;
        }

        Pay(coachTeam, price, () =>
        {
            GetProgression().AddSkillToPlayer(player, skill);
            if (skill.Type == BadgeType.Immortal)
            {
                player.Age = AgeOfImmortals;
            }

            TeachRivals(coachTeam);
        });
        return true;
    }

    /// <summary>The player learns the ability, or its next level, and the team pays for it.</summary>
    public bool UnlockAbility(BasketballTeam coachTeam, BasketballPlayer player, EpicAbility ability)
    {
        int price = GetAbilityLevelUpPrice(player, ability);
        if (coachTeam.SkillPoints < price || GetAbilityLevel(player, ability) >= ability.MaxLevel)
        {
            return false;
        }

        Pay(coachTeam, price, () =>
        {
            GetProgression().AddAbilityToPlayer(player, ability);
            if (!Career.Mode.HasSkills)
            {
                TeachRivals(coachTeam);
            }
        });
        return true;
    }

    /// <summary>Points and skills lie in two files, which are only ever stored together.</summary>
    private void Pay(BasketballTeam coachTeam, int price, Action learn) => CareerStep.Do(() =>
    {
        learn();
        bonuses.Clear();
        coachTeam.AddSkillPoints(-price);
        DataContainer.Instance.SaveEpicTiersProgression();
        BasketballDataContainer.Instance.SaveSeason(false);
    });

    /// <summary>
    /// The league watches: some of the other clubs teach their starter who knows least, too. Where many of them do, they stop once they know as much
    /// as the coach's players, or he would pay to fall behind.
    /// </summary>
    private void TeachRivals(BasketballTeam coachTeam)
    {
        (int chance, int highest) = Career.Mode.HasSkills ? (RivalLearnsChance, int.MaxValue) : (RivalLearnsInUsualCareerChance, CountLevels(coachTeam));
        foreach (BasketballTeam team in BasketballDataContainer.Instance.GetSeason()?.ListTeams ?? [])
        {
            if (team.Id != coachTeam.Id
                && CountLevels(team) < highest
                && RandomExtension.RollD100() <= chance
                && team.GetStarters().MinBy(GetPlayerLevel) is { } player
                && GetNextSkills(player, SkillTree.Position).Sample() is { } skill)
            {
                GetProgression().AddSkillToPlayer(player, skill);
            }
        }
    }

    private int CountLevels(BasketballTeam team) => team.GetStarters().Sum(GetPlayerLevel);

    private static float GetPriceFactor(string setting) =>
        (float)Career.Analytics.GetRemoteConfigDouble(setting, 1) is > 0.1f and < 2 and var factor ? factor : 1;

    private int GetNextPrice(BasketballPlayer player) => GetNextSkills(player).Min(skill => GetLevelUpPrice(player, skill));

    private bool HasPlayerUnlocked(SportsPlayer player, List<BasketballSkill> skillsTree, string skillId) =>
        skillId.Length > 0 && skillsTree.Find(skill => skill.Id == skillId) is { } skill && HasPlayerUnlockedSkill(player, skill);
}
