using System.Numerics;
using System.Runtime.InteropServices;

namespace Vexa.Desktop.Arena;

/// <summary>Four small numbers in the space of one.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
internal readonly record struct Bytes4(byte X, byte Y, byte Z, byte W)
{
    /// <summary>Numbers from 0 to 1.</summary>
    public static Bytes4 Of(float x, float y, float z, float w) => new(ToByte(x), ToByte(y), ToByte(z), ToByte(w));

    public static Bytes4 Of(Vector4 numbers) => Of(numbers.X, numbers.Y, numbers.Z, numbers.W);

    /// <summary>A direction, each axis from -1 to 1.</summary>
    public static Bytes4 Of(Vector3 direction) => Of(direction.X * 0.5f + 0.5f, direction.Y * 0.5f + 0.5f, direction.Z * 0.5f + 0.5f, 0);

    public Vector4 ToNumbers() => new Vector4(X, Y, Z, W) / 255;

    private static byte ToByte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
