namespace Vexa.Game.Services;

/// <summary>The events of a day, of a week, and those that one plays alone.</summary>
public static partial class StudioApi
{
    public static Task<LiveEvent?> GetDailyLiveEvent(string? sessionId) => Studio.Get<LiveEvent>("liveEvent/daily", sessionId);

    /// <summary>Whom the studio has chosen, with his team.</summary>
    public static Task<StudioUser?> PlayLiveEventGame(string? sessionId) => Studio.Post<StudioUser>("game/play/liveEvent/play", new() { ["sessionId"] = sessionId });

    /// <summary>The answer's points are what the game was worth.</summary>
    /// <param name="sessionId">Who played at home.</param>
    /// <param name="match">The result, and who was best in it.</param>
    /// <param name="sidePicked">From 1, when it was chosen for this game; else below 1.</param>
    public static Task<MpApiResponse?> OnLiveEventGameEnded(string? sessionId, OnlineMatch match, int sidePicked)
    {
        OrderedDictionary<string, string?> form = new()
        {
            ["sessionId"] = sessionId,
            ["homeScore"] = Write(match.HomeScore),
            ["visitorScore"] = Write(match.VisitorScore),
        };
        AddSide(form, sidePicked);
        AddBest(form, match);
        return Studio.Post<MpApiResponse>("game/play/liveEvent/played", form);
    }

    public static Task<MpWeeklyLiveEventResponse?> GetWeeklyLiveEvent(string? sessionId) => Studio.Get<MpWeeklyLiveEventResponse>("liveEvent/weekly", sessionId);

    /// <summary>Whom the studio has chosen, with his team.</summary>
    public static Task<StudioUser?> PlayWeeklyLiveEventGame(string? sessionId) => Studio.Post<StudioUser>("liveEvent/weeklyGame/play", new() { ["sessionId"] = sessionId });

    /// <summary>The answer's points are all that the player has gathered this week.</summary>
    /// <param name="sessionId">Who played at home.</param>
    /// <param name="opponentTag">The studio checks that it has sent him.</param>
    /// <param name="match">The result.</param>
    /// <param name="sidePicked">From 1, when it was chosen for this game; else below 1.</param>
    public static Task<MpApiResponse?> OnWeeklyLiveEventGamePlayed(string? sessionId, string? opponentTag, OnlineMatch match, int sidePicked)
    {
        OrderedDictionary<string, string?> form = new()
        {
            ["sessionId"] = sessionId,
            ["opponentTag"] = opponentTag,
            ["d"] = OnlineMatch.Write(match.HomeScore),
            ["v"] = OnlineMatch.Write(match.VisitorScore),
        };
        AddSide(form, sidePicked);
        return Studio.Post<MpApiResponse>("liveEvent/weeklyGame/played", form);
    }

    /// <summary>Signs an event player for live currency; the answer's points are what is left of it.</summary>
    /// <param name="sessionId">Who pays.</param>
    /// <param name="playerId">The event player's id.</param>
    /// <param name="requestId">The same one is paid once.</param>
    public static Task<MpApiResponse?> BuyEventPlayer(string? sessionId, string playerId, string requestId) => Studio.Post<MpApiResponse>("liveEvent/weeklyShop", new()
    {
        ["sessionId"] = sessionId,
        ["playerId"] = playerId,
        ["requestId"] = requestId,
    });

    public static Task<MpApiResponse?> PlaySoloLiveEventGame(string? sessionId) => Studio.Post<MpApiResponse>("game/play/liveEvent/solo/play", new() { ["sessionId"] = sessionId });

    public static Task<MpApiResponse?> OnSoloLiveEventGamePlayed(string? sessionId, OnlineMatch match) => Studio.Post<MpApiResponse>("game/play/liveEvent/solo/played", new()
    {
        ["sessionId"] = sessionId,
        ["d"] = OnlineMatch.Write(match.HomeScore),
        ["v"] = OnlineMatch.Write(match.VisitorScore),
    });

    private static void AddSide(OrderedDictionary<string, string?> form, int sidePicked)
    {
        if (sidePicked > 0)
        {
            form["eventSide"] = Write(sidePicked);
        }
    }

    private static void AddBest(OrderedDictionary<string, string?> form, OnlineMatch match)
    {
        foreach ((int index, (BasketballPlayer player, int amount)) in match.ListBest().Index())
        {
            form[$"mp{index + 1}"] = Write(amount);
            form[$"mp{index + 1}n"] = player.Name;
        }
    }
}
