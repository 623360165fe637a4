/*
 * Builds the stands from the floor wall outwards: rows and stairs of both tiers, the suites
 * between them, and the wall up to the roof. Most of it goes through Band, which sweeps a line
 * between two pairs of distance and height around the bowl; equal distances give an upright wall,
 * equal heights a level floor. Stairs are boxes at the aisles, and suite rooms are single quads.
 * Methods share the MeshBuilder's surface and shade, so each sets what it needs before adding
 * shapes.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Rows, stairs, the suites between the tiers, and the walls around them.</summary>
internal static class StandsBuilder
{
    /// <summary>Rooms for guests between the tiers.</summary>
    public const float SuiteFront = 16;
    public const float SuiteFloor = 9.1f;

    private const float SuiteBack = 19;
    private const float Parapet = 0.75f;
    private const float SuiteTop = 12.45f;
    private const float SuiteWidth = 4;
    private const float OuterWall = 26.5f;
    private const float RailHeight = 0.95f;
    private const int LitSuitesOfTen = 9;

    public static void Build(MeshBuilder mesh, BoardBuilder boards)
    {
        AddRows(mesh, Tier.Lower);
        AddRows(mesh, Tier.Upper);
        AddStairs(mesh, Tier.Lower);
        AddStairs(mesh, Tier.Upper);
        AddFloorWall(mesh);
        AddSuites(mesh, boards);
        AddOuterWall(mesh);
    }

    private static void AddRows(MeshBuilder mesh, Tier tier)
    {
        for (int row = 0; row < tier.Rows; row++)
        {
            float start = tier.StartOf(row);
            float height = tier.HeightOf(row);
            mesh.Surface = Surfaces.Concrete;
            // The first row has no riser here: AddFloorWall closes the front of the lower tier and
            // AddSuites that of the upper one.
            if (row > 0)
            {
                Band(mesh, start, tier.HeightOf(row - 1), start, height, 0.35f, 0.8f);
            }

            // The tread darkens towards its back and the riser towards its foot, so the crease
            // between rows looks shaded.
            Band(mesh, start, height, start + Tier.RowDepth, height, 0.8f, 0.4f);
        }
    }

    private static void AddStairs(MeshBuilder mesh, Tier tier)
    {
        foreach ((Vector3 foot, Vector3 outward) in Aisles.All)
        {
            Vector3 along = Vector3.Cross(outward, Vector3.UnitY);
            for (int row = 1; row < tier.Rows; row++)
            {
                float rise = tier.HeightOf(row) - tier.HeightOf(row - 1);
                // The middle of an extra step that halves the climb between two rows. For row 1 of
                // the lower tier, with a rise of 0.3 from 0.95, the step fills 0.95 to 1.10.
                Vector3 edge = foot + outward * tier.StartOf(row) + Vector3.UnitY * (tier.HeightOf(row - 1) + rise / 4);
                mesh.Surface = Surfaces.Step;
                mesh.Shade = 0.9f;
                // Moved inwards by half its depth, so that its back meets the riser.
                mesh.Box(edge - outward * 0.2f, new Vector3(Aisles.HalfWidth * 2, rise / 2, 0.4f), along, 0);
                mesh.Surface = Surfaces.Nosing;
                mesh.Shade = 1;
                // One strip marks the front edge of the extra step, the next the edge of the row
                // itself: 1.10 and 1.25 in the same example.
                mesh.Box(edge - outward * 0.4f + Vector3.UnitY * rise / 4, new Vector3(Aisles.HalfWidth * 2, 0.03f, 0.05f), along, 0);
                mesh.Box(edge + Vector3.UnitY * rise * 0.75f, new Vector3(Aisles.HalfWidth * 2, 0.03f, 0.05f), along, 0);
            }
        }
    }

    private static void AddFloorWall(MeshBuilder mesh)
    {
        mesh.Surface = Surfaces.TeamWall;
        Band(mesh, 0, 0, 0, Tier.Lower.Height, 0.5f, 1);
        // A level cap that bridges the gap between the wall and the first row.
        Band(mesh, 0, Tier.Lower.Height, Tier.Lower.Start, Tier.Lower.Height, 1, 1);
    }

    private static void AddSuites(MeshBuilder mesh, BoardBuilder boards)
    {
        float lowerTop = Tier.Lower.Top;
        mesh.Surface = Surfaces.Wall;
        // The level way behind the last lower row, from 15.22 to the suites at 16.
        Band(mesh, Tier.Lower.End, lowerTop, SuiteFront, lowerTop, 0.6f, 0.3f);
        mesh.Surface = Surfaces.DarkMetal;
        Band(mesh, SuiteFront, lowerTop, SuiteFront, SuiteFloor + Parapet, 0.5f, 1);
        Band(mesh, SuiteFront, SuiteFloor, SuiteBack, SuiteFloor, 0.6f, 0.9f);
        // The upper tier starts at 13.4, in front of the suites at 16, so this is the underside of
        // its overhang.
        Band(mesh, SuiteFront, SuiteTop, Tier.Upper.Start, SuiteTop, 0.8f, 0.3f);
        AddSuiteRooms(mesh, boards);

        // The edge of the upper tier: the place of the boards, a light in the team's colour under them, and a rail above.
        mesh.Surface = Surfaces.DarkMetal;
        Band(mesh, Tier.Upper.Start, SuiteTop, Tier.Upper.Start, Tier.Upper.Height, 0.8f, 1);
        mesh.Surface = Surfaces.TeamLight;
        // The light stands 0.06 in front of the edge and ends below SuiteTop, so it stays clear of
        // the wall and of the ribbon, which begins at 12.5.
        Band(mesh, Tier.Upper.Start - 0.06f, SuiteTop - 0.1f, Tier.Upper.Start - 0.06f, SuiteTop - 0.03f, 1, 1);
        mesh.Surface = Surfaces.Metal;
        float rail = Tier.Upper.Height + RailHeight;
        Band(mesh, Tier.Upper.Start + 0.05f, rail, Tier.Upper.Start + 0.05f, rail + 0.05f, 1, 1);
    }

    /// <summary>Lit rooms behind the guests, some more warmly than others, a few dark, each with a screen on its wall.</summary>
    private static void AddSuiteRooms(MeshBuilder mesh, BoardBuilder boards)
    {
        boards.Glow = 0.4f;
        boards.Speed = 0;
        (Vector3 Point, Vector3 Outward)[] walls = [.. Bowl.Walk(SuiteFront, SuiteWidth)];
        // Each room spans two neighbouring points, and the remainder joins the last to the first.
        // Hashing the room's number gives it the same look in every build.
        for (int room = 0; room < walls.Length; room++)
        {
            (Vector3 left, Vector3 leftOutward) = walls[room];
            (Vector3 right, Vector3 rightOutward) = walls[(room + 1) % walls.Length];
            AddSuiteRoom(mesh, boards, left, leftOutward, right, rightOutward, Hash.Of(room));
        }
    }

    private static void AddSuiteRoom(MeshBuilder mesh, BoardBuilder boards, Vector3 left, Vector3 leftOutward, Vector3 right, Vector3 rightOutward, uint chance)
    {
        const float Depth = SuiteBack - SuiteFront;
        // The last decimal digit decides whether the room is lit, and separate bits give its
        // warmth. With chance 0x1234, which is 4660, the digit 0 means lit, and 0x12 gives 18 /
        // 255, about 0.07, so the paler colour.
        bool isLit = chance % 10 < LitSuitesOfTen;
        float warmth = (chance >> 8 & 0xFF) / 255f;
        Vector3 floor = Vector3.UnitY * SuiteFloor;
        Vector3 top = Vector3.UnitY * SuiteTop;
        Vector3 backLeft = left + leftOutward * Depth;
        Vector3 backRight = right + rightOutward * Depth;
        Surface wall = new(!isLit ? 0x4A4640u : warmth > 0.5f ? 0xD88A40u : 0xC09468u, Glow: isLit ? 0.08f + warmth * 0.1f : 0.01f);
        mesh.Surface = wall;
        // Explicit shades run from the first two corners to the last two, here from a dim foot to
        // a bright top.
        mesh.Quad(backLeft + floor, backRight + floor, backRight + top, backLeft + top, 0.12f, 1);
        mesh.Surface = wall with { Glow = wall.Glow * 0.7f };
        mesh.Quad(left + top, right + top, backRight + top, backLeft + top, 0.4f, 1);
        mesh.Surface = wall with { Glow = wall.Glow * 0.35f };
        // Only the left wall is built, because the next room's left wall closes this one on the
        // right. The floor comes from AddSuites.
        mesh.Quad(left + floor, backLeft + floor, backLeft + top, left + top, 0.4f, 0.7f);
        if (isLit)
        {
            mesh.Surface = Surfaces.Lamp with { Glow = 0.5f };
            // The lamp's Quad takes no shades of its own and would otherwise use whatever was set
            // last.
            mesh.Shade = 1;
            mesh.Quad(At(0.1f, 0.6f, 3.1f), At(0.9f, 0.6f, 3.1f), At(0.9f, 0.68f, 3.1f), At(0.1f, 0.68f, 3.1f));
            // At 0.98 of the depth the screen hangs 0.06 in front of the back wall.
            boards.Add(At(0.34f, 0.98f, 1.8f), At(0.66f, 0.98f, 1.8f), At(0.66f, 0.98f, 2.55f), At(0.34f, 0.98f, 2.55f), DressPicture.Screen);
        }

        Vector3 At(float across, float deep, float height) =>
            Vector3.Lerp(Vector3.Lerp(left, right, across), Vector3.Lerp(backLeft, backRight, across), deep) + Vector3.UnitY * (SuiteFloor + height);
    }

    private static void AddOuterWall(MeshBuilder mesh)
    {
        mesh.Surface = Surfaces.Wall;
        // Closes the level gap behind the last upper row, from 25.16 to 26.5, before the wall
        // rises to the ceiling.
        Band(mesh, Tier.Upper.End, Tier.Upper.Top, OuterWall, Tier.Upper.Top, 0.5f, 0.3f);
        Band(mesh, OuterWall, Tier.Upper.Top, OuterWall, RoofBuilder.Height, 0.7f, 0.25f);
    }

    /// <summary>A strip around the whole bowl between two lines.</summary>
    private static void Band(MeshBuilder mesh, float from, float fromHeight, float to, float toHeight, float fromShade, float toShade)
    {
        // Joins each station to the one before it, so the strip closes only where the last station
        // meets the first.
        for (int i = 1; i < Bowl.Stations.Count; i++)
        {
            Bowl.Station one = Bowl.Stations[i - 1];
            Bowl.Station next = Bowl.Stations[i];
            mesh.Quad(one.At(from, fromHeight), next.At(from, fromHeight), next.At(to, toHeight), one.At(to, toHeight), fromShade, toShade);
        }
    }
}
