/*
 * Follows the new game form from the first Enter to the hub: names, city, colors, rules, scenario,
 * the coach's face and the choice of a kind of career. Most tests call Open, which starts a run
 * without a career and shows one screen, then use Choose to pass the coach's door, and finally
 * read the founded team or season. Screen is looked up at each use, so after a change of page or
 * language the helpers read the new screen and not the one held by the test.
 */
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
            // Each round presses Enter at most once, and only when the keyboard is ready. The
            // screen is looked at before the press, so reaching the hub is noticed one round later
            // and no further Enter goes into it.
            bool isThere = Screen is NextGameScreen;
            if (!isThere && run.IsKeyboardReady)
            {
                run.PressKey(Key.Enter);
            }

            return isThere;
        });

        BasketballTeam team = CoachedTeam.Find()!;
        Assert.NotEqual("", team.Name);
        Assert.NotEqual("", team.CoachName);
        GameSaveMetadata save = Assert.Single(Container.GetListGameSaves()!);
        // The save has to carry the coached team's name and be the one that the next start would
        // continue.
        Assert.Equal((team.ToString(), Container.GetLastGameSaveId()), (save.TeamName, save.GameId));
    }

    [AvaloniaFact]
    public async Task Long_injuries_come_and_go_with_injuries()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        await run.Press("DifficultyButton");
        // The switches are known by position: the sixth is injuries and the seventh long injuries.
        // A new switch placed before them shifts both.
        ExplainedSwitch[] switches = [.. Screen!.FindControl<Panel>("Toggles")!.Children.OfType<ExplainedSwitch>()];
        (ExplainedSwitch injuries, ExplainedSwitch longOnes) = (switches[5], switches[6]);

        // The two depend on each other in both directions: long injuries turn injuries on, and
        // turning injuries off takes the long ones with them.
        longOnes.IsChecked = true;
        Assert.True(injuries.IsChecked);
        injuries.IsChecked = false;
        Assert.False(longOnes.IsChecked);
    }

    [AvaloniaFact]
    public void A_rule_that_keeps_others_away_says_so()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        // Each rule is switched on alone in fresh rules, so a closed gate can be put down to that
        // rule. With ClosesStreet true, both multiplayer and leaderboards must be false; otherwise
        // both must be true.
        Assert.All(LeagueRule.All, rule =>
        {
            CareerRules rules = new();
            rule.Switch(rules, true);
            BasketballSeason season = new();
            season.SetConfig(CareerFounder.CreateConfig(new CareerPlan { City = new City(), Rules = rules }));
            Assert.Equal((!rule.ClosesStreet, !rule.ClosesStreet), (CareerGates.CanPlayMp(season), CareerGates.CanPostOnLeaderboards(season)));
        });
    }

    [AvaloniaFact]
    public void After_a_look_at_the_rules_Enter_opens_the_coachs_door()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        AbstractScreen street = Screen!;
        // The focus is put on a button of the rules notice as if by Tab. Enter must still lead on
        // to another screen instead of pressing that button again.
        street.GetVisualDescendants().OfType<RulesNotice>().Single().GetVisualDescendants().OfType<Button>().First().Focus(NavigationMethod.Tab);
        run.PressKey(Key.Enter);
        Assert.NotSame(street, Screen);

        run.PressKey(Key.Escape);
        Assert.Same(street, Screen);
        // On the way back the screen itself has to hold the focus, not the button that had it
        // before.
        Assert.True(street.IsFocused);
    }

    [AvaloniaFact]
    public async Task A_team_of_his_own_is_told_what_it_lacks_and_becomes_what_was_typed()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        CreateTeamScreen screen = Assert.IsType<CreateTeamScreen>(Screen);
        await run.Press("OwnCityButton");
        TextBox sign = screen.FindControl<RoofSign>("Sign")!.Field;
        // With the city still empty the door must not open: the form shows its error and puts the
        // cursor in the sign.
        await run.Press("CoachDoor");
        Assert.Same(sign, run.Window.FocusManager?.GetFocusedElement());
        Assert.True(screen.FindControl<Control>("ErrorPlate")!.IsVisible);

        // Window text goes to the focused control, so the city lands in the sign because of the
        // focus checked above.
        run.Window.KeyTextInput("Tacoma");
        string emblem = DataContainer.Instance.GetTeamData().ListLogos(withLocked: false).ElementAt(3);
        screen.OnLogoClick(emblem);
        // The color is found by the code in the button's Tag, so its place among the buttons does
        // not matter.
        Click(Find<Button>(screen, button => button.Tag is TeamColor { Code: "#F5C518" }));
        await run.Press("ConferenceButton");
        screen.FindControl<TextBox>("TeamNameInput")!.Text = "Stormwatch";
        await Choose(run, GameMode.CAREER);

        BasketballTeam team = CoachedTeam.Find()!;
        Assert.Equal(("Tacoma", "Stormwatch", SportsTeam.ConferenceEast), (team.City, team.Name, team.Conference));
        Assert.Equal((emblem, "#F5C518"), (team.Logo, team.Color));
        Assert.True(BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().IsCoachCareerMode);
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Another_language_keeps_what_was_typed_and_chosen(bool isOwnCity)
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        AbstractScreen before = Screen!;
        if (isOwnCity)
        {
            await run.Press("OwnCityButton");
            // Nothing is focused by hand here: the text reaches the sign only if OwnCityButton has
            // moved the focus there.
            run.Window.KeyTextInput("Tacoma");
        }

        Click(Find<Button>(before, button => button.Tag is TeamColor { Code: "#F5C518" }));
        TextBox name = before.FindControl<TextBox>("TeamNameInput")!;
        name.Focus();
        name.Text = "Zebras";
        // Enter in the name field only ends the typing. It takes the focus away but must not go
        // through the door as it does elsewhere on the form.
        run.PressKey(Key.Enter);
        Assert.Same(before, Screen);
        Assert.False(name.IsFocused);
        before.FindControl<TextBox>("CoachNameInput")!.Text = "Emma Miller";
        await run.Press("FaceButton");
        (string[] typed, Face face) = (Read(), SeeCoach());
        // Emma is taken for a woman by her name, so one press on FaceButton gives a man. This
        // differs from what the name alone suggests, and so shows whether the choice survives the
        // change of language.
        Assert.False(face.IsFemale);

        Click(before.FindControl<Button>("LanguageButton")!);
        // Changing the language replaces the screen with a new one. Read and SeeCoach ask for the
        // current screen, so the checks below look at the new form.
        await run.WaitUntil(() => Screen != before);

        Assert.Equal(typed, Read());
        Assert.Equal(face, SeeCoach());
        await Choose(run, GameMode.REGULAR);
        BasketballTeam team = CoachedTeam.Find()!;
        Assert.Equal((typed[0], "Zebras", "Emma Miller", "#F5C518"), (team.City, team.Name, team.CoachName, team.Color));

        static string[] Read() => [.. new[] { Screen!.FindControl<RoofSign>("Sign")!.Field, Screen!.FindControl<TextBox>("TeamNameInput")!, Screen!.FindControl<TextBox>("CoachNameInput")! }.Select(field => field.Text ?? "")];
    }

    [AvaloniaTheory]
    [InlineData(null)]
    [InlineData("Stormwatch")]
    public async Task A_college_coach_leads_the_citys_college_unless_he_has_typed_a_name(string? typed)
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        TextBox name = Screen!.FindControl<TextBox>("TeamNameInput")!;
        // Null keeps the name that the form proposed, which stands for a coach who typed nothing.
        name.Text = typed ?? name.Text;
        await Choose(run, GameMode.COLLEGE);

        string club = CoachedTeam.Find()!.Name;
        // Untouched, the name must be a university's; with Stormwatch it must not be. The next
        // check matters only for the typed name, since with null it compares club with itself.
        Assert.Equal(typed is null, Container.GetTeamData().IsUniversityTeam(club));
        Assert.Equal(typed ?? club, club);
    }

    [AvaloniaFact]
    public async Task God_mode_closes_the_players_door_and_the_kinds_that_forbid_it()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        await run.Press("DifficultyButton");
        // God mode is found as the last switch, so a switch added after it would be set in its
        // place.
        Screen!.FindControl<Panel>("Toggles")!.Children.OfType<ExplainedSwitch>().Last().IsChecked = true;
        await run.Press("DoneButton");
        Assert.False(Screen!.FindControl<Button>("PlayerDoor")!.IsEnabled);

        await run.Press("CoachDoor");
        Assert.Equal(2, Screen!.GetVisualDescendants().OfType<CareerKindCard>().Count(kind => !kind.IsEnabled));
    }

    [AvaloniaFact]
    public async Task A_scenario_moves_the_coach_to_its_city_closes_the_players_door_and_sets_the_rules()
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        AbstractScreen door = Screen!;
        await run.Press("ScenarioButton");
        Click(Find<Button>(Screen!, button => (button.Tag as Scenario)?.Id == "clean_out_your_desk"));
        await run.PressEnter();
        // Choosing a scenario has to return to the same form, not to a new one, so that what was
        // entered there is kept.
        await run.WaitUntil(() => Screen == door);
        Assert.False(door.FindControl<Button>("PlayerDoor")!.IsEnabled);

        // No kind of career is picked here: with a scenario set, Enter leads from the form to the
        // hub.
        await run.PressEnter();
        await run.WaitFor<NextGameScreen>();

        Assert.Equal("Detroit", CoachedTeam.Find()?.City);
        Assert.Equal("clean_out_your_desk", BasketballDataContainer.Instance.GetSeason()!.GetSeasonConfig().ScenarioId);
    }

    [AvaloniaTheory]
    [InlineData(GameMode.REGULAR)]
    [InlineData(GameMode.MY_PLAYER)]
    public async Task The_coach_keeps_the_face_that_was_chosen_in_the_door(GameMode mode)
    {
        using ScreenRun run = Open<CreateTeamScreen>();
        TextBox name = Screen!.FindControl<TextBox>("CoachNameInput")!;
        // Whoever tries the button before he types his name is known by the name.
        name.Text = "Emmett Miller";
        await run.Press("FaceButton");
        Assert.True(SeeCoach().IsFemale);
        // A new name starts the choice over. Emmett gives a man and the press a woman; Peter gives
        // a man again, so the press ends at a woman once more. Had the first choice stayed, this
        // second press would have given a man.
        name.Text = "Peter Miller";
        await run.Press("FaceButton");
        Assert.True(SeeCoach().IsFemale);
        name.Text = "Emma Miller";
        await run.Press("FaceButton");
        Face face = SeeCoach();
        Assert.False(face.IsFemale);

        if (mode == GameMode.MY_PLAYER)
        {
            await run.Press("PlayerDoor");
            // The player's way is not followed by the name of its next screen. Leaving the form
            // and having a coached team are enough to compare the face.
            await run.WaitUntil(() => Screen is not CreateTeamScreen && CoachedTeam.Find() is not null);
        }
        else
        {
            await Choose(run, mode);
        }

        // The mouth is blanked on both sides, so the two faces may differ in expression but in
        // nothing else.
        Assert.Equal(face with { Mouth = "" }, Casting.GetFace(Person.CoachOf(CoachedTeam.Find()!)) with { Mouth = "" });
    }

    [AvaloniaFact]
    public async Task A_career_given_up_before_it_began_leaves_nothing_behind()
    {
        using ScreenRun run = Open<SampleScreen>();
        // Founded without the form, so that a finished career exists before another is begun and
        // given up.
        string first = await Found("Boston");

        await ScreenManager.DisplaySceneAsync("MainMenuScene");
        Click(Screen!.FindControl<Button>("NewGameButton")!);
        await run.WaitFor<CreateTeamScreen>();
        // An open form must not show up as a save, and going back must leave the first career
        // alone in the list.
        Assert.Single(Container.GetListGameSaves()!);
        run.PressKey(Key.Escape);
        await run.WaitFor<MainMenuScreen>();
        Assert.Equal(first, Assert.Single(Container.GetListGameSaves()!).GameId);

        // The program is closed in the middle of it.
        Container.AddNewSave();
        // The slot added above has no career in it, as when the program ends before the founding.
        // Closing all screens and loading the first one again plays the next start, which has to
        // drop that slot and continue in Boston.
        ScreenManager.Instance.CloseAll();
        ScreenManager.Instance.LoadScreen<LoadingScreen>(true);
        await PassWelcome(run);
        Assert.Equal(first, Assert.Single(Container.GetListGameSaves()!).GameId);
        Assert.Equal("Boston", CoachedTeam.Find()?.City);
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
        // The slot is made before the founding, and its id is returned so that the caller can tell
        // this career from later ones.
        string slot = Container.AddNewSave();
        City city = Container.GetTeamData().ListCities.First(city => city.Name == cityName);
        CareerPlan plan = new() { City = city, TeamName = CareerIdeas.GetTeamName(city, GameMode.REGULAR), CoachName = "Dana Whitlock", Rules = new CareerRules() };
        Assert.True((await CareerFounder.Found(plan)).IsDone);
        return slot;
    }

    private static ScreenRun Open<TScreen>() where TScreen : AbstractScreen, new()
    {
        // The basketball data is opened before the screen is loaded, and Settle lets the screen
        // finish its layout. The caller owns the run and has to dispose it.
        ScreenRun run = ScreenRun.BeginWithoutCareer();
        DataContainer.Instance.Open(GameType.Basketball);
        ScreenManager.Instance.LoadScreen<TScreen>(true);
        run.Settle();
        return run;
    }

    /// <summary>Through the coach's door to a career of that kind.</summary>
    private static async Task Choose(ScreenRun run, GameMode mode)
    {
        await run.Press("CoachDoor");
        CareerKindsScreen kinds = await run.WaitFor<CareerKindsScreen>();
        // The mode's number is used as the card's position, so the cards have to stand in the
        // order of the GameMode values.
        Click(kinds.GetVisualDescendants().OfType<CareerKindCard>().ElementAt((int)mode));
        await run.WaitFor<NextGameScreen>();
    }

    /// <summary>
    /// Reads the face from the picture on display, not from the form's data. The current screen
    /// must have a Coach view whose source is a DoorwayPicture, or the cast fails.
    /// </summary>
    private static Face SeeCoach() => ((DoorwayPicture)Screen!.FindControl<PictureView>("Coach")!.Source!).Person.Face;

    private static T Find<T>(Control root, Func<T, bool> condition) where T : Control => root.GetVisualDescendants().OfType<T>().First(condition);

    /// <summary>
    /// Raises the event directly, without a pointer, so a button that is scrolled out of sight can
    /// be clicked too.
    /// </summary>
    private static void Click(Button button) => button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
}
