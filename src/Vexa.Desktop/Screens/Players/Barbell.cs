/*
 * Draws a training level as a barbell, with no child controls: all of it is painted in Render from
 * four styled properties. The bar comes first, then the plates in pairs from the grip outward, and
 * the two collars last. Plates shrink and, when there are many, move closer together, so that they
 * stay on the bar. A change to any of the four properties asks for a new drawing.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Players;

/// <summary>A level of training as weights on a bar: one more plate at each end for each star, and an outline for the one that comes next.</summary>
public sealed class Barbell : Control
{
    public static readonly StyledProperty<int> LevelProperty = AvaloniaProperty.Register<Barbell, int>(nameof(Level));
    public static readonly StyledProperty<bool> ShowsNextProperty = AvaloniaProperty.Register<Barbell, bool>(nameof(ShowsNext));
    public static readonly StyledProperty<IBrush?> PlatesProperty = AvaloniaProperty.Register<Barbell, IBrush?>(nameof(Plates));
    public static readonly StyledProperty<IBrush?> LastPlateProperty = AvaloniaProperty.Register<Barbell, IBrush?>(nameof(LastPlate));

    /// <summary>
    /// Plates 0 to 4 take the ordinary brush, and those from index 5 on take LastPlate.
    /// </summary>
    private const int OrdinaryPlates = 5;
    private const double PlateWidth = 18;
    private const double PlateStep = 21;

    /// <summary>The share of the bar between its plates.</summary>
    private const double Grip = 0.33;

    private const double Shrink = 0.09;
    private const double SmallestPlate = 0.3;
    private const double Corner = 4;

    private static readonly IBrush Steel = new SolidColorBrush(Color.Parse("#AEB8C4")).ToImmutable();
    private static readonly IBrush DarkSteel = new SolidColorBrush(Color.Parse("#77828F")).ToImmutable();

    /// <summary>
    /// Without this registration a new level or brush would be stored but not drawn until something
    /// else caused a repaint.
    /// </summary>
    static Barbell() => AffectsRender<Barbell>(LevelProperty, ShowsNextProperty, PlatesProperty, LastPlateProperty);

    public int Level
    {
        get => GetValue(LevelProperty);
        set => SetValue(LevelProperty, value);
    }

    public bool ShowsNext
    {
        get => GetValue(ShowsNextProperty);
        set => SetValue(ShowsNextProperty, value);
    }

    public IBrush? Plates
    {
        get => GetValue(PlatesProperty);
        set => SetValue(PlatesProperty, value);
    }

    /// <summary>The sixth plate, which few ever lift.</summary>
    public IBrush? LastPlate
    {
        get => GetValue(LastPlateProperty);
        set => SetValue(LastPlateProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        (double width, double height) = Bounds.Size;
        double middle = height / 2;
        Draw(context, Steel, new Rect(0, middle - 4, width, 8), 4);
        // Covers only the lower half of the bar, from the middle down, which gives it a shaded
        // underside.
        context.FillRectangle(DarkSteel, new Rect(4, middle, width - 8, 4), 2);

        // Whoever has trained at other clubs may bring more plates than fit side by side.
        double step = Math.Min(PlateStep, (width * (1 - Grip) / 2 - PlateWidth) / Math.Max(1, Level));
        // The loop runs one past the last plate, and that extra pass is the outline of the next
        // one. The step above is 21 unless space runs out: on a width of 400, (400 * 0.67 / 2 -
        // 18) is 116, so 5 plates keep 21 while 6 get 116 / 6 = 19.3 and overlap a little less
        // than they would need to stay apart. Math.Max keeps level 0 from dividing by zero.
        for (int plate = 0; plate <= Level; plate++)
        {
            if (plate == Level && !ShowsNext)
            {
                break;
            }

            // The innermost plate has the full height, the sixth 0.55 of it, and from index 8 on
            // the floor of 0.3 holds, as 1 - 0.72 would be less.
            double size = height * Math.Max(SmallestPlate, 1 - Shrink * plate);
            // The edge of the left plate that faces the grip; width - inner is its mirror image.
            // On a width of 400 the first is 200 - 66 = 134, so the pair covers 116 to 134 and 266
            // to 284.
            double inner = width / 2 - width * Grip / 2 - plate * step;
            foreach (double left in (double[])[inner - PlateWidth, width - inner])
            {
                Rect place = new(left, middle - size / 2, PlateWidth, size);
                if (plate == Level)
                {
                    // Drawn one unit inward, as a pen of width 2 is centred on the edge and would
                    // otherwise reach past the plate's place.
                    context.DrawRectangle(null, new Pen(Brushes.White, 2, new DashStyle([2, 2], 0)), place.Deflate(1), Corner, Corner);
                }
                else
                {
                    Draw(context, plate < OrdinaryPlates ? Plates : LastPlate, place, Corner);
                    context.FillRectangle(Facet.UnderWhite, place.WithX(left + PlateWidth * 0.6).WithWidth(PlateWidth * 0.4), (float)Corner);
                }
            }
        }

        // Where the hands go.
        Draw(context, DarkSteel, new Rect(width / 2 - width * Grip / 2, middle - 9, 6, 18), 2);
        Draw(context, DarkSteel, new Rect(width / 2 + width * Grip / 2 - 6, middle - 9, 6, 18), 2);
    }

    private static void Draw(DrawingContext context, IBrush? brush, Rect place, double corner) => context.DrawRectangle(brush, null, place, corner, corner);
}
