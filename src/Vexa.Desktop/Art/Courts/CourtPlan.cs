using Avalonia;

namespace Vexa.Desktop.Art;

/// <summary>
/// The measures of a court in feet. A half lies with its basket at the top: x runs from 0 to 50, y from the baseline to the centre
/// line. Shots are counted in nine zones: 1 to 3 in the paint, 4 to 6 between it and the three-point line, 7 to 9 beyond.
/// </summary>
public static class CourtPlan
{
    public const double Width = 50;
    public const double HalfLength = 47;
    public const double Apron = 3;

    internal const double ZonesLength = 38;

    /// <summary>The line from which a shot counts three points.</summary>
    internal const string ThreePointLine = "M3 0V14.2A23.75 23.75 0 0 0 47 14.2V0";

    internal static readonly string[] Zones =
    [
        "M17 0H33V8.5H17Z",
        "M17 8.5H33V14H17Z",
        "M17 14H33V19H17Z",
        "M3 0H17V19L13.05 25.79A23.75 23.75 0 0 1 3 14.2Z",
        "M17 19H33L36.95 25.79A23.75 23.75 0 0 1 13.05 25.79Z",
        "M47 0H33V19L36.95 25.79A23.75 23.75 0 0 0 47 14.2Z",
        "M0 0H3V14.2A23.75 23.75 0 0 0 13.05 25.79L5.95 38H0Z",
        "M13.05 25.79A23.75 23.75 0 0 0 36.95 25.79L44.05 38H5.95Z",
        "M50 0H47V14.2A23.75 23.75 0 0 1 36.95 25.79L44.05 38H50Z",
    ];

    private static readonly Point[] Middles =
    [
        new(25, 5.6), new(25, 11.25), new(25, 16.5),
        new(10, 9.5), new(25, 24), new(40, 9.5),
        new(4, 27), new(25, 33.5), new(46, 27),
    ];

    /// <summary>The middle of a zone from 1 to 9.</summary>
    public static Point GetMiddle(int zone) => Middles[zone - 1];
}
