using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>
/// A player, or what a coach can do, as it grows in its pot: a leaf for each level that was learned, the face in a bud, and in a flower
/// once it is ready.
/// </summary>
internal sealed class Plant : Decorator
{
    private const double Bud = 140;
    private const double Flower = 164;
    private const double StemWidth = 7;
    private const double BareStem = 34;

    /// <summary>The first levels let a plant shoot up; with so many it has two thirds of its height.</summary>
    private const double LevelsOfGrowth = 7;

    /// <summary>In less room than this the heads are smaller, too.</summary>
    private const double FullRoom = 560;

    /// <summary>Where the face is in a picture of 180.</summary>
    internal const double FaceWidth = 106 / 180.0;
    private const double BudFaceLine = 100 / 180.0;

    private const double FaceZoom = 1.3;

    private static readonly Size Pot = new(72, 66);
    private static readonly Size Leaf = new(44, 33);
    private static readonly Color Petals = Color.FromRgb(0xE0, 0x9C, 0x1C);
    private static readonly ScenePicture PotPicture = Draw("plant.pot");
    private static readonly ScenePicture LeafPicture = Draw("plant.leaf");
    private static readonly ScenePicture BudPicture = Draw("plant.bud");
    private static readonly ScenePicture FlowerPicture = Draw("plant.flower");
    private static readonly Color Green = SceneArt.Instance.GetColor("leaf", LeafPicture);

    private readonly int leaves;
    private readonly bool blooms;
    private readonly Border face;

    public Plant(BasketballPlayer player, bool blooms)
        : this(CreatePortrait(player), player.GetTrainingStars(), blooms)
    {
    }

    public Plant(Control head, int leaves, bool blooms)
    {
        (this.leaves, this.blooms) = (leaves, blooms);
        Child = face = Frame(head);
    }

    /// <summary>The face as it looks out of a flower.</summary>
    public static Border FrameFace(BasketballPlayer player) => Frame(CreatePortrait(player));

    public override void Render(DrawingContext context)
    {
        (Point head, double size) = FindHead(Bounds.Size);
        Point ground = new(head.X, Bounds.Height - Pot.Height + 4);
        context.DrawLine(new Pen(new SolidColorBrush(Green), StemWidth, lineCap: PenLineCap.Round), ground, head);
        double gap = (ground.Y - head.Y - size / 3 - BareStem) / Math.Max(1, leaves);
        for (int i = 0; i < leaves; i++)
        {
            Matrix side = Matrix.CreateScale(i % 2 == 0 ? 1 : -1, 1);
            using (context.PushTransform(side * Matrix.CreateTranslation(ground.X, ground.Y - BareStem / 2 - i * gap)))
            {
                Show(context, LeafPicture, new Rect(0, -Leaf.Height, Leaf.Width, Leaf.Height));
            }
        }

        Show(context, PotPicture, new Rect(head.X - Pot.Width / 2, Bounds.Height - Pot.Height, Pot.Width, Pot.Height));
        Show(context, blooms ? FlowerPicture : BudPicture, new Rect(head.X - size / 2, head.Y - size * (blooms ? 0.5 : BudFaceLine), size, size));
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double width = FindHead(availableSize).Size * FaceWidth;
        face.Measure(new Size(width, width));
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        (Point head, double size) = FindHead(finalSize);
        double width = size * FaceWidth;
        face.CornerRadius = new CornerRadius(width / 2);
        face.Arrange(new Rect(head.X - width / 2, head.Y - width / 2, width, width));
        return finalSize;
    }

    private static AvatarView CreatePortrait(BasketballPlayer player)
    {
        AvatarView portrait = new()
        {
            HasGround = false,
            CornerRadius = default,
            RenderTransform = new ScaleTransform(FaceZoom, FaceZoom),
            RenderTransformOrigin = new RelativePoint(0.5, 0.45, RelativeUnit.Relative),
        };
        portrait.SetPlayer(player, CoachedTeam.Find());
        return portrait;
    }

    private static Border Frame(Control head) => new() { ClipToBounds = true, Child = head };

    private static ScenePicture Draw(string name) => new(name, Petals, Tones.Paper);

    /// <summary>Where the middle of the face is, and how large bud or flower are.</summary>
    private (Point Face, double Size) FindHead(Size room)
    {
        double size = (blooms ? Flower : Bud) * Math.Clamp(room.Height / FullRoom, 0.75, 1);
        double lowest = room.Height - Pot.Height - BareStem - size / 2;
        double growth = 1 - Math.Exp(-leaves / LevelsOfGrowth);
        return (new Point(room.Width / 2, lowest - growth * Math.Max(0, lowest - size / 2)), size);
    }

    private void Show(DrawingContext context, ScenePicture picture, Rect place) =>
        context.DrawImage(PictureCache.Instance.Get(picture, PixelSize.FromSize(place.Size, PictureView.GetPixelScale(this))), place);
}
