/*
 * Plays trades through the real screens, from a player's card or the hub to the trade table and
 * back. Each test begins a ScreenRun, arranges teams and offers in the sample season, then presses
 * buttons by name and checks both the screen and the teams. The table is looked at again after
 * other screens have covered it, so the tests rely on the same instance coming back.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Trades;

public sealed class TradesScreenTests
{
    /// <summary>
    /// Asked for anew at each read, so no season is held from one test to the next; it can be read
    /// only once a season exists.
    /// </summary>
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Team => SampleSeason.Coached;

    [AvaloniaFact]
    public async Task A_trade_is_proposed_refused_improved_and_made()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam partner = Season.ListTeams.First(team => team != Team);
        (Team.TeamMoney, partner.TeamMoney) = (500, 500);
        BasketballPlayer substitute = Team.ListPlayers.MinBy(player => player.GetPlayerRating())!;
        // The best of the partner's players rated above 80 and below 86. If nobody fits, MaxBy
        // gives null and the test fails at the next use of him.
        BasketballPlayer wanted = partner.ListPlayers.Where(player => player.GetPlayerRating() is > 80 and < 86).MaxBy(player => player.GetPlayerRating())!;
        run.Open<SampleScreen>();

        // From his card to the table.
        ScreenManager.Instance.LoadScreen<PlayerDetailsScreen>(true, new PlayerDetailsArgs(partner.Id, wanted.Id));
        await run.Press("TradeButton");
        TradesScreen table = await run.WaitFor<TradesScreen>();
        Assert.Equal([wanted.Id], ListPlayers(table));
        await AddOwn(substitute);
        // The weakest player of the team is no fair price for him, so the trade cannot be
        // validated and the bar stays short of full.
        Assert.False(Find("ValidateButton").IsVisible);
        Assert.InRange(table.GetVisualDescendants().OfType<SlantedBar>().Single().Ratio, 0, 0.99);

        await run.Press("MakeItWorkButton");
        Assert.Contains(wanted.Id, ListPlayers(table));
        List<string> offered = ListPlayers(table);
        // ListPlayers returns a new list, so taking him out leaves the table untouched. What
        // remains are the ids from the coach's own team, looked up there below.
        offered.Remove(wanted.Id);
        Assert.InRange(offered.Count, 2, 3);

        // So many players for one would leave gaps.
        foreach (string id in offered)
        {
            // Each spare has the position of the player he stands in for, so the team keeps its
            // cover in every position it gives from.
            BasketballPlayer spare = BasketballPlayer.GeneratePlayer("Spare", Team.GetBasketballPlayerById(id)!.Position, SportsPlayer.PlayerLevelNormal, 0);
            spare.CurrentContract = new SportsContract(1, 1, false, false);
            Team.AddNewPlayer(spare);
        }

        // He thinks again, and once more.
        await run.Press("ValidateButton");
        // Validating only starts the trade: until it is carried out the table cannot be left, and
        // the partner still has his player.
        Assert.False(table.CanLeave());
        run.ClickAgain(ScreenRun.FindButtons(table).Single(button => button.Name == "UndoButton"));
        Assert.False(table.CanLeave(), "The second click of a hasty hand undid the trade.");
        // Enter takes the trade back where the hasty click did not, which shows that undoing
        // itself works.
        run.PressKey(Key.Enter);
        run.Settle();
        Assert.True(table.CanLeave() && partner.HasPlayer(wanted));
        await run.Press("ValidateButton");
        // This time nothing interrupts the trade, and the table leaves by itself once it is made.
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen != table);

        Assert.True(Team.HasPlayer(wanted) && offered.TrueForAll(id => partner.GetBasketballPlayerById(id) is not null));
        ScreenManager.Instance.LoadScreen<TransactionsScreen>(true);
        run.Settle();
        TransactionRow entry = (TransactionRow)ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<TransactionCell>().Single().DataContext!;
        Assert.Contains(wanted.Name, entry.Label);

        // Goes through the lineup to choose a player, finding his row by id and not by place. The
        // click on the row brings the table back, and waiting for it keeps the next step from
        // coming too early.
        async Task AddOwn(BasketballPlayer player)
        {
            await run.Click(table.GetVisualDescendants().OfType<Button>().First(button => button.Name == "AddPlayerButton"));
            LineupScreen lineup = await run.WaitFor<LineupScreen>();
            LineupCell row = lineup.GetVisualDescendants().OfType<LineupCell>().Single(cell => ((LineupRow)cell.DataContext!).PlayerId == player.Id);
            await run.Click(row);
            await run.WaitFor<TradesScreen>();
        }

        Button Find(string name) => table.GetVisualDescendants().OfType<Button>().Single(button => button.Name == name);
    }

    [AvaloniaFact]
    public async Task Offers_are_answered_from_the_hub_one_taken_one_refused()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // The first and the last of the other teams, so that the two offers come from different
        // partners.
        BasketballTeam first = Season.ListTeams.First(team => team != Team), second = Season.ListTeams.Last(team => team != Team);
        (Team.TeamMoney, first.TeamMoney) = (500, 500);

        // Nobody would give his best for a substitute, but an offer holds.
        BasketballPlayer gift = first.ListPlayers.Where(player => player.GetPlayerRating() < 87).MaxBy(player => player.GetPlayerRating())!;
        DataContainer.Instance.SaveTradeOffers(
        [
            new TradeOffer(first.Id, Team.Id, [gift.Id], [Team.ListPlayers[^1].Id], false, false),
            new TradeOffer(second.Id, Team.Id, [second.ListPlayers[0].Id], [Team.ListPlayers[0].Id], false, false),
        ]);
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        run.Settle();
        // The hub's button is known by the screen its call names. That is TradesScreen, yet while
        // offers wait it leads to the list of them; with none left, OpenTrades at the end goes
        // straight to the table.
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().Single(button => button.DataContext is HubCall call && call.Screen == typeof(TradesScreen)));
        TradesListScreen list = await run.WaitFor<TradesListScreen>();

        await run.Click(list.GetVisualDescendants().OfType<TradeCell>().First().GetVisualDescendants().OfType<Button>().Single(button => button.Name == "Button"));
        await run.WaitFor<TradesScreen>();
        await run.Press("ValidateButton");
        await run.WaitFor<TradesListScreen>();
        Assert.True(Team.HasPlayer(gift));

        // Single also checks that the accepted offer has left the list. From the one that remains,
        // three presses count 0, 1 and 0.
        Button refuse = list.GetVisualDescendants().OfType<TradeCell>().Single().GetVisualDescendants().OfType<Button>().Single(button => button.Name == "RefuseButton");
        foreach (int left in (int[])[0, 1, 0])
        {
            // A second press takes the refusal back.
            await run.Click(refuse);
            Assert.Equal(left, DataContainer.Instance.GetListTradeOffers().Count);
        }

        ScreenManager.Instance.GoBack(true);
        NextGameScreen hub = await run.WaitFor<NextGameScreen>();

        hub.OpenTrades();
        await run.WaitFor<TradesScreen>();
    }

    [AvaloniaFact]
    public async Task A_double_click_takes_one_player_off_the_table()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam partner = Season.ListTeams.First(team => team != Team);
        List<string> own = [.. Team.ListPlayers.Take(2).Select(player => player.Id)];
        TradesScreen table = run.Open<TradesScreen>(new TradeOfferArgs(new TradeOffer(partner.Id, Team.Id, [], own, false, false)));
        Assert.Equal(2, ListPlayers(table).Count);

        run.ClickAtOnce(FindFirst());
        // The button is looked up again because the first click removed a player, and the next
        // one's button is now first. A second click that counted would leave 0 players instead of
        // 1.
        run.ClickAgain(FindFirst());

        Assert.Single(ListPlayers(table));

        Button FindFirst() => ScreenRun.FindButtons(table).First(button => button.Name == "ClearButton");
    }

    private static List<string> ListPlayers(TradesScreen table) =>
        [.. table.GetVisualDescendants().OfType<TradePlayerCell>().Select(cell => ((LineupRow)cell.DataContext!).PlayerId)];
}
