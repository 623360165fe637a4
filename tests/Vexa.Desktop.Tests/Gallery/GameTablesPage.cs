/*
 * Fills a GameTables view with the coached team's match of the previous day, once
 * SampleSeason.Reach has prepared the season.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The other tab of the page after a match.</summary>
public sealed class GameTablesPage : UserControl
{
    public GameTablesPage()
    {
        SampleSeason.Reach();
        BasketballSeason season = SampleSeason.Season;
        // The team must have played on the day before CurrentDay; on a day without its game the
        // lookup has nothing to give and the page fails.
        BasketballGameScore score = season.GetGameDay(season.CurrentDay - 1)!.GetGameScoreByTeamId(SampleSeason.Coached.Id)!;
        GameTables tables = new();
        tables.Show(new PlayedGame(score, season.GetTeamById(score.HomeTeamId)!, season.GetTeamById(score.VisitorTeamId)!, PlayedGame.Stage.League, SampleSeason.Coached), season, "Day 44");
        (Height, Content) = (808, tables);
    }
}
