/*
 * Takes a world cup of six teams through its steps without playing a game: the tests write wins
 * and scores by hand and let StartNextStep or GetStandings draw the conclusion. Teams have to be
 * generated first, since stats and game days refer to their ids. The first test covers the steps,
 * the second the order within a round.
 */
namespace Vexa.Game.Tests.CareerModes;

public class WorldCupTests
{
    [Fact]
    public void A_cup_runs_from_a_round_robin_through_the_four_best_to_its_champion()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = new();
        BasketWorldCup cup = new();
        cup.GenerateTeams(season, new ScoutingMetadata());
        List<string> teams = cup.GetListTeamIds();
        // Adds up to 15, one win for each game of the round. Places 1, 2, 4 and 5 have three or
        // more and go through.
        int[] wins = [1, 5, 3, 0, 3, 3];
        cup.ListTeamStats = [.. teams.Select((id, place) => new SportsTeamStats(id) { Wins = wins[place], Loses = 5 - wins[place] })];

        List<BasketballGameDay> days = cup.GenerateGameDays<BasketballGameDay, BasketballGameScore>();
        // The two ids are sorted before they are joined, so a return game would count as the same
        // pair. Six teams make 6 * 5 / 2 = 15 pairs.
        IEnumerable<string> pairs = days.SelectMany(day => day.ListGameScores).Select(game => string.Concat(new[] { game.HomeTeamId, game.VisitorTeamId }.Order()));
        Assert.Equal((5, 15), (days.Count, pairs.Distinct().Count()));

        for (int day = 0; day < 5; day++)
        {
            Assert.Same(days[day], cup.GetCurrentGameDay<BasketballGameDay>());
            Advance();
        }

        Assert.Equal(WorldCupStep.FIRST_ROUND, cup.CurrentStep);
        Assert.Equal(new[] { teams[1], teams[2], teams[4], teams[5] }.Order(), cup.ListFirstRoundPlayoffs.Order());
        Assert.Equal(2, cup.GetCurrentGameDay<BasketballGameDay>()?.ListGameScores.Count);

        cup.GetTeamStatsById(teams[5])!.PlayoffsWins = 1;
        cup.GetTeamStatsById(teams[2])!.PlayoffsWins = 1;
        Advance();
        // One playoff win each carries both into the final.
        Assert.Equal([teams[2], teams[5]], cup.ListFinalePlayoffs);

        cup.GetTeamStatsById(teams[5])!.PlayoffsWins = 2;
        Advance();
        Advance();
        Assert.Equal((WorldCupStep.FINISHED, teams[5]), (cup.CurrentStep, cup.ChampionTeamId));
        Assert.Null(cup.GetCurrentGameDay<BasketballGameDay>());

        void Advance() => cup.StartNextStep<BasketballTeam, BasketballGameDay>(season);
    }

    [Fact]
    public void Between_equal_records_the_points_decide_and_not_a_teams_place_in_the_list()
    {
        using TestWorld world = new(seed: 1);
        BasketWorldCup cup = new();
        cup.GenerateTeams(new BasketballSeason(), new ScoutingMetadata());
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        // Puts the cup past its first day, whose scores are filled in below.
        cup.CurrentChampionshipDay = 1;
        foreach (BasketballGameScore game in cup.ListGameDays[0].ListGameScores)
        {
            (game.FinalHomeTeamScore, game.FinalVisitorTeamScore) = (80, 80 + cup.GetListTeamIds().IndexOf(game.VisitorTeamId));
        }

        List<string> teams = cup.GetListTeamIds();
        // Each visitor wins by its index, so 5 wins 85 to 80 and 3 wins 83 to 80. Winners come
        // first, by margin, and the losers follow with the narrowest defeat ahead.
        Assert.Equal([teams[5], teams[3], teams[1], teams[0], teams[2], teams[4]], cup.GetStandings().Select(team => team.Id));
    }
}
