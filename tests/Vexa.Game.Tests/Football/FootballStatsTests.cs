/*
 * Checks who leads the football statistics and who receives the awards, in small seasons whose
 * figures are set by hand. Ties are settled by the order in which the clubs joined the season, so
 * the order of the AddNewTeam calls is part of each expectation.
 */
namespace Vexa.Game.Tests.Football;

public sealed class FootballStatsTests
{
    [Fact]
    public void Leaders_and_ranks_follow_the_order_of_the_league_where_figures_are_equal()
    {
        using TestWorld world = new();
        FootballSeason season = new();
        foreach (string city in new[] { "Akron", "Boise", "Casper" })
        {
            season.AddNewTeam(SampleFootballCareer.CreateTeam(city));
        }

        // Nobody has thrown for a yard yet, and a lead of zero yards counts as no leader.
        Assert.Null(FootballStatsEngine.GetMostPassingYardsPlayer(season));
        FootballPlayer[] quarterbacks = [.. season.ListTeams.Select(team => team.ListPlayers[0])];
        (quarterbacks[1].SeasonPassingTotalYards, quarterbacks[2].SeasonPassingTotalYards) = (4000, 4000);

        Assert.Same(quarterbacks[1], FootballStatsEngine.GetMostPassingYardsPlayer(season));
        Assert.Equal(["Boise", "Casper", "Akron"], FootballStatsEngine.GetTeamAveragePassingRankings(season).Select(team => team.City));
    }

    [Fact]
    public void The_votes_go_to_whoever_has_done_most()
    {
        using TestWorld world = new();
        DataContainer.Instance.Open(GameType.Football);
        DataContainer.Instance.AddNewSave();
        FootballSeason season = new();
        season.AddNewTeam(SampleFootballCareer.CreateTeam("Akron"));
        season.AddNewTeam(SampleFootballCareer.CreateTeam("Boise"));
        FootballPlayer[] players = [.. season.ListTeams.SelectMany(team => team.ListPlayers)];
        foreach ((int index, FootballPlayer player) in players.Take(5).Index())
        {
            player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
            // The five rookies score 100, 99, 98, 97 and 96, in roster order.
            player.ApplyCoachingBonus(100 - index);
        }

        players[^1].ApplyCoachingBonus(-30);
        FootballAwarder.VoteForPlayersOfWeek(season, null);
        FootballAwarder.VoteForMvpPlayers(season, null);
        FootballAwarder.VoteForRookieOfYear(season);

        Assert.Equal([FootballPlayer.TitlePlayerWeek, FootballPlayer.TitlePlayerMvp], players[0].ListTitles);
        Assert.All(players[1..4], player => Assert.Equal([FootballPlayer.TitlePlayerMvpCandidate], player.ListTitles));
        // All five are rookies, yet the award goes to the fifth, with 96: the four ahead of him
        // have just received the MVP title or a candidacy.
        Assert.Equal([FootballPlayer.TitlePlayerRookieYear], players[4].ListTitles);
        // A bad game keeps its negative score, but the season's total does not drop below zero.
        Assert.Equal((-30, 0), (players[^1].LastGameScore, players[^1].SeasonGameScore));
    }
}
