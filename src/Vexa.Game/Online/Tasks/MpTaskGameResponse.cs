namespace Vexa.Game.Online;

/// <summary>What a game of a task was worth.</summary>
public sealed class MpTaskGameResponse : MpApiResponse
{
    public int Score { get; init; }
    public int Energy { get; init; }
    public bool IsPersonalBest { get; init; }
    public bool IsGoalAchieved { get; init; }
}
