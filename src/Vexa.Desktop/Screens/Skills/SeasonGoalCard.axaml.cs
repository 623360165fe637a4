using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>A goal of the season, what it pays, and how far the team is.</summary>
public sealed partial class SeasonGoalCard : UserControl
{
    public SeasonGoalCard() => InitializeComponent();

    public SeasonGoalCard(EpicSeasonGoal goal, EpicEngine.GoalProgress progress)
        : this()
    {
        (GoalName.Text, Description.Text, Reward.Text) = (goal.Name, goal.Description, Figures.Grouped(goal.RewardSkillPoints));
        Reached.IsVisible = progress.IsReached;
        ProgressLine.IsVisible = !progress.IsReached && progress.Needed > 1;
        Progress.Ratio = RatioBar.GetRatio(progress.Done, 0, progress.Needed);
        Count.Text = $"{progress.Done}/{progress.Needed}";
    }
}
