/*
 * Presents one player's regular season: points per game large, further figures beside them, and
 * his titles as chips. Show does all the filling and can be called again, because it empties both
 * lists before adding to them.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The season of the one player whose career is lived: his averages, and what he has won.</summary>
public sealed partial class PlayersYear : GameControl
{
    /// <summary>
    /// Limits the player's own awards; the chip for the championship comes on top of it, which
    /// makes seven at most.
    /// </summary>
    private const int MostTitles = 6;

    public PlayersYear() => InitializeComponent();

    /// <param name="place">Where his club ended up.</param>
    public void Show(BasketballPlayer player, MyFranchisePlayer own, string place, bool isChampion)
    {
        Club.Text = place;
        PlayerName.Text = player.Name;
        BasketPlayerHistory season = player.GetRegularSeason();
        Points.Text = Figures.Average(season.GetPtsPerGame());
        PointsCaption.Text = GetString("end_season_points");
        Averages.Children.Clear();
        AddFigure("end_season_rebounds", Figures.Average(season.GetReboundsPerGame()));
        AddFigure("end_season_assists", Figures.Average(season.GetAssistsPerGame()));
        AddFigure("end_season_games", Figures.Whole(season.SeasonGames));
        Titles.Children.Clear();
        if (isChampion)
        {
            Titles.Children.Add(new AwardChipCell { Award = GetString("end_season_champion") });
        }

        // Takes the end of the list and turns it round, so the last entry comes first. Of eight
        // awards the eighth to the third are shown, and the first two are dropped.
        Titles.Children.AddRange(PlayerTitles.ListAwards(player, own.ListSeasonTitles(player)).TakeLast(MostTitles).Reverse().Select(title => new AwardChipCell { Award = title.Text }));
    }

    private void AddFigure(string key, string figure) => Averages.Children.Add(new StackPanel
    {
        Children = { new TextBlock { Text = figure, Classes = { "figure" } }, new TextBlock { Text = GetString(key), Classes = { "caption", "second" } } },
    });
}
