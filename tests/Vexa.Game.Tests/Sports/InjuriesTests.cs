/*
 * Measures how often Injuries.Happen hurts a player, by running it 2000 times on one fixed day of
 * a season. CountInjuries builds a season with one team of one player and returns injuries per
 * day, which the tests compare with an expected rate.
 */
namespace Vexa.Game.Tests.Sports;

public sealed class InjuriesTests
{
    private const int Days = 2000;

    /// <summary>
    /// The rows stand on both sides of the limits: nothing on day 7 or 75, the usual rate on days 8
    /// and 74.
    /// </summary>
    [Theory]
    [InlineData(7, false, 0)]
    [InlineData(8, false, 0.2)]
    [InlineData(74, false, 0.2)]
    [InlineData(75, false, 0)]
    [InlineData(40, true, 0.6)]
    public void Somebody_gets_hurt_now_and_then_but_not_at_the_ends_of_a_season(int day, bool areHard, double expectedPerDay)
    {
        using TestWorld world = new();
        // A rate of 0.2 may lie between 0.17 and 0.23, or 340 to 460 injuries in 2000 days. For a
        // rate of 0 both bounds are 0, so a single injury fails.
        Assert.InRange(CountInjuries(day, areHard, isLegendary: false), expectedPerDay * 0.85, expectedPerDay * 1.15);
    }

    [Fact]
    public void Legends_are_spared()
    {
        using TestWorld world = new();
        Assert.Equal(0, CountInjuries(day: 40, areHard: true, isLegendary: true));
    }

    private static double CountInjuries(int day, bool areHard, bool isLegendary)
    {
        SeasonOnDay season = new(day);
        season.SetConfig(new SeasonConfig { AreInjuriesEnabled = true, AreHardInjuriesEnabled = areHard });
        BasketballPlayer player = SamplePlayers.Create();
        // A UniqueId is what marks a player as a legend here.
        player.UniqueId = isLegendary ? "legend" : null;
        BasketballTeam team = new("City", "Team", "#102030");
        team.AddNewPlayer(player);
        season.AddNewTeam(team);
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = "another" });
        int injuries = 0;
        for (int i = 0; i < Days; i++)
        {
            // Healed before each round, or one injury would be counted again on the following
            // days.
            player.InjuryDays = 0;
            Injuries.Happen(season);
            injuries += player.IsInjured() ? 1 : 0;
        }

        return (double)injuries / Days;
    }

    /// <summary>
    /// Puts the season on a chosen day without playing the days before it.
    /// </summary>
    private sealed class SeasonOnDay : BasketballSeason
    {
        public SeasonOnDay(int day) => CurrentDay = day;
    }
}
