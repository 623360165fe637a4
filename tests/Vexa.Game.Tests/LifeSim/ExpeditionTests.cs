/*
 * Sends crews on expeditions through the ExpeditionEngine: start with a budget, play games until a
 * story asks for a choice, choose, and finish to collect an artefact or count a failure. Most
 * tests work on the engine's current expedition, which Travel moves on by ending games.
 * CountReturns instead runs expeditions of its own, a thousand at a time, to measure how many
 * crews survive. The rest covers hiring and the chances of success.
 */
namespace Vexa.Game.Tests.LifeSim;

public sealed class ExpeditionTests
{
    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    [Fact]
    public void A_journey_goes_on_after_a_restart_and_brings_something_home()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        int points = team.TrainingPoints;
        Expedition offer = Engine.GetAvailableListExpeditions().First(expedition => expedition.Difficulty == Expedition.ExpeditionDifficulty.Regular);

        Assert.True(Engine.StartExpedition(team, offer, Expedition.BudgetLevel.High));
        // One journey at a time. The refusal costs nothing either: the points below are down by
        // the high budget alone.
        Assert.False(Engine.StartExpedition(team, offer, Expedition.BudgetLevel.Low));
        // The journey under way is no longer on offer.
        Assert.DoesNotContain(Engine.GetAvailableListExpeditions(), other => other.Name == Engine.GetCurrentExpedition()!.Name);
        Assert.Equal(Engine.ExpeditionsData.ExpeditionHighBudgetPrice, points - team.TrainingPoints);

        int steps = 0;
        while (!Engine.GetCurrentExpedition()!.IsFinished)
        {
            Travel();
            // Travel may also stop where no story is waiting, and such a pass counts no step.
            if (Engine.GetCurrentStory() is { } story)
            {
                DataContainer.Instance.RestartGame();
                // The restart must lead back to the very same story object, so the coach can't get
                // another story by leaving.
                Assert.Same(story, Engine.GetCurrentStory());
                // Three capitals in a row would be a placeholder that TransformText left in the
                // text.
                Assert.DoesNotMatch("[A-Z]{3,}", Engine.TransformText(Engine.GetCurrentExpedition()!, team, null, story.Text, null));
                Engine.PlayStoryChoice(story, story.ListChoices[0]);
                // A story takes one answer; a second one is turned down, so its effects can't be
                // collected twice.
                Assert.False(Engine.PlayStoryChoice(story, story.ListChoices[0]));
                steps++;
            }
        }

        Assert.Equal(2, steps);
        Assert.True(Engine.FinishExpedition());
        // The first call has closed the expedition, and there is nothing left to bring home.
        Assert.False(Engine.FinishExpedition());
        // Single() also proves that the journey brought exactly one artefact. It is put on display
        // before the museum's attraction is measured.
        Engine.GetExpeditionCrew().DisplayOrHideArtefact(Engine.GetExpeditionCrew().ListArtefactIds.Single());
        Assert.InRange(Engine.GetMuseumAttractiveness(), 1, 4);
    }

    [Fact]
    public void Money_is_only_asked_for_where_it_can_help()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        SmallLeague.Found();

        // Enum.GetValues goes by ascending value, so the first false belongs to the lowest
        // difficulty: there a crew can't fail for want of money.
        Assert.Equal([false, true, true], Enum.GetValues<Expedition.ExpeditionDifficulty>().Select(difficulty => Engine.CanFailWithoutBudget(new Expedition { Difficulty = difficulty })));
    }

    [Fact]
    public void A_lost_crew_plays_nothing_and_comes_back_with_nothing()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        Engine.StartExpedition(team, Engine.GetAvailableListExpeditions()[0], Expedition.BudgetLevel.Low);
        Travel();
        // Far more than a crew has, so the expedition is lost however much morale it started with.
        Engine.GetCurrentExpedition()!.AddMorale(-1000);

        Assert.Null(Engine.GetCurrentStory());
        // False means lost here, not refused: the call still ends the expedition and counts it as
        // failed, as the next lines show.
        Assert.False(Engine.FinishExpedition());
        Assert.Equal((0, 1), (Engine.GetExpeditionCrew().ListArtefactIds.Count, Engine.GetExpeditionCrew().ExpeditionsFailed));
        Assert.Null(Engine.GetCurrentExpedition());
    }

    [Fact]
    public void One_more_in_the_crew_makes_no_way_out_less_likely()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        SmallLeague.Found();
        Expedition journey = Engine.GetAvailableListExpeditions()[0];
        ExpeditionChoice choice = new() { TestType = ExpeditionChoice.ChoiceTestType.Wit };
        int chance = Engine.GetChanceOfSuccess(journey, choice);

        // He knows a little more than the hero, who makes more of it.
        Engine.GetExpeditionCrew().HireNewArcheologist(new ExpeditionArcheologist { WitSkill = Engine.GetListCrewArcheologists()[0].WitSkill + 5 });

        // The newcomer has five points more and the chance still doesn't move. It mustn't fall
        // below what the hero alone can do, as an average over the crew might make it.
        Assert.Equal(chance, Engine.GetChanceOfSuccess(journey, choice));
    }

    [Fact]
    public void Nobody_leaves_before_the_new_one_has_come()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        team.AddTrainingPoints(100_000);
        List<ExpeditionArcheologist> candidates = [.. Engine.GetListAvailableArcheologists()];
        Assert.True(Engine.HireArcheologist(team, candidates[0]));
        Assert.True(Engine.HireArcheologist(team, candidates[1]));
        // There are points enough for a third, but only two can be hired beside each other.
        Assert.False(Engine.HireArcheologist(team, candidates[2]));

        team.AddTrainingPoints(-team.TrainingPoints);
        // The exchange fails for lack of points, and the one who was to go must still be there:
        // payment is settled before anybody leaves.
        Assert.False(Engine.HireArcheologist(team, candidates[2], candidates[0].Id));
        Assert.Equal([candidates[0], candidates[1]], Engine.GetExpeditionCrew().ListArcheologists);

        team.AddTrainingPoints(100_000);
        Assert.True(Engine.HireArcheologist(team, candidates[2], candidates[0].Id));
        // The new one goes to the end of the list and doesn't take the old one's place.
        Assert.Equal([candidates[1], candidates[2]], Engine.GetExpeditionCrew().ListArcheologists);
    }

    /// <summary>
    /// The two figures are the lowest and highest share of returning crews, in percent.
    /// </summary>
    [Theory]
    [InlineData(Expedition.ExpeditionDifficulty.Regular, 92, 100)]
    [InlineData(Expedition.ExpeditionDifficulty.Hard, 56, 84)]
    public void Most_crews_come_home_and_a_coach_who_thinks_brings_back_more(Expedition.ExpeditionDifficulty difficulty, int fewest, int most)
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        SmallLeague.Found();
        // The careless coach picks at random; the careful one takes the choice with the best
        // chance. The two range checks below keep them in order: fewest, careless, careful, most.
        int careless = CountReturns(difficulty, (story, _) => story.ListChoices.Sample()!);
        int careful = CountReturns(difficulty, (story, expedition) => story.ListChoices.MaxBy(choice => Engine.GetChanceOfSuccess(expedition, choice))!);

        Assert.InRange(careless, fewest, careful);
        Assert.InRange(careful, careless, most);
    }

    /// <summary>Of a thousand crews, in percent.</summary>
    private static int CountReturns(Expedition.ExpeditionDifficulty difficulty, Func<ExpeditionStory, Expedition, ExpeditionChoice> choose)
    {
        const int runs = 1000;
        int returns = 0;
        for (int i = 0; i < runs; i++)
        {
            Expedition expedition = new() { Difficulty = difficulty };
            // Started on the expedition itself and not through the engine, so no points are spent
            // and no current expedition stands in the way of the next run. The budget is always
            // the medium one.
            expedition.StartExpedition(Engine.ExpeditionsData, Engine.GetMoraleForExpedition(expedition, Expedition.BudgetLevel.Medium), Engine.GetExpeditionCrew());
            // Ends when the crew is lost or its stories are used up. Try has to move NextStepIndex
            // on or end the expedition, or this would never stop.
            while (!expedition.IsDead && expedition.NextStepIndex < expedition.ListStoriesId.Count)
            {
                ExpeditionChoice choice = choose(Engine.ExpeditionsData.GetStoryById(expedition.ListStoriesId[expedition.NextStepIndex])!, expedition);
                expedition.Try(choice, Engine.GetChanceOfSuccess(expedition, choice));
            }

            returns += expedition.IsDead ? 0 : 1;
        }

        // Whole percent, rounded down: 929 returns give 92.
        return returns * 100 / runs;
    }

    /// <summary>
    /// Needs an expedition under way, because the current one is read without a null check. Each
    /// finished game brings the crew closer to its next choice.
    /// </summary>
    private static void Travel()
    {
        while (!Engine.GetCurrentExpedition()!.HasChoiceToMake)
        {
            Engine.OnGameEnd();
        }
    }
}
