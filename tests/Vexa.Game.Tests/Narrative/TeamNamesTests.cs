/*
 * Checks how a club's name is fitted into a sentence. PutTeam and PutShortName put the name in
 * place of a token, and ShowNames gives the readable text, with articles and verbs adjusted to the
 * name. Clubs take "the" and a plural verb, while a college goes without its city and the article
 * and takes a singular verb.
 */
namespace Vexa.Game.Tests.Narrative;

public sealed class TeamNamesTests
{
    [Theory]
    [InlineData("TEAM have won. The fans of TEAM have a cake.", "The Seattle Breakers have won. The fans of the Seattle Breakers have a cake.", "Puget Tech has won. The fans of Puget Tech have a cake.")]
    [InlineData("You and TEAM are on, and TEAM still aren't here.", "You and the Seattle Breakers are on, and the Seattle Breakers still aren't here.", "You and Puget Tech are on, and Puget Tech still isn't here.")]
    [InlineData("I saw TEAM win. TEAM carry on.<br/>TEAM beat us.", "I saw the Seattle Breakers win. The Seattle Breakers carry on.<br/>The Seattle Breakers beat us.", "I saw Puget Tech win. Puget Tech carries on.<br/>Puget Tech beat us.")]
    public void Clubs_win_and_a_college_wins(string template, string ofClub, string ofCollege)
    {
        using TestWorld world = new();
        BasketballTeam club = new() { City = "Seattle", Name = "Breakers" };
        BasketballTeam college = new() { City = "Seattle", Name = "Puget Tech" };

        Assert.Equal((ofClub, ofCollege), (template.PutTeam("TEAM", club).ShowNames(), template.PutTeam("TEAM", college).ShowNames()));
    }

    /// <summary>
    /// An article in the name moves in front of the city, so "Omaha" and "The Zebras" give "the
    /// Omaha Zebras". Without a city the name keeps its own capital, even inside a sentence.
    /// </summary>
    [Theory]
    [InlineData("Omaha", "The Zebras", "The Omaha Zebras beat the Zebras, and the Omaha Zebras laugh.")]
    [InlineData("The Bronx", "Zebras", "The Bronx Zebras beat the Zebras, and the Bronx Zebras laugh.")]
    [InlineData("", "The Zebras", "The Zebras beat the Zebras, and The Zebras laugh.")]
    public void A_name_with_an_article_gets_no_second_one(string city, string name, string expected)
    {
        using TestWorld world = new();
        BasketballTeam team = new() { City = city, Name = name };

        Assert.Equal(expected, "TEAM beat the WNAME, and TEAM laugh.".PutTeam("TEAM", team).PutShortName("WNAME", team).ShowNames());
    }

    [Fact]
    public void A_college_goes_without_the()
    {
        using TestWorld world = new();
        BasketballTeam college = new() { City = "Seattle", Name = "Puget Tech" };

        // Here the article stands in the template itself and has to be removed together with the
        // plural forms.
        Assert.Equal("Puget Tech wins, and Puget Tech doesn't mind.", "The WNAME win, and the WNAME don't mind.".PutShortName("WNAME", college).ShowNames());
    }
}
