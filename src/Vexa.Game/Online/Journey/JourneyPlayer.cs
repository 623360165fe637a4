using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>Somebody who plays in the regatta, with the figures as the studio writes them.</summary>
[SavedRecord]
public sealed class JourneyPlayer
{
    public const int RatingsCount = 5;
    public const int BestRating = 99;

    public string PlayerId = "";
    public string TeamId = "";
    public string Name = "";

    /// <summary>0 for the point guard to 4 for the center.</summary>
    public int Position;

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

    public int ShootingRating;
    public int Shooting3Rating;
    public int ReboundsRating;
    public int PassingRating;
    public int DefenseRating;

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
        0 => ShootingRating,
        1 => Shooting3Rating,
        2 => ReboundsRating,
        3 => PassingRating,
        4 => DefenseRating,
        _ => 0,
    };

    public void AddRating(int index, int points)
    {
        switch (index)
        {
            case 0:
                ShootingRating = Raise(ShootingRating, points);
                break;
            case 1:
                Shooting3Rating = Raise(Shooting3Rating, points);
                break;
            case 2:
                ReboundsRating = Raise(ReboundsRating, points);
                break;
            case 3:
                PassingRating = Raise(PassingRating, points);
                break;
            case 4:
                DefenseRating = Raise(DefenseRating, points);
                break;
        }
    }

    private static int Raise(int rating, int points) => Math.Clamp(rating + points, 1, BestRating);
}
