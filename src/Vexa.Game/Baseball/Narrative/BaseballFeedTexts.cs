namespace Vexa.Game.Baseball;

/// <summary>What only a baseball league's journalists say.</summary>
public sealed class BaseballFeedTexts
{
    /// <summary>Who mails the results of the votes.</summary>
    public string AwardSender { get; init; } = "";

    public BaseballAwardTexts PlayersOfWeek { get; init; } = new();
    public BaseballAwardTexts PlayersOfMonth { get; init; } = new();
    public BaseballAwardTexts RookiesOfYear { get; init; } = new();
    public BaseballAwardTexts MostValuablePlayers { get; init; } = new();
    public BaseballAwardTexts CloserOfYear { get; init; } = new();
    public List<BaseballInterviewSample> ListMessagesInterview { get; init; } = [];

    /// <summary>How somebody introduces himself who was sent by the storyline.</summary>
    public string StrangerSubject { get; init; } = "";

    public List<string> ListStrangerLetters { get; init; } = [];
}
