using System.Buffers.Binary;
using System.Numerics;

namespace Vexa.Game.Core;

/// <summary>
/// The world's generator of uniform numbers (xoshiro256**). With a seed, every draw and every id repeats.
/// It takes no lock: one flow of calls draws at a time.
/// </summary>
public sealed class RandomSource
{
    private const double DoubleUnit = 1.0 / (1UL << 53);

    private ulong s0, s1, s2, s3;

    public RandomSource(ulong? seed = null)
    {
        IsSeeded = seed.HasValue;
        Start(seed ?? (ulong)Environment.TickCount64 ^ (ulong)DateTime.UtcNow.Ticks);
    }

    public bool IsSeeded { get; }

    /// <summary>A uniform number of at least 0 and below 1.</summary>
    public double NextDouble() => (NextBits() >> 11) * DoubleUnit;

    /// <summary>A random version-4 GUID, drawn from the seed when there is one.</summary>
    public Guid NextGuid()
    {
        if (!IsSeeded)
        {
            return Guid.NewGuid();
        }

        Span<byte> bytes = stackalloc byte[16];
        BinaryPrimitives.WriteUInt64BigEndian(bytes, NextBits());
        BinaryPrimitives.WriteUInt64BigEndian(bytes[8..], NextBits());
        bytes[6] = (byte)(bytes[6] & 0x0F | 0x40);
        bytes[8] = (byte)(bytes[8] & 0x3F | 0x80);
        return new Guid(bytes, bigEndian: true);
    }

    /// <summary>However much is drawn inside, it is one draw for all that follows.</summary>
    public T DrawApart<T>(Func<T> draw) => DrawFrom(NextBits(), draw);

    /// <summary>The same key draws the same every time, also after a restart, and nothing that follows notices.</summary>
    public T DrawFor<T>(string key, Func<T> draw)
    {
        ulong hash = 0xCBF29CE484222325;
        foreach (char letter in key)
        {
            hash = (hash ^ letter) * 0x100000001B3;
        }

        return DrawFrom(hash, draw);
    }

    /// <summary>The same seed draws the same every time, and nothing that follows notices.</summary>
    private T DrawFrom<T>(ulong seed, Func<T> draw)
    {
        (ulong, ulong, ulong, ulong) state = (s0, s1, s2, s3);
        Start(seed);
        try
        {
            return draw();
        }
        finally
        {
            (s0, s1, s2, s3) = state;
        }
    }

    private void Start(ulong seed)
    {
        s0 = Mix(ref seed);
        s1 = Mix(ref seed);
        s2 = Mix(ref seed);
        s3 = Mix(ref seed);
    }

    private ulong NextBits()
    {
        ulong result = BitOperations.RotateLeft(s1 * 5, 7) * 9;
        ulong t = s1 << 17;
        s2 ^= s0;
        s3 ^= s1;
        s1 ^= s2;
        s0 ^= s3;
        s2 ^= t;
        s3 = BitOperations.RotateLeft(s3, 45);
        return result;
    }

    private static ulong Mix(ref ulong state)
    {
        ulong z = state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
