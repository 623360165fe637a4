/*
 * Runs PlayerSearch.Find over one team of four players and compares the names found, joined in
 * order. The conditions of a search must hold together, and the sorting is checked by the same
 * string.
 */
using Order = Vexa.Game.League.PlayerSearch.Order;
using Tag = Vexa.Game.League.PlayerSearch.Tag;

namespace Vexa.Game.Tests.League;

public sealed class PlayerSearchTests
{
    /// <summary>
    /// The values sit close to the limits of the tags: defense 70 counts as a defender and 69
    /// doesn't.
    /// </summary>
    private static readonly BasketballPlayer[] Players =
    [
        Create("Abbot", age: 35, money: 10, years: 1, defense: 70),
        Create("abel", age: 23, money: 11, years: 2, defense: 69, position: 4),
        Create("Cole", age: 31, money: 5, years: 1, defense: 80),
        Create("Drew", age: 30, money: 20, years: 3, defense: 20, position: 4),
    ];

    /// <summary>
    /// Names sort and match without regard to case, or "abel" would come last. Age rises (31, 35),
    /// salary falls (20, 11, 10, 5), and players of equal position follow by name. The last search
    /// is empty because all four belong to a team.
    /// </summary>
    public static TheoryData<PlayerSearch, string> Searches => new()
    {
        { new PlayerSearch(), "Abbot abel Cole Drew" },
        { new PlayerSearch { IsReversed = true }, "Drew Cole abel Abbot" },
        { new PlayerSearch { Name = "AB" }, "Abbot abel" },
        { new PlayerSearch { Position = 4 }, "abel Drew" },
        { new PlayerSearch { Level = SportsPlayer.PlayerLevelAllStar }, "" },
        { new PlayerSearch { Tags = [Tag.Defender] }, "Abbot Cole" },
        { new PlayerSearch { Tags = [Tag.Veteran, Tag.LowContract, Tag.ExpiringContract], SortedBy = Order.Age }, "Cole Abbot" },
        { new PlayerSearch { SortedBy = Order.Salary }, "Drew abel Abbot Cole" },
        { new PlayerSearch { SortedBy = Order.Position }, "Abbot Cole abel Drew" },
        { new PlayerSearch { IsAmongFreeAgents = true, Name = "ab" }, "" },
    };

    [Theory]
    [MemberData(nameof(Searches))]
    public void Finds_who_fits_everything_in_the_wanted_order(PlayerSearch search, string expected)
    {
        using TestWorld world = new();
        BasketballSeason season = new();
        BasketballTeam team = new("Seattle", "Breakers", "#102030");
        team.ListPlayers.AddRange(Players);
        season.AddNewTeam(team);

        Assert.Equal(expected, string.Join(' ', search.Find(season).Select(player => player.Name)));
    }

    private static BasketballPlayer Create(string name, int age, int money, int years, int defense, int position = 0)
    {
        BasketballPlayer player = SamplePlayers.Create(position);
        (player.Name, player.Age, player.DefenseRating) = (name, age, defense);
        player.CurrentContract = new SportsContract(years, money, false, false);
        return player;
    }
}
