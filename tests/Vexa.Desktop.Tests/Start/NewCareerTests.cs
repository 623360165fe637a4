using System.Diagnostics;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Start;

namespace Vexa.Desktop.Tests.Start;

/// <summary>From the start of the program to the hub, and between careers, in the real window.</summary>
public sealed class NewCareerTests
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private static DataContainer Container => DataContainer.Instance;

    private static AbstractScreen? Screen => ScreenManager.Instance.CurrentScreen;

    [AvaloniaFact]
    public async Task A_new_player_only_presses_Enter_and_has_a_team()
    {
        using DesktopWorld world = new();
        MainWindow window = await Open("MainMenu/Loading");
        await Until(() => Screen is CreateTeamScreen);

        Press(window, Key.Enter);
        await Until(() => DialogLayer.Instance.Top is OptionSheet);
        Press(window, Key.Enter);
        await Until(() => IsOpen("NextGameScreen"));

        BasketballTeam team = CoachTeam.Find()!;
        Assert.NotEqual("", team.name);
        Assert.NotEqual("", team.coachName);
        GameSaveMetadata save = Assert.Single(Container.GetListGameSaves()!);
        Assert.Equal((team.ToString(), Container.GetLastGameSaveId()), (save.TeamName, save.GameId));
        window.Close();
    }

    [AvaloniaFact]
    public void Long_injuries_come_and_go_with_injuries()
    {
        using DesktopWorld world = new();
        CareerRules rules = new();
        ConfigureGameSheet sheet = new(rules);
        ExplainedSwitch[] switches = [.. sheet.FindControl<Panel>("Toggles")!.Children.OfType<ExplainedSwitch>()];
        (ExplainedSwitch injuries, ExplainedSwitch longOnes) = (switches[2], switches[3]);

        longOnes.IsChecked = true;
        Assert.Equal((true, true, true), (rules.AreInjuriesEnabled, rules.AreHardInjuriesEnabled, injuries.IsChecked));
        injuries.IsChecked = false;
        Assert.Equal((false, false, false), (rules.AreInjuriesEnabled, rules.AreHardInjuriesEnabled, longOnes.IsChecked));
    }

    [AvaloniaFact]
    public async Task A_team_of_his_own_is_told_what_it_lacks_and_becomes_what_was_typed()
    {
        using DesktopWorld world = new();
        MainWindow window = await Open("CreateTeam");
        CreateTeamScreen screen = Assert.IsType<CreateTeamScreen>(Screen);
        Find<ListBox>("CityList").SelectedIndex = 0;
        screen.ForceMyPlayerMode(false);
        screen.ConfigureGameSheet.ChangeGameMode(GameMode.CAREER);

        await screen.OnValidateClick();
        Assert.Same(Find<TextBox>("CityNameInput"), window.FocusManager?.GetFocusedElement());
        window.KeyTextInput("Tacoma");
        await screen.OnValidateClick();
        Button emblem = (Button)Find<Panel>("Logos").Children[3];
        Click(emblem);
        Click((Button)Find<Panel>("Colors").Children[5]);
        Find<ListBox>("CustomConferenceSpinner").SelectedIndex = 1;
        Find<TextBox>("TeamNameInput").Text = "Stormwatch";
        Click(Find<Button>("StartButton"));
        await Until(() => IsOpen("NextGameScreen"));

        BasketballTeam team = CoachTeam.Find()!;
        Assert.Equal(("Tacoma", "Stormwatch", SportsTeam.CONFERENCE_EAST), (team.city, team.name, team.conference));
        Assert.Equal((emblem.Tag, "#F5C518"), (team.logo, team.color));
        Assert.True(BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().IsCoachCareerMode);
        window.Close();

        T Find<T>(string name) where T : Control => screen.FindControl<T>(name)!;
    }

    [AvaloniaFact]
    public async Task A_scenario_moves_the_coach_to_its_city_and_sets_the_rules()
    {
        using DesktopWorld world = new();
        MainWindow window = await Open("CreateTeam");
        AbstractScreen form = Screen!;
        Click(Find<Button>(form, button => button.FindAncestorOfType<RuleCard>()?.Name == "ScenarioCard"));
        Settle(window);
        Click(Find<Button>(Screen!, button => button.FindAncestorOfType<ScenarioCell>() is not null));
        Settle(window);
        Press(window, Key.Enter);
        await Until(() => Screen == form);

        Press(window, Key.Enter);
        await Until(() => IsOpen("NextGameScreen"));

        Assert.Equal("Detroit", CoachTeam.Find()?.city);
        Assert.Equal("clean_out_your_desk", BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().ScenarioId);
        window.Close();
    }

    [AvaloniaFact]
    public async Task A_career_given_up_before_it_began_leaves_nothing_behind()
    {
        using DesktopWorld world = new();
        MainWindow window = await Open("Sample");
        string first = await Found("Boston");

        await ScreenManager.DisplaySceneAsync("MainMenuScene");
        Click(Screen!.FindControl<Button>("NewGameButton")!);
        await Until(() => Screen is CreateTeamScreen);
        Assert.Equal(2, Container.GetListGameSaves()!.Count);
        Press(window, Key.Escape);
        await Until(() => Screen is MainMenuScreen);
        Assert.Equal(first, Assert.Single(Container.GetListGameSaves()!).GameId);

        // The program is closed in the middle of it.
        Container.AddNewSave();
        ScreenManager.Instance.CloseAll();
        ScreenManager.Instance.LoadScreen("MainMenu/Loading", true);
        await Until(() => IsOpen("NextGameScreen"));
        Assert.Equal(first, Assert.Single(Container.GetListGameSaves()!).GameId);
        Assert.Equal("Boston", CoachTeam.Find()?.city);
        window.Close();
    }

    [AvaloniaFact]
    public async Task Two_careers_go_on_side_by_side_and_one_can_go()
    {
        using DesktopWorld world = new();
        MainWindow window = await Open("Sample");
        string boston = await Found("Boston");
        await Found("Denver");
        await ScreenManager.DisplaySceneAsync("MainMenuScene");

        await Continue("Boston");
        Assert.Equal("Boston", CoachTeam.Find()?.city);
        await ScreenManager.DisplaySceneAsync("MainMenuScene");
        await Continue("Denver");
        Assert.Equal("Denver", CoachTeam.Find()?.city);

        await ScreenManager.DisplaySceneAsync("MainMenuScene");
        OpenList();
        Click(Find<Button>(Row("Denver"), button => button.Name != "SaveButton"));
        Settle(window);
        Assert.Contains("Denver", string.Concat(DialogLayer.Instance.GetVisualDescendants().OfType<TextBlock>().Select(text => text.Text)));
        Click(Find<Button>(DialogLayer.Instance, button => button.Classes.Contains("danger")));
        await Until(() => Screen!.GetVisualDescendants().OfType<GameSaveCell>().Count() == 1);
        Assert.Equal(boston, Assert.Single(Container.GetListGameSaves()!).GameId);
        Assert.Equal(boston, Container.GetLastGameSaveId());
        window.Close();

        async Task Continue(string city)
        {
            OpenList();
            Click(Find<Button>(Row(city), button => button.Name == "SaveButton"));
            await Until(() => IsOpen("NextGameScreen"));
        }

        void OpenList()
        {
            Click(Screen!.FindControl<Button>("LoadButton")!);
            Settle(window);
        }

        GameSaveCell Row(string city) => Find<GameSaveCell>(Screen!, cell => cell.FindControl<TextBlock>("TeamNameLabel")!.Text!.Contains(city));
    }

    private static async Task<string> Found(string cityName)
    {
        string slot = Container.AddNewSave();
        City city = Container.GetTeamData().listCities.First(city => city.name == cityName);
        CareerPlan plan = new() { City = city, TeamName = CareerIdeas.GetTeamName(city), CoachName = "Dana Whitlock", Rules = new CareerRules() };
        Assert.True((await CareerFounder.Found(plan)).IsDone);
        return slot;
    }

    private static async Task<MainWindow> Open(string screen)
    {
        VexaEngine.Init(GameType.Basketball);
        MainWindow window = new();
        window.Show();
        ScreenManager.Instance.LoadScreen(screen, true);
        Settle(window);
        await Task.Yield();
        return window;
    }

    private static bool IsOpen(string screen) => Screen?.GetType().Name == screen || Screen?.Title == screen;

    private static T Find<T>(Control root, Func<T, bool> condition) where T : Control => root.GetVisualDescendants().OfType<T>().First(condition);

    private static void Click(Button button) => button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));

    private static void Press(MainWindow window, Key key)
    {
        Settle(window);
        window.KeyPress(key, RawInputModifiers.None, PhysicalKey.None, null);
        window.KeyRelease(key, RawInputModifiers.None, PhysicalKey.None, null);
    }

    private static void Settle(MainWindow window)
    {
        Dispatcher.UIThread.RunJobs();
        window.UpdateLayout();
        Dispatcher.UIThread.RunJobs();
    }

    private static async Task Until(Func<bool> condition)
    {
        Stopwatch watch = Stopwatch.StartNew();
        while (!condition())
        {
            Assert.True(watch.Elapsed < Patience, $"Nothing happens any more on {Screen}.");
            await Task.Delay(10);
        }
    }
}
