using System.Collections.Concurrent;
using System.Text.Json;

namespace Vexa.Desktop.Art;

/// <summary>
/// A face that the player has put together, as an avatar text. He keeps it in whatever jersey and at whatever age, which a finished picture
/// would not.
/// </summary>
internal static class FaceText
{
    private const string Prefix = "face/";

    private static readonly ConcurrentDictionary<string, Face?> Known = new();

    public static string Write(Face face) => Prefix + JsonSerializer.Serialize(face);

    /// <summary>Nothing when the text tells of no face, or of one with parts that nobody has drawn: it may come from another computer.</summary>
    public static Face? Read(string text) => text.StartsWith(Prefix, StringComparison.Ordinal) ? Known.GetOrAdd(text, Parse) : null;

    private static Face? Parse(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<Face>(text[Prefix.Length..]) is { } face && IsDrawn(face, PortraitArt.Instance) ? face : null;
        }
        catch (JsonException exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }

    private static bool IsDrawn(Face face, PortraitArt art) =>
        face.Skin >= 0 && face.Skin < art.Skins.Length
        && art.Heads.ContainsKey(face.Head ?? "")
        && art.Noses.ContainsKey(face.Nose ?? "")
        && art.Eyes.ContainsKey(face.Eyes ?? "")
        && art.EyeColors.ContainsKey(face.EyeColor ?? "")
        && art.Brows.ContainsKey(face.Brows ?? "")
        && art.Mouths.ContainsKey(face.Mouth ?? "")
        && art.Hair.ContainsKey(face.Hair ?? "")
        && art.HairColors.ContainsKey(face.HairColor ?? "")
        && (face.Beard is null || art.Beards.ContainsKey(face.Beard))
        && (face.Glasses is null || art.Glasses.ContainsKey(face.Glasses))
        && (face.Hat is null || art.Hats.ContainsKey(face.Hat));
}
