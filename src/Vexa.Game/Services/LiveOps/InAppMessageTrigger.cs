/*
 * Decides whether one condition of a studio message holds for the coach at this moment.
 * LiveOpsManager asks the triggers of an open, unseen message and passes the message over as soon
 * as one refuses. The type picks which number or text is compared, and the trigger's other fields
 * are then ignored.
 */
namespace Vexa.Game.Services;

/// <summary>A condition under which a message of the studio is for this coach.</summary>
[SavedRecord]
public sealed class InAppMessageTrigger
{
    [SavedRecord]
    public enum TriggerType
    {
        Default = 0,
        MinOverallGames = 1,
        MaxOverallGames = 2,
        InGameTrigger = 3,
        GameMode = 4,
        MinPlayedGamesInSession = 5,
        SpecificScreen = 6,
        SessionLength = 7,
        GamerTag = 8,
        Platform = 9,
        MaxPurchases = 10,
    }

    private const int RegularCareer = 0;
    private const int FranchisePlayersCareer = 1;

    public TriggerType Type { get; init; }
    public int TriggerGames { get; init; }

    /// <summary>In seconds.</summary>
    public int TriggerSessionLength { get; init; }

    /// <summary>0 for a coach's career, 1 for a franchise player's.</summary>
    public int TriggerGameMode { get; init; }

    /// <summary>0 for all computers.</summary>
    public int TriggerPlatform { get; init; }

    public int TriggerMaxPurchases { get; init; }

    public string TriggerGamerTag { get; init; } = "";

    public bool IsConditionRespected(Season season, SportsTeam coachTeam, int sessionLength)
    {
        int games = coachTeam.OverallWins + coachTeam.OverallLosses;
        // Both limits include the number itself: with 10 wins and 5 losses, a minimum of 15 and a
        // maximum of 15 both hold. Without a player the session's games are null, and that
        // comparison is false. Types that have no arm here, such as SpecificScreen, hold and so
        // keep no message back.
        return Type switch
        {
            TriggerType.MinOverallGames => games >= TriggerGames,
            TriggerType.MaxOverallGames => games <= TriggerGames,
            TriggerType.GameMode => TriggerGameMode == (season.Mode.FollowsOnePlayer ? FranchisePlayersCareer : RegularCareer),
            TriggerType.MinPlayedGamesInSession => DataContainer.Instance.GetPlayer()?.GamesInSession >= TriggerGames,
            TriggerType.SessionLength => sessionLength >= TriggerSessionLength,
            TriggerType.GamerTag => BackendAccount.Instance.GetGamerTag() == TriggerGamerTag,
            TriggerType.Platform => TriggerPlatform == 0,
            TriggerType.MaxPurchases => DataContainer.Instance.GetGlobalPlayerProfile().PurchasesMade <= TriggerMaxPurchases,
            _ => true,
        };
    }
}
