/*
 * Lays out the game's charts in a grid of three columns, fed partly by the sample season and
 * partly by fixed numbers. The constructor picks one played game and its two teams, and the
 * builder methods read them from the fields, so those must be set before the grid is created. Best
 * supplies the leading scorer wherever a chart needs one player of a team.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Shots of a game, and players measured by each other.</summary>
public sealed class ChartsPage : UserControl
{
    private const string Label = "Points a game";

    private readonly BasketballSeason season;
    private readonly BasketballTeam home;
    private readonly BasketballTeam visitor;
    private readonly BasketballGameScore game;

    public ChartsPage()
    {
        SampleSeason.Reach();
        season = SampleSeason.Season;
        // Takes the first game of the day before the current one; that day must exist and have at
        // least one game.
        game = season.GetGameDay(season.CurrentDay - 1)!.ListGameScores[0];
        home = season.GetTeamById(game.HomeTeamId)!;
        visitor = season.GetTeamById(game.VisitorTeamId)!;
        Content = new Grid
        {
            ColumnDefinitions = new("*,*,*"),
            RowDefinitions = new("Auto,Auto,Auto,Auto"),
            ColumnSpacing = 16,
            RowSpacing = 16,
            Margin = new(20),
            Children = { Panel(TeamShots(), 0, 0), Panel(PlayerShots(), 0, 1), Panel(Bars(), 0, 2), Panel(Pie(false), 1, 0), Panel(Pie(true), 1, 1), Panel(Value(), 1, 2), Panel(Progress(), 2, 0, 2), Panel(Form(), 2, 2), Panel(Matchup(), 3, 0, 3) },
        };
    }

    /// <summary>
    /// Wraps a chart in a styled border and places it in the grid; width is the number of columns
    /// it spans.
    /// </summary>
    private static Border Panel(Control content, int row, int column, int width = 1)
    {
        Border panel = new() { Classes = { "panel" }, Child = content };
        Grid.SetRow(panel, row);
        Grid.SetColumn(panel, column);
        Grid.SetColumnSpan(panel, width);
        return panel;
    }

    private CourtShots TeamShots()
    {
        CourtShots shots = new();
        shots.ShowForTeam(home, game);
        return shots;
    }

    private CourtShots PlayerShots()
    {
        CourtShots shots = new();
        // The best scorer may have been traded since.
        BasketballPlayer player = home.ListPlayers.Where(player => game.HomeTeamStats.ContainsKey(player.Id)).MaxBy(player => game.HomeTeamStats[player.Id].PointsMade)!;
        // The player was chosen among those of today's roster who have statistics for this game,
        // so the lookup by id finds an entry. At least one such player must be left, or the choice
        // would be null.
        shots.Show(player, game.HomeTeamStats[player.Id]);
        return shots;
    }

    private PlayerPieChart Pie(bool isDouble)
    {
        PlayerPieChart chart = new() { Height = 340 };
        chart.SetPlayer(season, home, Best(home));
        // The second player is added on top of the first, so one method yields both the single and
        // the compared chart.
        if (isDouble)
        {
            chart.SetSecondPlayer(season, visitor, Best(visitor));
        }

        return chart;
    }

    private GameProgressLineChart Progress()
    {
        GameProgressLineChart chart = new() { Height = 260 };
        chart.SetGame(game.ListGameActions, TeamUiUtils.GetTeamColor(home), TeamUiUtils.GetTeamColor(visitor), false, []);
        return chart;
    }

    /// <summary>
    /// The index serves as x, so the 14 values lie at 0 to 13. The level 27.4 is set by hand and is
    /// not their mean, which is 397 / 14, about 28.4.
    /// </summary>
    private static LineChart Form() => new()
    {
        Height = 260,
        Data = new LineChartData(new ChartLine([.. new[] { 22, 31, 19, 27, 24, 35, 18, 29, 33, 26, 30, 34, 31, 38 }.Select((points, index) => new Avalonia.Point(index, points))])) { Levels = [27.4], MarksLast = true },
    };

    /// <summary>
    /// The x values are the numbers 24 to 28, with one legend entry for each of the five points.
    /// The marker shares x 26 with a point but sits lower, at 4.6 against 5.2.
    /// </summary>
    private static LineChart Value() => new()
    {
        Height = 340,
        Data = new LineChartData(new ChartLine([new(24, 3.1), new(25, 4.4), new(26, 5.2), new(27, 5.9), new(28, 5.6)]) { PastPoints = 2 })
        {
            ShowLabels = true,
            IsFloatData = true,
            Legend = ["24", "25", "26", "27", "28"],
            Marker = new(26, 4.6),
            Moments = [26],
        },
    };

    private StackPanel Bars()
    {
        ChartBarCompare bars = new();
        bars.SetPlayers(Label, home, Best(home), (float)Best(home).GetSeasonPtsPerGame(), visitor, Best(visitor), (float)Best(visitor).GetSeasonPtsPerGame(), 0, 35, value => value.ToSimplePercentageString());
        StackPanel panel = new() { Spacing = 20, Children = { bars } };
        // Spread from near the bottom to near the top of 0 to 100, to show the balance in
        // different positions.
        foreach (double value in new[] { 8, 45, 72, 99 })
        {
            BalanceChart balance = new();
            balance.SetStat(Label, 0, 100, value);
            panel.Children.Add(balance);
        }

        return panel;
    }

    /// <summary>
    /// Each row picks its players by its own measure, points in the first and rebounds in the
    /// second, so the two rows may show different players of the same team.
    /// </summary>
    private StackPanel Matchup() => new()
    {
        Children =
        {
            new TeamMatchupCell { DataContext = TeamMatchupRow.Of(Label, home, visitor, Best, player => player.GetSeasonPtsPerGame(), value => value.ToSimplePercentageString()) },
            new TeamMatchupCell { DataContext = TeamMatchupRow.Of("Rebounds a game", home, visitor, team => team.ListPlayers.MaxBy(player => player.GetSeasonReboundsPerGame())!, player => player.GetSeasonReboundsPerGame(), value => value.ToSimplePercentageString()) },
        },
    };

    /// <summary>
    /// Gives null for an empty roster despite the operator, so a team needs at least one player. On
    /// a tie the first in the list wins, which keeps repeated calls in agreement.
    /// </summary>
    private static BasketballPlayer Best(BasketballTeam team) => team.ListPlayers.MaxBy(player => player.GetSeasonPtsPerGame())!;
}
