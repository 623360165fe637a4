namespace Vexa.Game.CareerModes;

/// <summary>What the players gain: training levels and a line of statistics per game.</summary>
public abstract partial class MinorTeam
{
    private const int TrainingThreshold = 50;
    private const int WinsForFirstLevel = 10;

    public virtual void LevelUpPlayer<T>(T player) where T : SportsPlayer => player.TrainPlayer();

    public virtual bool CanPlayerBeTrained(SportsPlayer player) => false;

    /// <summary>A d100 roll below this gives extra training.</summary>
    public virtual int GetTrainingThreshold(SportsPlayer player) => TrainingThreshold;

    /// <summary>The extra training of a lucky win.</summary>
    public virtual int GetTrainingPointPerWin() => 1;

    /// <summary>After a win: rookies come closer to their next level, and who has left forgets what he learned.</summary>
    public void GivePotentialTrainingToPlayers(IReadOnlyCollection<SportsPlayer> listPlayers)
    {
        foreach (SportsPlayer player in listPlayers)
        {
            if (player.PlayerLevel == SportsPlayer.PlayerLevelRookie && CanPlayerBeTrained(player))
            {
                Train(player);
            }
        }

        foreach (string playerId in MapPlayerIdAndTraining.Keys.Except(listPlayers.Select(player => player.Id)).ToList())
        {
            MapPlayerIdAndTraining[playerId]--;
            if (MapPlayerIdAndTraining[playerId] < 1)
            {
                MapPlayerIdAndTraining.Remove(playerId);
            }
        }
    }

    /// <summary>How far he is on the way to his next level.</summary>
    public int GetPlayerXp(string id) => MapPlayerIdAndTraining.GetValueOrDefault(id);

    /// <summary>What he needs for his next level.</summary>
    public static int GetNeededXp(SportsPlayer player) => WinsForFirstLevel * (player.TrainingBonus + 1);

    /// <summary>This year's statistics, the best player's first.</summary>
    public List<MinorTeamPlayerStats> GetListRankedPlayerGameStats() =>
        [.. MapPlayerIdAndMinorStats.Values.OrderByDescending(stats => stats.GetGamescore())];

    public void GenerateFakeGameStats()
    {
        foreach (SportsPlayer player in GetListPlayers<SportsPlayer>())
        {
            if (!MapPlayerIdAndMinorStats.TryGetValue(player.Id, out MinorTeamPlayerStats? stats))
            {
                MapPlayerIdAndMinorStats[player.Id] = stats = new MinorTeamPlayerStats { PlayerId = player.Id };
            }

            stats.OnGamePlayed(player);
        }
    }

    private void Train(SportsPlayer player)
    {
        int training = GetPlayerXp(player.Id) + 1;
        if (MinorCoach is not null && RandomExtension.RollD100() < GetTrainingThreshold(player) + GetCoachSkillForPosition(player))
        {
            training += GetTrainingPointPerWin();
        }

        MapPlayerIdAndTraining[player.Id] = training;
        if (training >= GetNeededXp(player))
        {
            MapPlayerIdAndTraining.Remove(player.Id);
            LevelUpPlayer(player);
        }
    }

    private int GetCoachSkillForPosition(SportsPlayer player) => MinorCoach is not null && player is BasketballPlayer basketballPlayer
        ? EpicEngine.GetInstance().MinorCoachSkillMetadatas.GetSkillLevelByTypeAndPosition(MinorCoach, basketballPlayer.Position)
        : 0;
}
