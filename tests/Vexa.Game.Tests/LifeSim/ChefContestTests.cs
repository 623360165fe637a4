namespace Vexa.Game.Tests.LifeSim;

public sealed class ChefContestTests
{
    [Fact]
    public void Ten_chefs_cook_until_one_is_left_and_a_new_start_in_between_loses_nothing()
    {
        using TestWorld world = new(seed: 3);
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        Stadium home = ArenaGameTests.Open(season, 0);
        home.RecruitChef(StadiumEngine.GetInstance().GenerateChef());
        StadiumEngine.GetInstance().FillEmptyChefsSpot(team.id);
        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        StadiumChefData data = StadiumEngine.GetInstance().StadiumData.StadiumChefData;
        stadiums.SaveChefChallenge(new StadiumChefChallenge(data, stadiums, home));
        Assert.Contains(team.id, stadiums.GetChefChallenge()!.ListParticipantIds);

        List<int> left = [];
        while (!stadiums.GetChefChallenge()!.IsFinished())
        {
            StadiumChefChallenge contest = stadiums.GetChefChallenge()!;
            contest.StartCurrentRound();
            StadiumMeal meal = contest.GetListAvailableMealsForTheme(data)[0];
            contest.OnMealPickedByCoach(StadiumEngine.GetInstance(), meal, team.id);
            Assert.All(contest.mapChefIdAndGrade.Values, grade => Assert.InRange(grade, 1, 10));

            DataContainer.Instance.RestartGame();
            stadiums = StadiumEngine.GetInstance().StadiumContainer;
            contest = stadiums.GetChefChallenge()!;
            Assert.True(contest.IsRoundCooked);
            contest.EndCurrentRound(stadiums);
            left.Add(contest.ListRemainingParticipants.Count);
        }

        Assert.Equal([8, 6, 4, 2, 1], left);
        string winner = stadiums.GetChefChallenge()!.ListRemainingParticipants.Single();
        Assert.Equal(1, stadiums.GetStadiumByTeamId(winner).Chef!.DravenicChefTitles);

        int points = team.TrainingPoints;
        Assert.True(StadiumEngine.GetInstance().CloseChefShow(team, stadiums.GetStadiumByTeamId(team.id), stadiums.GetChefChallenge()!));
        Assert.Equal(winner == team.id ? data.ShowRewardTp : data.ShowRewardFinalLossTp, team.TrainingPoints - points);
        Assert.Null(stadiums.GetChefChallenge());
    }
}
