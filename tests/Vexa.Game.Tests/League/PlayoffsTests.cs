/*
 * Follows the playoffs from the first pairings to the title: who meets whom, where a game is
 * played, when a round ends and what the bracket and the clubs' history tell afterwards. Most
 * tests set wins by hand and call Playoffs.AddNextDay, which either adds games for the open series
 * or moves on to the next round. The bracket test plays a whole season instead. Team ids are
 * turned into places in ListTeams, so that the expectations can be read as numbers.
 */
using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.Tests.League;

public class PlayoffsTests
{
    [Fact]
    public void The_best_meet_the_last_of_their_conference_and_who_is_through_waits_for_the_others()
    {
        using TestWorld world = new();
        BasketballSeason season = StartPlayoffs(new SeasonConfig { Is16TeamsLeague = true });
        // The lower the number, the better the team; even ones play in the West.
        Assert.Equal([0, 14, 2, 12, 4, 10, 6, 8, 1, 15, 3, 13, 5, 11, 7, 9], GetTeams(season, season.ListPlayoffsWildcardTeamIds));
        // Neighbours in the list above are opponents, 0 with 14, 2 with 12 and so on, which makes
        // eight series and eight games.
        Assert.Equal(8, LastDay(season).ListGameScores.Count);

        // Three wins decide this round, so 14 has thrown out 0. Their series gets no further game,
        // and seven home teams remain.
        season.ListTeamsStats[14].PlayoffsWins = 3;
        Playoffs.AddNextDay(season);

        Assert.Equal([2, 4, 6, 1, 3, 5, 7], GetTeams(season, LastDay(season).ListGameScores.Select(game => game.HomeTeamId)));
        Assert.Equal([0], GetOut(season));

        int[] winners = [14, 2, 4, 8, 1, 13, 5, 7];
        // Ends the other series too, one winner for each pair: 14, 2, 4, 8, 1, 13, 5 and 7.
        foreach (int winner in winners)
        {
            season.ListTeamsStats[winner].PlayoffsWins = 3;
            season.ListTeamsStats[winner].PlayoffsLoses = 1;
        }

        Playoffs.AddNextDay(season);

        Assert.Equal(PlayoffsStep.FirstRound, season.CurrentPlayoffsStep);
        Assert.Equal(winners.Order(), GetTeams(season, season.ListPlayoffsFirstRoundTeamIds).Order());
        Assert.Equal(4, LastDay(season).ListGameScores.Count);
        Assert.Equal([0, 3, 6, 9, 10, 11, 12, 15], GetOut(season));
        // The new round starts from zero wins, while the 3 + 1 games of the last one stay in the
        // total.
        Assert.All(winners, winner => Assert.Equal((0, 4), (season.ListTeamsStats[winner].PlayoffsWins, season.ListTeamsStats[winner].TotalPlayoffsGamesPlayed)));
    }

    [Fact]
    public void A_series_changes_its_place_and_its_last_game_is_played_where_the_better_record_lives()
    {
        using TestWorld world = new();
        BasketballSeason season = StartPlayoffs(new SeasonConfig { Is16TeamsLeague = true });
        // Skips the earlier rounds without a game, as the finalists are put in by hand below.
        while (season.CurrentPlayoffsStep < PlayoffsStep.Finale)
        {
            season.StartNextPlayoffsStep();
        }

        // Team 9 stands first, but team 4 has the better record (56 wins to 51) and must open at
        // home.
        season.ListPlayoffsFinaleTeamIds = [season.ListTeams[9].Id, season.ListTeams[4].Id];
        List<int> homes = [];
        for (int game = 0; game < 7; game++)
        {
            Playoffs.AddNextDay(season);
            homes.AddRange(GetTeams(season, LastDay(season).ListGameScores.Select(score => score.HomeTeamId)));
            // The wins alternate, so it stands 3 to 3 after six games and the seventh is needed.
            season.ListTeamsStats[game % 2 == 0 ? 9 : 4].PlayoffsWins++;
        }

        Assert.Equal([4, 4, 9, 9, 4, 9, 4], homes);
    }

    [Fact]
    public void One_game_decides_between_universities()
    {
        using TestWorld world = new();
        BasketballSeason season = StartPlayoffs(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });

        for (int round = 0; round < 4; round++)
        {
            // Halves with each round: 8, 4, 2 and 1 games.
            Assert.Equal(8 >> round, LastDay(season).ListGameScores.Count);
            // One win for each visitor ends all series of the day, and lets the title go to a team
            // without home advantage.
            LastDay(season).ListGameScores.ForEach(game => season.GetTeamStatsById(game.VisitorTeamId)!.PlayoffsWins = 1);
            Playoffs.AddNextDay(season);
        }

        Assert.Equal(PlayoffsStep.Finished, season.CurrentPlayoffsStep);
        // No day is added after the final, so the last day still holds that one game.
        Assert.Equal(LastDay(season).ListGameScores.Single().VisitorTeamId, season.PlayoffsChampionTeamId);
    }

    [Fact]
    public async Task The_bracket_tells_every_series_to_the_title()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = await SampleCareer.Found();
        while (!season.IsSeasonComplete())
        {
            Assert.True((await DayClosing.Close(season, shouldSave: false)).IsDone);
        }

        List<PlayoffsBracket.Round> rounds = PlayoffsBracket.List(season);

        Assert.Equal([8, 4, 2, 1], rounds.Select(round => round.ListSeries.Count));
        for (int i = 0; i + 1 < rounds.Count; i++)
        {
            // Those who meet in a round must be the winners of the round before. Both sides are
            // sorted, because the place in the bracket isn't compared.
            Assert.Equal(rounds[i + 1].ListSeries.SelectMany(series => (string[])[series.First.Id, series.Second.Id]).Order(), rounds[i].ListSeries.Select(series => series.Winner!.Id).Order());
        }

        Assert.Equal(season.PlayoffsChampionTeamId, rounds[^1].ListSeries[0].Winner!.Id);
        // The loser must stay below the wins required: where four are needed, he has 0 to 3.
        Assert.All(rounds.SelectMany(round => round.ListSeries), series => Assert.InRange(Math.Min(series.FirstWins, series.SecondWins), 0, series.WinsRequired - 1));

        // The clubs' history is asked after the season is closed; GetEnd relies on exactly one
        // entry per club.
        Assert.True((await SeasonClosing.Close(season)).Outcome.IsDone);
        Assert.Equal(PlayoffsStep.Finished, GetEnd(rounds[^1].ListSeries[0].Winner!));
        Assert.All(rounds, round => Assert.All(round.ListSeries, series => Assert.Equal(round.Step, GetEnd(series.Winner == series.First ? series.Second : series.First))));
        // Sixteen teams take part, so the remaining ones must have no playoffs step.
        Assert.Equal(season.ListTeams.Count - 16, season.ListTeams.Count(team => GetEnd(team) == PlayoffsStep.None));

        PlayoffsStep? GetEnd(BasketballTeam team) => ClubSeason.List(season, team.Id).Single().Last;
    }

    private static BasketballSeason StartPlayoffs(SeasonConfig config)
    {
        BasketballSeason season = SmallLeague.Found(config);
        // Gives each team 82 games with falling wins, 60 to 22, then 59 to 23. It has to happen
        // before Playoffs.Start, which seeds by these records.
        for (int i = 0; i < season.ListTeamsStats.Count; i++)
        {
            season.ListTeamsStats[i].Wins = 60 - i;
            season.ListTeamsStats[i].Loses = 22 + i;
        }

        Playoffs.Start(season);
        return season;
    }

    private static BasketballGameDay LastDay(BasketballSeason season) => season.GetGameDayById(season.ListGamedaysIds[^1])!;

    private static IEnumerable<int> GetOut(BasketballSeason season) =>
        Enumerable.Range(0, season.ListTeams.Count).Where(number => Playoffs.IsOut(season, season.ListTeams[number].Id));

    /// <summary>
    /// An id that belongs to no team becomes -1, which shows up as a wrong number in the
    /// comparison.
    /// </summary>
    private static IEnumerable<int> GetTeams(BasketballSeason season, IEnumerable<string> teamIds) =>
        teamIds.Select(id => season.ListTeams.FindIndex(team => team.Id == id));
}
