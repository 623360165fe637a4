/*
 * Shows a player's averages, his recent scoring and a table of his seasons. Show comes first and
 * sets up everything that needs no loading; ShowForm and ShowSeasons are called later, when the
 * stored games and seasons have arrived, and overwrite what Show left for them. The place decides
 * whether the figures are those of this season or of the whole career. The panel keeps no player
 * of its own, so the calls must be given the same one.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>A player in figures: his season, his form, and the seasons before. A free agent shows his career.</summary>
public sealed partial class PlayerSeasonPanel : GameControl
{
    // In a narrower table a club is told by its emblem alone.
    private const double LeastWidthWithNames = 510;

    public PlayerSeasonPanel()
    {
        InitializeComponent();
        SeasonsTable.SizeChanged += (_, e) => Look.SetIsCompact(SeasonsTable, e.NewSize.Width < LeastWidthWithNames);
        // The event is read at the click, so a handler added after construction is heard too, and
        // without one nothing happens.
        AdvancedButton.Click += (_, _) => AdvancedAsked?.Invoke();
    }

    /// <summary>The coach wants to see the finer figures.</summary>
    public event Action? AdvancedAsked;

    public void Show(BasketballPlayer player, BasketballTeam team, PlayerPlace place)
    {
        // A free agent has no season, only a past. So has whoever has retired.
        bool isPast = place is PlayerPlace.FreeAgents or PlayerPlace.HallOfFame;
        SeasonTitle.Text = GetString(isPast ? "player_career" : "player_this_season");
        BasketPlayerHistory season = player.GetRegularSeason();
        GamesLine.Text = GetString("player_games_count", isPast ? player.PlayedGames.TruncateToInt() : season.SeasonGames);
        (string Key, string Value, string? Hint)[] figures =
        [
            ("player_card_points", Figures.Average(isPast ? player.GetCareerPtsPerGame() : season.GetPtsPerGame()), null),
            ("player_card_rebounds", Figures.Average(isPast ? player.GetCareerReboundsPerGame() : season.GetReboundsPerGame()), null),
            ("player_card_assists", Figures.Average(isPast ? player.GetAssistsPerGame() : season.GetAssistsPerGame()), null),
            ("player_steals", Figures.Average(isPast ? player.GetStealsPerGame() : season.GetStealsPerGame()), null),
            ("player_card_twos", Figures.ShortRatio(isPast ? player.GetCareerFieldGoalPercentage() : season.GetTwoPointPercentage()),
                isPast ? null : GetString("player_fg_season_details", season.SeasonFieldGoalsMade, season.SeasonFieldGoalsAttempts)),
            ("player_card_threes", Figures.ShortRatio(isPast ? player.GetCareer3FieldGoalPercentage() : season.Get3FieldGoalPercentage()),
                isPast ? null : GetString("player_3fg_season_details", season.Season3FieldGoalsMade, season.Season3FieldGoalsAttempts)),
        ];
        // Career figures are shown even at zero games; those of a season need at least one, so
        // that no row of empty averages appears.
        SeasonFigures.IsVisible = isPast || season.SeasonGames > 0;
        NoForm.IsVisible = !SeasonFigures.IsVisible;
        // Set even while the line is hidden, because ShowForm may reveal it later without touching
        // the text.
        NoForm.Text = GetString(place == PlayerPlace.HallOfFame ? "player_no_more_games" : isPast ? "player_no_club" : "player_no_games");
        SeasonFigures.Children.Clear();
        SeasonFigures.Children.AddRange(figures.Select(figure =>
        {
            // The transparent background makes the whole block answer to the pointer, not just its
            // letters, so the hint appears anywhere over it.
            StackPanel shown = new()
            {
                Background = Brushes.Transparent,
                Children =
                {
                    new TextBlock { Text = figure.Value, Classes = { "figure" } },
                    new TextBlock { Text = GetString(figure.Key), Classes = { "caption" } },
                },
            };
            ToolTip.SetTip(shown, figure.Hint);
            return shown;
        }));
        SeasonColumns.Children.Clear();
        // Widths come from the same PlayerSeasonRow that describes the rows, by column index, so
        // the translated titles must keep the order of the columns.
        SeasonColumns.Children.AddRange(GetStringArray("player_season_columns").Select((title, column) => new TextBlock { Text = title, Width = PlayerSeasonRow.GetWidth(column), Classes = { "head", "number" } }));
        // Shows the rows known already and drops those of a player shown before, until the past is
        // loaded.
        ShowSeasons(player, team, place, []);
    }

    /// <summary>How many points he made lately. One game is no form.</summary>
    public void ShowForm(List<BasketGameStats> games)
    {
        // Two games are the least that make a line; with none or one, the text set in Show stands
        // here instead.
        FormPanel.IsVisible = games.Count > 1;
        NoForm.IsVisible = !FormPanel.IsVisible;
        FormTitle.Text = GetString("player_form", games.Count);
        // Without games the chart gets null, since Average throws on an empty list. The points are
        // spaced by their place in the list, and the level line is the mean: 10, 20 and 30 points
        // put it at 20.
        Form.Data = games.Count == 0
            ? null
            : new LineChartData(new ChartLine([.. games.Select((game, index) => new Point(index, game.PointsMade))])) { Levels = [games.Average(game => game.PointsMade)], MarksLast = true };
    }

    /// <summary>This season, those before it, and all together.</summary>
    public void ShowSeasons(BasketballPlayer player, BasketballTeam team, PlayerPlace place, IEnumerable<PlayerSeasonRow> past)
    {
        List<PlayerSeasonRow> rows = [];
        // The current season gets a row once he has played in it, and never for a free agent or a
        // retired player.
        if (place is not (PlayerPlace.HallOfFame or PlayerPlace.FreeAgents) && player.GetRegularSeason().SeasonGames > 0)
        {
            rows.Add(PlayerSeasonRow.OfSeason(player, team));
        }

        rows.AddRange(past);
        // A rookie gets no career row. Another player with games this season and three past
        // seasons gets 1 + 3 + 1 = 5 rows; a rookie with neither gets none, and the table is
        // hidden.
        if (player.PlayerLevel != SportsPlayer.PlayerLevelRookie)
        {
            rows.Add(PlayerSeasonRow.OfCareer(player));
        }

        SeasonsTable.IsVisible = rows.Count > 0;
        Seasons.ItemsSource = rows;
    }
}
