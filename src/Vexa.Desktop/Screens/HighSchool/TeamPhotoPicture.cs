using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>A team photo: the gym, and before it everybody in his place, the last one in front.</summary>
internal sealed record TeamPhotoPicture(Size Room, ScenePicture Gym, IReadOnlyList<TeamPhotoPicture.Place> People) : Picture
{
    /// <summary>How much further down somebody reaches than his portrait, as a share of it.</summary>
    private const float Reach = 0.5f;

    public override Size Frame => Room;

    /// <summary>The same people in the same places are the same photo, which needn't be drawn again.</summary>
    public bool Equals(TeamPhotoPicture? other) => other is not null && Room == other.Room && Gym == other.Gym && People.SequenceEqual(other.People);

    public override int GetHashCode() => HashCode.Combine(Room, Gym, People.Count);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        double scale = Math.Max(Room.Width / Gym.Frame.Width, Room.Height / Gym.Frame.Height);
        Size gym = Gym.Frame * scale;
        Draw(canvas, Gym, new Rect(new Point((Room.Width - gym.Width) / 2, 0), gym), pixels);
        People.ToList().ForEach(person => DrawPerson(canvas, person, pixels));
    }

    /// <summary>The portrait's lowest line goes on, so that nobody behind the others ends in mid-air.</summary>
    private void DrawPerson(SKCanvas canvas, Place person, double pixels)
    {
        (Rect where, float bottom) = (person.Where, (float)person.Where.Bottom);
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, (float)Room.Width, bottom));
        Draw(canvas, person.Portrait, where, pixels);
        canvas.Restore();

        float length = (float)where.Height * Reach;
        canvas.Save();
        canvas.ClipRect(new SKRect(0, bottom - 0.5f, (float)Room.Width, bottom + length));
        canvas.Translate(0, bottom - 1);
        canvas.Scale(1, length);
        canvas.Translate(0, 2 - bottom);
        Draw(canvas, person.Portrait, where, pixels);
        canvas.Restore();
    }

    private void Draw(SKCanvas canvas, Picture picture, Rect where, double pixels) =>
        DrawPart(canvas, pixels, picture, (float)where.X, (float)where.Y, (float)(where.Width / picture.Frame.Width));

    internal readonly record struct Place(Picture Portrait, Rect Where);
}
