namespace Vexa.Game.Online;

/// <summary>One of the five of a city club. His ratings go from 0 to 100.</summary>
[SavedRecord]
public sealed class MpCityPlayer
{
    public const int RatingsCount = 5;

    public string Id = RandomExtension.GenerateShortId();
    public string FirstName = "";
    public string Name = "";
    public int JerseyNumber;
    public int Position;
    public int ShootingRating;
    public int Shooting3Rating;
    public int ReboundsRating;
    public int PassingRating;
    public int DefenseRating;

    public int GetRating() => (ShootingRating + Shooting3Rating + ReboundsRating + PassingRating + DefenseRating) / RatingsCount;

    /// <summary>In the order in which pages show them: shooting, three-pointers, rebounds, passing, defense.</summary>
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
                ShootingRating += points;
                break;
            case 1:
                Shooting3Rating += points;
                break;
            case 2:
                ReboundsRating += points;
                break;
            case 3:
                PassingRating += points;
                break;
            case 4:
                DefenseRating += points;
                break;
        }
    }

    public void SetRating(int index, int rating) => AddRating(index, rating - GetRating(index));

    /// <summary>Also gives an id to somebody who has none.</summary>
    public string GetCompleteName()
    {
        if (string.IsNullOrEmpty(Id))
        {
            Id = RandomExtension.GenerateShortId();
        }

        return FirstName + " " + Name;
    }
}
