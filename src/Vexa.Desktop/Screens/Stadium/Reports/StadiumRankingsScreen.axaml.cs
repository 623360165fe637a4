/*
 * Draws the league's arenas in rows, ranked by the matter of the chosen tab, with the leaders
 * largest once the first has a value above zero. The selected tab is the state that all follows: a
 * change of it calls UpdateUi, which reads it back as a Matter and rebuilds Land from the buttons
 * of CreateArena. OnNavigateTo sets off the first drawing, either by choosing a tab or directly. A
 * click on an arena opens a picker that leads to the lineup or to the rename dialog, which gets
 * the rebuilding as its callback.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using Matter = Vexa.Game.LifeSim.ArenaRanking.Matter;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The league's arenas by what they are good at. Any of them can be given another name.</summary>
public sealed partial class StadiumRankingsScreen : StadiumBaseScreen
{
    private const int MostInRow = 8;
    private const int LargestText = 18;
    private const int SmallestText = 12;
    private const int EqualInRow = 6;
    private const int EqualText = 14;

    public StadiumRankingsScreen()
    {
        InitializeComponent();
        Tabs.ItemsSource = GetStringArray("ranking_stadium_teams");
        Tabs.SelectedIndex = 0;
        // Attached after the first tab is selected, so that construction alone doesn't draw the
        // page before OnNavigateTo.
        Tabs.SelectionChanged += (_, _) => UpdateUi();
    }

    /// <summary>
    /// SelectedIndex is -1 while nothing is selected, and that counts as the first tab.
    /// </summary>
    public int SelectedTabIndex => Math.Max(0, Tabs.SelectedIndex);

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_RANKINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Choosing another tab already redraws through SelectionChanged. Index 0 is left to the
        // other branch, because selecting the tab that is already selected raises no event and the
        // page would stay empty; an index past the last tab ends up there too.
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

        // The tab's index is the number of the Matter, so the entries of ranking_stadium_teams
        // have to stand in the order of that enum.
        Matter matter = (Matter)SelectedTabIndex;
        List<(Stadium Arena, BasketballTeam Team, int Value)> ranked =
            [.. from arena in ArenaRanking.List(matter)
                let team = current.GetTeamById(arena.TeamId)
                where team is not null
                select (arena, team, ArenaRanking.GetValue(arena, matter))];

        // Before the first home game nobody leads: they are all of one size.
        bool hasLeader = ranked is [{ Value: > 0 }, ..];
        Land.Children.Clear();
        Land.RowDefinitions.Clear();
        for (int row = 0, place = 0; place < ranked.Count; row++)
        {
            // With a leader the text shrinks by 3 a row down to the smallest: 18, 15, 12 and then
            // 12 again.
            double textSize = hasLeader ? Math.Max(SmallestText, LargestText - 3 * row) : EqualText;
            UniformGrid line = new() { Rows = 1 };
            // With a leader the rows hold 3, 5, 7 and then 8 at most, so thirty arenas stand as 3,
            // 5, 7, 8 and 7; without one they stand in sixes. Skip takes the value of place before
            // the loop starts, so counting it up inside doesn't shift the row.
            foreach ((Stadium arena, BasketballTeam team, int value) in ranked.Skip(place).Take(hasLeader ? Math.Min(row * 2 + 3, MostInRow) : EqualInRow))
            {
                place++;
                line.Children.Add(CreateArena(arena, team, hasLeader ? (Figures.Whole(place), Figures.Grouped(value)) : null, textSize));
            }

            Grid.SetRow(line, row);
            // Star heights are shares of the whole: 1/3, 1/4, 1/5 and so on make the first row a
            // third higher than the second, while equal arenas get equal rows.
            Land.RowDefinitions.Add(new RowDefinition(hasLeader ? 1.0 / (row + 3) : 1, GridUnitType.Star));
            Land.Children.Add(line);
        }
    }

    private Button CreateArena(Stadium arena, BasketballTeam team, (string Place, string Value)? rank, double textSize)
    {
        DockPanel name = new() { HorizontalAlignment = HorizontalAlignment.Center, HorizontalSpacing = textSize / 3 };
        StackPanel words = new() { Children = { name } };
        if (rank is { } known)
        {
            name.Children.Add(new TextBlock { Text = known.Place, FontWeight = FontWeight.Normal });
            words.Children.Add(new TextBlock { Text = known.Value, HorizontalAlignment = HorizontalAlignment.Center });
        }

        name.Children.Add(new NameText { Text = arena.Name, FontWeight = FontWeight.Bold });
        Border plate = new() { CornerRadius = new CornerRadius(6), Padding = new Thickness(4, 2), HorizontalAlignment = HorizontalAlignment.Center, Child = words };
        if (team == CoachTeam)
        {
            plate.Bind(Border.BackgroundProperty, plate.GetResourceObservable("fill"));
            plate.Bind(TextElement.ForegroundProperty, plate.GetResourceObservable("on"));
        }

        DockPanel.SetDock(plate, Dock.Bottom);
        // Sizes count from 0 and scenes from 1, so an arena of size 0 is drawn as arena.1.
        PictureView picture = new() { Source = ScenePicture.Of($"arena.{arena.Size + 1}", team) };
        Emblem overGate = new() { Team = team, Width = textSize * 2, Height = textSize * 2, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Bottom };
        // A DockPanel gives its last child the room that is left, so the plate must come before
        // the picture, which then fills what is above it.
        Button button = new() { Classes = { "drawn" }, FontSize = textSize, Content = new DockPanel { Children = { plate, new Panel { Children = { picture, overGate } } } } };
        ToolTip.SetTip(button, $"{team}");
        AutomationProperties.SetName(button, arena.Name);
        button.Click += (_, _) => OnTeamClick(team.Id);
        return button;
    }

    private async void OnTeamClick(string teamId)
    {
        Stadium arena = StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(teamId);
        switch (await new GenericStringPickerPopup().Show(arena.Name, [GetString("see_the_lineup"), GetString("rename")]))
        {
            case 0:
                NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = teamId });
                break;
            case 1:
                new StadiumRenameDialog(arena, () => KeyboardPlace.Keep(Land, UpdateUi)).Show();
                break;
        }
    }
}
