/*
 * Checks the all-star vote, the all-star game and the three contests around it. FoundLeague fills
 * both clubs of an AwardLeague with four players at each position whose scoring falls with their
 * rank, so a name such as "West C 2" tells where its player should finish. The votes leave their
 * results as titles on the players, which the tests read back.
 */
using static Vexa.Game.Basketball.BasketballPlayer;
using static Vexa.Game.Tests.League.AwardLeague;

namespace Vexa.Game.Tests.League;

public class AllStarWeekendTests
{
    /// <summary>
    /// Rank 0 has played too little, ranks 1 and 2 are chosen, and rank 3 must go away
    /// empty-handed. With fewer than four, nobody would be passed over for being worse.
    /// </summary>
    private const int PlayersPerPosition = 4;

    [Fact]
    public void The_two_best_at_each_position_become_all_stars()
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();
        BasketballPlayer rookie = league.West.ListPlayers.Find(player => player.Name == "West C 2")!;
        rookie.PlayerLevel = SportsPlayer.PlayerLevelRookie;

        BasketballAwarder.VoteForAllStarPlayers(league);

        // The best of all at his position has played too little.
        string[] positions = ["PG", "SG", "SF", "PF", "C"];
        IEnumerable<string> expected = new[] { "West", "East" }
            .SelectMany(conference => positions.SelectMany(position => new[] { $"{conference} {position} 1", $"{conference} {position} 2" }));
        Assert.Equal(expected.Order(), league.WinnersOf(TitleAllStar).Order());
        // Twenty are chosen, two at five positions in two conferences, but the rookie among them
        // keeps his level.
        Assert.Equal(19, league.GetAllListPlayers().Count(player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar));
        Assert.Equal((SportsPlayer.PlayerLevelRookie, 1), (rookie.PlayerLevel, rookie.Popularity));
        Assert.Single(ChroniclerEngine.GetInstance().GetChronicles());
    }

    [Fact]
    public void The_all_star_game_is_kept_and_leaves_the_season_as_it_is()
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();
        // The text of all clubs is compared before and after the game, so any figure that the game
        // changed on a season's player would show.
        string before = JsonConverter.ToJson(league.ListTeams);

        BasketballGame game = BasketballAwarder.GenerateAllStarGame(
            BasketballAwarder.GetListAllStarsForConference(league, SportsTeam.ConferenceWest),
            BasketballAwarder.GetListAllStarsForConference(league, SportsTeam.ConferenceEast));

        Assert.Equal(before, JsonConverter.ToJson(league.ListTeams));
        BasketballGame? kept = DataContainer.Instance.GetLegendsContestGame();
        Assert.NotNull(kept);
        Assert.True(kept.IsFinished);
        Assert.Equal((game.HomeTeamScore, game.VisitorTeamScore), (kept.HomeTeamScore, kept.VisitorTeamScore));
        Assert.Equal(("West", "East"), (kept.HomeTeam.City, kept.VisitorTeam.City));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Only_the_best_of_their_art_win_a_contest(ulong seed)
    {
        using TestWorld world = new(seed);
        AwardLeague league = FoundLeague();
        // Leaves out the ten who were hurt, so thirty take part. After the shuffle their rank no
        // longer follows from club or position.
        List<BasketballPlayer> players = league.GetAllListPlayers().FindAll(player => player.SeasonGames > 19);
        players.Shuffle();
        foreach ((int rank, BasketballPlayer player) in players.Index())
        {
            player.Season3FieldGoalsAttempts = 100;
            // Shooting falls with the rank and dunking rises with it: rank 0 makes 50 of 100
            // threes without a dunk, rank 29 makes 21 and has 29 dunks.
            player.Season3FieldGoalsMade = 50 - rank;
            player.SeasonDunks = rank;
        }

        int letters = Career.Inbox.GetListAllMessages().Count;
        BasketballAwarder.VoteForThreePointsChallenge(league);
        BasketballAwarder.VoteForDunkContest(league);
        BasketballAwarder.VoteForUltimateDuel(league);

        Assert.Contains(players.FindIndex(player => player.ListTitles.Contains(TitleLongRangeShow)), Enumerable.Range(0, 5));
        BasketballPlayer? dunker = players.Find(player => player.ListTitles.Contains(TitleDunkShow));
        // Dunks rise along the list, so the last two at a position are its best. Without a winner
        // the position is null, nobody matches, and the check fails.
        Assert.Contains(dunker, players.FindAll(player => player.Position == dunker?.Position).TakeLast(2));
        Assert.Contains(
            league.GetPlayerById(players.Find(player => player.ListTitles.Contains(TitleUltimateDuel))?.Id),
            players.OrderByDescending(player => player.GetSeasonPointsMade()).Take(8));
        // Each of the three contests sends one letter.
        Assert.Equal(letters + 3, Career.Inbox.GetListAllMessages().Count);
    }

    /// <summary>At each position of both clubs the first is the best, but he was hurt for most of the season.</summary>
    private static AwardLeague FoundLeague()
    {
        AwardLeague league = new(39);
        foreach (BasketballTeam team in league.ListTeams)
        {
            string conference = team == league.West ? "West" : "East";
            // Ranks 0 to 3 score 30, 26, 22 and 18 points a game. Rank 0 has 10 games, the others
            // 39, as many as the league's day.
            team.SetListPlayers(
            [
                .. from position in new[] { "PG", "SG", "SF", "PF", "C" }.Index()
                   from rank in Enumerable.Range(0, PlayersPerPosition)
                   select new Contender($"{conference} {position.Item} {rank}", position.Index, rank == 0 ? 10 : 39, 30 - 4 * rank, 5),
            ]);
        }

        return league;
    }
}
