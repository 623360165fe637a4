namespace Vexa.Game.CareerModes;

/// <summary>The coach's second roster: it plays beside the big team, and its rookies learn from winning.</summary>
[SavedRecord]
public class BasketballMinorTeam : MinorTeam<BasketballPlayer>
{
    private const float ChanceAfterBigWin = 0.5f;
    private const float ChanceAfterBigLoss = 0.38f;
    private const float ChancePerPlayer = 0.0625f;
    private const float IntermediateMalus = 0.15f;
    private const int MaxTrainingLevels = 20;
    private const int KnowledgeForOnePercent = 8;

    /// <summary>
    /// All five make the last man of a rotation worth about two wins a season more. With half of it, sending rookies down wouldn't pay; with this
    /// much, who collects rookies for it still wins no more than others.
    /// </summary>
    private const double ShootingGainedPerLevel = 0.02;

    private static readonly BasketballPlayer.TrainingType[] TrainingOrder =
    [
        BasketballPlayer.TrainingType.Shooting,
        BasketballPlayer.TrainingType.Assists,
        BasketballPlayer.TrainingType.Rebounds,
        BasketballPlayer.TrainingType.Defense,
    ];

    public BasketballMinorTeam()
    {
    }

    public BasketballMinorTeam(string name, string color) : base(name, color)
    {
    }

    public override bool CanPlayerBeTrained(SportsPlayer player) =>
        player is BasketballPlayer { PlayerLevel: SportsPlayer.PlayerLevelRookie } rookie
        && rookie.TrainingBonus + rookie.TrainingReboundsLevel + rookie.TrainingAssistsLevel + rookie.TrainingDefenseLevel < MaxTrainingLevels;

    /// <summary>Nobody is taught for another club: whoever will go on learning stays.</summary>
    public override bool Keeps(SportsPlayer player) => CanPlayerBeTrained(player) && ((BasketballPlayer)player).StaysRookie();

    public override int GetTrainingPointPerWin() => 2;

    /// <summary>The more the coach knows of a position and of defense, the more often a win teaches something extra.</summary>
    public override int GetTrainingThreshold(SportsPlayer player) => base.GetTrainingThreshold(player) + (MinorCoach is { } coach && player is BasketballPlayer rookie
        ? ((rookie.IsGuard() ? coach.GuardsBonus : coach.ForwardsBonus) + coach.DefenseBonus) / KnowledgeForOnePercent
        : 0);

    /// <summary>
    /// Trains the first skill that has room: shooting, then assists, rebounds, defence. Who learns to shoot in games also makes more of his shots.
    /// </summary>
    public override void LevelUpPlayer<T>(T player)
    {
        if (player is not BasketballPlayer basketballPlayer)
        {
            return;
        }

        foreach (BasketballPlayer.TrainingType type in TrainingOrder)
        {
            if (basketballPlayer.CanTrain(type))
            {
                basketballPlayer.TrainPlayer(type);
                if (type == BasketballPlayer.TrainingType.Shooting)
                {
                    basketballPlayer.BaseFieldGoalPercentage += ShootingGainedPerLevel;
                    basketballPlayer.Base3FieldGoalPercentage += ShootingGainedPerLevel;
                }

                return;
            }
        }
    }

    protected override float GetWinChance(bool hasBigLeagueWon, SeasonConfig seasonConfig)
    {
        int players = ListPlayers.Count(player => player.CurrentContract is { IsScrubContract: false });
        float chance = (hasBigLeagueWon ? ChanceAfterBigWin : ChanceAfterBigLoss) - Difficulty / 100f + players * ChancePerPlayer;
        if (seasonConfig.Difficulty == SeasonConfig.SeasonDifficulty.Intermediate)
        {
            chance -= IntermediateMalus;
        }

        if (MinorCoach is { } coach)
        {
            int leadership = EpicEngine.GetInstance().MinorCoachSkillMetadatas.GetSkillLevelByType(coach, MinorCoachSkillMetadata.MinorSkillType.Leadership);
            chance += coach.CoachingBonus / 100f + leadership / 100f;
        }

        return chance;
    }
}
