namespace Vexa.Game.League;

/// <summary>How the other club sees a proposal.</summary>
/// <param name="Interest">In percent.</param>
/// <param name="Gap">What the other club would lose by it; below zero it gains.</param>
/// <param name="Reason">Why it can't be done, or isn't even discussed: the key of a text and what it names.</param>
public sealed record TradeAnswer(TradeAnswer.Step Mood, int Interest, int Gap, TradeAnswer.Explanation? Reason = null)
{
    public enum Step
    {
        /// <summary>One side gives nothing yet.</summary>
        Unfinished,

        /// <summary>A rule of the league forbids it, whatever the clubs think.</summary>
        Impossible,

        Refused,
        Cold,
        Lukewarm,
        Close,
        Agreed,
    }

    public bool IsAgreed => Mood == Step.Agreed;

    public sealed record Explanation(string Key, object? First = null, object? Second = null);
}
