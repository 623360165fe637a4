namespace Vexa.Game.LifeSim;

/// <summary>A catalogue of events, one of which may happen on a day.</summary>
public sealed class RandomEvents
{
    public List<RandomEvent> ListEvents { get; init; } = [];

    /// <summary>What happens today, ready to be shown, or nothing.</summary>
    [NotBuiltYet]
    public RandomEvent? GetRandomEvent(PlayerProfile playerProfile, Season season, SportsTeam coachTeam, WillEngine willEngine, int eventProbability) => null;
}
