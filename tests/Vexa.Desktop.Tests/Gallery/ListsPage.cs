/*
 * Shows four lists in a two-column grid: games, scorers, a leaderboard and messages. Each Get
 * method turns sample data into ListRow items, and List wraps them in a panel with a RowList.
 * SampleSeason.Reach must run before them, because they read the season and the coached team.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Rows of games, players, teams and messages.</summary>
public sealed class ListsPage : UserControl
{
    public ListsPage()
    {
        SampleSeason.Reach();
        Content = new UniformGrid
        {
            Columns = 2,
            ColumnSpacing = 16,
            RowSpacing = 16,
            Margin = new(20),
            Children = { List("standings", GetGames()), List("standings", GetScorers()), List("standings", GetLeaderboard()), List("portraits", GetMessages()) },
        };
    }

    /// <summary>
    /// The rows argument becomes the style class of the RowList. ToList runs the lazy queries once,
    /// here, and the height is capped at 43 * 8 = 344, so longer lists such as the 60 scorers have
    /// to scroll.
    /// </summary>
    private static Border List(string rows, IEnumerable<ListRow> items) =>
        new() { Classes = { "panel", "flush" }, Child = new RowList { Classes = { rows }, ItemsSource = items.ToList(), MaxHeight = 43 * 8 } };

    /// <summary>
    /// Up to five games of the previous day and then up to two of today, so that played and coming
    /// games stand together. A missing day counts as an empty list.
    /// </summary>
    private static IEnumerable<ListRow> GetGames()
    {
        BasketballSeason season = SampleSeason.Season;
        List<BasketballGameScore> yesterday = season.GetGameDay(season.CurrentDay - 1)?.ListGameScores ?? [];
        List<BasketballGameScore> today = season.GetCurrentGameDay()?.ListGameScores ?? [];
        return yesterday.Take(5).Concat(today.Take(2)).Select(game => ScoreboardRow.Of(game, season.GetTeamById(game.HomeTeamId)!, season.GetTeamById(game.VisitorTeamId)!));
    }

    /// <summary>
    /// Sorts before numbering, so index 0 is the best scorer. The last argument marks players of
    /// the coached team.
    /// </summary>
    private static IEnumerable<ListRow> GetScorers() => SampleSeason.Season.GetAllListPlayers().OrderByDescending(player => player.GetSeasonPtsPerGame()).Take(60).Select((player, index) =>
        RankingRow.Of(player, SampleSeason.Season.GetPlayerTeamById(player.Id), player.GetSeasonPtsPerGame().ToSimplePercentageString(), index, SampleSeason.Coached.ListPlayers.Contains(player)));

    /// <summary>
    /// Points are made up and fall by 87 a place: 2410, 2323, 2236 and so on. The fifth row, index
    /// 4, is the one marked.
    /// </summary>
    private static IEnumerable<ListRow> GetLeaderboard() => SampleSeason.Season.ListTeams.Take(8).Select((team, index) =>
        LeaderboardRow.Of(new TeamAvatar(team.City, team.Name, team.Color, team.Logo).ToString(), index, 2410 - index * 87, index == 4));

    /// <summary>
    /// Mixes unread and read messages, faces and logos, and one subject long enough to test how a
    /// row copes with its text.
    /// </summary>
    private static IEnumerable<ListRow> GetMessages() =>
    [
        new InboxRow("1", "Nia Ferrant", "Two questions about your bench before tonight") { IsUnread = true, Portrait = Face(0) },
        new InboxRow("2", "Portland Ironwoods", "Trade offer: a point guard for your second-round pick and the right to swap") { IsUnread = true, Portrait = TeamUiUtils.GetTeamLogo(SampleSeason.Season.ListTeams[2]) },
        new InboxRow("3", "League office", "Trades close on day 45") { Portrait = TeamUiUtils.GetTeamLogo("League Office") },
        new InboxRow("4", "Omar Castellane", "A full house for the rivalry game") { Portrait = Face(3) },
    ];

    /// <summary>
    /// The number is a position in the coached team's player list, so that list needs at least four
    /// players for the messages above.
    /// </summary>
    private static Picture Face(int player) => TeamUiUtils.GetPortrait(SampleSeason.Coached.ListPlayers[player], SampleSeason.Coached);
}
