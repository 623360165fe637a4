using System.Numerics;
using System.Runtime.InteropServices;

namespace Vexa.Desktop.Arena;

/// <summary>A corner of the building, as the graphics chip reads it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly record struct ArenaVertex(Vector3 Position, Bytes4 Normal, Bytes4 Color, Bytes4 Surface);
