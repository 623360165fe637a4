/*
 * Shows a train running between the emblems of two clubs for a fixed time before a match. The
 * constructor builds the sheet once; Show fills in the clubs, opens it, starts the animation and
 * returns when the ride's time is over. Closing is left to the caller.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The way to a match: the train rolls from one club to the other before anybody hears the result.</summary>
public sealed class MpGameTravelDialog : GameBottomSheet
{
    private const double WayWidth = 620;
    private const double TrainWidth = 168;
    private const double TrainHeight = 92;
    private const double LogoSize = 72;

    /// <summary>
    /// Serves both as the length of the animation and as the wait in Show, which keeps the two in
    /// step.
    /// </summary>
    private static readonly TimeSpan Ride = TimeSpan.FromSeconds(2.5);

    private readonly Emblem home = new() { Width = LogoSize, Height = LogoSize };
    /// <summary>
    /// Aligned left so that an offset of 0 is the start of the way. The TranslateTransform has to
    /// be there for the animation to move its X.
    /// </summary>
    private readonly PictureView train = new() { Width = TrainWidth, Height = TrainHeight, HorizontalAlignment = HorizontalAlignment.Left, RenderTransform = new TranslateTransform() };
    private readonly Emblem teamLogo = new() { Width = LogoSize, Height = LogoSize };
    private readonly TextBlock travelMessage = new() { Classes = { "panel-title" }, HorizontalAlignment = HorizontalAlignment.Center };

    public MpGameTravelDialog()
    {
        Border rails = new() { Background = Brush.Parse("#8E98A6"), Height = 4, VerticalAlignment = VerticalAlignment.Bottom, Margin = new Thickness(0, 0, 0, 5) };
        Panel way = new() { Width = WayWidth, Children = { rails, train } };
        Content = new StackPanel
        {
            Spacing = 16,
            Children =
            {
                new StackPanel { Orientation = Orientation.Horizontal, Spacing = 16, HorizontalAlignment = HorizontalAlignment.Center, Children = { home, way, teamLogo } },
                travelMessage,
            },
        };
    }

    /// <summary>Nobody gets off on the way.</summary>
    public override void OnBackPressed()
    {
    }

    /// <summary>Ends when the train has arrived. Whoever has opened the sheet closes it.</summary>
    public async Task Show(string title, OnlineMatch match)
    {
        // Everything that depends on the match is set before the sheet opens, so it doesn't come
        // up with an earlier match's clubs.
        Title = title;
        (home.Team, teamLogo.Team) = (match.Home, match.Opponent);
        travelMessage.Text = GetString("mp_travel_message", match.Opponent);
        train.Source = ScenePicture.Of("train.express", match.Home);
        Show();
        // Runs from 0 to 620 - 168 = 452, where the train's front touches the end of the way.
        // FillMode.Forward keeps it there when the ride is over.
        Animation ride = new()
        {
            Duration = Ride,
            Easing = new SineEaseInOut(),
            FillMode = FillMode.Forward,
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(TranslateTransform.XProperty, 0.0) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(TranslateTransform.XProperty, WayWidth - TrainWidth) } },
            },
        };
        // Not awaited: the delay below decides when Show ends, 2.5 seconds after the start,
        // whatever becomes of the animation.
        ride.RunAsync(train).Watch();
        await Task.Delay(Ride);
    }
}
