namespace Vexa.Game.CareerModes;

/// <summary>The skill tree: what its badges and abilities add to a player's game, and the points that pay for them.</summary>
public sealed class EpicEngine
{
    public static EpicEngine GetInstance() => GameWorld.Current.CareerSingle<EpicEngine>();

    public EpicTiersMetadata EpicTiersMetadata => GameAssets.Get<EpicTiersMetadata>();

    public MinorCoachSkillMetadatas MinorCoachSkillMetadatas => GameAssets.Get<MinorCoachSkillMetadatas>();

    /// <summary>In percentage points.</summary>
    [NotBuiltYet]
    public int GetBonusFromSkillsAndType(BasketballPlayer player, BasketballSkill.BadgeType type) => 0;

    /// <summary>What the shooter's badges add to this kind of shot.</summary>
    [NotBuiltYet]
    public int GetShootingBonusFromSkills(BasketballPlayer player, bool isThreeShot, bool isPaintShot, bool isLosing) => 0;

    /// <summary>What the defender's badges take from the shot.</summary>
    /// <param name="player">The defender.</param>
    /// <param name="shooter">The shooter; some badges only work against his position.</param>
    /// <param name="isLosing">Whether the defender's team is behind.</param>
    public int GetDefenseBonusFromSkills(BasketballPlayer player, BasketballPlayer shooter, bool isLosing)
    {
        BasketballSkill.BadgeType againstPosition = shooter.IsGuard() ? BasketballSkill.BadgeType.DefenseGuards
            : shooter.IsForward() ? BasketballSkill.BadgeType.DefenseForwards
            : BasketballSkill.BadgeType.DefenseCenters;
        return GetBonusFromSkillsAndType(player, BasketballSkill.BadgeType.Defense)
            + GetBonusFromSkillsAndType(player, isLosing ? BasketballSkill.BadgeType.LosingDefense : BasketballSkill.BadgeType.WinningDefense)
            + GetBonusFromSkillsAndType(player, againstPosition);
    }

    /// <summary>A win of the coach's team earns skill points.</summary>
    [NotBuiltYet]
    public void OnGameEnd(BasketballGame game, BasketballTeam coachTeam, bool isPlayoffs, float multiplier)
    {
    }

    /// <summary>A champion is rewarded for every new tier, and for each title on the highest.</summary>
    [NotBuiltYet]
    public bool CanReceiveReward(bool isChampion, int ddaLevel) => false;

    /// <summary>The champion's choice: a star player, payroll, training points or skill points.</summary>
    [NotBuiltYet]
    public void ApplyEpicReward(BasketballTeam coachTeam, int choice)
    {
    }

    [NotBuiltYet]
    public void OnSeasonEnd(BasketballSeason season, BasketballTeam coachTeam, int ddaLevel)
    {
    }
}
