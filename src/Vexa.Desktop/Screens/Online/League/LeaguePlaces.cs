using Avalonia;
using Avalonia.Collections;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Shapes;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The places of a league that hasn't begun: clubs that have come are magnets, free places are dotted.</summary>
public sealed class LeaguePlaces : UniformGrid
{
    private const double PlaceSize = 104;
    private const double Dots = 4;

    private int taken = -1;

    /// <param name="size">How many places there are.</param>
    /// <param name="clubs">In the order in which they came.</param>
    public void Show(int size, IReadOnlyList<(Picture? Emblem, string Name)> clubs)
    {
        bool isKnown = taken >= 0 && Children.Count == size;
        int before = isKnown ? taken : clubs.Count;
        taken = clubs.Count;
        Rows = 2;
        Columns = size / Rows;
        Children.Clear();
        for (int i = 0; i < size; i++)
        {
            Control place = i < clubs.Count ? CreateClub(clubs[i]) : CreateFreePlace();
            Children.Add(place);
            if (i >= before && i < clubs.Count)
            {
                // Whoever comes in while the player looks on is put there.
                AnimationUtils.FadeIn(place, AnimationUtils.MediumAnimationTime).Watch();
            }
        }
    }

    private static PictureView CreateClub((Picture? Emblem, string Name) club)
    {
        PictureView magnet = new() { Source = club.Emblem, MaxWidth = PlaceSize, MaxHeight = PlaceSize, Margin = new Thickness(5), IsHitTestVisible = true };
        ToolTip.SetTip(magnet, club.Name);
        return magnet;
    }

    private static Viewbox CreateFreePlace() => new()
    {
        StretchDirection = StretchDirection.DownOnly,
        Margin = new Thickness(8),
        Child = new Ellipse
        {
            Width = PlaceSize - Dots,
            Height = PlaceSize - Dots,
            Stroke = new SolidColorBrush(Tones.Paper),
            StrokeThickness = Dots,
            StrokeLineCap = PenLineCap.Round,
            StrokeDashArray = new AvaloniaList<double>(0.01, 2.9),
            Opacity = 0.85,
        },
    };
}
