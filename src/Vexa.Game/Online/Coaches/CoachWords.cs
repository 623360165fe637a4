namespace Vexa.Game.Online;

/// <summary>What other coaches say across the street before a match and after it.</summary>
public sealed class CoachWords
{
    public required List<Group> ListGreetings { get; init; }

    public required List<Group> ListFarewells { get; init; }

    /// <param name="When">What they fit.</param>
    /// <param name="ListTexts">Said one after the other, whoever says them.</param>
    public sealed record Group(Occasion When, List<string> ListTexts);
}
