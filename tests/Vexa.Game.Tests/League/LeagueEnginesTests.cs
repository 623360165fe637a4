/*
 * Gathers three checks on events during a season: trade offers that have lost their ground, the
 * award for the player of the week, and a coach's move to another club. Each test founds a small
 * league, changes the players or their scores directly, and calls the one routine it is about.
 */
namespace Vexa.Game.Tests.League;

public class LeagueEnginesTests
{
    [Fact]
    public void An_offer_goes_when_a_player_it_names_has_left_on_either_side()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam first = season.ListTeams[0], second = season.ListTeams[1];
        string Offered(int index) => first.ListPlayers[index].Id;
        string Wanted(int index) => second.ListPlayers[index].Id;
        TradeOffer kept = new(first.Id, second.Id, [Offered(0), Offered(1)], [Wanted(0)], false, false);
        // The first offer names the third player of one club and the last offer the third player
        // of the other, while the kept one names neither. Each of the two departures below
        // therefore voids one offer.
        List<TradeOffer> offers =
        [
            new(first.Id, second.Id, [Offered(0), Offered(2)], [Wanted(0)], false, false),
            kept,
            new(first.Id, second.Id, [Offered(0)], [Wanted(0), Wanted(2)], false, false),
        ];
        // Clean returns whether it removed an offer, so it is false as long as all the named
        // players are there.
        Assert.False(ClubTrades.Clean(season, offers));

        first.RemoveGivenPlayers<BasketballPlayer>([first.ListPlayers[2]]);
        second.RemoveGivenPlayers<BasketballPlayer>([second.ListPlayers[2]]);

        Assert.True(ClubTrades.Clean(season, offers));
        Assert.Equal([kept], offers);

        // This player is still named in the kept offer. An injury voids an offer as a departure
        // does.
        second.ListPlayers[0].GetAnInjury(false);
        Assert.True(ClubTrades.Clean(season, offers));
    }

    [Fact]
    public void The_best_game_of_the_week_wins_and_the_next_week_starts_from_nothing()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballPlayer winner = season.ListTeams[3].ListPlayers[4];
        season.ListTeams[1].ListPlayers[0].LastGameScore = 30;
        winner.LastGameScore = 31;
        // The best score, 31 against 30, wins the first vote. The second vote must find no scores
        // left, or the winner would have the title twice.
        void Vote() => BasketballAwarder.VoteForPlayersOfWeek(season, null);

        Vote();
        Vote();

        Assert.Equal(
            [(winner.Id, BasketballPlayer.TitlePlayerWeek)],
            season.ListTeams.SelectMany(team => team.ListPlayers).SelectMany(player => player.ListTitles.Select(title => (player.Id, title))));
    }

    [Fact]
    public void A_coach_who_leaves_takes_neither_his_prospects_nor_his_assistants()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam former = season.ListTeams[0], next = season.ListTeams[1];
        BasketballMinorTeam minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;
        List<BasketballPlayer> prospects = [.. former.ListPlayers.Take(2)];
        former.RemoveGivenPlayers(prospects);
        minorTeam.ListPlayers.AddRange(prospects);
        // The city is set so that the test can see it replaced: after the move the minor team must
        // carry the city of the coach's new club.
        minorTeam.City = "Tacoma";
        FrontOfficeEngine.GetInstance().SaveCoaches(new AssistantCoaches { LeaderCoach = new MinorCoach { Name = "Varga" } });

        ClubChange.MoveCoach(season, former, next);
        // The staff is fetched again after RestartGame, so the empty leader's chair has to outlast
        // a restart. The prospects are back with the former club.
        DataContainer.Instance.RestartGame();

        Assert.All(prospects, prospect => Assert.True(former.HasPlayer(prospect)));
        Assert.StartsWith($"The {next.City} ", minorTeam.GetTeamCompleteName(next), StringComparison.Ordinal);
        Assert.Empty(minorTeam.ListPlayers);
        Assert.Null(FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach);
    }
}
