/*
 * Plays for the rating against an opponent whom the studio picks. Find asks StudioApi for one and
 * gives null when none comes back; FindNext does the same again. Report then sends the match under
 * the opponent's GamerTag.
 */
namespace Vexa.Game.Online;

/// <summary>A game for the rating, against somebody of the player's strength.</summary>
public sealed class RankedGame(StudioUser opponent) : OnlineGame(opponent)
{
    public override string NameKey => "mp_game_ranked";

    public override string EventName => "EVENT_MP_PLAY_GAME_RANKED";

    public override BasketGameConfig? Rules => Opponent.RankedGameConfig;

    /// <summary>
    /// Both outcomes are worked out from the two Elo ratings before the game is decided.
    /// </summary>
    public override (int Win, int Loss)? GetStakes(StudioUser user) => (OnlineElo.GetGain(user.Elo, Opponent.Elo, true), OnlineElo.GetGain(user.Elo, Opponent.Elo, false));

    /// <summary>Whoever wasn't played against yet is met again.</summary>
    public static async Task<OnlineGame?> Find(string? sessionId) => await StudioApi.PlayRankedGame(sessionId) is { } opponent ? new RankedGame(opponent) : null;

    public override int CountGamesLeft(StudioUser user) => user.Energy;

    public override Task<OnlineGame?> FindNext(string? sessionId) => Find(sessionId);

    public override async Task<MpApiResponse?> Report(string? sessionId, OnlineMatch match) => await StudioApi.OnRankedGamePlayed(sessionId, Opponent.GamerTag, match);

    /// <summary>
    /// A defeat counts as well, since the result isn't looked at.
    /// </summary>
    public override void OnPlayed(OnlineMatch match) =>
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.PLAY_MP_GAMES, 1, true, null);
}
