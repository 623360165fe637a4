namespace Vexa.Game.Online;

/// <summary>A game of the week's event, by its rules.</summary>
/// <param name="opponent">As the studio has sent him.</param>
/// <param name="liveEvent">What runs this week.</param>
/// <param name="sidePicked">From 1, when it was chosen for this game; else below 1.</param>
/// <param name="pointsBefore">What the player had gathered.</param>
public sealed class WeeklyGame(StudioUser opponent, MpWeeklyLiveEvent liveEvent, int sidePicked, int pointsBefore) : OnlineGame(opponent)
{
    /// <summary>All that he has gathered, once the studio has accepted the game.</summary>
    private int? points;

    /// <summary>Who gets off at the player's club because of this game; nobody when the goal was or is still ahead.</summary>
    public MpEventPlayer? Arrival => HasReachedGoal ? EventPlayers.Find(liveEvent.FeaturedPlayerId) : null;

    public override string NameKey => "weekly_game";

    public override string EventName => "EVENT_WEEKLY_LIVE_EVENT_PLAY";

    public override BasketGameConfig? Rules => liveEvent.GameConfig ?? (liveEvent.Modifiers.Length > 0 ? BasketGameConfig.GetConfigFromModifier(liveEvent.Modifiers) : null);

    /// <summary>The first ride of a day is enjoyed; after that one knows the way.</summary>
    public override bool IsFarAway(StudioUser before) => before.WeeklyLiveEventEnergy == liveEvent.MaxEnergy;

    private bool HasReachedGoal => points is { } now && liveEvent.IsGoalReached(now) && !liveEvent.IsGoalReached(pointsBefore);

    public override (int Win, int Loss)? GetStakes(StudioUser user) => (liveEvent.WinPointsBonus, liveEvent.LossPointsBonus);

    /// <summary>Whoever wasn't played against yet is met again. Another week brings another event, which has a page of its own to say so.</summary>
    public static async Task<OnlineGame?> Find(string? sessionId, MpWeeklyLiveEvent liveEvent, int sidePicked, int pointsBefore) =>
        !liveEvent.IsFinishedWithTime() && await StudioApi.PlayWeeklyLiveEventGame(sessionId) is { } opponent ? new WeeklyGame(opponent, liveEvent, sidePicked, pointsBefore) : null;

    public override int CountGamesLeft(StudioUser user) => liveEvent.IsFinishedWithTime() ? 0 : user.WeeklyLiveEventEnergy;

    public override Task<OnlineGame?> FindNext(string? sessionId) => Find(sessionId, liveEvent, -1, points ?? pointsBefore);

    /// <summary>The studio tells all that he has gathered in the game's week. Where a clock was turned meanwhile, that may be less than before.</summary>
    public override int? GetEventPoints(MpApiResponse answer, StudioUser before) => answer.Points >= pointsBefore ? answer.Points - pointsBefore : null;

    public override async Task<MpApiResponse?> Report(string? sessionId, OnlineMatch match)
    {
        MpApiResponse? answer = await StudioApi.OnWeeklyLiveEventGamePlayed(sessionId, Opponent.GamerTag, match, sidePicked);
        points = answer is { Success: true } ? answer.Points : null;
        return answer;
    }

    public override void OnPlayed(OnlineMatch match)
    {
        Career.Analytics.SendEvent(match.HasWon ? "EVENT_WEEKLY_LIVE_EVENT_PLAY_WIN" : "EVENT_WEEKLY_LIVE_EVENT_PLAY_LOSS");
        if (HasReachedGoal)
        {
            Career.Analytics.SendEvent("EVENT_WEEKLY_LIVE_CHALLENGE_COMPLETE");
            BackendAccount.Instance.SendEvent("EVENT_WEEKLY_LIVE_CHALLENGE_COMPLETE");
            if (BasketballDataContainer.Instance.GetSeason() is { } season)
            {
                AchievementsEngine.GetInstance().UnlockAchievement(season, Milestone.WeeklyEventGoal, true);
            }
        }
    }
}
