/*
 * Paints the ground, then scenery, visitors, the club's possessions and the arena from back to
 * front on one canvas. Draw sets the plan's units once; the private methods work inside them and
 * undo their own transforms with Save and Restore. The court follows straight after the arena, so
 * that things standing nearer can cover it.
 */
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The place around the club's arena as one drawing.</summary>
/// <param name="Level">The arena's, from 1 to 5.</param>
/// <param name="Owned">What the club has built there.</param>
/// <param name="Visitors">How many people walk about.</param>
/// <param name="Numbers">The retired ones, on their banners.</param>
/// <param name="Colors">The team's, by day or by night.</param>
/// <param name="Emblem">It lies on the court.</param>
public sealed record PlacePicture(int Level, IReadOnlyList<PlaceThing> Owned, int Visitors, IReadOnlyList<int> Numbers, ScenePicture Colors, Picture Emblem) : Picture
{
    private const float EmblemSize = 660;
    private const int BannerLetters = 15;

    /// <summary>The emblem lies flat on the floor.</summary>
    private static readonly SKMatrix OnFloor = new(0.0606f, -0.0606f, 0, 0.035f, 0.035f, 0, 0, 0, 1);

    /// <summary>The middles of the four banners, and how they hang.</summary>
    private static readonly SKPoint[] Banners = [new(-33.4f, -68), new(-3.1f, -50.6f), new(27.2f, -33), new(57.5f, -15.6f)];
    /// <summary>
    /// Slants the digits along the banner's edge: a point 10 to the right drops by 5.77, much as
    /// the banners themselves step down by 17.4 over 30.3.
    /// </summary>
    private static readonly SKMatrix OnBanner = new(1, 0, 0, 0.577f, 1, 0, 0, 0, 1);

    public override Size Frame => PlacePlan.Size;

    /// <summary>
    /// A record would compare the two lists by reference; here separate lists with the same
    /// contents in the same order make equal pictures.
    /// </summary>
    public bool Equals(PlacePicture? other) =>
        other is not null
        && (Level, Visitors, Colors, Emblem) == (other.Level, other.Visitors, other.Colors, other.Emblem)
        && Owned.SequenceEqual(other.Owned)
        && Numbers.SequenceEqual(other.Numbers);

    /// <summary>
    /// Counts stand in for the lists: equal pictures have equal counts, and Equals tells apart
    /// those that merely share a hash.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(Level, Owned.Count, Visitors, Numbers.Count, Colors, Emblem);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        PlaceArt art = PlaceArt.Instance;
        canvas.Translate((float)PlacePlan.Origin.X, (float)PlacePlan.Origin.Y);
        canvas.Scale((float)PlacePlan.Scale);
        Colors.DrawLayers(canvas, art.Ground);
        PlaceThing arena = new($"arena.{Level}", 0, 0);
        // A larger X + Y is nearer and is painted later. Ties keep the order of joining, so the
        // arena at 0 comes after other things whose sum is 0. Take stops quietly at the end of the
        // crowd when there are more visitors than figures.
        foreach (PlaceThing thing in art.Scenery.Concat(art.Crowd.Take(Visitors)).Concat(Owned).Append(arena).OrderBy(thing => thing.X + thing.Y))
        {
            Draw(canvas, thing);
            if (thing == arena)
            {
                DrawCourt(canvas);
            }
        }
    }

    private void Draw(SKCanvas canvas, PlaceThing thing)
    {
        // Locate answers in units of the whole picture, but the canvas is already moved and
        // scaled, so both steps are taken back here.
        Point place = (PlacePlan.Locate(thing.X, thing.Y) - PlacePlan.Origin) / PlacePlan.Scale;
        canvas.Save();
        canvas.Translate((float)place.X, (float)place.Y);
        canvas.Scale((float)thing.Scale);
        Colors.Dress(thing).DrawLayers(canvas, SceneArt.Get(thing.Scene).Layers);
        if (thing == PlaceArt.Instance.Spots["numbers"])
        {
            WriteNumbers(canvas);
        }

        if (thing.OnRoof is { } goods)
        {
            Roof.ClimbUp(canvas);
            Colors.DrawLayers(canvas, SceneArt.Get(goods).Layers);
        }

        canvas.Restore();
    }

    private void DrawCourt(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Concat(in OnFloor);
        // Any emblem is brought to a width of 660 and centred on the origin; on the floor a square
        // one becomes a diamond about 80 wide and 46 high.
        canvas.Scale(EmblemSize / (float)Emblem.Frame.Width);
        canvas.Translate(-(float)Emblem.Frame.Width / 2, -(float)Emblem.Frame.Height / 2);
        Emblem.Draw(canvas, EmblemSize);
        canvas.Restore();
        foreach (PlaceThing player in PlaceArt.Instance.Players.OrderBy(player => player.X + player.Y))
        {
            Draw(canvas, player);
        }
    }

    private void WriteNumbers(SKCanvas canvas)
    {
        using SKFont font = new(Lettering.Heavy, BannerLetters);
        using SKPaint ink = new() { IsAntialias = true };
        // Numbers after the fourth are left out, and with fewer the remaining banners stay blank.
        for (int i = 0; i < Math.Min(Numbers.Count, Banners.Length); i++)
        {
            ink.Color = (i % 2 == 0 ? Colors.First : Tones.Paper).ToSkia();
            canvas.Save();
            canvas.Translate(Banners[i].X, Banners[i].Y);
            canvas.Concat(in OnBanner);
            canvas.DrawText($"{Numbers[i]}", 0, 0, SKTextAlign.Center, font, ink);
            canvas.Restore();
        }
    }
}
