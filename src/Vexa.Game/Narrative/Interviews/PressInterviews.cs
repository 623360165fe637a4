namespace Vexa.Game.Narrative;

/// <summary>What the press asks, and what can be answered.</summary>
public sealed class PressInterviews
{
    public List<Conversation> ListConversations { get; init; } = [];

    /// <summary>How a reporter says goodbye who got something to write.</summary>
    public List<string> ListThanks { get; init; } = [];

    public List<string> ListColdThanks { get; init; } = [];

    /// <summary>
    /// One talk about one game. Each step asks one question: the first of those written for it that fits. Whether the last step has one
    /// doesn't depend on an answer: the reporter says at once how many there will be.
    /// </summary>
    public sealed record Conversation(string Id, List<Question> ListQuestions)
    {
        /// <summary>Asked of a franchise player, not of a coach.</summary>
        public bool IsForPlayer { get; init; }

        /// <summary>Of which games it can speak; see <see cref="InterviewFacts.Fit"/>.</summary>
        public string When { get; init; } = "";
    }

    public sealed record Question(int Step, string Text, List<Answer> ListAnswers)
    {
        public string When { get; init; } = "";
    }

    /// <param name="Text">What he says.</param>
    /// <param name="Note">What comes of it, in a few words.</param>
    /// <param name="Players">What it adds to his standing with the players, and to their morale.</param>
    /// <param name="Press">What it adds to his standing with the press, and to the team's fans.</param>
    public sealed record Answer(string Text, string Note, int Players, int Press)
    {
        /// <summary>That, as the answers to all other events tell it.</summary>
        public IEnumerable<RandomEventReward> ListRewards() => new RandomEventReward[]
        {
            new() { RewardValueType = RandomEventReward.RewardType.MORALE, RewardValue = Players, IsForTeam = true },
            new() { RewardValueType = RandomEventReward.RewardType.FANS, RewardValue = Press },
        }.Where(reward => reward.RewardValue != 0);
    }
}
