/*
 * Checks the parts around a game that turn raw data into something to look at: places of shots on
 * the court, rows of a leaderboard and emojis in posts. None of them needs a window.
 */
using Avalonia;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Widgets;

public class GameWidgetsTests
{
    [AvaloniaFact]
    public void Every_shot_lies_in_its_zone_and_hides_no_other()
    {
        // The remainder is below the number of zones, so adding 1 keeps each shot within 1 to that
        // number.
        int[] zones = [.. Enumerable.Range(0, 90).Select(i => 1 + i * 7 % ShotPlaces.Zones)];

        List<Point> places = Place();

        // A fresh court given the same shots in the same order must give the same places, or dots
        // would jump when drawn again.
        Assert.Equal(places, Place());
        Assert.All(places.Zip(zones), shot => Assert.True(ShotPlaces.IsInZone(shot.First, shot.Second), $"{shot.First} in zone {shot.Second}"));
        // Comparing each place with the earlier ones alone is enough to cover every pair.
        Assert.All(places, (place, index) => Assert.DoesNotContain(places[..index], other => Point.Distance(place, other) < ShotPlaces.DotSize));
        // A zone past the last one has no place, and the answer is null.
        Assert.Null(new ShotPlaces().Find(0, ShotPlaces.Zones + 1, 3, 25));

        List<Point> Place()
        {
            ShotPlaces court = new();
            return [.. zones.Select((zone, index) => court.Find(index % 12, zone, 4 + index / 12, 20 + index / 8)!.Value)];
        }
    }

    [AvaloniaTheory]
    [InlineData("Seattle:/:Breakers:/:#0A8F8F:/:ic_team_breakers", "Seattle Breakers")]
    [InlineData("Seattle:/:Breakers", "Unknown team")]
    [InlineData(null, "Unknown team")]
    public void A_leaderboard_reads_the_team_from_its_address(string? address, string expected)
    {
        using DesktopWorld world = new();
        // The index counts from 0 and the rank from 1. An address with too few parts, or none,
        // gives a row without an emblem.
        LeaderboardRow row = LeaderboardRow.Of(address, 0, 12, isOwn: false);
        Assert.Equal((expected, 1, expected == "Unknown team"), (row.TeamName, row.Rank, row.Emblem is null));
    }

    /// <summary>
    /// A number may be decimal or hexadecimal, and its semicolon may be missing: 1F525 has a
    /// letter, 9786 is U+263A. What makes no emoji stays as typed, but the line break at the end
    /// goes.
    /// </summary>
    [Theory]
    [InlineData("Wow &#128525; again &#1F525&#9786!<br/>", "Wow \U0001F60D again \U0001F525\u263A!")]
    [InlineData("Court &#5, &#xyz and 3 < 5", "Court &#5, &#xyz and 3 < 5")]
    public void Posts_may_write_emojis_by_number(string content, string shown) => Assert.Equal(shown, Emojis.ReplaceEmojis(content));
}
