namespace Vexa.Game.League;

/// <summary>Who looks after the prospect at one step of his workout.</summary>
/// <param name="Person">Somebody of the staff; nothing when it is the coach himself.</param>
public sealed record WorkoutHost(string Name, WorkoutHost.Office Job, INpc? Person)
{
    public enum Office
    {
        HeadCoach,
        LeadingAssistant,
        DefenseCoach,
        LeadingScout,
    }
}
