/*
 * Holds further templates for the feed: remarks on transactions, milestones, contract renewals,
 * the best player of a game, draft invitations and career highs. Like PersonaData it has no logic,
 * and what the source leaves out stays an empty list or 0. The order of the two-player trade
 * comments matters, because entries store an index into them: add new ones at the end, or stored
 * entries will show another text.
 */
namespace Vexa.Game.Narrative;

/// <summary>Comments on moves, milestones, games and prospects.</summary>
public sealed class PersonaFlavorData
{
    /// <summary>For a trade in which both clubs gave players. An entry stores the index of its comment, and never 0.</summary>
    public List<string> ListTransactionTwoPlayersMessages { get; init; } = [];

    public List<string> ListTransactionGenericMessages { get; init; } = [];

    /// <summary>For a draft pick or a signing.</summary>
    public List<string> ListTransactionFreeAgentMessages { get; init; } = [];

    public List<string> ListMilestoneWinsMessages { get; init; } = [];
    public List<string> ListPlayerMilestoneGamesPlayedMessages { get; init; } = [];
    public List<string> ListTeammateContractRenewalMessages { get; init; } = [];
    /// <summary>
    /// Replies to a renewal are split by mood, so that one kind can be drawn without looking at the
    /// text.
    /// </summary>
    public List<string> ListTeammateContractRenewalRepliesPositive { get; init; } = [];
    public List<string> ListTeammateContractRenewalRepliesNegative { get; init; } = [];
    public List<string> ListFpShoesSelectionMessages { get; init; } = [];
    public int ProbabilityPostGameMvpMessage { get; init; }
    public List<string> ListGameMvpReporterMessages { get; init; } = [];
    public List<string> ListGameMvpFanMessages { get; init; } = [];
    public List<string> ListDraftInvitationIntroductions { get; init; } = [];
    public List<string> ListDraftInvitationGreetings { get; init; } = [];
    public List<string> ListDraftInvitationConclusions { get; init; } = [];
    public List<string> ListDraftInvitationChallengeGreetings { get; init; } = [];
    public List<string> ListDraftInvitationChallengeShotResult { get; init; } = [];
    public List<string> ListDraftInvitationChallengeDuelResult { get; init; } = [];
    /// <summary>
    /// Questions have a type of their own, unlike the plain strings of the lists around them.
    /// </summary>
    public List<DraftInvitationQuestion> ListDraftInvitationQuestions { get; init; } = [];
    public List<string> ListCareerHighPointsMessages { get; init; } = [];
    public List<string> ListCareerHighReboundsMessages { get; init; } = [];
    public List<string> ListCareerHighAssistsMessages { get; init; } = [];
}
