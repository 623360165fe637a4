using System.Text.Json;

namespace Vexa.Game.Core;

/// <summary>
/// How much a career's file may hold. At the end of a season, when all its box scores are in it, that is 28 megabytes and 163,000 objects, after
/// twenty years hardly more; a stranger's file that holds far more would fill the memory, and is refused before anything is built from it.
/// </summary>
internal static class CareerFileLimits
{
    /// <summary>Of all extra records together. After a year they have 0.1 megabytes, after twenty 1.2.</summary>
    public const int MostBytesOfRecords = 8 << 20;

    private const int MostBytesOfDefaults = 16 << 20;
    private const long MostBytesWithoutPictures = 48 << 20;
    private const int MostObjects = 250_000;
    private const int MostArrays = 1_000_000;

    /// <summary>Pictures are written as text, which takes a third more.</summary>
    private const long MostBytes = MostBytesWithoutPictures + (CareerPictures.MostBytes / 3 * 4) + (1 << 20);

    /// <summary>For the extra records of one file. An older game's lack a few members.</summary>
    public static DefaultsAllowance AllowDefaults() => new(MostBytesOfDefaults);

    /// <exception cref="InvalidDataException">Before memory is taken for the file.</exception>
    public static void CheckLength(long length) => Expect(length <= MostBytes);

    /// <exception cref="InvalidDataException">The text is no JSON, or more of it than a career has.</exception>
    public static void Check(ReadOnlySpan<byte> json)
    {
        Utf8JsonReader reader = new(json, new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, MaxDepth = JsonConverter.MostDepth });
        long pictures = 0;
        long picturesStart = -1;
        int objects = 0;
        int arrays = 0;
        while (Read(ref reader))
        {
            objects += reader.TokenType == JsonTokenType.StartObject ? 1 : 0;
            arrays += reader.TokenType == JsonTokenType.StartArray ? 1 : 0;
            Expect(objects <= MostObjects && arrays <= MostArrays);
            if (reader.CurrentDepth != 1)
            {
                continue;
            }

            if (reader.TokenType == JsonTokenType.PropertyName)
            {
                picturesStart = reader.ValueTextEquals(nameof(GameSave.Pictures)) ? reader.BytesConsumed : -1;
            }
            else if (reader.TokenType == JsonTokenType.EndObject && picturesStart >= 0)
            {
                pictures += reader.BytesConsumed - picturesStart;
            }
        }

        Expect(json.Length - pictures <= MostBytesWithoutPictures);
    }

    private static bool Read(ref Utf8JsonReader reader)
    {
        try
        {
            return reader.Read();
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException("The file is no exported career.", exception);
        }
    }

    private static void Expect(bool isWithin)
    {
        if (!isWithin)
        {
            throw new InvalidDataException("The file holds more than any career.");
        }
    }
}
