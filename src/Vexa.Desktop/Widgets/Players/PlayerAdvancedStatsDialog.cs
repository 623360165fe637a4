using System.Globalization;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>The finer figures of a player's season.</summary>
public sealed class PlayerAdvancedStatsDialog : GameBottomSheet
{
    public PlayerAdvancedStatsDialog(BasketballSeason season, BasketballPlayer player, bool isHofer)
    {
        Title = GetString("player_advanced_title", player.name);
        Avalonia.Controls.Primitives.UniformGrid rows = new() { Columns = 2, ColumnSpacing = 40 };
        Content = new ScrollViewer { Content = rows };
        if (isHofer)
        {
            Add("player_details_rings", Whole(player.CupTitles));
        }

        if (player.Height > 0)
        {
            Add("player_details_advanced_height", NumberExtensions.FromMetricToImperial(player.Height));
        }

        if (season.IsCollegeMode())
        {
            Add("draft_potential", Whole(player.potential));
        }

        Add("player_details_advanced_war", Average(player.GetSeasonWar(season.currentDay)));
        Add("player_details_advanced_projected_war", Average(player.GetProjectedWar()));
        Add("player_details_advanced_efg", Figures.Ratio(player.GetSeasonEffectiveFieldGoalPercentage()));
        Add("player_details_advanced_free_throws", Figures.Ratio(player.GetSeasonFreeThrowPercentage()));
        Add("player_details_advanced_offensive_rebounds", Average(player.GetSeasonOffensiveReboundsPerGame()));
        Add("player_details_advanced_defensive_rebounds", Average(player.GetSeasonDefensiveReboundsPerGame()));
        Add("player_details_advanced_field_goals", $"{player.SeasonFieldGoalsMade}/{player.SeasonFieldGoalsAttempts}");
        Add("player_details_advanced_threes", $"{player.Season3FieldGoalsMade}/{player.Season3FieldGoalsAttempts}");
        Add("player_details_advanced_triple_doubles", Whole(player.SeasonTripleDoubles));
        Add("player_details_advanced_turnovers", Whole(player.SeasonTurnovers));
        Add("player_details_advanced_xppg", Average(player.GetSeasonXPpg()));
        Add("player_details_advanced_ppga", Average(player.GetOpponentPpg()));
        Add("player_details_advanced_fga", $"{(player.GetFgpAgainst() * 100).TruncateToInt()}%");
        Add("team_rankings_off_rating", Average(player.GetPointsPerPossession()));

        void Add(string key, string value) => rows.Children.Add(new FactLine(GetString(key), value));
    }

    private static string Whole(int value) => value.ToString(CultureInfo.CurrentCulture);

    private static string Average(double value) => (Math.Round(value, 1) + 0.0).ToString("0.0", CultureInfo.CurrentCulture);
}
