using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>
/// The drawn places and things of the game. "trade.beam" stands in "Art/Scenes/trade.json", and each such file is read when one of its
/// pictures is first drawn. A layer's colour is written out or names a role, which may lead to another role.
/// </summary>
internal sealed class SceneArt
{
    private static readonly Dictionary<string, Dictionary<string, Drawing>> Files = [];
    private static readonly Lazy<SceneArt> Single = new(() => ArtFile.Read<SceneArt>("Scenes/colors"));

    public static SceneArt Instance => Single.Value;

    public required Dictionary<string, string> Night { get; init; }

    /// <summary>The roles that differ in light mode.</summary>
    public required Dictionary<string, string> Day { get; init; }

    /// <summary>The roles that differ where the sky is above them.</summary>
    public required Sky Outdoors { get; init; }

    /// <summary>The roles that make one landscape another country.</summary>
    public required Dictionary<string, Dictionary<string, string>> Countries { get; init; }

    public static Drawing Get(string name) => GetFile(name[..name.IndexOf('.')])[name];

    /// <summary>Asked for names that may come from anywhere.</summary>
    public static bool Has(string name) =>
        name.Split('.') is [{ Length: > 0 } file, _, ..]
        && file.All(char.IsAsciiLetterLower)
        && File.Exists(GameAssets.GetFilePath($"Art/Scenes/{file}.json"))
        && file != "colors"
        && GetFile(file).ContainsKey(name);

    private static Dictionary<string, Drawing> GetFile(string file)
    {
        lock (Files)
        {
            if (!Files.TryGetValue(file, out Dictionary<string, Drawing>? drawings))
            {
                Files[file] = drawings = ArtFile.Read<Dictionary<string, Drawing>>($"Scenes/{file}");
            }

            return drawings;
        }
    }

    /// <summary>The colour that a role or a written colour stands for.</summary>
    public Color GetColor(string color, ScenePicture scene) => color switch
    {
        _ when color.StartsWith('#') => Color.Parse(color),
        "first" => scene.First,
        "second" => scene.Second,
        "ball" => scene.Ball ?? Tones.Ball(scene.First, scene.Second),
        "wall" => Tones.Wall(scene.First),
        "clothes" => scene.Clothes ?? scene.First,
        "skin" when scene.Skin is { } skin => skin,
        "hair" when scene.Hair is { } hair => hair,
        _ when scene.Shoe?.Find(color) is { } part => part,
        _ when scene.Country is { } country && Countries[country].TryGetValue(color, out string? abroad) => GetColor(abroad, scene),
        _ when scene.IsOutdoors && (scene.IsDay ? Outdoors.Day : Outdoors.Night).TryGetValue(color, out string? outdoors) => GetColor(outdoors, scene),
        _ when scene.IsDay && Day.TryGetValue(color, out string? day) => GetColor(day, scene),
        _ => GetColor(Night[color], scene),
    };

    public sealed record Sky(Dictionary<string, string> Night, Dictionary<string, string> Day);

    /// <summary>One picture: where its frame lies, and its shapes from back to front.</summary>
    public sealed record Drawing(float[] ViewBox, Layer[] Layers);

    /// <param name="Shade">How much nearer to black the colour lies, or to white below zero.</param>
    /// <param name="Width">Of the line.</param>
    /// <param name="Piece">Where something can be taken apart, the piece that the layer belongs to.</param>
    public sealed record Layer(SKPath Path, string? Fill, string? Stroke, double Width, double Shade = 0, double? Opacity = null, string? Piece = null);
}
