using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The landscape of an expedition: its camp, the place where it wants to go, and the crew somewhere on the way between them.</summary>
/// <param name="Land">The landscape.</param>
/// <param name="Distance">From 0 in the camp to 1.</param>
/// <param name="IsReturning">They walk back to the camp.</param>
/// <param name="Travelers">Nobody, and no way either, when the crew is at home.</param>
public sealed record JourneyPicture(ScenePicture Land, double Distance, bool IsReturning, int Travelers) : Picture
{
    private const float WayWidth = 5;
    private const float DotsApart = 15;
    private const float PeopleApart = 22;
    private const float PersonScale = 2.4f;

    /// <summary>From the fire over the bridge and up the steps, in the units of the drawing.</summary>
    private static readonly SKPath Way = SKPath.ParseSvgPathData("M322 752Q410 752 452 690Q640 772 846 682Q930 646 1010 636V500");

    public override Size Frame => Land.Frame;

    public static JourneyPicture Of(Expedition? expedition, SportsTeam? team, int travelers)
    {
        ScenePicture land = ScenePicture.Of("land.mountains", team);
        return expedition is null
            ? new JourneyPicture(land, 0, false, 0)
            : new JourneyPicture(land with { Country = FindCountry(expedition) }, expedition.GetDistance(), expedition.IsReturning, expedition.IsDead ? 0 : travelers);
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, Land, 0, 0);
        if (Travelers == 0)
        {
            return;
        }

        using SKPathMeasure measure = new(Way);
        float walked = (float)Distance * measure.Length;
        DrawWay(canvas, measure, walked);
        ScenePicture[] crew =
        [
            new("place.person", Land.First, Land.Second) { Clothes = Land.Second },
            new("place.person", Land.First, Land.Second) { Clothes = Land.First },
            new("place.person", Land.First, Land.Second) { Clothes = Tones.Paper },
        ];
        for (int i = Math.Min(Travelers, crew.Length) - 1; i >= 0; i--)
        {
            SKPoint place = measure.GetPosition(Math.Clamp(walked + (IsReturning ? i : -i) * PeopleApart, 0, measure.Length));
            (double width, double height) = crew[i].Frame;
            DrawPart(canvas, pixels, crew[i], place.X - i * 2 - PersonScale * (float)width / 2, place.Y - PersonScale * ((float)height - 2), PersonScale);
        }
    }

    private static string FindCountry(Expedition expedition) => expedition.Theme == Expedition.ExpeditionTheme.Egypt
        ? "dunes"
        : KeyedChoice.Favorite(expedition.Id, "country", ["dusk", "day", "polar"]);

    /// <summary>What lies behind them is a line, what lies before them is dotted.</summary>
    private void DrawWay(SKCanvas canvas, SKPathMeasure measure, float walked)
    {
        using SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeWidth = WayWidth, StrokeCap = SKStrokeCap.Round, Color = Tones.Paper.ToSkia() };
        using SKPath near = new();
        using SKPath far = new();
        measure.GetSegment(0, walked, near, true);
        measure.GetSegment(walked, measure.Length, far, true);
        canvas.DrawPath(IsReturning ? far : near, paint);
        using SKPathEffect dots = SKPathEffect.CreateDash([0.1f, DotsApart], 0);
        paint.PathEffect = dots;
        canvas.DrawPath(IsReturning ? near : far, paint);
    }
}
