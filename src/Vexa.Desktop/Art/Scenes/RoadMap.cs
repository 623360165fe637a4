using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>How the maps of the road trip are laid out: their stops, the road between them, and what stands beside it. Every second one lies the other way round.</summary>
public sealed class RoadMap
{
    public const int Width = 1232;

    private const float Bend = 0.2f;

    /// <summary>The bus waits that far before a stop.</summary>
    private const float BeforeStop = 112;

    private const double BesideFirstStop = 134;
    private const double PartToReachRoad = 0.3;

    private static readonly Lazy<Layout> Plan = new(() => ArtFile.Read<Layout>("trip"));

    private readonly float[] distances;

    public RoadMap(bool isMirrored)
    {
        IsMirrored = isMirrored;
        Stops = [.. Plan.Value.Stops.Select(stop => new SKPoint(Turn(stop[0]), stop[1]))];
        distances = [.. Enumerable.Range(0, Stops.Count).Select(stop =>
        {
            using SKPathMeasure measure = new(Draw(stop));
            return measure.Length;
        })];
        Road = Draw(Stops.Count - 1);
    }

    public bool IsMirrored { get; }

    internal IReadOnlyList<SKPoint> Stops { get; }

    internal SKPath Road { get; }

    /// <summary>They only stand elsewhere: light always falls from the left.</summary>
    internal IEnumerable<Thing> Things => Plan.Value.Things.Select(thing => thing with { X = Turn(thing.X) });

    public Point GetStop(int stop) => new(Stops[stop].X, Stops[stop].Y);

    /// <summary>Where the bus is.</summary>
    /// <param name="way">The number of a stop, or something between two.</param>
    public Point GetBus(double way)
    {
        int last = Math.Clamp((int)way, 0, Stops.Count - 1);
        int next = Math.Min(last + 1, Stops.Count - 1);
        float start = last == 0 ? 0 : distances[last] - BeforeStop;
        using SKPathMeasure measure = new(Road);
        SKPoint place = measure.GetPosition(start + (distances[next] - BeforeStop - start) * (float)(way - last));
        // Before the trip it is parked beside the road.
        double isOnRoad = Math.Min(1, way / PartToReachRoad);
        Point parked = GetStop(0) + new Point(IsMirrored ? -BesideFirstStop : BesideFirstStop, 20);
        return parked * (1 - isOnRoad) + new Point(place.X, place.Y) * isOnRoad;
    }

    internal float GetDistance(int stop) => distances[Math.Clamp(stop, 0, distances.Length - 1)];

    private float Turn(float x) => IsMirrored ? Width - x : x;

    /// <summary>The road from the first stop to another, round in all of them.</summary>
    private SKPath Draw(int until)
    {
        SKPath road = new();
        road.MoveTo(Stops[0]);
        for (int i = 0; i < until; i++)
        {
            (SKPoint before, SKPoint from, SKPoint to, SKPoint after) = (Stops[Math.Max(i - 1, 0)], Stops[i], Stops[i + 1], Stops[Math.Min(i + 2, Stops.Count - 1)]);
            road.CubicTo(
                from.X + (to.X - before.X) * Bend,
                from.Y + (to.Y - before.Y) * Bend,
                to.X - (after.X - from.X) * Bend,
                to.Y - (after.Y - from.Y) * Bend,
                to.X,
                to.Y);
        }

        return road;
    }

    /// <summary>Stands on its feet.</summary>
    internal sealed record Thing(string Scene, float X, float Y, float Scale);

    private sealed record Layout(float[][] Stops, Thing[] Things);
}
