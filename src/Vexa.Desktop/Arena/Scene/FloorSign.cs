using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Something painted on the floor.</summary>
/// <param name="Right">Where its right side lies, for somebody who can read it.</param>
internal sealed record FloorSign(Vector3 Center, Vector3 Right, float Width, float Height, PicturePlace Picture)
{
    /// <summary>Even the corners of an angular emblem lie inside the disc.</summary>
    private const float EmblemSize = 4.8f;

    private const float NameLength = 13.5f;
    private const float NameHeight = NameLength / 16;

    /// <summary>The emblem can be read by the camera behind the baseline, the names from the middle of the court.</summary>
    public static IReadOnlyList<FloorSign> All { get; } =
    [
        new(Vector3.Zero, Vector3.UnitZ, EmblemSize, EmblemSize, DressPicture.Emblem),
        new(Vector3.UnitX * (CourtMeasures.HalfLength + CourtMeasures.Border / 2), Vector3.UnitZ, NameLength, NameHeight, DressPicture.TeamName),
        new(-Vector3.UnitX * (CourtMeasures.HalfLength + CourtMeasures.Border / 2), -Vector3.UnitZ, NameLength, NameHeight, DressPicture.TeamName),
        new(Vector3.UnitZ * (CourtMeasures.HalfWidth + CourtMeasures.Border / 2), Vector3.UnitX, NameLength, NameHeight, DressPicture.StadiumName),
        new(-Vector3.UnitZ * (CourtMeasures.HalfWidth + CourtMeasures.Border / 2), Vector3.UnitX, NameLength, NameHeight, DressPicture.StadiumName),
    ];
}
