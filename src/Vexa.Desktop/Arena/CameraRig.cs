/*
 * Blends between two poses and adds a slow sway to the result. Go sets the ends of a move, and
 * each Advance adds the seconds passed and returns the pose to draw with. The sway is left out of
 * the stored poses, so it can't pile up or shift where a move ends.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Moves the camera from one place to another, and lets it drift a little wherever it stands.</summary>
internal sealed class CameraRig(CameraPose start)
{
    private const float MoveSeconds = 1.6f;
    private const float DriftAside = 0.7f;
    private const float DriftUp = 0.18f;
    private const float AsideSeconds = 52;
    private const float UpSeconds = 37;

    private CameraPose from = start;
    private CameraPose to = start;
    private float moved = 1;
    private float time;

    public bool IsMoving => moved < 1;

    public void Go(CameraPose pose, bool atOnce)
    {
        // Between needs the old ends and the old share, so this comes first: a move that is broken
        // off goes on from where it got to, without a jump.
        from = Between();
        to = pose;
        moved = atOnce ? 1 : 0;
    }

    /// <summary>Where the camera is after that many more seconds.</summary>
    public CameraPose Advance(float seconds)
    {
        time += seconds;
        moved = Math.Min(1, moved + seconds / MoveSeconds);
        CameraPose pose = Between();
        Vector3 aside = Vector3.Normalize(Vector3.Cross(pose.Target - pose.Eye, Vector3.UnitY));
        return pose with
        {
            Eye = pose.Eye
                + aside * DriftAside * MathF.Sin(time * MathF.Tau / AsideSeconds)
                + Vector3.UnitY * DriftUp * MathF.Sin(time * MathF.Tau / UpSeconds),
        };
    }

    private CameraPose Between()
    {
        // The move starts and ends at rest: a share of 0.25 gives about 0.10, 0.5 gives 0.5.
        float eased = moved * moved * moved * (moved * (moved * 6 - 15) + 10);
        return CameraPose.Lerp(from, to, eased);
    }
}
