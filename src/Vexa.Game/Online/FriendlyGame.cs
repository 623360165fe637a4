namespace Vexa.Game.Online;

/// <summary>A game against somebody who was called by his gamer tag. It costs nothing and moves nothing.</summary>
public sealed class FriendlyGame(StudioUser opponent, bool isStreetGame) : OnlineGame(opponent)
{
    public override string NameKey => IsStreetGame ? "mp_game_street" : "mp_game_friendly";

    public override string EventName => "EVENT_MP_PLAY_GAME_UNRANKED";

    public override bool IsStreetGame { get; } = isStreetGame;

    public static async Task<OnlineGame?> Find(string? sessionId, string gamerTag, bool isStreetGame) =>
        await StudioApi.PlayFriendlyGame(sessionId, gamerTag.ToUpperInvariant()) is { } opponent ? new FriendlyGame(opponent, isStreetGame) : null;

    public override Task<MpApiResponse?> Report(string? sessionId, OnlineMatch match) => StudioApi.OnFriendlyGamePlayed(sessionId, Opponent.GamerTag, match);
}
