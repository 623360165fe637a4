/*
 * Stores a colour as a JSON string of "#" and six hex digits, so alpha isn't written and a colour
 * read back is opaque.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vexa.Game.Core;

internal sealed class GameColorJsonConverter : JsonConverter<GameColor>
{
    public override GameColor Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        string? code = reader.GetString();
        // FromHex takes six digits only, so a short code such as "#FFF" throws too.
        return GameColor.FromHex(code) ?? throw new JsonException($"\"{code}\" is no colour.");
    }

    public override void Write(Utf8JsonWriter writer, GameColor value, JsonSerializerOptions options) => writer.WriteStringValue("#" + value.ToHexRgb());
}
