namespace Vexa.Game.Tests.Basketball;

public sealed class MatchPreviewTests
{
    [Fact]
    public void Home_is_favored_until_the_visitor_has_shown_more()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam visitor, BasketballTeam home) = (season.ListTeams[0], season.ListTeams[1]);
        MatchPreview first = MatchPreview.Of(season, visitor, home);
        Assert.Equal((home, 55, 45), (first.Winner, first.WinnerShare, first.VisitorShare));

        for (int day = 0; day < 5; day++)
        {
            SmallLeague.FinishDay(season);
        }

        foreach (BasketballTeam other in season.ListTeams.Skip(1))
        {
            MatchPreview preview = MatchPreview.Of(season, visitor, other);
            // Less than a game a season makes no difference: home is favored then.
            Assert.True((BasketballGameHelper.GetPythagoreanProjection(preview.Winner) - BasketballGameHelper.GetPythagoreanProjection(preview.Loser)) * season.DaysInSeason > -1);
            Assert.InRange(preview.WinnerShare, 50, 100);
            Assert.DoesNotContain("TEAM", preview.Quote, StringComparison.Ordinal);
        }
    }
}
