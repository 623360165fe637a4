/*
 * Guards the scouting data's rule that a continent's id equals its index, with the United States
 * at 5, and that each has enough cities and names.
 */
namespace Vexa.Game.Tests.Narrative;

public class NarrativeDataTests
{
    [Fact]
    public void Six_continents_stand_in_the_order_of_their_ids()
    {
        List<Continent> continents = GameAssets.Get<ScoutingMetadata>().ListContinents;

        Assert.Equal([0, 1, 2, 3, 4, 5], continents.Select(continent => continent.Id));
        Assert.Equal("United States", continents[5].Name);
        Assert.All(continents, continent => Assert.True(continent is { ListCities.Count: >= 12, ListNames.Count: >= 40 }));
    }
}
