/*
 * Builds its whole content in the constructor: one FactLine after another goes into a grid of two
 * columns inside a scroll viewer. Some rows depend on the player or on the mode of the season, the
 * rest are there for everyone. The local Add looks up the label, and WithCareer sets a season's
 * figure beside that of the career.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>The finer figures of a player's season.</summary>
public sealed class PlayerAdvancedStatsDialog : GameBottomSheet
{
    public PlayerAdvancedStatsDialog(BasketballSeason season, BasketballPlayer player, bool isHofer)
    {
        Title = GetString("player_advanced_title", player.Name);
        // The grid fills row by row, so the order of the Add calls is the order on screen, and a
        // row left out moves all later ones up by one place.
        Avalonia.Controls.Primitives.UniformGrid rows = new() { Columns = 2, ColumnSpacing = 40 };
        Content = new ScrollViewer { Content = rows };
        if (isHofer)
        {
            Add("player_details_rings", Figures.Whole(SeasonTitles.CountRings(player)));
        }

        // The pattern fails on null as well as on zero, so a player without a measured height gets
        // no row. The height is shown as it is and converted to imperial.
        if (player.GetMeasuredHeight() is > 0 and float height)
        {
            Add("player_details_advanced_height", GetString("player_height", height, NumberExtensions.FromMetricToImperial(height)));
        }

        if (season.Mode.IsCollege)
        {
            Add("draft_potential", Figures.Potential(player));
        }

        Add("player_details_advanced_war", Figures.Average(player.GetSeasonWar()));
        // A projection needs a known outlook; for a hofer the outlook isn't even built.
        if (!isHofer && new CareerOutlook(player).IsKnown)
        {
            // The projected figure is scaled by the season before it is formatted, unlike the
            // season's own figure above.
            Add("player_details_advanced_projected_war", Figures.Average(season.ScaleToSeason(player.GetProjectedWar())));
        }

        // The season's counts and percentages below come from this line, the career figures from
        // the player himself.
        BasketPlayerHistory line = player.GetRegularSeason();
        Add("player_details_advanced_efg", WithCareer(Figures.Ratio, line.GetEffectiveFieldGoalPercentage(), player.GetCareerEffectiveFieldGoalPercentage()));
        Add("player_details_advanced_free_throws", WithCareer(Figures.Ratio, line.GetFreeThrowPercentage(), player.GetFreeThrowPercentage()));
        Add("player_details_advanced_offensive_rebounds", WithCareer(Figures.Average, line.GetOffensiveReboundsPerGame(), player.GetCareerOffensiveReboundsPerGame()));
        Add("player_details_advanced_defensive_rebounds", WithCareer(Figures.Average, line.GetDefensiveReboundsPerGame(), player.GetCareerDefensiveReboundsPerGame()));
        // Made and attempted shots stand as plain counts, so nothing is divided and zero attempts
        // read 0/0.
        Add("player_details_advanced_field_goals", $"{line.SeasonFieldGoalsMade}/{line.SeasonFieldGoalsAttempts}");
        Add("player_details_advanced_threes", $"{line.Season3FieldGoalsMade}/{line.Season3FieldGoalsAttempts}");
        Add("player_details_advanced_triple_doubles", Figures.Whole(line.SeasonTripleDoubles));
        Add("player_details_advanced_turnovers", Figures.Whole(line.SeasonTurnovers));
        Add("player_details_advanced_xppg", Figures.Average(player.GetSeasonXPpg()));
        Add("player_details_advanced_ppga", Figures.Average(player.GetOpponentPpg()));
        Add("player_details_advanced_fga", Figures.Ratio(player.GetFgpAgainst()));
        Add("team_rankings_off_rating", Figures.Average(player.GetPointsPerPossession()));

        // Takes a translation key, not a finished label; the value must already be formatted.
        void Add(string key, string value) => rows.Children.Add(new FactLine(GetString(key), value));

        // What the table of his seasons has no column for. A rookie has no career yet.
        string WithCareer(Func<double, string> format, double now, double career) => player.PlayerLevel == SportsPlayer.PlayerLevelRookie
            ? format(now)
            : GetString("player_details_advanced_career", format(now), format(career));
    }
}
