using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A player's card in his owner's colours. There is room around it, because cards rarely lie straight.</summary>
/// <param name="Player">Who is on it.</param>
/// <param name="Position">As short as the window writes it.</param>
/// <param name="Kit">The jersey.</param>
/// <param name="Tilt">In degrees, around the middle of its lower edge.</param>
public sealed record CardPicture(AgeOfPlayerMetadata Player, string Position, Color Kit, double Tilt) : Picture
{
    public const double Width = 152;
    public const double Height = 178;

    /// <summary>Where the middle of the card's lower edge stands.</summary>
    public const double FootX = 76;
    public const double FootY = 172;

    private const float CardWidth = 120;
    private const float CardHeight = 160;
    private const float PortraitSide = 114;
    private const float PositionSize = 10.5f;
    private const float NameSize = 14.5f;
    private const float PowerSize = 13;
    private const float WidestName = 108;

    private static readonly SKPath Shadow = SKPath.ParseSvgPathData("M12 3H114Q123 3 123 12V154Q123 163 114 163H12Q3 163 3 154V12Q3 3 12 3Z");
    private static readonly SKPath Field = SKPath.ParseSvgPathData("M11 6H109Q114 6 114 11V109Q114 114 109 114H11Q6 114 6 109V11Q6 6 11 6Z");

    /// <summary>From common to legendary, as they are printed: the same by day and by night.</summary>
    public static IReadOnlyList<Color> Rarities { get; } =
        [Color.Parse("#5E6A79"), Color.Parse("#2F8F52"), Color.Parse("#2F68C0"), Color.Parse("#7A45C9"), Color.Parse("#D79A1C")];

    public override Size Frame => new(Width, Height);

    private Color Rarity => Rarities[(int)Player.Rarity];

    public static CardPicture Of(AgeOfPlayerMetadata player, SportsTeam? owner, double tilt = 0) => new(
        player,
        TranslationService.Instance.GetStringArray("player_positions_acronyms").ElementAtOrDefault(player.Position) ?? "",
        owner is null ? Look.HouseColor : TeamUiUtils.GetTeamColor(owner),
        tilt);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate((float)FootX, (float)FootY);
        canvas.RotateDegrees((float)Tilt);
        canvas.Translate(-CardWidth / 2, -CardHeight);
        using (SKPath nothing = new())
        using (Ink ink = new(canvas, nothing))
        {
            ink.Fill(Shadow, Colors.Black, 0.28);
        }

        ScenePicture part = new("card.front", Rarity, Tones.Paper);
        DrawPart(canvas, pixels, part, 0, 0);
        canvas.Save();
        canvas.ClipPath(Field, SKClipOperation.Intersect, true);
        Person person = new(Player.Id, Player.IsWoman, Player.Age, Role.Player) { Mood = Player.Rarity >= AgeOfPlayerMetadata.RarityType.Epic ? Mood.Good : null };
        PortraitPicture portrait = new(Casting.GetFace(person), Outfit.For(person, Kit, Tones.Paper), null);
        DrawPart(canvas, pixels, portrait, 3, 2, PortraitSide / (float)PortraitPicture.Side);
        canvas.Restore();
        DrawPart(canvas, pixels, part with { Name = $"card.spot.{(int)Player.Rarity}" }, 2, 2);
        Write(canvas, Position, 22, 25.6f, PositionSize, Rarity);
        Write(canvas, Player.ShortName, CardWidth / 2, 134, NameSize, Tones.Print);
        Write(canvas, Figures.Whole(Player.GetPower()), CardWidth / 2, 151, PowerSize, Rarity);
    }

    /// <summary>Around a point of the base line; what is too long is written smaller.</summary>
    private static void Write(SKCanvas canvas, string text, float middle, float line, float size, Color color)
    {
        using SKFont font = new(Lettering.Heavy, size) { Subpixel = true, Hinting = SKFontHinting.None };
        float width = font.MeasureText(text);
        if (width > WidestName)
        {
            font.Size *= WidestName / width;
        }

        using SKPaint paint = new() { IsAntialias = true, Color = color.ToSkia() };
        canvas.DrawText(text, middle, line, SKTextAlign.Center, font, paint);
    }
}
