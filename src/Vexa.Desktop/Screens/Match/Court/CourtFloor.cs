/*
 * Paints the static floor of a full court in layers: coloured ground, planks, then the lines and
 * circle of the middle. Its default size is the court plus an apron on all four sides, and Render
 * shifts the origin by that apron so that the later drawing can count from the court's own corner.
 * The plank pattern is computed from running numbers, not from chance, so each redraw gives the
 * same floor.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Vexa.Desktop.Widgets;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The wood of a court with the lines between its two halves, and the ground around it in the home team's colour.</summary>
public sealed class CourtFloor : Control
{
    public const double Apron = 26;

    public static readonly StyledProperty<IBrush?> LineProperty = AvaloniaProperty.Register<CourtFloor, IBrush?>(nameof(Line));
    public static readonly StyledProperty<IBrush?> GroundProperty = AvaloniaProperty.Register<CourtFloor, IBrush?>(nameof(Ground));

    private const int Rows = 25;
    private const double LongestPlank = 150;
    private const double CircleRadius = 6 * FullCourt.Foot;

    /// <summary>No plank is as dark as the next one.</summary>
    private static readonly ImmutableSolidColorBrush[] Wood =
        [.. new uint[] { 0xFF6E4A2A, 0xFF634225, 0xFF694628, 0xFF5E3D22, 0xFF664326 }.Select(color => new ImmutableSolidColorBrush(Color.FromUInt32(color)))];

    static CourtFloor()
    {
        // Without this, a new brush for the lines or the ground would not show until something
        // else caused a redraw.
        AffectsRender<CourtFloor>(LineProperty, GroundProperty);
        WidthProperty.OverrideDefaultValue<CourtFloor>(FullCourt.Length + 2 * Apron);
        HeightProperty.OverrideDefaultValue<CourtFloor>(FullCourt.Width + 2 * Apron);
        IsHitTestVisibleProperty.OverrideDefaultValue<CourtFloor>(false);
    }

    public IBrush? Line
    {
        get => GetValue(LineProperty);
        set => SetValue(LineProperty, value);
    }

    public IBrush? Ground
    {
        get => GetValue(GroundProperty);
        set => SetValue(GroundProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        context.DrawRectangle(Ground, null, new Rect(0, 0, FullCourt.Length + 2 * Apron, FullCourt.Width + 2 * Apron), 10, 10);
        using DrawingContext.PushedState inside = context.PushTransform(Matrix.CreateTranslation(Apron, Apron));
        DrawWood(context);
        Pen pen = new(Line, 2);
        const double half = HalfCourt.CourtDepth * FullCourt.Foot;
        // The side lines cover only the stretch between the two halves. They lie 1 unit inside the
        // edge, so the 2 unit pen stays within the court.
        context.DrawLine(pen, new Point(half, 1), new Point(FullCourt.Length - half, 1));
        context.DrawLine(pen, new Point(half, FullCourt.Width - 1), new Point(FullCourt.Length - half, FullCourt.Width - 1));
        context.DrawLine(pen, new Point(FullCourt.Length / 2, 0), new Point(FullCourt.Length / 2, FullCourt.Width));
        // Comes after the halfway line because its fill has to cover the line inside the circle.
        context.DrawEllipse(Ground, pen, new Point(FullCourt.Length / 2, FullCourt.Width / 2), CircleRadius, CircleRadius);
    }

    private static void DrawWood(DrawingContext context)
    {
        const double height = FullCourt.Width / Rows;
        // Counts on across the rows, so that a new row does not begin the pattern of lengths
        // again.
        int plank = 0;
        for (int row = 0; row < Rows; row++)
        {
            double length;
            // Lengths run from 61 to 150: planks 0, 1, 2 and 3 measure 150, 113, 76 and 129. The
            // last plank of a row is cut to what is left, which also ends the loop.
            for (double left = 0; left < FullCourt.Length; left += length, plank++)
            {
                // The joints of neighbouring rows never meet.
                length = Math.Min(FullCourt.Length - left, LongestPlank - plank * 37 % 90);
                // The step of 3 through five shades keeps neighbours in a row different: row 0
                // begins with shades 0, 3, 1, 4, 2. The extra 0.5 overlaps the next plank, so no
                // gap shows between them.
                context.DrawRectangle(Wood[(plank * 3 + row) % Wood.Length], null, new Rect(left, row * height, length + 0.5, height + 0.5));
            }
        }
    }
}
