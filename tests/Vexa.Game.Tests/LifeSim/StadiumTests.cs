/*
 * Tests the money, awards and rankings of stadiums. The simpler tests build a Stadium or two by
 * hand, while those about awards take a whole SampleCareer and level or empty its stadiums until
 * only the rule in question can decide. StadiumEngine is a shared instance and finds stadiums
 * through its StadiumContainer, so a stadium has to be in that container before the engine can
 * look it up by team.
 */
namespace Vexa.Game.Tests.LifeSim;

public class StadiumTests
{
    [Fact]
    public void Money_never_falls_below_zero_and_only_games_count_as_the_seasons_earnings()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = new("team", "Comets Stadium");

        stadium.AddMoney(193, isGameEarning: true);
        // Takes more than was just earned; the balance stops at 0 and the sum is not noted among
        // the season's earnings, because it does not come from a game.
        stadium.AddMoney(-500, isGameEarning: false);

        Assert.Equal(0, stadium.Money);
        Assert.Equal([193], stadium.ListSeasonEarnings);

        // The end of the season empties the list, so the next one starts its sums from nothing.
        StadiumEngine.GetInstance().OnSeasonEnded([stadium], "team");
        Assert.Empty(stadium.ListSeasonEarnings);
    }

    [Fact]
    public void The_legends_contest_pays_its_host_and_leaves_the_last_games_earnings_as_they_were()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam host = new("Dallas", "Comets", "#102030");
        Stadium stadium = new(host.Id, "Comets Stadium");
        StadiumEngine.GetInstance().StadiumContainer.ImportListStadiums([stadium]);
        // A new stadium may already own something, so the result is compared with this amount.
        double money = stadium.Money;
        stadium.AddMoney(5, isGameEarning: true);

        StadiumEngine.GetInstance().GiveMoneyForLegendsContest(host, 100);

        // The 100 from the contest raises both balance and season total, to 105 with the 5 from
        // the game, but the last entry must still be the 5, since it stands for the latest game.
        Assert.Equal((money + 105, 105, 5), (stadium.Money, stadium.ListSeasonEarnings.Sum(), stadium.ListSeasonEarnings[^1]));
    }

    [Fact]
    public async Task Every_team_of_a_new_league_finds_its_stadium_again_after_a_restart()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        SportsTeam[] teams = [new BasketballTeam("Dallas", "Comets", "#102030"), new BasketballTeam("Boston", "Owls", "#302010")];

        await StadiumEngine.GetInstance().GenerateStadiumsForTeams(teams, ["Varga"], ["{0} Stadium"]);
        DataContainer.Instance.RestartGame();

        // Fetched after the restart, so the stadiums found here have come through the save and are
        // not those just generated. The {0} in the name pattern has taken the team's name, Owls.
        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        Assert.Equal("Owls Stadium", stadiums.GetStadiumByTeamId(teams[1].Id).Name);
        Assert.Null(stadiums.GetNullableStadiumByTeamId("unknown"));
    }

    [Fact]
    public async Task Nobody_wins_a_prize_with_nothing_and_the_paper_leaves_it_out()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = await SampleCareer.Found();
        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        // With no shops anywhere, nobody has earned the shopping award, and it must stay with
        // nobody instead of falling to the first in the list.
        stadiums.GetListStadiums()!.ForEach(stadium => stadium.ListShops.Clear());
        Stadium crowded = stadiums.GetListStadiums()![3];
        crowded.ListSeasonAttendances.Add(9000);

        StadiumEngine.GetInstance().GiveAwards(season, DataContainer.Instance.GetPlayerTeamId());

        Assert.Contains(Stadium.AwardBestArena, crowded.ListAwards);
        Assert.DoesNotContain(stadiums.GetListStadiums()!, stadium => stadium.ListAwards.Contains(Stadium.AwardBestShopping));
        // The null stands in the place of the missing shopping winner; the article has to drop
        // that line and still name the other winners.
        string? id = Career.Articles.CreateArticleAboutStadiumAwards(Career.Feed.GetRandomReporter(), crowded, crowded, null, crowded, crowded, crowded, crowded);
        string article = Career.Articles.GetArticleById(id)!.Content;
        Assert.Contains(crowded.Name, article);
        Assert.DoesNotContain("Best shopping", article);
    }

    [Fact]
    public async Task Between_equals_the_coach_is_ahead_at_whichever_club_he_works()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = await SampleCareer.Found();
        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        // The last stadium in the list is chosen because a plain sort that keeps the order of
        // equals would put it at the end.
        Stadium last = stadiums.GetListStadiums()![^1];
        DataContainer.Instance.GetPlayer()!.TeamId = last.TeamId;
        StadiumChefChallenge contest = new() { ListRemainingParticipants = [.. stadiums.GetListStadiums()!.Select(stadium => stadium.TeamId)] };
        foreach (Stadium stadium in stadiums.GetListStadiums()!)
        {
            stadium.AddAttendance(20_000);
            stadium.RecruitChef(new StadiumChef { LastChallengeGrade = 10 });
        }

        StadiumEngine.GetInstance().GiveAwards(season, last.TeamId);

        Assert.Contains(Stadium.AwardBestArena, last.ListAwards);
        // Neither this ranking nor the contest below is told whose club comes first; both have to
        // find it through the player's TeamId, which was changed above.
        Assert.Same(last, ArenaRanking.List(ArenaRanking.Matter.Attendance)[0]);
        Assert.Same(last, contest.GetListCurrentRoundGrades(stadiums)[0]);
    }
}
