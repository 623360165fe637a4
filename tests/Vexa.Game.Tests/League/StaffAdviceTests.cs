/*
 * Checks what assistant coaches say about a team and what hiring and training them costs.
 * StaffAdvice.Ask answers for one job, from the assistant's own bonus, the leader's bonus and the
 * players. StaffOffice takes training points for a new coach, or for a lesson, when the deal goes
 * through. The tests move one number at a time across a limit and look at the answer or the points
 * left.
 */
using Job = Vexa.Game.League.AssistantCoaches.CoachType;

namespace Vexa.Game.Tests.League;

public class StaffAdviceTests
{
    [Fact]
    public void Only_good_assistants_name_the_player_who_worries_them()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        // One player for each position, in order, so that an index in the list is also the
        // position. The steps below rely on that.
        List<BasketballPlayer> five = [.. team.ListPlayers.OrderBy(player => player.Position).DistinctBy(player => player.Position)];
        team.ListPlayers.Clear();
        team.ListPlayers.AddRange(five);
        team.ListPlayers.ForEach(player => player.DefenseRating = 55);
        AssistantCoaches staff = new()
        {
            LeaderCoach = new MinorCoach { CoachingBonus = 5 },
            GuardsCoach = new MinorCoach { GuardsBonus = 54 },
            DefenseCoach = new MinorCoach { DefenseBonus = 55 },
        };
        Assert.Null(StaffAdvice.Ask(staff, Job.FORWARDS, team));

        // 59 is too little.
        Assert.Equal(("coaching_advice_guards", null), Ask(Job.GUARDS));
        // With the leader's 5 this makes 60, which is enough to name a player.
        staff.GuardsCoach.GuardsBonus = 55;
        Assert.Equal(StaffAdvice.GetBadPlayerInTeam(team, true), Ask(Job.GUARDS).Player);
        // Swapping the first two puts each on the other's place, as the order of the list counts
        // as the lineup.
        team.ListPlayers.Reverse(0, 2);
        Assert.Equal(("coaches_forward_out_of_position", team.ListPlayers[0]), Ask(Job.GUARDS));

        // The defense coach reaches 60 too, but with 55 for everyone there is no bad defender to
        // name.
        Assert.Equal(("coaching_advice_defense", null), Ask(Job.DEFENSE));
        (team.ListPlayers[3].DefenseRating, team.ListPlayers[4].DefenseRating) = (20, 20);
        // Of two equally bad defenders the first is named. At 19, one below 20, the other becomes
        // the worst and gets the stronger text.
        Assert.Equal(("coaches_advice_bad_defender", team.ListPlayers[3]), Ask(Job.DEFENSE));
        team.ListPlayers[4].DefenseRating = 19;
        Assert.Equal(("coaches_advice_bad_defender_worst", team.ListPlayers[4]), Ask(Job.DEFENSE));

        (string, BasketballPlayer? Player) Ask(Job job) => StaffAdvice.Ask(staff, job, team) is { } advice ? (advice.Text, advice.Player) : default;
    }

    [Fact]
    public void A_team_without_guards_is_weak_at_guard()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        // Positions 0 and 1 are the guards. Without them there is nothing to rate, and the advice
        // must still come with level 2.
        team.ListPlayers.RemoveAll(player => player.Position < 2);

        Assert.Equal(2, StaffAdvice.Ask(new AssistantCoaches { GuardsCoach = new MinorCoach { GuardsBonus = 40 } }, Job.GUARDS, team)!.Level);
    }

    [Fact]
    public void Hiring_and_training_are_paid_or_change_nothing()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        MinorCoach coach = StaffOffice.GetCandidates()[0];
        (coach.CoachingBonus, coach.GuardsBonus, coach.ForwardsBonus, coach.DefenseBonus) = (0, 0, 0, 0);
        Assert.Equal(185, coach.GetPrice());
        // Leaves the team at 184 points, one short of the coach's price.
        team.AddTrainingPoints(184 - team.TrainingPoints);
        Assert.False(StaffOffice.Hire(team, coach, Job.DEFENSE));
        Assert.False(StaffOffice.RefreshCandidates(team));

        team.AddTrainingPoints(1000);
        Assert.True(StaffOffice.Hire(team, coach, Job.DEFENSE));
        // 184 + 1000 - 185 = 999, so the two refused deals before must have cost nothing.
        Assert.Equal((999, coach), (team.TrainingPoints, FrontOfficeEngine.GetInstance().GetCoaches().DefenseCoach));
        Assert.DoesNotContain(coach, StaffOffice.GetCandidates());

        Assert.False(StaffOffice.Train(team, coach));
        coach.Wins = 100;
        Assert.True(StaffOffice.Train(team, coach));
        // The lesson costs 999 - 399 = 600 points. The refusal before the wins were set took none.
        Assert.Equal((399, 2), (team.TrainingPoints, coach.Level));
    }

    /// <summary>A leader passes on what he knows of leading, and judges contracts.</summary>
    [Theory]
    [InlineData(Job.LEADER, 9, 100, true)]
    [InlineData(Job.LEADER, 10, 50, true)]
    [InlineData(Job.LEADER, 10, 60, false)]
    [InlineData(Job.DEFENSE, 0, 95, true)]
    [InlineData(Job.DEFENSE, 0, 100, false)]
    public void Nobody_pays_for_a_lesson_that_brings_nothing(Job job, int leadership, int others, bool isSold)
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        team.AddTrainingPoints(1000);
        // 100 wins and at least 1000 points cover the lesson, which costs 600 in the test above,
        // so a refusal comes from the bonuses. A leader with 10 in leadership still gains with 50
        // in the rest but not with 60, while a defense coach gains until 100.
        MinorCoach coach = new() { Wins = 100, CoachingBonus = leadership, GuardsBonus = others, ForwardsBonus = others, DefenseBonus = others };
        FrontOfficeEngine.GetInstance().GetCoaches().SetScoutAtJob(coach, job);

        Assert.Equal(isSold, StaffOffice.Train(team, coach));
    }
}
