/*
 * Checks the player card by what leads to it, what can be done on it and what it shows: renaming,
 * key navigation, training progress, grades, contract offers and the guided tour. Each test begins
 * a ScreenRun, prepares players of the sample season through the shared data containers, and then
 * opens the card for a team id and a player id. Changes to a player are mostly made before the
 * card is loaded, and results are read from the visual tree or from the team.
 */
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Roster;

public sealed class PlayerCardTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Team => SampleSeason.Coached;

    [AvaloniaFact]
    public async Task A_card_opens_from_the_lineup_and_a_new_name_shows_on_both()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen lineup = run.Open<LineupScreen>();
        BasketballPlayer player = Team.ListPlayers[6];

        // The cell is found by player id, so the test does not depend on the order in which the
        // list shows its rows.
        await run.Click(lineup.GetVisualDescendants().OfType<LineupCell>().Single(cell => ((LineupRow)cell.DataContext!).PlayerId == player.Id));
        await run.WaitFor<PlayerDetailsScreen>();
        await run.Press("MenuButton");
        Button menu = ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "MenuButton");
        // The entries are reached through the button's Flyout property, since the content of a
        // flyout is not among the visual descendants of its button.
        await run.Click(((Panel)((Flyout)menu.Flyout!).Content!).Children.OfType<Button>().Single(entry => entry.Content as string == "Rename"));
        DialogLayer.Instance.GetVisualDescendants().OfType<TextBox>().First().Text = "Halvorsen-Pike";
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "SaveButton"));

        await run.Press("PART_Back");
        // It has to be the same instance, so the next check proves that a lineup opened before the
        // renaming takes over the new name.
        Assert.Same(lineup, ScreenManager.Instance.CurrentScreen);
        Assert.Contains(lineup.GetVisualDescendants().OfType<LineupCell>(), cell => cell.DataContext is LineupRow { Name: "Halvorsen-Pike" });
    }

    [AvaloniaFact]
    public async Task Whoever_walks_through_the_menu_by_key_sees_where_he_stands_there_and_back()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Button menu = run.Open<PlayerDetailsScreen>(new PlayerDetailsArgs(Team.Id, Team.ListPlayers[0].Id)).FindControl<Button>("MenuButton")!;
        // Avalonia sets :focus-visible only for focus that came by key, so the navigation method
        // matters here and in the later Focus call.
        menu.Focus(NavigationMethod.Tab);
        run.Look();
        // A held key opens the menu and chooses nothing in it.
        run.Window.KeyPress(Key.Enter, RawInputModifiers.None, PhysicalKey.None, null);
        run.PressKey(Key.Enter);
        // The list is taken once and used again after the menu was closed and reopened, in the
        // order of the panel: Down moves from entry 0 to entry 1.
        List<Button> entries = [.. ((Panel)((Flyout)menu.Flyout!).Content!).Children.OfType<Button>()];
        Assert.Contains(":focus-visible", entries[0].Classes);

        run.PressKey(Key.Down);
        Assert.Contains(":focus-visible", entries[1].Classes);
        run.PressKey(Key.Escape);
        Assert.Contains(":focus-visible", menu.Classes);

        run.PressKey(Key.Enter);
        Button history = entries.Single(entry => entry.Content as string == "All seasons");
        history.Focus(NavigationMethod.Directional);
        run.PressKey(Key.Enter);
        await run.WaitFor<PlayerHistoryScreen>();
        // The button is the one found at the start, so the mark has to return to the card that was
        // left and not to a new one.
        run.PressKey(Key.Escape);
        Assert.Contains(":focus-visible", menu.Classes);
    }

    [AvaloniaFact]
    public async Task Training_shows_on_the_card_before_it_makes_a_whole_star()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Three trainings must read as "3 of 20" although they do not yet make a star. First
        // throws if nobody in the team is without stars.
        BasketballPlayer player = Team.ListPlayers.First(player => player.GetTrainingStars() == 0);
        for (int star = 0; star < 3; star++)
        {
            player.TrainPlayer(BasketballPlayer.TrainingType.Rebounds);
        }

        ScreenManager.Instance.LoadScreen<PlayerDetailsScreen>(true, new PlayerDetailsArgs(Team.Id, player.Id));

        Assert.Equal("3 of 20", ScreenManager.Instance.CurrentScreen!.FindControl<TextBlock>("TrainingCount")!.Text);
    }

    [AvaloniaFact]
    public async Task The_franchise_player_has_the_same_grades_on_his_card_as_in_every_list()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleFranchisePlayer.Prosper();
        MyFranchisePlayer own = MyPlayerEngine.GetInstance().GetPlayer()!;
        BasketballPlayer player = Team.GetBasketballPlayerById(own.PlayerId)!;
        // The roster entry is brought up to date first, because the card and the expected grades
        // are both read from it.
        player.UpdateFromFranchisePlayer(own);

        PlayerDetailsScreen card = run.Open<PlayerDetailsScreen>(new PlayerDetailsArgs(Team.Id, player.Id));

        string[] grades = LineupColumns.GetValues(StatsDisplay.Grades, DataContainer.Instance.GetGlobalPlayerProfile(), player);
        // The sequences are compared in order, so the rating lines must stand as the list columns
        // do, each with exactly one chip.
        Assert.Equal(grades, card.GetVisualDescendants().OfType<RatingLine>().Select(line => line.Children.OfType<LetterChip>().Single().Grade));
    }

    [AvaloniaFact]
    public async Task A_free_agent_who_gets_his_price_signs_on_the_next_day()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam freeAgents = Season.GetFreeAgentsTeam();
        BasketballPlayer player = freeAgents.ListPlayers.MinBy(other => other.GetPlayerPriceForTrade())!;
        run.Open<SampleScreen>();
        ScreenManager.Instance.LoadScreen<PlayerDetailsScreen>(true, new PlayerDetailsArgs(freeAgents.Id, player.Id, true));

        await run.Press("ContractButton");
        await run.WaitFor<ContractOfferScreen>();
        await run.Press("MoreButton");
        await run.Press("ValidateButton");
        Assert.IsType<PlayerDetailsScreen>(ScreenManager.Instance.CurrentScreen);
        // Validating only records the offer. The second press of the contract button must
        // therefore stay on the card, and the player joins the team only once a day has been
        // played.
        Assert.True(player.HasAlreadyReceivedOfferFromTeam(Team.Id));

        await run.Press("ContractButton");
        Assert.IsType<PlayerDetailsScreen>(ScreenManager.Instance.CurrentScreen);

        SampleSeason.PlayDay();
        Assert.Contains(Team.ListPlayers, signed => signed.Id == player.Id);
    }

    [AvaloniaFact]
    public async Task The_tour_sends_to_training_only_who_can_be_trained()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        profile.StartTutorial();
        // Puts the tour straight at the step of the card. The profile stays the same for both
        // cards below, so only the player decides: the tour is hidden for a free agent and shown
        // for a player of the own team.
        profile.CurrentTutorialStep = GameAssets.Get<TutorialSteps>().ListSteps.Single(step => step.Text == "tutorial_card").Id;
        BasketballTeam freeAgents = Season.GetFreeAgentsTeam();
        run.Open<SampleScreen>();

        ScreenManager.Instance.LoadScreen<PlayerDetailsScreen>(true, new PlayerDetailsArgs(freeAgents.Id, freeAgents.ListPlayers[0].Id, true));
        Assert.False(TutorialView.Instance.IsVisible);

        ScreenManager.Instance.LoadScreen<PlayerDetailsScreen>(true, new PlayerDetailsArgs(Team.Id, Team.ListPlayers[0].Id));
        Assert.True(TutorialView.Instance.IsVisible);
    }
}
