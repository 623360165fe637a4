namespace Vexa.Game.Online;

/// <summary>What people say on the front steps, and what they answer.</summary>
public sealed class StreetTalk
{
    public List<string> ListLines { get; init; } = [];

    /// <summary>The first group that knows a word of what was said has the answer; the last one answers everything.</summary>
    public List<Group> ListAnswers { get; init; } = [];

    public string Answer(string text, int number)
    {
        List<string> answers = ListAnswers.Find(group => group.ListWords.Count == 0 || group.ListWords.Exists(word => text.Contains(word, StringComparison.OrdinalIgnoreCase)))!.ListTexts;
        return answers[number % answers.Count];
    }

    /// <param name="ListWords">In all languages; none for the last group.</param>
    /// <param name="ListTexts">Given one after the other.</param>
    public sealed record Group(List<string> ListWords, List<string> ListTexts);
}
