/*
 * Checks which prospect a club picks and in which order the clubs pick. The first test builds
 * lineups and classes from short texts and repeats the choice, because chance has a part in it.
 * The second sorts the clubs of a small league by their records, then by an order that has been
 * set.
 */
namespace Vexa.Game.Tests.League;

public class DraftEngineTests
{
    /// <summary>The class: position and rating of each prospect. Expected are the ratings among which the pick falls.</summary>
    [Theory]
    [InlineData(new[] { 0, 1, 2, 3, 4 }, "0:95 4:91 2:70", new[] { 95, 91 })]
    [InlineData(new[] { 0, 1, 2, 3, 3 }, "0:95 4:60 4:61 4:62 4:63", new[] { 61, 62, 63 })]
    [InlineData(new[] { 0, 1, 2, 3, 3 }, "0:95 2:70", new[] { 95 })]
    [InlineData(new[] { 0, 1, 3, 3, 4 }, "0:70 2:68 2:69 4:71", new[] { 69 })]
    [InlineData(new[] { 0, 1, 3, 3, 4 }, "2:61 4:89", new[] { 89 })]
    [InlineData(new[] { 0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3, 3, 4, 4, 4 }, "0:80 4:87", new[] { 87 })]
    [InlineData(new[] { 0, 1, 2, 3, 4 }, "", new int[0])]
    public void A_club_takes_a_star_or_what_it_needs_most(int[] lineup, string prospects, int[] expected)
    {
        using TestWorld world = new();
        BasketballTeam team = new("Boise", "Foxes", "#E86A1C");
        // Everybody in the lineup is rated 80, so rows differ only in the positions filled and the
        // prospects on offer. In the second row nobody plays at 4, and the pick falls among the
        // best three there, 61 to 63, not on the 95.
        team.SetListPlayers([.. lineup.Select(position => new RatedPlayer(80, 0, position))]);
        BasketballDraftClass draftClass = new()
        {
            ListPlayers =
            [
                .. prospects.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(prospect => prospect.Split(':'))
                    .Select(parts => new RatedPlayer(parts[1].ToInt(), 0, parts[0].ToInt())),
            ],
        };

        // Forty picks, each by a new engine, are reduced to the distinct ratings, so each expected
        // rating must turn up and no other may. OfType drops the null of a draft without a pick.
        IEnumerable<int> picks = Enumerable.Range(0, 40)
            .Select(_ => new BasketballDraftEngine().ChoosePlayerToDraft(draftClass, team)).OfType<BasketballPlayer>()
            .Select(player => player.GetPlayerRating()).Distinct();

        Assert.Equal(expected.Order(), picks.Order());
    }

    [Fact]
    public void The_worst_pick_first_until_an_order_is_set()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Each club has played three games: clubs 0, 4, 8 and 12 stand at 0 wins and 3 losses,
        // clubs 3, 7, 11 and 15 at 3 and 0. Clubs with equal records are expected in league order.
        for (int i = 0; i < season.ListTeams.Count; i++)
        {
            season.ListTeamsStats[i].Wins = i % 4;
            season.ListTeamsStats[i].Loses = 3 - i % 4;
        }

        IEnumerable<int> Order() => CommonDraftEngine.GetSortedTeamsForDraft(season, season.ListTeams).Select(team => season.ListTeams.IndexOf(team));
        Assert.Equal([0, 4, 8, 12, 1, 5, 9, 13, 2, 6, 10, 14, 3, 7, 11, 15], Order());

        // The last club gets 0 and picks first. The records stay as they were, so this also shows
        // that a set order outweighs them.
        season.ListTeams.ForEach(team => team.DraftOrder = 15 - season.ListTeams.IndexOf(team));
        Assert.Equal(Enumerable.Range(0, 16).Reverse(), Order());
    }
}
