/*
 * Paints the floor in flat layers, each over the ones before: ground, painted border, wood, keys
 * and disc, lines, signs, then shade and gleams. It works in metres, with the canvas's x along the
 * court and its y standing for Z in the arena; the caller's matrix on the canvas does the tilting.
 * One paint is shared by the plain shapes, so its colour and style carry over from step to step.
 * Dispose frees that paint; canvas, wood and dress stay with the caller.
 */
using System.Numerics;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>The floor as seen from above, in metres from the middle of the court.</summary>
internal sealed class StillFloor(SKCanvas canvas, PictureLevels wood, DressPicture dress, Vector3 eye, bool isDay) : IDisposable
{
    private const int Steps = 96;
    private const float GleamRadius = 4;
    private const float ShadeRadius = 22;

    private readonly Vector3 team = dress.Team;
    private readonly SKPaint paint = new() { IsAntialias = true };

    public void Draw()
    {
        Color(new Vector3(isDay ? 0.2f : 0.022f));
        canvas.DrawRect(Around(Bowl.HalfLength + 0.5f, Bowl.HalfWidth + 0.5f), paint);
        Vector3 painted = team * 0.68f;
        Color(painted * 0.8f);
        canvas.DrawRoundRect(Around(CourtMeasures.HalfLength + CourtMeasures.Border, CourtMeasures.HalfWidth + CourtMeasures.Border), CourtMeasures.Border, CourtMeasures.Border, paint);
        DrawWood();
        Color(painted);
        // The step of 2 gives -1 and 1, one key for each end.
        for (int side = -1; side <= 1; side += 2)
        {
            canvas.DrawRect(Key(side), paint);
        }

        canvas.DrawCircle(0, 0, CourtMeasures.DiscRadius, paint);
        DrawLines();
        DrawSigns();
        DrawShade();
        DrawGleams();
    }

    public void Dispose() => paint.Dispose();

    private void DrawWood()
    {
        Vector3 maple = isDay ? new Vector3(0.80f, 0.60f, 0.39f) : new Vector3(0.56f, 0.285f, 0.12f);
        // Metres per dot of the wood picture, so that its pattern repeats after Reach metres.
        float scale = WoodPicture.Reach / wood.Levels[0].Width;
        using SKShader planks = wood.Levels[0].Bitmap.ToShader(
            SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), SKMatrix.CreateScale(scale, scale));
        // The light is worked out once for each of 256 greys instead of for each dot. The first
        // table passes opacity on unchanged. The others look up red, green and blue separately,
        // which fits as long as the wood picture is grey.
        byte[][] tones = [[.. Enumerable.Range(0, 256).Select(opacity => (byte)opacity)], new byte[256], new byte[256], new byte[256]];
        for (int grey = 0; grey < 256; grey++)
        {
            // The power widens the contrast: grey 0 keeps about 0.05 of the maple, grey 255 about
            // 1.07.
            SKColor tone = ArenaLight.ToSkia(Lit(maple * MathF.Pow(grey / 255f * 0.75f + 0.28f, 2.4f)));
            (tones[1][grey], tones[2][grey], tones[3][grey]) = (tone.Red, tone.Green, tone.Blue);
        }

        using SKColorFilter color = SKColorFilter.CreateTable(tones[0], tones[1], tones[2], tones[3]);
        using SKPaint surface = new() { Shader = planks, ColorFilter = color };
        canvas.DrawRect(Around(CourtMeasures.HalfLength, CourtMeasures.HalfWidth), surface);
    }

    private void DrawLines()
    {
        Color(dress.Lines);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = CourtMeasures.LineWidth;
        foreach (Vector2[] line in CourtMeasures.FindLines(Steps))
        {
            using SKPath path = new();
            // The false leaves the line open; closing it would add a stroke from its last point to
            // its first.
            path.AddPoly([.. line.Select(point => new SKPoint(point.X, point.Y))], false);
            canvas.DrawPath(path, paint);
        }

        paint.StrokeWidth = CourtMeasures.LineWidth * 2;
        canvas.DrawCircle(0, 0, CourtMeasures.DiscRadius, paint);
        // Left on stroke, the shared paint would draw later rectangles and circles as outlines.
        paint.Style = SKPaintStyle.Fill;
    }

    private void DrawSigns()
    {
        SKBitmap picture = dress.Levels.Levels[0].Bitmap;
        using SKImage image = SKImage.FromBitmap(picture);
        // One channel is used as a grey for all three, so the signs get darker without taking on a
        // tint.
        float light = ArenaLight.Show(ArenaLight.Mix(ArenaLight.Find(Vector3.Zero, Vector3.UnitY), team, isDay) * 0.75f).Y;
        using SKColorFilter dim = SKColorFilter.CreateBlendMode(ArenaLight.ToSkia(new Vector3(light)), SKBlendMode.Modulate);
        using SKPaint surface = new() { ColorFilter = dim };
        foreach (FloorSign sign in FloorSign.All)
        {
            (float x, float y) = (sign.Right.X, sign.Right.Z);
            PicturePlace source = sign.Picture;
            SKRect from = new(source.Left * picture.Width, source.Top * picture.Height, source.Right * picture.Width, source.Bottom * picture.Height);
            canvas.Save();
            // Turns the picture so that its right side follows the sign's Right, and moves it to
            // the centre. With Right along Z, x is 0 and y is 1: the picture's right points to +Z
            // and its lower edge to -X. Right needs length 1, or the sign would change its size.
            canvas.Concat(new SKMatrix(x, -y, sign.Center.X, y, x, sign.Center.Z, 0, 0, 1));
            canvas.DrawImage(image, from, Around(sign.Width / 2, sign.Height / 2), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), surface);
            canvas.Restore();
        }
    }

    /// <summary>Less light reaches the ends of the floor.</summary>
    private void DrawShade()
    {
        // The shade begins at a quarter of the radius, 5.5 metres from the middle, and reaches an
        // opacity of 110 / 255, about 43 percent, at 22 metres; by day it is about 5 percent.
        SKColor[] shades = [SKColors.Transparent, SKColors.Black.WithAlpha((byte)(isDay ? 12 : 110))];
        using SKShader shade = SKShader.CreateRadialGradient(default, ShadeRadius, shades, [0.25f, 1], SKShaderTileMode.Clamp);
        using SKPaint surface = new() { Shader = shade };
        canvas.DrawRect(Around(Bowl.HalfLength + 0.5f, Bowl.HalfWidth + 0.5f), surface);
    }

    /// <summary>The lamps, mirrored in the varnish.</summary>
    private void DrawGleams()
    {
        SKColor[] light = [new SKColor(255, 242, 217, (byte)(isDay ? 50 : 38)), new SKColor(255, 242, 217, 0)];
        using SKShader gleam = SKShader.CreateRadialGradient(default, GleamRadius, light, SKShaderTileMode.Clamp);
        using SKPaint surface = new() { Shader = gleam, BlendMode = SKBlendMode.Screen };
        foreach (Vector3 lamp in RoofBuilder.Lamps)
        {
            // The line from the eye to the lamp's mirror image under the floor meets the floor
            // where the gleam is seen. With the eye at 3 metres and the lamp at 12 the share is 3
            // / 15 = 0.2, and the height there is 3 - 0.2 * 15 = 0.
            Vector3 place = Vector3.Lerp(eye, lamp with { Y = -lamp.Y }, eye.Y / (eye.Y + lamp.Y));
            canvas.Save();
            // The gradient is centred on the origin, so the canvas moves instead and one shader
            // serves all lamps.
            canvas.Translate(place.X, place.Z);
            canvas.DrawCircle(0, 0, GleamRadius, surface);
            canvas.Restore();
        }
    }

    private void Color(Vector3 albedo) => paint.Color = ArenaLight.ToSkia(Lit(albedo));

    /// <summary>The floor is lit evenly.</summary>
    private Vector3 Lit(Vector3 albedo) =>
        ArenaLight.Show(albedo * ArenaLight.Mix(ArenaLight.Find(new Vector3(6, 0, 3), Vector3.UnitY), team, isDay) * 0.8f);

    /// <summary>
    /// For side 1 it reaches from HalfLength - KeyLength to HalfLength, for side -1 it is the
    /// mirror image.
    /// </summary>
    private static SKRect Key(int side) =>
        SKRect.Create((CourtMeasures.HalfLength - CourtMeasures.KeyLength / 2) * side - CourtMeasures.KeyLength / 2, -CourtMeasures.KeyHalfWidth, CourtMeasures.KeyLength, CourtMeasures.KeyHalfWidth * 2);

    private static SKRect Around(float halfLength, float halfWidth) => new(-halfLength, -halfWidth, halfLength, halfWidth);
}
