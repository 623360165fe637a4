/*
 * Paints a generator's places on shelf boards, the built ones solid and the rest faint. Show
 * stores the generator and asks for a repaint; Render then works out the grid from the current
 * bounds, so a new size can lead to a different number of rows.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>All generators of a kind in rows: those that are built, and the places that wait for more.</summary>
public sealed class GeneratorShelf : Control
{
    private const double Gap = 6;
    private const double PlaceOpacity = 0.16;
    private const double BoardHeight = 5;

    private static readonly IBrush Board = new SolidColorBrush(Color.FromRgb(0x8A, 0x5A, 0x33));

    private OwnedGenerator owned;

    /// <summary>
    /// Clicks pass through the shelf to whatever lies beneath it.
    /// </summary>
    static GeneratorShelf() => IsHitTestVisibleProperty.OverrideDefaultValue<GeneratorShelf>(false);

    public void Show(OwnedGenerator generator)
    {
        owned = generator;
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        // Before the first Show there is no kind, and nothing is drawn.
        if (owned.Kind is null)
        {
            return;
        }

        // The larger number wins, so that a count above MaxLevel still gets a place for each
        // thing. At least one place is needed, as FindColumns has nothing to choose from at zero.
        int places = Math.Max(owned.Kind.MaxLevel, owned.Count);
        int columns = FindColumns(places);
        // This leaves no remainder, because FindColumns returns only divisors of places. In 300 by
        // 100, 12 places get 6 columns and 2 rows: cells are then 50 wide and high, while 4
        // columns would leave a height of 33.
        int rows = places / columns;
        double width = Bounds.Width / columns;
        double height = Bounds.Height / rows;
        ScenePicture picture = ScenePicture.Of(GeneratorCard.GetScene(owned.Kind.RevenueType), CoachedTeam.Find());
        double side = Math.Min(width, height - BoardHeight) - Gap;
        // The longer edge of the picture becomes side, and its proportions are kept.
        Size size = picture.Frame * (side / Math.Max(picture.Frame.Width, picture.Frame.Height));
        IImage image = PictureCache.Instance.Get(picture, PixelSize.FromSize(size, PictureView.GetPixelScale(this)));
        for (int i = 0; i < places; i++)
        {
            // Things stand on the upper edge of their row's board.
            double foot = height * (i / columns + 1) - BoardHeight;
            using (context.PushOpacity(i < owned.Count ? 1 : PlaceOpacity))
            {
                context.DrawImage(image, new Rect(width * (i % columns + 0.5) - size.Width / 2, foot - size.Height, size.Width, size.Height));
            }
        }

        for (int row = 1; row <= rows; row++)
        {
            context.FillRectangle(Board, new Rect(0, height * row - BoardHeight, Bounds.Width, BoardHeight), 2);
        }
    }

    /// <summary>All rows are full, and each thing gets as large as possible.</summary>
    private int FindColumns(int places) => Enumerable.Range(1, places)
        .Where(columns => places % columns == 0)
        .MaxBy(columns => Math.Min(Bounds.Width / columns, Bounds.Height * columns / places));
}
