using Avalonia.Interactivity;

namespace Vexa.Desktop.Widgets;

/// <summary>Who a coach is, what he has won, what he can do, and how far it is to his next level.</summary>
public sealed partial class CoachProfile : GameControl
{
    private static readonly TimeSpan GrowthTime = TimeSpan.FromSeconds(0.5);

    public CoachProfile() => InitializeComponent();

    /// <summary>He has won enough to learn more.</summary>
    public event Action? TrainingWanted;

    /// <param name="coach">The coach.</param>
    /// <param name="job">What he is, and where.</param>
    /// <param name="task">What he does there, if that has to be said.</param>
    /// <param name="hasMoreToLearn">Whether another level would bring him anything.</param>
    public void Show(MinorCoach coach, string job, string? task = null, bool hasMoreToLearn = true)
    {
        CoachName.Text = coach.GetCompleteName();
        JobTitle.Text = job;
        JobTask.Text = task;
        JobTask.IsVisible = task is not null;
        CoachSubtitle.Text = GetString("minor_team_coach_subtitle", coach.Age);
        CoachBio.Text = coach.Bio;
        Stars.Level = coach.Level;
        StatsCoachingRecord.Text = $"{coach.Wins}-{coach.Loses}";
        StatsCoachingRecordPercentage.Text = Figures.Ratio(coach.GetWinningPercentage());
        StatsCoachingGrade.Text = MinorTeamCoachCell.GetGrade(coach);
        Skills.Children.Clear();
        Skills.Children.AddRange(CoachSkillLine.ListAll(coach));
        ShowLevel(coach, hasMoreToLearn);
    }

    /// <summary>He has just reached his next level.</summary>
    public void Celebrate() => Growth.Start(Stars, 0.6, GrowthTime);

    private void ShowLevel(MinorCoach coach, bool hasMoreToLearn)
    {
        TrainingButton.IsVisible = hasMoreToLearn && coach.CanLevelUp();
        Progress.IsVisible = hasMoreToLearn && !TrainingButton.IsVisible && !coach.HasReachedMaxLevel();
        int required = MinorCoach.GetRequiredWinsForLevel(coach.Level + 1);
        NextLevelProgressBar.UpdateBar(coach.Wins, 0, required, animate: true);
        NextLevelLabel.Text = GetString("coaches_next_level", required - coach.Wins);
    }

    private void OnTrainingClick(object? sender, RoutedEventArgs e) => TrainingWanted?.Invoke();
}
