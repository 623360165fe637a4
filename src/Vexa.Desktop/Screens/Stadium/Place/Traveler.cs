using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Styling;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Somebody who walks, drives or sails to and fro. With reduced motion he stands still.</summary>
internal sealed class Traveler : Panel
{
    private const double BubbleSize = 24;

    private readonly PlaceTraveler travels;
    private CancellationTokenSource? way;

    public Traveler(PlaceTraveler travels, ScenePicture colors)
    {
        this.travels = travels;
        IsHitTestVisible = false;
        Children.Add(new PictureView { Source = new PlaceThingPicture(travels, colors) });
        SizeChanged += (_, _) => Set();
        DetachedFromVisualTree += (_, _) => way?.Cancel();
    }

    /// <summary>He thinks of something that he can't find here.</summary>
    public void Miss(MaterialIconKind thing) => Children.Add(new Border
    {
        Width = BubbleSize,
        Height = BubbleSize,
        Margin = new Thickness(-BubbleSize, -BubbleSize - 3, -BubbleSize, 0),
        VerticalAlignment = VerticalAlignment.Top,
        Background = new SolidColorBrush(Tones.Paper),
        CornerRadius = new CornerRadius(BubbleSize / 2, BubbleSize / 2, BubbleSize / 2, 3),
        Padding = new Thickness(5),
        Child = new Icon { Kind = thing, Foreground = Brushes.Black },
    });

    private void Set()
    {
        way?.Cancel();
        if (!Motion.Instance.IsFull || Bounds.Width == 0)
        {
            return;
        }

        way = new CancellationTokenSource();
        Vector distance = (PlacePlan.Locate(travels.ToX, travels.ToY) - PlacePlan.Locate(travels.X, travels.Y)) * (Bounds.Width / PlacePlan.Frame(travels).Width);
        new Animation
        {
            Duration = TimeSpan.FromSeconds(travels.Seconds),
            // An endless animation could not be stopped when he leaves.
            IterationCount = new IterationCount(int.MaxValue),
            PlaybackDirection = PlaybackDirection.Alternate,
            Easing = new SineEaseInOut(),
            Children = { At(0, default), At(1, distance) },
        }.RunAsync(this, way.Token).Watch();
    }

    private static KeyFrame At(double cue, Vector moved) => new()
    {
        Cue = new Cue(cue),
        Setters = { new Setter(TranslateTransform.XProperty, moved.X), new Setter(TranslateTransform.YProperty, moved.Y) },
    };
}
