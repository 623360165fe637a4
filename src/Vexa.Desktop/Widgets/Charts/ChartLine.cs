using Avalonia;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>One line of a <see cref="LineChart"/>.</summary>
/// <param name="Points">From left to right.</param>
public sealed record ChartLine(IReadOnlyList<Point> Points)
{
    /// <summary>A team's colour; without one the line takes that of the team around the chart.</summary>
    public Color? TeamColor { get; init; }

    public bool IsDotted { get; init; }

    /// <summary>So many points are the past, and drawn in grey.</summary>
    public int PastPoints { get; init; }
}
