/*
 * Plays a prospect's workout from payment to conclusion and checks its questions, its price, the
 * scouting report and the texts. Each test opens a TestWorld and then gets its workout from
 * Invite, which founds a league and stores a draft class. Begin pays and leaves the introduction;
 * after that a caller repeats Ask or Shoot and then GoOn until IsOver. What was revealed is read
 * back from the stored draft class, not from the workout.
 */
using Step = Vexa.Game.Narrative.DraftInvitationQuestion.PossibleSteps;

namespace Vexa.Game.Tests.League;

public sealed class ProspectWorkoutTests
{
    [Theory]
    [InlineData(false, new[] { Step.Coach, Step.Conclusion })]
    [InlineData(true, new[] { Step.Coach, Step.Assistant, Step.FrontOfficeCoach, Step.Scout, Step.Conclusion })]
    public void Everybody_of_the_staff_has_a_turn_and_no_question_comes_twice(bool hasStaff, Step[] steps)
    {
        using TestWorld world = new();
        // The club gets the exact price, so the balance of 0 at the end shows that it was paid in
        // full.
        ProspectWorkout workout = Invite("BROWNS", DraftClass.DraftInvitationPrice);
        if (hasStaff)
        {
            AssistantCoaches coaches = FrontOfficeEngine.GetInstance().GetCoaches();
            (coaches.LeaderCoach, coaches.DefenseCoach) = (FrontOfficeEngine.GenerateBasicAssistant(), FrontOfficeEngine.GenerateLegendaryCoach());
            ScoutingEngine.GetInstance().GetDraftScouts().LeaderScout = new DraftScout { FirstName = "Ana" };
        }

        Assert.True(workout.Begin());
        Assert.False(workout.Begin());
        List<Step> taken = [];
        List<DraftInvitationQuestion> offered = [];
        while (!workout.IsOver)
        {
            // Step and offers are noted before GoOn moves on. Conclusion is among the expected
            // steps, so IsOver must still be false while it lasts.
            taken.Add(workout.Step);
            offered.AddRange(workout.Offers);
            Assert.Equal(workout.IsDrill ? 0 : 3, workout.Offers.Count);
            if (workout.IsDrill)
            {
                workout.Shoot(areThreePointers: false);
            }
            else
            {
                workout.Ask(workout.Offers[0]);
            }

            workout.GoOn();
        }

        Assert.Equal(steps, taken);
        Assert.Distinct(offered);
        Assert.Equal(0, workout.Team.TrainingPoints);
        BasketballDraftClass stored = DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!;
        Assert.True(stored.IsRevealed(workout.Prospect) && stored.IsFavorite(workout.Prospect));
    }

    [Fact]
    public void A_club_that_cant_pay_learns_nothing()
    {
        using TestWorld world = new();
        ProspectWorkout workout = Invite("Okafor", DraftClass.DraftInvitationPrice - 1);

        // One point short: a refusal has to leave the step, the balance and the hidden prospect as
        // they were.
        Assert.False(workout.Begin());

        Assert.Equal((Step.Introduction, DraftClass.DraftInvitationPrice - 1), (workout.Step, workout.Team.TrainingPoints));
        Assert.False(DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!.IsRevealed(workout.Prospect));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_report_is_a_guess_unless_a_scout_knows_his_position(bool knowsPosition)
    {
        using TestWorld world = new();
        ProspectWorkout workout = Invite("Okafor", DraftClass.DraftInvitationPrice);
        DraftScout scout = new();
        // The equality finds the right job for either kind of prospect. A guard gives GUARDS when
        // knowsPosition is true and FORWARDS when it is false; for anybody else it is the other
        // way round.
        bool watchesGuards = workout.Prospect.IsGuard() == knowsPosition;
        ScoutingEngine.GetInstance().GetDraftScouts().SetScoutAtJob(scout, watchesGuards ? DraftScouts.ScoutType.GUARDS : DraftScouts.ScoutType.FORWARDS);

        Assert.Equal(knowsPosition, workout.HasScout);
        workout.Begin();

        ScoutingReport report = DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!.GetProspectScoutingReport(workout.Prospect)!;
        Assert.Equal(knowsPosition ? scout.Id : null, report.ScoutId);
    }

    /// <summary>"BROWNS" holds a word of the templates.</summary>
    [Fact]
    public void Every_text_is_finished_and_leaves_names_alone()
    {
        using TestWorld world = new();
        ProspectWorkout workout = Invite("BROWNS", DraftClass.DraftInvitationPrice);
        workout.Begin();
        PersonaFlavorData data = GameAssets.Get<PersonaFlavorData>();

        // Asks all questions of the data, not just the three on offer, four times each. Say
        // returns three texts a time, so one question yields twelve.
        string[] texts = [.. data.ListDraftInvitationQuestions.SelectMany(question => Enumerable.Range(0, 4).SelectMany(_ => Say(question)))];

        Assert.Contains(texts, text => text.Contains("Coach Varga", StringComparison.Ordinal));
        // The match is case-sensitive: a filled-in "Coach Varga" passes, while a leftover COACH
        // fails.
        Assert.All(texts, text => Assert.DoesNotMatch(@"PLAYER|COACH|CITY|UNIVERSITY|AUTHOR|TEAM|SCORE|[{}\[\]\uE000-\uF8FF]", text));
        Assert.Contains("BROWNS", workout.PlayOneOnOne().Comment + workout.Judge(TranslationsOf()).Text, StringComparison.Ordinal);

        IEnumerable<string> Say(DraftInvitationQuestion question)
        {
            (string asked, string answer) = workout.Ask(question);
            return [workout.GetTitle(question), asked, answer];
        }
    }

    private static IStringProvider TranslationsOf() => Career.Strings;

    private static ProspectWorkout Invite(string name, int points)
    {
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        team.CoachName = "Dana Whitlock";
        // The method takes a difference, not a balance: a club that has 30 points and should have
        // 20 gets -10.
        team.AddTrainingPoints(points - team.TrainingPoints);
        foreach (UniversityData university in UniversityEngine.GetInstance().GetListUniversities())
        {
            university.CoachName = "Varga";
        }

        BasketballDraftClass draftClass = new();
        draftClass.GeneratePlayers();
        draftClass.ListPlayers[3].Name = name;
        // Invite receives only an id, so the class has to be stored before the prospect can be
        // found by it.
        DataContainer.Instance.SaveDraftClass(draftClass);
        return ProspectWorkout.Invite(team, draftClass.ListPlayers[3].Id)!;
    }
}
