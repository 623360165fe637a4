namespace Vexa.Desktop.Screens.Minors;

/// <summary>The table of the minor team's division is a trellis, up which a plant climbs to the team's own place.</summary>
public sealed partial class MinorTeamStandingsScreen : AbstractPlayerScreen
{
    /// <summary>In the middle of the team's row.</summary>
    private const double FlowerLine = 32;

    public MinorTeamStandingsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MINOR_TEAM_STANDINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is { } minorTeam && CoachTeam is { } team)
        {
            Heading.Subtitle = minorTeam.GetTeamCompleteName(team).WithoutArticle();
            List<AiMinorTeam> standings = minorTeam.GetStandings(team);
            Standings.Show(
                standings.ConvertAll(other => StandingsRow.Of(other, GetPlace(standings, other), other.Id == team.Id) with { Streak = Figures.Streak(other.CountStreak()) }),
                new Climber(team, FindBest(minorTeam)) { Classes = { "climber" }, FlowerLine = FlowerLine });
            Coach.IsVisible = minorTeam.MinorCoach is { } coach && Coach.SetNpc(coach);
        }
    }

    private static BasketballPlayer? FindBest(BasketballMinorTeam minorTeam) =>
        minorTeam.GetListRankedPlayerGameStats().Select(stats => minorTeam.ListPlayers.Find(player => player.Id == stats.PlayerId)).FirstOrDefault(player => player is not null)
        ?? minorTeam.ListPlayers.FirstOrDefault();

    /// <summary>Who won as much shares a place.</summary>
    private static int GetPlace(List<AiMinorTeam> standings, AiMinorTeam team) => 1 + standings.Count(other => other.GetWinPercentage() > team.GetWinPercentage());
}
