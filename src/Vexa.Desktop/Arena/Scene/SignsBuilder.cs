using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Where the team shows itself: boards around the stands, the cube over the court, flags under the roof.</summary>
internal static class SignsBuilder
{
    private const float CubeBottom = 11.6f;
    private const float CubeHeight = 3.5f;
    private const float CubeHalfLength = 3.5f;
    private const float CubeHalfWidth = 2.7f;
    private const float CubeCut = 1.1f;
    private const float Lean = 0.45f;
    private const float SlowRun = 0.35f;

    private static readonly Vector3 Up = Vector3.UnitY;

    public static void Build(MeshBuilder mesh, BoardBuilder boards)
    {
        AddRibbon(boards, -0.02f, 0.12f, 0.82f, 0.55f);
        AddRibbon(boards, Tier.Upper.Start - 0.08f, 12.5f, 13.3f, 1);
        AddCube(mesh, boards);
        AddFlags(mesh, boards);
    }

    /// <summary>A board that runs around the whole bowl.</summary>
    private static void AddRibbon(BoardBuilder boards, float distance, float bottom, float top, float glow)
    {
        boards.Glow = glow;
        boards.Speed = SlowRun;
        float length = (top - bottom) * DressPicture.RibbonLength;
        float around = 0;
        for (int i = 1; i < Bowl.Stations.Count; i++)
        {
            around += Vector3.Distance(Bowl.Stations[i - 1].At(distance), Bowl.Stations[i].At(distance));
        }

        // The picture is stretched a little, so that it closes.
        length = around / MathF.Round(around / length);
        float walked = 0;
        for (int i = 1; i < Bowl.Stations.Count; i++)
        {
            Bowl.Station one = Bowl.Stations[i - 1];
            Bowl.Station next = Bowl.Stations[i];
            float end = walked + Vector3.Distance(one.At(distance), next.At(distance));
            PicturePlace place = DressPicture.Ribbon with { Left = walked / length, Right = end / length };
            boards.Add(one.At(distance, bottom), next.At(distance, bottom), next.At(distance, top), one.At(distance, top), place);
            walked = end;
        }
    }

    /// <summary>Four large screens with cut corners, leaning toward the court, between two rings.</summary>
    private static void AddCube(MeshBuilder mesh, BoardBuilder boards)
    {
        Vector3[] outline = [.. FindOutline()];
        for (int i = 0; i < outline.Length; i++)
        {
            Vector3 from = outline[(i + 1) % outline.Length];
            Vector3 to = outline[i];
            bool isScreen = i % 2 == 0;
            Vector3 bottom = Up * CubeBottom;
            Vector3 top = Up * (CubeBottom + CubeHeight);
            Vector3 wide = new(1 + Lean / CubeHalfLength, 1, 1 + Lean / CubeHalfWidth);
            mesh.Surface = Surfaces.DarkMetal;
            mesh.Shade = 1;
            mesh.Quad(from + bottom, to + bottom, to * wide + top, from * wide + top);
            mesh.Quad(from * wide + top, to * wide + top, to * 0.7f + top + Up * 0.5f, from * 0.7f + top + Up * 0.5f);
            mesh.Surface = Surfaces.TeamLight;
            mesh.Quad(from * 1.01f + bottom - Up * 0.12f, to * 1.01f + bottom - Up * 0.12f, to * 1.01f + bottom - Up * 0.04f, from * 1.01f + bottom - Up * 0.04f);
            boards.Speed = 0;
            boards.Glow = 1;
            Vector3 inset = Vector3.Normalize(to - from) * 0.12f;
            Vector3 out3 = 1.012f * Vector3.One;
            Vector3 lowerLeft = (from + inset) * out3 + bottom + Up * 0.14f;
            Vector3 lowerRight = (to - inset) * out3 + bottom + Up * 0.14f;
            Vector3 upperRight = (to * wide - inset) * out3 + top - Up * 0.14f;
            Vector3 upperLeft = (from * wide + inset) * out3 + top - Up * 0.14f;
            boards.Add(lowerLeft, lowerRight, upperRight, upperLeft, isScreen ? DressPicture.Screen : DressPicture.Flag);
            mesh.Surface = Surfaces.DarkMetal;
            mesh.Triangle(from + bottom, to + bottom, bottom);
            mesh.Bar(from * 0.5f + top + Up * 0.5f, from * 0.5f + Up * RoofBuilder.Height, 0.03f, 3);
        }

        AddCubeRing(mesh, boards, outline, CubeBottom - 1.25f, 0.8f, 0.8f);
    }

    private static void AddCubeRing(MeshBuilder mesh, BoardBuilder boards, Vector3[] outline, float bottom, float height, float scale)
    {
        boards.Speed = SlowRun;
        float walked = 0;
        for (int i = 0; i < outline.Length; i++)
        {
            Vector3 from = outline[^(i + 1)] * scale;
            Vector3 to = outline[^((i + 1) % outline.Length + 1)] * scale;
            float end = walked + Vector3.Distance(from, to) / (height * DressPicture.RibbonLength);
            boards.Add(from + Up * bottom, to + Up * bottom, to + Up * (bottom + height), from + Up * (bottom + height), DressPicture.Ribbon with { Left = walked, Right = end });
            walked = end;
            mesh.Surface = Surfaces.Metal;
            mesh.Triangle(from + Up * bottom, to + Up * bottom, Up * bottom);
            mesh.Surface = Surfaces.DarkMetal;
            mesh.Quad(from + Up * (bottom + height), to + Up * (bottom + height), to + Up * CubeBottom, from + Up * CubeBottom);
        }
    }

    private static IEnumerable<Vector3> FindOutline()
    {
        yield return new Vector3(CubeHalfLength, 0, -CubeHalfWidth + CubeCut);
        yield return new Vector3(CubeHalfLength, 0, CubeHalfWidth - CubeCut);
        yield return new Vector3(CubeHalfLength - CubeCut, 0, CubeHalfWidth);
        yield return new Vector3(-CubeHalfLength + CubeCut, 0, CubeHalfWidth);
        yield return new Vector3(-CubeHalfLength, 0, CubeHalfWidth - CubeCut);
        yield return new Vector3(-CubeHalfLength, 0, -CubeHalfWidth + CubeCut);
        yield return new Vector3(-CubeHalfLength + CubeCut, 0, -CubeHalfWidth);
        yield return new Vector3(CubeHalfLength - CubeCut, 0, -CubeHalfWidth);
    }

    private static void AddFlags(MeshBuilder mesh, BoardBuilder boards)
    {
        boards.Glow = 0;
        boards.Speed = 0;
        for (int end = -1; end <= 1; end += 2)
        {
            for (int i = -3; i <= 3; i++)
            {
                Vector3 top = new(30 * end, 24.6f, i * 3.6f);
                Vector3 half = Vector3.UnitZ * 1.05f * end;
                Vector3 down = Up * 3.4f;
                boards.Add(top - half - down, top + half - down, top + half, top - half, DressPicture.Flag);
                mesh.Surface = Surfaces.Metal;
                mesh.Shade = 0.7f;
                mesh.Bar(top - half * 1.05f, top + half * 1.05f, 0.04f, 4);
            }
        }
    }
}
