namespace Vexa.Game.Online;

/// <summary>A game of the day's event, by its rules and with its guest.</summary>
/// <param name="opponent">As the studio has sent him.</param>
/// <param name="liveEvent">What runs today.</param>
/// <param name="sidePicked">From 1, when the player has just chosen it; else 0.</param>
public sealed class LiveEventGame(StudioUser opponent, LiveEvent liveEvent, int sidePicked) : OnlineGame(opponent)
{
    public override string NameKey => "live_board";

    public override string EventName => "EVENT_LIVE_EVENT_PLAY";

    public override BasketGameConfig? Rules => liveEvent.GameConfig;

    public override bool IsStreetGame => liveEvent.GameConfig?.IsStreetGame == true;

    public override CompactPlayer? Guest => liveEvent.GuestEventPlayer;

    public override (int Win, int Loss)? GetStakes(StudioUser user) => (liveEvent.WinPointsBonus, liveEvent.LossPointsBonus);

    /// <summary>Whoever wasn't played against yet is met again. Another day brings another event, which has a page of its own to say so.</summary>
    public static async Task<OnlineGame?> Find(string? sessionId, LiveEvent liveEvent, int sidePicked) =>
        !liveEvent.IsFinished() && await StudioApi.PlayLiveEventGame(sessionId) is { } opponent ? new LiveEventGame(opponent, liveEvent, sidePicked) : null;

    public override int CountGamesLeft(StudioUser user) => liveEvent.IsFinished() ? 0 : user.LiveEventEnergy;

    public override Task<OnlineGame?> FindNext(string? sessionId) => Find(sessionId, liveEvent, 0);

    public override int? GetEventPoints(MpApiResponse answer, StudioUser before) => answer.Points;

    public override Task<MpApiResponse?> Report(string? sessionId, OnlineMatch match) => StudioApi.OnLiveEventGameEnded(sessionId, match, sidePicked);

    public override void OnPlayed(OnlineMatch match)
    {
        if (match.HasWon)
        {
            Career.Analytics.SendEvent("EVENT_LIVE_EVENT_PLAY_WIN");
        }
    }
}
