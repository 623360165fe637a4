/*
 * Ranks the clubs of a league by one figure at a time, chosen with tabs. Show keeps the clubs and
 * builds either a notice, while the league is still at day 0, or the tabs with the ranking below
 * them. Each change of tab runs UpdateUi, which ranks the same clubs anew.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The clubs of a league by one of four figures, each per game.</summary>
public sealed class MpCustomLeagueStatsPopup : GamePopup
{
    private const double MostHeight = 440;

    private readonly ListBox tabs = new() { Classes = { "segments" }, SelectionMode = SelectionMode.AlwaysSelected };
    private readonly RowList ranking = new() { Classes = { "standings" }, MaxHeight = MostHeight };
    private IReadOnlyList<LeagueClub> clubs = [];

    public MpCustomLeagueStatsPopup()
    {
        DialogWidth = 560;
        Title = GetString("league_stats");
        AddButton(GetString("close"), isMain: true);
    }

    public void Show(MpCustomLeague league, IReadOnlyList<LeagueClub> teams)
    {
        clubs = teams;
        if (league.CurrentDay == 0)
        {
            Content = new EmptyState { Icon = Material.Icons.MaterialIconKind.ChartBar, Text = GetString("league_stats_empty") };
        }
        else
        {
            AutomationProperties.SetName(tabs, GetString("league_stats"));
            AutomationProperties.SetName(ranking, GetString("league_stats"));
            tabs.ItemsSource = LeagueFigure.All.Select(figure => GetString(figure.NameKey)).ToList();
            tabs.SelectionChanged += (_, _) => UpdateUi();
            tabs.SelectedIndex = 0;
            Content = new StackPanel { Spacing = 12, Children = { tabs, ranking } };
            UpdateUi();
        }

        Show();
    }

    private void UpdateUi()
    {
        // The list reports -1 while nothing is selected; the first figure stands in for it.
        LeagueFigure figure = LeagueFigure.All[Math.Max(0, tabs.SelectedIndex)];
        // Rank works on the stats alone, so the club belonging to each is looked up again by
        // comparing them. Ranks are plain positions: two clubs with equal averages still get
        // different numbers.
        ranking.ItemsSource = figure.Rank(clubs.Select(club => club.Stats))
            .Select((stats, index) => clubs.First(club => club.Stats == stats) is var club
                ? new StandingsRow(index + 1, club.Name, club.Emblem, Figures.Average(figure.GetAverage(stats))) { IsOwn = club.IsOwn }
                : null)
            .ToList();
    }
}
