using Avalonia;
using Avalonia.Media;
using SkiaSharp;
using MonumentType = Vexa.Game.LifeSim.StadiumSouvenir.SouvenirMonumentType;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A monument as it stands on the floor of the arena, with the likeness of whom it honours.</summary>
/// <param name="Type">What was built.</param>
/// <param name="Likeness">Somebody's portrait without a ground, an emblem or a trophy.</param>
/// <param name="Exhibit">What lies in the case.</param>
/// <param name="Metal">The trophy's colour.</param>
/// <param name="Cloth">The club's.</param>
/// <param name="Trim">The club's other colour.</param>
public sealed record MonumentPicture(MonumentType Type, Picture Likeness, Picture Exhibit, Color Metal, Color Cloth, Color Trim) : Picture
{
    private const float Width = 260;
    private const float Floor = 460;
    private const float PedestalTop = 330;
    private const float FigureWidth = 120;
    private const float FigureFeet = 196;

    private const int CastSkin = 6;

    private static readonly Color Bronze = Color.FromRgb(0xD9, 0x96, 0x5E);
    private static readonly Color Kit = Color.FromRgb(0x82, 0x82, 0x82);

    /// <summary>As a coach stands there, and not as a player.</summary>
    public bool IsInSuit { get; init; }

    public override Size Frame => new(Width, Floor);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        switch (Type)
        {
            case MonumentType.Statue:
                Put(canvas, pixels, Part("pedestal"), 0, PedestalTop, Width);
                DrawStatue(canvas, pixels);
                break;
            case MonumentType.Plaque:
                Put(canvas, pixels, Part("stele"), 0, 160, Width);
                Cast(canvas, Metal, () => Put(canvas, pixels, Whiten(Likeness), 75, 214, 110));
                break;
            case MonumentType.Memorabilia:
                Put(canvas, pixels, Part("pedestal"), 0, PedestalTop, Width);
                Put(canvas, pixels, Part("case"), 0, PedestalTop - 210, Width);
                Put(canvas, pixels, Exhibit, 66, PedestalTop - 186, 128, 160);
                Put(canvas, pixels, Part("pane"), 0, PedestalTop - 210, Width);
                break;
            case MonumentType.Exposition:
                Put(canvas, pixels, Part("wall"), 0, 110, Width);
                Put(canvas, pixels, Likeness, 36, 192, 112, 120);
                Put(canvas, pixels, Exhibit, 172, 174, 58, 60);
                Put(canvas, pixels, Likeness, 178, 260, 46, 50);
                break;
            case MonumentType.Banner:
                Put(canvas, pixels, Part("mast"), 0, 20, Width);
                if (IsPerson)
                {
                    Put(canvas, pixels, Part("frame"), 74, 92, 140);
                }

                Put(canvas, pixels, Likeness, 74, 92, 140, 140);
                Put(canvas, pixels, Exhibit, 112, 252, 64, 66);
                break;
        }
    }

    /// <summary>People stand on their feet; everything else stands on the pedestal as it is.</summary>
    private void DrawStatue(SKCanvas canvas, double pixels) => Cast(canvas, Bronze, () =>
    {
        if (!IsPerson)
        {
            Put(canvas, pixels, Likeness, 30, PedestalTop - 200, 200);
            return;
        }

        float shoulders = PedestalTop - FigureFeet;
        Put(canvas, pixels, Whiten(Likeness), (Width - FigureWidth) / 2, shoulders - FigureWidth, FigureWidth);
        Put(canvas, pixels, Part(IsInSuit ? "suit" : "body") with { Clothes = Kit, Skin = PortraitArt.Instance.Skins[CastSkin] }, 10, shoulders - 80, 240);
    });

    private bool IsPerson => Likeness is PortraitPicture or ChefPicture;

    /// <summary>Metal knows no skin, no hair color and no team.</summary>
    private static Picture Whiten(Picture likeness) => likeness is not PortraitPicture portrait ? likeness : portrait with
    {
        Face = portrait.Face with { Skin = CastSkin, HairColor = "brown" },
        Outfit = portrait.Outfit with { Kit = Kit, Trim = Kit },
    };

    private ScenePicture Part(string name) => new($"monument.{name}", Metal, Trim) { Clothes = Cloth };

    /// <summary>What is drawn comes out in one metal.</summary>
    private static void Cast(SKCanvas canvas, Color metal, Action draw)
    {
        const float gain = 1.5f;
        float[] Channel(byte strength) => [0.3f * gain * strength / 255, 0.59f * gain * strength / 255, 0.11f * gain * strength / 255, 0, 0];
        using SKColorFilter filter = SKColorFilter.CreateColorMatrix([.. Channel(metal.R), .. Channel(metal.G), .. Channel(metal.B), 0, 0, 0, 1, 0]);
        using SKPaint paint = new() { ColorFilter = filter };
        canvas.SaveLayer(paint);
        draw();
        canvas.Restore();
    }

    /// <summary>As wide as given, or as high where that is less; in the middle of its place.</summary>
    private static void Put(SKCanvas canvas, double pixels, Picture picture, float x, float y, float width, float height = float.MaxValue)
    {
        float scale = Math.Min(width / (float)picture.Frame.Width, height / (float)picture.Frame.Height);
        canvas.Save();
        canvas.Translate(x + (width - (float)picture.Frame.Width * scale) / 2, height < float.MaxValue ? y + (height - (float)picture.Frame.Height * scale) / 2 : y);
        canvas.Scale(scale);
        canvas.ClipRect(SKRect.Create((float)picture.Frame.Width, (float)picture.Frame.Height));
        picture.Draw(canvas, pixels * scale * picture.Frame.Height / Floor);
        canvas.Restore();
    }
}
