using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Narrative;

public partial class NarrativeDataTests
{
    /// <summary>A draft pick or a signing has no second club, so its comments can't name one.</summary>
    [Fact]
    public void Comments_on_moves_hold_only_words_that_are_filled_in()
    {
        PersonaFlavorData data = GameAssets.Get<PersonaFlavorData>();
        string[] always = ["CITY", "TEAM", "UTEAM", "PLAYER", "UHEA", "HEA", "UOWN", "OWN", "HER"];
        string[] withTwoClubs = [.. always, .. from word in always[..4] from number in "12" select word + number];

        AssertTokens(data.ListTransactionFreeAgentMessages, always);
        AssertTokens(data.ListTransactionGenericMessages, always[..3]);
        AssertTokens(data.ListTransactionTwoPlayersMessages, withTwoClubs);
    }

    /// <summary>The cups find a continent's team by the continent's id.</summary>
    [Fact]
    public void Six_continents_stand_in_the_order_of_their_ids()
    {
        List<Continent> continents = GameAssets.Get<ScoutingMetadata>().ListContinents;

        Assert.Equal([0, 1, 2, 3, 4, 5], continents.Select(continent => continent.Id));
        Assert.Equal("United States", continents[WorldCup.US_CONTINENT_ID].Name);
        Assert.All(continents, continent => Assert.True(continent is { ListCities.Count: >= 12, ListNames.Count: >= 40 }));
    }

    private static void AssertTokens(List<string> texts, string[] known)
    {
        Assert.True(texts.Count >= 25);
        Assert.Empty(texts.SelectMany(text => UpperCaseWord().Matches(text)).Select(match => match.Value).Except(known));
    }

    [GeneratedRegex("[A-Z]{2,}[0-9]*")]
    private static partial Regex UpperCaseWord();
}
