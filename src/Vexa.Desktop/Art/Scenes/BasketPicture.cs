/*
 * Composes a player who looks at a basket. The difficulty decides the basket's height, his mouth
 * and his nod through Board, and also where the ball goes and whether the pole is marked as
 * moving. Cover returns a copy with a larger room; Draw shifts the canvas so that its coordinates
 * stay those of the least room, then paints from back to front: light, pole, basket, legs, upper
 * body, ball.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A rookie before a basket that hangs as high as the league is hard.</summary>
/// <param name="Difficulty">Of the league.</param>
/// <param name="Jersey">What he wears.</param>
/// <param name="IsWoman">Whether women play in the league.</param>
/// <param name="IsChosen">Then the light is on him.</param>
public sealed record BasketPicture(ConfigurationDifficulty Difficulty, JerseyPicture Jersey, bool IsWoman, bool IsChosen) : Picture
{
    private const float Floor = 414;
    private const float PoleX = 171;
    private const float PoleWidth = 10;
    private const float HoopX = 115.5f;
    private const float HoopWidth = 126;
    private const float PersonX = 38;
    private const float PersonSize = 108;
    private const float LegsY = 324.3f;

    /// <summary>How far a portrait goes on until the legs begin.</summary>
    private const double Down = 60;

    private static readonly Color DarkSteel = Color.FromRgb(0x5F, 0x69, 0x77);
    private static readonly Color Lamp = Color.FromRgb(0xFF, 0xD9, 0x8A);

    private static readonly Size Least = new(272, 456);

    /// <summary>
    /// Covers Least in both directions: Cover divides by the smaller of the two ratios, so 544 by
    /// 1824 becomes 272 by 912.
    /// </summary>
    private Size room = Least;

    public override Size Frame => room;

    private bool IsMoving => Difficulty == ConfigurationDifficulty.DYNAMIC;

    /// <summary>Where the board hangs, and how somebody looks up to it.</summary>
    private (float Y, string Mouth, double Nod) Board => Difficulty switch
    {
        ConfigurationDifficulty.INTERMEDIATE => (196, "smile", -0.2),
        ConfigurationDifficulty.HARD => (136, "firm", -0.8),
        ConfigurationDifficulty.EXTREME => (58, "frown", -1),
        ConfigurationDifficulty.DYNAMIC => (168, "parted", -0.5),
        _ => (250, "laugh", 0.8),
    };

    /// <summary>Nothing is cut off: beside him there is more of the hall, or above him.</summary>
    public override Picture Cover(Size room) => room is { Width: > 0, Height: > 0 } ? this with { room = room / Math.Min(room.Width / Least.Width, room.Height / Least.Height) } : this;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        // Extra width is split between both sides and extra height all goes above, so the floor
        // stays at the bottom: a room of 272 by 912 moves everything down by 456.
        canvas.Translate((float)(room.Width - Least.Width) / 2, (float)(room.Height - Least.Height));
        if (IsChosen)
        {
            // From a lamp far above.
            Fill(canvas, "M144 -300H172L270 434H46Z", Lamp, 0.16);
            Fill(canvas, "M46 430A112 13 0 1 1 270 430A112 13 0 1 1 46 430Z", Lamp, 0.28);
        }

        DrawPole(canvas);
        (float y, string mouth, double nod) = Board;
        DrawAt(canvas, pixels, Scene("rules.hoop"), HoopX, y, HoopWidth);

        Person person = new("rookie 9", IsWoman, 20, Role.Player) { Skin = 7 };
        PortraitPicture portrait = TeamUiUtils.GetPortrait(person, Jersey.Base, Jersey.Accent, hasGround: false);
        // Replaces what the key chose for the face. A negative nod moves the features up, by as
        // much as 4 units at -1, and the turn moves them right, towards the basket.
        portrait = portrait with { Face = portrait.Face with { Mouth = mouth, Nod = nod, Turn = 0.7 } };
        // Takes the skin from the finished face, so that legs and head match.
        DrawAt(canvas, pixels, Scene("rules.legs") with { Clothes = Jersey.Base, Skin = PortraitArt.Instance.Skins[portrait.Face.Skin] }, PersonX, LegsY, PersonSize);
        StandingPicture standing = new(portrait, Down);
        // The upper body must end where the legs begin. Its frame is 200 by 300, so at a width of
        // 108 it is 162 high and starts at 162.3.
        DrawAt(canvas, pixels, standing, PersonX, LegsY - PersonSize * (float)(standing.Frame.Height / PortraitPicture.Side), PersonSize);

        ScenePicture ball = new("ball.big", Jersey.Base, Tones.Leather);
        if (Difficulty == ConfigurationDifficulty.REGULAR)
        {
            DrawAt(canvas, pixels, ball, 154, 278, 44);
        }
        else
        {
            DrawAt(canvas, pixels, ball, 36, 394, 36);
        }
    }

    private ScenePicture Scene(string name) => new(name, Jersey.Base, Jersey.Accent);

    private void DrawPole(SKCanvas canvas)
    {
        using SKPath pole = new();
        // Only the top follows the difficulty: with the board at 250 the pole is 124 long, at 58
        // it is 316.
        pole.AddRect(new SKRect(PoleX, Board.Y + 40, PoleX + PoleWidth, Floor));
        using SKPath side = new();
        side.AddRect(new SKRect(PoleX + 6, Board.Y + 40, PoleX + PoleWidth, Floor));
        using SKPath foot = new();
        foot.AddRoundRect(new SKRect(PoleX - 24, Floor - 2, PoleX + 34, Floor + 6), 3, 3);
        using Ink ink = new(canvas, side);
        ink.Fill(pole, IsMoving ? Tones.Steel : DarkSteel, IsMoving ? DarkSteel : Tones.Mix(DarkSteel, Colors.Black, 0.22));
        ink.Fill(foot, Tones.Steel);
        if (IsMoving)
        {
            using SKPath arrows = SKPath.ParseSvgPathData("M254 124L272 146H259V172H249V146H236ZM254 322L272 300H259V274H249V300H236Z");
            // The upper arrow points up and the lower one down, both to the right of the pole.
            ink.Fill(arrows, Jersey.Accent);
        }
    }

    private static void Fill(SKCanvas canvas, string path, Color color, double opacity)
    {
        using SKPath shape = SKPath.ParseSvgPathData(path);
        using Ink ink = new(canvas, shape);
        ink.Fill(shape, color, opacity);
    }
}
