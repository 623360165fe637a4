/*
 * Checks the player data that comes with the game, as BasketballDataContainer hands it out, and a
 * team generated from it. The data is a pool of players by city, with the legends under the free
 * agents' name. Careers hold only totals, so CalculateBaseStats has to run before any ability or
 * rating is examined.
 */
namespace Vexa.Game.Tests.Basketball;

public class ShippedPlayersTests
{
    [Fact]
    public void Every_city_has_a_team_and_every_position_its_legends()
    {
        using TestWorld world = new();
        Dictionary<string, List<BasketballPlayer>> pool = BasketballDataContainer.Instance.GetExistingPlayers();
        List<BasketballPlayer> legends = pool[SportsTeam.FreeAgentsName];
        List<string> cities = [.. DataContainer.Instance.GetTeamData().ListCities.Select(city => city.Name)];

        // Comparing sorted lists finds a missing city, an extra one and a misspelt name alike.
        Assert.Equal(cities.Order(), pool.Keys.Where(key => key != SportsTeam.FreeAgentsName).Order());
        Assert.All(cities, city => Assert.Equal(12, pool[city].Count));
        Assert.Equal(legends.Count, legends.Select(legend => legend.UniqueId).Distinct().Count());
        Assert.All(legends, legend => Assert.True(legend.IsLegendary() && legend.Nickname.Length > 0));
        Assert.All(Enumerable.Range(0, 5), position => Assert.True(legends.Count(legend => legend.Position == position) >= 8));
    }

    [Fact]
    public void Careers_become_believable_abilities()
    {
        using TestWorld world = new();
        foreach (BasketballPlayer player in BasketballDataContainer.Instance.GetExistingPlayers().Values.SelectMany(team => team))
        {
            // Five three-point attempts or fewer would be converted to a percentage of 0, and free
            // throws need at least one attempt for theirs to mean anything.
            Assert.True(player.CareerFreeThrowsAttempts > 0 && player.Career3FieldGoalsAttempts >= 6, player.Name);
            player.CalculateBaseStats();

            Assert.InRange(player.GetPlayerRating(), player.IsLegendary() ? 94 : 70, player.IsLegendary() ? 99 : 96);
            Assert.InRange(player.BaseFieldGoalPercentage, 0.38, 0.68);
            Assert.InRange(player.Base3FieldGoalPercentage, 0, 0.48);
            Assert.InRange(player.BaseFreeThrowsPercentage, 0.5, 0.95);
            // Spreads the games over the years since the age of 17, which must come to no more
            // than a full season of 82 a year. A player aged 17 would make the divisor 0.
            Assert.InRange(player.InitialGames / (player.Age - 17), 3, 82);
            Assert.True(player.MaxPoints > player.GetCareerPtsPerGame(), player.Name);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_womens_league_is_one(bool isWomenLeague)
    {
        using TestWorld world = new();
        BasketballTeam team = new("Boston", "Gulls", "#112233");
        team.GenerateTeam(
            false, ["Alder"], BasketballDataContainer.Instance.GetExistingPlayers(), false, new SeasonConfig { IsWomenLeague = isWomenLeague });

        // The name lookup can return null, and comparing with true turns that into false. An
        // unknown first name therefore fails in a women's league but passes in a men's.
        Assert.All(team.ListPlayers, player => Assert.Equal((isWomenLeague, isWomenLeague), (player.IsFemale(), GameAssets.Get<ProceduralTextMetadata>().IsWoman(player.FirstName) == true)));
        // The two height ranges do not overlap, so a team of the wrong kind can't pass by chance.
        Assert.InRange(team.ListPlayers.Average(player => player.GetMeasuredHeight()), isWomenLeague ? 1.75 : 1.95, isWomenLeague ? 1.9 : 2.1);
    }
}
