using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Media;
using Avalonia.Styling;
using SkiaSharp;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The team in its huddle, with a place free for the coach. The two beside it hold out their arms.</summary>
public sealed class Huddle : FillingPanel
{
    /// <summary>From 0, where the place is free, to 1, where the ring is closed.</summary>
    public static readonly StyledProperty<double> ClosenessProperty = AvaloniaProperty.Register<Huddle, double>(nameof(Closeness));

    private const int MostPlayers = 10;

    /// <summary>Of an arm, in units of a portrait.</summary>
    private const double ArmLength = 250;

    /// <summary>Where the hands wait: so far beside the middle, and above the lower edge.</summary>
    private const double HandX = 40;
    private const double HandY = 84;

    /// <summary>How far the hands reach over each other in the end.</summary>
    private const double Overlap = 70;

    private static readonly SKPoint LeftShoulder = new(30, 190);
    private static readonly SKPoint RightShoulder = new(170, 190);
    private static readonly TimeSpan ClosingTime = TimeSpan.FromMilliseconds(400);
    private static readonly string[] Mouths = ["grin", "smile", "laugh"];

    private readonly PictureView roof = new() { Covers = true };
    private readonly PictureView leftArm = new() { RenderTransformOrigin = RelativePoint.TopLeft };
    private readonly PictureView rightArm = new() { RenderTransformOrigin = RelativePoint.TopLeft };
    private readonly PictureView heads = new() { Covers = true };
    private int count = MostPlayers;

    static Huddle() => AffectsArrange<Huddle>(ClosenessProperty);

    public Huddle() => Children.AddRange([roof, leftArm, rightArm, heads]);

    public double Closeness
    {
        get => GetValue(ClosenessProperty);
        set => SetValue(ClosenessProperty, value);
    }

    public void Show(BasketballTeam team)
    {
        EmblemDesign design = TeamUiUtils.GetDesign(team);
        JerseyPicture jersey = TeamUiUtils.GetJersey(team);
        List<PortraitPicture> players = [.. team.ListPlayers.Take(MostPlayers).Select((player, index) =>
        {
            PortraitPicture portrait = TeamUiUtils.GetPortrait(Avatar.Of(player), jersey.Base, Tones.Trim(design), hasGround: false);
            return portrait with { Face = portrait.Face with { Mouth = Mouths[index % Mouths.Length] } };
        })];
        count = players.Count;
        roof.Source = new HuddleRoofPicture(players, design.First, Tones.Trim(design));
        heads.Source = new HuddlePicture(players);
        leftArm.Source = GetArm(players[0]);
        rightArm.Source = GetArm(players[^1]);
    }

    /// <summary>The coach has taken his place.</summary>
    public Task Close()
    {
        if (!Motion.Instance.IsFull)
        {
            return Task.CompletedTask;
        }

        Animation closing = new()
        {
            Duration = ClosingTime,
            Easing = new CubicEaseOut(),
            FillMode = FillMode.Forward,
            Children =
            {
                new KeyFrame { Cue = new Cue(0), Setters = { new Setter(ClosenessProperty, 0.0) } },
                new KeyFrame { Cue = new Cue(1), Setters = { new Setter(ClosenessProperty, 1.0) } },
            },
        };
        return closing.RunAsync(this);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        roof.Arrange(new Rect(finalSize));
        heads.Arrange(new Rect(finalSize));
        HuddleRing ring = new(finalSize, count);
        Reach(leftArm, ring[0].MapPoint(RightShoulder), -1, ring.Unit, finalSize);
        Reach(rightArm, ring[count - 1].MapPoint(LeftShoulder), 1, ring.Unit, finalSize);
        return finalSize;
    }

    private static ScenePicture GetArm(PortraitPicture owner) =>
        new("huddle.arm", owner.Outfit.Kit, owner.Outfit.Trim) { Skin = PortraitArt.Instance.Skins[owner.Face.Skin] };

    /// <param name="arm">Drawn with its hand at the right end.</param>
    /// <param name="shoulder">Where it begins.</param>
    /// <param name="side">-1 for the left one.</param>
    private void Reach(PictureView arm, SKPoint shoulder, int side, double unit, Size room)
    {
        if (arm.Source is not { } picture)
        {
            return;
        }

        Size size = picture.Frame * (ArmLength * unit / picture.Frame.Width);
        Point hand = new(room.Width / 2 + side * (HandX - Closeness * (HandX + Overlap)), room.Height - HandY);
        double angle = Math.Atan2(side * (shoulder.Y - hand.Y), side * (shoulder.X - hand.X));
        arm.Arrange(new Rect(size));
        arm.RenderTransform = new MatrixTransform(
            Matrix.CreateTranslation(-size.Width, -size.Height / 2)
            * Matrix.CreateScale(-side, 1)
            * Matrix.CreateRotation(angle)
            * Matrix.CreateTranslation(hand.X, hand.Y));
    }
}
