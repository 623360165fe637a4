namespace Vexa.Game.Narrative;

/// <summary>Words that may stand for another one.</summary>
public sealed class ProceduralTextSynonym
{
    /// <summary>In lower case.</summary>
    public string Token { get; init; } = "";

    public List<string> ListSynonyms { get; init; } = [];

    /// <summary>Whether the word may also stay as it is.</summary>
    public bool IsTokenAValidChoice { get; init; } = true;

    public string GetTokenOrSynonym() => (IsTokenAValidChoice ? [.. ListSynonyms, Token] : ListSynonyms).Sample() ?? Token;
}
