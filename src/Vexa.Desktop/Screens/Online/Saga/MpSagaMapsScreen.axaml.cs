/*
 * Leafs through the road maps one at a time and starts or resumes a trip on the one shown.
 * OnNavigateTo picks the first map from the progress in SagaTrip, UpdateUi draws whatever
 * currentMap holds, and Turn changes it. Joining hands the map to SagaTrip, from which
 * MpSagaScreen reads it again.
 */
using Avalonia;
using Avalonia.Interactivity;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The road maps one after the other: where a trip begins, or goes on.</summary>
public sealed partial class MpSagaMapsScreen : AbstractMpScreen
{
    private const double EmblemSize = 58;

    /// <summary>
    /// How many children Plan has from the markup. Those behind them are emblems, which ShowClubs
    /// throws away and lays anew, so this must be counted before the first is added.
    /// </summary>
    private readonly int scenery;
    private MpSagaMap currentMap = null!;

    public MpSagaMapsScreen()
    {
        InitializeComponent();
        scenery = Plan.Children.Count;
        Purse.ShopOpened += () => NavigateToScreen<MpSagaShopScreen>();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_SAGA_LIST";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is null || CurrentMpProfile is null)
        {
            Finish(true);
            return;
        }

        // Comes before progress and maps are read below. If no trip is running, the progression is
        // the index, held to the last map: with 5 maps, a progression of 5 shows index 4.
        SagaTrip.Open();
        // Whoever has finished a map wants to see the next one.
        currentMap = SagaTrip.FindCurrentMap() ?? SagaTrip.Maps.ListMaps[Math.Min(SagaTrip.Progress.CurrentSagaMapProgression, SagaTrip.Maps.ListMaps.Count - 1)];
        UpdateUi();
        // The screen is drawn with what is known already; the energy follows once the account is
        // loaded, if the screen is still on top.
        Refresh().Watch();
    }

    private async Task Refresh()
    {
        await TryLoadUserInfo();
        if (IsOnTop)
        {
            Purse.Show(GetSagaEnergy());
        }
    }

    private void UpdateUi()
    {
        SagaProgression progress = SagaTrip.Progress;
        bool isRunning = progress.CurrentSagaMapId == currentMap.Id;
        // While a trip runs, its map alone is open. A negative id means that none is running, and
        // then it depends on whether the map is unlocked.
        bool isOpen = isRunning || (progress.CurrentSagaMapId < 0 && currentMap.IsUnlocked(GlobalPlayerProfile));
        Land.Source = new RoadMapPicture(ScenePicture.Of("trip.folds", CoachTeam), currentMap.Id, Color.Parse(currentMap.MainColor), Color.Parse(currentMap.BackgroundColor), -1);
        ShowClubs();
        Shade.IsVisible = !isOpen;
        MapNumber.Text = GetString("saga_map_number", currentMap.Id + 1, SagaTrip.Maps.ListMaps.Count);
        MapName.Text = GetString(currentMap.Name);
        MapSubtitle.Text = isOpen ? GetString(currentMap.Description) : GetString(progress.CurrentSagaMapId >= 0 ? "saga_locked_running" : "saga_locked_hint");
        Stars.Text = GetString("saga_total_stars", progress.MapSagaIdAndStars.GetValueOrDefault(currentMap.Id)?.Sum() ?? 0, currentMap.MostStars);
        JoinButton.IsEnabled = isOpen;
        JoinButton.Content = GetString(isRunning ? "saga_enter_map" : isOpen ? "saga_start_map" : "saga_locked");
        Look.SetIcon(JoinButton, isOpen ? MaterialIconKind.BusSide : MaterialIconKind.LockOutline);
        Purse.Show(GetSagaEnergy());
    }

    /// <summary>Who waits on this map.</summary>
    private void ShowClubs()
    {
        Plan.Children.RemoveRange(scenery, Plan.Children.Count - scenery);
        RoadMap road = RoadMapPicture.GetMap(currentMap.Id);
        foreach (MpSagaMapLevel level in currentMap.ListLevels)
        {
            // The emblem is centred on its stop: one at (200, 100) gets a square of 58 that begins
            // at (171, 71).
            Plan.Add(
                new PictureView { Source = TeamUiUtils.GetTeamLogo(level.TeamLogo) },
                new Rect(road.GetStop(level.Id) - new Point(EmblemSize / 2, EmblemSize / 2), new Size(EmblemSize, EmblemSize)));
        }
    }

    private void Turn(int step)
    {
        List<MpSagaMap> maps = SagaTrip.Maps.ListMaps;
        // Goes round at both ends: with 5 maps, one back from 0 is (0 - 1 + 5) % 5 = 4. This needs
        // the id of a map to be its index in the list.
        currentMap = maps[(currentMap.Id + step + maps.Count) % maps.Count];
        UpdateUi();
    }

    private void OnPreviousClick(object? sender, RoutedEventArgs e) => Turn(-1);

    private void OnNextClick(object? sender, RoutedEventArgs e) => Turn(1);

    private void OnJoinClick(object? sender, RoutedEventArgs e)
    {
        // The trip has to be started before the move, since MpSagaScreen closes again if it finds
        // no current map.
        SagaTrip.Start(currentMap);
        NavigateToScreen<MpSagaScreen>();
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("saga");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
