/*
 * Checks the awards at the end of a basketball year, the weekly award and the scoring title. Most
 * tests take the league from FoundLeague, whose players each meet or just miss the terms of
 * certain awards, and change one or two figures before voting. VoteForEverything runs the yearly
 * votes with the western club as the coach's own. Since the players' figures are balanced against
 * each other, changing one can move several awards.
 */
using static Vexa.Game.Basketball.BasketballPlayer;
using static Vexa.Game.Tests.League.AwardLeague;

namespace Vexa.Game.Tests.League;

public class YearAwardsTests
{
    [Theory]
    [InlineData(TitleMvp, "Star")]
    [InlineData(TitleMvpCandidate, "Starter", "Wall", "Sixth")]
    [InlineData(TitlePositionYear, "Star", "Starter", "Sixth", "Board", "Wall")]
    [InlineData(TitleAllDefenseTeam, "Star", "Passer", "Sixth", "Board", "Wall")]
    [InlineData(TitleDefenderYear, "Wall")]
    [InlineData(TitleRookieYear, "Rookie")]
    [InlineData(TitleMostImprovedPlayer, "Wall")]
    [InlineData(TitleSixthMan, "Sixth")]
    [InlineData(TitleScoringTitle, "Star")]
    [InlineData(TitleReboundsTitle, "Board")]
    [InlineData(TitleAssistsTitle, "Passer")]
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

        // Star, Sixth and Board win their positions for the coach's club, which makes three
        // trophies of that kind. Wall's two awards and his position belong to the eastern club and
        // leave none. The types are sorted by enum value, so the expected list has to follow the
        // order of the enum.
        Assert.Equal(
            [
                Souvenir.SouvenirType.MVP, Souvenir.SouvenirType.ROY, Souvenir.SouvenirType.COTY,
                Souvenir.SouvenirType.POSITION_YEAR, Souvenir.SouvenirType.POSITION_YEAR, Souvenir.SouvenirType.POSITION_YEAR,
            ],
            SouvenirEngine.GetInstance().GetListSouvenirs().Select(souvenir => souvenir.Type).Order());
        Assert.Equal((1, 1, 0, 0), (league.West.MvpCount, league.West.RookieYearCount, league.West.DpoysCount, league.West.MipsCount));
        // The counters are kept for every club, not just the coach's: Wall brings the eastern one
        // both of these.
        Assert.Equal((0, 0, 1, 1), (league.East.MvpCount, league.East.RookieYearCount, league.East.DpoysCount, league.East.MipsCount));
        Assert.Equal(("Star", "Rookie"), (league.GetPlayerById(league.MvpPlayerId)?.Name, league.GetPlayerById(league.RoyPlayerId)?.Name));
        Assert.Equal(league.West.Id, league.CoachYearTeamId);
        Assert.Equal(1, league.West.GetAwardsCount(SportsTeam.AwardCoachYear));
    }

    [Fact]
    public void Whoever_has_grown_up_in_the_playoffs_after_his_draft_is_the_rookie_of_the_year_and_has_not_improved()
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();
        BasketballPlayer star = league.West.ListPlayers[0];
        (star.DraftYear, star.ListSeasonWars[0]) = (2022, 1);

        // Star is still of normal level, so only the draft year marks him as a rookie. With last
        // season's value cut from 14 to 1 he also seems to have made a leap, yet the award for
        // improvement stays with Wall.
        VoteForEverything(league);

        Assert.Equal(["Star"], league.WinnersOf(TitleRookieYear));
        Assert.Equal(["Wall"], league.WinnersOf(TitleMostImprovedPlayer));
    }

    /// <summary>
    /// The second club gets the mirrored record. An even 41 to 41 still leaves Star ahead; only
    /// below that does the title pass to Starter, whose club then stands at 42 to 40.
    /// </summary>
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

        Assert.Equal([winner], league.WinnersOf(TitleMvp));
        // The list of candidates has to agree with the vote, so whoever tops it is the one who
        // wins.
        Assert.Equal(winner, BasketballAwarder.ListMvpCandidates(league, 82, 1).Single().Name);
    }

    [Fact]
    public void The_best_defender_can_be_a_guard()
    {
        using TestWorld world = new();
        AwardLeague league = new(80);
        league.West.AddNewPlayer(new Contender("Thief", PositionPointGuard, games: 82, points: 10, steals: 3) { DefenseRating = 70 });
        league.West.AddNewPlayer(new Contender("Wall", PositionCenter, games: 82, points: 10, rebounds: 15, blocks: 2) { DefenseRating = 60 });
        league.East.AddNewPlayer(new Contender("Promise", PositionPointGuard, games: 82, points: 10, steals: 1) { DefenseRating = 75 });

        // Neither the rating nor the figures decide alone: Promise has the highest rating, 75, but
        // one steal a game, and Wall has the most rebounds and blocks but only 60. Thief combines
        // 70 with three steals.
        BasketballAwarder.VoteForDpoy(league, league.West.Id);

        Assert.Equal(["Thief"], league.WinnersOf(TitleDefenderYear));
    }

    [Fact]
    public void Who_leads_after_the_last_game_is_the_champion()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        SmallLeague.FinishDay(season);

        // Seeding the playoffs awards the scoring title, so the day has to be finished first for
        // its points to count. Single also fails if the title is given twice.
        season.SeedPlayoffs();

        BasketballPlayer champion = season.GetAllListPlayers().Single(player => player.ListTitles.Contains(TitleScoringTitle));
        Assert.Equal(PlayerRanking.List(season, PlayerRanking.Statistic.Points)[0], champion);
    }

    [Fact]
    public void The_best_game_wins_the_week_and_a_new_week_begins()
    {
        using TestWorld world = new();
        AwardLeague league = FoundLeague();
        league.West.ListPlayers[1].LastGameScore = 31;
        league.East.ListPlayers[0].LastGameScore = 40;

        BasketballAwarder.VoteForPlayersOfWeek(league, league.West.Id);
        // The first vote uses up the week's scores, so a second one without new games must find
        // nobody.
        BasketballAwarder.VoteForPlayersOfWeek(league, league.West.Id);

        Assert.Equal([league.East.ListPlayers[0].Name], league.WinnersOf(TitlePlayerWeek));
        // WinnersOf names a player once however often he holds a title, so only the length of his
        // own list reveals a second award.
        Assert.Single(league.East.ListPlayers[0].ListTitles);
    }

    [Fact]
    public void Without_candidates_nobody_wins_and_nobody_writes()
    {
        using TestWorld world = new();
        AwardLeague league = new(80);
        int letters = Career.Inbox.GetListAllMessages().Count;
        int posts = Career.Feed.GetListMessages().Count;

        // Neither club has a player or a win, so the vote for the coach of the year must stay
        // silent as well.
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

    /// <summary>
    /// The votes share the league and leave their titles on its players, so a league should go
    /// through here only once.
    /// </summary>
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
        // Half a season is 41 games: Guest misses it by one, Rookie just reaches it. Sixth has 19
        // starts and is the sixth man, while Starter in the east scores more but has 20 and is
        // not. Board leads in rebounds with 17 a game.
        league.West.SetListPlayers(
        [
            new Contender("Star", PositionShootingGuard, 82, 24, 8, 5, 1) { LastSeasonWar = 14 },

            // Better than all the others, but for less than half of the season.
            new Contender("Guest", PositionPointGuard, 40, 44, 25, 15, 5, 5),
            new Contender("Rookie", PositionSmallForward, 41, 8, 2, 1) { PlayerLevel = SportsPlayer.PlayerLevelRookie },

            // Worth more than the other rookie, but nobody votes for six points a game.
            new Contender("Quiet", PositionPowerForward, 82, 6, 14, 1) { PlayerLevel = SportsPlayer.PlayerLevelRookie },
            new Contender("Sixth", PositionSmallForward, 51, 14, 4, 2) { SeasonStartedGames = 19 },
            new Contender("Board", PositionPowerForward, 82, 8, 17, 1) { LastSeasonWar = -1 },
        ]);
        // Passer and Wall share a defense rating of 60, twice the default. That puts Passer ahead
        // of Starter among the defending point guards, while Wall's rebounds, steals and blocks
        // make him the best defender of all. His value of 1 last season leaves him room to be the
        // most improved.
        league.East.SetListPlayers(
        [
            // Plays more than ever, but at his age nobody gets better.
            new Contender("Starter", PositionPointGuard, 82, 22, 4, 3) { SeasonStartedGames = 20, Age = 34, LastSeasonWar = -5 },

            // Was as good before, and only missed most of last season.
            new Contender("Passer", PositionPointGuard, 82, 10, 2, 11) { DefenseRating = 60, ListSeasonWars = { 9, 0.5 } },
            new Contender("Wall", PositionCenter, 82, 8, 12, 1, 2, 4) { DefenseRating = 60, LastSeasonWar = 1 },
        ]);
        return league;
    }
}
