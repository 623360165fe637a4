/*
 * Collects what the renderer uploads once: the builders add their parts to shared lists, which are
 * then read out as arrays beside the pictures of wood and crowd. Build needs no GL, so ArenaView
 * runs it on a worker, and disposes the scene once ArenaRenderer has taken it over.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>The building and its people: the same for every team, which only brings its colours and its <see cref="DressPicture"/>.</summary>
internal sealed class ArenaScene : IDisposable
{
    public required ArenaVertex[] Building { get; init; }
    public required ArenaVertex[] Glass { get; init; }
    public required BoardVertex[] Boards { get; init; }
    public required BoardVertex[] Floor { get; init; }
    public required BoardVertex[] FloorSigns { get; init; }
    public required Seat[] Crowd { get; init; }
    public required Vector3[] Beams { get; init; }
    public required PictureLevels Wood { get; init; }
    public required PictureLevels Figures { get; init; }

    public static ArenaScene Build()
    {
        MeshBuilder building = new();
        MeshBuilder glass = new();
        BoardBuilder boards = new();
        StandsBuilder.Build(building, boards);
        RoofBuilder.Build(building);
        BasketBuilder.Build(building, glass);
        CourtsideBuilder.Build(building, boards);
        CubeBuilder.Build(building, boards);
        SignsBuilder.Build(building, boards);
        // The lists are read out only now, after the last builder has added its part; anything
        // added later would be missing.
        return new ArenaScene
        {
            Building = building.ToArray(),
            Glass = glass.ToArray(),
            Boards = boards.ToArray(),
            Floor = FloorBuilder.Build(),
            FloorSigns = FloorBuilder.BuildSigns(),
            Crowd = CrowdBuilder.Build(),
            Beams = [.. RoofBuilder.Beams],
            Wood = WoodPicture.Draw(),
            Figures = CrowdPicture.Draw(),
        };
    }

    public void Dispose()
    {
        // Only the pictures need disposing; the arrays are left to the garbage collector.
        Wood.Dispose();
        Figures.Dispose();
    }
}
