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
            StandingsContent.Rows =
            [
                .. minorTeam.GetStandings(team).Select((other, index) => StandingsRow.Of(other, index + 1, other.Id == team.id) with { Streak = other.Streak }),
            ];
        }
    }
}
