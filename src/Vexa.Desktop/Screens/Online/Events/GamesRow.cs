using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What is left to play, a thing for each game; those that are used up are pale.</summary>
public sealed class GamesRow : StackPanel
{
    private const double Pale = 0.28;

    public GamesRow() => Orientation = Avalonia.Layout.Orientation.Horizontal;

    /// <summary>The thing's drawing.</summary>
    public string Scene { get; set; } = "trade.pick";

    public double ThingWidth { get; set; } = 40;

    protected override Type StyleKeyOverride => typeof(StackPanel);

    public void Show(int left, int most)
    {
        Children.Clear();
        Children.AddRange(Enumerable.Range(0, most).Select(place => new SceneView { Scene = Scene, Width = ThingWidth, Opacity = place < left ? 1 : Pale }));
    }
}
