using Avalonia;
using Vexa.Desktop.Widgets;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The measures of a whole court that lies on its side, the visitor's basket at the left. One foot is ten units.</summary>
internal static class FullCourt
{
    public const double Foot = 10;
    public const double Length = 94 * Foot;
    public const double Width = HalfCourt.CourtWidth * Foot;

    /// <summary>From a place on the half court, in feet, to the same place before the basket at which a side shoots.</summary>
    public static Point Place(Point half, bool isHomeTeam) => isHomeTeam
        ? new Point(Length - half.Y * Foot, half.X * Foot)
        : new Point(half.Y * Foot, Width - half.X * Foot);
}
