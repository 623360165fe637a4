using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.League;

/// <summary>The hall of fame: a wall of portraits for each club.</summary>
public sealed partial class HofScreen : AbstractPlayerScreen
{
    public HofScreen()
    {
        InitializeComponent();
        AddHandler(RowList.RowOpenedEvent, (_, e) => OnPlayerOpened((HofPlayer)e.Item));
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_HOF";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack || Season is not { } current)
        {
            return;
        }

        List<HofTeamRow> rows = HofTeamRow.Hang(HallOfFame.List(current, CoachTeam).Select(entry => HofTeam.Of(entry.Team, entry.Players)));
        Teams.ItemsSource = rows;
        Teams.IsVisible = Floor.IsVisible = rows.Count > 0;
        Empty.IsVisible = rows.Count == 0;
        if (CoachTeam is { } team)
        {
            HallOfFame.CompleteRetiredPlayers(current, team);
        }
    }

    private void OnPlayerOpened(HofPlayer player) => NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(player.TeamId, player.Id, isHof: true));

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnHistoryClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HistoryScreen>();

    private void OnRecordsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LeagueRecordsScreen>();

    private void OnLegendsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<LegendsCollectionScreen>();

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.SwitchTo<NextGameScreen>();
}
