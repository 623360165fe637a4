using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>
/// The ground plan of the stands: a rectangle with round corners. Every row is the same line, farther out.
/// </summary>
internal static class Bowl
{
    /// <summary>From the middle of the court to the wall before the first row.</summary>
    public const float HalfLength = 19.4f;
    public const float HalfWidth = 12.2f;

    private const float CornerRadius = 5;
    private const int CornerSteps = 8;

    /// <summary>Points around the floor, counter-clockwise seen from above, the last one the same as the first.</summary>
    public static IReadOnlyList<Station> Stations { get; } = [.. FindStations()];

    /// <summary>Places along the line at that distance, evenly spread.</summary>
    public static IEnumerable<(Vector3 Point, Vector3 Outward)> Walk(float distance, float step)
    {
        float next = step / 2;
        float walked = 0;
        for (int i = 1; i < Stations.Count; i++)
        {
            Vector3 from = Stations[i - 1].At(distance);
            Vector3 to = Stations[i].At(distance);
            float length = Vector3.Distance(from, to);
            for (; next < walked + length; next += step)
            {
                float share = (next - walked) / length;
                yield return (Vector3.Lerp(from, to, share), Vector3.Normalize(Vector3.Lerp(Stations[i - 1].Outward, Stations[i].Outward, share)));
            }

            walked += length;
        }
    }

    private static IEnumerable<Station> FindStations()
    {
        Vector3 corner = new(HalfLength - CornerRadius, 0, HalfWidth - CornerRadius);
        Vector3[] quarters = [new(1, 0, 1), new(-1, 0, 1), new(-1, 0, -1), new(1, 0, -1)];
        for (int step = 0; step <= 4 * (CornerSteps + 1); step++)
        {
            int quarter = step / (CornerSteps + 1);
            (float sin, float cos) = MathF.SinCos(MathF.PI / 2 * (quarter + step % (CornerSteps + 1) / (float)CornerSteps));
            Vector3 outward = new(cos, 0, sin);
            yield return new Station(corner * quarters[quarter % 4] + outward * CornerRadius, outward);
        }
    }

    public readonly record struct Station(Vector3 Point, Vector3 Outward)
    {
        public Vector3 At(float distance, float height = 0) => Point + Outward * distance + Vector3.UnitY * height;
    }
}
