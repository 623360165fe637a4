/*
 * Sets three tables side by side: the standings of both conferences and a league-wide ranking by
 * offensive rating. The sample day is reached first, so that there are results to rank. The
 * conference rows come ready from SampleSeason, while the rating rows are made here, numbered in
 * the order the statistics engine returns and marked where the team is the coached one.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Tables of teams.</summary>
public sealed class StandingsPage : UserControl
{
    public StandingsPage()
    {
        SampleSeason.Reach();
        Content = new UniformGrid
        {
            Rows = 1,
            ColumnSpacing = 16,
            Margin = new(20),
            Children =
            {
                new StandingsTable { Title = "West", Rows = SampleSeason.GetStandings(SportsTeam.ConferenceWest) },
                new StandingsTable { Title = "East", Rows = SampleSeason.GetStandings(SportsTeam.ConferenceEast) },
                new StandingsTable
                {
                    Title = "Offence",
                    FigureHeader = "RTG",
                    Rows = [.. BasketballStatsEngine.GetTeamOffensiveRatingRank(SampleSeason.Season).Select((team, index) =>
                        StandingsRow.Of(team, index + 1, team.GetOffensiveRating().ToSimplePercentageString(), team == SampleSeason.Coached))],
                },
            },
        };
    }
}
