namespace Vexa.Game.Online;

/// <summary>A game on one of the arena's courts, by its rules.</summary>
/// <param name="opponent">With his team.</param>
/// <param name="court">Where they play.</param>
/// <param name="multiplier">What a win against him counts.</param>
public sealed class ArenaGame(StudioUser opponent, MpArenaCourt court, int multiplier) : OnlineGame(opponent)
{
    /// <summary>Street games end at 21, and are reported as if they were whole ones.</summary>
    private const int StreetFactor = 6;

    public override string NameKey => "mp_door_arena";

    public override string EventName => "EVENT_MP_ARENA_PLAY_GAME";

    public override BasketGameConfig? Rules => court.CreateRules();

    public override bool IsStreetGame => court.IsStreetGame;

    /// <param name="sessionId">Who plays.</param>
    /// <param name="opponent">One of those who are up there.</param>
    /// <param name="court">One of today's.</param>
    public static async Task<OnlineGame?> Find(string? sessionId, StudioUser opponent, MpArenaCourt court) =>
        await StudioApi.PlayFriendlyGame(sessionId, opponent.GamerTag ?? "") is { } met ? new ArenaGame(met, court, opponent.Rank) : null;

    public override async Task<MpApiResponse?> Report(string? sessionId, OnlineMatch match)
    {
        int factor = IsStreetGame ? StreetFactor : 1;
        return await StudioApi.OnArenaGamePlayed(sessionId, Opponent.GamerTag, match.HomeScore * factor, match.VisitorScore * factor, multiplier);
    }

    public override void OnPlayed(OnlineMatch match) =>
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.PLAY_ARENA_GAME, 1, true, null);
}
