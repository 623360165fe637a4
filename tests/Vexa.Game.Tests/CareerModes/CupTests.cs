/*
 * Tests the cups played beside the league: the world cup, the alumni cup and the college cup. A
 * cup first gets its teams with GenerateTeams and is made ready with PrepareTeamForCup; after that
 * it is either played step by step or finished at once with a champion set by hand. Where saving
 * matters, the cup is created through WorldCupEngine, which keeps it across a restart. The other
 * checks compare what the cup did with what may reach the league and the coach's club.
 */
namespace Vexa.Game.Tests.CareerModes;

public class CupTests
{
    [Fact]
    public void The_alumni_cup_is_played_through_and_leaves_the_league_alone()
    {
        // With this chance one game is a rout, which would be news in the league.
        using TestWorld world = new(seed: 9);
        BasketballSeason season = SmallLeague.Found();
        BasketAlumniCup cup = new();
        int university = cup.GetListPlayingUniversities()[0].Id;
        // Sorted best first, because the cup team must take its alumni in that order.
        BasketballPlayer[] alumni = [.. season.GetAllListPlayers().Where(player => player.UniversityId == university).OrderByDescending(player => player.GetPlayerRating())];

        cup.GenerateTeams(season, new ScoutingMetadata());
        cup.PrepareTeamForCup();
        cup.GenerateGameDays<BasketballGameDay, BasketballGameScore>();
        // The games of the current day have to exist before the next step begins. The loop ends
        // only when the cup itself reports FINISHED.
        while (cup.CurrentStep != WorldCupStep.FINISHED)
        {
            cup.GenerateCurrentDayGames();
            cup.StartNextStep<BasketballTeam, BasketballGameDay>(season);
        }

        // Six teams meet each other once: 6 * 5 / 2 = 15 games, three on each of five days. Two
        // semi-finals and the final follow.
        Assert.Equal([3, 3, 3, 3, 3, 2, 1], cup.ListGameDays.Select(day => day.ListGameScores.Count));
        Assert.All(cup.ListGameDays.SelectMany(day => day.ListGameScores), game => Assert.NotEqual(game.GetHomeTeamScore(), game.GetVisitorTeamScore()));
        // The 15 wins and 15 losses are those of the group games; the three knockout games are not
        // counted in them.
        Assert.Equal((15, 15), (cup.ListTeamStats.Sum(stats => stats.Wins), cup.ListTeamStats.Sum(stats => stats.Loses)));
        Assert.Equal(cup.ListGameDays[^1].ListGameScores[0].GetWinnerTeamId(), cup.ChampionTeamId);
        Assert.All(cup.ListTeams, team => Assert.InRange(team.ListPlayers.Count, 10, 12));
        // If the university has fewer than twelve alumni, all of them must be in the team; the
        // remaining places go to others.
        Assert.Empty(alumni.Take(12).Select(player => player.Id).Except(cup.ListTeams[0].ListPlayers.Select(player => player.Id)));
        Assert.All(season.GetAllListPlayers(), player => Assert.Equal(0, player.SeasonGames));
        Assert.Empty(ChroniclerEngine.GetInstance().GetChronicles());
        // Playing for a cup team must not leave that team in a player's record as his last one.
        Assert.All(alumni, player => Assert.DoesNotContain(player.LastTeamId, cup.GetListTeamIds()));
    }

    [Theory]
    [InlineData(false, 2, new[] { SportsTeam.AwardWorldCup })]
    [InlineData(true, 2, new[] { SportsTeam.AwardAlumniCup })]
    [InlineData(false, 3, new int[0])]
    [InlineData(true, 3, new int[0])]
    public void Only_the_champions_coach_brings_the_trophy_home(bool isAlumniCup, int coachedTeam, int[] awards)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketWorldCup cup = isAlumniCup ? new BasketAlumniCup() : new BasketWorldCup();
        cup.GenerateTeams(season, new ScoutingMetadata());
        cup.PrepareTeamForCup();
        cup.AcceptToCoachTeam(coachedTeam);
        // Two knockout wins, semi-final and final, make the team at index 2 the champion without a
        // game being played. The rows that coach team 3 therefore expect no award.
        cup.ListTeamStats[2].PlayoffsWins = 2;

        cup.FinishWorldCup<BasketballTeam>(season);

        // The trophy goes to the coach's club in the league, not to the cup team he led.
        Assert.Equal(awards, season.ListTeams[0].ListTeamTitles);
    }

    [Fact]
    public void A_won_trophy_stays_though_the_game_is_closed_on_the_podium()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketAlumniCup cup = WorldCupEngine.GetInstance().CreateWorldCup<BasketAlumniCup>();
        cup.GenerateTeams(season, new ScoutingMetadata());
        cup.PrepareTeamForCup();
        cup.AcceptToCoachTeam(2);
        cup.ListTeamStats[2].PlayoffsWins = 2;
        cup.FinishWorldCup<BasketballTeam>(season);
        // The game is closed after this save but before CloseWorldCup, so the trophy must already
        // be stored by now.
        WorldCupEngine.GetInstance().SavePlayedDays();

        season = Restart();
        Assert.True(season.ListTeams[0].HasAward(SportsTeam.AwardAlumniCup));

        WorldCupEngine.GetInstance().CloseWorldCup(season);
        season = Restart();
        Assert.Null(WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketAlumniCup>());
        // Closing the alumni cup starts a wait of four seasons for the next one and leaves the
        // world cup's count at zero.
        Assert.Equal((0, 4), (season.SeasonsBeforeWorldCup, season.SeasonsBeforeAlumniCup));

        static BasketballSeason Restart()
        {
            DataContainer.Instance.RestartGame();
            return BasketballDataContainer.Instance.GetSeason()!;
        }
    }

    [Fact]
    public void A_university_without_alumni_finds_women_for_a_womens_league()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsWomenLeague = true });
        // With no player tied to a university, the cup must find whole teams elsewhere, and these
        // have to suit the league too.
        season.GetAllListPlayers().ForEach(player => player.UniversityId = -1);
        BasketAlumniCup cup = new();

        cup.GenerateTeams(season, new ScoutingMetadata());

        Assert.All(cup.ListTeams.SelectMany(team => team.ListPlayers), player => Assert.True(player.IsFemale()));
    }

    [Fact]
    public void No_two_teams_of_a_cup_wear_the_same_emblem()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        engine.CreateFranchisePlayer(engine.PrepareTeamForNewPlayer(season, season.ListTeams[0], "Jo Ibarra", "", 0), isChallengeMode: false, doesNotWantToManageStadium: false);
        List<TeamColor> countries = JsonConverter.FromResFile<List<TeamColor>>("Data/world_cup_countries");
        // Five rounds give clashes more chances to appear, and the fixed seed lets a failure be
        // repeated.
        for (int year = 0; year < 5; year++)
        {
            RealBasketWorldCup nations = Open<RealBasketWorldCup>();
            // The coach's team arrives with an emblem of its own. It has to keep it, so any other
            // team wearing the same one must change.
            nations.AddCoachTeam(new BasketballTeam("Iceland", "", "#2455A4") { Logo = "ic_team_breakers" }, countries, isSkipping: false);

            Assert.Equal("ic_team_breakers", nations.GetCoachTeam<BasketballTeam>()!.Logo);
            Assert.All(new BasketWorldCup[] { nations, Open<BasketAlumniCup>(), Open<MyPlayerCollegeCup>() }, cup => Assert.Distinct(cup.ListTeams.Select(team => team.Logo)));
        }

        T Open<T>() where T : BasketWorldCup, new() => WorldCupEngine.GetInstance().OpenWorldCup<T>(season);
    }

    [Fact]
    public void The_friendliest_universities_want_the_coach()
    {
        using TestWorld world = new();
        BasketAlumniCup cup = new();
        int[] friendships = [5, 2, 5, 0, 4, 5];
        List<UniversityData> universities = cup.GetListPlayingUniversities();
        universities.ForEach(university => university.Friendship = friendships[universities.IndexOf(university)]);

        // The result holds positions in the list, not ids. Positions 0, 2 and 5 have friendship 5,
        // while the 4 at position 4 is not enough.
        Assert.Equal([0, 2, 5], cup.GetListInterestedTeamsForCoach());
    }
}
