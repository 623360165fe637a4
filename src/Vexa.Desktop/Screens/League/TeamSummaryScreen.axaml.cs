/*
 * Shows one team's season, found by the team id in the navigation arguments. OnNavigateTo resolves
 * season and team and hands both to UpdateUi, which asks ClubYear for the team's figures and from
 * there takes one of two ways. With figures it fills record, ratings and lanes and lets
 * ShowLeaders add the players; without them it fills the fresh floor and stops. Lanes, leaders and
 * plates are added to their panels without clearing them first, so the filling isn't repeated when
 * the player comes back.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.League;

/// <summary>A team's season at a glance, on its own floor: its record, its places in the league, and who leads it in what.</summary>
public sealed partial class TeamSummaryScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Read with the indexer, which throws for a missing key: a statistic that turns up in
    /// ClubYear.Places needs its entry here.
    /// </summary>
    private static readonly Dictionary<ClubYear.Statistic, string> Labels = new()
    {
        [ClubYear.Statistic.Shooting] = "season_stat_shooting",
        [ClubYear.Statistic.Threes] = "season_stat_threes",
        [ClubYear.Statistic.Rebounds] = "season_stat_rebounds",
        [ClubYear.Statistic.Assists] = "season_stat_assists",
        [ClubYear.Statistic.Blocks] = "season_stat_blocks",
        [ClubYear.Statistic.Steals] = "season_stat_steals",
    };

    public TeamSummaryScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_SUMMARY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The controls still hold what the first visit put there; filling them again would double
        // the lanes and plates.
        if (fromBack)
        {
            return;
        }

        if (Season is { } current && args is LineupArgs { TeamId: { } teamId } && current.GetTeamById(teamId) is { } team)
        {
            UpdateUi(current, team);
        }
        else
        {
            Logger.Log("No team provided");
            Finish(true);
        }
    }

    private void UpdateUi(BasketballSeason current, BasketballTeam team)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Heading.Title = $"{team}";
        Hall.Team = Board.Team = Rope.Team = team;
        ClubYear? year = ClubYear.Find(current, team);
        Statistics.IsVisible = year is not null;
        Rope.IsVisible = FreshBoard.IsVisible = year is null;
        if (year is null)
        {
            FreshFloor.Fill(Fresh, team);
            return;
        }

        // Without a player the right side is null, which equals no year, so the title for the last
        // season is taken.
        bool isOver = year.Year != DataContainer.Instance.GetPlayer()?.SeasonsCount;
        RecordTitle.Text = GetString(isOver ? "summary_record_last" : "summary_record");
        int games = year.Wins + year.Losses;
        Record.Text = $"{year.Wins}-{year.Losses}";
        // Before the first game 0 / 0.0 would be NaN, hence the 0. The cast keeps the division
        // from being a whole one: 30-10 gives 0.75, not 0.
        RecordPercentage.Text = Figures.Ratio(games == 0 ? 0 : (double)year.Wins / games);
        Ratings.IsVisible = year.OffensiveRating is not null;
        OffensiveRating.Text = Figures.Average(year.OffensiveRating ?? 0);
        DefensiveRating.Text = Figures.Average(year.DefensiveRating ?? 0);
        Lanes.Children.AddRange(year.Places.Select(place => new StatisticLane(team, GetString(Labels[place.Statistic]), Write(place.Statistic, place.Value), place.Rank, year.Clubs)));
        ShowLeaders(current, team, year);
    }

    /// <summary>Whoever leads in several things stands there once. Who has left the league since isn't there.</summary>
    private void ShowLeaders(BasketballSeason current, BasketballTeam team, ClubYear year)
    {
        // Indexed below by the number of the statistic, so the order of these texts has to follow
        // the order of ClubYear.Statistic.
        string[] titles = GetStringArray("summary_leads");
        (BasketballPlayer Player, List<ClubYear.Leader> Leads)[] leaders =
        [
            .. from leader in year.Leaders
               group leader by leader.PlayerId into leads
               let player = current.GetPlayerById(leads.Key)
               where player is not null
               select (player, leads.ToList()),
        ];
        foreach ((int index, (BasketballPlayer player, List<ClubYear.Leader> leads)) in leaders.Index())
        {
            // One plate carries all the leads of its player: whoever leads in rebounds and blocks
            // gets one plate with two figures.
            LeaderPlate plate = new(player, [.. leads.Select(lead => (Write(lead.Statistic, lead.Value), titles[(int)lead.Statistic]))]);
            plate.Click += (_, _) => SeePlayerDetails(player.Id);
            Leaders.Children.Add(LeaderPlate.Stand(player, team, index, leaders.Length));
            Plates.Children.Add(LeaderPlate.Place(plate, leaders.Length));
        }
    }

    /// <summary>
    /// Shooting and threes are shares and written as ratios; the other statistics are averages.
    /// </summary>
    private static string Write(ClubYear.Statistic statistic, double value) =>
        statistic is ClubYear.Statistic.Shooting or ClubYear.Statistic.Threes ? Figures.Ratio(value) : Figures.Average(value);

    private void OnRankingsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TeamRankingsScreen>();
}
