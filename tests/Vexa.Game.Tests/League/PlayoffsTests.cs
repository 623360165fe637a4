namespace Vexa.Game.Tests.League;

public sealed class PlayoffsTests
{
    [Fact]
    public void The_best_meet_the_last_and_a_round_ends_with_its_last_series()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        RankByPlace(season);
        season.StartPlayoffs();

        List<string> first = season.ListPlayoffsWildcardTeamIds;
        int[] seeds = [1, 8, 2, 7, 3, 6, 4, 5];
        Assert.Equal(
            seeds.Select(seed => season.ListTeams[2 * (seed - 1)].id).Concat(seeds.Select(seed => season.ListTeams[2 * seed - 1].id)),
            first);
        Assert.Equal(8, GetNewestDay(season).Count);

        Decide(season, first.Where((_, place) => place % 2 == 0).Skip(1), wins: 3);
        season.getTeamStatsById(first[1])!.playoffsWins = 2;
        BasketballPlayoffsEngine.CheckIfPlayoffsDayIsNeeded(season);
        Assert.Equal([(first[0], first[1])], GetNewestDay(season));

        Decide(season, [first[1]], wins: 3);
        BasketballPlayoffsEngine.CheckIfPlayoffsDayIsNeeded(season);
        Assert.Equal((BasketballSeason.PlayoffsStep.FirstRound, 4), (season.CurrentPlayoffsStep, GetNewestDay(season).Count));
        Assert.Equal(first.Where((_, place) => place == 1 || place % 2 == 0 && place > 0).Order(), season.ListPlayoffsFirstRoundTeamIds.Order());
        Assert.All(first, id => Assert.Equal((0, 0), (season.getTeamStatsById(id)!.playoffsWins, season.getTeamStatsById(id)!.playoffsLoses)));
        Assert.Equal(3, season.getTeamStatsById(first[1])!.totalPlayoffsGamesPlayed);
    }

    [Theory]
    [InlineData(SeasonConfig.SpecialGameMode.None, 52, 89)]
    [InlineData(SeasonConfig.SpecialGameMode.College, 15, 15)]
    public void Fifteen_series_make_a_champion(SeasonConfig.SpecialGameMode mode, int fewestGames, int mostGames)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { SpecialSelectedGameMode = mode });
        while (!season.isInPlayoffs)
        {
            SmallLeague.FinishDay(season);
        }

        int firstDay = season.currentDay;
        while (!season.isSeasonComplete())
        {
            SmallLeague.FinishDay(season);
        }

        Assert.InRange(Enumerable.Range(firstDay, season.currentDay - firstDay).Sum(day => season.getGameDay(day)!.listGameScores.Count), fewestGames, mostGames);
        Assert.Equal([1, 2], season.listPlayoffsFinaleTeamIds.Select(season.getTeamPlayoffsRanking).Order());
    }

    /// <summary>The earlier a team stands in the league, the more games it has won.</summary>
    private static void RankByPlace(BasketballSeason season)
    {
        for (int place = 0; place < season.ListTeams.Count; place++)
        {
            SportsTeamStats stats = season.getTeamStatsById(season.ListTeams[place].id)!;
            (stats.wins, stats.loses) = (82 - place, place);
        }
    }

    private static void Decide(BasketballSeason season, IEnumerable<string> winners, int wins)
    {
        foreach (string id in winners)
        {
            season.getTeamStatsById(id)!.playoffsWins = wins;
        }
    }

    private static List<(string Home, string Visitor)> GetNewestDay(BasketballSeason season) =>
        season.getGameDay(season.listGamedaysIds.Count - 1)!.listGameScores.ConvertAll(game => (game.homeTeamId, game.visitorTeamId));
}
