using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Collections;
using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Avalonia.Controls.Primitives;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The base of every full screen. Its template gives it the band with title, back button and actions; the screen itself fills the rest.
/// </summary>
[TemplatePart("PART_Actions", typeof(Panel))]
[TemplatePart("PART_More", typeof(Button))]
[TemplatePart("PART_MoreActions", typeof(Panel))]
[TemplatePart("PART_Back", typeof(Button))]
public abstract partial class AbstractScreen : GameControl
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<AbstractScreen, string?>(nameof(Title));
    public static readonly StyledProperty<string?> SubtitleProperty = AvaloniaProperty.Register<AbstractScreen, string?>(nameof(Subtitle));
    public static readonly StyledProperty<object?> HeaderProperty = AvaloniaProperty.Register<AbstractScreen, object?>(nameof(Header));
    public static readonly StyledProperty<bool> HasBandProperty = AvaloniaProperty.Register<AbstractScreen, bool>(nameof(HasBand), true);

    private const int VisibleActions = 3;

    /// <summary>A new screen has the keyboard itself, so that the first Tab leads to its first control.</summary>
    static AbstractScreen()
    {
        FocusableProperty.OverrideDefaultValue<AbstractScreen>(true);
        IsTabStopProperty.OverrideDefaultValue<AbstractScreen>(false);
        FocusAdornerProperty.OverrideDefaultValue<AbstractScreen>(null);
    }

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    public string? Subtitle
    {
        get => GetValue(SubtitleProperty);
        set => SetValue(SubtitleProperty, value);
    }

    /// <summary>Stands in the band in place of title and subtitle; the band grows with it.</summary>
    public object? Header
    {
        get => GetValue(HeaderProperty);
        set => SetValue(HeaderProperty, value);
    }

    public bool HasBand
    {
        get => GetValue(HasBandProperty);
        set => SetValue(HasBandProperty, value);
    }

    /// <summary>Whether the adviser's words about such a screen fit what it shows now.</summary>
    public virtual bool HasAdvice => true;

    /// <summary>The buttons at the right of the band, the main one with the class "main". The fourth and later go into the corner menu.</summary>
    public AvaloniaList<Control> Actions { get; } = [];

    /// <summary>The place of the side bar that this screen belongs to; without one it belongs to that of the screen below.</summary>
    public SideBarEntry? SideBarEntry { get; set; }

    public bool HasSideBar { get; set; } = true;

    /// <summary>The 3D arena is seen behind the screen; its panels take the class "over-arena".</summary>
    public bool ShowsArena { get; set; }

    /// <summary>How much the arena is veiled, from 0 to 1.</summary>
    public double ArenaVeil { get; set; } = 0.5;

    /// <summary>The arena's middle is seen behind this; behind the middle of the window when nothing is named.</summary>
    public Control? ArenaFocus { get; set; }

    /// <summary>The stack that opened the screen.</summary>
    public ScreenManager ScreenManager { get; set; } = ScreenManager.Instance;

    /// <summary>What had the keyboard when another screen covered this one.</summary>
    internal KeyboardPlace? FocusedBefore { get; set; }

    protected override Type StyleKeyOverride => typeof(AbstractScreen);

    /// <summary>
    /// The screen is shown: for the first time, or again because the screen above it closed (<paramref name="fromBack"/>), which may have
    /// left a result.
    /// </summary>
    public abstract void OnNavigateTo(INavigationArgs? args, bool fromBack);

    /// <summary>The name under which the screen is counted: "SCREEN_" and what it is. Nothing when it isn't counted.</summary>
    public abstract string? GetScreenNameForAnalytics();

    /// <summary>
    /// With what the screen, opened anew, is as it is now, but for its scroll place. Only one that merely shows something has such arguments; it may be
    /// let go while it lies far below others.
    /// </summary>
    public virtual INavigationArgs? GetWayBack() => null;

    public virtual void Finish(bool shouldEnablePreviousScreen) => ScreenManager.Close(this, shouldEnablePreviousScreen);

    /// <summary>Whether the player may go elsewhere now, by the back key or the side bar.</summary>
    public virtual bool CanLeave() => true;

    public virtual void OnBackPressed()
    {
        if (CanLeave())
        {
            Finish(true);
        }
    }

    /// <summary>Another screen was opened over this one.</summary>
    public virtual void OnNavigateFrom()
    {
    }

    /// <summary>Nothing has the keyboard: the player goes on where he has left the page, or else it hears Enter itself.</summary>
    internal void TakeKeyboard()
    {
        if (FocusedBefore?.Return() != true)
        {
            Focus();
        }
    }

    /// <summary>A drawn place has its name on a plate.</summary>
    protected override AutomationPeer OnCreateAutomationPeer() =>
        new PlacePeer(this, () => Title ?? this.FindDescendantOfType<PlaceHeader>()?.Title ?? WrittenWords.ReadHeading(this));

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        if (e.NameScope.Find<Button>("PART_Back") is { } back)
        {
            back.IsVisible = ScreenManager.CanGoBack();
            back.Click += (_, _) => OnBackPressed();
        }

        if (e.NameScope.Find<Panel>("PART_Actions") is { } row && e.NameScope.Find<Panel>("PART_MoreActions") is { } menu)
        {
            Place(Actions.Take(VisibleActions), row, "band");
            Place(Actions.Skip(VisibleActions), menu, "menu-item");
        }

        if (e.NameScope.Find<Button>("PART_More") is { } more)
        {
            more.IsVisible = Actions.Count > VisibleActions;
        }
    }

    private static void Place(IEnumerable<Control> actions, Panel panel, string style)
    {
        foreach (Control action in actions)
        {
            action.Classes.Add(style);
            panel.Children.Add(action);
        }
    }
}
