using static Vexa.Game.Basketball.BasketballPlayer;
using static Vexa.Game.Tests.League.AwardLeague;

namespace Vexa.Game.Tests.League;

public class YearAwardsTests
{
    [Theory]
    [InlineData(TITLE_MVP, "Star")]
    [InlineData(TITLE_MVP_CANDIDATE, "Starter", "Passer", "Wall")]
    [InlineData(TITLE_POSITION_YEAR, "Star", "Starter", "Sixth", "Board", "Wall")]
    [InlineData(TITLE_ALL_DEFENSE_TEAM, "Star", "Passer", "Sixth", "Board", "Wall")]
    [InlineData(TITLE_DEFENDER_YEAR, "Wall")]
    [InlineData(TITLE_ROOKIE_YEAR, "Rookie")]
    [InlineData(TITLE_MIP, "Wall")]
    [InlineData(TITLE_SIXTH_MAN, "Sixth")]
    [InlineData(TITLE_SCORING_TITLE, "Star")]
    [InlineData(TITLE_REBOUNDS_TITLE, "Board")]
    [InlineData(TITLE_AST_TITLE, "Passer")]
    public void The_year_s_figures_decide_who_wins_what(int title, params string[] winners)
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();

        VoteForEverything(league);

        Assert.Equal(winners.Order(), league.WinnersOf(title).Order());
    }

    [Fact]
    public void The_coach_s_own_winners_leave_trophies_and_the_club_counts_them()
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();
        league.ListTeamsStats[0].Wins = 50;
        league.ListTeamsStats[1].Wins = 32;

        VoteForEverything(league);

        Assert.Equal(
            [
                Souvenir.SouvenirType.MVP, Souvenir.SouvenirType.ROY, Souvenir.SouvenirType.COTY,
                Souvenir.SouvenirType.POSITION_YEAR, Souvenir.SouvenirType.POSITION_YEAR, Souvenir.SouvenirType.POSITION_YEAR,
            ],
            SouvenirEngine.GetInstance().GetListSouvenirs().Select(souvenir => souvenir.Type).Order());
        Assert.Equal((1, 1, 0, 0), (league.West.MvpCount, league.West.RookieYearCount, league.West.DpoysCount, league.West.MipsCount));
        Assert.Equal((0, 0, 1, 1), (league.East.MvpCount, league.East.RookieYearCount, league.East.DpoysCount, league.East.MipsCount));
        Assert.Equal(("Star", "Rookie"), (league.GetPlayerById(league.MvpPlayerId)?.Name, league.GetPlayerById(league.RoyPlayerId)?.Name));
        Assert.Equal(league.West.Id, league.CoachYearTeamId);
        Assert.Equal(1, league.West.GetAwardsCount(SportsTeam.AWARD_COACH_YEAR));
    }

    [Theory]
    [InlineData(42, 40, "Star")]
    [InlineData(41, 41, "Star")]
    [InlineData(40, 42, "Starter")]
    public void Whoever_makes_a_club_win_is_more_valuable_than_the_best_of_one_that_loses(int wins, int losses, string winner)
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();
        (league.ListTeamsStats[0].Wins, league.ListTeamsStats[0].Loses) = (wins, losses);
        (league.ListTeamsStats[1].Wins, league.ListTeamsStats[1].Loses) = (losses, wins);

        BasketballAwarder.VoteForMvpPlayers(league, league.West.Id);

        Assert.Equal([winner], league.WinnersOf(TITLE_MVP));
        Assert.Equal(winner, BasketballAwarder.ListMvpCandidates(league, 82, 1).Single().Name);
    }

    [Fact]
    public void The_best_game_wins_the_week_and_a_new_week_begins()
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();
        league.West.ListPlayers[1].LastGameScore = 31;
        league.East.ListPlayers[0].LastGameScore = 40;

        BasketballAwarder.VoteForPlayersOfWeek(league, league.West.Id);
        BasketballAwarder.VoteForPlayersOfWeek(league, league.West.Id);

        Assert.Equal([league.East.ListPlayers[0].Name], league.WinnersOf(TITLE_PLAYER_WEEK));
        Assert.Single(league.East.ListPlayers[0].ListTitles);
    }

    [Fact]
    public void Without_candidates_nobody_wins_and_nobody_writes()
    {
        using TestWorld world = new();
        AwardLeague league = new(80);
        int letters = Career.Inbox.GetListAllMessages().Count;
        int posts = Career.Feed.GetListMessages().Count;

        VoteForEverything(league);
        BasketballAwarder.VoteForPlayersOfWeek(league, league.West.Id);
        BasketballAwarder.VoteForPlayerOfMonth(league);
        BasketballAwarder.SendMvpRacePreview(league);
        BasketballAwarder.SendBestPlayersWorldRanking(league);
        BasketballAwarder.VoteForThreePointsChallenge(league);
        BasketballAwarder.VoteForDunkContest(league);
        BasketballAwarder.VoteForUltimateDuel(league);
        BasketballAwarder.VoteForAllStarPlayers(league);

        Assert.Equal((letters, posts), (Career.Inbox.GetListAllMessages().Count, Career.Feed.GetListMessages().Count));
    }

    private static void VoteForEverything(AwardLeague league)
    {
        string coachTeamId = league.West.Id;
        BasketballAwarder.VoteForPositionPlayersOfTheYear(league, coachTeamId);
        BasketballAwarder.VoteForMvpPlayers(league, coachTeamId);
        BasketballAwarder.VoteForRookieOfYear(league, coachTeamId);
        BasketballAwarder.VoteForMostImprovedPlayer(league);
        BasketballAwarder.VoteForDpoy(league, coachTeamId);
        BasketballAwarder.VoteForSixthMan(league, coachTeamId);
        BasketballAwarder.VoteForTripleCrowns(league);
        BasketballAwarder.VoteForCoachOfTheYear(league, league.West);
    }

    private static AwardLeague FoundLeague()
    {
        AwardLeague league = new(80);
        league.West.SetListPlayers(
        [
            new Contender("Star", POSITION_SG, 82, 24, 8, 5, 1) { LastSeasonWar = 14 },

            // Better than all the others, but for less than half of the season.
            new Contender("Guest", POSITION_PG, 40, 44, 25, 15, 5, 5),
            new Contender("Rookie", POSITION_SF, 41, 8, 2, 1) { PlayerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE },

            // Worth more than the other rookie, but nobody votes for six points a game.
            new Contender("Quiet", POSITION_PF, 82, 6, 14, 1) { PlayerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE },
            new Contender("Sixth", POSITION_SF, 51, 14, 4, 2) { SeasonStartedGames = 19 },
            new Contender("Board", POSITION_PF, 82, 8, 17, 1) { LastSeasonWar = -1 },
        ]);
        league.East.SetListPlayers(
        [
            new Contender("Starter", POSITION_PG, 82, 18, 4, 3) { SeasonStartedGames = 20 },
            new Contender("Passer", POSITION_PG, 82, 10, 2, 11) { DefenseRating = 60 },
            new Contender("Wall", POSITION_CENTER, 82, 8, 12, 1, 2, 4) { DefenseRating = 60, LastSeasonWar = 1 },
        ]);
        return league;
    }
}
