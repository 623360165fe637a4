using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>What lies on a shelf of any width.</summary>
public sealed class LostThings : Panel
{
    /// <summary>Where the shelf begins on the page for which the things were placed, and how long it is there.</summary>
    private const double ShelfX = 20;
    private const double ShelfWidth = 1140;

    private IReadOnlyList<LostThing> things = [];

    private double Scale => Look.GetIsCompact(this) ? 0.8 : 1;

    internal void Show(IReadOnlyList<LostThing> lost)
    {
        things = lost;
        Children.Clear();
        Children.AddRange(lost.Select(thing => new SceneView { Scene = thing.Scene }));
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach ((Control picture, LostThing thing) in Children.Zip(things))
        {
            picture.Measure(new Size(thing.Size, thing.Size) * Scale);
        }

        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double stretch = finalSize.Width / ShelfWidth;
        foreach ((Control picture, LostThing thing) in Children.Zip(things))
        {
            picture.Arrange(new Rect(new Point((thing.X - ShelfX) * stretch, finalSize.Height - thing.Above * Scale), picture.DesiredSize));
        }

        return finalSize;
    }
}
