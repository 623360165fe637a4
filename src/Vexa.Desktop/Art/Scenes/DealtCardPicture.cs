using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A hand that holds out a card, face down. Its sleeve goes on beyond the right edge of every window.</summary>
public sealed record DealtCardPicture(Color Kit) : Picture
{
    private const float CardScale = 1.28f;
    private const float Tilt = -7;

    private static readonly Color Skin = Color.Parse("#EAC3A2");

    /// <summary>Where the hand's own picture begins: the card reaches further.</summary>
    private static readonly SKPoint Hand = new(70, 50);

    /// <summary>The middle of the card's lower edge.</summary>
    private static readonly SKPoint Card = new(108, 216);

    public override Size Frame => new(640, 410);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture part = new("card.hand.behind", Kit, Tones.Paper) { Skin = Skin };
        DrawPart(canvas, pixels, part, Hand.X, Hand.Y);
        canvas.Save();
        canvas.Translate(Card.X, Card.Y);
        canvas.RotateDegrees(Tilt);
        DrawPart(canvas, pixels, part with { Name = "card.back" }, -60 * CardScale, -160 * CardScale, CardScale);
        canvas.Restore();
        DrawPart(canvas, pixels, part with { Name = "card.hand" }, Hand.X, Hand.Y);
    }
}
