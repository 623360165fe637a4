using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Something that is only sketched in chalk so far: the lines where its colours meet.</summary>
public sealed record SketchPicture(Picture Model) : Picture
{
    private const float ChalkWidth = 1.3f;

    /// <summary>Colours that are a third apart already give a full line.</summary>
    private const float Strength = 3;

    public override Size Frame => Model.Frame;

    /// <summary>Where the picture differs from itself a little further on, to the side or below.</summary>
    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKPictureRecorder recorder = new();
        Model.Draw(recorder.BeginRecording(SKRect.Create((float)Frame.Width, (float)Frame.Height)), pixels);
        using SKPicture shapes = recorder.EndRecording();
        using SKColorFilter chalk = SKColorFilter.CreateColorMatrix(
            [0, 0, 0, 0, Tones.Paper.R / 255f, 0, 0, 0, 0, Tones.Paper.G / 255f, 0, 0, 0, 0, Tones.Paper.B / 255f, Strength, Strength, Strength, 0, 0]);
        using SKPaint lines = new() { ColorFilter = chalk };
        using SKPaint difference = new() { BlendMode = SKBlendMode.Difference };
        using SKPaint both = new() { BlendMode = SKBlendMode.Lighten };
        // As a part of another picture it needs no more room than this.
        canvas.ClipRect(SKRect.Create((float)Frame.Width, (float)Frame.Height));
        canvas.SaveLayer(lines);
        Compare(ChalkWidth / 2, 0);
        canvas.SaveLayer(both);
        Compare(0, ChalkWidth / 2);
        canvas.Restore();
        canvas.Restore();

        void Compare(float x, float y)
        {
            canvas.DrawPicture(shapes, x, y);
            canvas.SaveLayer(difference);
            canvas.DrawPicture(shapes, -x, -y);
            canvas.Restore();
        }
    }
}
