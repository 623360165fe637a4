/*
 * Puts the shared layers into their places in the window and keeps them in step with the screen
 * stack. Each change of screen decides anew whether the side bar shows, what the arena layer
 * follows and which team colour the application wears. The way back, from the mouse or from
 * PressGuard, runs through GoBack, which lets only the topmost layer react. Save problems are
 * collected by SaveProblems and told here as toasts.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Threading;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Framework;

/// <summary>Everything in the game's window: the side bar, the stack of screens, and over them the tour, dialogs and toasts.</summary>
public sealed partial class GameFrame : UserControl
{
    private const double CompactBelowWidth = 1320;
    private const double CompactBelowHeight = 800;

    private readonly ScreenManager screens = ScreenManager.Instance;
    private readonly SaveProblems saveProblems = GameWorld.Current.Single<SaveProblems>();
    /// <summary>
    /// The colour last handed to Look, or null as long as none has been; it spares setting the same
    /// one at every change of screen.
    /// </summary>
    private string? teamColor;

    public GameFrame()
    {
        InitializeComponent();
        Presses = new PressGuard(this, Game, GoBack);
        ArenaPlace.Child = ArenaLayer.Instance;
        // The layer is shared and may already hold an arena, which is then kept.
        ArenaLayer.Instance.Arena ??= new BasketballArena3D();
        screens.SceneStarted += PrepareArena;
        ScreensPlace.Child = screens;
        TutorialPlace.Child = TutorialView.Instance;
        DialogsPlace.Child = DialogLayer.Instance;
        // The adviser and the tour wait until a dialog has been answered, and a postcard read.
        IObservable<bool> isFree = DialogLayer.Instance.GetObservable(IsVisibleProperty, isOpen => !isOpen);
        AdviserPlace.Bind(IsVisibleProperty, isFree);
        TutorialPlace.Bind(IsVisibleProperty, isFree);
        BusyPlace.Child = BusyOverlay.Instance;
        ToastService.Instance.Place = ToastPlace;
        SideBarPlace.Child = new SideBarView();
        screens.ScreenChanged += OnScreenChanged;
        // Handlers run in the order they were added, so the arena is prepared before the new side
        // bar is built.
        screens.SceneStarted += () => SideBarPlace.Child = new SideBarView();
        // Posted, so that the toasts are made on the UI thread whichever thread reports.
        saveProblems.Reported += () => Dispatcher.UIThread.Post(TellSaveProblems);
        // Tells what was reported before this frame existed. It comes after the subscription, so
        // that nothing reported in between is missed.
        TellSaveProblems();
    }

    internal PressGuard Presses { get; }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        // Either side is enough: 1320 by 800 is still roomy, 1400 by 799 is compact.
        bool isCompact = e.NewSize.Width < CompactBelowWidth || e.NewSize.Height < CompactBelowHeight;
        Look.SetIsCompact(this, isCompact);
        Resources["gap"] = isCompact ? 12.0 : 16.0;
        Resources["band-height"] = isCompact ? 72.0 : 104.0;
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        if (TopLevel.GetTopLevel(this) is { } window)
        {
            Presses.HearWindow(window);
        }
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        if (e.InitialPressMouseButton == MouseButton.XButton1)
        {
            GoBack();
        }
    }

    private void GoBack()
    {
        // While the busy overlay shows, the way back does nothing at all.
        if (BusyOverlay.Instance.IsVisible)
        {
            return;
        }

        // An open dialog takes the way back for itself. One that isn't noticed yet swallows it, so
        // that neither the dialog nor the screen beneath closes by surprise.
        if (DialogLayer.Instance.Top is { } dialog)
        {
            if (dialog.IsNoticed)
            {
                dialog.OnBackPressed();
            }
        }
        else if (screens.CanGoBack())
        {
            screens.CurrentScreen?.OnBackPressed();
        }
        else if (SideBarPlace.IsVisible && screens.GetSideBarEntry() is not (null or SideBarEntry.NextGame))
        {
            // Beneath a place of the side bar lies nothing: the way back leads to its first.
            SideBarView.SwitchTo<NextGameScreen>();
        }
    }

    private void OnScreenChanged()
    {
        // Comes before WearTeamColor, which reads this visibility. Without a current screen the
        // comparison with true hides the bar.
        SideBarPlace.IsVisible = screens.CurrentScreen?.HasSideBar == true;
        ArenaLayer.Instance.Follow(screens.CurrentScreen);
        // Reads the layer's visibility only after Follow has dealt with the new screen.
        Game.Classes.Set("over-arena", ArenaLayer.Instance.IsVisible);
        WearTeamColor();
    }

    private static void PrepareArena()
    {
        if (CoachedTeam.Find() is { } team)
        {
            AbstractPlayerScreen.GetPc3DArena()?.UpdateUi(team);
        }
    }

    /// <summary>The first screens come before any career is loaded, and don't wait for one only to know its colour.</summary>
    private void WearTeamColor()
    {
        if (teamColor is null && !SideBarPlace.IsVisible)
        {
            return;
        }

        // The busy test comes first, so the team isn't looked up while the world is working. The
        // pattern with var also matches null, so going from a colour to no team counts as a
        // change.
        if (!GameWorld.Current.IsBusy && CoachedTeam.Find()?.Color is var color && color != teamColor && Application.Current is { } application)
        {
            teamColor = color;
            Look.SetTeamColor(application, TeamUiUtils.ParseColor(color));
        }
    }

    private void TellSaveProblems()
    {
        // Grouped by kind, so that many problems of one kind make a single toast.
        foreach (IGrouping<SaveProblem.ProblemKind, SaveProblem> problems in saveProblems.TakeAll().GroupBy(problem => problem.Kind))
        {
            int count = problems.Count();
            string name = Path.GetFileName(problems.First().FilePath);
            // Three files of PreviousVersionUsed give one toast with the figure 3; a single one
            // gives its file name. The last arm takes every kind not listed and names only the
            // first file of its group.
            ToastService.Instance.Toast(problems.Key switch
            {
                SaveProblem.ProblemKind.NotWritten => GetString("save_problem_not_written"),
                SaveProblem.ProblemKind.FolderGone => GetString("save_problem_gone"),
                SaveProblem.ProblemKind.CopyUsed => GetString("save_problem_copy"),
                SaveProblem.ProblemKind.PreviousVersionUsed when count > 1 => GetString("save_problem_previous_many", count),
                SaveProblem.ProblemKind.PreviousVersionUsed => GetString("save_problem_previous", name),
                _ => GetString("save_problem_lost", name),
            });
        }

        static string GetString(string key, params object[] arguments) => TranslationService.Instance.GetString(key, arguments);
    }
}
