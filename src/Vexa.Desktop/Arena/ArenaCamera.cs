using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>A place from which the arena is shown.</summary>
public sealed record ArenaCamera(string Name, CameraPose Pose)
{
    /// <summary>Behind one basket, where the hub looks from.</summary>
    public const int Baseline = 0;

    /// <summary>Where a match is watched from.</summary>
    public const int Sideline = 1;

    public static IReadOnlyList<ArenaCamera> All { get; } =
    [
        new("Baseline", new CameraPose(new Vector3(-10.5f, 4.9f, 0), new Vector3(6, 2.1f, 0), 55)),
        new("Sideline", new CameraPose(new Vector3(0, 8.6f, 19.5f), new Vector3(0, 3.2f, 0), 50)),
        new("Corner", new CameraPose(new Vector3(-20.5f, 7.2f, -13.5f), new Vector3(1.5f, 2.4f, 1), 52)),
        new("Courtside", new CameraPose(new Vector3(-9.5f, 1.25f, 7.2f), new Vector3(8, 3.3f, -2.2f), 58)),
        new("Top row", new CameraPose(new Vector3(-23, 20, 22), new Vector3(1, 4, -1), 50)),
        new("Basket", new CameraPose(new Vector3(8.6f, 1.9f, 2.6f), new Vector3(13.4f, 3.35f, -0.4f), 55)),
    ];
}
