/*
 * Draws three upright posts over the full height of a table, with pictures chosen by the inherited
 * kind of rung. Measuring loads the picture and gives it its own size; arranging then reads that
 * width and the inherited row margin to set the posts in place.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>The posts that hold the rungs of a table: before its rows, behind them, and where the rungs end.</summary>
public sealed class RungPosts : Panel
{
    private readonly Viewbox[] posts = [.. Enumerable.Range(0, 3).Select(_ => new Viewbox { Stretch = Stretch.Fill, HorizontalAlignment = HorizontalAlignment.Left, Child = new SceneView() })];

    static RungPosts() => AffectsArrange<RungPosts>(Rung.RowMarginProperty, Rung.KindProperty);

    public RungPosts()
    {
        IsHitTestVisible = false;
        Children.AddRange(posts);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (Viewbox post in posts)
        {
            SceneView picture = (SceneView)post.Child!;
            picture.Scene = $"rung.post.{Rung.GetKind(this)}";
            (picture.Width, picture.Height) = picture.Source!.Frame;
            post.Measure(availableSize);
        }

        // Asks for no room, so the posts never enlarge the panel they stand in.
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double width = ((SceneView)posts[0].Child!).Width;
        Thickness rows = Rung.GetRowMargin(this);
        // With posts 10 wide, margins of 30 and 100 and a place 500 wide, they begin at 20, 400
        // and 490.
        double[] places = [rows.Left - width, finalSize.Width - rows.Right, finalSize.Width - width];
        foreach ((Viewbox post, double x) in posts.Zip(places))
        {
            post.Arrange(new Rect(x, 0, width, finalSize.Height));
        }

        return finalSize;
    }
}
