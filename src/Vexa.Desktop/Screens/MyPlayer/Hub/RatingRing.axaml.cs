using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls.Shapes;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>One of the player's five ratings as a ring that fills up, with what his shoes add to it.</summary>
public sealed partial class RatingRing : GameControl
{
    private const double FullCircle = 360;
    private const double Best = 100;

    public RatingRing() => InitializeComponent();

    /// <summary>In the order of the ratings; the later ones take longer to fill.</summary>
    public int Index { get; init; }

    public string? Title
    {
        get => Caption.Text;
        init => Caption.Text = value;
    }

    public void SetRating(int rating, int bonus)
    {
        Figure.Text = Figures.Whole(rating);
        Bonus.IsVisible = bonus > 0;
        BonusFigure.Text = Figures.Signed(bonus);
        Dispatcher.UIThread.Post(() => Fill(rating), DispatcherPriority.Loaded);
    }

    private void Fill(int rating)
    {
        Level.Transitions = !Motion.Instance.IsFull ? null :
        [
            new DoubleTransition
            {
                Property = Arc.SweepAngleProperty,
                Delay = TimeSpan.FromSeconds(0.35),
                Duration = TimeSpan.FromSeconds(0.75 + (0.2 * Index)),
                Easing = new CubicEaseOut(),
            },
        ];
        Level.SweepAngle = FullCircle * Math.Min(1, rating / Best);
    }
}
