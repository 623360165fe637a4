using Avalonia;

namespace Vexa.Desktop.Widgets;

/// <summary>What a <see cref="LineChart"/> shows.</summary>
public sealed record LineChartData(params IReadOnlyList<ChartLine> Lines)
{
    public double MinY { get; init; }

    /// <summary>At least so high; higher when a point is.</summary>
    public double MaxY { get; init; }

    /// <summary>Dotted lines across the chart, such as an average.</summary>
    public IReadOnlyList<double> Levels { get; init; } = [];

    /// <summary>Dotted lines from top to bottom, such as today.</summary>
    public IReadOnlyList<double> Moments { get; init; } = [];

    /// <summary>A single point besides the lines.</summary>
    public Point? Marker { get; init; }

    /// <summary>The last point of the first line stands out, with its value.</summary>
    public bool MarksLast { get; init; }

    /// <summary>Every point of the first line with its value.</summary>
    public bool ShowLabels { get; init; }

    /// <summary>Values with one decimal instead of whole numbers.</summary>
    public bool IsFloatData { get; init; }

    /// <summary>Words below the chart, spread from its first point to its last.</summary>
    public IReadOnlyList<string> Legend { get; init; } = [];

    internal IEnumerable<Point> AllPoints => Lines.SelectMany(line => line.Points);
}
