using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Measures of the court in metres, from its middle. Length runs along x, width along z. "floor.frag" has the same.</summary>
internal static class CourtMeasures
{
    public const float HalfLength = 14.325f;
    public const float HalfWidth = 7.62f;

    /// <summary>The painted border outside the lines.</summary>
    public const float Border = 2.3f;

    public const float LineWidth = 0.055f;
    public const float KeyLength = 5.79f;
    public const float KeyHalfWidth = 2.44f;
    public const float DiscRadius = 2.95f;

    public const float BackboardX = HalfLength - 1.22f;
    public const float RimX = BackboardX - 0.381f;
    public const float RimHeight = 3.05f;
    public const float RimRadius = 0.2286f;

    private const float ThrowCircleRadius = 1.83f;
    private const float ArcRadius = 7.24f;
    private const float ArcHalfWidth = 6.706f;
    private const float CloseRadius = 1.22f;
    private const int Dashes = 13;
    private const float MarkLength = 0.2f;

    /// <summary>Where players line up for free throws, from the end line.</summary>
    private static readonly float[] LaneMarks = [2.134f, 2.438f, 3.353f, 4.267f];

    /// <summary>Every line on the floor as points that follow one another; curves have that many.</summary>
    public static IEnumerable<Vector2[]> FindLines(int steps)
    {
        yield return [new(-HalfLength, -HalfWidth), new(HalfLength, -HalfWidth), new(HalfLength, HalfWidth), new(-HalfLength, HalfWidth), new(-HalfLength, -HalfWidth)];
        yield return [new(0, -HalfWidth), new(0, -DiscRadius)];
        yield return [new(0, DiscRadius), new(0, HalfWidth)];
        yield return Curve(Vector2.Zero, DiscRadius, 0, MathF.PI, 1, steps);
        for (int side = -1; side <= 1; side += 2)
        {
            float end = HalfLength * side;
            float key = (HalfLength - KeyLength) * side;
            yield return [new(end, -KeyHalfWidth), new(key, -KeyHalfWidth), new(key, KeyHalfWidth), new(end, KeyHalfWidth)];
            yield return Curve(new(key, 0), ThrowCircleRadius, 0, MathF.PI / 2, side, steps);
            for (int dash = -Dashes / 4; dash <= Dashes / 4; dash++)
            {
                yield return Curve(new(key, 0), ThrowCircleRadius, MathF.Tau * dash / Dashes + MathF.PI, MathF.PI / 2 / Dashes, side, steps / Dashes);
            }

            foreach (float mark in LaneMarks)
            {
                float x = (HalfLength - mark) * side;
                yield return [new(x, KeyHalfWidth), new(x, KeyHalfWidth + MarkLength)];
                yield return [new(x, -KeyHalfWidth), new(x, -KeyHalfWidth - MarkLength)];
            }

            Vector2 basket = new(RimX * side, 0);
            yield return [new(end, -ArcHalfWidth), .. Curve(basket, ArcRadius, 0, MathF.Asin(ArcHalfWidth / ArcRadius), side, steps), new(end, ArcHalfWidth)];
            yield return [new(BackboardX * side, -CloseRadius), .. Curve(basket, CloseRadius, 0, MathF.PI / 2, side, steps), new(BackboardX * side, CloseRadius)];
        }
    }

    /// <summary>An arc around the direction at that angle; 0 points away from the end of the court.</summary>
    private static Vector2[] Curve(Vector2 center, float radius, float angle, float halfAngle, int side, int steps) =>
    [
        .. Enumerable.Range(0, steps + 1).Select(step =>
        {
            (float sin, float cos) = MathF.SinCos(angle + halfAngle * (2f * step / steps - 1));
            return center + new Vector2(-cos * side, sin) * radius;
        }),
    ];
}
