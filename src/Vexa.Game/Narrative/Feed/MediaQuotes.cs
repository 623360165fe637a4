namespace Vexa.Game.Narrative;

/// <summary>What the press expects of a game, from a sure win of the home team to one of the visitors.</summary>
public sealed class MediaQuotes
{
    public List<string> ListMediaQuotes { get; init; } = [];

    public List<string> ListMediaQuotesReporter { get; init; } = [];

    /// <summary>Before a player meets the club that he was among the best of.</summary>
    public List<string> ListHomecomingQuotes { get; init; } = [];
}
