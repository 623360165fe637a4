using Matter = Vexa.Game.LifeSim.ArenaRanking.Matter;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The league's arenas by what they are good at. Any of them can be given another name.</summary>
public sealed partial class StadiumRankingsScreen : StadiumBaseScreen
{
    public StadiumRankingsScreen()
    {
        InitializeComponent();
        Tabs.ItemsSource = GetStringArray("ranking_stadium_teams");
        Tabs.SelectedIndex = 0;
        Tabs.SelectionChanged += (_, _) => UpdateUi();
        Leader.Opened += () => OnTeamClick(((StandingsRow)Rows.Items[0]!).TeamId);
    }

    public int SelectedTabIndex => Math.Max(0, Tabs.SelectedIndex);

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_RANKINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && args is RankingsArgs { IndexToNavigateTo: > 0 } chosen && chosen.IndexToNavigateTo < Tabs.ItemCount)
        {
            UpdateTabIndex(chosen.IndexToNavigateTo);
        }
        else if (!fromBack)
        {
            UpdateUi();
        }
    }

    public void UpdateTabIndex(int index) => Tabs.SelectedIndex = index;

    private void UpdateUi()
    {
        if (Season is not { } current)
        {
            return;
        }

        Matter matter = (Matter)SelectedTabIndex;
        List<(Stadium Arena, BasketballTeam Team)> ranked =
            [.. from arena in ArenaRanking.List(matter) let team = current.GetTeamById(arena.TeamId) where team is not null select (arena, team)];
        Rows.ItemsSource = ranked
            .Select((entry, index) => StandingsRow.Of(entry.Team, HasAny(entry.Arena) ? index + 1 : 0, Write(entry.Arena), entry.Team == CoachTeam) with { Name = entry.Arena.Name })
            .ToList();

        // Before the first home game the first of the list leads nobody.
        Leader.IsVisible = ranked.Count > 0 && HasAny(ranked[0].Arena);
        if (Leader.IsVisible)
        {
            (Stadium best, BasketballTeam home) = ranked[0];
            Leader.Show((string)Tabs.SelectedItem!, best.Name, home, Write(best), ScenePicture.Of($"arena.{best.Size + 1}", home));
        }

        bool HasAny(Stadium arena) => ArenaRanking.GetValue(arena, matter) > 0;

        string Write(Stadium arena) => HasAny(arena) ? Figures.Grouped(ArenaRanking.GetValue(arena, matter)) : "-";
    }

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => OnTeamClick(((StandingsRow)e.Item).TeamId);

    private async void OnTeamClick(string teamId)
    {
        Stadium arena = StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(teamId);
        switch (await new GenericStringPickerPopup().Show(arena.Name, [GetString("see_the_lineup"), GetString("rename")]))
        {
            case 0:
                NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = teamId });
                break;
            case 1:
                new StadiumRenameDialog(arena, UpdateUi).Show();
                break;
        }
    }
}
