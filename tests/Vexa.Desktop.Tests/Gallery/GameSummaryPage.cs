/*
 * Shows one game of the previous day twice, in a card told that it is finished and in one told
 * that it is running. A third column compares the default box score header with one whose columns
 * were chosen by a profile. Everything is built once in the constructor, after SampleSeason.Reach
 * has prepared the season.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>A finished game, and the same card while a game runs.</summary>
public sealed class GameSummaryPage : UserControl
{
    public GameSummaryPage()
    {
        SampleSeason.Reach();
        BasketballSeason season = SampleSeason.Season;
        // Needs a season at least one day old with a game on that day, as both the day and its
        // first game are taken unchecked.
        BasketballGameScore game = season.GetGameDay(season.CurrentDay - 1)!.ListGameScores[0];
        GameSummaryCard finished = new();
        GameSummaryCard running = new();
        finished.Show(game, season.GetTeamById(game.HomeTeamId)!, season.GetTeamById(game.VisitorTeamId)!, true);
        // Same game and teams as above; the last argument alone makes the difference.
        running.Show(game, season.GetTeamById(game.HomeTeamId)!, season.GetTeamById(game.VisitorTeamId)!, false);
        Border second = new() { Classes = { "panel", "flush" }, Child = running };
        BoxscoreHeader header = new();
        // Changes columns 1 and 4, so a header that ignores the profile would look like the plain
        // one above it.
        header.UpdateUi(new GlobalPlayerProfile { BoxscoreColumn1 = GlobalPlayerProfile.BoxscoreStat.FG3P, BoxscoreColumn4 = GlobalPlayerProfile.BoxscoreStat.GAMESCORE });
        Border third = new() { Classes = { "panel" }, Child = new StackPanel { Children = { new BoxscoreHeader(), header } } };
        // The first panel needs no such call, since a Grid puts children in column 0 by default.
        Grid.SetColumn(second, 1);
        Grid.SetColumn(third, 2);
        Content = new Grid
        {
            ColumnDefinitions = new("*,372,372"),
            ColumnSpacing = 16,
            Margin = new(20),
            Children = { new Border { Classes = { "panel", "flush" }, Child = finished }, second, third },
        };
    }
}
