/*
 * Works out the records from the finished seasons once per forward visit and deals them out to
 * three lists by their span. FindCard decides both whether a record is shown as having a card and,
 * on a click, where that card is. Without any record, empty frames and a notice take the place of
 * the lists.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Span = Vexa.Game.League.LeagueRecords.Span;

namespace Vexa.Desktop.Screens.League;

/// <summary>The best that was ever done: gold discs for careers, albums for seasons, singles for games.</summary>
public sealed partial class LeagueRecordsScreen : AbstractPlayerScreen
{
    private const int Frames = 8;

    public LeagueRecordsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_LEAGUE_RECORDS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack || Season is not { } current)
        {
            return;
        }

        List<LeagueRecords.Record> records = LeagueRecords.List(current.ListFinishedYears());
        SeasonRecords.ItemsSource = Find(Span.Season);
        GameRecords.ItemsSource = Find(Span.Game);
        CareerRecords.ItemsSource = Find(Span.Career);
        Empty.IsVisible = records.Count == 0;
        if (records.Count == 0)
        {
            EmptyFrames.Children.AddRange(Enumerable.Range(0, Frames).Select(_ => new SceneView { Scene = "records.frame", Classes = { "gold" } }));
        }

        // Reads records and current from the method around it, so it can only be used once both
        // are set. HasCard is true exactly when FindCard finds the holder.
        List<HeldRecord> Find(Span span) =>
            [.. records.Where(record => record.Span == span).Select(record => HeldRecord.Of(record, current, FindCard(current, record.PlayerId) is not null))];
    }

    /// <summary>Where the holder is today. Who has left basketball without honours has no card.</summary>
    private static PlayerDetailsArgs? FindCard(BasketballSeason season, string playerId)
    {
        // The places are tried in turn: the teams, then the free agents, then the hall of fame.
        // The first hit wins and sets the flag with which the card is opened.
        if (season.GetPlayerTeamById(playerId) is { } team)
        {
            return new PlayerDetailsArgs(team.Id, playerId);
        }

        BasketballTeam freeAgents = season.GetFreeAgentsTeam();
        return freeAgents.GetBasketballPlayerById(playerId) is not null
            ? new PlayerDetailsArgs(freeAgents.Id, playerId, isFreeAgents: true)
            : season.MapHallOfFame.FirstOrDefault(entry => entry.Value.Exists(player => player.Id == playerId)).Key is { } teamId
            ? new PlayerDetailsArgs(teamId, playerId, isHof: true)
            : null;
    }

    private void OnRecordClick(object? sender, RoutedEventArgs e)
    {
        // The card is looked up again from the season as it is now. A holder without one makes the
        // click do nothing.
        if (Season is { } current && (sender as Control)?.DataContext is HeldRecord record && FindCard(current, record.PlayerId) is { } card)
        {
            NavigateToScreen<PlayerDetailsScreen>(card);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.SwitchTo<NextGameScreen>();
}
