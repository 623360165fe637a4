using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A basketball shoe, seen from its outer side.</summary>
/// <param name="Model">The name of its drawing.</param>
/// <param name="Colors">Of its parts.</param>
/// <param name="Logo">The sign of its maker, on the heel.</param>
public sealed record ShoePicture(string Model, ShoeColors Colors, string Logo = "") : Picture
{
    private const float LogoWidth = 21;

    private static readonly SKPoint HeelOfHighShoe = new(200, 90);
    private static readonly SKPoint HeelOfLowShoe = new(201, 103);

    /// <summary>In the order of their numbers. Any other number is the first one.</summary>
    public static IReadOnlyList<string> Models { get; } = ["shoe.high", "shoe.mid", "shoe.low", "shoe.court"];

    /// <summary>From back to front.</summary>
    public static IReadOnlyList<string> Pieces { get; } = ["tongue", "sole", "midsole", "upper", "heel", "toe", "laces"];

    /// <summary>Only this piece of it, in its place.</summary>
    public string? Piece { get; init; }

    public override Size Frame => new ScenePicture(Model, default, default).Frame;

    public static ShoePicture Of(MyPlayerItem shoe) => new(Models.ElementAtOrDefault(shoe.TemplateId) ?? Models[0], ShoeColors.Of(shoe), shoe.Logo);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        SceneArt.Drawing drawing = SceneArt.Get(Model);
        canvas.Translate(-drawing.ViewBox[0], -drawing.ViewBox[1]);
        new ScenePicture(Model, default, default) { Shoe = Colors }.DrawLayers(canvas, drawing.Layers.Where(layer => Piece is null || layer.Piece == Piece));
        if (Logo.Length > 0 && Piece is null or "heel")
        {
            DrawLogo(canvas);
        }
    }

    private void DrawLogo(SKCanvas canvas)
    {
        SKPoint heel = Model == "shoe.high" ? HeelOfHighShoe : HeelOfLowShoe;
        Color[] others = [Colors.Midsole, Colors.Stripe, Colors.Upper];
        EmblemArt.Motif motif = EmblemArt.Instance.GetMotif(Logo);
        canvas.Translate(heel.X - LogoWidth / 2, heel.Y - LogoWidth / 2);
        canvas.Scale(LogoWidth / 100);
        using Ink ink = new(canvas, EmblemArt.Motif.RightHalf);
        Color color = others.MaxBy(other => AccentColors.Contrast(other, Colors.Toe));
        ink.Fill(motif.Main, color);
        ink.Fill(motif.Accent, color);
        ink.Fill(motif.Cut, Colors.Toe);
    }
}
