namespace Vexa.Game.Narrative;

/// <summary>What fans answer when their club posts something, by what it sounds like and by how the season goes.</summary>
public sealed class FanReactions
{
    private static readonly string[] Thanks = ["thank", "grateful", "proud", "appreciate", "merci", "fier", "obrigad", "orgulh", "valeu"];

    private static readonly string[] Complaints =
    [
        "referee", "refs", "unfair", "robbed", "sorry", "lost", "losing", "terrible", "awful", "tired", "injur", "not good enough",
        "arbitr", "injuste", "perdu", "désolé", "fatigu", "juiz", "injust", "perdemos", "desculp", "cansad", "lesão",
    ];

    public FanReactionTexts Boast { get; init; } = new();

    public FanReactionTexts Complaint { get; init; } = new();

    public FanReactionTexts Question { get; init; } = new();

    public FanReactionTexts Thank { get; init; } = new();

    public FanReactionTexts[] GetAll() => [Boast, Complaint, Question, Thank];

    public string Draw(string post, bool isWinning)
    {
        FanReactionTexts texts = post.Contains('?', StringComparison.Ordinal) ? Question
            : Mentions(post, Thanks) ? Thank
            : Mentions(post, Complaints) ? Complaint
            : Boast;
        return ToldTexts.GetInstance().Draw(isWinning ? texts.Winning : texts.Losing);
    }

    private static bool Mentions(string post, string[] words) => Array.Exists(words, word => post.Contains(word, StringComparison.OrdinalIgnoreCase));
}
