/*
 * Fills the calendar of the coach's team when the screen is entered going forward. The team's
 * colours are put on first, then the entries are read behind the busy overlay, and Show splits
 * them into game fields and special dates for the Board. The Board hands a chosen entry back
 * through its Opened event, and an entry that has both a day and a game leads on to the score.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>Every game of the coach's team, from opening day to the playoffs. Those already played open their score.</summary>
public sealed partial class CoachScheduleScreen : AbstractPlayerScreen
{
    private const double TokenSize = 30;

    public CoachScheduleScreen()
    {
        InitializeComponent();
        Board.Opened += OnGameOpened;
    }

    /// <summary>
    /// As async void it can't be awaited: the caller goes on at the first await, while the entries
    /// are still being read.
    /// </summary>
    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back from a score keeps the board as it was built, so the day files aren't read
        // again. Without a season or a team nothing is filled in.
        if (!fromBack && Season is { } current && CoachTeam is { } team)
        {
            Color color = TeamUiUtils.GetTeamColor(team);
            Club.Text = team.ToString();
            Table.Background = new ImmutableSolidColorBrush(ScheduleField.Shade(color, 0.8));
            HomeSample.Background = new ImmutableSolidColorBrush(ScheduleField.Shade(color, 0.36));
            // Every day is a file of its own.
            List<CoachSchedule.Entry> entries = await BusyOverlay.Instance.Read(GetString("schedule_loading"), () => CoachSchedule.List(current, team.Id));
            // The season and team caught before the wait are used here, not read again, so that
            // they match the entries that were listed from them.
            Show(current, team, entries);
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SCHEDULE_COACH";

    private void Show(BasketballSeason current, BasketballTeam team, List<CoachSchedule.Entry> entries)
    {
        // Entries without an occasion are dropped here, and MakeMiddle relies on that when it
        // takes What.Value.
        List<CoachSchedule.Entry> dates = entries.FindAll(entry => entry.What is not (null or CoachSchedule.Occasion.Today or CoachSchedule.Occasion.EndOfSeason));
        // The opponent is whichever side isn't the coach's team: for team 5, a game with home 5
        // and visitor 9 gives 9. A game whose opponent the season doesn't know is left out. The
        // query runs only when it is enumerated, and each run would make new fields.
        IEnumerable<ScheduleField> games =
            from entry in entries
            where entry.Game is not null
            let opponent = current.GetTeamById(entry.Game!.HomeTeamId == team.Id ? entry.Game.VisitorTeamId : entry.Game.HomeTeamId)
            where opponent is not null
            select new ScheduleField(current, entry, team, opponent);
        // The figure is the followed player if that mode is on and the team has him, otherwise the
        // coach.
        Person walker = Career.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) is { } player ? Avatar.Of(player) : Person.CoachOf(team);
        Board.Show(games, dates, team, walker, current.IsPreseason ? null : MakeMiddle(dates));
    }

    /// <summary>The dates that everybody waits for, and where it all leads.</summary>
    private Grid MakeMiddle(List<CoachSchedule.Entry> dates)
    {
        // The first child is the heading, so the list is never empty itself; whether it shows is
        // decided below by the number of dates.
        StackPanel list = new() { Margin = new Thickness(18, 14, 0, 0), Children = { new TextBlock { Text = GetString("schedule_dates"), Classes = { "panel-title" } } } };
        foreach (CoachSchedule.Entry date in dates)
        {
            list.Children.Add(new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
                ColumnSpacing = 12,
                Margin = new Thickness(0, 12, 0, 0),
                Children =
                {
                    ScheduleBoard.MakeToken(date.What!.Value, TokenSize),
                    At(1, new TextBlock { Text = GetTitle(date.What.Value), FontSize = 15, FontWeight = FontWeight.SemiBold, TextWrapping = TextWrapping.Wrap }),
                    At(2, new TextBlock { Text = GetString("schedule_after_day", date.Day), Opacity = 0.75 }),
                },
            });
        }

        Viewbox place = new() { StretchDirection = StretchDirection.DownOnly, VerticalAlignment = VerticalAlignment.Top, HorizontalAlignment = HorizontalAlignment.Left, Child = list };
        // A Viewbox measures its child without a limit, so the titles wrap only because the width
        // is fixed here. A list that is too tall is then shrunk as a whole, and a short one isn't
        // enlarged.
        list.Width = 292;
        list.IsVisible = dates.Count > 0;
        SceneView cup = new() { Scene = "title.cup", Margin = new Thickness(8, 10, 0, 10) };
        // The list gets 11 parts of 20 and the cup 9. Hiding the list leaves the cup in its own
        // column.
        return new Grid { ColumnDefinitions = new ColumnDefinitions("11*,9*"), Children = { place, At(1, cup) } };

        // Returns the control it was given, so it can stand inside a Children initializer. Text is
        // centred in its row, while other controls keep their own alignment.
        static Control At(int column, Control control)
        {
            control.VerticalAlignment = control is TextBlock ? VerticalAlignment.Center : control.VerticalAlignment;
            Grid.SetColumn(control, column);
            return control;
        }
    }

    /// <summary>
    /// The last arm takes every occasion not named above it, so a new one would carry the title of
    /// the awards until it gets an arm.
    /// </summary>
    private string GetTitle(CoachSchedule.Occasion what) => what switch
    {
        CoachSchedule.Occasion.DraftOpening => GetString("draft_reveal_day"),
        CoachSchedule.Occasion.LegendsContest => GetString("next_step_all_star"),
        CoachSchedule.Occasion.TradeDeadline => GetString("trade_deadline"),
        CoachSchedule.Occasion.Draft => GetString("draft_title"),
        CoachSchedule.Occasion.DraftProjection => GetString("next_step_college_pre_draft"),
        _ => GetString(Career.Mode.IsCollege ? "next_step_college_awards" : "season_mvp_election"),
    };

    /// <summary>
    /// An entry that lacks its day or its game is ignored, since the score needs the ids of both.
    /// </summary>
    private void OnGameOpened(CoachSchedule.Entry entry)
    {
        if (entry is { GameDay: { } day, Game: { } game })
        {
            NavigateToScreen<GameScoreScreen>(new GameScoreArgs(day.Id, game.Id));
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
