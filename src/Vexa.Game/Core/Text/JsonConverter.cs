using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vexa.Game.Core;

/// <summary>The one way in which the game turns objects into JSON text and back: data assets, exports, copies and the web API.</summary>
public static class JsonConverter
{
    internal const int MostDepth = 256;

    private static readonly JsonSerializerOptions Settings = new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        MaxDepth = MostDepth,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { FillPrivateSetters, CreateWithoutArguments, KeepSavedNames, FindInEitherCase } },
        Converters = { new SportsPlayerConverter(), new EnumNamesConverter() },
    };

    /// <summary>In the game's own files a name that no record knows is a slip, not a newer version.</summary>
    private static readonly JsonSerializerOptions FileSettings = new(Settings) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    public static string ToJson<T>(T target) => JsonSerializer.Serialize(target, Settings);

    public static void ToJson<T>(T target, Stream stream) => JsonSerializer.Serialize(stream, target, Settings);

    /// <summary>Line breaks are no part of any text: those inside a string are written as "\n".</summary>
    public static T? FromJson<T>(string json) => Read<T>(json, Settings);

    /// <summary>Reads what somebody has written by hand: a slip is told with its line.</summary>
    public static T? FromHandwritten<T>(string json) => JsonSerializer.Deserialize<T>(json, Settings);

    /// <summary>Reads the data asset at a path such as "Data/teams". A missing or malformed file fails with its name.</summary>
    public static T FromResFile<T>(string path)
    {
        try
        {
            return Read<T>(LoadResourceTextfile(path), FileSettings) ?? throw new JsonException("The file holds no value.");
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"The data file \"{path}.json\" can't be read: {exception.Message}", exception);
        }
    }

    public static string LoadResourceTextfile(string path) => File.ReadAllText(GameAssets.GetFilePath(path + ".json"));

    private static T? Read<T>(string json, JsonSerializerOptions settings) =>
        JsonSerializer.Deserialize<T>(json.Replace("\r", "", StringComparison.Ordinal).Replace("\n", "", StringComparison.Ordinal), settings);

    private static void FillPrivateSetters(JsonTypeInfo type)
    {
        foreach (JsonPropertyInfo member in type.Properties)
        {
            if (member.Set is null && member.AttributeProvider is PropertyInfo property
                && property.DeclaringType?.GetProperty(property.Name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, null, property.PropertyType, [], null)?.GetSetMethod(true) is { } setter)
            {
                member.Set = (target, value) => setter.Invoke(target, [value]);
            }
        }
    }

    private static void CreateWithoutArguments(JsonTypeInfo type)
    {
        if (type is { Kind: JsonTypeInfoKind.Object, CreateObject: null, Type.IsAbstract: false }
            && type.Type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is { } constructor)
        {
            type.CreateObject = () => constructor.Invoke(null);
        }
    }

    private static void KeepSavedNames(JsonTypeInfo type)
    {
        foreach (JsonPropertyInfo member in type.Properties)
        {
            if (member.AttributeProvider is MemberInfo declared && declared.IsDefined(typeof(SavedNameAttribute), inherit: false))
            {
                member.Name = SavedNameAttribute.Of(declared);
            }
        }
    }

    /// <summary>Each member is also found under the name that it has with the other first letter, "age" for "Age", and written under its own.</summary>
    private static void FindInEitherCase(JsonTypeInfo type)
    {
        // What a constructor asks for can have one name only.
        HashSet<string> names = [.. type.Properties.Select(member => member.Name)];
        foreach (JsonPropertyInfo member in type.Properties.Where(member => member.Set is not null && (type.CreateObject is not null || member.AssociatedParameter is null)).ToList())
        {
            string name = SavedNameAttribute.InOtherCase(member.Name);
            if (names.Add(name))
            {
                JsonPropertyInfo alias = type.CreateJsonPropertyInfo(member.PropertyType, name);
                (alias.Set, alias.CustomConverter, alias.NumberHandling) = (member.Set, member.CustomConverter, member.NumberHandling);
                type.Properties.Add(alias);
            }
        }
    }

    /// <summary>A value declared as the abstract player is read as a basketball player, and written as what it is.</summary>
    private sealed class SportsPlayerConverter : JsonConverter<SportsPlayer>
    {
        public override SportsPlayer? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<BasketballPlayer>(ref reader, options);

        public override void Write(Utf8JsonWriter writer, SportsPlayer value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, value, value.GetType(), options);
    }
}
