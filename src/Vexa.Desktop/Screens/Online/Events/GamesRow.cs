using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What is left to play, a thing for each game; those that are used up are pale.</summary>
public sealed class GamesRow : Border
{
    private const double Pale = 0.28;

    private readonly StackPanel things = new() { Orientation = Orientation.Horizontal };

    public GamesRow()
    {
        // Tickets are of paper, which is seen on dark ground only.
        (Background, CornerRadius, Padding) = (Brush.Parse("#12161C"), new CornerRadius(8), new Thickness(8, 6));
        HorizontalAlignment = HorizontalAlignment.Left;
        Child = things;
    }

    /// <summary>The thing's drawing.</summary>
    public string Scene { get; set; } = "trade.pick";

    public double ThingWidth { get; set; } = 40;

    public double Spacing { get => things.Spacing; set => things.Spacing = value; }

    protected override Type StyleKeyOverride => typeof(Border);

    public void Show(int left, int most)
    {
        things.Children.Clear();
        things.Children.AddRange(Enumerable.Range(0, most).Select(place => new SceneView { Scene = Scene, Width = ThingWidth, Opacity = place < left ? 1 : Pale }));
    }
}
