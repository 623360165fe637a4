/*
 * Fills the tier overview each time the screen is opened: current and best tier, the stairs, the
 * team's points and a card per season goal. From here the coach can go on to a player's skill
 * trees.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>How high the club has climbed in the tiers, and what the season can still bring it in skill points.</summary>
public sealed partial class EpicModeScreen : AbstractPlayerScreen
{
    public EpicModeScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_EPIC_MODE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        EpicEngine engine = EpicEngine.GetInstance();
        int best = engine.GetProgression().MaxLevelReached;
        // Tiers count from zero inside and from one on the screen, so level 0 reads as 1. The
        // stairs take the raw numbers.
        CurrentTier.Text = GetString("epic_tiers_season_end_tiers_title", current.DdaLevel + 1);
        BestTier.Text = GetString("epic_tiers_max_level", best + 1);
        Stairs.Show(team, current.DdaLevel, best);
        Points.Show(team);
        // Without this, a second visit would add the goals again.
        Goals.Children.Clear();
        Goals.Children.AddRange(engine.GetSeasonGoals().Select(goal => new SeasonGoalCard(goal, EpicEngine.GetProgress(current, team, goal))));
    }

    private void OnTeachClick(object? sender, RoutedEventArgs e)
    {
        // The engine's pupil comes first, the team's best player second; with neither, the click
        // does nothing.
        if (CoachTeam is { } team && (EpicEngine.GetInstance().FindPupil(team) ?? team.GetBestPlayer()) is { } player)
        {
            NavigateToScreen<PlayerSkillsTreeScreen>(new PlayerDetailsArgs(team.Id, player.Id));
        }
    }
}
