using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A drawn place or thing in a team's colours, by its name: "club.office", "trade.pan", "cover.ground".</summary>
public sealed record ScenePicture(string Name, Color First, Color Second) : Picture
{
    private static readonly Color Shadow = Color.FromRgb(0x0A, 0x0C, 0x12);

    private readonly string? country;

    /// <summary>Skies and what windows show are lighter then.</summary>
    public bool IsDay { get; init; }

    /// <summary>Part of the place around the arena, where night and day reach the ground, too.</summary>
    public bool IsOutdoors { get; init; }

    /// <summary>Where a landscape lies; the light of day or dusk unless an expedition says so.</summary>
    public string? Country { get => country ?? (IsLandscape ? IsDay ? "day" : "dusk" : null); init => country = value; }

    /// <summary>Of its basketballs, if not what suits the team's colours.</summary>
    public Color? Ball { get; init; }

    /// <summary>What the people in it wear, if not the first colour.</summary>
    public Color? Clothes { get; init; }

    public Color? Skin { get; init; }

    public Color? Hair { get; init; }

    public ShoeColors? Shoe { get; init; }

    private bool IsLandscape => Name.StartsWith("land.", StringComparison.Ordinal) || Name.StartsWith("view.", StringComparison.Ordinal);

    public override Size Frame => SceneArt.Get(Name).ViewBox is [_, _, var width, var height] ? new Size(width, height) : default;

    /// <summary>The scene in the colours of a team.</summary>
    public static ScenePicture Of(string name, SportsTeam? team, bool isDay = false) =>
        team is null
            ? new ScenePicture(name, Look.HouseColor, Tones.Paper) { IsDay = isDay }
            : new ScenePicture(name, TeamUiUtils.GetTeamColor(team), TeamUiUtils.GetDesign(team).Second) { IsDay = isDay };

    public override void Draw(SKCanvas canvas, double pixels)
    {
        SceneArt.Drawing drawing = SceneArt.Get(Name);
        canvas.Translate(-drawing.ViewBox[0], -drawing.ViewBox[1]);
        DrawLayers(canvas, drawing.Layers);
    }

    /// <summary>The same colours, but for those that a thing of the place brings along.</summary>
    internal ScenePicture Dress(PlaceThing thing)
    {
        return thing.Roles is not { } roles ? this : this with { First = Find("first") ?? First, Clothes = Find("clothes"), Skin = Find("skin") };

        Color? Find(string role) => roles.TryGetValue(role, out string? color) ? SceneArt.Instance.GetColor(color, this) : null;
    }

    internal void DrawLayers(SKCanvas canvas, IEnumerable<SceneArt.Layer> layers)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        foreach (SceneArt.Layer layer in layers)
        {
            if (layer.Fill is { } fill)
            {
                Color color = Shade(SceneArt.Instance.GetColor(fill, this), layer.Shade);
                ink.Fill(layer.Path, color, layer.Opacity ?? 1);
                if (layer.Opacity is null)
                {
                    // Closes the seams between shapes that touch.
                    ink.Line(layer.Path, color, 0.5);
                }
            }

            if (layer.Stroke is { } stroke)
            {
                ink.Line(layer.Path, Shade(SceneArt.Instance.GetColor(stroke, this), layer.Shade), layer.Width, layer.Opacity ?? 1);
            }
        }
    }

    private static Color Shade(Color color, double shade) => shade switch
    {
        > 0 => Tones.Mix(color, Shadow, shade),
        < 0 => Tones.Mix(color, Colors.White, -shade),
        _ => color,
    };
}
