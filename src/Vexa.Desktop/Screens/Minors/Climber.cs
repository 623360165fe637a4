/*
 * Draws a climbing plant as one control: a wavy stem with leaves from the lower edge up to
 * FlowerLine, and a flower there that can hold a player's portrait. The constructor picks the
 * pictures and makes the portrait the only child; layout puts that child in the middle of the
 * flower, and Render paints everything behind it. Render, measuring and arranging share Scale and
 * FlowerLine, so a change to one of them must keep flower and face together.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>A plant that has climbed up a trellis, with a face in its flower. It is as high as its place.</summary>
internal sealed class Climber : Decorator
{
    private const double Flower = 194;
    private const double StemWidth = 13;

    /// <summary>How far the stem swings to either side, and how high it climbs meanwhile.</summary>
    private const double Swing = 19;
    private const double Wave = 53;

    private static readonly Size Leaf = new(54, 41);

    private readonly ScenePicture flower;
    private readonly ScenePicture leaf;

    /// <param name="team">In whose colours it blooms.</param>
    /// <param name="player">Whose face it has, if anybody plays there.</param>
    public Climber(SportsTeam? team, BasketballPlayer? player)
    {
        leaf = ScenePicture.Of("plant.leaf", team);
        flower = ScenePicture.Of("plant.flower", team);
        // Black petals would not be seen in the dark.
        flower = flower with { First = AccentColors.Of(flower.First, isDark: true).Mark };
        if (player is not null)
        {
            // The cast relies on FrameFace putting an AvatarView into the border.
            Border face = Plant.FrameFace(player);
            ((AvatarView)face.Child!).Person = Avatar.Of(player) with { Mood = Mood.Excellent };
            Child = face;
        }
    }

    /// <summary>Where the middle of the flower is below the upper edge.</summary>
    public double FlowerLine { get; init; }

    private double Scale => Look.GetIsCompact(this) ? 0.8 : 1;

    public override void Render(DrawingContext context)
    {
        double size = Flower * Scale, wave = Wave * Scale, x = Bounds.Width / 2;
        Color green = SceneArt.Instance.GetColor("leaf", leaf);
        StreamGeometry stem = new();
        List<(Point Place, int Side)> leaves = [];
        using (StreamGeometryContext line = stem.Open())
        {
            line.BeginFigure(new Point(x, Bounds.Height), false);
            int side = 1;
            // One turn climbs a wave and swings to one side, and the last is cut off at
            // FlowerLine. At full scale, a height of 400 and a FlowerLine of 100 give ends at 347,
            // 294, 241, 188, 135 and 100.
            for (double y = Bounds.Height; y > FlowerLine; y -= wave, side = -side)
            {
                // A cubic curve reaches only three quarters of the way to its control points, so
                // 1.3 brings the bend to about Swing: 19 * 1.3 * 0.75 is 18.5.
                double bend = x - side * Swing * Scale * 1.3, end = Math.Max(FlowerLine, y - wave);
                line.CubicBezierTo(new Point(bend, y - wave / 3), new Point(bend, end + wave / 3), new Point(x, end));
                // Leaves that would start behind the flower are left out. In the same example the
                // limit is 197, so leaves grow at 373.5, 320.5, 267.5 and 214.5, but not at 161.5.
                if (y - wave / 2 > FlowerLine + size / 2)
                {
                    leaves.Add((new Point(x - side * Swing * Scale, y - wave / 2), -side));
                }
            }

            line.EndFigure(false);
        }

        context.DrawGeometry(null, new Pen(new SolidColorBrush(green), StemWidth * Scale, lineCap: PenLineCap.Round, lineJoin: PenLineJoin.Round), stem);
        foreach ((Point place, int side) in leaves)
        {
            // Scaling comes first, so a side of -1 mirrors the leaf about its own base and not
            // about the control's edge.
            using (context.PushTransform(Matrix.CreateScale(side, 1) * Matrix.CreateTranslation(place)))
            {
                Show(context, leaf, new Rect(new Point(0, -Leaf.Height * Scale), Leaf * Scale));
            }
        }

        Show(context, flower, new Rect(x - size / 2, FlowerLine - size / 2, size, size));
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double face = Flower * Scale * Plant.FaceWidth;
        Child?.Measure(new Size(face, face));
        // The plant asks for no room of its own; its height comes from whoever arranges it.
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double face = Flower * Scale * Plant.FaceWidth;
        if (Child is Border head)
        {
            head.CornerRadius = new CornerRadius(face / 2);
            head.Arrange(new Rect((finalSize.Width - face) / 2, FlowerLine - face / 2, face, face));
        }

        return finalSize;
    }

    private void Show(DrawingContext context, ScenePicture picture, Rect place) =>
        context.DrawImage(PictureCache.Instance.Get(picture, PixelSize.FromSize(place.Size, PictureView.GetPixelScale(this))), place);
}
