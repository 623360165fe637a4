/*
 * Takes the coach's chef through a cooking contest, from the first evening to elimination or
 * victory. Cook enters the show, starts the round and prepares a meal; EndRound then decides who
 * goes on, and the contest lies in the stadium container between evenings. The first test restarts
 * the game twice an evening to show that grades and rounds are kept. The second starts from
 * contests already decided and checks that CatchUp pays the reward just once.
 */
namespace Vexa.Game.Tests.LifeSim;

public sealed class ChefContestTests
{
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    private static StadiumChefData Data => Engine.StadiumData.StadiumChefData;

    private static Stadium Home => Engine.StadiumContainer.GetStadiumByTeamId(Team.Id);

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Team => Season.ListTeams[0];

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(8)]
    public void Ten_chefs_cook_until_the_coachs_own_is_out_or_has_won_and_a_new_start_in_between_loses_nothing(ulong seed)
    {
        using TestWorld world = Open(seed);
        int points = Team.TrainingPoints;
        int evening = 0;
        ChefShow.Outcome outcome;
        // One pass is one evening. Availability has to be switched on again each time, because
        // Enter gives null once a round has ended.
        do
        {
            // Whoever leaves in the middle of the evening doesn't cook it again.
            Home.IsCuisineShowAvailable = true;
            int grade = Cook().Grade;
            DataContainer.Instance.RestartGame();

            // A new chef presents what the one before him has cooked.
            Home.Chef!.LastChallengeGrade = 0;
            ChefShow show = Cook();
            // Cook has run twice this evening and the chef's own last grade was wiped in between,
            // so an equal grade can only come from the contest that was kept.
            Assert.Equal((evening, grade), (show.Round, show.Grade));
            List<ChefShow.Plate> plates = show.ListPlates();
            // Two chefs leave after each evening: ten plates on evening 0, six on evening 2, two
            // in the final on evening 4. A sixth evening would run past the end of this array.
            Assert.Equal(new[] { 10, 8, 6, 4, 2 }[evening], plates.Count);
            Assert.All(plates, plate => Assert.InRange(plate.Grade, 1, 10));
            // Best grade first. OrderByDescending is stable, so equal grades don't upset the
            // comparison.
            Assert.Equal(plates.OrderByDescending(plate => plate.Grade), plates);
            // Read before EndRound, whose verdict must agree with what the plate already showed.
            bool isGoodEnough = plates.Find(plate => plate.TeamId == Team.Id)!.IsGoodEnough;
            outcome = show.EndRound();
            Assert.Equal(isGoodEnough, outcome is ChefShow.Outcome.IsIn or ChefShow.Outcome.HasWon);
            evening++;

            DataContainer.Instance.RestartGame();
            // The evening is over for good: a restart doesn't open it again.
            Assert.Null(ChefShow.Enter(Season, Team));
        }
        while (outcome == ChefShow.Outcome.IsIn);

        Assert.True(Home.IsCuisineShowFinished);
        Assert.Null(Engine.StadiumContainer.GetChefChallenge());
        // Measured against the points from before the first evening, so a reward paid twice, or
        // paid in an earlier round, would show.
        Assert.Equal(GetReward(outcome), Team.TrainingPoints - points);
        Assert.Equal(outcome == ChefShow.Outcome.HasWon ? 1 : 0, Home.Chef!.DravenicChefTitles);
        Assert.Equal(outcome == ChefShow.Outcome.HasWon ? 1 : 0, SouvenirEngine.GetInstance().GetListSouvenirs().Count);
    }

    [Theory]
    [InlineData(true, 5, ChefShow.Outcome.HasWon)]
    [InlineData(false, 5, ChefShow.Outcome.HasLostFinal)]
    [InlineData(false, 2, ChefShow.Outcome.IsOut)]
    public void A_contest_that_was_decided_before_the_coach_heard_of_it_still_pays_and_only_once(bool isIn, int round, ChefShow.Outcome expected)
    {
        using TestWorld world = Open(seed: 1);
        // Rounds count from 0, so 5 means the final in round 4 has been cooked, while 2 means the
        // contest ended earlier for this chef.
        StadiumChefChallenge contest = new(Data, Engine.StadiumContainer, Home) { CurrentRound = round };
        // A single remaining team makes the contest decided. If it isn't the coach's, the round
        // tells a lost final from an early exit.
        contest.ListRemainingParticipants = [isIn ? Team.Id : Season.ListTeams[1].Id];
        Engine.StadiumContainer.SaveChefChallenge(contest);
        int points = Team.TrainingPoints;

        ChefShow show = ChefShow.Enter(Season, Team)!;
        Assert.True(show.IsDecided);
        Assert.Equal(expected, show.CatchUp());

        Assert.Equal(GetReward(expected), Team.TrainingPoints - points);
        // CatchUp has closed the contest, so there is no second way in and no second reward.
        Assert.Null(ChefShow.Enter(Season, Team));
    }

    /// <summary>
    /// The league needs a save to live in, and the chef needs an arena. The stadiums are saved
    /// last, so that chef and show are there after a restart. The caller disposes of the world.
    /// </summary>
    private static TestWorld Open(ulong seed)
    {
        TestWorld world = new(seed);
        DataContainer.Instance.AddNewSave();
        Stadium home = ArenaGameTests.Open(SmallLeague.Found(), 0);
        home.RecruitChef(Engine.GenerateChef());
        home.IsCuisineShowAvailable = true;
        Engine.StadiumContainer.SaveListStadiumsSync();
        return world;
    }

    /// <summary>
    /// Works only while a show is open, since Enter may give null. The round is started before the
    /// meals are asked for, and the first meal will do.
    /// </summary>
    private static ChefShow Cook()
    {
        ChefShow show = ChefShow.Enter(Season, Team)!;
        show.StartRound();
        show.Cook(show.ListMeals()[0]);
        return show;
    }

    /// <summary>
    /// Only the two finalists are paid; going out earlier brings 0.
    /// </summary>
    private static int GetReward(ChefShow.Outcome outcome) => outcome switch
    {
        ChefShow.Outcome.HasWon => Data.ShowRewardTp,
        ChefShow.Outcome.HasLostFinal => Data.ShowRewardFinalLossTp,
        _ => 0,
    };
}
