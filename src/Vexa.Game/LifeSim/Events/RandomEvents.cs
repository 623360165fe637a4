namespace Vexa.Game.LifeSim;

/// <summary>A catalogue of events, one of which may happen on a day.</summary>
public sealed class RandomEvents
{
    /// <summary>Leaves the chance of an event to the catalogue.</summary>
    public const int OwnProbability = -1;

    /// <summary>What may happen to a coach.</summary>
    [NotBuiltYet]
    public static RandomEvents OfCoach => new();

    public List<RandomEvent> ListEvents { get; init; } = [];

    /// <summary>What happens today, ready to be shown, or nothing.</summary>
    [NotBuiltYet]
    public RandomEvent? GetRandomEvent(PlayerProfile playerProfile, Season season, SportsTeam coachTeam, int eventProbability) => null;

    /// <summary>The event to which an answer has led, ready to be shown, or nothing.</summary>
    [NotBuiltYet]
    public RandomEvent? PrepareFollowUp(string id) => null;
}
