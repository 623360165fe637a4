namespace Vexa.Game.Online;

/// <summary>What the weeks of the contest are about, one after the other and over again.</summary>
public sealed class ContestWeeks
{
    public List<Theme> ListWeeks { get; init; } = [];

    /// <param name="Title">The key of its name.</param>
    /// <param name="Message">The key of what the pass says about it.</param>
    /// <param name="Modifiers">The codes of its rules.</param>
    public sealed record Theme(string Title, string Message, List<int> Modifiers);
}
