using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Rows with buttons of their own.</summary>
public sealed class CardsPage : UserControl
{
    public CardsPage()
    {
        SampleSeason.Reach();
        Content = new UniformGrid
        {
            Columns = 2,
            ColumnSpacing = 16,
            Margin = new(20),
            Children =
            {
                new CardList { ItemsSource = SampleSeason.Season.ListTeams.Take(2).Select(GetHallOfFame).ToList() },
            },
        };
    }

    private static HofTeamRow GetHallOfFame(BasketballTeam team)
    {
        BasketballPlayer[] players = [.. team.ListPlayers.Take(3)];
        players[0].ListTitles.AddRange([6, 6, 6, 15]);
        players[1].ListTitles.AddRange([15, 15]);
        return new HofTeamRow([HofTeam.Of(team, players)]);
    }
}
