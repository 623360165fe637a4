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
                new Border { Classes = { "panel", "flush" }, Child = new CardList { ItemsSource = GetChallenges().Select(challenge => ChallengeRow.Of(challenge, false)).ToList() } },
                new CardList { ItemsSource = SampleSeason.Season.ListTeams.Take(2).Select(GetHallOfFame).ToList() },
            },
        };
    }

    private static IEnumerable<Challenge> GetChallenges() =>
    [
        new() { Title = "Lock them up", Description = "Hold three opponents under 90 points.", ValueToAchieve = 3, Progress = 2, RewardValue = 40 },
        new() { Title = "Home cooking", Description = "Win five home games in a row.", ValueToAchieve = 5, Progress = 5, RewardValue = 120, State = Challenge.ChallengeState.WAITING },
        new() { Title = "Meet your team", Description = "Open a player's card and read his grades.", IsStarter = true, Hint = "The lineup is in the clubhouse.", RewardValue = 20 },
    ];

    private static HofTeamRow GetHallOfFame(BasketballTeam team)
    {
        BasketballPlayer[] players = [.. team.ListPlayers.Take(3)];
        players[0].listTitles.AddRange([6, 6, 6, 15]);
        players[1].listTitles.AddRange([15, 15]);
        return HofTeamRow.Of(team, players);
    }
}
