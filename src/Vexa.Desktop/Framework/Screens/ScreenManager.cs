using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>The stack of screens: the last child is the top one, the first child is the ground and always stays.</summary>
public sealed class ScreenManager : Panel
{
    /// <summary>So many screens below the top one are kept as they are, whatever they show.</summary>
    private const int NearScreens = 5;

    public ScreenManager() => Children.Add(new Border { Name = "Ground" });

    /// <summary>Told when another screen has come to the top.</summary>
    public event Action? ScreenChanged;

    /// <summary>Told before the first screen of a scene opens. The language may have changed since the last one.</summary>
    public event Action? SceneStarted;

    public static ScreenManager Instance => GameWorld.Current.Single<ScreenManager>();

    public ScreenRegistry Registry { get; set; } = new(typeof(ScreenManager).Assembly);

    /// <summary>The screen most recently opened or returned to.</summary>
    public AbstractScreen? CurrentScreen { get; set; }

    public string CurrentScreenName { get; private set; } = "";

    /// <summary>
    /// Opens a screen over the current one. Without <paramref name="animate"/> the current one stays visible beneath it and isn't told.
    /// </summary>
    public void LoadScreen<TScreen>(bool animate, INavigationArgs? args = null) where TScreen : AbstractScreen, new() => LoadScreen(typeof(TScreen), animate, args);

    public void LoadScreen(Type screenType, bool animate, INavigationArgs? args = null)
    {
        AbstractScreen? previous = FindShown();
        AbstractScreen screen = (AbstractScreen)Activator.CreateInstance(screenType)!;
        screen.ScreenManager = this;
        CurrentScreen = screen;
        Children.Add(screen);
        Fill(screen, args, previous);
        if (!Children.Contains(screen))
        {
            // It had nothing to show and has closed already.
            return;
        }

        if (screen.GetScreenNameForAnalytics() is { } analyticsName)
        {
            Career.Analytics.SendEvent(analyticsName);
        }

        CurrentScreenName = screen.GetType().Name;
        if (animate)
        {
            _ = AnimationUtils.FadeIn(screen);
            Cover(previous);
            LeaveFarScreen();
            screen.Focus();
        }

        TellScreenChanged();
    }

    /// <summary>Closes the top screen. The one below gets the result, unless it stays hidden because another screen is opened next.</summary>
    public void GoBack(bool shouldEnablePreviousScreen, INavigationArgs? resultArgs = null)
    {
        if (Children.Count == 1)
        {
            throw new InvalidOperationException("There is no screen to close.");
        }

        Children.RemoveAt(Children.Count - 1);
        LeftScreen? left = shouldEnablePreviousScreen ? Children[^1] as LeftScreen : null;
        if (left is not null)
        {
            Children[^1] = left.Create(this);
        }

        if (shouldEnablePreviousScreen && Children[^1] is AbstractScreen below)
        {
            CurrentScreen = below;
            CurrentScreenName = below.GetType().Name;
            below.IsVisible = true;
            below.Opacity = 1;
            Point? place = below.FocusedBefore is { IsMarked: true, Element: Visual marked } && below.IsVisualAncestorOf(marked)
                ? KeyboardPlace.FindCenter(marked, below)
                : null;
            try
            {
                left?.Fill(below);
                if (left is null || (resultArgs is not null && Children.Contains(below)))
                {
                    below.OnNavigateTo(resultArgs, true);
                }

                if (below.FocusedBefore?.Return() == false && place is { } point && Children.Contains(below))
                {
                    // The page has been filled anew: what stands there now takes the place of what stood there.
                    below.UpdateLayout();
                    KeyboardPlace.FindNearest(below, point)?.Focus(NavigationMethod.Directional);
                }
            }
            finally
            {
                // Even where it failed, the side bar shows the way on.
                TellScreenChanged();
            }
        }
    }

    /// <summary>Closes this screen and no other: what it has waited for may end when another one lies over it.</summary>
    public void Close(AbstractScreen screen, bool shouldEnablePreviousScreen)
    {
        if (Children[^1] == screen)
        {
            GoBack(shouldEnablePreviousScreen);
        }
        else
        {
            Children.Remove(screen);
        }
    }

    /// <summary>Whether a screen lies under the top one.</summary>
    public bool CanGoBack() => Children.Count > 2;

    /// <summary>Closes every screen and opens a main one in their place.</summary>
    public void SwitchTo<TScreen>(INavigationArgs? args = null) where TScreen : AbstractScreen, new()
    {
        CloseAll();
        LoadScreen<TScreen>(true, args);
    }

    public void CloseAll()
    {
        while (Children.Count > 1)
        {
            GoBack(false);
        }
    }

    /// <summary>
    /// Opens the main screen anew, and the side bar with it: they have kept the texts of the language before. What the player has begun there
    /// comes along in <paramref name="args"/>.
    /// </summary>
    public void ChangeLanguage(INavigationArgs? args = null)
    {
        Type mainScreen = CurrentScreen!.GetType();
        BeginScene();
        LoadScreen(mainScreen, true, args);
    }

    internal void BeginScene()
    {
        CloseAll();
        TutorialView.Instance.HideIfNeeded();
        SceneStarted?.Invoke();
    }

    /// <summary>Starts the window afresh: "GameScene" with the current career, "MainMenuScene" with the main menu.</summary>
    public static void DisplayScene(string sceneName) => DisplaySceneAsync(sceneName).Watch();

    public static Task DisplaySceneAsync(string sceneName) => sceneName switch
    {
        "GameScene" => new GameScene().Start(),
        "MainMenuScene" => new MainScene().Start(),
        _ => throw new ArgumentException($"There is no scene \"{sceneName}\".", nameof(sceneName)),
    };

    /// <summary>Closes what lies between the main screen and the top one.</summary>
    public void KeepMainAndTop()
    {
        while (Children.Count > 3)
        {
            Children.RemoveAt(Children.Count - 2);
        }
    }

    /// <summary>
    /// The place that the top screen belongs to: its own, or that of the screen from which it was opened. What a franchise player opens at home
    /// is his, wherever coaches find it.
    /// </summary>
    public SideBarEntry? GetSideBarEntry()
    {
        List<SideBarEntry> places = [.. Children.Select(screen => (screen as AbstractScreen)?.SideBarEntry ?? (screen as LeftScreen)?.SideBarEntry).OfType<SideBarEntry>()];
        return places.Contains(SideBarEntry.MyPlayer) ? SideBarEntry.MyPlayer : places.Count == 0 ? null : places[^1];
    }

    /// <summary>The log names every screen: a report of a fault then shows the way there.</summary>
    private void TellScreenChanged()
    {
        Logger.Log($"Screen {CurrentScreenName}");
        ScreenChanged?.Invoke();
    }

    /// <summary>A screen that fails while it opens doesn't stay on the one from which it was opened.</summary>
    private void Fill(AbstractScreen screen, INavigationArgs? args, AbstractScreen? previous)
    {
        try
        {
            screen.OnNavigateTo(args, false);
        }
        catch (Exception) when (previous is { IsVisible: true } && Children.Contains(previous))
        {
            Children.Remove(screen);
            CurrentScreen = previous;
            throw;
        }
    }

    /// <summary>Whoever follows one link after the other would keep all their pages alive.</summary>
    private void LeaveFarScreen()
    {
        // The main screen stays in any case.
        int place = Children.Count - 2 - NearScreens;
        if (place > 1 && Children[place] is AbstractScreen far && LeftScreen.Of(far) is { } left)
        {
            Children[place] = left;
        }
    }

    /// <summary>A screen that leads straight on to another one has closed already: the one from which it was opened is still seen.</summary>
    private AbstractScreen? FindShown() =>
        CurrentScreen is { } current && !Children.Contains(current) && Children[^1] is AbstractScreen { IsVisible: true } below ? below : CurrentScreen;

    private void Cover(AbstractScreen? screen)
    {
        if (screen is null)
        {
            return;
        }

        screen.FocusedBefore = KeyboardPlace.Find(this);
        screen.OnNavigateFrom();
        screen.IsVisible = false;
    }
}
