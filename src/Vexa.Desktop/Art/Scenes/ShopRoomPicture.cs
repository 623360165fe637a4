using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A shop from inside: what it sells, and whoever sells it. Without a kitchen one stands nearer to the counter.</summary>
/// <param name="Room">In the colours of the shop.</param>
/// <param name="Goods">What it sells.</param>
/// <param name="Seller">Without a ground.</param>
/// <param name="HasKitchen">Then more of the shelves is seen.</param>
public sealed record ShopRoomPicture(ScenePicture Room, ScenePicture Goods, Picture Seller, bool HasKitchen) : Picture
{
    private const float Middle = 184;
    private const float Counter = 236;
    private const float GoodsSide = 56;
    private const float UpperShelf = 30;
    private const float LowerShelf = 102;

    /// <summary>Above the seller, and at both sides of him, where only a wide view reaches.</summary>
    private static readonly (float X, float Y)[] Above = [(117, UpperShelf), (Middle, UpperShelf), (251, UpperShelf)];
    private static readonly (float X, float Y)[] Beside = [(49, UpperShelf), (319, UpperShelf), (49, LowerShelf), (319, LowerShelf)];

    private static readonly (float X, float Side) BesideChef = (299, 76);
    private static readonly (float X, float Side) BesideSeller = (263, 60);

    public override Size Frame => new(HasKitchen ? 348 : 232, 300);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate((float)Frame.Width / 2 - Middle, 0);
        DrawPart(canvas, pixels, Room with { Name = "row.inside" }, 0, 0);
        foreach ((float x, float y) in HasKitchen ? [.. Above, .. Beside] : Above)
        {
            DrawAt(canvas, pixels, Goods, x - GoodsSide / 2, y, GoodsSide);
        }

        (float side, float top) = HasKitchen ? (212f, 30f) : (172f, 82f);
        DrawAt(canvas, pixels, Seller, Middle - side / 2, top, side);
        DrawPart(canvas, pixels, Room with { Name = "row.counter" }, 0, Counter);
        (float at, float size) = HasKitchen ? BesideChef : BesideSeller;
        DrawAt(canvas, pixels, Goods, at - size / 2, Counter + 4 - size * 0.87f, size);
    }
}
