namespace Vexa.Game.LifeSim;

/// <summary>How players feel, and what they say. Chances are in percent.</summary>
public sealed class FeelingsMetadata
{
    public int MemoryWinProbability { get; init; }
    public int MemoryContractFailureProbability { get; init; }
    public int RelationshipUpdateProbability { get; init; }
    public int ProbabilityToCreateNewRelationships { get; init; }
    public int ProbabilityToBalanceHumors { get; init; }
    public int MaxFriends { get; init; }

    /// <summary>Games that must pass before the coach can take the same player aside again.</summary>
    public int DaysBeforeTalks { get; init; }

    public int ProbabilityToLeakToPress { get; init; }
    public int ProbabilityToPostAboutTeammatesRelationship { get; init; }
    public List<string> ListTeammatesLoveMessages { get; init; } = [];
    public List<string> ListTeammatesHateMessages { get; init; } = [];

    // What the coach says.

    public List<string> ListAskWhatsNewMessages { get; init; } = [];
    public List<string> ListCongratulateMessages { get; init; } = [];
    public List<string> ListCriticizeMessages { get; init; } = [];

    // What the player answers.

    public List<NpcMessage> ListCongratulateReactionMessages { get; init; } = [];
    public List<NpcMessage> ListCriticizeReactionMessages { get; init; } = [];
    public List<NpcMessage> ListMemoryReplies { get; init; } = [];
    public List<string> ListNoMemoryReplies { get; init; } = [];
}
