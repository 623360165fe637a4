using System.Buffers.Binary;

namespace Vexa.Game.Core;

/// <summary>The pictures that a player brought along, portraits and logos, as they travel in a career's file.</summary>
public static class CareerPictures
{
    /// <summary>In pixels. Whatever comes from the web is shrunk to it, so a file brings nothing larger.</summary>
    public const int LargestSide = 512;

    /// <summary>All of a career together. Those that don't fit stay behind, and come from the web again.</summary>
    internal const int MostBytes = 64 << 20;

    private const string Extension = ".png";
    private const string PortraitsFolder = "Avatars";
    private const string LogosFolder = "CustomLogos";
    private const int HeaderLength = 24;

    private static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];

    internal static Dictionary<string, byte[]> Read(DataContainer container, BasketballSeason season)
    {
        IEnumerable<string> portraits = container.GetPlayerAvatars().Keys.Select(playerId => $"{PortraitsFolder}/avatar_{playerId}{Extension}");
        IEnumerable<string> logos = season.ListTeams.Select(team => $"{LogosFolder}/{team.CustomLogoUrl}{Extension}");
        Dictionary<string, byte[]> pictures = [];
        long room = MostBytes;
        foreach (string name in logos.Concat(portraits).Distinct().Where(name => IsName(name) && File.Exists(SaveManager.BaseSavePath + name)))
        {
            byte[] content = File.ReadAllBytes(SaveManager.BaseSavePath + name);
            if (content.Length <= room && IsSmall(content))
            {
                pictures[name] = content;
                room -= content.Length;
            }
        }

        return pictures;
    }

    /// <summary>What is wrong with them, if anything is.</summary>
    internal static string? FindFault(IReadOnlyDictionary<string, byte[]> pictures)
    {
        foreach ((string name, byte[] content) in pictures)
        {
            if (!IsName(name))
            {
                return $"\"{name}\" is no picture's name";
            }

            if (!IsSmall(content))
            {
                return $"\"{name}\" is no picture, or one that is too large";
            }
        }

        return null;
    }

    /// <summary>A picture that is there already may be a newer one.</summary>
    internal static void Keep(GameSave save)
    {
        foreach ((string name, byte[] content) in save.Pictures)
        {
            string path = SaveManager.BaseSavePath + name;
            if (!File.Exists(path))
            {
                SaveFiles.Write(path, content);
            }
        }
    }

    /// <summary>Nothing from a file may lead anywhere but to the pictures.</summary>
    private static bool IsName(string name) =>
        name.Split('/') is [PortraitsFolder or LogosFolder, var file]
        && file.EndsWith(Extension, StringComparison.Ordinal)
        && SaveFiles.IsName(file[..^Extension.Length]);

    /// <summary>A few packed bytes may unfold to gigabytes, so the size is read where a PNG tells it, before anything unpacks it.</summary>
    private static bool IsSmall(ReadOnlySpan<byte> content) =>
        content.Length > HeaderLength
        && content.StartsWith(Signature)
        && BinaryPrimitives.ReadUInt32BigEndian(content[16..]) is > 0 and <= LargestSide
        && BinaryPrimitives.ReadUInt32BigEndian(content[20..]) is > 0 and <= LargestSide;
}
