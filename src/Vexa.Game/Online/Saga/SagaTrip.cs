namespace Vexa.Game.Online;

/// <summary>
/// The rules of the road trip. A run goes from stop to stop as long as each series is won; what a game brings and the mark that it was played are
/// one step.
/// </summary>
public static class SagaTrip
{
    private const string GameOrigin = "Game";

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    private static EconomicsEngine Wallet => EconomicsEngine.GetInstance();

    public static MpSagaMaps Maps => GameAssets.Get<MpSagaMaps>();

    public static SagaProgression Progress => Profile.SagaProgression;

    /// <summary>The map of the run in progress; nothing between two runs.</summary>
    public static MpSagaMap? FindCurrentMap() => Maps.GetMapById(Progress.CurrentSagaMapId);

    /// <summary>Where the bus stands.</summary>
    public static MpSagaMapLevel? FindCurrentLevel() => FindCurrentMap()?.ListLevels.ElementAtOrDefault(Progress.CurrentSagaMapLevelId);

    public static bool IsCurrent(MpSagaMapLevel level) => FindCurrentLevel() == level;

    /// <summary>A run that has left its map, as other versions may have stored it, is ended here: it could neither go on nor end.</summary>
    public static void Open()
    {
        if (Progress.CurrentSagaMapId < 0 || FindCurrentLevel() is not null)
        {
            return;
        }

        CareerStep.Do(() =>
        {
            bool isFinished = FindCurrentMap() is { } map && Progress.CurrentSagaMapLevelId >= map.ListLevels.Count;
            Progress.EndRun(isFinished);
            DataContainer.Instance.SaveGlobalPlayerProfile();
        });
    }

    /// <summary>False while another run is in progress, and for a map that isn't open yet.</summary>
    public static bool Start(MpSagaMap map)
    {
        if (Progress.CurrentSagaMapId >= 0 || !map.IsUnlocked(Profile))
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            Progress.StartMap(map.Id);
            DataContainer.Instance.SaveGlobalPlayerProfile();
        });
        return true;
    }

    /// <summary>Plays the next game of the current series. It is booked by <see cref="Book"/>.</summary>
    /// <param name="coachTeam">Plays as a copy.</param>
    /// <param name="level">The current one.</param>
    /// <param name="isEasy">The coach's players shoot a little better.</param>
    /// <param name="hasLegend">A star plays with them.</param>
    public static async Task<OnlineMatch> Play(BasketballTeam coachTeam, MpSagaMapLevel level, bool isEasy, bool hasLegend)
    {
        BasketballPlayer? guest = hasLegend ? InviteLegend(coachTeam) : null;
        BasketballTeam opponent = await Task.Run(level.GetTeam);
        return await OnlineMatch.Play(coachTeam, opponent, RecordCopy.Of(level.GameConfig), level.GameConfig.IsStreetGame, guest, isEasy);
    }

    /// <summary>Counts a game of the current series and pays what it brings. A game elsewhere counts for nothing.</summary>
    /// <param name="level">Where it was played.</param>
    /// <param name="isWin">The coach has won it.</param>
    /// <param name="usedItems">What he had made ready for it.</param>
    public static SagaResult Book(MpSagaMapLevel level, bool isWin, IReadOnlyCollection<string>? usedItems = null) => CareerStep.Do(() =>
    {
        foreach (string id in usedItems ?? [])
        {
            Wallet.UseItem(id);
        }

        if (FindCurrentMap() is not { } map || !IsCurrent(level))
        {
            return new SagaResult(false);
        }

        int lead = Progress.CurrentSeriesWins - Progress.CurrentSeriesLoses + 1;
        Progress.OnGamePlayed(isWin, level.IsBossLevel(), map.IsLast(level));
        SagaResult result = IsCurrent(level) ? new SagaResult(false) : isWin ? Pay(map, level, lead) : new SagaResult(true);
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return result;
    });

    /// <summary>The key of the reason why something can't be used at a stop now; nothing when it can.</summary>
    public static string? FindObstacle(string itemId, MpSagaMapLevel level) => itemId switch
    {
        _ when !IsCurrent(level) => "saga_item_elsewhere",
        SagaItem.Reset when Progress is { CurrentSeriesWins: 0, CurrentSeriesLoses: 0 } => "saga_item_reset_error",
        SagaItem.AutoWin when IsHard(level) => "saga_item_autowin_error",
        SagaItem.EasyMode when IsHard(level) => "saga_item_easy_mode_error",
        _ => null,
    };

    /// <summary>A game that is won without being played. Nothing when none is left or it can't be used here.</summary>
    public static SagaResult? WinWithoutPlaying(MpSagaMapLevel level) => CareerStep.Do(() =>
        FindObstacle(SagaItem.AutoWin, level) is null && Wallet.UseItem(SagaItem.AutoWin) ? Book(level, true) : null);

    /// <summary>The series starts over. False when that can't be had.</summary>
    public static bool ResetSeries(MpSagaMapLevel level) => CareerStep.Do(() =>
    {
        if (FindObstacle(SagaItem.Reset, level) is not null || !Wallet.UseItem(SagaItem.Reset))
        {
            return false;
        }

        Progress.ResetSeries();
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return true;
    });

    /// <summary>Somebody whom the coach doesn't have already.</summary>
    private static BasketballPlayer? InviteLegend(BasketballTeam coachTeam) =>
        BasketballDataContainer.Instance.GetSeason() is { } season
        && Legends.GetAll().FindAll(legend => !coachTeam.ListPlayers.Exists(own => own.UniqueId == legend.UniqueId)).Sample() is { UniqueId: { } id }
            ? Legends.Introduce(season, id)
            : null;

    private static bool IsHard(MpSagaMapLevel level) => level.IsBossLevel() || level.GameConfig.IsHardMode || level.GameConfig.IsExtremeMode;

    private static SagaResult Pay(MpSagaMap map, MpSagaMapLevel level, int lead)
    {
        bool isFinished = map.IsLast(level);
        int tokens = isFinished ? map.BossReward : map.LevelReward;
        Wallet.AddCurrency(EconomicsEngine.SagaTokens, tokens);
        string? found = level.CanDropReward && level.ProbabilityToDropReward > RandomExtension.RollD100() ? level.ListItemsIdToDrop.Sample() : null;
        if (found is not null)
        {
            Wallet.AddItemToWallet(found);
        }

        Wallet.SaveWallet();
        CareerStep.WhenStored(() => Career.Analytics.OnSagaPointsEarned(tokens, GameOrigin));
        return new SagaResult(true)
        {
            HasWonSeries = true,
            IsMapFinished = isFinished,
            Stars = Math.Min(lead, SagaProgression.MostStars),
            Tokens = tokens,
            ItemId = found,
        };
    }
}
