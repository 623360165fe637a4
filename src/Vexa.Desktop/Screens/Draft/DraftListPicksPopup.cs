/*
 * Lists the year's draft slots with what each owner can spend, and leads from a row to a trade
 * with that owner. `Show` refuses to open before the draft order is known; otherwise it builds the
 * rows and opens the popup.
 */
namespace Vexa.Desktop.Screens.Draft;

/// <summary>The order of the year's picks. A click on another team's pick offers it a trade, while trades are open.</summary>
public sealed class DraftListPicksPopup : GamePopup
{
    private const double RowsHeight = 520;

    private readonly AbstractScreen parentScreen;
    private readonly RowList rows = new() { Classes = { "standings" }, MaxHeight = RowsHeight };

    public DraftListPicksPopup(AbstractScreen parentScreen)
    {
        this.parentScreen = parentScreen;
        Title = GetString("draft_order");
        Content = rows;
        AddButton(GetString("close"));
    }

    public void Show(BasketballSeason season, BasketballTeam coachTeam)
    {
        if (coachTeam.DraftOrder < 0)
        {
            ToastWithTranslation("draft_no_order_yet");
            return;
        }

        List<DraftSlot> slots = DraftSlot.ListAll(season);
        // The cut follows the slot whose number equals the count of teams: with 30 teams, below
        // slot 30.
        rows.ItemsSource = slots.ConvertAll(slot => DraftPickRow.WithMoney(slot, coachTeam) with { IsCut = slot.Number == season.ListTeams.Count });
        rows.RowOpened += (_, e) => OnPickClick(season, (DraftPickRow)e.Item);
        Show();
    }

    private void OnPickClick(BasketballSeason season, DraftPickRow pick)
    {
        // The coach's own picks lead nowhere, and neither does any pick once the draft is open.
        if (IsOpen && !pick.IsOwn && pick.TeamId is { } teamId && !season.IsDraftOpen && season.AreTradesOpen())
        {
            Hide();
            parentScreen.NavigateToScreen<TradesScreen>(new TradeOfferArgs(teamId));
        }
    }
}
