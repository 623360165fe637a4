/*
 * Paints a plate and, on it, either the food or a dome with a question mark. Of picks the food by
 * the meal's category, and Draw places each part through Put, which centres it. All positions are
 * in units of Frame, and the parts are painted from back to front.
 */
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A dish of the contest on its plate. What the chef has never cooked lies under a dome.</summary>
public sealed record MealPicture(ScenePicture Food, bool IsCovered) : Picture
{
    /// <summary>
    /// Food and dome both stand on the line y = 316. FoodLine is the height within the food's own
    /// picture that is laid on it.
    /// </summary>
    private const float FoodScale = 1.7f;
    private const float FoodLine = 172;
    private const float DomeScale = 0.82f;
    private const float StandsOn = 316;
    private const float PlateY = 286;
    private const float QuestionSize = 130;

    private static readonly ScenePicture Plate = new("show.plate", Tones.Paper, Tones.Paper);
    private static readonly ScenePicture Dome = new("show.cloche", Tones.Paper, Tones.Paper);

    public override Size Frame => new(524, 362);

    public static MealPicture Of(StadiumMeal meal, bool isCovered) => new(DrawFood(meal.Category), isCovered);

    public static ScenePicture DrawFood(StadiumFood.FoodCategory category) => ScenePicture.Of(FoodPictures.Find(category), CoachedTeam.Find());

    public override void Draw(SKCanvas canvas, double pixels)
    {
        Put(canvas, pixels, Plate, 1, PlateY);
        if (!IsCovered)
        {
            // The offset is 316 - 172 * 1.7 = 23.6, so the food's line falls on 316 after scaling.
            // A change of the scale alone keeps it there.
            Put(canvas, pixels, Food, FoodScale, StandsOn - FoodLine * FoodScale);
            return;
        }

        Put(canvas, pixels, Dome, DomeScale, StandsOn - (float)Dome.Frame.Height * DomeScale);
        using SKFont font = new(Lettering.Heavy, QuestionSize);
        using SKPaint ink = new() { IsAntialias = true, Color = Tones.Print.ToSkia() };
        canvas.DrawText("?", (float)Frame.Width / 2, StandsOn - 42, SKTextAlign.Center, font, ink);
    }

    /// <summary>
    /// Takes the scaled width for centring: a part 200 wide at scale 1.7 covers 340 of the 524, and
    /// starts at 92.
    /// </summary>
    private void Put(SKCanvas canvas, double pixels, ScenePicture thing, float scale, float y) =>
        DrawPart(canvas, pixels, thing, ((float)Frame.Width - (float)thing.Frame.Width * scale) / 2, y, scale);
}
