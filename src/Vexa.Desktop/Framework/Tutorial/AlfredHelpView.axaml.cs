using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The adviser, who comes round the first time that a screen is shown and says a few words about it. He stands beside the screen, and leaves
/// with it, in the corner where he is least in the way; while the tour speaks, he waits for another visit.
/// </summary>
public sealed partial class AlfredHelpView : CalvornComponent
{
    private const double RoomForBand = 90;

    /// <summary>The next step of the season weighs more than all that stands around it.</summary>
    private const double WeightOfMainButton = 20;

    private static readonly TimeSpan Politeness = TimeSpan.FromSeconds(1.2);

    /// <summary>Where he may stand, his usual corner first.</summary>
    private static readonly (HorizontalAlignment Side, VerticalAlignment Height)[] Corners =
        [(HorizontalAlignment.Right, VerticalAlignment.Bottom), (HorizontalAlignment.Left, VerticalAlignment.Bottom), (HorizontalAlignment.Right, VerticalAlignment.Top)];

    private readonly DispatcherTimer knock;
    private AlfredHelpMessage? helpMessage;
    private int currentSection;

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
        if (ScreenManager.CurrentScreen is { } screen)
        {
            MakeWay(screen);
        }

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
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ScreenManager.ScreenChanged -= OnScreenChanged;
        knock.Stop();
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

    private static AlfredHelpMessage? FindMessage() => AlfredService.Instance.HelpMessages.GetMessageById(ScreenManager.CurrentScreenName);

    private void ComeIn()
    {
        if (GameWorld.Current.IsBusy || DialogLayer.Instance.Top is not null)
        {
            return;
        }

        knock.Stop();
        if (DataContainer.Instance.GetGlobalPlayerProfile().IsTutorialInProgress()
            || FindMessage() is not { } message
            || !AlfredService.Instance.ShouldDisplayMessage(message.ReferenceId))
        {
            return;
        }

        Show(message);
    }

    /// <summary>What he speaks of is mostly there to be pressed.</summary>
    private void MakeWay(AbstractScreen screen)
    {
        Margin = default;
        Measure(Size.Infinity);
        Size room = screen.Bounds.Size;
        (Rect Place, double Weight)[] buttons = [.. screen.GetVisualDescendants().OfType<Button>()
            .Where(button => button.IsEffectivelyVisible)
            .Select(button => (
                button.TransformToVisual(screen) is { } place ? new Rect(button.Bounds.Size).TransformToAABB(place) : default,
                button.Classes.Contains("primary") ? WeightOfMainButton : 1))];
        (HorizontalAlignment, VerticalAlignment) = Corners.MinBy(corner => buttons.Sum(button => button.Weight * GetArea(button.Place.Intersect(GetPlace(corner)))));
        Margin = new Thickness(0, VerticalAlignment == VerticalAlignment.Top ? RoomForBand : 0, 0, 0);

        Rect GetPlace((HorizontalAlignment Side, VerticalAlignment Height) corner) => new(
            new Point(
                corner.Side == HorizontalAlignment.Left ? 0 : room.Width - DesiredSize.Width,
                corner.Height == VerticalAlignment.Top ? RoomForBand : room.Height - DesiredSize.Height),
            DesiredSize);

        static double GetArea(Rect part) => part.Width * part.Height;
    }

    private void Say(string text)
    {
        HelpText.Text = text;
        NextButton.Content = GetString(currentSection + 1 < helpMessage!.ListSecondarySections.Count ? "advice_next" : "advice_close");
    }

    private void Leave() => IsVisible = false;

    private void OnNextClick(object? sender, RoutedEventArgs e) => OnNextAdviceClick();
}
