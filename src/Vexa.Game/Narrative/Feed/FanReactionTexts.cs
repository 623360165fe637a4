namespace Vexa.Game.Narrative;

/// <summary>The answers to one kind of post.</summary>
public sealed class FanReactionTexts
{
    /// <summary>In the first games of a season.</summary>
    public List<string> Opening { get; init; } = [];

    public List<string> Winning { get; init; } = [];

    public List<string> Losing { get; init; } = [];

    public IEnumerable<string> GetAll() => [.. Opening, .. Winning, .. Losing];
}
