/*
 * Builds the boards that lie on the floor: one that reaches half a metre past the bowl's half
 * length and width, and the painted signs of FloorSign.All.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>The floor, and what lies on it.</summary>
internal static class FloorBuilder
{
    public static BoardVertex[] Build()
    {
        BoardBuilder floor = new();
        float x = Bowl.HalfLength + 0.5f;
        float z = Bowl.HalfWidth + 0.5f;
        floor.Add(new Vector3(-x, 0, z), new Vector3(x, 0, z), new Vector3(x, 0, -z), new Vector3(-x, 0, -z), DressPicture.Empty);
        return floor.ToArray();
    }

    public static BoardVertex[] BuildSigns()
    {
        BoardBuilder signs = new();
        foreach (FloorSign sign in FloorSign.All)
        {
            Vector3 x = sign.Right * sign.Width / 2;
            // Up on the sign points away from its reader: Right = Z gives up = X.
            Vector3 y = Vector3.Cross(Vector3.UnitY, sign.Right) * sign.Height / 2;
            signs.Add(sign.Center - x - y, sign.Center + x - y, sign.Center + x + y, sign.Center - x + y, sign.Picture);
        }

        return signs.ToArray();
    }
}
