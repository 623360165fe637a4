using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A city as a travel poster shows it: what it is known for, in its landscape and light.</summary>
/// <param name="Land">Behind the sight, in the same light.</param>
/// <param name="Sight">A signpost for a city that has no picture.</param>
public sealed record PosterPicture(ScenePicture Land, ScenePicture Sight) : Picture
{
    private static readonly Lazy<Plan> Views = new(() => ArtFile.Read<Plan>("views"));

    public override Size Frame => Land.Frame;

    public static PosterPicture Of(string city, SportsTeam? team)
    {
        View view = Views.Value.Cities.GetValueOrDefault(city) ?? new View(
            "view.unknown",
            $"view.{KeyedChoice.Favorite(city, "land", Views.Value.Lands)}",
            KeyedChoice.Favorite(city, "country", ["dusk", "day", "autumn", "spring"]));
        ScenePicture land = ScenePicture.Of(view.Land, team) with { Country = view.Country };
        return new PosterPicture(land, land with { Name = view.Picture });
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, Land, 0, 0);
        DrawPart(canvas, pixels, Sight, 0, 0);
    }

    /// <param name="Lands">Behind cities without a picture, one of these.</param>
    private sealed record Plan(string[] Lands, Dictionary<string, View> Cities);

    private sealed record View(string Picture, string Land, string Country);
}
