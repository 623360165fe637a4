/*
 * Draws two hands and puts the rings won on their fingers, with a label that tells about one ring
 * at a time. Show colours the hands, clears what it added before and goes through the fingers,
 * placing either a ring button or a dotted line on each. It then tells of the latest ring, and
 * pointing at or focusing another ring moves the label there. Positions are in the units of the
 * plan, where the right hand is the left one mirrored.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Path = Avalonia.Controls.Shapes.Path;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>
/// The hands of whoever's career this is, with his rings in the order won. The dotted fingers are free; when none is, the next ring takes
/// the place of the oldest.
/// </summary>
public sealed partial class RingHands : GameControl
{
    /// <summary>Where the second hand, which is drawn mirrored, ends.</summary>
    private const double RightEdge = 1038;

    /// <summary>A ring is this much wider than its finger, which hides the lower part of it.</summary>
    private const double RingWidth = 1.6;
    /// <summary>
    /// For a finger 70 wide the ring is 70 * 1.6 = 112 wide, and 112 * 0.6 = 67.2 of its height is
    /// seen.
    /// </summary>
    private const double SeenShare = 0.6;

    private const double LabelWidth = 280;
    private const double LabelHeight = 160;
    private const double TailSide = 22;
    private const double LineHeight = 24;

    /// <summary>On the left hand, in the picture's own units.</summary>
    private static readonly Finger Little = new(91, 294, -20, 63);
    private static readonly Finger Ring = new(180, 230, -8, 70);
    private static readonly Finger Middle = new(282, 212, 2, 72);
    private static readonly Finger Index = new(377, 244, 12, 70);
    private static readonly Finger Thumb = new(426, 389, 33, 81);

    /// <summary>
    /// The order in which the fingers are filled: ring number 1 goes on the first, number 10 on the
    /// last, number 11 on the first again.
    /// </summary>
    private static readonly Finger[] Fingers =
    [
        Ring, Middle, Index, Ring.Mirror(), Middle.Mirror(), Index.Mirror(), Little, Little.Mirror(), Thumb, Thumb.Mirror(),
    ];

    private readonly int drawn;

    public RingHands()
    {
        InitializeComponent();
        // Counts what the markup put into the plan. Show removes only what comes after, so this
        // must be read before anything is added.
        drawn = Plan.Children.Count;
    }

    public void Show(Person owner, BasketballTeam team, List<TrophyCabinet.WonRing> rings)
    {
        Color skin = PortraitArt.Instance.Skins[Casting.GetFace(owner).Skin];
        LeftHand.Source = ScenePicture.Of("trophy.hand", team) with { Skin = skin };
        RightHand.Source = ScenePicture.Of("trophy.hand.other", team) with { Skin = skin };
        Plan.Children.RemoveRange(drawn, Plan.Children.Count - drawn);
        for (int i = 0; i < Fingers.Length; i++)
        {
            Finger finger = Fingers[i];
            // Numbers start at 1 and the list runs from oldest to newest. Rings 1 and 11 both
            // belong to place 0, and FindLast picks 11.
            if (rings.FindLast(ring => (ring.Number - 1) % Fingers.Length == i) is { } ring)
            {
                Add(CreateRing(ring, finger), finger, finger.Width * RingWidth, finger.Width * RingWidth * SeenShare);
            }
            else
            {
                Add(CreateFreePlace(skin), finger, finger.Width, LineHeight);
            }
        }

        Label.IsVisible = Tail.IsVisible = rings.Count > 0;
        if (rings.LastOrDefault() is { } latest)
        {
            Tell(latest, Fingers[(latest.Number - 1) % Fingers.Length]);
        }
    }

    private Button CreateRing(TrophyCabinet.WonRing ring, Finger finger)
    {
        // The picture is a full square, but the plan is only as high as the part to be seen, and
        // clipping cuts off the rest below.
        double side = finger.Width * RingWidth;
        PictureView picture = new() { Source = Picture.Find(ring.Ring.Sprite) };
        PlanPanel.SetPlace(picture, new Rect(0, 0, side, side));
        Button button = new()
        {
            Classes = { "ring" },
            ClipToBounds = true,
            Content = new PlanPanel { Plan = new Size(side, side * SeenShare), Children = { picture } },
        };
        AutomationProperties.SetName(button, ring.Ring.Name);
        button.PointerEntered += (_, _) => Tell(ring, finger);
        // Focus tells the same as the pointer, so the keyboard reaches every ring shown.
        button.GotFocus += (_, _) => Tell(ring, finger);
        return button;
    }

    /// <summary>
    /// Dashes of no length with round caps come out as dots. The shape is stretched to the place it
    /// gets, and lets the pointer through.
    /// </summary>
    private static Path CreateFreePlace(Color skin) => new()
    {
        Data = Geometry.Parse("M0 0Q32 10 64 0M0 14Q32 24 64 14"),
        Stretch = Stretch.Fill,
        Stroke = new SolidColorBrush(Tones.Mix(skin, Colors.Black, 0.45)),
        StrokeThickness = 3,
        StrokeDashArray = [0, 2],
        StrokeLineCap = PenLineCap.Round,
        IsHitTestVisible = false,
    };

    private void Add(Control control, Finger finger, double width, double height)
    {
        // The finger's point is the middle of the control, not its corner, and the control turns
        // about that middle.
        PlanPanel.SetPlace(control, new Rect(finger.X - width / 2, finger.Y - height / 2, width, height));
        control.RenderTransform = new RotateTransform(finger.Angle);
        Plan.Children.Add(control);
    }

    private void Tell(TrophyCabinet.WonRing ring, Finger finger)
    {
        RingName.Text = ring.Ring.Name;
        (RingNumber.Text, RingTitle.Text) = (RingTexts.DescribeNumber(ring), RingTexts.DescribeTitle(ring));
        RingTitle.IsVisible = RingTitle.Text is not null;
        // The label is centred under the finger but kept within the picture. At X 91 it would
        // begin at 91 - 140 = -49, so it begins at 0. The tail is not held back and still points
        // to the finger.
        double left = Math.Clamp(finger.X - LabelWidth / 2, 0, RightEdge - LabelWidth);
        // The lower edge of the seen part, before turning: for Y 230 and width 70 that is 230 +
        // 33.6 = 263.6.
        double top = finger.Y + finger.Width * RingWidth * SeenShare / 2;
        PlanPanel.SetPlace(Tail, new Rect(finger.X - TailSide / 2, top, TailSide, TailSide));
        PlanPanel.SetPlace(Label, new Rect(left, top + TailSide, LabelWidth, LabelHeight));
    }

    /// <summary>Where a ring sits, and how it is turned.</summary>
    private sealed record Finger(double X, double Y, double Angle, double Width)
    {
        /// <summary>
        /// X 180 with angle -8 becomes X 858 with angle 8. Height and width stay.
        /// </summary>
        public Finger Mirror() => this with { X = RightEdge - X, Angle = -Angle };
    }
}
