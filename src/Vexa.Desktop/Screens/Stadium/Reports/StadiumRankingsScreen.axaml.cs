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

    public StadiumRankingsScreen()
    {
        InitializeComponent();
        Tabs.ItemsSource = GetStringArray("ranking_stadium_teams");
        Tabs.SelectedIndex = 0;
        Tabs.SelectionChanged += (_, _) => UpdateUi();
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
        List<Button> arenas =
            [.. from entry in ArenaRanking.List(matter).Index()
                let team = current.GetTeamById(entry.Item.TeamId)
                where team is not null
                select CreateArena(entry.Item, team, entry.Index + 1, ArenaRanking.GetValue(entry.Item, matter))];
        Land.Children.Clear();
        Land.RowDefinitions.Clear();
        for (int row = 0, first = 0; first < arenas.Count; first += InRow(row++))
        {
            UniformGrid line = new() { Rows = 1 };
            foreach (Button arena in arenas.Skip(first).Take(InRow(row)))
            {
                arena.FontSize = Math.Max(SmallestText, LargestText - 3 * row);
                line.Children.Add(arena);
            }

            Grid.SetRow(line, row);
            Land.RowDefinitions.Add(new RowDefinition(1.0 / (row + 3), GridUnitType.Star));
            Land.Children.Add(line);
        }

        static int InRow(int row) => Math.Min(row * 2 + 3, MostInRow);
    }

    private Button CreateArena(Stadium arena, BasketballTeam team, int place, int value)
    {
        Border words = new()
        {
            CornerRadius = new CornerRadius(6),
            Padding = new Thickness(4, 2),
            HorizontalAlignment = HorizontalAlignment.Center,
            Child = new StackPanel
            {
                Children =
                {
                    new NameText { Text = value > 0 ? $"{Figures.Whole(place)} {arena.Name}" : arena.Name, FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center },
                    new TextBlock { Text = Figures.Grouped(value), IsVisible = value > 0, HorizontalAlignment = HorizontalAlignment.Center },
                },
            },
        };
        if (team == CoachTeam)
        {
            words.Bind(Border.BackgroundProperty, words.GetResourceObservable("fill"));
            words.Bind(TextElement.ForegroundProperty, words.GetResourceObservable("on"));
        }

        DockPanel.SetDock(words, Dock.Bottom);
        PictureView picture = new() { Source = ScenePicture.Of($"arena.{arena.Size + 1}", team) };
        Button button = new() { Classes = { "drawn" }, Content = new DockPanel { Children = { words, picture } } };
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
