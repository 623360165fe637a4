using System.Numerics;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>The light of the arena for everything that isn't left to the graphics chip. "light.glsl" and "air.glsl" say the same.</summary>
internal static class ArenaLight
{
    private const float LampHeight = 23;

    private static readonly Vector3 Court = new(15, 0, 8.2f);
    private static readonly Vector3 Flat = new(1, 0, 1);

    /// <summary>What reaches a surface of the lamps in the evening and by day, of the court's shine, and of the light under the roof.</summary>
    public static Vector4 Find(Vector3 place, Vector3 normal)
    {
        Vector3 under = Vector3.Clamp(place * Flat, -Court, Court);
        float away = (place * Flat - under).LengthSquared();
        Vector3 toLamps = under + Vector3.UnitY * LampHeight - place;
        float lamps = MathF.Max(Vector3.Dot(normal, Vector3.Normalize(toLamps)) * 0.9f + 0.1f, 0);
        Vector3 toCourt = Vector3.Clamp(place * Flat, -Court * 0.6f, Court * 0.6f) - Vector3.UnitY - place;
        float shine = (Vector3.Dot(normal, Vector3.Normalize(toCourt)) * 0.5f + 0.5f) / (1 + toCourt.LengthSquared() * 0.006f);
        return new Vector4(lamps / (1 + away * 0.06f), lamps / (1 + away * 0.002f), shine, Math.Clamp((place.Y - 5) / 19, 0, 1));
    }

    public static Vector3 Mix(Vector4 sources, Vector3 team, bool isDay) => isDay
        ? new Vector3(1.25f, 1.30f, 1.38f) + new Vector3(1.3f, 1.25f, 1.18f) * sources.Y + new Vector3(0.35f, 0.28f, 0.2f) * sources.Z
        : new Vector3(0.012f, 0.016f, 0.028f) + new Vector3(2.3f, 2.15f, 1.9f) * sources.X + new Vector3(0.42f, 0.27f, 0.15f) * sources.Z
            + (team * 0.13f + new Vector3(0.005f)) * sources.W;

    public static Vector3 ThroughAir(Vector3 color, float distance, Vector3 team, bool isDay)
    {
        Vector3 air = isDay ? new Vector3(1.35f, 1.42f, 1.55f) : new Vector3(0.012f, 0.016f, 0.026f) + team * 0.012f;
        return Vector3.Lerp(air, color, MathF.Exp(-distance * (isDay ? 0.0035f : 0.009f)));
    }

    /// <summary>Turns a linear colour into what the screen wants, from 0 to 1.</summary>
    public static Vector3 Show(Vector3 color) => new(Show(color.X), Show(color.Y), Show(color.Z));

    public static SKColor ToSkia(Vector3 shown) => new((byte)(shown.X * 255), (byte)(shown.Y * 255), (byte)(shown.Z * 255));

    private static float Show(float channel) => MathF.Sqrt(1 - MathF.Exp(-channel * 1.25f));
}
