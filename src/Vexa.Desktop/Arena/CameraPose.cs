using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Where the camera stands, where it looks, and how many degrees it sees from top to bottom.</summary>
public readonly record struct CameraPose(Vector3 Eye, Vector3 Target, float Angle)
{
    /// <summary>How far right of the picture's middle that is seen, as a share of its width. Nothing is distorted by it.</summary>
    public float Aside { get; init; }

    private const float Nearest = 0.25f;
    private const float Farthest = 160;

    public Matrix4x4 GetView(float width, float height) =>
        Matrix4x4.CreateLookAt(Eye, Target, Vector3.UnitY)
        * Matrix4x4.CreatePerspectiveFieldOfView(float.DegreesToRadians(Angle), width / height, Nearest, Farthest)
        * Matrix4x4.CreateTranslation(2 * Aside, 0, 0);

    public static CameraPose Lerp(CameraPose from, CameraPose to, float share) => new(
        Vector3.Lerp(from.Eye, to.Eye, share), Vector3.Lerp(from.Target, to.Target, share), float.Lerp(from.Angle, to.Angle, share))
    {
        Aside = float.Lerp(from.Aside, to.Aside, share),
    };
}
