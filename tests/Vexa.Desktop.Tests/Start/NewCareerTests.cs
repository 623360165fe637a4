using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Start;

/// <summary>From the start of the program to the hub, and between careers, in the real window.</summary>
public sealed class NewCareerTests
{
    private static DataContainer Container => DataContainer.Instance;

    private static AbstractScreen? Screen => ScreenManager.Instance.CurrentScreen;

    [AvaloniaFact]
    public async Task A_new_player_only_presses_Enter_and_has_a_team()
    {
        using ScreenRun run = Open<LoadingScreen>();
        await run.WaitFor<CreateTeamScreen>();

        // How often he presses it depends on how fast the machine asks.
        await run.WaitUntil(() =>
        {
            bool isThere = Screen is NextGameScreen;
            if (!isThere && run.IsKeyboardReady)
            {
                run.PressKey(Key.Enter);
            }

            return isThere;
        });

        BasketballTeam team = CoachTeam.Find()!;
        Assert.NotEqual("", team.name);
        Assert.NotEqual("", team.coachName);
        GameSaveMetadata save = Assert.Single(Container.GetListGameSaves()!);
        Assert.Equal((team.ToString(), Container.GetLastGameSaveId()), (save.TeamName, save.GameId));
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
        using ScreenRun run = Open<CreateTeamScreen>();
        CreateTeamScreen screen = Assert.IsType<CreateTeamScreen>(Screen);
        Find<ListBox>("CityList").SelectedIndex = 0;
        screen.ForceMyPlayerMode(false);
        screen.ConfigureGameSheet.ChangeGameMode(GameMode.CAREER);

        await screen.OnValidateClick();
        Assert.Same(Find<TextBox>("CityNameInput"), run.Window.FocusManager?.GetFocusedElement());
        run.Settle();
        Assert.Contains(Find<Panel>("CityField").Children, child => child is TextBlock { Name: "FieldError", Text.Length: > 0 });
        run.Window.KeyTextInput("Tacoma");
        await screen.OnValidateClick();
        Button emblem = (Button)Find<Panel>("Logos").Children[3];
        Click(emblem);
        Click((Button)Find<Panel>("Colors").Children[5]);
        Find<ListBox>("CustomConferenceSpinner").SelectedIndex = 1;
        Find<TextBox>("TeamNameInput").Text = "Stormwatch";
        Click(Find<Button>("StartButton"));
        await run.WaitFor<NextGameScreen>();

        BasketballTeam team = CoachTeam.Find()!;
        Assert.Equal(("Tacoma", "Stormwatch", SportsTeam.CONFERENCE_EAST), (team.city, team.name, team.conference));
        Assert.Equal((emblem.Tag, "#F5C518"), (team.logo, team.color));
        Assert.True(BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().IsCoachCareerMode);

        T Find<T>(string name) where T : Control => screen.FindControl<T>(name)!;
    }

    [AvaloniaFact]
    public void A_college_coach_is_offered_the_citys_college_until_he_types_a_name()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        CreateTeamScreen screen = Assert.IsType<CreateTeamScreen>(Screen);
        TextBox name = screen.FindControl<TextBox>("TeamNameInput")!;
        string club = name.Text!;

        screen.ConfigureGameSheet.ChangeGameMode(GameMode.COLLEGE);
        Assert.True(Container.GetTeamData().IsUniversityTeam(name.Text!));
        screen.ConfigureGameSheet.ChangeGameMode(GameMode.REGULAR);
        Assert.Equal(club, name.Text);
        name.Text = "Stormwatch";
        screen.ConfigureGameSheet.ChangeGameMode(GameMode.COLLEGE);
        Assert.Equal("Stormwatch", name.Text);
    }

    [AvaloniaFact]
    public async Task A_scenario_moves_the_coach_to_its_city_and_sets_the_rules()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        AbstractScreen form = Screen!;
        Click(Find<Button>(form, button => button.FindAncestorOfType<RuleCard>()?.Name == "ScenarioCard"));
        run.Settle();
        Click(Find<Button>(Screen!, button => button.FindAncestorOfType<ScenarioCell>() is not null));
        await run.PressEnter();
        await run.WaitUntil(() => Screen == form);

        await run.PressEnter();
        await run.WaitFor<NextGameScreen>();

        Assert.Equal("Detroit", CoachTeam.Find()?.city);
        Assert.Equal("clean_out_your_desk", BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().ScenarioId);
    }

    [AvaloniaFact]
    public async Task A_career_given_up_before_it_began_leaves_nothing_behind()
    {
        using ScreenRun run = Open<SampleScreen>();
        string first = await Found("Boston");

        await ScreenManager.DisplaySceneAsync("MainMenuScene");
        Click(Screen!.FindControl<Button>("NewGameButton")!);
        await run.WaitFor<CreateTeamScreen>();
        Assert.Single(Container.GetListGameSaves()!);
        run.PressKey(Key.Escape);
        await run.WaitFor<MainMenuScreen>();
        Assert.Equal(first, Assert.Single(Container.GetListGameSaves()!).GameId);

        // The program is closed in the middle of it.
        Container.AddNewSave();
        ScreenManager.Instance.CloseAll();
        ScreenManager.Instance.LoadScreen<LoadingScreen>(true);
        await PassWelcome(run);
        Assert.Equal(first, Assert.Single(Container.GetListGameSaves()!).GameId);
        Assert.Equal("Boston", CoachTeam.Find()?.city);
    }

    /// <summary>A player's first career begins with a page of its own.</summary>
    private static async Task PassWelcome(ScreenRun run)
    {
        await run.WaitFor<WelcomeToTeamScreen>();
        await run.PressEnter();
        await run.WaitFor<NextGameScreen>();
    }

    private static async Task<string> Found(string cityName)
    {
        string slot = Container.AddNewSave();
        City city = Container.GetTeamData().listCities.First(city => city.name == cityName);
        CareerPlan plan = new() { City = city, TeamName = CareerIdeas.GetTeamName(city, GameMode.REGULAR), CoachName = "Dana Whitlock", Rules = new CareerRules() };
        Assert.True((await CareerFounder.Found(plan)).IsDone);
        return slot;
    }

    private static ScreenRun Open<TScreen>() where TScreen : AbstractScreen, new()
    {
        ScreenRun run = ScreenRun.BeginWithoutCareer();
        DataContainer.Instance.Open(GameType.Basketball);
        ScreenManager.Instance.LoadScreen<TScreen>(true);
        run.Settle();
        if (Screen is CreateTeamScreen form)
        {
            Click(form.FindControl<Button>("CoachButton")!);
            run.Settle();
        }

        return run;
    }

    private static T Find<T>(Control root, Func<T, bool> condition) where T : Control => root.GetVisualDescendants().OfType<T>().First(condition);

    private static void Click(Button button) => button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
}
