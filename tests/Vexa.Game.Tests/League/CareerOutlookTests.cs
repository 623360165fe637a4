/*
 * Checks what CareerOutlook reads from a player's age, rating, titles and season values: his way
 * to the hall of fame and the levels of his past and future.
 */
namespace Vexa.Game.Tests.League;

public sealed class CareerOutlookTests
{
    /// <summary>
    /// The first two rows differ only in rating: 15 points more add just 5 to the progress. Without
    /// titles, even an 84 aged 40 stays at 35.
    /// </summary>
    [Theory]
    [InlineData(35, 4, 1, 80, 85)]
    [InlineData(35, 4, 1, 95, 90)]
    [InlineData(33, 5, 2, 80, 93)]
    [InlineData(36, 0, 2, 60, 96)]
    [InlineData(42, 9, 0, 80, 100)]
    [InlineData(40, 0, 0, 84, 35)]
    public void Honours_lead_a_veteran_to_the_hall_of_fame_and_his_rating_only_halfway(int age, int allStarGames, int mvpTitles, int rating, int expected)
    {
        using TestWorld world = new();
        RatedPlayer player = new(rating) { Age = age };
        player.ListTitles.AddRange(Enumerable.Repeat(BasketballPlayer.TitleAllStar, allStarGames));
        player.ListTitles.AddRange(Enumerable.Repeat(BasketballPlayer.TitleMvp, mvpTitles));

        Assert.Equal(expected, new CareerOutlook(player).GetHallOfFameProgress());
    }

    /// <summary>
    /// Two seasons are too few, so the future level stays null. With three, age counts: at 22 the
    /// level rises from 2 to 3, at 36 it falls from 4 to 3.
    /// </summary>
    [Theory]
    [InlineData(new double[] { 6, 6 }, 25, false, 0, null)]
    [InlineData(new double[] { 6, 6, 6 }, 22, true, 2, 3)]
    [InlineData(new double[] { 11, 11, 11 }, 36, true, 4, 3)]
    [InlineData(new double[] { 0, 0.5, 4.5 }, 20, true, 1, 1)]
    public void Three_seasons_tell_where_a_career_goes(double[] wins, int age, bool isKnown, int past, int? future)
    {
        using TestWorld world = new();
        RatedPlayer player = new(80) { Age = age };
        player.ListSeasonWars.AddRange(wins);
        CareerOutlook outlook = new(player);

        Assert.Equal((isKnown, past, future), (outlook.IsKnown, outlook.PastLevel, outlook.FutureLevel));
    }
}
