namespace Vexa.Game.CareerModes;

/// <summary>The skill trees and abilities of the players, and the tiers, goals and rewards of the epic-tiers mode.</summary>
public sealed class EpicTiersMetadata
{
    private Dictionary<string, BasketballSkill>? skillsById;

    /// <summary>The highest tier.</summary>
    public int MaxLevel { get; init; }

    /// <summary>Earned by a win, for each point of its margin.</summary>
    public float SkillPointsPerPointsDiff { get; init; }

    public int EndSeasonSkillPointsReward { get; init; }
    public int EndSeasonSkillPointsRewardPerLevel { get; init; }

    /// <summary>A champion who climbs chooses one of these three rewards, or a player.</summary>
    public float RewardPayrollBonus { get; init; }

    public int RewardTrainingPoints { get; init; }
    public int RewardSkillPoints { get; init; }
    public GameColor CommonTiersColor { get; init; }
    public GameColor UncommonTiersColor { get; init; }
    public int UncommonTiersMinLevel { get; init; }
    public GameColor RareTiersColor { get; init; }
    public int RareMinLevel { get; init; }
    public GameColor EpicTiersColor { get; init; }
    public int EpicMinLevel { get; init; }
    public GameColor DravenicTiersColor { get; init; }
    public int SeasonGoalsPerSeason { get; init; }
    public List<EpicSeasonGoal> ListSeasonGoals { get; init; } = [];

    /// <summary>Each tree is learnt from its first skill on.</summary>
    public List<BasketballSkill> PgSkillsTree { get; init; } = [];

    public List<BasketballSkill> SgSkillsTree { get; init; } = [];
    public List<BasketballSkill> SfSkillsTree { get; init; } = [];
    public List<BasketballSkill> PfSkillsTree { get; init; } = [];
    public List<BasketballSkill> CSkillsTree { get; init; } = [];
    public List<EpicAbility> ListAbilities { get; init; } = [];

    /// <summary>In skill points, by the level to reach.</summary>
    public int[] AbilityUnlockPrices { get; init; } = [];

    /// <summary>Open to every position, as is the next tree.</summary>
    public List<BasketballSkill> MasterySkillstree { get; init; } = [];

    public List<BasketballSkill> SuperheroSkillsTree { get; init; } = [];

    /// <summary>Of any tree.</summary>
    public BasketballSkill? GetSkillById(string skillId) => (skillsById ??=
        new[] { PgSkillsTree, SgSkillsTree, SfSkillsTree, PfSkillsTree, CSkillsTree, MasterySkillstree, SuperheroSkillsTree }
            .SelectMany(tree => tree)
            .ToDictionary(skill => skill.Id)).GetValueOrDefault(skillId);

    public EpicAbility? GetAbilityById(string abilityId) => ListAbilities.Find(ability => ability.Id == abilityId);

    public List<BasketballSkill> GetPositionSkillsTree(BasketballPlayer player) => player.Position switch
    {
        BasketballPlayer.PositionShootingGuard => SgSkillsTree,
        BasketballPlayer.PositionSmallForward => SfSkillsTree,
        BasketballPlayer.PositionPowerForward => PfSkillsTree,
        BasketballPlayer.PositionCenter => CSkillsTree,
        _ => PgSkillsTree,
    };

    public GameColor GetColorForLevel(int level)
    {
        if (level == MaxLevel)
        {
            return DravenicTiersColor;
        }

        return level >= EpicMinLevel ? EpicTiersColor
            : level >= RareMinLevel ? RareTiersColor
            : level >= UncommonTiersMinLevel ? UncommonTiersColor
            : CommonTiersColor;
    }
}
