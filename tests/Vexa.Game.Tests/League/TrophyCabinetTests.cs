/*
 * Checks that the trophy cabinet puts the right years to a club's rings and titles. Titles come
 * from two places that must agree: the saved season history, which knows the years, and the awards
 * and rings of the team, which have none. The tests fill both by hand or close the playoffs, then
 * build a new TrophyCabinet to read the result.
 */
using static Vexa.Game.League.TrophyCabinet;

namespace Vexa.Game.Tests.League;

public sealed class TrophyCabinetTests : IDisposable
{
    /// <summary>
    /// Field initialisers run from top to bottom, so the world stands before the league is founded
    /// in it. xUnit creates a new instance for each test and disposes of it afterwards.
    /// </summary>
    private readonly TestWorld world = new();
    private readonly BasketballSeason season = SmallLeague.Found();

    public void Dispose() => world.Dispose();

    private BasketballTeam Team => season.ListTeams[0];

    [Fact]
    public void Every_ring_tells_its_season_until_a_title_brings_one_twice()
    {
        // The club wins in years 1, 3 and 4; year 2 goes to another team and must not take up a
        // ring.
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>(
        [
            new(1, Team.Id, true, 50, 32),
            new(2, season.ListTeams[1].Id, true, 50, 32),
            new(3, Team.Id, true, 50, 32),
            new(4, Team.Id, true, 50, 32),
        ]);
        string[] rings = [.. GameAssets.Get<CollectableRings>().ListRings.Take(3).Select(ring => ring.Id)];
        WinWith(rings[2]);
        WinWith(rings[0]);
        WinWith(rings[1]);

        TrophyCabinet cabinet = new(Team);
        // Rings are matched with title years by the order in which they were won, not by their
        // place in the asset list: the third ring of the list was won first and gets year 1.
        Assert.Equal([(rings[2], 1, 1), (rings[0], 2, 3), (rings[1], 3, 4)], cabinet.ListRings().Select(ring => (ring.Ring.Id, ring.Number, ring.Title?.Year ?? 0)));
        Assert.Equal([1, 3, 4], cabinet.ListPlaces(season.Mode).Single(place => place.Trophy == Trophy.LeagueTitle).Years.Select(title => title.Year));

        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([.. DataContainer.Instance.GetSeasonHistory<BasketHistory>(), new(5, Team.Id, true, 50, 32)]);
        WinWith(rings[0]);
        // Four titles now face three different rings, so the order no longer tells which year
        // belongs to which ring, and all of them lose their year, even those matched before.
        Assert.All(new TrophyCabinet(Team).ListRings(), ring => Assert.Null(ring.Title));
    }

    [Fact]
    public void A_title_counts_from_the_night_on_which_it_is_won()
    {
        PlayerProfile coach = DataContainer.Instance.GetPlayer()!;
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([new(1, Team.Id, true, 50, 32)]);
        Team.AddAwardTitle(SportsTeam.AwardLeagueChampion);
        coach.IncreaseSeasonsCount();
        // The wins have to be set before the playoffs are closed, since the record of year 2 is
        // read from these stats below.
        season.GetTeamStatsById(Team.Id)!.Wins = 60;
        Playoffs.Start(season);
        season.ClosePlayoffs(Team.Id);

        Place[] titles = [.. new TrophyCabinet(Team).ListPlaces(season.Mode).Where(place => place.Trophy is Trophy.LeagueTitle or Trophy.SecondTitle)];
        // One trophy holds both titles, from years 1 and 2; the other stands once and bears year
        // 2, when the second title was won.
        Assert.Equal([2, 1], titles.Select(place => place.Count));
        Assert.Equal([1, 2, 2], titles.SelectMany(place => place.Years).Select(title => title.Year));
        // The 50 wins from the history and the 60 of the running season make 110.
        Assert.Equal((2, 110), (CoachsRecord.Of(season, coach).Titles, CoachsRecord.Of(season, coach).Wins));
        Assert.Equal([(2, 60)], ClubSeason.List(season, Team.Id).Select(year => (year.Year, year.Wins)));
    }

    /// <summary>
    /// Award and ring are added together because the cabinet pairs rings with titles by order; one
    /// without the other would shift the years.
    /// </summary>
    private void WinWith(string ring)
    {
        Team.AddAwardTitle(SportsTeam.AwardLeagueChampion);
        Team.AddRing(ring);
    }
}
