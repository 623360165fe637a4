using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>The marks on the door frame, the lines to their names, and the limit of each year.</summary>
internal sealed class DoorScale : Control
{
    // In units of the drawing.
    public const double Left = 528;
    private const double Right = 606;
    private const double Ground = 840;
    private const double PerLevel = 7.7;

    private const int Years = 4;
    private const double Bend = 12;

    public static readonly IBrush NowColor = new SolidColorBrush(Color.Parse("#E8C34A"));
    public static readonly IBrush LimitColor = new SolidColorBrush(Color.Parse("#B9C1CD"));

    private static readonly Pen Mark = new(new SolidColorBrush(Color.Parse("#C9423A")), 5, lineCap: PenLineCap.Round, lineJoin: PenLineJoin.Round);
    private static readonly Pen Now = new(NowColor, 2, new DashStyle([3, 2], 0));
    private static readonly Pen Limit = new(new SolidColorBrush(Color.Parse("#66B9C1CD")), 1.5, new DashStyle([4, 3], 0));

    private (double Mark, double Name)[] lines = [];
    private double size;
    private double names;
    private double end;

    public DoorScale() => IsHitTestVisible = false;

    /// <summary>The one that the prodigy is in.</summary>
    public int Year { get; set; }

    /// <summary>Where a level lies on the drawing.</summary>
    public static double GetHeight(int level) => Ground - PerLevel * level;

    /// <summary>How high he may grow in a year.</summary>
    public static double GetLimit(int year) => GetHeight(ProdigyEngine.GetMaxSkillLevel(year));

    /// <param name="drawing">How large the drawing is shown.</param>
    /// <param name="from">Where the names begin.</param>
    /// <param name="to">Where they end.</param>
    /// <param name="marks">How high each mark lies, and its name.</param>
    public void Draw(double drawing, double from, double to, IEnumerable<(double Mark, double Name)> marks)
    {
        (size, names, end, lines) = (drawing, from, to, [.. marks]);
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        if (lines.Length == 0)
        {
            return;
        }

        for (int year = 0; year < Years; year++)
        {
            double height = GetLimit(year) * size;
            context.DrawLine(year == Year ? Now : Limit, new Point(Right * size, height), new Point(end, height));
        }

        foreach ((double mark, double name) in lines)
        {
            Point[] way = [new(Left * size, mark), new(Right * size - Bend, mark), new(names - Bend / 2, name)];
            context.DrawGeometry(null, Mark, new PolylineGeometry(way, false));
        }
    }
}
