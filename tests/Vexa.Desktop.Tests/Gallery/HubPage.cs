/*
 * Builds the hub from today's game of the coached team: a NextGameCard with three actions, and a
 * NextStepsCard in the row below. The opponent is made a rival before the cards are filled, so
 * they are drawn from a season that already knows the rivalry.
 */
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The hub's card of the day over the next dates of the season.</summary>
public sealed class HubPage : UserControl
{
    public HubPage()
    {
        SampleSeason.Reach();
        BasketballSeason season = SampleSeason.Season;
        BasketballTeam coached = SampleSeason.Coached;
        // Today must be a day on which the coached team plays, or there is no game to show.
        BasketballGameScore game = season.GetCurrentGameDay()!.GetGameScoreByTeamId(coached.Id)!;
        // Picks whichever side is not the coached team. This changes the shared sample team, so
        // pages built later meet the rivalry too.
        coached.CreateNewRival(game.HomeTeamId == coached.Id ? game.VisitorTeamId : game.HomeTeamId);

        NextGameCard nextGame = new() { Margin = new(28, 20) };
        foreach ((string name, MaterialIconKind icon) in new[] { ("Lineup", MaterialIconKind.AccountGroupOutline), ("Matchup", MaterialIconKind.ScaleBalance), ("Training", MaterialIconKind.Dumbbell) })
        {
            Button action = new() { Content = name, Classes = { "over-arena" } };
            Look.SetIcon(action, icon);
            // The buttons carry text and icon but no click handler.
            nextGame.Actions.Add(action);
        }

        // General state comes first, then the details of this match.
        nextGame.UpdateUi(season, hasGameInProgress: false);
        nextGame.UpdateGameDayUi(
            season, coached, season.GetTeamById(game.HomeTeamId)!, season.GetTeamById(game.VisitorTeamId)!, season.GetTeamStatsById(game.HomeTeamId)!, season.GetTeamStatsById(game.VisitorTeamId)!);
        NextStepsCard nextSteps = new() { Margin = new(20) };
        nextSteps.UpdateUi(season);
        Grid.SetRow(nextSteps, 1);
        Content = new Grid { RowDefinitions = new("*,Auto"), MinHeight = 700, MaxWidth = 1100, Children = { nextGame, nextSteps } };
    }
}
