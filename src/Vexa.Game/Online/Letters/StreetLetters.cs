namespace Vexa.Game.Online;

/// <summary>What people across the street write to the player.</summary>
public sealed class StreetLetters
{
    /// <summary>The leagues' names in letters, from the lowest.</summary>
    public List<string> ListLeagues { get; init; } = [];

    public List<Group> ListGroups { get; init; } = [];

    /// <param name="When">What they fit.</param>
    /// <param name="Type">The kind of message.</param>
    /// <param name="ListLetters">Sent one after the other.</param>
    public sealed record Group(LetterOccasion When, int Type, List<Letter> ListLetters)
    {
        /// <summary>Somebody who is no coach; else whoever has to do with it writes.</summary>
        public string? Writer { get; init; }
    }

    public sealed record Letter(string Title, string Text);
}
