namespace Vexa.Game.Narrative;

/// <summary>What the coach's assistant has to say, and when.</summary>
public sealed class AssistantMessages
{
    public List<AssistantMessage> ListMessages { get; init; } = [];

    /// <summary>The tips that help today, the most urgent first.</summary>
    public List<AssistantMessage> GetListAppropriateMessages(SportsTeam coachTeam, MinorTeam minorTeam, int count) =>
    [
        .. ListMessages
            .Where(message => message.IsEligibleMessage(coachTeam, minorTeam))
            .OrderByDescending(message => message.Priority)
            .Take(count),
    ];
}
