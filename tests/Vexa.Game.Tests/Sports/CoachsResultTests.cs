/*
 * Checks when CoachsResult.Book posts about a hundredth win.
 */
namespace Vexa.Game.Tests.Sports;

public sealed class CoachsResultTests
{
    /// <summary>
    /// Playoff wins are taken off the total: 104 - 5 = 99, so the booked win is the hundredth,
    /// while 99 - 5 = 94 is far from it.
    /// </summary>
    [Theory]
    [InlineData(104, 5, true)]
    [InlineData(99, 5, false)]
    public void A_hundredth_win_is_told_when_the_trophy_room_counts_it_too(int wins, int playoffWins, bool isTold)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        (team.OverallWins, team.OverallPlayoffsWins) = (wins, playoffWins);

        CoachsResult.Book(season, DataContainer.Instance.GetPlayer()!, team, season.ListTeams[1], hasWon: true);

        Assert.Equal(isTold, Career.Feed.GetListMessages().Exists(post => post.Content.Contains("100", StringComparison.Ordinal)));
    }
}
