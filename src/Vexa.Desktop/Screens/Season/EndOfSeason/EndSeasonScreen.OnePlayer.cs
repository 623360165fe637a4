/*
 * Fills the part of the screen that differs when the career follows a single player.
 * ShowPlayersYear switches between the club's panels and the player's, then fills the latter from
 * the player, his franchise record and the season summary. It reads back texts which UpdateUi has
 * already put into WinsAndLosses and RankingCaption, so it has to run after those are set.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>In one player's career the season is his: the club's figures stand back.</summary>
public sealed partial class EndSeasonScreen
{
    private void ShowPlayersYear(BasketballSeason current, BasketballTeam team, SeasonSummary summary)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        BasketballPlayer? player = Career.Mode.FollowsOnePlayer ? engine.GetPlayerFromTeam(team) : null;
        MyFranchisePlayer? own = player is null ? null : engine.GetPlayer();
        // Both lookups must succeed for the player's panels to appear; if either gives null, the
        // club's panels show instead and nothing more is filled.
        PlayersYear.IsVisible = PlayersFigures.IsVisible = own is not null;
        ClubsYear.IsVisible = ClubsFigures.IsVisible = own is null;
        if (player is null || own is null)
        {
            return;
        }

        PlayersYear.Show(player, own, GetString("label_and_text", team, DescribeClubsYear(summary)), summary.IsChampion);
        // UpdateUi runs on each navigation to the screen, so the old figures go first or they
        // would pile up.
        PlayersFigures.Children.Clear();
        PlayersFigures.Children.AddRange(
        [
            CreateFigure("end_season_earned", Figures.Grouped(own.SeasonEarnings)),
            CreateFigure("end_season_followers", Figures.Large(own.FollowersCount)),
            CreateFigure("my_player_end_score", Figures.Grouped(engine.GetCareerScore(current))),
            CreateFigure("end_season_team_record", WinsAndLosses.Text ?? ""),
        ]);
    }

    /// <summary>What became of a club in the playoffs goes on in the middle of a sentence.</summary>
    private string DescribeClubsYear(SeasonSummary summary)
    {
        // Rankings 2 and 3 get the place followed by how the playoffs ended, the latter with a
        // small first letter after the comma. For others, the champion included, the caption is
        // taken over unchanged.
        if (summary.PlayoffsRanking is not (2 or 3))
        {
            return RankingCaption.Text ?? "";
        }

        string end = GetString(summary.PlayoffsRanking == 2 ? "end_season_finalist" : "end_season_playoffs");
        return $"{Figures.Place(summary.Place)}, {end.LcFirst()}";
    }

    private StackPanel CreateFigure(string key, string figure) => new()
    {
        Children = { new TextBlock { Text = figure, Classes = { "figure" } }, new TextBlock { Text = GetString(key), Classes = { "caption" } } },
    };

    /// <summary>Who has thought about it once more still has his choice.</summary>
    private void OnRetireClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MyPlayerEndScreen>();
}
