/*
 * Lists the finished seasons as HistoryRow items when the screen is opened forward, and leads on
 * to the records, the hall of fame and the next game.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.League;

/// <summary>The league's finished seasons, each with its champion's banner; the latest first.</summary>
public sealed partial class HistoryScreen : AbstractPlayerScreen
{
    public HistoryScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_HISTORY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack || Season is not { } current)
        {
            // On the way back the rows from the first visit are kept.
            return;
        }

        // Reversing puts the latest season on top, which relies on ListFinishedYears giving the
        // oldest first.
        List<HistoryRow> rows = [.. current.ListFinishedYears().Select(year => HistoryRow.Of(year, current)).Reverse()];
        Years.ItemsSource = rows;
        Empty.IsVisible = rows.Count == 0;
    }

    private void OnRecordsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LeagueRecordsScreen>();

    private void OnFameClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HofScreen>();

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.SwitchTo<NextGameScreen>();
}
