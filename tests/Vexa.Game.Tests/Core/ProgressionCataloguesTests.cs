/*
 * Checks the game's own data rather than its logic: skill trees, challenges, scenarios and event
 * players are loaded through GameAssets and held against the rules that the code takes for
 * granted. A failure here usually means that a catalogue entry was added or changed without its
 * counterpart. Nothing is played, so the tests depend on neither a career nor on one another.
 */
namespace Vexa.Game.Tests.Core;

/// <summary>What the code relies on in the catalogues of skills, challenges and scenarios.</summary>
public sealed class ProgressionCataloguesTests
{
    private const int SkillsBeforeSuperheroes = 20;

    [Fact]
    public void Every_skill_can_be_learnt()
    {
        EpicTiersMetadata epic = GameAssets.Get<EpicTiersMetadata>();
        List<BasketballSkill>[] positions = [epic.PgSkillsTree, epic.SgSkillsTree, epic.SfSkillsTree, epic.PfSkillsTree, epic.CSkillsTree];
        List<BasketballSkill>[] trees = [.. positions, epic.MasterySkillstree, epic.SuperheroSkillsTree];
        string[] ids = [.. trees.SelectMany(tree => tree).Concat(epic.ListAbilities).Select(skill => skill.Id)];

        // Distinct keeps the first of each id in order, so the two sequences are equal only when
        // no id occurs twice, across trees and abilities alike.
        Assert.Equal(ids.Distinct(), ids);
        Assert.All(trees, AssertPairsStandSideBySide);
        // A player has one position's tree and the shared mastery tree, and these two together
        // must offer the 20 skills.
        Assert.All(positions, tree => Assert.True(CountLearnable(tree) + CountLearnable(epic.MasterySkillstree) >= SkillsBeforeSuperheroes));
        Assert.Equal(Enum.GetValues<EpicSeasonGoal.GoalType>(), epic.ListSeasonGoals.Select(goal => goal.Type).Distinct().Order());
        // Prices are counted from level 0 to MaxLevel, so an ability with MaxLevel 4 would need
        // five of them. As all abilities share one price array, they must all have the same
        // MaxLevel.
        Assert.All(epic.ListAbilities, ability => Assert.Equal(epic.AbilityUnlockPrices.Length, ability.MaxLevel + 1));
    }

    [Fact]
    public void Every_career_finds_enough_challenges()
    {
        List<ChallengeModel> models = GameAssets.Get<ChallengeModels>().ListChallengeModels;
        // Leaves out the challenges with conditions of their own, so the counts below rest only on
        // those that are open to an ordinary career.
        List<ChallengeModel> ordinary = models.FindAll(model =>
            !model.IsEligibleForPlayerProcedural && model.Type is not ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED and not ChallengeModel.ChallengeType.STADIUM_EVENT && !model.IsTiedToMp());

        Assert.Equal(models.Count, models.Select(model => model.Id).Distinct().Count());
        Assert.Contains(models, model => model.Type == ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED);
        foreach (bool isMyPlayer in new[] { false, true })
        {
            // Daily and weekly challenges must suffice for each kind of career by itself; a
            // surplus in one doesn't help the other.
            Assert.True(ordinary.Count(model => model.IsDaily && model.IsEligibleForMyPlayer == isMyPlayer) >= 5);
            Assert.True(ordinary.Count(model => model.IsWeekly && model.IsEligibleForMyPlayer == isMyPlayer) >= 4);
        }

        // A real range needs the placeholder and a fixed value must not have it. The spaces keep
        // an X inside a word from counting, but also mean that the placeholder can't end the text.
        Assert.All(models, model => Assert.Equal(model.XMinValue < model.XMaxValue, model.Description.Contains(" X ")));
        Assert.All(models.Where(model => model.IsEligibleForPlayerProcedural), model => Assert.Contains("PLAYER", model.Description));
    }

    [Fact]
    public void The_first_challenges_lead_from_one_to_the_next()
    {
        List<ChallengeModel> starters = GameAssets.Get<StarterChallengeModels>().ListChallengeModels;
        HashSet<StarterChallenge?> reached = [starters[0].StarterId];
        // Where is lazy and asks the set anew for each starter, so ids added in the loop count for
        // those further down. A challenge that is unlocked only by a later one is therefore not
        // followed.
        foreach (ChallengeModel starter in starters.Where(starter => reached.Contains(starter.StarterId)))
        {
            reached.UnionWith(starter.UnlockedChallengeId.Cast<StarterChallenge?>());
        }

        // Fails for a starter that can't be reached, an unlocked id that isn't in the list, a
        // duplicate, or a list that isn't in ascending order of id.
        Assert.Equal(starters.Select(starter => starter.StarterId), reached.Order());
    }

    [Fact]
    public void Every_scenario_can_be_won()
    {
        TeamData teams = DataContainer.Instance.GetTeamData();
        string[] cities = [.. teams.ListCities.Select(city => city.Name)];

        foreach (Scenario scenario in GameAssets.Get<ScenarioMetadatas>().ListScenarios)
        {
            SeasonConfig config = scenario.SeasonConfig;
            Assert.Equal(scenario.Id, config.ScenarioId);
            Assert.Equal(scenario.HasVictoryConditions, scenario.ListVictoryConditions.Count > 0);
            Assert.True(config.IsTimeLimited && config.MaxSeasons > 0);
            // Teams are named by their city, so ForcedTeam, like the condition value of
            // OTHER_TEAM_PLAYOFFS below, must match a city's name exactly.
            Assert.Contains(config.ForcedTeam, cities);
            Assert.DoesNotContain(scenario.ListVictoryConditions, condition => condition.Type == VictoryCondition.VictoryConditionType.KEEP_PLAYER);
            Assert.All(
                scenario.ListVictoryConditions.Where(condition => condition.Type == VictoryCondition.VictoryConditionType.OTHER_TEAM_PLAYOFFS),
                condition => Assert.Contains(condition.ConditionStringValue, cities));
        }
    }

    [Fact]
    public void Event_players_can_join_a_team()
    {
        MpEventPlayer[] players =
        [
            .. GameAssets.Get<MpEventPlayersCollections>().ListCollections.SelectMany(collection => collection.ListPlayers),
            .. GameAssets.Get<MpArenaPlayers>().Collection.ListPlayers,
        ];

        // Counts distinct ids over the event collections and the arena together, so a new event
        // player changes this number.
        Assert.Equal(52, players.Select(player => player.EventId).Distinct().Count());
        Assert.All(players, player => Assert.InRange(player.Position.ToInt(), -1, 4));
        // Even the oldest has three years left before the age at which players retire for good.
        Assert.All(players, player => Assert.InRange(player.Age, 18, GameConsts.AgeToRetireForGood - 3));
        Assert.All(players, player => Assert.True(player.HasRatings()));
    }

    /// <summary>
    /// Both skills of a pair name each other, so a pair is counted twice and halved: 12 skills with
    /// two pairs give 12 - 4 / 2 = 10.
    /// </summary>
    private static int CountLearnable(List<BasketballSkill> tree) =>
        tree.Count - tree.Count(skill => skill.ExcludesAnotherBadge.IsNotEmpty()) / 2;

    /// <summary>Of two skills that exclude each other one can be learnt; the way through the tree leads past them only when they are neighbours.</summary>
    private static void AssertPairsStandSideBySide(List<BasketballSkill> tree)
    {
        Assert.Equal("", tree[0].ExcludesAnotherBadge);
        for (int i = 1; i < tree.Count; i++)
        {
            if (tree[i].ExcludesAnotherBadge.IsNotEmpty())
            {
                // An unknown id gives -1, and the distance is then i + 1, at least 2, so the next
                // check fails before -1 is used as an index. This holds because the loop starts at
                // 1.
                int partner = tree.FindIndex(skill => skill.Id == tree[i].ExcludesAnotherBadge);
                Assert.Equal(1, Math.Abs(partner - i));
                Assert.Equal(tree[i].Id, tree[partner].ExcludesAnotherBadge);
            }
        }
    }
}
