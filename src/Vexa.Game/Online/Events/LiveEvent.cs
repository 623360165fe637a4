using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>
/// An event that runs for a day, or alone for a week. Its words are keys of texts; the scoring and the fixed opponent belong to events that
/// one plays alone.
/// </summary>
[SavedRecord]
public sealed class LiveEvent
{
    public string Id = "";
    public string Name = "";
    public string Description = "";
    public string RewardLabel = "";
    public string PointsLabel = "";
    public string Color = "";

    /// <summary>The second colour of all that belongs to the event.</summary>
    public string TrimColor = "";

    /// <summary>Games a day; for who plays alone, all that he has.</summary>
    public int MaxEnergy;

    /// <summary>In seconds since 1970, like the start.</summary>
    public long EndDateTs;

    public long StartDateTs;
    public int WinPointsBonus;
    public int LossPointsBonus;
    public bool IsEnabled;

    /// <summary>The player chooses one before his first game.</summary>
    public bool HasSides;

    /// <summary>Sides count from 1; the first one stands at 0.</summary>
    public string[] SidesLabel = [];

    /// <summary>What each side has until now.</summary>
    public int[] SidesPoints = [];

    /// <summary>The guest can be signed this week: a button leads to the shop.</summary>
    public bool HasShopOfferAttached;

    public string ShopOfferLabel = "";

    /// <summary>Nothing for the usual rules.</summary>
    public BasketGameConfig? GameConfig;

    /// <summary>Plays for the coach in every game of the event.</summary>
    public CompactPlayer? GuestEventPlayer;

    /// <summary>When no game is left.</summary>
    public string EventOverMessage = "";

    /// <summary>A picture's web address, or the country that the event's train passes.</summary>
    public string Icon = "";

    public LiveEventReward Reward = new();
    public LiveEventScoringConfig ScoringConfig = new();
    public CompactTeam? OpponentTeam;
    public string Leaderboard = "";

    /// <summary>The score of the last step.</summary>
    [JsonIgnore]
    public int Goal => Reward.ListSteps.Count == 0 ? 0 : Reward.ListSteps[^1].RequiredScore;

    [JsonIgnore]
    public double EndInMilliseconds => EndDateTs * 1000.0;

    public bool IsStarted() => TimeUtils.GetCurrentTimestamp() >= StartDateTs * 1000.0;

    public bool IsFinished() => TimeUtils.GetCurrentTimestamp() >= EndInMilliseconds;

    public bool IsOpen() => IsEnabled && IsStarted() && !IsFinished();
}
