using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>The event of a week, which everybody plays. Its words are keys of texts.</summary>
[SavedRecord]
public sealed class MpWeeklyLiveEvent
{
    private const string Challenge = "Challenge";
    private const string Competition = "Competition";

    /// <summary>Higher from one event to the next: each is announced once.</summary>
    public int Id;

    public string Name = "";

    /// <summary>False once it is over.</summary>
    public bool IsEnabled;

    /// <summary>"Challenge" for a goal of one's own, "Competition" for a place among all.</summary>
    public string Type = Challenge;

    /// <summary>The points that a challenge asks for.</summary>
    public int PointsGoal;

    public int GoalReward;
    public string ShortDescription = "";
    public string Description = "";

    /// <summary>In place of the reward's line, once the goal is reached.</summary>
    public string GoalAchievedMessage = "";

    public string RewardLabel = "";
    public string PointsLabel = "";

    /// <summary>A picture's web address, or the country that the event's train passes.</summary>
    public string HeaderImage = "";

    public string HeaderImageBlurred = "";

    /// <summary>The event player who is along for the ride; empty for nobody.</summary>
    public string FeaturedPlayerId = "";

    /// <summary>Whose players can be signed, by the ids of their collections.</summary>
    public string[] ShopAvailableCollections = [];

    public string Color = "";

    /// <summary>The second colour of all that belongs to the event.</summary>
    public string TrimColor = "";

    /// <summary>Games a day.</summary>
    public int MaxEnergy;

    /// <summary>Codes of rules, which hold where <see cref="GameConfig"/> says nothing.</summary>
    public int[] Modifiers = [];

    public int WinPointsBonus;
    public int LossPointsBonus;
    public int RunsPointsFactor;
    public int ShutoutBonus;
    public int TenRunsBonus;

    /// <summary>In seconds since 1970.</summary>
    public long EndDateTs;

    /// <summary>When there are new games, in milliseconds since 1970; 0 for never.</summary>
    public long NextResetTime;

    public int EventPlayerPrice;

    /// <summary>Of the player who is along for the ride.</summary>
    public int EventPlayerPricePromo;

    /// <summary>The player chooses one before his first game.</summary>
    public bool HasSides;

    /// <summary>Sides count from 1; the first one stands at 0.</summary>
    public string[] SidesLabel = [];

    /// <summary>What each side has until now.</summary>
    public int[] SidesPoints = [];

    /// <summary>Nothing for the rules of <see cref="Modifiers"/>.</summary>
    public BasketGameConfig? GameConfig;

    [JsonIgnore]
    public double EndInMilliseconds => EndDateTs * 1000.0;

    public bool IsFinished() => !IsEnabled;

    public bool IsFinishedWithTime() => TimeUtils.GetCurrentTimestamp() > EndInMilliseconds;

    public bool IsChallenge() => Type == Challenge;

    public bool IsCompetition() => Type == Competition;

    /// <summary>What the player has gathered is enough for the challenge's guest.</summary>
    public bool IsGoalReached(int points) => IsChallenge() && points >= PointsGoal;
}
