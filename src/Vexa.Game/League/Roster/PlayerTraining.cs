namespace Vexa.Game.League;

/// <summary>
/// Spends the points of the coach's team on one of his players, in the first team or in the minor team, and stores it. Answers whether it was
/// done.
/// </summary>
public static class PlayerTraining
{
    public static bool Train(BasketballSeason season, BasketballTeam team, BasketballPlayer player, BasketballPlayer.TrainingType type) =>
        player.CanTrain(type) && ClubPurse.Pay(team, player.GetNextTrainingLevelPrice(type), $"training_{type}", () =>
        {
            season.TrainPlayer(player, team, (int)type);
            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.TRAIN_PLAYER, 1, true, player.Id);
            DataContainer.Instance.SaveMinorTeam();
        });

    /// <summary>One more star in all four skills at once.</summary>
    public static bool TrainSixthStar(BasketballTeam team, BasketballPlayer player) =>
        player.CanReceiveSixthStarTraining() && ClubPurse.Pay(team, player.GetSixthStarTrainingPrice(), "training_epic", () =>
        {
            player.UpgradeSixthStarTraining();
            DataContainer.Instance.SaveMinorTeam();
        });
}
