/*
 * Checks that PutCoach gives the title just once: "Coach COACH" and a bare COACH both become
 * "Coach Lowe" for "Otis Lowe Jr.", while a lower-case "coach" stays lower-case.
 */
namespace Vexa.Game.Tests.Narrative;

public sealed class CoachNamesTests
{
    [Theory]
    [InlineData("Jonah Kristensen", "Kristensen")]
    [InlineData("Whitlock", "Whitlock")]
    [InlineData("Ana de la Cruz", "de la Cruz")]
    [InlineData("Otis Lowe Jr.", "Lowe")]
    public void Letters_call_the_coach_by_his_family_name(string name, string called)
    {
        BasketballTeam team = new() { CoachName = name };

        Assert.Equal(
            $"Dear Coach {called}, it's Coach {called}'s turn. i told coach {called}",
            "Dear Coach COACH, it's COACH's turn. i told coach COACH".PutCoach("COACH", team).ShowNames());
    }
}
