using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The adviser, who comes round the first time that a screen is shown and says a few words about it. He stands beside the screen, and leaves
/// with it, where he is least in the way; while the tour speaks, he waits for another visit.
/// </summary>
public sealed partial class AlfredHelpView : GameControl
{
    private static readonly TimeSpan Politeness = TimeSpan.FromSeconds(1.2);

    private readonly DispatcherTimer knock;
    private AlfredHelpMessage? helpMessage;
    private int currentSection;

    /// <summary>He comes once a game day; whatever else he has to say waits for another one.</summary>
    private (string?, int?, int, int)? lastVisit;

    public AlfredHelpView()
    {
        InitializeComponent();
        Adviser.Person = new Person("adviser", false, 67, Role.Staff);
        knock = new DispatcherTimer(Politeness, DispatcherPriority.Background, (_, _) => ComeIn()) { IsEnabled = false };
    }

    private static ScreenManager ScreenManager => ScreenManager.Instance;

    public void Show(AlfredHelpMessage message)
    {
        (helpMessage, currentSection, IsVisible) = (message, -1, true);
        Say(message.GetText());
        _ = AnimationUtils.FadeIn(this);
    }

    public void OnNextAdviceClick()
    {
        if (helpMessage is { } message && ++currentSection < message.ListSecondarySections.Count)
        {
            Say(message.ListSecondarySections[currentSection].GetText());
        }
        else
        {
            Leave();
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ScreenManager.ScreenChanged += OnScreenChanged;
        ScreenManager.SizeChanged += OnRoomChanged;
        ScreenManager.AddHandler(Button.ClickEvent, OnScreenClick, handledEventsToo: true);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ScreenManager.ScreenChanged -= OnScreenChanged;
        ScreenManager.SizeChanged -= OnRoomChanged;
        ScreenManager.RemoveHandler(Button.ClickEvent, OnScreenClick);
        knock.Stop();
    }

    private void OnRoomChanged(object? sender, SizeChangedEventArgs e) => MakeWay();

    private void OnScreenChanged()
    {
        Leave();
        knock.Stop();
        if (AlfredService.Instance.IsEnabled && FindMessage() is not null)
        {
            knock.Start();
        }
    }

    /// <summary>Whoever goes on has heard enough, and may need the room.</summary>
    private void OnScreenClick(object? sender, RoutedEventArgs e)
    {
        if (e.Source is Button button && (button.Classes.Contains("primary") || button.Classes.Contains("main")))
        {
            Leave();
        }
    }

    private static AlfredHelpMessage? FindMessage() =>
        ScreenManager.CurrentScreen is { HasAdvice: true } ? AlfredService.Instance.HelpMessages.GetMessageById(ScreenManager.CurrentScreenName) : null;

    private void ComeIn()
    {
        if (GameWorld.Current.IsBusy || DialogLayer.Instance.Top is not null)
        {
            return;
        }

        knock.Stop();
        (string?, int?, int, int)? today = FindToday();
        if ((today is not null && today == lastVisit)
            || TutorialView.Instance.IsVisible
            || DataContainer.Instance.GetGlobalPlayerProfile().IsTutorialInProgress()
            || FindMessage() is not { } message
            || (message.IsForCoaches && Career.Mode.FollowsOnePlayer)
            || !AlfredService.Instance.ShouldDisplayMessage(message.ReferenceId))
        {
            return;
        }

        lastVisit = today;
        Show(message);
    }

    /// <summary>The day of the season, or of the summer; nothing outside a career.</summary>
    private static (string? Team, int? Year, int Day, int Week)? FindToday() => BasketballDataContainer.Instance.GetSeason() is { } season
        ? (DataContainer.Instance.GetPlayerTeamId(), DataContainer.Instance.GetPlayer()?.SeasonsCount, season.currentDay, season.isOffseason ? season.offseasonDay : -1)
        : null;

    private void Say(string text)
    {
        HelpText.Text = text;
        NextButton.Content = GetString(currentSection + 1 < helpMessage!.ListSecondarySections.Count ? "advice_next" : "advice_close");
        MakeWay();
    }

    /// <summary>What he speaks of is mostly there to be pressed.</summary>
    private void MakeWay()
    {
        if (IsVisible)
        {
            FreePlace.Find(this, ScreenManager);
        }
    }

    private void Leave() => IsVisible = false;

    private void OnNextClick(object? sender, RoutedEventArgs e) => OnNextAdviceClick();
}
