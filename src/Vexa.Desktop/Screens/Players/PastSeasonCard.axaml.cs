using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Players;

/// <summary>A past season of a player as the jersey that he wore, with his averages.</summary>
public sealed partial class PastSeasonCard : GameControl
{
    private static readonly Color FadedJersey = Color.Parse("#8A95A3");

    /// <summary>For the designer.</summary>
    public PastSeasonCard() => InitializeComponent();

    /// <param name="team">Nothing when his club of that time doesn't play any more.</param>
    public PastSeasonCard(BasketballPlayer player, BasketPlayerHistory history, int year, BasketballTeam? team)
        : this()
    {
        Year.Text = GetString("history_player_year", year);
        Team.Text = team is null ? GetString("history_team_gone") : GetString("history_player_team", team.NameInTable());
        Games.Text = GetString("player_games_count", history.SeasonGames);
        Games.IsVisible = history.SeasonGames > 0;
        Emblem.Source = team is null ? null : TeamUiUtils.GetTeamLogo(team);
        if (team is null)
        {
            Jersey.DisplayTeamJersey(FadedJersey);
        }
        else
        {
            Jersey.DisplayTeamJersey(team, player);
        }

        string[] columns = GetStringArray("player_season_columns");
        Add(Main, 1, Figures.Average(history.GetPtsPerGame()), "figure");
        Add(Main, 2, Figures.Average(history.GetReboundsPerGame()), "figure");
        Add(Main, 3, Figures.Average(history.GetAssistsPerGame()), "figure");
        Add(Rest, 4, Figures.Average(history.GetStealsPerGame()), "strong");
        Add(Rest, 5, Figures.Average(history.GetBlocksPerGame()), "strong");
        Add(Rest, 6, Figures.ShortRatio(history.GetFieldGoalPercentage()), "strong");
        Add(Rest, 7, Figures.ShortRatio(history.Get3FieldGoalPercentage()), "strong");

        void Add(UniformGrid grid, int column, string value, string look) => grid.Children.Add(new StackPanel
        {
            Children = { new TextBlock { Text = value, Classes = { look } }, new TextBlock { Text = columns[column], Classes = { "caption" } } },
        });
    }
}
