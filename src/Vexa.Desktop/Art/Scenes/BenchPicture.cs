/*
 * Paints a bench scene from back to front: the backdrop for Kind, the things behind, the seat, the
 * things beside it, the people, and the things in front. Positions and sizes come from the
 * BenchPlan for Kind, while the club's colours come from Jersey. Draw hands people to DrawSitter
 * and things to DrawThing, which passes the owner and the hanging jersey on to methods of their
 * own. The order of the calls decides what covers what.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A kind of career, told by who sits on the bench. It is the same coach each time.</summary>
/// <param name="Kind">A name in "Art/benches.json".</param>
/// <param name="Coach">The face of the career's coach.</param>
/// <param name="Jersey">The club's, in whose colours everybody is dressed.</param>
/// <param name="IsWomenLeague">Then the players are women.</param>
public sealed record BenchPicture(string Kind, Person Coach, JerseyPicture Jersey, bool IsWomenLeague) : Picture
{
    /// <summary>
    /// Seat is the top of the bench scene. SittersEnd is four units lower, where a sitter's body
    /// stops and the legs take over.
    /// </summary>
    private const float Seat = 194;
    private const float SittersEnd = 198;

    /// <summary>How far a portrait goes on until the legs begin.</summary>
    private const float Down = 30;

    private const float LegsWidth = 0.88f;
    private const int OwnerAge = 66;

    /// <summary>Behind it stands the owner.</summary>
    private static readonly SKRect Window = new(22, 24, 156, 194);

    private static readonly Color Sleeve = Color.FromRgb(0x1C, 0x24, 0x30);

    public override Size Frame => new(341, 296);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        // The plan is looked up in a dictionary, so a Kind without an entry throws here, before
        // anything has been painted.
        BenchPlan plan = BenchPlan.Get(Kind);
        DrawAt(canvas, pixels, Scene($"kind.{Kind}"), 0, 0, Frame.Width);
        Array.ForEach(plan.Behind, thing => DrawThing(canvas, pixels, thing));
        DrawAt(canvas, pixels, Scene("bench.seat"), plan.Bench, Seat, Frame.Width);
        Array.ForEach(plan.Beside, thing => DrawThing(canvas, pixels, thing));
        canvas.Save();
        // The people lean as one group around the first sitter's middle at seat height, so People
        // must not be empty. Restoring afterwards keeps the things in front upright.
        canvas.RotateDegrees(plan.Lean, plan.People[0].At, SittersEnd);
        Array.ForEach(plan.People, sitter => DrawSitter(canvas, pixels, sitter));
        canvas.Restore();
        Array.ForEach(plan.Things, thing => DrawThing(canvas, pixels, thing));
        // Comes last, so that the sleeve lies over people and things alike.
        if (Kind == "challenge")
        {
            DrawSleeve(canvas);
        }
    }

    private static Color GetSkin(int skin) => PortraitArt.Instance.Skins[skin];

    private ScenePicture Scene(string name) => new(name, Jersey.Base, Jersey.Accent);

    private void DrawSitter(SKCanvas canvas, double pixels, BenchPlan.Sitter sitter)
    {
        bool isCoach = sitter.Who == "coach";
        // The coach keeps his own face and only changes into a suit; the plan's Age and Skin count
        // for players alone. The plan's Mood goes to both.
        Person person = (isCoach ? Coach with { Clothes = Clothes.Suit } : new Person(sitter.Who, IsWomenLeague, sitter.Age, Role.Player) { Skin = sitter.Skin }) with { Mood = sitter.Mood };
        PortraitPicture portrait = TeamUiUtils.GetPortrait(person, Jersey.Base, Jersey.Accent, hasGround: false);
        Face face = portrait.Face;
        // Whatever the plan leaves null stays as the portrait had it.
        portrait = portrait with { Face = face with { Mouth = sitter.Mouth ?? face.Mouth, Turn = sitter.Turn ?? face.Turn, Nod = sitter.Nod ?? face.Nod } };

        // Turns portrait units into units of this picture. A Size of half PortraitPicture.Side
        // gives 0.5, so Down then takes 15 units and the portrait itself ends at 198 - 15 = 183.
        float unit = sitter.Size / (float)PortraitPicture.Side, left = sitter.At - sitter.Size / 2;
        float top = SittersEnd - Down * unit - sitter.Size;
        // Moved up by what StandingPicture has above the portrait, so that the portrait's own top
        // lands on the height that the overlay below uses too.
        DrawPart(canvas, pixels, new StandingPicture(portrait, Down), left, top - (float)StandingPicture.Above * unit, unit);
        // The skin is read from the finished face, so the legs match it even where the plan names
        // no skin.
        ScenePicture legs = Scene(isCoach ? "bench.trousers" : "bench.shorts") with { Clothes = Jersey.Base, Skin = GetSkin(face.Skin) };
        // Starts 1.5 units above the end of the body, so that no gap shows between the two.
        DrawAt(canvas, pixels, legs, sitter.At - sitter.Size * LegsWidth / 2, SittersEnd - 1.5f, sitter.Size * LegsWidth);
        if (sitter.Over is { } over)
        {
            DrawAt(canvas, pixels, Scene(over), left, top, sitter.Size);
        }
    }

    private void DrawThing(SKCanvas canvas, double pixels, BenchPlan.Thing thing)
    {
        // These two names stand for pictures put together in code, so they must be caught before
        // the name is used for a scene.
        switch (thing.Scene)
        {
            case "owner":
                DrawOwner(canvas, pixels, thing);
                return;
            case "jersey":
                DrawJersey(canvas, pixels, thing);
                return;
        }

        ScenePicture scene = new(thing.Scene, thing.First ?? Jersey.Base, thing.Second ?? Jersey.Accent) { Skin = thing.Skin is { } skin ? GetSkin(skin) : null };
        float height = thing.Width * (float)(scene.Frame.Height / scene.Frame.Width);
        canvas.Save();
        // The origin moves to the middle of the thing, so that it turns and mirrors in place.
        // Mirroring acts before the turn, so Angle leans a mirrored thing the same way as a plain
        // one.
        canvas.Translate(thing.X + thing.Width / 2, thing.Y + height / 2);
        canvas.RotateDegrees(thing.Angle);
        canvas.Scale(thing.IsMirrored ? -1 : 1, 1);
        DrawAt(canvas, pixels, scene, -thing.Width / 2, -height / 2, thing.Width);
        if (thing.Word is { } word)
        {
            DrawWord(canvas, word);
        }

        canvas.Restore();
    }

    private void DrawOwner(SKCanvas canvas, double pixels, BenchPlan.Thing place)
    {
        // Key, age, skin and colours are fixed, so the owner doesn't change with the club or the
        // career.
        Person owner = new("owner 12", false, OwnerAge, Role.Coach) { Skin = 7, Clothes = Clothes.Suit };
        PortraitPicture portrait = TeamUiUtils.GetPortrait(owner, Color.FromRgb(0x2A, 0x2F, 0x3A), Tones.Gold, hasGround: false);
        portrait = portrait with { Face = portrait.Face with { Mouth = "firm", Turn = 0.9 } };
        canvas.Save();
        // Cuts the portrait off at the window's edges; the restore lifts this again for the things
        // that follow.
        canvas.ClipRect(Window);
        DrawAt(canvas, pixels, portrait, place.X, place.Y, place.Width);
        canvas.Restore();
    }

    private void DrawJersey(SKCanvas canvas, double pixels, BenchPlan.Thing place)
    {
        float middle = place.X + place.Width / 2;
        using SKPath hanger = new();
        // A rod from above down to the collar, then a bow 26 units to either side. It is drawn
        // before the jersey, which covers its lower part.
        hanger.MoveTo(middle, 26);
        hanger.LineTo(middle, place.Y);
        hanger.MoveTo(middle - 26, place.Y + 10);
        hanger.QuadTo(middle, place.Y - 14, middle + 26, place.Y + 10);
        using Ink ink = new(canvas, hanger);
        ink.Line(hanger, Tones.Steel, 2.6);
        DrawAt(canvas, pixels, Jersey with { Word = "", Number = 7 }, place.X, place.Y, place.Width);
    }

    /// <summary>
    /// Expects the origin in the middle of the thing, as DrawThing leaves it. The lettering keeps
    /// its size however wide the thing is, so long words need a wide one.
    /// </summary>
    private static void DrawWord(SKCanvas canvas, string word)
    {
        using SKFont font = new(Lettering.Heavy, 17);
        using SKPath shape = font.GetTextPath(word, new SKPoint(-font.MeasureText(word) / 2, 15));
        using Ink ink = new(canvas, shape);
        ink.Fill(shape, Tones.Print);
    }

    /// <summary>Whoever fires the coach stays out of the picture.</summary>
    private static void DrawSleeve(SKCanvas canvas)
    {
        using SKPath sleeve = SKPath.ParseSvgPathData("M264 -4H334V40H264Z");
        using SKPath shade = SKPath.ParseSvgPathData("M304 -4H334V40H298Z");
        using SKPath cuff = SKPath.ParseSvgPathData("M268 40H330V50H268Z");
        using Ink ink = new(canvas, shade);
        // The sleeve begins above the frame, so the arm seems to reach in from outside. The shade
        // shares its right edge and must follow it.
        ink.Fill(sleeve, Sleeve);
        ink.Fill(shade, Tones.Mix(Sleeve, Colors.Black, 0.3));
        ink.Fill(cuff, Tones.Paper);
    }
}
