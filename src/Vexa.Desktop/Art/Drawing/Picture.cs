using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Something that the program draws at any size. Equal pictures look the same, so they share their bitmaps.</summary>
public abstract record Picture
{
    /// <summary>The shaded side of a picture in the usual frame.</summary>
    protected static readonly SKPath RightHalf = SKPath.ParseSvgPathData("M60 -60H240V240H60Z");

    /// <summary>Width and height in the units in which the picture is drawn.</summary>
    public virtual Size Frame => new(120, 120);

    /// <summary>The picture of a name in the game's data: of a team's logo, a ring, a trophy, an achievement, an event, a scenario or a drawn place.</summary>
    public static Picture Find(string key) =>
        key.StartsWith("ring_", StringComparison.Ordinal) ? new RingPicture(key)
        : key.StartsWith("trophy_", StringComparison.Ordinal) ? new TrophyPicture(key)
        : SceneArt.Has(key) ? ScenePicture.Of(key, CoachedTeam.Find())
        : new EmblemPicture(EmblemDesign.Of(key));

    /// <summary>The picture as the ground of a place: what is left of it when it fills the whole room.</summary>
    public virtual Picture Cover(Size room) => CroppedPicture.Of(this, room);

    /// <summary>Draws the picture in its own units.</summary>
    /// <param name="canvas">Scaled so that the frame fills it.</param>
    /// <param name="pixels">The height on the screen; small pictures leave out what nobody could see and stress the rest.</param>
    public abstract void Draw(SKCanvas canvas, double pixels);

    /// <summary>Draws another picture as a part of this one.</summary>
    /// <param name="canvas">In the units of this picture.</param>
    /// <param name="pixels">The height of this picture on the screen.</param>
    /// <param name="part">The other one.</param>
    /// <param name="x">Where its left side is.</param>
    /// <param name="y">Where its upper side is.</param>
    /// <param name="scale">How large its units are here.</param>
    protected void DrawPart(SKCanvas canvas, double pixels, Picture part, float x, float y, float scale = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        part.Draw(canvas, pixels * scale * part.Frame.Height / Frame.Height);
        canvas.Restore();
    }

    /// <summary>The same, as wide as wanted.</summary>
    protected void DrawAt(SKCanvas canvas, double pixels, Picture part, double x, double y, double width) =>
        DrawPart(canvas, pixels, part, (float)x, (float)y, (float)(width / part.Frame.Width));
}
