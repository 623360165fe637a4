using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>
/// Turns a head that was drawn looking straight ahead: what lies in the middle of the face moves most, its edges stay, and what
/// lies behind moves the other way.
/// </summary>
internal sealed class HeadPose(Face face) : IDisposable
{
    private const float CenterX = 100;
    private const float CenterY = 84;
    private const float HalfWidth = 36;
    private const float HalfHeight = 50;
    private const float TopOfHead = 36;
    private const float FurthestTurn = 8;
    private const float FurthestNod = 4;
    private const float BehindShare = -0.45f;
    private const float ShadowX = 5;
    private const float ShadowY = 10;

    /// <summary>Around here the head tilts.</summary>
    public const float NeckY = 130;

    /// <summary>The shapes that were bent for this head.</summary>
    private readonly List<SKPath> bent = [];

    public void Dispose() => bent.ForEach(shape => shape.Dispose());

    /// <summary>A shape that lies on the face.</summary>
    [return: NotNullIfNotNull(nameof(shape))]
    public SKPath? On(SKPath? shape) => Bend(shape, point => Move(point, 1));

    /// <summary>A feature that was drawn around its own middle, put in its place on the face.</summary>
    [return: NotNullIfNotNull(nameof(feature))]
    public SKPath? On(SKPath? feature, SKMatrix place) => Bend(feature, point => Move(place.MapPoint(point), 1));

    /// <summary>Ears and hair, which lie behind the face.</summary>
    [return: NotNullIfNotNull(nameof(shape))]
    public SKPath? Behind(SKPath? shape) => Bend(shape, point => Move(point, BehindShare));

    /// <summary>The shadow of a shape on the face, which falls down and away from the light.</summary>
    public SKPath Shadow(SKPath shape)
    {
        SKPath shadow = On(shape);
        shadow.Transform(SKMatrix.CreateRotationDegrees((float)face.Tilt, CenterX, NeckY).PostConcat(SKMatrix.CreateTranslation(ShadowX, ShadowY)));
        return shadow;
    }

    [return: NotNullIfNotNull(nameof(shape))]
    private SKPath? Bend(SKPath? shape, Func<SKPoint, SKPoint> move)
    {
        if (shape is null)
        {
            return null;
        }

        SKPath result = PathPoints.Map(shape, move);
        bent.Add(result);
        return result;
    }

    private SKPoint Move(SKPoint point, float share)
    {
        float x = (float)(CenterX + (point.X - CenterX) * face.Width * (1 + face.Jaw * Math.Clamp((point.Y - 88) / 36, 0, 1)));
        float y = point.Y;
        if (share < 0)
        {
            return new SKPoint(x + (float)face.Turn * FurthestTurn * share, y - (float)face.Nod * FurthestNod * share);
        }

        float across = Math.Clamp((x - CenterX) / HalfWidth, -1, 1);
        float along = Math.Clamp((y - CenterY) / HalfHeight, -1, 1);
        float depth = Math.Clamp(0.3f + (y - TopOfHead) / 50, 0.3f, 1);
        return new SKPoint(
            x + (float)face.Turn * FurthestTurn * depth * (1 - across * across),
            y + (float)face.Nod * FurthestNod * (1 - along * along));
    }
}
