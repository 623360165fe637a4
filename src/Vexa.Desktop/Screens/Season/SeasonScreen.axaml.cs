/*
 * Fills the season's tabs and toolbar and leads from them to other screens. OnNavigateTo calls
 * UpdateUi, which refreshes the toolbar, then the tables, and last the playoffs, whose bracket is
 * read asynchronously. The views in the tabs don't navigate to teams or games themselves: they
 * raise events that the constructor ties to handlers here. The developer menu calls UpdateUi again
 * when the career changes.
 */
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Where the league stands: the playoffs, the tables, the last day's results, the statistics.</summary>
public sealed partial class SeasonScreen : AbstractPlayerScreen
{
    public SeasonScreen()
    {
        InitializeComponent();
        if (!DevMenuPopup.IsAllowed)
        {
            Actions.Remove(DeveloperButton);
        }

        // The statistics tab opens a player's card through this reference and does nothing on a
        // click while it is null.
        SeasonStats.SeasonScreen = this;
        Standings.TeamOpened += OnTeamClick;
        Scoreboard.GameOpened += OnGameScoreClick;
        Playoffs.GameOpened += OnGameScoreClick;
        // Left to itself, the row of tabs would lead whoever walks back from a page into that page again.
        Tabs.GotFocus += (_, _) => KeyboardNavigation.SetTabOnceActiveElement(Tabs, Tabs.SelectedItem as TabItem);
    }

    /// <summary>He speaks of the standings.</summary>
    public override bool HasAdvice => Tabs.SelectedItem == StandingsTab;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && GetScenario() is null)
        {
            Actions.Remove(ScenarioButton);
        }

        // This must come before the choice of tab, which reads PlayoffsTab.IsVisible. UpdateUi
        // returns here at its first await at the latest, and by then the visibility is set.
        UpdateUi();
        if (!fromBack)
        {
            // Only a fresh visit picks a tab; whoever comes back finds the one he left.
            Tabs.SelectedItem = PlayoffsTab.IsVisible ? PlayoffsTab : StandingsTab;
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SEASON";

    /// <summary>
    /// Being async void, it can't be awaited: callers go on while the bracket may still be loading.
    /// Whatever they rely on has to be set before the await.
    /// </summary>
    private async void UpdateUi()
    {
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        UpdateToolbarUI(current);
        ShowTables(current, team);
        // Both flags are tested, so the tab stays hidden in the offseason even if IsInPlayoffs is
        // still true.
        PlayoffsTab.IsVisible = current is { IsInPlayoffs: true, IsOffseason: false };
        if (PlayoffsTab.IsVisible)
        {
            // Left to the end so that the toolbar and the other tabs are filled before the wait
            // begins.
            await Playoffs.UpdateUi(current, team);
        }
    }

    private void ShowTables(BasketballSeason current, BasketballTeam team)
    {
        Standings.UpdateUi(current, team);
        Scoreboard.ShowLastDay(current, team.Id);
        SeasonStats.UpdateUi(current, team);
    }

    private void UpdateToolbarUI(BasketballSeason current)
    {
        TransactionsButton.Content = GetString("transactions_title");
        // The first arm that fits wins, so the offseason goes before the playoffs and both before
        // the preseason. The last arm counts from 1: CurrentDay 0 reads as day 1.
        Subtitle = current switch
        {
            { IsOffseason: true } => GetString("offseason"),
            { IsInPlayoffs: true } => GetString("playoffs_title"),
            { IsPreseason: true } => GetString("preseason_title"),
            _ => GetString("season_standings_gameday_label", current.CurrentDay + 1, current.DaysInSeason),
        };
        ScenarioButton.IsVisible = GetScenario() is not null;
        ScenarioButton.Content = GetScenario()?.Name;
        ScheduleButton.IsVisible = current is { IsPreseason: false, IsOffseason: false };
    }

    private void OnTransactionsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TransactionsScreen>();

    private void OnHistoryClick(object? sender, RoutedEventArgs e) => NavigateToScreen<HistoryScreen>();

    private static Scenario? GetScenario() => DataContainer.Instance.ScenarioMetadatas.GetScenarioById(Season?.GetSeasonConfig().ScenarioId);

    private void OnTeamClick(string teamId) => NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = teamId });

    /// <summary>
    /// Serves both the scoreboard and the playoffs, since both hand over the same GameScoreArgs.
    /// </summary>
    private void OnGameScoreClick(GameScoreArgs game) => NavigateToScreen<GameScoreScreen>(game);

    private void OnScheduleClick(object? sender, RoutedEventArgs e) => NavigateToScreen<ScheduleScreen>();

    /// <summary>What the career is about, and how long there is to do it.</summary>
    private void OnScenarioClick(object? sender, RoutedEventArgs e)
    {
        if (GetScenario() is { } scenario)
        {
            ScenarioDetailsPopup details = new(scenario);
            details.AddButton(GetString("close"));
            details.Show();
        }
    }

    private void OnDeveloperClick(object? sender, RoutedEventArgs e)
    {
        DevMenuPopup menu = new();
        // The whole screen is filled anew, as a changed career may touch the tables, the toolbar
        // and the playoffs tab alike.
        menu.CareerChanged += UpdateUi;
        menu.Show();
    }
}
