using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>Every game of the coach's team, from opening day to the playoffs. Those already played open their score.</summary>
public sealed partial class CoachScheduleScreen : AbstractPlayerScreen, IRehearsed
{
    public CoachScheduleScreen() => InitializeComponent();

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && season is { } current && coachTeam is { } team)
        {
            Subtitle = team.ToString();
            // Every day is a file of its own.
            List<CoachSchedule.Entry> entries = await BusyOverlay.Instance.Read(GetString("schedule_loading"), () => CoachSchedule.List(current, team.id));
            ShowRows(entries.ConvertAll(entry => MakeRow(current, entry)));
        }
    }

    public void Rehearse(BasketballSeason season) =>
        ShowRows([new ScheduleDateRow("", true), .. season.ListTeams.Select(team => ScoreboardRow.Of(null, team, season.ListTeams[0]))]);

    public override string GetScreenNameForAnalytics() => "SCREEN_SCHEDULE_COACH";

    private void ShowRows(List<ListRow> rows)
    {
        Games.ItemsSource = rows;
        if (rows.Find(row => row is ScheduleDateRow { IsToday: true }) is { } today)
        {
            Dispatcher.UIThread.Post(() => Games.ScrollIntoView(rows[^1]), DispatcherPriority.Loaded);
            Dispatcher.UIThread.Post(() => Games.ScrollIntoView(today), DispatcherPriority.Background);
        }
    }

    private ListRow MakeRow(BasketballSeason current, CoachSchedule.Entry entry)
    {
        if (entry is not { GameDay: { } gameDay, Game: { } game }
            || current.GetTeamById(game.homeTeamId) is not { } home
            || current.GetTeamById(game.visitorTeamId) is not { } visitor)
        {
            return new ScheduleDateRow(GetTitle(entry), entry.What == CoachSchedule.Occasion.Today);
        }

        return ScoreboardRow.Of(null, home, visitor) with
        {
            Note = GetString("schedule_day", entry.Day + 1),
            PlayedGame = entry.Day < current.currentDay ? new GameScoreArgs(gameDay.id, game.id) : null,
        };
    }

    private string GetTitle(CoachSchedule.Entry entry) => entry.What switch
    {
        CoachSchedule.Occasion.Today => GetString("next_step_current_day", entry.Day + 1),
        CoachSchedule.Occasion.DraftOpening => GetString("draft_reveal_day"),
        CoachSchedule.Occasion.LegendsContest => GetString(Career.Mode.Word("next_step_all_star")),
        CoachSchedule.Occasion.TradeDeadline => GetString("trade_deadline"),
        CoachSchedule.Occasion.Draft => GetString("draft_title"),
        CoachSchedule.Occasion.MvpElection => GetString("season_mvp_election"),
        _ => GetString("end_of_season"),
    };

    private void OnRowOpened(object? sender, RowOpenedEventArgs e)
    {
        if (e.Item is ScoreboardRow { PlayedGame: { } score })
        {
            NavigateToScreen("GameScoreScreen", score);
        }
    }
}
