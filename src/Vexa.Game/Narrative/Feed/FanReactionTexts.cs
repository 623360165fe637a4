namespace Vexa.Game.Narrative;

/// <summary>The answers to one kind of post.</summary>
public sealed class FanReactionTexts
{
    public List<string> Winning { get; init; } = [];

    public List<string> Losing { get; init; } = [];
}
