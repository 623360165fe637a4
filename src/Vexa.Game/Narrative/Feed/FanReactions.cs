using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>What fans answer when their club posts something, by what it sounds like and by how the season goes.</summary>
public sealed partial class FanReactions
{
    /// <summary>Before that, nobody knows how the season goes.</summary>
    private const int GamesOfOpening = 5;

    public FanReactionTexts Boast { get; init; } = new();

    public FanReactionTexts Complaint { get; init; } = new();

    public FanReactionTexts Question { get; init; } = new();

    public FanReactionTexts Thank { get; init; } = new();

    public FanReactionTexts[] GetAll() => [Boast, Complaint, Question, Thank];

    public string Draw(string post, int wins, int losses)
    {
        FanReactionTexts texts = post.Contains('?', StringComparison.Ordinal) ? Question
            : Thanks().IsMatch(post) ? Thank
            : Complaints().IsMatch(post) ? Complaint
            : Boast;
        return ToldTexts.GetInstance().Draw(wins + losses < GamesOfOpening ? texts.Opening : wins >= losses ? texts.Winning : texts.Losing);
    }

    // How such words begin in the languages that the game speaks.
    [GeneratedRegex(@"\b(thank|grateful|proud|appreciate|merci\b|fiers?\b|fière|obrigad|orgulh|valeu)", RegexOptions.IgnoreCase)]
    private static partial Regex Thanks();

    [GeneratedRegex(
        @"\b(refs?\b|referee|unfair|robbed|sorry|lost|losing|terrible|awful|tired|injur|not good enough|arbitr|injust|perdu|désolé|fatigu|juiz|perdemos|desculp|cansad|lesão)",
        RegexOptions.IgnoreCase)]
    private static partial Regex Complaints();
}
