namespace Vexa.Game.CareerModes;

/// <summary>Keeps the coach's favourite player, his level and his goal.</summary>
public sealed class PlayerGoalsEngine
{
    public const string PREFS_PLAYER_GOALS = nameof(PREFS_PLAYER_GOALS);

    private const int LevelThatTrains = 2;
    private const int LevelThatTrainsDefense = 3;

    private PlayerGoalData? playerGoalData;

    public static PlayerGoalsEngine GetInstance() => GameWorld.Current.CareerSingle<PlayerGoalsEngine>();

    public PlayerGoalData ExportGoalData() =>
        playerGoalData ??= DataContainer.Instance.DataSaver.Load<PlayerGoalData>(PREFS_PLAYER_GOALS, true) ?? new PlayerGoalData();

    public void ImportGameSave(PlayerGoalData data)
    {
        playerGoalData = data;
        DataContainer.Instance.DataSaver.Save(PREFS_PLAYER_GOALS, data, true);
    }

    public string? GetFavoritePlayerId() => ExportGoalData().FavoritePlayerId;

    public bool HasFavoritePlayer(IEnumerable<SportsPlayer> listPlayers) => GetFavoritePlayerId() is { } id && listPlayers.Any(player => player.id == id);

    public PlayerGoal? GetPlayerGoal(SportsPlayer player) => ExportGoalData().MapPlayerIdAndGoal.GetValueOrDefault(player.id);

    [NotBuiltYet]
    public BasketPlayerGoalMetadata? GetPlayerGoalMetadata(PlayerGoal? goal) => null;

    [NotBuiltYet]
    public bool IsLevelUpAvailable(SportsPlayer player) => false;

    [NotBuiltYet]
    public bool HasReachedMaxLevel(SportsPlayer player) => false;

    public void IncrementGoalCounter(SportsPlayer player, int count)
    {
        GetPlayerGoal(player)?.IncrementProgress(count);
        ImportGameSave(ExportGoalData());
    }

    public int GetPlayerCurrentLevel(SportsPlayer player) => ExportGoalData().MapPlayerIdAndlevel.GetValueOrDefault(player.id);

    /// <summary>The team pays for his next level, and he gets a new goal.</summary>
    [NotBuiltYet]
    public void LevelUpPlayer(SportsTeam team, SportsPlayer player)
    {
    }

    public Task LevelUpFavoritePlayer(BasketballTeam coachTeam, BasketballPlayer favoritePlayer)
    {
        LevelUpPlayer(coachTeam, favoritePlayer);
        switch (GetPlayerCurrentLevel(favoritePlayer))
        {
            case LevelThatTrains:
                favoritePlayer.TrainPlayer();
                break;
            case LevelThatTrainsDefense:
                favoritePlayer.TrainDefense(true);
                break;
        }

        return Career.SaveAsync(withGameDays: true);
    }
}
