namespace Vexa.Game.CareerModes;

/// <summary>What may happen to a franchise player, and what certainly does in his first season.</summary>
public sealed class MyPlayerEvents
{
    public int FpSjEventDay { get; init; }
    public string FpSjEventId { get; init; } = "";
    public List<RandomEvent> ListEvents { get; init; } = [];
}
