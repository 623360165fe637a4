/*
 * Lists the transactions of the history, the newest first, and fills the remaining shelves with
 * free rows. OnNavigateTo builds the whole list and remembers the newest entry, so that a return
 * without news leaves the list alone.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>The arena's back door: whom the coach's club has traded, drafted and signed this season, and what the press said. Free shelves keep lost property.</summary>
public sealed partial class TransactionsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Id of the newest entry at the last build; null when the history was empty.
    /// </summary>
    private string? latest;

    public TransactionsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_TRANSACTIONS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        List<TransactionHistory> history = DataContainer.Instance.GetTradeHistory();
        if (Season is not { } current || (fromBack && latest == history.LastOrDefault()?.Id))
        {
            return;
        }

        latest = history.LastOrDefault()?.Id;
        (PlaceName.Title, EmptyHint.Text) = (GetString("transactions_title"), GetString("transactions_empty"));
        List<ListRow> rows = [];
        // The history ends with the newest entry, so it is walked backwards. An entry whose first
        // club the season doesn't know is skipped.
        foreach (TransactionHistory transaction in Enumerable.Reverse(history))
        {
            if (current.GetTeamById(transaction.FirstTeamId) is { } firstTeam)
            {
                rows.Add(TransactionRow.Of(transaction, firstTeam, current.GetTeamById(transaction.SecondTeamId), current));
            }
        }

        // Has to be asked before the free shelves are added, or the hint would be hidden by them.
        // With 3 rows the shelves from 3 on are free.
        Empty.IsVisible = rows.Count == 0;
        for (int shelf = rows.Count; shelf < LostThing.ShelvesCount; shelf++)
        {
            rows.Add(new FreeShelfRow(shelf));
        }

        Transactions.ItemsSource = rows;
        ProposeButton.IsVisible = CareerGates.GetTradesRefusal(current) is null;
    }

    private void OnProposeClick(object? sender, RoutedEventArgs e) => OpenTrades();
}
