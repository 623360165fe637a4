/*
 * Builds both baskets from boxes, bars and rings, mirrored along x by a side of -1 or 1. Solid
 * parts go into one builder, while the pane and the net go into the other. Surface and Shade are
 * state of the builder that holds for the shapes added after it, so each step sets its surface
 * before adding anything. The positions hang on CourtMeasures, which keeps rim, board and stand
 * together when a measure there changes.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>The two baskets with their stands, glass, rims and nets.</summary>
internal static class BasketBuilder
{
    private const float BoardWidth = 1.83f;
    private const float BoardHeight = 1.07f;
    private const float BoardBottom = 2.9f;
    private const float BoardThickness = 0.05f;
    private const float FrameWidth = 0.05f;
    private const float TargetWidth = 0.61f;
    private const float TargetHeight = 0.46f;
    /// <summary>
    /// Farther from the middle than the end line, so the stand is off the court and its arms reach
    /// back over the line.
    /// </summary>
    private const float FootX = CourtMeasures.HalfLength + 2.2f;
    private const int NetStrings = 12;
    private const float NetLength = 0.43f;
    private const string Two = "1101101";
    private const string Four = "0110011";

    /// <summary>
    /// Shares of the rim's radius, from the rim down. The number of entries also sets how many rows
    /// of knots the net has.
    /// </summary>
    private static readonly float[] NetRadii = [1, 0.86f, 0.74f, 0.66f, 0.62f];

    public static void Build(MeshBuilder mesh, MeshBuilder glass)
    {
        for (int side = -1; side <= 1; side += 2)
        {
            mesh.Shade = 1;
            AddStand(mesh, side);
            AddBoard(mesh, glass, side);
            mesh.Surface = Surfaces.Rim;
            Vector3 rim = new(CourtMeasures.RimX * side, CourtMeasures.RimHeight, 0);
            mesh.Ring(rim, CourtMeasures.RimRadius, 0.014f, 28, 6);
            // Bridges the gap between ring and board: on the positive side it runs from x 12.955,
            // where the ring ends, to 13.115, just inside the board.
            mesh.Box(new Vector3((CourtMeasures.BackboardX - 0.07f) * side, CourtMeasures.RimHeight - 0.02f, 0), new Vector3(0.16f, 0.09f, 0.2f), Vector3.UnitX, 0.02f);
            AddNet(glass, rim);
        }
    }

    private static void AddStand(MeshBuilder mesh, int side)
    {
        mesh.Surface = Surfaces.TeamPadding;
        mesh.Box(new Vector3((FootX + 0.5f) * side, 0.35f, 0), new Vector3(2, 0.7f, 1.3f), Vector3.UnitX, 0.1f);
        mesh.Box(new Vector3((FootX - 0.1f) * side, 1.25f, 0), new Vector3(0.5f, 1.3f, 0.62f), Vector3.UnitX, 0.1f);
        mesh.Surface = Surfaces.DarkMetal;
        Vector3 shoulder = new((FootX - 0.05f) * side, 1.8f, 0);
        Vector3 hand = new((CourtMeasures.BackboardX + 0.12f) * side, BoardBottom + 0.45f, 0);
        for (int arm = -1; arm <= 1; arm += 2)
        {
            Vector3 apart = Vector3.UnitZ * 0.2f * arm;
            // The arms start inside the padded column, which hides their ends, and spread from 0.2
            // to 0.3 off the middle on the way to the board.
            mesh.Bar(shoulder + apart, hand + apart * 1.5f, 0.07f, 8);
            mesh.Bar(shoulder + apart + Vector3.UnitX * 0.5f * side, hand + apart * 1.5f + Vector3.UnitY * 0.5f, 0.045f, 6);
        }
    }

    private static void AddBoard(MeshBuilder mesh, MeshBuilder glass, int side)
    {
        float x = CourtMeasures.BackboardX * side;
        float middle = BoardBottom + BoardHeight / 2;
        glass.Surface = Surfaces.Glass;
        glass.Box(new Vector3(x, middle, 0), new Vector3(BoardThickness, BoardHeight, BoardWidth));

        mesh.Surface = Surfaces.White;
        AddFrame(mesh, new Vector3(x, middle, 0), BoardWidth, BoardHeight, FrameWidth);
        // The lower edge of the small frame lies at the height of the rim, 3.05, and its upper
        // edge at 3.51.
        AddFrame(mesh, new Vector3(x, CourtMeasures.RimHeight + TargetHeight / 2, 0), TargetWidth, TargetHeight, FrameWidth);
        mesh.Surface = Surfaces.TeamPadding;
        mesh.Box(new Vector3(x, BoardBottom - 0.02f, 0), new Vector3(0.12f, 0.1f, BoardWidth + 0.06f), Vector3.UnitX, 0.03f);

        // The shot clock.
        mesh.Surface = Surfaces.DarkMetal;
        mesh.Box(new Vector3(x + 0.1f * side, BoardBottom + BoardHeight + 0.32f, 0), new Vector3(0.2f, 0.42f, 0.72f), Vector3.UnitX, 0.04f);
        mesh.Surface = new Surface(0xFF4A3A, Glow: 0.9f);
        // The front of the case is at x. Digits 0.03 thick centred 0.01 before it stick out by
        // 0.025 towards the court, with their backs sunk into the case.
        Vector3 clock = new(x - 0.01f * side, BoardBottom + BoardHeight + 0.32f, 0);
        // Seen from the court, right is +z at the positive end and -z at the other. Multiplying by
        // side keeps the 2 on the left at both.
        AddDigit(mesh, clock - Vector3.UnitZ * 0.15f * side, side, Two);
        AddDigit(mesh, clock + Vector3.UnitZ * 0.15f * side, side, Four);
    }

    /// <param name="bars">Those that shine: the top one, then clockwise, the middle one last.</param>
    private static void AddDigit(MeshBuilder mesh, Vector3 center, int side, string bars)
    {
        const float Width = 0.18f;
        const float Height = 0.29f;
        const float Thickness = 0.035f;
        // Offsets reach the middle of a bar, so its thickness comes off first: (0.18 - 0.035) / 2
        // = 0.0725. The side turns the digit to face the court.
        float right = (Width - Thickness) / 2 * side;
        float up = (Height - Thickness) / 2;
        (float Aside, float Up)[] places = [(0, up), (right, up / 2), (right, -up / 2), (0, -up), (-right, -up / 2), (-right, up / 2), (0, 0)];
        for (int bar = 0; bar < places.Length; bar++)
        {
            if (bars[bar] == '1')
            {
                // Only the lying bars have exactly 0 here, so comparing floats for equality works.
                bool isLying = places[bar].Aside == 0;
                mesh.Box(
                    center + new Vector3(0, places[bar].Up, places[bar].Aside),
                    isLying ? new Vector3(0.03f, Thickness, Width) : new Vector3(0.03f, Height / 2, Thickness));
            }
        }
    }

    private static void AddFrame(MeshBuilder mesh, Vector3 center, float width, float height, float thickness)
    {
        // A little deeper than the pane, so the frame stands 0.01 proud of both faces instead of
        // sharing a plane with them, which would flicker.
        float depth = BoardThickness + 0.02f;
        for (int end = -1; end <= 1; end += 2)
        {
            mesh.Box(center + Vector3.UnitY * (height - thickness) / 2 * end, new Vector3(depth, thickness, width));
            mesh.Box(center + Vector3.UnitZ * (width - thickness) / 2 * end, new Vector3(depth, height, thickness));
        }
    }

    private static void AddNet(MeshBuilder mesh, Vector3 rim)
    {
        mesh.Surface = Surfaces.Net;
        for (int level = 1; level < NetRadii.Length; level++)
        {
            for (int i = 0; i < NetStrings; i++)
            {
                Vector3 from = Knot(level - 1, i);
                mesh.Bar(from, Knot(level, i), 0.006f, 3);
                // Every knot is tied to the two nearest below it, which makes the diamonds. Odd
                // rows are turned by half a step, so from an even row the second neighbour is i -
                // 1, and from an odd row i + 1.
                mesh.Bar(from, Knot(level, i + (level % 2 == 0 ? 1 : -1)), 0.006f, 3);
            }
        }

        Vector3 Knot(int level, int i)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * (i + level % 2 * 0.5f) / NetStrings);
            float radius = CourtMeasures.RimRadius * NetRadii[level];
            // Level 0 lies on the rim itself. Level 2 of 4 hangs 0.215 below it with a radius of
            // 0.2286 * 0.74, about 0.169.
            return rim + new Vector3(cos * radius, -NetLength * level / (NetRadii.Length - 1), sin * radius);
        }
    }
}
