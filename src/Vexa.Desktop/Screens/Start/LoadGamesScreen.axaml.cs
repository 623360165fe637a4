/*
 * Shows the saved careers side by side on a wall that scrolls sideways, followed by one free
 * locker and as many unused ones as still fit. UpdateUi rebuilds the wall from the container on
 * arrival, after a deletion and when the order is switched, while a resize only recounts the
 * unused lockers through FillWall. Each cell is handed this screen, whose OnSaveClick and
 * OnDeleteClick continue or delete a save. Continuing a career and starting one both set up the
 * container first and then go to LoadingScreen.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>All careers, a locker each, to be continued or deleted. The empty one is for the next.</summary>
public sealed partial class LoadGamesScreen : AbstractScreen
{
    /// <summary>
    /// Size of a locker before the wall is scaled; FillWall counts in these units.
    /// </summary>
    private const double LockerWidth = 252;
    private const double LockerHeight = 690;

    private static readonly ScenePicture EmptyLocker = new("career.locker", Color.FromRgb(0x3B, 0x42, 0x4F), Tones.Paper);

    /// <summary>Lies over a locker that nobody has.</summary>
    private static readonly IBrush Dark = new ImmutableSolidColorBrush(Color.FromRgb(0x0B, 0x0E, 0x12), 0.55);

    /// <summary>
    /// Kept only as long as this screen object; when false, the saves stay in the order in which
    /// the container lists them.
    /// </summary>
    private bool isSortingByDate = true;

    public LoadGamesScreen() => InitializeComponent();

    private static DataContainer Container => DataContainer.Instance;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack) => UpdateUi();

    public override string? GetScreenNameForAnalytics() => null;

    public void OnSaveClick(GameSaveMetadata metadata)
    {
        // The id has to be set before the navigation, because LoadingScreen gets no arguments and
        // starts to load as soon as it is reached.
        Container.SetGameSaveId(metadata.GameId);
        NavigateToScreen<LoadingScreen>();
    }

    /// <summary>Deletes the career when the player, told what he loses, still wants it.</summary>
    public async Task OnDeleteClick(GameSaveMetadata gameSave)
    {
        // A save without a team name has no club or seasons to tell of, so it gets the shorter
        // question about an unfinished career.
        ConfirmPopup question = new(
            GetString("load_game_delete_title"),
            gameSave.TeamName is { } team
                ? GetString("load_game_delete_text", team, gameSave.SeasonsCount, SaveLook.DescribeDay(gameSave))
                : GetString("load_game_delete_unfinished"),
            GetString("load_game_delete_no"),
            GetString("load_game_delete_yes"),
            isDestructive: true);
        if (!await question.Show())
        {
            return;
        }

        try
        {
            // The event and the new wall wait until the deletion has ended; when it throws, both
            // are skipped and the player gets the error toast.
            await BusyOverlay.Instance.Run(GetString("busy_working"), _ => Container.DeleteGameSave(gameSave));
            BackendAccount.Instance.SendEvent("EVENT_DELETE_SAVE");
            UpdateUi();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            ToastWithTranslation("load_game_delete_error");
        }
    }

    private void UpdateUi()
    {
        // A missing list counts as an empty one, which leaves just the free locker and the unused
        // ones.
        IReadOnlyList<GameSaveMetadata> saves = [.. Container.GetListGameSaves() ?? []];
        string? nextId = Container.FindSaveToContinue();
        if (isSortingByDate)
        {
            saves = [.. saves.OrderByDescending(save => save.LastModificationDate)];
        }

        Rows.Children.Clear();
        Rows.Children.AddRange(saves.Select(save =>
        {
            GameSaveCell cell = new();
            cell.SetGameSave(this, save, Container.ScenarioMetadatas, isNext: save.GameId == nextId);
            return cell;
        }));
        // The free locker comes after the saves and before FillWall, which counts it among the
        // taken places.
        Rows.Children.Add(CreateFreeLocker());
        FillWall(Wall.Bounds.Size);
        SortButton.IsVisible = saves.Count > 1;
        // The button names the order that a click would bring, not the one that is shown.
        SortButton.Content = GetString(isSortingByDate ? "load_game_sort_created" : "load_game_sort_date");
    }

    /// <summary>As many lockers as there is room for stand side by side.</summary>
    private void FillWall(Size wall)
    {
        // A low wall shrinks the lockers, but a high one doesn't enlarge them. At 1600 by 552 the
        // scale is 552 / 690 = 0.8, so the wall is 2000 units wide. With a spacing of 8 and no
        // margins, 2008 / 260 gives room for 7 lockers; two saves and the free one leave 4 unused.
        double scale = Math.Min(1, wall.Height / LockerHeight);
        // One spacing is added because a row has one gap fewer than it has lockers. A wall without
        // height, as before the first layout, gives no room instead of a division by zero.
        double width = scale > 0 ? wall.Width / scale - Lockers.Margin.Left - Lockers.Margin.Right + Lockers.Spacing : 0;
        int room = (int)(width / (LockerWidth + Lockers.Spacing));
        Unused.Children.Clear();
        // More careers than there is room for would give a negative count, which Enumerable.Range
        // refuses with an exception.
        Unused.Children.AddRange(Enumerable.Range(0, Math.Max(0, room - Rows.Children.Count)).Select(_ => new Panel
        {
            Width = LockerWidth,
            Height = LockerHeight,
            Children = { new PictureView { Source = EmptyLocker }, new Border { Background = Dark, CornerRadius = new CornerRadius(6) } },
        }));
        Unused.IsVisible = Unused.Children.Count > 0;
    }

    private Button CreateFreeLocker()
    {
        Button locker = new()
        {
            Width = LockerWidth,
            Height = LockerHeight,
            Padding = new Thickness(0),
            Background = Brushes.Transparent,
            Foreground = Brushes.White,
            HorizontalContentAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
            VerticalContentAlignment = Avalonia.Layout.VerticalAlignment.Stretch,
            Content = new Panel
            {
                Children =
                {
                    new PictureView { Source = EmptyLocker },
                    new SceneView { Scene = "career.hanger", Width = 150, Height = 70, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top, Margin = new Thickness(0, 150, 0, 0) },
                    new StackPanel
                    {
                        Margin = new Thickness(36, 252, 36, 0),
                        Spacing = 8,
                        Children =
                        {
                            new Icon { Kind = MaterialIconKind.Plus, Size = 48, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center },
                            new TextBlock { Text = GetString("main_menu_new"), FontSize = 20, FontWeight = FontWeight.ExtraBold, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap },
                            new TextBlock { Text = GetString("load_game_free"), FontSize = 14, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap },
                        },
                    },
                },
            },
        };
        locker.Click += OnNewGameClick;
        return locker;
    }

    /// <summary>The wheel moves along the wall.</summary>
    private void OnWheelTurned(object? sender, PointerWheelEventArgs e)
    {
        // One notch moves the wall by 120, and turning the wheel up moves it left. With an extent
        // of 3000 and a viewport of 1600 the offset ends at 1400. The inner Max keeps the upper
        // limit from falling below zero when everything fits, since Math.Clamp throws on a maximum
        // below its minimum.
        Wall.Offset = new Vector(Math.Clamp(Wall.Offset.X - e.Delta.Y * 120, 0, Math.Max(0, Wall.Extent.Width - Wall.Viewport.Width)), 0);
        e.Handled = true;
    }

    /// <summary>
    /// Takes over once the layout gives the wall its size, which UpdateUi may have read too early.
    /// </summary>
    private void OnWallResized(object? sender, SizeChangedEventArgs e) => FillWall(e.NewSize);

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnSortByDateClick(object? sender, RoutedEventArgs e)
    {
        isSortingByDate = !isSortingByDate;
        UpdateUi();
    }

    private void OnImportClick(object? sender, RoutedEventArgs e) => new CareerTravel(this).Import().Watch();

    private void OnStorageClick(object? sender, RoutedEventArgs e) => NavigateToScreen<CloudSaveScreen>(new SettingsArgs());

    private void OnNewGameClick(object? sender, RoutedEventArgs e)
    {
        // The new save has to exist before LoadingScreen begins its work.
        Container.AddNewSave();
        NavigateToScreen<LoadingScreen>();
    }
}
