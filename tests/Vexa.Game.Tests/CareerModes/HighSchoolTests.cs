namespace Vexa.Game.Tests.CareerModes;

public sealed class HighSchoolTests
{
    private static HighSchoolEngine Engine => HighSchoolEngine.GetInstance();

    [Fact]
    public void A_school_year_runs_beside_the_league_and_sends_its_best_on()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found();
        HighSchoolSeason school = Engine.CreateSeason(season, season.ListTeams[0]);
        Assert.All(school.ListTeams, team => Assert.InRange(team.ListPlayers.Count, 10, 13));
        Engine.SetBudget(new HighSchoolBudget(0, 3, 1, 1));

        BasketballPlayer talent = school.CoachTeam!.ListPlayers[0];
        int rating = school.CoachHighSchoolTeam!.GetPlayerByPlayerId(talent.id)!.GetRating(3);
        Assert.True(Engine.TrainPlayer(talent, 3, 1));
        Assert.True(Engine.HireFreeAgent(school.ListFreeAgents[0]));
        Assert.False(Engine.HireFreeAgent(school.ListFreeAgents[0]));

        while (school.CurrentStep != WorldCupStep.FINISHED)
        {
            Engine.PlayDay(season);
            if (school.CurrentChampionshipDay == 10)
            {
                DataContainer.Instance.RestartGame();
                school = Engine.GetSeason()!;
            }
        }

        Assert.Equal(rating + 1, school.CoachHighSchoolTeam!.GetPlayerByPlayerId(talent.id)!.GetRating(3));
        Assert.DoesNotMatch("[A-Z]{4,}", school.SeasonEndResultTitle + school.SeasonEndResultText + school.SeasonEndMiscNewsTitle + school.SeasonEndMiscNewsText);
        Engine.RestartSeason(season.ListTeams[0]);
        Assert.InRange(school.ListPlayersGoingToUniversity.Count, 4, 5);
        Assert.Equal((WorldCupStep.CHAMPIONSHIP, 20), (school.CurrentStep, school.listGameDays.Count));
        Assert.All(school.ListTeams, team => Assert.True(team.ListPlayers.Count >= 10));
        Assert.DoesNotContain(school.ListTeams.SelectMany(team => team.ListPlayers), player => player.age > 18);
    }

    [Fact]
    public void A_levels_price_is_the_one_that_is_taken()
    {
        using TestWorld world = new(seed: 1);
        HighSchoolPlayer player = new(isScrub: false) { listRatings = [.. Enumerable.Repeat(97, 10)] };
        HighSchoolMetadatas prices = new() { BaseUpgradePrice = 10, UpgradePriceCoefficient = 1.01 };

        Assert.Equal(player.GetUpgradePrice(0, 2, prices), player.GetUpgradePrice(0, 5, prices));
        player.Improve(0, 5);
        Assert.Equal((99, 0), (player.GetRating(0), player.GetUpgradePrice(0, 1, prices)));
    }
}
