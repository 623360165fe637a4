using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>What stands on a card: a player in a name, a position, a rarity and five ratings.</summary>
[SavedRecord]
public sealed class AgeOfPlayerMetadata
{
    public enum RarityType
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,

        /// <summary>The window says "legendary".</summary>
        Dravenic = 4,
    }

    internal const int RatingsCount = 5;
    private const int MostOfRating = 99;
    private const int PowerPerLevel = 25;
    private const int MostLevel = 3;
    private const int YoungestAge = 20;
    private const int Ages = 16;

    /// <summary>The first roll of a hundred that brings each rarity, and the power that comes with it.</summary>
    private static readonly (int From, int Power)[] Rarities = [(1, 50), (50, 125), (75, 250), (90, 375), (98, 450)];

    /// <summary>For each position the last roll that goes to shooting, three-pointers, passing and defense; what is above goes to rebounds.</summary>
    private static readonly int[][] Shares = [[29, 49, 74, 89], [39, 69, 79, 89], [29, 44, 54, 79], [29, 39, 47, 69], [29, 34, 39, 69]];

    public string Id = RandomExtension.GenerateShortId();
    public string Name = "";
    public int Position;
    public RarityType Rarity;
    public int Shooting;
    public int Shooting3;

    /// <summary>The only rating without a limit: what the others can't hold ends here.</summary>
    public int Rebounds;

    public int Passing;
    public int Defense;

    [JsonIgnore]
    public int Level => Math.Clamp(GetPower() / PowerPerLevel, 0, MostLevel);

    /// <summary>The last word of his name.</summary>
    [JsonIgnore]
    public string ShortName => Name[(Name.LastIndexOf(' ') + 1)..];

    [JsonIgnore]
    public bool IsWoman => GameAssets.Get<ProceduralTextMetadata>().IsWoman(Name) == true;

    /// <summary>Only his face knows it.</summary>
    [JsonIgnore]
    public int Age => YoungestAge + Id.Sum(letter => letter) % Ages;

    public int GetPower() => Shooting + Shooting3 + Rebounds + Passing + Defense;

    public int GetPlayerRating() => GetPower() / RatingsCount;

    /// <summary>Makes a new card. The catalogue was made with it.</summary>
    /// <param name="name">The player's.</param>
    /// <param name="position">Decides which ratings most of the power goes to.</param>
    /// <param name="power">The sum of the ratings.</param>
    /// <param name="isRarityDrawn">The rarity is drawn, and its power counts in place of the given one.</param>
    public static AgeOfPlayerMetadata GeneratePlayer(string name, int position, int power, bool isRarityDrawn)
    {
        AgeOfPlayerMetadata player = new() { Name = name, Position = position };
        if (isRarityDrawn)
        {
            player.Rarity = GetRarity(RandomExtension.RollD100());
            power = Rarities[(int)player.Rarity].Power;
        }

        int[] ratings = new int[RatingsCount];
        for (int point = 0; point < power && position >= 0 && position < Shares.Length; point++)
        {
            int roll = RandomExtension.RollD100();
            int rating = Shares[position].Count(last => roll > last);
            while (rating < RatingsCount - 1 && ratings[rating] == MostOfRating)
            {
                rating++;
            }

            ratings[rating]++;
        }

        (player.Shooting, player.Shooting3, player.Passing, player.Defense, player.Rebounds) = (ratings[0], ratings[1], ratings[2], ratings[3], ratings[4]);
        return player;
    }

    /// <param name="roll">Of a hundred.</param>
    public static RarityType GetRarity(int roll) => (RarityType)(Rarities.Count(rarity => roll >= rarity.From) - 1);
}
