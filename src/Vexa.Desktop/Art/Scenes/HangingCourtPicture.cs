using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A court in the air, under its balloon.</summary>
/// <param name="Court">How it is drawn.</param>
/// <param name="Floor">The court's colour, and that of its paint.</param>
/// <param name="Balloon">Two colours that alternate.</param>
/// <param name="Club">The colours of whoever warms up there; nothing for an empty court.</param>
/// <param name="Number">Who warms up there.</param>
/// <param name="IsChosen">With a white edge.</param>
public sealed record HangingCourtPicture(string Court, (Color, Color) Floor, (Color, Color) Balloon, (Color, Color)? Club, int Number, bool IsChosen) : Picture
{
    public const double Width = 300;
    public const double Height = 466;

    /// <summary>Where the court's front edge begins.</summary>
    public static readonly Point Corner = new(12, 428);

    private const int PeopleACourt = 3;
    private const float PersonScale = 0.5f;

    private static readonly (float X, float Y)[] Feet = [(78, -33), (180, -24), (128, -7)];
    private static readonly (float X, float Y) Ball = (86, -101);

    /// <summary>Half of a person's picture, and what is above his feet.</summary>
    private static readonly (float X, float Y) Person = (32, 124);

    public override Size Frame => new(Width, Height);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        (float x, float y) = ((float)Corner.X, (float)Corner.Y);
        Put("air.balloon", Balloon, x + 25, y - 424);
        Put("air.ropes", Balloon, x - 6, y - 190);
        Put("air.deck", Balloon, x - 6, y + 6);
        Put(Court, Floor, x - 6, y - 112);
        if (IsChosen)
        {
            using SKPath edge = new();
            edge.AddPoly([new SKPoint(x - 6, y + 6), new SKPoint(x + 276, y + 6), new SKPoint(x + 246, y - 72), new SKPoint(x + 24, y - 72)]);
            using SKPaint white = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 4, StrokeJoin = SKStrokeJoin.Round, Color = SKColors.White };
            canvas.DrawPath(edge, white);
        }

        if (Club is { } club)
        {
            foreach ((int place, (float left, float up)) in Feet.Index())
            {
                Put($"air.player.{(Number + place) % (2 * PeopleACourt) + 1}", club, x + left - Person.X * PersonScale, y + up - Person.Y * PersonScale, PersonScale);
            }

            Put("air.ball", club, x + Ball.X, y + Ball.Y);
        }

        void Put(string scene, (Color First, Color Second) colors, float left, float top, float scale = 1) =>
            DrawPart(canvas, pixels, new ScenePicture(scene, colors.First, colors.Second), left, top, scale);
    }
}
