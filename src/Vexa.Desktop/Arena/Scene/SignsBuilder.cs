/*
 * Hangs the team's pictures in the arena: a moving, glowing ribbon along the edge of the upper
 * tier, and two rows of still flags with their rods. Pictures go to the BoardBuilder, rods to the
 * MeshBuilder. Glow and Speed stay set on the shared BoardBuilder, so each method sets both before
 * it adds boards.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Where the team shows itself: a board around the stands and flags under the roof.</summary>
internal static class SignsBuilder
{
    public const float RibbonSpeed = 0.35f;

    private const float FlagX = 30;
    private const float FlagTop = 24.6f;
    private const float FlagHeight = 3.4f;
    private const float FlagHalfWidth = 1.05f;
    private const float FlagStep = 3.6f;
    private const int FlagsBesideMiddle = 3;

    public static void Build(MeshBuilder mesh, BoardBuilder boards)
    {
        AddRibbon(boards);
        AddFlags(mesh, boards);
    }

    /// <summary>A board that runs around the whole bowl, above what screens write over the arena.</summary>
    private static void AddRibbon(BoardBuilder boards)
    {
        const float Bottom = 12.5f;
        const float Top = 13.3f;
        // Slightly in front of the tier's edge wall, so that the two do not share a plane.
        float distance = Tier.Upper.Start - 0.08f;
        boards.Glow = 1;
        boards.Speed = RibbonSpeed;
        // The length of one picture at this height. It is then fitted to a whole number of
        // repeats: 200 around with a length of 12 gives 16.67, so 17 repeats of 11.76. The way
        // around must be more than half a length, or the count rounds to zero.
        float length = (Top - Bottom) * DressPicture.RibbonLength;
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
            // Left takes up the Right of the piece before, so the picture runs on without a break
            // and counts past 1 with each repeat.
            PicturePlace place = DressPicture.Ribbon with { Left = walked / length, Right = end / length };
            boards.Add(one.At(distance, Bottom), next.At(distance, Bottom), next.At(distance, Top), one.At(distance, Top), place);
            walked = end;
        }
    }

    private static void AddFlags(MeshBuilder mesh, BoardBuilder boards)
    {
        boards.Glow = 0;
        boards.Speed = 0;
        mesh.Surface = Surfaces.Metal;
        mesh.Shade = 0.7f;
        for (int end = -1; end <= 1; end += 2)
        {
            for (int i = -FlagsBesideMiddle; i <= FlagsBesideMiddle; i++)
            {
                Vector3 top = new(FlagX * end, FlagTop, i * FlagStep);
                Vector3 bottom = top - Vector3.UnitY * FlagHeight;
                // Multiplying by end swaps left and right at one end, so that both rows read
                // correctly from the middle of the arena.
                Vector3 half = Vector3.UnitZ * FlagHalfWidth * end;
                boards.Add(bottom - half, bottom + half, top + half, top - half, DressPicture.Flag);
                mesh.Bar(top - half, top + half, 0.04f, 4);
            }
        }
    }
}
