/*
 * Hangs a gamer tag on a washing line, one cloth per character, in a plan of 700 by 160. Show
 * clears the plan and builds it anew, so it can be called again with another tag. The line goes in
 * first and the cloths from CreateCloth after it, which puts them in front, while WashingLine
 * gives the height and tilt at each x.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A gamer tag on the washing line between two windows, a piece of cloth for each character.</summary>
public sealed class TagLine : Panel
{
    private const double Step = 86;
    private const double PegWidth = 8;

    private static readonly Size Cloth = new(72, 92);
    private static readonly ImmutableSolidColorBrush Linen = new(Tones.Paper), Print = new(Tones.Print);

    private readonly PlanPanel plan = new() { Plan = new Size(700, 160) };

    public TagLine() => Children.Add(plan);

    public void Show(string tag)
    {
        plan.Children.Clear();
        plan.Add(new SceneView { Scene = "laundry.line" }, new Rect(0, 0, 700, 64));
        // Middle of the first cloth, chosen so that the row is centred: seven characters start 86
        // * 6 / 2 = 258 left of LineMiddle, and the fourth hangs right on it.
        double x = WashingLine.LineMiddle - Step * (tag.Length - 1) / 2;
        foreach (char character in tag)
        {
            // The cloth turns about the middle of its top edge, so it swings from the line and not
            // about its own centre.
            plan.Add(
                new Viewbox { Child = CreateCloth(character), RenderTransform = new RotateTransform(WashingLine.GetTilt(x)), RenderTransformOrigin = new RelativePoint(0.5, 0, RelativeUnit.Relative) },
                new Rect(new Point(x - Cloth.Width / 2, WashingLine.GetHeight(x) - 4), Cloth));
            x += Step;
        }
    }

    private static Panel CreateCloth(char character) => new()
    {
        Width = Cloth.Width,
        Height = Cloth.Height,
        Children =
        {
            new Border { Background = Linen, CornerRadius = new CornerRadius(2, 2, 5, 5), Margin = new Thickness(0, 8, 0, 0) },
            new TextBlock { Text = character.ToString(), Foreground = Print, FontSize = 50, FontWeight = Weights.Heavy, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center, Margin = new Thickness(0, 8, 0, 0) },
            CreatePeg(HorizontalAlignment.Left),
            CreatePeg(HorizontalAlignment.Right),
        },
    };

    private static SceneView CreatePeg(HorizontalAlignment side) => new()
    {
        Scene = "laundry.peg",
        Width = PegWidth,
        Height = PegWidth * 2.6,
        Margin = new Thickness(10, 0),
        HorizontalAlignment = side,
        VerticalAlignment = VerticalAlignment.Top,
    };
}
