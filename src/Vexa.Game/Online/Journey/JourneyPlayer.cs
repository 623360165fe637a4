using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>Somebody who plays in the regatta, with the figures as the studio writes them.</summary>
[SavedRecord]
public sealed class JourneyPlayer
{
    public const int RatingsCount = 5;
    public const int BestRating = 99;

    public string playerId = "";
    public string teamId = "";
    public string name = "";

    /// <summary>0 for the point guard to 4 for the center.</summary>
    public int position;

    [JsonPropertyName("ppg")]
    public string Ppg = "";

    [JsonPropertyName("fgp")]
    public string FieldGoalPercentage = "";

    [JsonPropertyName("fgp3")]
    public string FieldGoal3Percentage = "";

    [JsonPropertyName("rpg")]
    public string Rpg = "";

    [JsonPropertyName("apg")]
    public string Apg = "";

    public int shootingRating;
    public int shooting3Rating;
    public int reboundsRating;
    public int passingRating;
    public int defenseRating;

    /// <summary>How often he was the player of the game this season.</summary>
    [JsonPropertyName("awardPlayerGame")]
    public int AwardPlayerGame;

    /// <summary>0 for whoever was there before anybody looked.</summary>
    [JsonPropertyName("firstSeason")]
    public int FirstSeason;

    /// <summary>Until he goes ashore. Whoever trains him moves it back.</summary>
    [JsonPropertyName("lastSeason")]
    public int LastSeason;

    /// <summary>Shooting, three-pointers, rebounds, passing, defense; 0 for any other.</summary>
    public int GetRating(int index) => index switch
    {
        0 => shootingRating,
        1 => shooting3Rating,
        2 => reboundsRating,
        3 => passingRating,
        4 => defenseRating,
        _ => 0,
    };

    public void AddRating(int index, int points)
    {
        switch (index)
        {
            case 0:
                shootingRating = Raise(shootingRating, points);
                break;
            case 1:
                shooting3Rating = Raise(shooting3Rating, points);
                break;
            case 2:
                reboundsRating = Raise(reboundsRating, points);
                break;
            case 3:
                passingRating = Raise(passingRating, points);
                break;
            case 4:
                defenseRating = Raise(defenseRating, points);
                break;
        }
    }

    private static int Raise(int rating, int points) => Math.Clamp(rating + points, 1, BestRating);
}
