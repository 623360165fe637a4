using Avalonia.Interactivity;
using Span = Vexa.Game.League.LeagueRecords.Span;

namespace Vexa.Desktop.Screens.League;

/// <summary>The best that was ever done in a season, a game and a career.</summary>
public sealed partial class LeagueRecordsScreen : AbstractPlayerScreen
{
    public LeagueRecordsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_LEAGUE_RECORDS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack || season is not { } current)
        {
            return;
        }

        List<LeagueRecords.Record> records = LeagueRecords.List(DataContainer.Instance.GetSeasonHistory<BasketHistory>());
        SeasonRecords.ItemsSource = ListRows(Span.Season);
        GameRecords.ItemsSource = ListRows(Span.Game);
        CareerRecords.ItemsSource = ListRows(Span.Career);
        Records.IsVisible = records.Count > 0;
        Empty.IsVisible = records.Count == 0;

        List<RecordRow> ListRows(Span span) =>
            [.. records.Where(record => record.Span == span).Select(record => RecordRow.Of(record, current, FindCard(current, record.PlayerId) is not null))];
    }

    /// <summary>Where the holder is today. Who has left basketball without honours has no card.</summary>
    private static PlayerDetailsArgs? FindCard(BasketballSeason season, string playerId)
    {
        if (season.GetPlayerTeamById(playerId) is { } team)
        {
            return new PlayerDetailsArgs(team.id, playerId);
        }

        BasketballTeam freeAgents = season.GetFreeAgentsTeam();
        return freeAgents.GetBasketballPlayerById(playerId) is not null
            ? new PlayerDetailsArgs(freeAgents.id, playerId, isFreeAgents: true)
            : season.mapHallOfFame.FirstOrDefault(entry => entry.Value.Exists(player => player.id == playerId)).Key is { } teamId
            ? new PlayerDetailsArgs(teamId, playerId, isHof: true)
            : null;
    }

    private void OnRowOpened(object? sender, RowOpenedEventArgs e)
    {
        if (season is { } current && FindCard(current, ((RecordRow)e.Item).PlayerId) is { } card)
        {
            NavigateToScreen("PlayerDetailsScreen", card);
        }
    }

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => ScreenManager.SwitchTo("NextGameScreen");
}
