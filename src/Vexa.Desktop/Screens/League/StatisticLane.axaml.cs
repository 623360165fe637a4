using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.League;

/// <summary>What a team does in one statistic. Its ball rolls from the last place in the league, at the left, to its own.</summary>
public sealed partial class StatisticLane : GameControl
{
    /// <summary>Where the ball lies for the last place and for the first, from 0 to 1.</summary>
    private const double Last = 0.045;

    private const double First = 0.955;

    private static readonly TimeSpan RollTime = TimeSpan.FromSeconds(0.5);

    public StatisticLane() => InitializeComponent();

    public StatisticLane(BasketballTeam team, string label, string figure, int place, int teams)
        : this()
    {
        (Label.Text, Figure.Text, Place.Text) = (label, figure, Figures.Place(place));
        Floor.Source = new LanePicture(1);
        Ball.Team = team;
        double end = teams < 2 ? First : First - (First - Last) * (place - 1) / (teams - 1);
        Trail.Ratio = end;
        StagePanel.SetPlace(Ball, Motion.Instance.IsFull ? Last : end);
        Dispatcher.UIThread.Post(() => Roll(end), DispatcherPriority.Loaded);
    }

    private void Roll(double end)
    {
        Ball.Transitions = Motion.Instance.IsFull ? [new DoubleTransition { Property = StagePanel.PlaceProperty, Duration = RollTime, Easing = new CubicEaseOut() }] : null;
        StagePanel.SetPlace(Ball, end);
    }
}
