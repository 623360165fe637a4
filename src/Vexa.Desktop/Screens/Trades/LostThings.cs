using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>What lies on a shelf of any width.</summary>
public sealed class LostThings : Panel
{
    /// <summary>Where the shelf begins on the page for which the things were placed, and how long it is there.</summary>
    private const double ShelfX = 20;

    /// <summary>From there to the post in the middle, and from the post to its end.</summary>
    private const double Before = 742;
    private const double Behind = 398;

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
        double behind = Rung.GetRowMargin(this).Right, before = finalSize.Width - behind;
        foreach ((Control picture, LostThing thing) in Children.Zip(things))
        {
            double x = thing.X - ShelfX;
            double place = x < Before ? x * before / Before : before + (x - Before) * behind / Behind;
            picture.Arrange(new Rect(new Point(place, finalSize.Height - thing.Above * Scale), picture.DesiredSize));
        }

        return finalSize;
    }
}
