using Avalonia;

namespace Vexa.Desktop.Screens.Match;

/// <summary>Places on a whole court that lies on its side, the visitor's basket at the left. One foot is ten units.</summary>
internal static class FullCourt
{
    private const double Foot = 10;

    /// <summary>From a place on the plan of a half to the same place before the basket at which a side shoots.</summary>
    public static Point Place(Point half, bool isHomeTeam)
    {
        Point feet = isHomeTeam ? new Point(2 * CourtPlan.HalfLength - half.Y, half.X) : new Point(half.Y, CourtPlan.Width - half.X);
        return (feet + new Point(CourtPlan.Apron, CourtPlan.Apron)) * Foot;
    }
}
