using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Somebody who walks, drives or sails to and fro. With reduced motion he stands still.</summary>
internal sealed class Traveler : Panel
{
    private const double BubbleSize = 24;

    private readonly PlaceTraveler travels;
    private readonly TranslateTransform way = new();

    /// <summary>Of his way, which he has gone.</summary>
    private double share;

    public Traveler(PlaceTraveler travels, ScenePicture colors)
    {
        this.travels = travels;
        IsHitTestVisible = false;
        Children.Add(new PictureView { Source = new PlaceThingPicture(travels, colors) });
        RenderTransform = way;
        SizeChanged += (_, _) => Stand();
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

    /// <summary>He has been on his way so long, to and fro.</summary>
    public void Go(double seconds)
    {
        share = (1 - Math.Cos(Math.PI * seconds / travels.Seconds)) / 2;
        Stand();
    }

    private void Stand()
    {
        Vector whole = PlacePlan.Locate(travels.ToX, travels.ToY) - PlacePlan.Locate(travels.X, travels.Y);
        (way.X, way.Y) = whole * (share * Bounds.Width / PlacePlan.Frame(travels).Width);
    }
}
