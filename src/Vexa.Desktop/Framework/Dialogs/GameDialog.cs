using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Controls.Metadata;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Framework;

/// <summary>Something with a title that stands over the screens until the player has dealt with it.</summary>
[TemplatePart("PART_Scrim", typeof(Control))]
public abstract class GameDialog : GameControl
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<GameDialog, string?>(nameof(Title));

    /// <summary>Nobody has noticed a dialog sooner.</summary>
    private static readonly TimeSpan NoticeTime = TimeSpan.FromSeconds(0.6);

    /// <summary>The question, what explains it, and who asks.</summary>
    private const int TextsOfQuestion = 3;

    private long appearedAt;
    private bool hasBeenClicked;

    protected GameDialog() => AddHandler(PointerPressedEvent, IgnoreDoubleClick, RoutingStrategies.Tunnel);

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    /// <summary>False as soon as it begins to close.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>It comes by itself, in the middle of whatever the player is doing.</summary>
    public bool IsUnasked { get; init; }

    /// <summary>What is clicked or typed before was meant for the screen below.</summary>
    internal bool IsNoticed => !IsUnasked || Clock.GetElapsedTime(appearedAt) > NoticeTime;

    private static TimeProvider Clock => GameWorld.Current.Clock;

    /// <summary>The player wants to leave without an answer.</summary>
    public abstract void OnBackPressed();

    protected override AutomationPeer OnCreateAutomationPeer() => new PlacePeer(this, () => string.Join(", ", WrittenWords.Read(this).Take(TextsOfQuestion)));

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        if (e.NameScope.Find<Control>("PART_Scrim") is { } scrim)
        {
            scrim.PointerPressed += (_, _) =>
            {
                if (IsNoticed)
                {
                    OnPressedBeside();
                }
            };
        }
    }

    /// <summary>A click on what the dialog covers.</summary>
    protected virtual void OnPressedBeside() => OnBackPressed();

    protected void Appear(double fadeTime = AnimationUtils.MediumAnimationTime)
    {
        IsOpen = IsHitTestVisible = true;
        appearedAt = Clock.GetTimestamp();
        hasBeenClicked = false;
        DialogLayer.Instance.Open(this);
        _ = AnimationUtils.FadeIn(this, fadeTime);
    }

    /// <param name="fadeTime">Nothing when it goes at once. While it fades, it may appear again.</param>
    protected async Task Disappear(double? fadeTime = AnimationUtils.MediumAnimationTime)
    {
        // While it fades, a click is meant for what is beneath.
        IsOpen = IsHitTestVisible = false;
        DialogLayer.Instance.GiveBackFocus(this);
        if (fadeTime is { } seconds)
        {
            await AnimationUtils.FadeOut(this, seconds);
        }

        if (!IsOpen)
        {
            DialogLayer.Instance.Remove(this);
        }
    }

    /// <summary>The second half was meant for the button that opened the dialog, and mustn't choose anything here.</summary>
    private void IgnoreDoubleClick(object? sender, PointerPressedEventArgs e)
    {
        hasBeenClicked |= e.ClickCount == 1;
        e.Handled |= e.ClickCount == 2 && !hasBeenClicked && Clock.GetElapsedTime(appearedAt) < NoticeTime;
    }
}
