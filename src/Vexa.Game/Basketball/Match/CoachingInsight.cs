/*
 * Lets an assistant coach guess the opponent's main strategy. Ask settles the topic by quarter and
 * weekday, picks the coach who answers and turns his bonus into a skill; Roll then draws the
 * outcome, and just a success looks the strategy up and names it. Nothing is remembered, so asking
 * again in the same quarter keeps the topic but rolls anew.
 */
namespace Vexa.Game.Basketball;

/// <summary>What the coach's assistants find out about the opponent's plan during a time-out.</summary>
public static class CoachingInsight
{
    private const int HardestTest = 50;
    private const int SureSkill = 20;
    private const double LuckSpread = 0.1;

    private enum Outcome
    {
        Success,
        Failure,
        CriticalFailure,
    }

    /// <summary>The answer as an assistant gives it, or nothing when the staff is incomplete.</summary>
    public static string? Ask(BasketballGame game, string coachTeamId)
    {
        AssistantCoaches staff = FrontOfficeEngine.GetInstance().GetCoaches();
        if (staff.HasMissingCoach() || staff is not { DefenseCoach: { } defenseCoach, ForwardsCoach: { } forwardsCoach, GuardsCoach: { } guardsCoach })
        {
            return null;
        }

        int today = (int)TimeUtils.TimestampToDateTime(TimeUtils.GetCurrentTimestamp()).DayOfWeek;
        // Sunday counts as 0. On a Wednesday, 3, quarter 2 gives 5 and so the defence, quarter 3
        // gives 6 and so the offence.
        bool isAboutOffense = (game.CurrentQuarter + today) % 2 == 0;
        MinorCoach coach = !isAboutOffense ? defenseCoach : RandomExtension.GetRandomBool() ? forwardsCoach : guardsCoach;
        int bonus = isAboutOffense ? Math.Max(coach.GuardsBonus, coach.ForwardsBonus) : coach.DefenseBonus;
        // The bonus varies by up to a tenth either way before it is cut to a whole number: 20
        // lands around 18 to 22.
        int skill = staff.GetTotalSkill((bonus * RandomExtension.NextDouble(1 - LuckSpread, 1 + LuckSpread)).TruncateToInt());
        TranslationService texts = TranslationService.Instance;
        return Roll(skill) switch
        {
            Outcome.Success => texts.GetString(
                isAboutOffense ? "coaches_insights_offense" : "coaches_insights_defense",
                coach.GetFirstName(),
                FindStrategy(game, coachTeamId, isAboutOffense)?.GetName()),
            Outcome.CriticalFailure => texts.GetString("coaches_insights_failure_critical", coach.GetFirstName()),
            _ => texts.GetString("coaches_insights_failure", coach.GetFirstName()),
        };
    }

    private static Outcome Roll(int skill)
    {
        // Comes before any look at the skill, so even the best staff can fail badly.
        if (RandomExtension.RollD100() == 1)
        {
            return Outcome.CriticalFailure;
        }

        // A second roll of its own, which gives even the weakest staff a chance. It has to precede
        // the test for skill 1.
        if (RandomExtension.RollD100() == 99)
        {
            return Outcome.Success;
        }

        if (skill == 1)
        {
            return Outcome.CriticalFailure;
        }

        // Below 20 it fails without a draw. A skill of 35 succeeds when the number drawn is 35 or
        // less, and 50 passes every draw.
        return skill >= SureSkill && skill >= RandomExtension.NextInt(SureSkill, HardestTest) ? Outcome.Success : Outcome.Failure;
    }

    /// <summary>Their main one: that is what the coach can answer.</summary>
    private static BasketballGameStrategy? FindStrategy(BasketballGame game, string coachTeamId, bool isOffense)
    {
        // An id that isn't the home team's counts as the visitor's, so it must belong to one of
        // the two.
        BasketballTeam opponent = game.HomeTeam.Id == coachTeamId ? game.VisitorTeam : game.HomeTeam;
        return GamePlan.GetStrategy(opponent, isOffense, isMainStrategy: true);
    }
}
