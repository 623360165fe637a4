namespace Vexa.Game.CareerModes;

/// <summary>Keeps the coach's favourite player, his level and his goal.</summary>
public sealed class PlayerGoalsEngine
{
    public const string PREFS_PLAYER_GOALS = nameof(PREFS_PLAYER_GOALS);

    private const int LevelThatTrainsDefense = 3;

    private PlayerGoalData? playerGoalData;

    public static PlayerGoalsEngine GetInstance() => GameWorld.Current.CareerSingle<PlayerGoalsEngine>();

    public int MaxLevel => Prices.MaxLevel;

    public int ResetGoalPrice => Prices.ResetGoalPrice;

    private static PlayerGoalGenericMetadatas Prices => GameAssets.Get<PlayerGoalGenericMetadatas>();

    public PlayerGoalData ExportGoalData() =>
        playerGoalData ??= DataContainer.Instance.DataSaver.Load<PlayerGoalData>(PREFS_PLAYER_GOALS, true) ?? new PlayerGoalData();

    public void ImportGameSave(PlayerGoalData data)
    {
        playerGoalData = data;
        SaveGoals();
    }

    public string? GetFavoritePlayerId() => ExportGoalData().FavoritePlayerId;

    /// <summary>Nothing when the coach has no favourite, or when he has left the club. One who plays for the minor team still is one.</summary>
    public BasketballPlayer? FindFavoritePlayer(BasketballTeam team) => team.GetBasketballPlayerById(GetFavoritePlayerId())
        ?? DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.GetPlayerById<BasketballPlayer>(GetFavoritePlayerId());

    /// <summary>The key of why the coach can't choose a favourite now.</summary>
    public string? GetDesignationRefusal(PlayerProfile profile, BasketballTeam team) =>
        profile.SeasonsCount <= 1 ? "favorite_player_min_seasons_count"
        : FindFavoritePlayer(team) is not null ? "favorite_player_taken"
        : null;

    /// <summary>He keeps the level of an earlier time as the favourite, and gets a new goal.</summary>
    public void DesignateAsFavoritePlayer(BasketballPlayer player)
    {
        PlayerGoalData data = ExportGoalData();
        data.FavoritePlayerId = player.id;
        data.MapPlayerIdAndlevel.TryAdd(player.id, 0);
        DrawGoal(player);
        SaveGoals();
    }

    /// <summary>Forgets the favourite, and the levels and goals of everyone who ever was it.</summary>
    public void ResetFavoritePlayer() => ImportGameSave(new PlayerGoalData());

    public int GetPlayerCurrentLevel(SportsPlayer player) => ExportGoalData().MapPlayerIdAndlevel.GetValueOrDefault(player.id);

    public bool HasReachedMaxLevel(SportsPlayer player) => GetPlayerCurrentLevel(player) >= MaxLevel;

    public PlayerGoal? GetPlayerGoal(SportsPlayer player) => ExportGoalData().MapPlayerIdAndGoal.GetValueOrDefault(player.id);

    public BasketPlayerGoalMetadata? GetPlayerGoalMetadata(PlayerGoal? goal) =>
        GameAssets.Get<BasketGoalMetadatas>().ListGoalMetadatas.Find(metadata => metadata.Id == goal?.MetadataId);

    public void IncrementGoalCounter(SportsPlayer player, int count)
    {
        GetPlayerGoal(player)?.IncrementProgress(count);
        SaveGoals();
    }

    /// <summary>His goal is reached: he rises as soon as the team pays for it.</summary>
    public bool IsLevelUpAvailable(SportsPlayer player) =>
        ExportGoalData().MapPlayerIdAndlevel.ContainsKey(player.id) && !HasReachedMaxLevel(player) && GetPlayerGoal(player)?.IsFinished() == true;

    /// <summary>In training points; nothing above the highest level.</summary>
    public int GetLevelUpPrice(SportsPlayer player) => Prices.TrainingPointsRequiredForLevelUp.ElementAtOrDefault(GetPlayerCurrentLevel(player));

    /// <summary>
    /// The team pays for his next level, and he gets a new goal. False when he hasn't earned it or the team can't pay: then nothing has changed.
    /// </summary>
    public bool LevelUpPlayer(BasketballTeam coachTeam, BasketballPlayer player) =>
        IsLevelUpAvailable(player) && ClubPurse.Pay(coachTeam, GetLevelUpPrice(player), "superstar", () =>
        {
            int level = ++ExportGoalData().MapPlayerIdAndlevel[player.id];
            if (level == LevelThatTrainsDefense)
            {
                player.TrainDefense(true);
            }

            if (level < MaxLevel)
            {
                DrawGoal(player);
            }

            SaveGoals();
        });

    /// <summary>The team pays for another goal. False when there is none to come, or when it can't pay: then nothing has changed.</summary>
    public bool ResetCurrentGoal(BasketballTeam coachTeam, BasketballPlayer player) =>
        !HasReachedMaxLevel(player) && ClubPurse.Pay(coachTeam, ResetGoalPrice, "superstar_refresh", () =>
        {
            DrawGoal(player);
            SaveGoals();
        });

    /// <summary>The higher his level, the more is asked; of rebounds and blocks the more, the taller his position.</summary>
    private void DrawGoal(BasketballPlayer player)
    {
        if (GameAssets.Get<BasketGoalMetadatas>().ListGoalMetadatas.Sample() is not { } goal)
        {
            return;
        }

        int target = RandomExtension.NextInt(goal.MinRange, goal.MaxRange)
            * (goal.CanRangeBeMultipliedByLevel ? GetPlayerCurrentLevel(player) + 1 : 1)
            * (goal.CanBeMultipliedByPosition ? player.Position + 1 : 1);
        ExportGoalData().MapPlayerIdAndGoal[player.id] = new PlayerGoal { MetadataId = goal.Id, Target = target };
    }

    private void SaveGoals() => DataContainer.Instance.DataSaver.Save(PREFS_PLAYER_GOALS, ExportGoalData(), true);
}
