/*
 * Draws a balance whose beam tilts with the gap between what both clubs give. Show loads the two
 * pans and sets the lean, an angle in degrees. Each change of that property, including the steps
 * of an animation, runs Place, which turns the beam and moves the pans to its ends. The coach's
 * pan hangs on the left and the partner's on the right, around a fixed pivot.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>A pair of scales with what both clubs give. It leans towards the side that gives more.</summary>
public sealed class TradeScale : Canvas
{
    /// <summary>
    /// A registered property rather than a field, so that a transition can animate it and
    /// OnPropertyChanged hears of it.
    /// </summary>
    private static readonly StyledProperty<double> LeanProperty = AvaloniaProperty.Register<TradeScale, double>("Lean");

    private const double MostLean = 12;
    private const int GapOfMostLean = 50;
    private const double BeamScale = 1.14;
    private const double PanScale = 1.2;
    private const double ArmLength = 122 * BeamScale;
    private const double PanFloor = 60 * PanScale;
    private const double PanWidth = 100 * PanScale;
    private const double RoomOnPan = 104;

    /// <summary>By how many stand on a pan. From the third on they stand close.</summary>
    private static readonly double[] PortraitSizes = [46, 46, 46, 42, 38, 34];
    private static readonly Point Pivot = new(199, 42);
    private static readonly TimeSpan LeanTime = TimeSpan.FromSeconds(0.5);

    private readonly SceneView beam = new() { Scene = "trade.beam", Width = 260 * BeamScale, Height = 30 * BeamScale, RenderTransformOrigin = RelativePoint.Center };
    private readonly Pan own = new();
    private readonly Pan partner = new();

    public TradeScale()
    {
        (Width, Height) = (398, 214);
        SceneView stand = new() { Scene = "trade.stand", Width = 120 * BeamScale, Height = 150 * BeamScale };
        // Brings the point 60, 18 of the stand's unscaled drawing onto the pivot; 60 is half its
        // width.
        Put(stand, Pivot.X - 60 * BeamScale, Pivot.Y - 18 * BeamScale);
        // Centers the beam on the pivot. As it also turns about its own center, the pivot stays
        // still at any lean.
        Put(beam, Pivot.X - beam.Width / 2, Pivot.Y - beam.Height / 2);
        Children.AddRange([stand, beam, own, partner]);
        // The lean starts at its default of 0, which raises no change, so the pans need this first
        // placing.
        Place();
    }

    /// <param name="gap">What the other club would lose by the trade.</param>
    public void Show(TradeSide ownSide, TradeSide partnerSide, int gap)
    {
        own.Show(ownSide);
        partner.Show(partnerSide);
        // Set before the new lean, or the change would not be animated. Without full motion, or
        // before the control is loaded, the beam jumps straight to its angle.
        Transitions = Motion.Instance.IsFull && IsLoaded
            ? [new DoubleTransition { Property = LeanProperty, Duration = LeanTime, Easing = new BackEaseOut() }]
            : null;
        // A gap of 25 gives 12 * 25 / 50 = 6 degrees; from 50 on, either way, it stays at 12. A
        // positive gap lowers the partner's pan.
        SetValue(LeanProperty, MostLean * Math.Clamp(gap, -GapOfMostLean, GapOfMostLean) / GapOfMostLean);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == LeanProperty)
        {
            Place();
        }
    }

    /// <summary>The pans hang straight down from the ends of the beam.</summary>
    private void Place()
    {
        double lean = GetValue(LeanProperty);
        beam.RenderTransform = new RotateTransform(lean);
        (double rise, double reach) = Math.SinCos(lean * Math.PI / 180);
        // The pans are moved but not turned. At 12 degrees the arm of about 139 puts this pan some
        // 29 higher and the partner's as much lower, and both about 3 closer to the pivot.
        Put(own, Pivot.X - reach * ArmLength - PanWidth / 2, Pivot.Y - rise * ArmLength - 2);
        Put(partner, Pivot.X + reach * ArmLength - PanWidth / 2, Pivot.Y + rise * ArmLength - 2);
    }

    private static void Put(Control control, double left, double top)
    {
        SetLeft(control, left);
        SetTop(control, top);
    }

    private sealed class Pan : Panel
    {
        private readonly SceneView dish = new() { Scene = "trade.pan", Width = PanWidth, Height = 96 * PanScale, VerticalAlignment = VerticalAlignment.Top };
        /// <summary>
        /// Ends just below the pan's floor; portraits and picks are aligned to its bottom and so
        /// stand on the dish.
        /// </summary>
        private readonly StackPanel load = new() { Orientation = Orientation.Horizontal, Height = PanFloor + 2, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Top };

        public Pan()
        {
            Width = PanWidth;
            IsHitTestVisible = false;
            Children.AddRange([dish, load]);
        }

        public void Show(TradeSide side)
        {
            dish.Team = side.Team;
            int count = side.Players.Count + side.Picks.Count;
            // The table covers 0 to 5 things, players and picks together; a sixth would be out of
            // range.
            double size = PortraitSizes[count];
            // Two of 46 leave 12 free, capped at a spacing of 3. Four of 38 need 152 of the 104,
            // so the spacing is (104 - 152) / 3 = -16 and they overlap. Below two there is no gap
            // to divide by.
            load.Spacing = count < 2 ? 0 : Math.Min(3, (RoomOnPan - count * size) / (count - 1));
            load.Children.Clear();
            load.Children.AddRange(side.Players.Select(player => new PictureView
            {
                Source = TeamUiUtils.GetPortrait(player, side.Team),
                Width = size,
                Height = size,
                CornerRadius = new CornerRadius(4, 4, 0, 0),
                VerticalAlignment = VerticalAlignment.Bottom,
            }));
            load.Children.AddRange(side.Picks.Select(_ => new SceneView { Scene = "trade.pick", Team = side.Team, Width = size, VerticalAlignment = VerticalAlignment.Bottom }));
        }
    }
}
