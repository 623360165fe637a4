/*
 * Paints the title celebration onto a canvas in fixed units of 1440 by 796. Draw works from back
 * to front: the hall, the players behind, the coach with the cup, the players in front, then the
 * banners. What is painted later covers what came before, so this order is also the depth of the
 * scene. Positions come from the two tables, while Casting, Outfit and the club's colours decide
 * how somebody looks. Equality compares the contents, so that two pictures of the same night count
 * as one.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The night of the title: the players carry their coach, who lifts the cup, and a banner comes down for each title.</summary>
/// <param name="Team">The club's colours and emblem.</param>
/// <param name="Coach">Whom they carry.</param>
/// <param name="Players">The best first.</param>
/// <param name="Titles">The one of tonight included.</param>
internal sealed record CelebrationPicture(CelebrationPicture.Club Team, Person Coach, IReadOnlyList<Person> Players, int Titles) : Picture
{
    private const float Width = 1440;
    private const float Floor = 796;
    /// <summary>
    /// The group stands around this line, which lies 96 units right of the frame's own middle at
    /// 720.
    /// </summary>
    private const float Middle = 816;
    private const int MostBanners = 6;
    private const float CoachScale = 1.5f;

    private static readonly string[] Mouths = ["laugh", "grin", "laugh", "smile", "laugh", "grin", "parted"];

    /// <summary>From behind to the front: who, where from the middle, how high above the floor, how large, how tilted, and which arm is up.</summary>
    private static readonly (int Who, float X, float Up, float Size, float Tilt, int Arm, bool IsFinger)[] Behind =
    [
        (12, -690, 320, 200, 4, 1, true), (13, 640, 320, 200, -4, -1, false), (7, -484, 324, 206, -5, -1, false), (8, -282, 304, 206, 4, -1, true),
        (9, 280, 304, 206, -3, 1, false), (10, 470, 324, 206, 6, 1, true),
    ];

    /// <summary>
    /// The order is the order of painting: the best player, number 0, comes last and overlaps his
    /// neighbours.
    /// </summary>
    private static readonly (int Who, float X, float Up, float Size, float Tilt, int Arm, bool IsFinger)[] InFront =
    [
        (11, -790, 212, 262, 5, 0, false), (1, -600, 238, 262, 3, 1, false), (2, -396, 218, 262, -4, 0, false), (14, 790, 222, 262, -4, 0, false), (6, 590, 238, 262, -3, -1, false),
        (5, 392, 218, 262, 4, 0, false), (3, -200, 206, 262, 5, 0, false), (4, 198, 206, 262, -5, 0, false), (0, 0, 184, 262, 0, 0, false),
    ];

    public override Size Frame => new(Width, Floor);

    /// <summary>
    /// The equality a record gets by itself would compare the list of players by reference, so
    /// their sequence is compared here.
    /// </summary>
    public bool Equals(CelebrationPicture? other) =>
        other is not null && Team == other.Team && Coach == other.Coach && Titles == other.Titles && Players.SequenceEqual(other.Players);

    /// <summary>
    /// The players are left out, which keeps equal pictures on equal hashes. Pictures that differ
    /// just in players share a hash, and Equals tells them apart.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(Team, Coach, Titles);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        // It carries the club's colours for the whole scene; the coach's and the banners' parts
        // are copies with another name.
        ScenePicture thing = new("title.hall", Team.Wall, Team.Jersey.Accent);
        DrawPart(canvas, pixels, thing, Middle - 950, 0);
        foreach (var place in Behind)
        {
            DrawPlayer(canvas, pixels, place);
        }

        DrawCoach(canvas, pixels, thing);
        foreach (var place in InFront)
        {
            DrawPlayer(canvas, pixels, place);
        }

        DrawBanners(canvas, pixels, thing);
    }

    private void DrawPlayer(SKCanvas canvas, double pixels, (int Who, float X, float Up, float Size, float Tilt, int Arm, bool IsFinger) place)
    {
        // Numbers beyond the team start again from the best: with 12 players, number 12 is player
        // 0. There must be at least one player.
        Person who = Players[place.Who % Players.Count];
        Face face = Casting.GetFace(who);
        float x = Middle + place.X, y = Floor - place.Up;
        // The arm is painted before the body, so that the body covers its lower end.
        if (place.Arm != 0)
        {
            ScenePicture arm = new(place.IsFinger ? "title.finger" : "title.fist", Team.Wall, Team.Jersey.Accent) { Skin = PortraitArt.Instance.Skins[face.Skin] };
            float scale = place.Size * 0.2f / (float)arm.Frame.Width;
            canvas.Save();
            // The origin moves to the foot of the arm, which then leans 9 degrees outwards around
            // it. For size 200 at x 126 and y 476 with arm 1, that foot is at 198, 680.
            canvas.Translate(x + place.Arm * place.Size * 0.36f, y + place.Size * 1.02f);
            canvas.RotateDegrees(place.Arm * 9);
            DrawPart(canvas, pixels, arm, -place.Size * 0.1f, -(float)arm.Frame.Height * scale, scale);
            canvas.Restore();
        }

        // The turn has the opposite sign of the place's offset and is full from 420 units on: -690
        // gives 1, and 198 gives about -0.47.
        PortraitPicture head = new(Cheer(face, Mouths[place.Who % Mouths.Length], Math.Clamp(-place.X / 420, -1, 1), place.Tilt), Outfit.For(who, Team.Jersey.Base, Team.Jersey.Accent), null);
        Stand(canvas, pixels, head, x - place.Size / 2, y, place.Size);
    }

    private static Face Cheer(Face face, string mouth, double turn, double tilt) => face with { Mouth = mouth, Turn = turn, Tilt = tilt, Nod = -0.5, BrowLift = 0.8 };

    private void DrawCoach(SKCanvas canvas, double pixels, ScenePicture thing)
    {
        Face face = Casting.GetFace(Coach);
        Outfit outfit = Outfit.For(Coach, Team.Jersey.Base, Team.Jersey.Accent);
        // A portrait of 200 units is centred on Middle, so the corner is at 816 - 150 = 666 and
        // 796 - 486 = 310.
        float left = Middle - 100 * CoachScale, top = Floor - 486;
        canvas.Save();
        canvas.Translate(left, top);
        canvas.Scale(CoachScale);
        DrawPart(canvas, pixels, thing with { Name = "title.arms", Clothes = outfit.Kit }, -70, -80);
        DrawPart(canvas, pixels, thing with { Name = "title.cup" }, 100 - 84, -176, 0.56f);
        // The hands come after the cup, so that they close over it.
        DrawPart(canvas, pixels, thing with { Name = "title.hands", Skin = PortraitArt.Instance.Skins[face.Skin] }, -70, -80);
        canvas.Restore();
        // The canvas is back in the picture's units here, so the size is scaled by hand to 300.
        Stand(canvas, pixels, new PortraitPicture(Cheer(face, "laugh", 0, 0), outfit, null), left, top, 200 * CoachScale);
        // The number of titles goes on the cup, 308 units down its drawing: 310 + 1.5 * (-176 +
        // 172.48) is about 304.7. It is written after the coach, who would otherwise cover it.
        Write(canvas, Titles, Middle, top + CoachScale * (-176 + 308 * 0.56f), 15, Tones.Print);
    }

    /// <summary>At most six hang there, the newest lowest.</summary>
    private void DrawBanners(SKCanvas canvas, double pixels, ScenePicture thing)
    {
        // Eight titles show six banners, numbered 3 to 8, and the last one starts at x 1288. With
        // no titles the loop doesn't run.
        int count = Math.Min(Titles, MostBanners);
        for (int i = 0; i < count; i++)
        {
            float x = Width - 56 - 96 * (count - i), y = i == count - 1 ? 36 : -8;
            DrawPart(canvas, pixels, thing with { Name = "title.banner", First = Team.Mark }, x, y, 84 / 108f);
            // The emblem is brought to a width of 54, which with 15 on either side fills the
            // banner's 84.
            DrawPart(canvas, pixels, Team.Emblem, x + 15, y + 24, 54 / (float)Team.Emblem.Frame.Width);
            // White is kept where it contrasts at least 3 to 1 with the banner; otherwise the
            // print colour is used.
            Write(canvas, Titles - count + i + 1, x + 42, y + 120, 34, AccentColors.Contrast(Colors.White, Team.Mark) >= 3 ? Colors.White : Tones.Print);
        }
    }

    private static void Write(SKCanvas canvas, int number, float x, float middle, float size, Color color)
    {
        using SKFont font = new(Lettering.Heavy, size);
        using SKPaint ink = new() { IsAntialias = true, Color = new SKColor(color.R, color.G, color.B) };
        // Text is placed by its baseline, so it is lowered by about a third of its size to look
        // centred on the given height.
        canvas.DrawText(Figures.Whole(number), x, middle + size * 0.36f, SKTextAlign.Center, font, ink);
    }

    private void Stand(SKCanvas canvas, double pixels, PortraitPicture person, float x, float y, float size)
    {
        // The gap between portrait and floor is converted to the portrait's units, to tell how far
        // the body goes on. The coach has 796 - 310 - 300 = 186 left; the player in front at y 612
        // with size 262 is already below the floor and gets 0.
        float scale = size / (float)PortraitPicture.Side;
        // The standing picture begins above the portrait, so it is moved up by that part to leave
        // the portrait at y.
        DrawPart(canvas, pixels, new StandingPicture(person, Math.Max(0, (Floor - y - size) / scale)), x, y - (float)StandingPicture.Above * scale, scale);
    }

    /// <param name="Jersey">What the players wear.</param>
    /// <param name="Wall">The colour of the stands.</param>
    /// <param name="Mark">The colour of banners.</param>
    /// <param name="Emblem">On them.</param>
    internal sealed record Club(JerseyPicture Jersey, Color Wall, Color Mark, Picture Emblem)
    {
        /// <summary>
        /// The walls and the banners both derive from the team's one colour, while the jersey and
        /// the logo are looked up by team.
        /// </summary>
        public static Club Of(SportsTeam team)
        {
            Color first = TeamUiUtils.GetTeamColor(team);
            return new Club(TeamUiUtils.GetJersey(team), Tones.Wall(first), AccentColors.Of(first, true).Mark, TeamUiUtils.GetTeamLogo(team));
        }
    }
}
