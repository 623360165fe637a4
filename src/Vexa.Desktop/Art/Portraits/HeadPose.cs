using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>
/// Turns a head that was drawn looking straight ahead: what lies in the middle of the face moves most, its edges stay, and what
/// lies behind moves the other way.
/// </summary>
internal readonly struct HeadPose(Face face)
{
    private const float CenterX = 100;
    private const float CenterY = 84;
    private const float HalfWidth = 36;
    private const float HalfHeight = 50;
    private const float TopOfHead = 36;
    private const float FurthestTurn = 8;
    private const float FurthestNod = 4;
    private const float BehindShare = -0.45f;

    /// <summary>For what lies on the face.</summary>
    public SKPath Turn(SKPath shape) => Move(shape, 1);

    /// <summary>For ears and hair that lie behind the face.</summary>
    public SKPath TurnBehind(SKPath shape) => Move(shape, BehindShare);

    private SKPath Move(SKPath shape, float share)
    {
        HeadPose pose = this;
        return PathPoints.Map(shape, point => pose.Move(point, share));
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
