namespace Vexa.Game.Narrative;

/// <summary>What the press expects of a game, from a sure win of the home team to one of the visitors.</summary>
public sealed class MediaQuotes
{
    public List<string> ListMediaQuotes { get; init; } = [];

    /// <summary>Before a game of the finals, however many there are.</summary>
    public List<string> ListFinalsQuotes { get; init; } = [];

    /// <summary>Before the seventh game of the finals.</summary>
    public List<string> ListGameSevenQuotes { get; init; } = [];

    public List<string> ListMediaQuotesReporter { get; init; } = [];

    /// <summary>Before a player meets the club that he was among the best of.</summary>
    public List<string> ListHomecomingQuotes { get; init; } = [];
}
