using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Where a team stands in its huddle, seen from the floor: equally far apart on an ellipse, heads inwards, with one place free below.</summary>
internal sealed class HuddleRing
{
    /// <summary>The middle of a face in a portrait: around it everybody is turned.</summary>
    private static readonly SKPoint Face = new(100, 90);

    private const double WidthShare = 0.405;
    private const double HeightShare = 0.4;

    /// <summary>Between the last and the first player, in steps from one to the next.</summary>
    private const double FreeSteps = 2.15;

    /// <summary>How large a portrait is, in steps.</summary>
    private const double PortraitSteps = 1.29;

    private const int Parts = 720;

    private readonly SKMatrix[] places;

    public HuddleRing(Size room, int count)
    {
        (double a, double b) = (room.Width * WidthShare, room.Height * HeightShare);
        Center = new SKPoint((float)room.Width / 2, (float)room.Height / 2);
        double[] way = new double[Parts + 1];
        for (int i = 0; i < Parts; i++)
        {
            way[i + 1] = way[i] + SKPoint.Distance(GetPoint(i), GetPoint(i + 1));
        }

        double step = way[Parts] / (count - 1 + FreeSteps);
        Unit = (float)(step * PortraitSteps / PortraitPicture.Side);
        places = [.. Enumerable.Range(0, count).Select(player => Place(GetPoint(Array.FindIndex(way, length => length >= (FreeSteps / 2 + player) * step))))];

        // From the lowest point clockwise.
        SKPoint GetPoint(int part)
        {
            double angle = part * 2 * Math.PI / Parts;
            return new SKPoint(Center.X - (float)(a * Math.Sin(angle)), Center.Y + (float)(b * Math.Cos(angle)));
        }
    }

    public SKPoint Center { get; }

    /// <summary>How many pixels of the page one unit of a portrait takes.</summary>
    public float Unit { get; }

    /// <summary>Leads from the units of somebody's portrait to the page.</summary>
    public SKMatrix this[int player] => places[player];

    private SKMatrix Place(SKPoint face)
    {
        float angle = MathF.Atan2(Center.X - face.X, face.Y - Center.Y);
        return SKMatrix.CreateTranslation(-Face.X, -Face.Y)
            .PostConcat(SKMatrix.CreateScale(Unit, Unit))
            .PostConcat(SKMatrix.CreateRotation(angle))
            .PostConcat(SKMatrix.CreateTranslation(face.X, face.Y));
    }
}
