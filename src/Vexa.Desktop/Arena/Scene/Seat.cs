using System.Numerics;
using System.Runtime.InteropServices;

namespace Vexa.Desktop.Arena;

/// <summary>Somebody in the crowd, or an empty chair.</summary>
/// <param name="Place">Where the feet are.</param>
/// <param name="Look">The direction in which he looks along the floor, which of the figures in <see cref="CrowdPicture"/> he is, and how lively.</param>
/// <param name="Shirt">The colour, then how much of the team's colour he wears in its place.</param>
/// <param name="Light">What reaches him of the lamps in the evening and by day, of the court's shine, and of the light under the roof.</param>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly record struct Seat(Vector3 Place, Bytes4 Look, Bytes4 Shirt, Bytes4 Skin, Bytes4 Hair, Bytes4 Light);
