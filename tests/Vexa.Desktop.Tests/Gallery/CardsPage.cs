/*
 * Fills a CardList with one HofRow for each of the first two teams of the sample season, which
 * Reach has to prepare first.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Rows with buttons of their own.</summary>
public sealed class CardsPage : UserControl
{
    public CardsPage()
    {
        SampleSeason.Reach();
        Content = new CardList { ItemsSource = SampleSeason.Season.ListTeams.Take(2).Select(GetHallOfFame).ToList(), Margin = new(20) };
    }

    private static HofRow GetHallOfFame(BasketballTeam team)
    {
        BasketballPlayer[] players = [.. team.ListPlayers.Take(3)];
        // The titles are added to the season's own players, so they remain there after the page is
        // built.
        players[0].ListTitles.AddRange([6, 6, 6, 15]);
        players[1].ListTitles.AddRange([15, 15]);
        return new HofRow([.. players.Select(player => HofPlayer.Of(player, team))]);
    }
}
