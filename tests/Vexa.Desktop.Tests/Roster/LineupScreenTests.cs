/*
 * Drives the lineup screen headlessly and checks swaps, the guided tour and the injury mark on the
 * coached sample team. Each test begins its own ScreenRun and acts through it on shared singletons
 * such as ScreenManager, DialogLayer and TutorialView. The swap test goes through SwapWithFirst,
 * which finds a starter's tile by player id and presses its buttons by pointer or by key.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Roster;

public sealed class LineupScreenTests
{
    /// <summary>
    /// Evaluated at each use, so after ForgetCareer the assertion reads what SampleSeason.Coached
    /// returns then, not a reference kept from before.
    /// </summary>
    private static BasketballTeam Team => SampleSeason.Coached;

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Swaps_are_found_after_the_career_was_loaded_again(bool byKeyboard)
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen lineup = run.Open<LineupScreen>();
        await SwapWithFirst(run, lineup, 1, byKeyboard);
        await SwapWithFirst(run, lineup, 2, byKeyboard);
        // The ids are copied into an array because the query is lazy and would otherwise be read
        // only after the career was forgotten.
        string[] lineupBefore = [.. Team.ListPlayers.Select(player => player.Id)];

        GameWorld.Current.ForgetCareer();
        Assert.Equal(lineupBefore, Team.ListPlayers.Select(player => player.Id));
        // A swap that put one player into two slots would still survive the comparison above, but
        // not this check.
        Assert.Distinct(lineupBefore);
    }

    [AvaloniaFact]
    public async Task The_tour_leads_through_lineup_card_and_training_to_the_first_match()
    {
        using ScreenRun run = await ScreenRun.Begin();
        DataContainer.Instance.GetGlobalPlayerProfile().StartTutorial();
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        run.Settle();
        await run.Click(FindButton(run.Window, "ClubhouseItem"));
        await run.Press("LineupButton");
        AbstractScreen lineup = await run.WaitFor<LineupScreen>();
        Assert.True(TutorialView.Instance.IsVisible);
        // The same screen type opened as a picker has to hide the tour. Going back must then show
        // the first instance again, and its cells must be in the visual tree before the next click
        // can look for one.
        ScreenManager.Instance.LoadScreen(typeof(LineupScreen), true, new LineupArgs { IsPlayerPicker = true });
        run.Settle();
        Assert.False(TutorialView.Instance.IsVisible);
        ScreenManager.Instance.GoBack(true);
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen == lineup && lineup.GetVisualDescendants().OfType<LineupCell>().Any());
        Assert.True(TutorialView.Instance.IsVisible);

        await run.Click(FindButton(lineup.GetVisualDescendants().OfType<LineupCell>().First(), "SwapButton"));
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<LineupCell>().First());
        await run.Click(lineup.GetVisualDescendants().OfType<LineupCell>().First());
        await run.WaitFor<PlayerDetailsScreen>();
        await run.Press("TrainButton");
        await run.WaitFor<PlayerTrainingScreen>();
        Assert.True(TutorialView.Instance.IsVisible);
        await run.Press("TrainButton");
        Assert.IsType<PlayerTrainingScreen>(ScreenManager.Instance.CurrentScreen); // He sees the star that he has paid for.
        TutorialStep step = GameAssets.Get<TutorialSteps>().GetCurrentStep(DataContainer.Instance.GetGlobalPlayerProfile())!;
        Assert.Equal("NextGame", step.ConditionScreenName);
        Assert.True(TutorialView.Instance.IsVisible);
    }

    [AvaloniaFact]
    public async Task An_injured_starter_is_marked_on_the_floor()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Set before the screen opens, so that the rows are built from an injured player.
        Team.ListPlayers[0].InjuryDays = 12;

        AbstractScreen lineup = run.Open<LineupScreen>();

        // Single also fails if a second starter carries the mark, and IsEffectivelyVisible leaves
        // out texts whose parent is hidden.
        Assert.Single(
            lineup.GetVisualDescendants().OfType<StarterTile>().SelectMany(tile => tile.GetVisualDescendants().OfType<NameText>()),
            text => text.IsEffectivelyVisible && text.Text == "Out 12 days");
    }

    /// <summary>
    /// The expected id is read before the first press, because the swap changes the list. The check
    /// relies on the dialog showing the candidates in the order of ListReplacements.
    /// </summary>
    private static async Task SwapWithFirst(ScreenRun run, AbstractScreen lineup, int slot, bool byKeyboard)
    {
        string starter = Team.ListPlayers[slot].Id;
        string expected = Team.ListReplacements(Team.ListPlayers[slot])[0].Id;
        StarterTile tile = lineup.GetVisualDescendants().OfType<StarterTile>().Single(tile => tile.DataContext is LineupRow row && row.PlayerId == starter);
        await Press(run, FindButton(tile, "SwapButton"), byKeyboard);
        LineupCell first = DialogLayer.Instance.GetVisualDescendants().OfType<LineupCell>().First();
        await Press(run, FindButton(first, "OpenButton"), byKeyboard);

        Assert.Equal(expected, Team.ListPlayers[slot].Id);
    }

    private static Button FindButton(Control cell, string name) => cell.GetVisualDescendants().OfType<Button>().Single(button => button.Name == name);

    private static Task Press(ScreenRun run, Button button, bool byKeyboard)
    {
        if (!byKeyboard)
        {
            return run.Click(button);
        }

        button.Focus(NavigationMethod.Tab);
        run.PressKey(Key.Enter);
        return run.Rest();
    }
}
