/*
 * Derives the aisles once from the stations of the Bowl, so they follow its ground plan, and tells
 * whether a point lies on one of them.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>The stairs that part the rows into sections.</summary>
internal static class Aisles
{
    public const float HalfWidth = 0.5f;

    private const int AlongSides = 4;
    private const int AlongEnds = 2;

    /// <summary>Where each aisle starts at the wall, and which way it climbs.</summary>
    public static IReadOnlyList<(Vector3 Foot, Vector3 Outward)> All { get; } = [.. Find()];

    public static bool IsOn(Vector3 point) => All.Any(aisle =>
    {
        Vector3 way = point - aisle.Foot;
        way.Y = 0;
        float along = Vector3.Dot(way, aisle.Outward);
        // Takes away the part along the aisle, leaving the distance sideways, which must be under
        // 0.68. Points up to one metre before the wall count too; outward there is no limit.
        return along > -1 && (way - aisle.Outward * along).Length() < HalfWidth + 0.18f;
    });

    private static IEnumerable<(Vector3 Foot, Vector3 Outward)> Find()
    {
        for (int i = 1; i < Bowl.Stations.Count; i++)
        {
            Bowl.Station from = Bowl.Stations[i - 1];
            Bowl.Station to = Bowl.Stations[i];
            if (from.Outward == to.Outward)
            {
                // Neighbouring stations share a direction only on the straight sides. Their
                // lengths of 28.8 and 14.4 give aisles 7.2 apart either way, both ends included.
                int count = MathF.Abs(from.Outward.X) > 0.5f ? AlongEnds : AlongSides;
                for (int aisle = 0; aisle <= count; aisle++)
                {
                    yield return (Vector3.Lerp(from.Point, to.Point, (float)aisle / count), from.Outward);
                }
            }
            else if (i % 9 == 4)
            {
                // Each corner has eight steps, so the fourth station after its first is the
                // middle, at 45 degrees.
                yield return (to.Point, to.Outward);
            }
        }
    }
}
