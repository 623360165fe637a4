/*
 * Shows a table for each conference and, during the regular season, the first playoff round as it
 * would be paired now. UpdateUi rebuilds both from the season: MakeRows turns a conference into
 * numbered rows, and ShowFirstRound lays out the pairs from BasketballPlayoffsEngine. A row opened
 * in any table is passed on as TeamOpened with the team's id.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Every conference from first to last, and who would meet in the playoffs.</summary>
public sealed partial class StandingsView : GameControl
{
    private const int PairsOfConference = BasketballPlayoffsEngine.TeamsOfConference / 2;

    public StandingsView()
    {
        InitializeComponent();
        // The handler sits on this view and not on the tables, so they can be thrown away and
        // rebuilt at every update without subscribing again.
        AddHandler(RowList.RowOpenedEvent, (_, e) =>
        {
            if (e.Item is StandingsRow row)
            {
                TeamOpened?.Invoke(row.TeamId);
            }
        });
    }

    public event Action<string>? TeamOpened;

    /// <summary>One conference in standings order, cut after the last playoff place unless everybody gets one.</summary>
    public static List<StandingsRow> MakeRows(IReadOnlyCollection<BasketballTeam> conference, StandingsCalculator<BasketballTeam> standings, BasketballTeam coachTeam) =>
    [
        .. conference.Select((team, index) => StandingsRow.Of(team, standings.GetStatsByPosition(team.Id), team == coachTeam, index + 1) with
        {
            IsCut = index + 1 == BasketballPlayoffsEngine.TeamsOfConference && index + 1 < conference.Count,
        }),
    ];

    public void UpdateUi(BasketballSeason season, BasketballTeam coachTeam)
    {
        StandingsCalculator<BasketballTeam> standings = season.GetStandings();
        string[] names = GetStringArray("conferences");
        Conferences.Children.Clear();
        // GroupBy keeps the order of ListTeams within each group, and MakeRows numbers the rows by
        // that order. The conference's number is also the index of its name, so names needs an
        // entry for each.
        Conferences.Children.AddRange(standings.ListTeams.GroupBy(team => team.Conference).OrderBy(conference => conference.Key).Select(conference => new StandingsTable
        {
            Title = names[conference.Key],
            Rows = MakeRows([.. conference], standings, coachTeam).ConvertAll(row => row with { Streak = GetStreak(row) }),
        }));
        ShowFirstRound(season, coachTeam, names);

        // In the playoffs it goes on, and the record beside it doesn't.
        string GetStreak(StandingsRow row) => season.IsInPlayoffs || season.IsOffseason ? "" : Figures.Streak(standings.GetStatsByPosition(row.TeamId).GetSeasonStreak());
    }

    /// <summary>Before the first game, and once the playoffs are set, nobody asks.</summary>
    private void ShowFirstRound(BasketballSeason season, BasketballTeam coachTeam, string[] conferences)
    {
        FirstRoundPlace.IsVisible = season is { IsInPlayoffs: false, IsPreseason: false, IsOffseason: false, CurrentDay: > 0 };
        Format.Text = PlayoffsView.GetFormat(this, BasketballPlayoffsEngine.GetWinsRequired(season, BasketballSeason.PlayoffsStep.Wildcard));
        FirstRound.Children.Clear();
        FirstRound.RowDefinitions.Clear();
        // The old pairs are cleared before this return, so none linger behind the hidden place.
        if (!FirstRoundPlace.IsVisible)
        {
            return;
        }

        // A flat list in which each two neighbours meet, one conference after the other; the seeds
        // below are worked out from the position alone.
        List<BasketballTeam> pairs = BasketballPlayoffsEngine.GetSeededTeams(season);
        for (int i = 0; i + 1 < pairs.Count; i += 2)
        {
            // With 8 teams to a conference there are 4 pairs: i = 0, 2, 4, 6 give seeds 1 to 4,
            // and i = 8 gives 4 % 4 + 1 = 1 again, which starts the next conference with its
            // caption. The opponent's seed is 9 minus this one, so 1 meets 8 and 4 meets 5.
            int seed = i / 2 % PairsOfConference + 1;
            if (seed == 1)
            {
                Add(new TextBlock { Text = conferences[pairs[i].Conference], Classes = { "caption", "strong" }, Margin = new Thickness(0, 8, 0, -3) }, GridLength.Auto);
            }

            // So close that a small window has room for both conferences.
            Add(
                new SeriesCell(MakeSide(pairs[i], seed), MakeSide(pairs[i + 1], BasketballPlayoffsEngine.TeamsOfConference + 1 - seed))
                {
                    Margin = new Thickness(0, 5, 0, 0),
                },
                GridLength.Star);
        }

        void Add(Control line, GridLength height)
        {
            // The count before adding is the index of the new row, so this has to precede the new
            // definition: with three rows there, the line goes to row 3.
            Grid.SetRow(line, FirstRound.RowDefinitions.Count);
            FirstRound.RowDefinitions.Add(new RowDefinition(height));
            FirstRound.Children.Add(line);
        }

        SeriesSide MakeSide(BasketballTeam team, int seed) => SeriesSide.Of(team, coachTeam.Id) with { Seed = Figures.Whole(seed) };
    }
}
