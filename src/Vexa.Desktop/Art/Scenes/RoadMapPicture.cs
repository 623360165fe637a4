using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A map of the road trip, unfolded on a table that goes on beside it.</summary>
/// <param name="Club">In whose colours the club's own things are.</param>
/// <param name="MapId">Every second map lies the other way round.</param>
/// <param name="Reached">The stop to which the road has been driven; -1 on a map that nobody drives on.</param>
public sealed record RoadMapPicture(ScenePicture Club, int MapId, Color Land, Color Water, int Reached) : Picture
{
    /// <summary>The table goes on that far at either side.</summary>
    public const int Beside = 240;

    private const int Height = 900;
    private const int Plank = 120;
    private const float RoadWidth = 8;
    private const float DotsApart = 17;
    private const float RingSize = 60;
    private const double WoodShade = 0.66;

    private static readonly Color Shadow = Color.FromRgb(0x12, 0x16, 0x1C);

    public override Size Frame => new(RoadMap.Width + 2 * Beside, Height);

    public static RoadMap GetMap(int mapId) => new(isMirrored: mapId % 2 == 0);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        RoadMap map = GetMap(MapId);
        DrawTable(canvas);
        canvas.Translate(Beside, 0);
        canvas.Save();
        if (map.IsMirrored)
        {
            canvas.Scale(-1, 1, RoadMap.Width / 2f, 0);
        }

        DrawPart(canvas, pixels, new ScenePicture("trip.map", Land, Water), 0, 0);
        canvas.Restore();
        foreach (RoadMap.Thing thing in map.Things)
        {
            // The ferry belongs to the club.
            ScenePicture picture = Club with { Name = thing.Scene, First = thing.Scene == "trip.ferry" ? Club.First : Land };
            float[] frame = SceneArt.Get(thing.Scene).ViewBox;
            DrawPart(canvas, pixels, picture, thing.X + frame[0] * thing.Scale, thing.Y + frame[1] * thing.Scale, thing.Scale);
        }

        DrawRoad(canvas, map);
        DrawPart(canvas, pixels, Club with { Name = "trip.folds" }, 0, 0);
        if (Reached >= 0)
        {
            using SKPaint ring = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 4, Color = SKColors.White };
            canvas.DrawCircle(map.Stops[Reached], RingSize, ring);
        }
    }

    private void DrawTable(SKCanvas canvas)
    {
        using SKPath wood = new();
        wood.AddRect(new SKRect(0, 0, (float)Frame.Width, Height));
        using SKPath gaps = new();
        for (int y = 0; y < Height; y += Plank)
        {
            gaps.AddRect(new SKRect(0, y, (float)Frame.Width, y + 2));
        }

        Club.DrawLayers(canvas, [new SceneArt.Layer(wood, "wood", null, 0, WoodShade), new SceneArt.Layer(gaps, "ink", null, 0, Opacity: 0.4)]);
    }

    /// <summary>What lies behind the bus is a line, what lies before it is dotted.</summary>
    private void DrawRoad(SKCanvas canvas, RoadMap map)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        ink.Line(map.Road, Shadow, 13, 0.32);
        ink.Line(map.Road, Tones.Paper, RoadWidth, 0.32);
        using SKPaint paint = new() { IsAntialias = true, IsStroke = true, StrokeWidth = RoadWidth, StrokeCap = SKStrokeCap.Round, Color = Tones.Paper.ToSkia() };
        using (SKPathEffect dots = SKPathEffect.CreateDash([0.1f, DotsApart], 0))
        {
            paint.PathEffect = dots;
            canvas.DrawPath(map.Road, paint);
            paint.PathEffect = null;
        }

        if (Reached > 0)
        {
            using SKPathMeasure measure = new(map.Road);
            using SKPath driven = new();
            measure.GetSegment(0, map.GetDistance(Reached), driven, true);
            paint.StrokeWidth = RoadWidth + 1;
            canvas.DrawPath(driven, paint);
        }
    }
}
