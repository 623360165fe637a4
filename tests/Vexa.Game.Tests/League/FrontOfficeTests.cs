/*
 * Checks the staff around the coach: the list of coaches for hire, retirement, hiring, training
 * and the list of all personnel. The tests work on the engine that FrontOfficeEngine.GetInstance
 * returns, and fetch it only after their TestWorld exists. Words is the one thing they share, the
 * text data passed to the calls that list or renew coaches.
 */
namespace Vexa.Game.Tests.League;

public class FrontOfficeTests
{
    private static readonly ProceduralTextMetadata Words = GameAssets.Get<ProceduralTextMetadata>();

    [Fact]
    public void Coaches_for_hire_stay_listed_until_the_season_ends_and_then_the_oldest_entries_go()
    {
        using TestWorld world = new(seed: 1);
        FrontOfficeEngine frontOffice = FrontOfficeEngine.GetInstance();
        // The spread takes a copy, so the later comparisons do not depend on the engine leaving
        // its own list alone.
        List<MinorCoach> listed = [.. frontOffice.GetListAvailableCoaches(Words, false)];
        Assert.Equal(FrontOfficeEngine.IdealCoachesCount, listed.Count);
        Assert.Equal(listed, frontOffice.GetListAvailableCoaches(Words, false));

        frontOffice.OnSeasonEnds(Words);

        List<MinorCoach> renewed = [.. frontOffice.GetListAvailableCoaches(Words, false)];
        Assert.Equal(FrontOfficeEngine.IdealCoachesCount, renewed.Count);
        // Of twelve coaches the first four go, the other eight move to the front in the same
        // order, and four new ones follow.
        Assert.Equal(listed[4..], renewed[..8]);
        // The list for the other value of the flag must not share a coach with this one.
        Assert.Empty(renewed.Intersect(frontOffice.GetListAvailableCoaches(Words, true)));
    }

    [Fact]
    public void Assistants_retire_at_their_age_unless_they_are_immortal()
    {
        using TestWorld world = new(seed: 1);
        FrontOfficeEngine frontOffice = FrontOfficeEngine.GetInstance();
        // All retire at 60. The age goes up before it is checked, so the coach of 59 turns 60 and
        // leaves, the one of 58 stays at 59, and the immortal one goes on at 81.
        MinorCoach Create(int age, bool isImmortal = false) => new() { Age = age, RetirementAge = 60, IsImmortal = isImmortal };
        MinorCoach eternal = Create(80, isImmortal: true), young = Create(58);
        frontOffice.SaveCoaches(new AssistantCoaches { LeaderCoach = eternal, ForwardsCoach = Create(59), GuardsCoach = young });

        frontOffice.OnSeasonEnds(Words);

        AssistantCoaches staff = frontOffice.GetCoaches();
        Assert.Equal((eternal, null, young, null), (staff.LeaderCoach, staff.ForwardsCoach, staff.GuardsCoach, staff.DefenseCoach));
        Assert.Equal((81, 59), (eternal.Age, young.Age));
    }

    [Fact]
    public void A_hired_coach_leaves_the_list_and_takes_the_place_of_the_former_one()
    {
        using TestWorld world = new(seed: 1);
        FrontOfficeEngine frontOffice = FrontOfficeEngine.GetInstance();
        frontOffice.GiveStartingAssistantCoach();
        AssistantCoaches staff = frontOffice.GetCoaches();
        MinorCoach former = staff.LeaderCoach!, hired = frontOffice.GetListAvailableCoaches(Words, false)[3];
        // The starting assistant adds one point to the 58 that is passed in.
        Assert.Equal(59, staff.GetTotalSkill(58));

        staff.SetScoutAtJob(hired, AssistantCoaches.CoachType.LEADER);

        Assert.Equal((AssistantCoaches.CoachType.LEADER, null), (staff.GetCoachJob(hired), staff.GetCoachJob(former)));
        Assert.DoesNotContain(hired, staff.ListAvailableCoaches);
        // The former leader does not go back on the market: he has neither a job nor a place in
        // the list.
        Assert.DoesNotContain(former, staff.ListAvailableCoaches);
        Assert.True(staff.HasMissingCoach());
    }

    [Fact]
    public void Training_costs_the_price_of_the_level_before_it()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = new("Tulsa", "Larks", "#102030");
        // Adding the difference brings the club to exactly 1000 points, whatever it starts with.
        team.AddTrainingPoints(1000 - team.TrainingPoints);
        MinorCoach coach = new() { Level = 1, DefenseBonus = 98, GuardsBonus = 40 };

        FrontOfficeEngine.GetInstance().TrainCoach(team, coach);

        // The step from level 1 to 2 costs 600 of the 1000 points. Each bonus shown grows by 5 up
        // to a limit of 100, so 40 becomes 45 but 98 stops at 100.
        Assert.Equal((400, 2, 100, 45), (team.TrainingPoints, coach.Level, coach.DefenseBonus, coach.GuardsBonus));
    }

    [Fact]
    public void A_lesson_for_the_leading_assistant_sharpens_the_eyes_of_the_others()
    {
        using TestWorld world = new(seed: 1);
        SportsTeam team = SmallLeague.Found().ListTeams[0];
        team.AddTrainingPoints(1000);
        FrontOfficeEngine frontOffice = FrontOfficeEngine.GetInstance();
        frontOffice.GiveStartingAssistantCoach();
        AssistantCoaches staff = frontOffice.GetCoaches();
        // The skill is measured with the same base of 50 before and after, so a rise can come only
        // from the lesson.
        int before = staff.GetTotalSkill(50);

        frontOffice.TrainCoach(team, staff.LeaderCoach!);

        Assert.True(staff.GetTotalSkill(50) > before);
    }

    [Fact]
    public void Coaches_and_scouts_are_the_staff()
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found();
        string? teamId = DataContainer.Instance.GetPlayerTeamId();
        FrontOfficeEngine frontOffice = FrontOfficeEngine.GetInstance();
        frontOffice.GiveStartingAssistantCoach();
        DraftScout scout = new("Ostler", 0, 40, "Tulsa");
        ScoutingEngine.GetInstance().GetDraftScouts().ForwardsScout = scout;

        // The order counts: first the assistant, then the coach of the minor team, then the scout.
        Assert.Equal(
            [frontOffice.GetCoaches().LeaderCoach!, DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.GetCurrentCoach(), scout],
            frontOffice.GetListAllPersonnel<BasketballMinorTeam>(teamId));
    }
}
