/*
 * Carries a player as plain saved fields and turns him into a full BasketballPlayer when a game
 * needs one. Generate rolls a new one by chance, and CreatePlayer goes the other way, from the
 * stored numbers to a player who can take the court; CompactTeam calls it for each of its players.
 * The two methods that take an index share one numbering of the five ratings.
 */
namespace Vexa.Game.Online;

/// <summary>A player in a few numbers, as online modes and the log of moves carry him.</summary>
[SavedRecord]
[SavedName("MpVezoredPlayer")]
public class CompactPlayer : IPerson
{
    public int Id;
    public string Name = "";
    public string? Avatar;
    public int Position;
    public int Level;
    public int Gender;

    /// <summary>The ratings run from 1 to 99.</summary>
    public int Shooting;

    public int Shooting3;
    public int Rebounds;
    public int Passing;
    public int Defense;
    /// <summary>
    /// Generate leaves it null; DungeonAlly sets it afterwards, and CompactTeam can look a player
    /// up by it.
    /// </summary>
    public string? EventId;

    public string GetCompleteName() => Name;

    public bool IsFemale() => Gender == Npc.GenderFemale;

    /// <summary>In the order in which the pages list them.</summary>
    public int GetRatingByIndex(int index) => index switch
    {
        0 => Shooting,
        1 => Shooting3,
        2 => Rebounds,
        3 => Passing,
        _ => Defense,
    };

    /// <inheritdoc cref="GetRatingByIndex"/>
    public void SetRatingByIndex(int index, int rating)
    {
        // The numbering must stay the same as in GetRatingByIndex. Whatever is not 0 to 3 lands on
        // Defense, so 4 and -1 both write it, and the rating is stored without a range check.
        switch (index)
        {
            case 0:
                Shooting = rating;
                break;
            case 1:
                Shooting3 = rating;
                break;
            case 2:
                Rebounds = rating;
                break;
            case 3:
                Passing = rating;
                break;
            default:
                Defense = rating;
                break;
        }
    }

    public void ResetStats() => SetAllStatsToX(1);

    public void SetAllStatsToX(int x) => (Shooting, Shooting3, Rebounds, Passing, Defense) = (x, x, x, x, x);

    /// <summary>Somebody as good as chance has it.</summary>
    public static CompactPlayer Generate(string name, int position, int playerLevel) => new()
    {
        Id = RandomExtension.RollD100(),
        Name = name,
        Position = position,
        Level = playerLevel,
        Shooting = RandomExtension.RollGaussianD100(),
        Shooting3 = RandomExtension.RollGaussianD100(),
        Rebounds = RandomExtension.RollGaussianD100(),
        Passing = RandomExtension.RollGaussianD100(),
        Defense = RandomExtension.RollGaussianD100(),
    };

    public static BasketballPlayer CreatePlayer(CompactPlayer playerMeta)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(playerMeta.Name, playerMeta.Position, playerMeta.Level, 0);
        // The stored ratings go in after the player is generated from name, position and level.
        // Gender, Avatar and both ids are not handed over here.
        player.UpdateFromFranchisePlayer(playerMeta.Shooting, playerMeta.Shooting3, playerMeta.Rebounds, playerMeta.Passing, playerMeta.Defense);
        return player;
    }
}
