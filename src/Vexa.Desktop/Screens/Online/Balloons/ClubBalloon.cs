using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The player's own balloon: as high in its <see cref="PlanPanel"/> as his rating, which hangs below it.</summary>
public sealed class ClubBalloon : Grid
{
    /// <summary>The rating at which it is.</summary>
    public static readonly StyledProperty<double> AltitudeProperty = AvaloniaProperty.Register<ClubBalloon, double>(nameof(Altitude));

    private const double Middle = 874;
    private const double BalloonHeight = 139;
    private const double PlateHeight = 38;
    private const double BalloonWidth = 132;

    /// <summary>The plan's height at which a rating of 1,200 lies, and how much 300 more are.</summary>
    private const double LowestCourt = 655;
    private const double StepOfCourts = 235;

    /// <summary>It neither leaves the picture nor sinks into the clouds.</summary>
    private const double Highest = 116;
    private const double Deepest = 742;

    /// <summary>In points of the rating.</summary>
    private const int AboveBasket = 140;
    private const int BelowBasket = 105;

    private static readonly TimeSpan TimeOfRise = TimeSpan.FromSeconds(1.6);

    private readonly PictureView picture = new() { HorizontalAlignment = HorizontalAlignment.Center };
    private readonly TextBlock rating = new() { FontSize = 16, FontWeight = FontWeight.Bold, Foreground = new SolidColorBrush(Tones.Print) };

    public ClubBalloon()
    {
        RowDefinitions = new RowDefinitions($"{BalloonHeight}*,{PlateHeight}*");
        IsHitTestVisible = false;
        Viewbox plate = new()
        {
            StretchDirection = StretchDirection.DownOnly,
            VerticalAlignment = VerticalAlignment.Bottom,
            Child = new Border { Background = new SolidColorBrush(Tones.Paper), CornerRadius = new CornerRadius(15), Height = 30, Padding = new Thickness(13, 4), Child = rating },
        };
        SetRow(plate, 1);
        Children.AddRange([picture, plate]);
    }

    public double Altitude
    {
        get => GetValue(AltitudeProperty);
        set => SetValue(AltitudeProperty, value);
    }

    /// <param name="club">Whose it is.</param>
    /// <param name="elo">Where it goes.</param>
    /// <param name="isRising">Before the player's eyes.</param>
    public void Show(SportsTeam club, int elo, bool isRising)
    {
        picture.Source = new ClubBalloonPicture(TeamUiUtils.GetDesign(club));
        Transitions = isRising && Motion.Instance.IsFull ? [new DoubleTransition { Property = AltitudeProperty, Duration = TimeOfRise, Easing = new SineEaseInOut() }] : null;
        Altitude = elo;
    }

    /// <summary>Whether it hangs before the mark of a rating.</summary>
    public static bool Hides(int elo, int mark) => mark - elo is > -BelowBasket and < AboveBasket;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == AltitudeProperty)
        {
            double y = LowestCourt - (Altitude - MpArenaCourts.GetHeight(0)) * StepOfCourts / (MpArenaCourts.GetHeight(1) - MpArenaCourts.GetHeight(0));
            rating.Text = Figures.Grouped((int)Math.Round(Altitude));
            PlanPanel.SetPlace(this, new Rect(Middle - BalloonWidth / 2, Math.Clamp(y, Highest, Deepest) - 104, BalloonWidth, BalloonHeight + PlateHeight));
        }
    }
}
