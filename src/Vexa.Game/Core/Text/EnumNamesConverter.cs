/*
 * Serves all enum types through one factory: CreateConverter closes the nested Converter over the
 * enum at hand, and that handles both values and dictionary keys. Values are written as numbers,
 * but keys as names.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vexa.Game.Core;

/// <summary>Writes enumerations as numbers, and reads them as numbers or by name, so that data files can be read by people.</summary>
internal sealed class EnumNamesConverter : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) => typeToConvert.IsEnum;

    public override System.Text.Json.Serialization.JsonConverter? CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (System.Text.Json.Serialization.JsonConverter?)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(typeToConvert));

    private sealed class Converter<T> : JsonConverter<T> where T : struct, Enum
    {
        /// <summary>
        /// Enum.ToObject doesn't check that the number has a name, so an undefined one is read
        /// without an error.
        /// </summary>
        public override T Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.String ? Parse(reader.GetString()) : (T)Enum.ToObject(typeof(T), reader.GetInt32());

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteNumberValue(Convert.ToInt32(value));

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => Parse(reader.GetString());

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WritePropertyName(value.ToString());

        /// <summary>
        /// Names must match in case. TryParse also takes digits, so a key written as "7" for a
        /// value without a name can be read back.
        /// </summary>
        private static T Parse(string? text) =>
            Enum.TryParse(text, out T value) ? value : throw new JsonException($"\"{text}\" is no {typeof(T).Name}.");
    }
}
