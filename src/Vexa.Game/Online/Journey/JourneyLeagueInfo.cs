using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>The regatta: a league that the studio plays by the clock, whether anybody looks or not.</summary>
[SavedRecord]
public sealed class JourneyLeagueInfo : MpApiResponse
{
    /// <summary>What comes today, and then the games that were played, the latest first.</summary>
    [JsonPropertyName("gamescores")]
    public List<JourneyScore> ListScores = [];

    [JsonPropertyName("teams")]
    public List<JourneyTeam> ListTeams = [];

    [JsonPropertyName("prices")]
    public List<JourneyPricingUpdate> ListPrices = [];

    /// <summary>Who has had a good week, and may become its player.</summary>
    [JsonPropertyName("candidates")]
    public List<JourneyPlayer> ListCandidates = [];

    [JsonPropertyName("season")]
    public int Season;

    /// <summary>From 1.</summary>
    [JsonPropertyName("day")]
    public int Day;

    /// <summary>Who has won the season before.</summary>
    [JsonPropertyName("lastWinner")]
    public string LastWinnerId = "";

    /// <summary>How many weren't there in the season before.</summary>
    [JsonPropertyName("newcomers")]
    public int Newcomers;

    /// <summary>Whom the coach had trained, and who went ashore after the last season.</summary>
    [JsonPropertyName("gone")]
    public List<JourneyPlayer> ListGone = [];

    public JourneyTeam? GetTeamById(string? teamId) => ListTeams.Find(team => team.TeamId == teamId);

    /// <summary>Nothing when a rating can't be trained any further.</summary>
    public int? GetTrainingPrice(int rating) => JourneyPricingUpdate.Find(ListPrices, rating);

    /// <summary>From the best; equal clubs as the studio has them.</summary>
    public List<JourneyTeam> GetStandings() => JourneyTeam.Rank(ListTeams);
}
