/*
 * Turns a JSON file of the art folder into an object of the wanted type, with converters that read
 * path texts as SKPath and colour texts as Color. Bad content throws while loading, so no
 * half-read art reaches the pictures.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Reads the shapes and colours of the game's pictures, kept in "Art/" beside the other assets.</summary>
internal static class ArtFile
{
    /// <summary>
    /// The naming policy maps property names only, such as Band to "band"; the keys of dictionaries
    /// stay as they are written.
    /// </summary>
    private static readonly JsonSerializerOptions Settings = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Converters = { new ShapeConverter(), new ColorConverter() },
    };

    public static T Read<T>(string name)
    {
        using FileStream file = File.OpenRead(GameAssets.GetFilePath($"Art/{name}.json"));
        // Deserialize gives null only for the JSON value null; a file without any content already
        // throws there.
        return JsonSerializer.Deserialize<T>(file, Settings) ?? throw new InvalidDataException($"The art file \"{name}\" is empty.");
    }

    /// <summary>A shape is written as the path text of SVG.</summary>
    private sealed class ShapeConverter : JsonConverter<SKPath>
    {
        /// <summary>
        /// A JSON null doesn't get here, as the serializer sets it by itself; so shapes that may be
        /// missing stay null.
        /// </summary>
        public override SKPath Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            SKPath.ParseSvgPathData(reader.GetString()) ?? throw new JsonException("A shape can't be read.");

        public override void Write(Utf8JsonWriter writer, SKPath value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToSvgPathData());
    }

    private sealed class ColorConverter : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            Color.Parse(reader.GetString() ?? "");

        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString());
    }
}
