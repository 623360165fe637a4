namespace Vexa.Game.CareerModes;

/// <summary>What a franchise player and his coach say to each other.</summary>
public sealed class ManagerTalkData
{
    /// <summary>In percent: how often a wish for somebody leads to a trade.</summary>
    public int ProbabilityToTradeForAnotherPlayer { get; init; }

    public List<string> ListAskTradeMessages { get; init; } = [];
    public List<string> ListAskTradeReplies { get; init; } = [];
    public List<string> ListAskTradeRepliesRookie { get; init; } = [];
    public List<string> ListAskTradeRepliesAlreadyTraded { get; init; } = [];
    public List<string> ListAskTradeAnotherMessages { get; init; } = [];
    public List<string> ListAskTradeAnotherRepliesPositive { get; init; } = [];
    public List<string> ListAskTradeAnotherRepliesNegative { get; init; } = [];

    /// <summary>To each wish for a trade that can't come true before the next season.</summary>
    public List<string> ListRepliesNotThisSeason { get; init; } = [];

    // PLAYER is whom he wants here.

    public List<string> ListAskForAnotherPlayerMessages { get; init; } = [];
    public List<string> ListAskForAnotherPlayerReplies { get; init; } = [];
}
