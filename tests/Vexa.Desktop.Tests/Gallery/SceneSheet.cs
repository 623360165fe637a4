using System.Text.Json;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Every drawn place and thing, in the colours of three clubs.</summary>
public sealed class SceneSheet() : ArtSheet(Names.Chunk(12).Select((names, i) => Row(names.Select(name => Draw(name, i)), 150)))
{
    private static readonly string[] Names =
    [
        .. Directory.GetFiles(GameAssets.GetFilePath("Art/Scenes"))
            .Where(file => Path.GetFileName(file) != "colors.json")
            .Order(StringComparer.Ordinal)
            .SelectMany(file => JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(file))!.Keys),
    ];

    private static ScenePicture Draw(string name, int row)
    {
        ScenePicture scene = new(name, Clubs[row * 3 % Clubs.Length].Emblem.First, Clubs[row * 3 % Clubs.Length].Emblem.Second) { IsDay = row % 2 == 1 };
        // The sea takes its sky from a country, too.
        return name.StartsWith("sea.", StringComparison.Ordinal) ? scene with { Country = "day" } : scene;
    }
}
