/*
 * Draws the balloon in the emblem's two colours and lays the emblem over it, so the balloon has to
 * come first.
 */
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A club's own balloon, with its emblem.</summary>
public sealed record ClubBalloonPicture(EmblemDesign Emblem) : Picture
{
    private const string Scene = "air.club";
    private const float EmblemSize = 120;

    private static readonly SKPoint EmblemPlace = new(50, 45);

    public override Size Frame => new ScenePicture(Scene, default, default).Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, new ScenePicture(Scene, Emblem.First, Emblem.Second), 0, 0);
        EmblemPicture emblem = new(Emblem);
        // Dividing by the emblem's own width makes it 120 wide, whatever size its frame has.
        DrawPart(canvas, pixels, emblem, EmblemPlace.X, EmblemPlace.Y, EmblemSize / (float)emblem.Frame.Width);
    }
}
