/*
 * Plays a trip along one road map: stops on the map, a panel for the selected stop, and items that
 * help in a series. Progress lives in SagaTrip; the screen keeps the selected stop, the items
 * picked for the next game and a result not yet told. A game runs from OnPlayClick through the
 * studio's consent to SagaTrip, which plays and books it. The result then waits in untold until
 * the player comes back from the box score, when TellResult shows the end of a series and sends
 * the bus on.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A road map unfolded on the table. The bus stands where the next series is played, and drives on when it is won.</summary>
public sealed partial class MpSagaScreen : AbstractMpScreen
{
    /// <summary>
    /// The buttons stand in this order. An id added here also needs its case in OnItemClick, or a
    /// click on it does nothing.
    /// </summary>
    private static readonly (string Id, string Name, MaterialIconKind Icon)[] Help =
    [
        (SagaItem.Reset, "saga_use_reset", MaterialIconKind.Restart),
        (SagaItem.AutoWin, "saga_use_autowin", MaterialIconKind.CheckDecagramOutline),
        (SagaItem.EasyMode, "saga_use_easy_mode", MaterialIconKind.Feather),
        (SagaItem.Legend, "saga_use_legend", MaterialIconKind.AccountStarOutline),
    ];

    /// <summary>
    /// The number of Plan's children from the markup; ShowStops removes what lies behind them, so
    /// it is counted before any stop is added.
    /// </summary>
    private readonly int scenery;
    /// <summary>
    /// Items picked for the next game. They are read when it is played and booked, and
    /// SendGameEvents empties the set afterwards.
    /// </summary>
    private readonly HashSet<string> usedForNextGame = [];

    private MpSagaMap currentMap = null!;
    private MpSagaMapLevel selectedLevel = null!;
    /// <summary>
    /// A booked result that the player hasn't been told; TellResult takes it out.
    /// </summary>
    private (MpSagaMapLevel Level, SagaResult Result)? untold;

    public MpSagaScreen()
    {
        InitializeComponent();
        scenery = Plan.Children.Count;
        Purse.ShopOpened += () => NavigateToScreen<MpSagaShopScreen>();
        ActualThemeVariantChanged += (_, _) => DrawMap();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_SAGA_MAP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back, from the box score or the shop, keeps map and stop, draws them with the new
        // counts and tells a waiting result.
        if (fromBack)
        {
            UpdateUi();
            TellResult().Watch();
            return;
        }

        SagaTrip.Open();
        if (CoachTeam is null || CurrentMpProfile is null || SagaTrip.FindCurrentMap() is not { } map)
        {
            Finish(true);
            return;
        }

        currentMap = map;
        // Reached with a trip running, so a current stop is expected here.
        selectedLevel = SagaTrip.FindCurrentLevel()!;
        // On every second map there is more room at the left.
        Preview.HorizontalAlignment = RoadMapPicture.GetMap(map.Id).IsMirrored ? HorizontalAlignment.Left : HorizontalAlignment.Right;
        Bus.Stand(RoadMapPicture.GetMap(map.Id), selectedLevel.Id);
        DrawMap();
        UpdateUi();
    }

    private void UpdateUi()
    {
        SagaProgression progress = SagaTrip.Progress;
        // A map without an entry yet counts as one without stars.
        List<int> stars = progress.MapSagaIdAndStars.GetValueOrDefault(currentMap.Id) ?? [];
        MapName.Text = GetString(currentMap.Name);
        MapNumber.Text = GetString("saga_map_number", currentMap.Id + 1, SagaTrip.Maps.ListMaps.Count);
        Stars.Text = Figures.OutOf(stars.Sum(), currentMap.MostStars);
        Purse.Show(GetSagaEnergy());
        KeyboardPlace.Keep(Plan, () => ShowStops(stars));
        ShowLevel(stars.ElementAtOrDefault(selectedLevel.Id));
    }

    private void DrawMap()
    {
        // The theme may change before a map has been set; then there is nothing to draw.
        if (currentMap is { } map)
        {
            Land.Source = new RoadMapPicture(
                ScenePicture.Of("trip.folds", CoachTeam), map.Id, Color.Parse(map.MainColor), Color.Parse(map.BackgroundColor), SagaTrip.FindCurrentLevel()?.Id ?? selectedLevel.Id);
        }
    }

    private void ShowStops(List<int> stars)
    {
        Plan.Children.RemoveRange(scenery, Plan.Children.Count - scenery);
        RoadMap road = RoadMapPicture.GetMap(currentMap.Id);
        // With no current stop this is -1, so no stop counts as reached. At stop 3, the stops 0 to
        // 3 are reached and 3 is the current one.
        int reached = SagaTrip.FindCurrentLevel()?.Id ?? -1;
        foreach (MpSagaMapLevel level in currentMap.ListLevels)
        {
            SagaStop stop = new(level, stars.ElementAtOrDefault(level.Id), level.Id == reached, level.Id <= reached);
            stop.Click += (_, _) => OnShowLevelPreview(level);
            Plan.Add(stop, stop.GetPlace(road.GetStop(level.Id)));
        }
    }

    private void OnShowLevelPreview(MpSagaMapLevel level)
    {
        // Looking at another stop changes the panel alone; the bus and the trip stay where they
        // are.
        selectedLevel = level;
        ShowLevel(SagaTrip.Progress.MapSagaIdAndStars.GetValueOrDefault(currentMap.Id)?.ElementAtOrDefault(level.Id) ?? 0);
    }

    /// <summary>
    /// The panel has two faces. The current stop shows the score, the games, the items and the play
    /// button; another one shows its stars and, while a trip runs, the button back to the bus.
    /// </summary>
    private void ShowLevel(int stars)
    {
        MpSagaMapLevel level = selectedLevel;
        SagaProgression progress = SagaTrip.Progress;
        bool isCurrent = SagaTrip.IsCurrent(level);
        LevelLogo.Source = TeamUiUtils.GetTeamLogo(level.TeamLogo);
        (LevelCity.Text, LevelTeam.Text) = (level.TeamCity, level.TeamName);
        SeriesState.Text = $"{progress.CurrentSeriesWins}-{progress.CurrentSeriesLoses}";
        LevelStars.Content = isCurrent ? null : SagaStop.CreateStars(stars, 22);
        SeriesState.IsVisible = SeriesGames.IsVisible = Items.IsVisible = PlayButton.IsVisible = isCurrent;
        BusButton.IsVisible = !isCurrent && SagaTrip.FindCurrentMap() is not null;
        string rules = SagaText.GetModifiersLabel(level.GameConfig);
        // The progress is an empty part at other stops and is filtered out, so no stray space
        // remains. Rules of the level follow the length of the series after a comma.
        SeriesText.Text = string.Join(" ", new[]
        {
            isCurrent ? SagaText.GetProgressionLabel(progress) : "",
            GetString(level.IsBossLevel() ? "playoffs_best_of_seven" : "playoffs_best_of_five") + (rules.Length > 0 ? $", {rules}" : "") + ".",
        }.Where(part => part.Length > 0));
        ShowGames(level, progress);
        KeyboardPlace.Keep(Items, ShowItems);
        // At 2-1 the next one is game 2 + 1 + 1 = 4.
        PlayButton.Content = GetString("saga_play_game", progress.CurrentSeriesWins + progress.CurrentSeriesLoses + 1);
    }

    /// <summary>A bar for each game that may come: wins first, then defeats.</summary>
    private void ShowGames(MpSagaMapLevel level, SagaProgression progress)
    {
        SeriesGames.Children.Clear();
        for (int game = 0; game < level.BestofSeries; game++)
        {
            // In a best of five at 2-1, bars 0 and 1 are good, bar 2 is bad, and 3 and 4 stay
            // neutral.
            string color = game < progress.CurrentSeriesWins ? "good" : game < progress.CurrentSeriesWins + progress.CurrentSeriesLoses ? "bad" : "s3";
            SeriesGames.Children.Add(new Border { CornerRadius = new CornerRadius(3), [!Border.BackgroundProperty] = new DynamicResourceExtension(color) });
        }
    }

    private void ShowItems()
    {
        Items.Children.Clear();
        foreach ((string id, string name, MaterialIconKind icon) in Help)
        {
            // The click handler keeps this count, so the buttons have to be built again whenever
            // the number of items changes; UpdateUi does so.
            int count = EconomicsEngine.GetInstance().GetItemsCount(id);
            bool isUsed = usedForNextGame.Contains(id);
            Button button = new()
            {
                Name = id + "Button",
                Classes = { "item" },
                Content = new StackPanel
                {
                    Spacing = 3,
                    Children =
                    {
                        new Icon { Kind = isUsed ? MaterialIconKind.Check : icon, Size = 24, HorizontalAlignment = HorizontalAlignment.Center },
                        new TextBlock { Text = GetString(name), FontWeight = FontWeight.SemiBold },
                        new TextBlock { Text = isUsed ? GetString("saga_item_ready") : GetString("saga_item_left", count), Classes = { "second" } },
                    },
                },
            };
            Avalonia.Automation.AutomationProperties.SetName(button, GetString(name));
            ToolTip.SetTip(button, EconomicsEngine.GetItemById(id) is { } item ? $"{GetString(item.Name)}\n{GetString(item.Description)}" : null);
            button.Click += (_, _) => OnItemClick(id, count).Watch();
            Items.Children.Add(button);
        }
    }

    /// <summary>What isn't left can be bought.</summary>
    private async Task OnItemClick(string id, int count)
    {
        if (usedForNextGame.Contains(id))
        {
            return;
        }

        // Asked before the count, so that nobody is sent to the shop for an item that wouldn't
        // help at this stop.
        if (SagaTrip.FindObstacle(id, selectedLevel) is { } obstacle)
        {
            ToastWithTranslation(obstacle);
            return;
        }

        if (count == 0)
        {
            NavigateToScreen<MpSagaShopScreen>();
            return;
        }

        switch (id)
        {
            // If the series isn't reset, no case matches and nothing is reported as used.
            case SagaItem.Reset when SagaTrip.ResetSeries(selectedLevel):
                OnItemUsed("saga_item_reset_used", "RESET");
                break;
            case SagaItem.AutoWin:
                MpSagaMapLevel level = selectedLevel;
                // The game is won and booked in one go; null means that it didn't happen, and then
                // neither message nor result follows.
                if (SagaTrip.WinWithoutPlaying(level) is { } result)
                {
                    OnItemUsed("saga_item_autowin_used", "AUTO_WIN");
                    await OnSagaGameProcessed(level, result, hasWon: true);
                }

                break;
            // It is taken along, and used up with the game.
            case SagaItem.EasyMode:
                // Here the item is just noted. The match reads the set when it starts, and Book
                // receives it with the result.
                usedForNextGame.Add(id);
                OnItemUsed("saga_item_easy_mode_used", "EASY_MODE");
                break;
            case SagaItem.Legend:
                usedForNextGame.Add(id);
                OnItemUsed("saga_item_legends_used", "LEGEND");
                break;
        }
    }

    private void OnItemUsed(string message, string eventName)
    {
        SendEvent("EVENT_SAGA_ITEM_USED");
        SendEvent("EVENT_SAGA_ITEM_USED_" + eventName);
        ToastWithTranslation(message);
        // Draws the items again, so that the used one shows its check or its new count.
        UpdateUi();
    }

    private async void OnPlayClick(object? sender, RoutedEventArgs e)
    {
        // Kept in a local, since the player may select another stop during the waits below, and
        // the result belongs to this one.
        MpSagaMapLevel level = selectedLevel;
        if (!SagaTrip.IsCurrent(level) || CoachTeam is not { } own)
        {
            return;
        }

        // Energy is checked first, so the plans aren't opened for a game that can't be played. The
        // opponent is built on another thread to keep the screen responsive.
        if (!await HasGameLeft(GetSagaEnergy) || !await new PlansPopup(own, await Task.Run(level.GetTeam)).Show())
        {
            return;
        }

        // Set just when the studio has agreed to the game. The code after Ask relies on a null
        // answer in every other case.
        OnlineMatch match = null!;
        MpApiResponse? answer = await Ask(GetString("mp_play_loading", own.Name), async () =>
        {
            // The studio is asked before the match is played, so a refused start leaves no result
            // behind.
            MpApiResponse? started = await StudioApi.PlaySagaGame(GetSessionId());
            if (started is { Success: true })
            {
                match = await SagaTrip.Play(own, level, usedForNextGame.Contains(SagaItem.EasyMode), usedForNextGame.Contains(SagaItem.Legend));
            }

            return started;
        }, "mp_play_game_error");
        if (answer is null)
        {
            return;
        }

        // The answer carries the energy that is left; it goes into the profile and the cache, from
        // which later screens draw it.
        CurrentMpProfile!.SagaEnergy = answer.Points;
        Studio.SaveUserAccount(CurrentMpProfile);
        // Booked before the match is followed, so the result stands even if the player leaves
        // midway. It also has to come before SendGameEvents, which empties the set of items and
        // reads untold.
        untold = (level, SagaTrip.Book(level, match.HasWon, usedForNextGame));
        SendGameEvents(match.HasWon);
        await Follow(match);
        // Closing the box score leads back to OnNavigateTo, which tells the result.
        if (IsOnTop)
        {
            // The result waits until he has read how it went.
            ShowBoxScore(match, null);
        }
    }

    /// <summary>
    /// The way for a game won by an item: there is no match to follow, so the result is told at
    /// once.
    /// </summary>
    private async Task OnSagaGameProcessed(MpSagaMapLevel level, SagaResult result, bool hasWon)
    {
        SendGameEvents(hasWon);
        untold = (level, result);
        await TellResult();
    }

    private void SendGameEvents(bool hasWon)
    {
        usedForNextGame.Clear();
        SendEvent("EVENT_SAGA_MAP_LEVEL_GAME_END");
        if (hasWon)
        {
            SendEvent("EVENT_SAGA_MAP_LEVEL_GAME_WIN");
        }

        if (untold is { Result.IsSeriesOver: true })
        {
            SendEvent("EVENT_SAGA_MAP_LEVEL_SERIES");
            SendEvent("EVENT_SAGA_MAP_LEVEL_SERIES_" + currentMap.Id);
        }
    }

    /// <summary>After a won series the bus drives on. A lost one ends the trip, like the last stop.</summary>
    private async Task TellResult()
    {
        // Coming back without a waiting result, as from the shop, ends here.
        if (untold is not var (level, result))
        {
            return;
        }

        // Cleared before the popup is awaited, so that a second call meanwhile can't tell the same
        // result again.
        untold = null;
        if (!result.IsSeriesOver)
        {
            UpdateUi();
            return;
        }

        await new SagaResultPopup(currentMap, level, result).Show();
        // No current stop means that the trip is over, and the screen closes.
        if (SagaTrip.FindCurrentLevel() is not { } next)
        {
            Finish(true);
            return;
        }

        // The next stop is selected before map and panel are drawn, as both read it; the bus sets
        // off on the finished picture.
        selectedLevel = next;
        DrawMap();
        UpdateUi();
        Bus.DriveTo(next.Id);
    }

    /// <summary>
    /// Selects the stop where the bus stands, or keeps the selected one if no trip is running.
    /// </summary>
    private void OnToBusClick(object? sender, RoutedEventArgs e) => OnShowLevelPreview(SagaTrip.FindCurrentLevel() ?? selectedLevel);

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("saga");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
