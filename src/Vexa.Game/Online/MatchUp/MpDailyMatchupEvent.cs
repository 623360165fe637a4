using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>Two sides that pull at one rope for two days. Whoever plays pulls for his own.</summary>
[SavedRecord]
public sealed class MpDailyMatchupEvent
{
    [JsonPropertyName("id")]
    public string Id = "";

    [JsonPropertyName("title")]
    public string Title = "";

    /// <summary>In milliseconds since 1970.</summary>
    [JsonPropertyName("endDate")]
    public long EndDateTs;

    /// <summary>The key of its name, as for the other.</summary>
    [JsonPropertyName("side1")]
    public string Side1 = "";

    [JsonPropertyName("side2")]
    public string Side2 = "";

    [JsonPropertyName("side1Points")]
    public int Side1Points;

    [JsonPropertyName("side2Points")]
    public int Side2Points;

    [JsonPropertyName("side1Logo")]
    public string Side1Logo = "";

    [JsonPropertyName("side2Logo")]
    public string Side2Logo = "";

    [JsonPropertyName("side1Color")]
    public string Side1Color = "";

    [JsonPropertyName("side2Color")]
    public string Side2Color = "";

    [JsonPropertyName("maxEnergy")]
    public int MaxEnergy = 5;

    /// <summary>The least that the opponents' players can do.</summary>
    [JsonPropertyName("baseRatings")]
    public int BaseRatings = 50;

    /// <summary>How much better some of them are.</summary>
    [JsonPropertyName("scrumbleFactor")]
    public int ScrumbleFactor = 10;

    /// <summary>The key of what the winners get.</summary>
    [JsonPropertyName("rewardLabel")]
    public string RewardLabel = "";

    [JsonPropertyName("gameConfig")]
    public BasketGameConfig? GameConfig;

    [JsonIgnore]
    public string[] SidesLabel => [Side1, Side2];

    public bool IsFinished() => TimeUtils.GetCurrentTimestamp() > EndDateTs;

    /// <summary>Ten who play for the other side.</summary>
    /// <param name="side">The player's own: 0 or 1.</param>
    /// <param name="city">The other side's name as the window shows it.</param>
    public BasketballTeam CreateOpponent(int side, string city) => new CompactTeam
    {
        City = city,
        Name = DataContainer.Instance.GetTeamData().GetListTeamNames().Sample() ?? "",
        Color = side == 0 ? Side2Color : Side1Color,
        Logo = side == 0 ? Side2Logo : Side1Logo,
        ListPlayers = [.. Enumerable.Range(0, 10).Select(CreatePlayer)],
    }.CreateBasketballTeam();

    private CompactPlayer CreatePlayer(int place) => new()
    {
        Id = place + 1,
        Name = DataContainer.Instance.GetListLastNames().Sample() ?? "",
        Position = place % 5,
        Level = SportsPlayer.PlayerLevelAllStar,
        Shooting = Rate(),
        Shooting3 = Rate(),
        Passing = Rate(),
        Rebounds = Rate(),
        Defense = Rate(),
    };

    private int Rate() => BaseRatings + RandomExtension.NextInt(0, ScrumbleFactor);
}
