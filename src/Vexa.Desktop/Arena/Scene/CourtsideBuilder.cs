using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>The scorers' table and the chairs of both teams.</summary>
internal static class CourtsideBuilder
{
    /// <summary>From the middle of the court to the chairs along that side.</summary>
    public const float BenchZ = CourtMeasures.HalfWidth + 3.7f;

    private const float TableLength = 8.4f;
    private const float TableHeight = 0.78f;
    private const float TableDepth = 0.75f;
    private const float FirstChair = 5.3f;
    private const float ChairStep = 0.72f;
    private const int TeamChairs = 12;
    private const int Scorers = 4;

    /// <summary>Where the scorers sit.</summary>
    public static IEnumerable<Vector3> ScorersChairs => Enumerable.Range(-Scorers, 2 * Scorers + 1).Select(i => new Vector3(i * 0.85f, 0, BenchZ + 0.3f));

    /// <summary>Where the players and coaches of one team sit.</summary>
    /// <param name="side">-1 or 1.</param>
    public static IEnumerable<Vector3> FindBench(int side) =>
        Enumerable.Range(0, TeamChairs).Select(i => new Vector3((FirstChair + i * ChairStep) * side, 0, BenchZ));

    public static void Build(MeshBuilder mesh, BoardBuilder boards)
    {
        float z = BenchZ - 0.5f;
        mesh.Shade = 1;
        mesh.Surface = Surfaces.DarkMetal;
        mesh.Box(new Vector3(0, TableHeight / 2, z), new Vector3(TableLength, TableHeight, TableDepth), Vector3.UnitX, 0.05f);
        mesh.Surface = Surfaces.White;
        mesh.Box(new Vector3(0, TableHeight + 0.02f, z), new Vector3(TableLength + 0.1f, 0.05f, TableDepth + 0.08f), Vector3.UnitX, 0.02f);
        mesh.Surface = Surfaces.DarkMetal;
        for (int screen = -3; screen <= 3; screen++)
        {
            mesh.Box(new Vector3(screen * 1.15f, TableHeight + 0.22f, z + 0.1f), new Vector3(0.5f, 0.32f, 0.04f), Vector3.UnitX, 0.01f);
        }

        // The front of the table is a board that faces the court.
        float front = z - TableDepth / 2 - 0.015f;
        float half = TableLength / 2 - 0.1f;
        boards.Glow = 0.7f;
        boards.Speed = 1;
        float pictures = 2 * half / ((TableHeight - 0.16f) * DressPicture.RibbonLength);
        boards.Add(
            new Vector3(half, 0.08f, front),
            new Vector3(-half, 0.08f, front),
            new Vector3(-half, TableHeight - 0.08f, front),
            new Vector3(half, TableHeight - 0.08f, front),
            DressPicture.Ribbon with { Right = pictures });
    }
}
