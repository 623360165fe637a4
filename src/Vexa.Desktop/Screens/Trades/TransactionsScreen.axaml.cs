using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>Whom the coach's club has traded, drafted and signed this season, and what the press said.</summary>
public sealed partial class TransactionsScreen : AbstractPlayerScreen
{
    private string? latest;

    public TransactionsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_TRANSACTIONS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        List<TransactionHistory> history = DataContainer.Instance.GetTradeHistory();
        if (season is not { } current || (fromBack && latest == history.LastOrDefault()?.Id))
        {
            return;
        }

        latest = history.LastOrDefault()?.Id;
        List<TransactionRow> rows = [];
        foreach (TransactionHistory transaction in Enumerable.Reverse(history))
        {
            if (current.GetTeamById(transaction.FirstTeamId) is { } firstTeam)
            {
                rows.Add(TransactionRow.Of(transaction, firstTeam, current.GetTeamById(transaction.SecondTeamId), current));
            }
        }

        Transactions.ItemsSource = rows;
        ListPanel.IsVisible = rows.Count > 0;
        Empty.IsVisible = rows.Count == 0;
        ProposeButton.IsVisible = CareerGates.GetTradesRefusal(current) is null;
    }

    private void OnProposeClick(object? sender, RoutedEventArgs e) => OpenTrades();
}
