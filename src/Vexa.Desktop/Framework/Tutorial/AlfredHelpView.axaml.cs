using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The adviser, who comes round the first time that a screen is shown and says a few words about it. He stands beside the screen, and leaves
/// with it, where he covers nothing; on a full page he waits in a corner until he is asked. While the tour speaks, he waits for another visit.
/// </summary>
public sealed partial class AlfredHelpView : GameControl
{
    public static readonly Person Himself = new("adviser", false, 67, Role.Staff);

    private static readonly TimeSpan Politeness = TimeSpan.FromSeconds(1.2);

    /// <summary>How wide he speaks and how large he is, from the best to what still fits beside something.</summary>
    private static readonly (double Width, double Face)[] Shapes = [(442, 84), (640, 56), (330, 48)];

    private readonly DispatcherTimer knock;
    private AlfredHelpMessage? helpMessage;
    private int currentSection;

    /// <summary>The player wants to hear him, wherever he stands.</summary>
    private bool isAsked;

    /// <summary>As he has seen it last.</summary>
    private FreePlace? page;

    /// <summary>He comes once a game day; whatever else he has to say waits for another one.</summary>
    private (string?, int?, int, int)? lastVisit;

    public AlfredHelpView()
    {
        InitializeComponent();
        Adviser.Person = Waiting.Person = Himself;
        knock = new DispatcherTimer(Politeness, DispatcherPriority.Background, (_, _) => ComeIn()) { IsEnabled = false };
        _ = new PageWatch(this, LookAround);
    }

    private static ScreenManager ScreenManager => ScreenManager.Instance;

    public void Show(AlfredHelpMessage message)
    {
        (helpMessage, currentSection, isAsked, IsVisible) = (message, -1, false, true);
        Adviser.Team = Waiting.Team = CoachedTeam.Find();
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
        ScreenManager.AddHandler(Button.ClickEvent, OnScreenClick, handledEventsToo: true);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ScreenManager.ScreenChanged -= OnScreenChanged;
        ScreenManager.RemoveHandler(Button.ClickEvent, OnScreenClick);
        knock.Stop();
    }

    private void LookAround()
    {
        if (FreePlace.Look(this, ScreenManager) is { } now && !now.IsLike(page))
        {
            page = now;
            if (WaitingButton.IsVisible || !now.IsFree())
            {
                MakeWay();
            }
        }
    }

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

    private static AlfredHelpMessage? FindMessage() => AlfredService.Instance.HelpMessages.GetMessageById(ScreenManager.CurrentScreenName);

    /// <summary>Only now does he ask the page whether it wants him: when it opened, a worker may have been at the career.</summary>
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
            || ScreenManager.CurrentScreen is not { HasAdvice: true }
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
        ? (DataContainer.Instance.GetPlayerTeamId(), DataContainer.Instance.GetPlayer()?.SeasonsCount, season.CurrentDay, season.IsOffseason ? season.OffseasonDay : -1)
        : null;

    private void Say(string text)
    {
        HelpText.Text = text;
        NextButton.Content = GetString(currentSection + 1 < helpMessage!.ListSecondarySections.Count ? "advice_next" : "advice_close");
        page = FreePlace.Look(this, ScreenManager);
        MakeWay();
    }

    /// <summary>What he speaks of is mostly there to be pressed or read.</summary>
    private void MakeWay()
    {
        if (!IsVisible || page is null)
        {
            return;
        }

        (Speech.IsVisible, WaitingButton.IsVisible) = (true, false);
        if (!Shapes.Any(Fits))
        {
            (Speech.IsVisible, WaitingButton.IsVisible) = (isAsked, !isAsked);
            Fits(Shapes[0]);
        }
    }

    private bool Fits((double Width, double Face) shape)
    {
        Speech.Width = shape.Width;
        Adviser.Width = Adviser.Height = shape.Face;
        return page!.Take() == 0;
    }

    private void Leave() => IsVisible = false;

    private void OnWaitingClick(object? sender, RoutedEventArgs e)
    {
        isAsked = true;
        MakeWay();
        NextButton.Focus();
    }

    private void OnNextClick(object? sender, RoutedEventArgs e) => OnNextAdviceClick();
}
