using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Vexa.Game.Core;

/// <summary>
/// What stands in a key's file: the stream of its object, then a checksum over stream and key, so that neither a damaged file nor
/// another key's passes for a sound one.
/// Files from before there were checksums end with the stream.
/// </summary>
internal static class SaveContent
{
    /// <summary>No stream ends like this.</summary>
    private const uint Mark = 0x4D555356;

    private const int MarkLength = sizeof(uint);
    private const int ChecksumLength = sizeof(uint) + MarkLength;

    public static byte[] Encode(string key, object target)
    {
        byte[] content = NrbfWriter.Encode(target, SavedTypes.Game, room: ChecksumLength);
        WriteChecksum(key, content);
        return content;
    }

    /// <summary>The same content with a checksum, which it has lacked.</summary>
    public static byte[] AddChecksum(string key, byte[] stream)
    {
        byte[] content = [.. stream, .. new byte[ChecksumLength]];
        WriteChecksum(key, content);
        return content;
    }

    /// <exception cref="InvalidDataException">The content is damaged.</exception>
    public static object Decode(string key, byte[] content, DefaultsAllowance? allowance = null)
    {
        if (!HasChecksum(content))
        {
            return NrbfReader.Decode(content, content.Length, SavedTypes.Game, allowance);
        }

        return IsSumRight(key, content)
            ? NrbfReader.Decode(content, content.Length - ChecksumLength, SavedTypes.Game, allowance)
            : throw new InvalidDataException("The checksum is wrong.");
    }

    /// <summary>Whether the content can be read. Only one without a checksum has to be decoded for the answer.</summary>
    public static bool IsSound(string key, byte[] content, DefaultsAllowance? allowance = null)
    {
        if (HasChecksum(content))
        {
            return IsSumRight(key, content);
        }

        try
        {
            Decode(key, content, allowance);
            return true;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }

    public static bool HasChecksum(ReadOnlySpan<byte> content) =>
        content.Length > ChecksumLength && BinaryPrimitives.ReadUInt32LittleEndian(content[^MarkLength..]) == Mark;

    private static void WriteChecksum(string key, Span<byte> content)
    {
        BinaryPrimitives.WriteUInt32LittleEndian(content[^ChecksumLength..], Sum(key, content[..^ChecksumLength]));
        BinaryPrimitives.WriteUInt32LittleEndian(content[^MarkLength..], Mark);
    }

    private static bool IsSumRight(string key, ReadOnlySpan<byte> content) =>
        BinaryPrimitives.ReadUInt32LittleEndian(content[^ChecksumLength..]) == Sum(key, content[..^ChecksumLength]);

    private static uint Sum(string key, ReadOnlySpan<byte> stream)
    {
        uint sum = uint.MaxValue;
        foreach (char letter in key)
        {
            sum = BitOperations.Crc32C(sum, letter);
        }

        ReadOnlySpan<ulong> words = MemoryMarshal.Cast<byte, ulong>(stream);
        foreach (ulong word in words)
        {
            sum = BitOperations.Crc32C(sum, word);
        }

        foreach (byte rest in stream[(words.Length * sizeof(ulong))..])
        {
            sum = BitOperations.Crc32C(sum, rest);
        }

        return sum;
    }
}
