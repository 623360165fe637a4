namespace Vexa.Desktop.Screens.Minors;

/// <summary>The table of the minor team's division.</summary>
public sealed partial class MinorTeamStandingsScreen : AbstractPlayerScreen
{
    public MinorTeamStandingsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MINOR_TEAM_STANDINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is { } minorTeam && coachTeam is { } team)
        {
            Subtitle = minorTeam.GetTeamCompleteName(team);
            List<AiMinorTeam> standings = minorTeam.GetStandings(team);
            StandingsContent.Rows = standings.ConvertAll(other => StandingsRow.Of(other, GetPlace(standings, other), other.Id == team.id) with { Streak = Figures.Streak(other.CountStreak()) });
        }
    }

    /// <summary>Who won as much shares a place.</summary>
    private static int GetPlace(List<AiMinorTeam> standings, AiMinorTeam team) => 1 + standings.Count(other => other.GetWinPercentage() > team.GetWinPercentage());
}
