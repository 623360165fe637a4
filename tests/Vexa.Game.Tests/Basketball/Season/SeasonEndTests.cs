/*
 * Checks what the end of a season leaves behind: cups and rings for the champion, dismissals and
 * rebuilding at the clubs, and offers for a coach who looks for a new one. The tests write wins,
 * titles or reputation straight into a small league and call the step in question instead of
 * playing the games. They rely on ListTeams and ListTeamsStats having the same order, so that one
 * index means the same club in both.
 */
namespace Vexa.Game.Tests.Basketball;

public class SeasonEndTests
{
    private const int Cup = SportsTeam.AwardLeagueChampion;
    private const int SecondCup = SportsTeam.AwardSecondTitle;
    private const int ThirdCup = SportsTeam.AwardThirdTitle;

    /// <summary>
    /// The first title adds a Cup, the second a SecondCup and a Cup, the third a ThirdCup and a
    /// Cup. In the last case both special awards are already there, so only a Cup is added,
    /// although the list holds just one Cup before.
    /// </summary>
    [Theory]
    [InlineData(new int[0], new[] { Cup })]
    [InlineData(new[] { Cup }, new[] { Cup, SecondCup, Cup })]
    [InlineData(new[] { Cup, SecondCup, Cup }, new[] { Cup, SecondCup, Cup, ThirdCup, Cup })]
    [InlineData(new[] { Cup, SecondCup, ThirdCup }, new[] { Cup, SecondCup, ThirdCup, Cup })]
    public void Each_cup_counts_and_the_second_and_third_are_special(int[] before, int[] after)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam champion = season.ListTeams[0];
        champion.ListTeamTitles.AddRange(before);
        season.ListPlayoffsFinaleTeamIds = [season.ListTeams[1].Id, champion.Id];
        // Four wins make the first team the winner of the final, although it stands second in the
        // list of finalists.
        season.ListTeamsStats[0].PlayoffsWins = 4;
        Playoffs.Finish(season);
        // The ring counts as soon as the playoffs are finished, while CupTitles is still 0. After
        // the restart CupTitles is 1 and the number of rings must still be 1, so the title isn't
        // counted twice.
        Assert.All(champion.ListPlayers, player => Assert.Equal((0, 1), (player.CupTitles, SeasonTitles.CountRings(player))));

        SeasonTitles.Give(season, champion);
        season.RestartSeason();

        // Conference titles are left out, as the cases list only the cups.
        Assert.Equal(after, champion.ListTeamTitles.Where(title => title != SportsTeam.AwardConferenceChampion));
        Assert.Single(champion.ListCollectedRings);
        Assert.All(champion.ListPlayers, player => Assert.Equal((1, 1), (player.CupTitles, SeasonTitles.CountRings(player))));
    }

    [Fact]
    public void Each_title_has_a_ring_of_its_own_until_there_are_no_others()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        int rings = GameAssets.Get<CollectableRings>().ListRings.Count;
        // Goes one title beyond the number of rings: with ten rings, the eleventh title would
        // leave the collection at ten.
        for (int title = 1; title <= rings + 1; title++)
        {
            season.OnCupWon();
            Assert.Equal(Math.Min(title, rings), season.ListTeams[0].ListCollectedRings.Count);
        }
    }

    /// <summary>
    /// With 34 wins a coach is fired and the club starts to rebuild, while 35 keep him. The rival's
    /// coach stays, though his club rebuilds too. A club that is already rebuilding keeps its coach
    /// even with 34 wins, goes on rebuilding with 41 and is done with 42.
    /// </summary>
    [Theory]
    [InlineData(34, false, false, true, true)]
    [InlineData(34, false, true, false, true)]
    [InlineData(35, false, false, false, false)]
    [InlineData(34, true, false, false, true)]
    [InlineData(41, true, false, false, true)]
    [InlineData(42, true, false, false, false)]
    public void Losing_costs_a_coach_his_job_unless_he_is_rebuilding_or_the_rival(int wins, bool wasRebuilding, bool isRival, bool isFired, bool isRebuilding)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[5];
        team.CoachName = "The old coach";
        season.ListTeams[0].CreateNewRival(isRival ? team.Id : null);
        if (wasRebuilding)
        {
            team.StartRebuilding();
        }

        season.ListTeamsStats[5].Wins = wins;
        ClubYears.End(season, season.ListTeams[0].Id, false);

        Assert.Equal(isFired, team.CoachName != "The old coach");
        Assert.Equal(isRebuilding, team.EconomyIsRebuilding);
        // The wins are cleared when the year is closed, so the decisions above must have been made
        // before that.
        Assert.Equal(0, season.ListTeamsStats[5].Wins);
    }

    /// <summary>
    /// The limit falls with the number of games: in a short season 17 wins cost the job and 18 save
    /// it, in a college season 13 and 14.
    /// </summary>
    [Theory]
    [InlineData(false, 17, true)]
    [InlineData(false, 18, false)]
    [InlineData(true, 13, true)]
    [InlineData(true, 14, false)]
    public void A_shorter_season_asks_for_fewer_wins(bool isCollege, int wins, bool isFired)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        season.SetConfig(isCollege
            ? new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College }
            : new SeasonConfig { IsShortSeason = true });
        season.ListTeams.ForEach(team => team.CoachName = "The old coach");
        season.ListTeamsStats[5].Wins = wins;
        season.ListTeams[6].StartRebuilding();
        // One win more than half of the games ends the rebuilding. In a season of 82 games that
        // would be 42.
        season.ListTeamsStats[6].Wins = season.GamesInSeason / 2 + 1;
        ClubYears.End(season, season.ListTeams[0].Id, false);

        Assert.Equal(isFired, season.ListTeams[5].CoachName != "The old coach");
        Assert.False(season.ListTeams[6].EconomyIsRebuilding);
    }

    [Theory]
    [InlineData(-3, 0, 3)]
    [InlineData(10, 10, 4)]
    [InlineData(30, 11, 5)]
    public void A_coachs_name_decides_which_clubs_want_him(int reputation, int worseTeams, int offers)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Team i wins i of its 40 games, so the list runs from the worst club to the best and an
        // index can be read as a rank.
        for (int i = 0; i < season.ListTeams.Count; i++)
        {
            (season.ListTeamsStats[i].Wins, season.ListTeamsStats[i].Loses) = (i, 40 - i);
        }

        List<BasketballTeam> teams = season.GetListAvailableTeamsForCoachCareer(new PlayerProfile { CoachReputation = reputation });

        // The offers are neighbours in that ranking: a reputation of -3 brings the three worst
        // clubs, 10 brings those at 10 to 13, and 30 the best five, at 11 to 15.
        Assert.Equal(season.ListTeams.Skip(worseTeams).Take(offers), teams);
    }
}
