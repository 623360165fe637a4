/*
 * Builds the hanging cube as solid walls in a mesh and as lit pictures on boards. Build walks once
 * around the outline, and for each pair of neighbouring corners adds a side and, on a smaller
 * outline below, a piece of the ring; the underside comes last. Outline corners have no height of
 * their own, so they can be scaled freely about the middle before At lifts them. Surface, Glow and
 * Speed stay set on the builders until changed, so each step sets what it needs before adding.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>The cube of screens over the court: eight sides that lean toward the court, and a ring with a running board under them.</summary>
internal static class CubeBuilder
{
    private const float HalfLength = 3.5f;
    private const float HalfWidth = 2.7f;
    private const float CutCorner = 1.1f;
    private const float Bottom = 11.6f;
    private const float Top = 15.1f;
    private const float TopWiderBy = 0.45f;
    private const float RimWidth = 0.12f;
    private const float RingBottom = 10.35f;
    private const float RingTop = 11.15f;
    private const float RingSize = 0.8f;
    private const float EmblemSize = 3.4f;

    /// <summary>The corners, the way the screens are read by somebody who walks around them.</summary>
    private static readonly Vector3[] Outline =
    [
        new(HalfLength - CutCorner, 0, -HalfWidth), new(CutCorner - HalfLength, 0, -HalfWidth),
        new(-HalfLength, 0, CutCorner - HalfWidth), new(-HalfLength, 0, HalfWidth - CutCorner),
        new(CutCorner - HalfLength, 0, HalfWidth), new(HalfLength - CutCorner, 0, HalfWidth),
        new(HalfLength, 0, HalfWidth - CutCorner), new(HalfLength, 0, CutCorner - HalfWidth),
    ];

    public static void Build(MeshBuilder mesh, BoardBuilder boards)
    {
        float walked = 0;
        for (int i = 0; i < Outline.Length; i++)
        {
            Vector3 left = Outline[i];
            // The remainder joins the last corner to the first and closes the ring.
            Vector3 right = Outline[(i + 1) % Outline.Length];
            // Even sides are the straight ones, 4.8 or 3.2 metres long, and get the wide screen;
            // odd ones are the cut corners, about 1.56 metres, and get the narrow flag.
            AddSide(mesh, boards, left, right, i % 2 == 0 ? DressPicture.Screen : DressPicture.Flag);
            walked = AddRing(mesh, boards, left * RingSize, right * RingSize, walked);
        }

        AddUnderside(boards);
    }

    private static void AddSide(MeshBuilder mesh, BoardBuilder boards, Vector3 left, Vector3 right, PicturePlace picture)
    {
        // Factors that push the top out by the same 0.45 metres in both directions: 3.5 becomes
        // 3.95 and 2.7 becomes 3.15. One common factor would lean the long and the short sides
        // differently.
        Vector3 wider = new(1 + TopWiderBy / HalfLength, 1, 1 + TopWiderBy / HalfWidth);
        mesh.Shade = 1;
        mesh.Surface = Surfaces.DarkMetal;
        mesh.Quad(At(left, Bottom), At(right, Bottom), At(right * wider, Top), At(left * wider, Top));
        mesh.Quad(At(left * wider, Top), At(right * wider, Top), At(right * 0.7f, Top + 0.5f), At(left * 0.7f, Top + 0.5f));
        mesh.Triangle(At(left, Bottom), At(right, Bottom), At(Vector3.Zero, Bottom));
        mesh.Bar(At(left * 0.5f, Top + 0.5f), At(left * 0.5f, RoofBuilder.Height), 0.03f, 3);
        mesh.Surface = Surfaces.TeamLight;
        mesh.Quad(At(left, Bottom - 0.12f), At(right, Bottom - 0.12f), At(right, Bottom - 0.04f), At(left, Bottom - 0.04f));

        // The screen lies a little before the wall and leaves a rim around it.
        const float Before = 1.012f;
        Vector3 rim = Vector3.Normalize(right - left) * RimWidth;
        boards.Glow = 1;
        boards.Speed = 0;
        // Corners go bottom left, bottom right, top right, top left. Before scales them away from
        // the middle, about 4 centimetres at 3.5 metres, so that wall and screen don't lie in the
        // same plane; heights are added afterwards and aren't scaled.
        boards.Add(
            At((left + rim) * Before, Bottom + RimWidth),
            At((right - rim) * Before, Bottom + RimWidth),
            At((right * wider - rim) * Before, Top - RimWidth),
            At((left * wider + rim) * Before, Top - RimWidth),
            picture);
    }

    /// <returns>Where in the running picture the next side begins.</returns>
    private static float AddRing(MeshBuilder mesh, BoardBuilder boards, Vector3 left, Vector3 right, float walked)
    {
        mesh.Surface = Surfaces.Black;
        mesh.Triangle(At(left, RingBottom), At(right, RingBottom), At(Vector3.Zero, RingBottom));
        mesh.Surface = Surfaces.DarkMetal;
        mesh.Quad(At(left, RingTop), At(right, RingTop), At(right, Bottom), At(left, Bottom));
        // Length along the ring becomes a share of the running picture, which is RibbonLength
        // times as long as the ring is high. The first side, 4.8 * 0.8 = 3.84 metres, takes 3.84 /
        // (0.8 * 23.27), about 0.206, and the next begins there, so the text runs on around the
        // corner.
        float end = walked + Vector3.Distance(left, right) / ((RingTop - RingBottom) * DressPicture.RibbonLength);
        boards.Speed = SignsBuilder.RibbonSpeed;
        boards.Add(
            At(left, RingBottom), At(right, RingBottom), At(right, RingTop), At(left, RingTop), DressPicture.Ribbon with { Left = walked, Right = end });
        return end;
    }

    /// <summary>The emblem, for those who sit on the floor.</summary>
    private static void AddUnderside(BoardBuilder boards)
    {
        // Three centimetres below the ring's black underside, which would otherwise lie in the
        // same plane. With 1.7 metres to each side the square still fits within the ring's cut
        // corners.
        Vector3 center = Vector3.UnitY * (RingBottom - 0.03f);
        Vector3 x = Vector3.UnitX * EmblemSize / 2;
        Vector3 z = Vector3.UnitZ * EmblemSize / 2;
        // The ring left its running speed behind, and the emblem must stand still.
        boards.Speed = 0;
        // The same order of corners as for the screens, so the picture's lower edge lies toward
        // positive x and it reads correctly from below.
        boards.Add(center + x - z, center + x + z, center - x + z, center - x - z, DressPicture.Emblem);
    }

    private static Vector3 At(Vector3 point, float height) => point + Vector3.UnitY * height;
}
