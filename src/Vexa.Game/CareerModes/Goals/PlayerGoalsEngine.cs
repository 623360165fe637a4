namespace Vexa.Game.CareerModes;

/// <summary>Keeps the coach's favourite player, his level and his goal.</summary>
public sealed class PlayerGoalsEngine
{
    public const string PrefsPlayerGoals = "PREFS_PLAYER_GOALS";

    private PlayerGoalData? playerGoalData;

    public static PlayerGoalsEngine GetInstance() => GameWorld.Current.CareerSingle<PlayerGoalsEngine>();

    public int MaxLevel => Prices.MaxLevel;

    public int ResetGoalPrice => Prices.ResetGoalPrice;

    private static PlayerGoalGenericMetadatas Prices => GameAssets.Get<PlayerGoalGenericMetadatas>();

    public PlayerGoalData ExportGoalData() =>
        playerGoalData ??= DataContainer.Instance.DataSaver.Load<PlayerGoalData>(PrefsPlayerGoals, true) ?? new PlayerGoalData();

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
    public void DesignateAsFavoritePlayer(SportsPlayer player)
    {
        PlayerGoalData data = ExportGoalData();
        data.FavoritePlayerId = player.Id;
        data.MapPlayerIdAndLevel.TryAdd(player.Id, 0);
        DrawGoal(player);
        SaveGoals();
    }

    /// <summary>Forgets the favourite, and the levels and goals of everyone who ever was it.</summary>
    public void ResetFavoritePlayer() => ImportGameSave(new PlayerGoalData());

    public int GetPlayerCurrentLevel(SportsPlayer player) => ExportGoalData().MapPlayerIdAndLevel.GetValueOrDefault(player.Id);

    public bool HasReachedMaxLevel(SportsPlayer player) => GetPlayerCurrentLevel(player) >= MaxLevel;

    public PlayerGoal? GetPlayerGoal(SportsPlayer player) => ExportGoalData().MapPlayerIdAndGoal.GetValueOrDefault(player.Id);

    public PlayerGoalMetadata? GetPlayerGoalMetadata(PlayerGoal? goal) =>
        Career.Sport.PlayerGoals.FirstOrDefault(metadata => metadata.Id == goal?.MetadataId);

    public void IncrementGoalCounter(SportsPlayer player, int count)
    {
        GetPlayerGoal(player)?.IncrementProgress(count);
        SaveGoals();
    }

    /// <summary>The same after a game; when he has just reached his goal, the coach hears of it.</summary>
    public void Advance(SportsTeam coachTeam, SportsPlayer player, int count)
    {
        bool couldLevelUpBefore = IsLevelUpAvailable(player);
        IncrementGoalCounter(player, count);
        if (!couldLevelUpBefore && !HasReachedMaxLevel(player) && IsLevelUpAvailable(player))
        {
            Career.Inbox.SendFavoritePlayerLevelUpMessage(coachTeam, player);
        }
    }

    /// <summary>His goal is reached: he rises as soon as the team pays for it.</summary>
    public bool IsLevelUpAvailable(SportsPlayer player) =>
        ExportGoalData().MapPlayerIdAndLevel.ContainsKey(player.Id) && !HasReachedMaxLevel(player) && GetPlayerGoal(player)?.IsFinished() == true;

    /// <summary>In training points; nothing above the highest level.</summary>
    public int GetLevelUpPrice(SportsPlayer player) => Prices.TrainingPointsRequiredForLevelUp.ElementAtOrDefault(GetPlayerCurrentLevel(player));

    /// <summary>
    /// The team pays for his next level, and he gets a new goal. False when he hasn't earned it or the team can't pay: then nothing has changed.
    /// </summary>
    public bool LevelUpPlayer(SportsTeam coachTeam, SportsPlayer player) =>
        IsLevelUpAvailable(player) && ClubPurse.Pay(coachTeam, GetLevelUpPrice(player), "superstar", () =>
        {
            int level = ++ExportGoalData().MapPlayerIdAndLevel[player.Id];
            player.LearnAsFavorite(level);
            if (level < MaxLevel)
            {
                DrawGoal(player);
            }

            SaveGoals();
        });

    /// <summary>The team pays for another goal. False when there is none to come, or when it can't pay: then nothing has changed.</summary>
    public bool ResetCurrentGoal(SportsTeam coachTeam, SportsPlayer player) =>
        !HasReachedMaxLevel(player) && ClubPurse.Pay(coachTeam, ResetGoalPrice, "superstar_refresh", () =>
        {
            DrawGoal(player);
            SaveGoals();
        });

    /// <summary>The higher his level, the more is asked; of rebounds and blocks the more, the taller his position.</summary>
    private void DrawGoal(SportsPlayer player)
    {
        List<PlayerGoalMetadata> goals = [.. Career.Sport.PlayerGoals.Where(metadata => metadata.Suits(player))];
        List<PlayerGoalMetadata> others = goals.FindAll(metadata => metadata.Id != GetPlayerGoal(player)?.MetadataId);
        if ((others.Count > 0 ? others : goals).Sample() is not { } goal)
        {
            return;
        }

        int target = RandomExtension.NextInt(goal.MinRange, goal.MaxRange)
            * (goal.CanRangeBeMultipliedByLevel ? GetPlayerCurrentLevel(player) + 1 : 1)
            * goal.GetFactor(player);
        ExportGoalData().MapPlayerIdAndGoal[player.Id] = new PlayerGoal { MetadataId = goal.Id, Target = target };
    }

    private void SaveGoals() => DataContainer.Instance.DataSaver.Save(PrefsPlayerGoals, ExportGoalData(), true);
}
