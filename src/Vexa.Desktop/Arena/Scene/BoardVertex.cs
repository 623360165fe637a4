using System.Numerics;
using System.Runtime.InteropServices;

namespace Vexa.Desktop.Arena;

/// <summary>A corner of a surface that shows a piece of the team's <see cref="DressPicture"/>.</summary>
/// <param name="Place">In the picture, from 0 to 1.</param>
/// <param name="Glow">How much the surface shines by itself, then how fast the picture runs along it.</param>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly record struct BoardVertex(Vector3 Position, Vector2 Place, Bytes4 Glow);
