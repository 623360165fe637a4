namespace Vexa.Game.Tests.League;

public sealed class DraftEngineTests
{
    private const int Guard = BasketballPlayer.POSITION_SG, Forward = BasketballPlayer.POSITION_SF, Center = BasketballPlayer.POSITION_CENTER;

    /// <param name="misplaced">The starting position that a player of another one holds; -1 for none.</param>
    /// <param name="class">The prospects: position and rating.</param>
    /// <param name="choices">The ratings of those whom the team may take.</param>
    [Theory]
    [InlineData(-1, new[] { Guard, 93, Guard, 91, Center, 90, Forward, 80 }, new[] { 93, 91 })]
    [InlineData(Center, new[] { Guard, 93, Center, 72, Center, 71, Center, 70, Center, 60 }, new[] { 72, 71, 70 })]
    [InlineData(Center, new[] { Guard, 93, Forward, 80 }, new[] { 93 })]
    [InlineData(Center, new[] { Guard, 90, Center, 61, Center, 60 }, new[] { 61 })]
    [InlineData(-1, new[] { Center, 90, Center, 89, Center, 88 }, new[] { 90 })]
    public void Clubs_take_a_star_or_fill_their_greatest_gap(int misplaced, int[] @class, int[] choices)
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = new("Akron", "Test", "#102030");
        for (int position = 0; position < 5; position++)
        {
            team.AddNewPlayer(new RatedPlayer(80, position: position == misplaced ? Forward : position), false);
        }

        BasketballDraftClass draftClass = new() { ListPlayers = [.. @class.Chunk(2).Select(prospect => new RatedPlayer(prospect[1], position: prospect[0]))] };
        BasketballDraftEngine engine = new();

        IEnumerable<int> taken = Enumerable.Range(0, 100).Select(_ => engine.ChoosePlayerToDraft(draftClass, team)!.GetPlayerRating());

        Assert.Equal(choices, taken.Distinct().OrderDescending());
    }

    [Fact]
    public void The_worst_record_picks_first_until_the_order_is_set()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        List<BasketballTeam> teams = season.ListTeams.GetRange(0, 3);
        int[] wins = [5, 1, 3];
        for (int i = 0; i < 3; i++)
        {
            (season.ListTeamsStats[i].wins, season.ListTeamsStats[i].loses) = (wins[i], 6 - wins[i]);
        }

        Assert.Equal([teams[1], teams[2], teams[0]], CommonDraftEngine.GetSortedTeamsForDraft(season, teams));

        (teams[0].draftOrder, teams[1].draftOrder, teams[2].draftOrder) = (0, 2, 1);
        Assert.Equal([teams[0], teams[2], teams[1]], CommonDraftEngine.GetSortedTeamsForDraft(season, teams));
    }
}
