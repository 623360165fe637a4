/*
 * Describes one contest game to the code that runs online games: its rules, stakes, games left and
 * report. Find asks the studio for an opponent and pairs him with the cached contest; it gives
 * null when none comes back.
 */
namespace Vexa.Game.Online;

/// <summary>A game for the player's franchise, by the rules of the week. A defeat counts a little, too.</summary>
public sealed class ContestGame(StudioUser opponent, MpTournament? contest) : OnlineGame(opponent)
{
    public override string NameKey => "mp_game_contest";

    public override string EventName => "EVENT_MP_PLAY_GAME_CONTEST";

    /// <summary>
    /// Null without a contest or a usable code. Modifiers of "3,x" still yield the rules for 3, as
    /// GetModifiers drops what is no number.
    /// </summary>
    public override BasketGameConfig? Rules => contest?.GetModifiers() is { Length: > 0 } codes ? BasketGameConfig.GetConfigFromModifier(codes) : null;

    /// <summary>
    /// The bonus is added to both sides: with a bonus of 2, a win brings 12 and a loss 5.
    /// </summary>
    public override (int Win, int Loss)? GetStakes(StudioUser user) => (MpTournament.PointsForWin + user.FranchiseFidelityBonus, MpTournament.PointsForLoss + user.FranchiseFidelityBonus);

    /// <summary>Whoever wasn't played against yet is met again.</summary>
    public static async Task<OnlineGame?> Find(string? sessionId) =>
        await StudioApi.PlayContestGame(sessionId) is { } opponent ? new ContestGame(opponent, StudioCache.GetInstance().GetTournamentInfo()) : null;

    public override int CountGamesLeft(StudioUser user) => user.ContestEnergy;

    public override Task<OnlineGame?> FindNext(string? sessionId) => Find(sessionId);

    public override Task<MpApiResponse?> Report(string? sessionId, OnlineMatch match) => StudioApi.OnContestGamePlayed(sessionId, Opponent.GamerTag, match);

    public override void OnPlayed(OnlineMatch match)
    {
        // Only a win moves these challenges on.
        if (match.HasWon)
        {
            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.PLAY_CONTEST_GAMES, 1, true, null);
        }
    }
}
