/*
 * Follows an expedition from the offer to the artefact, with the game restarted at each stop, and
 * checks an early end and the hiring of a crew. OpenMuseum brings up the main screen, Travel lets
 * games pass until the crew needs the coach. The engine holds the current expedition, and the
 * tests compare it with what the screens show. An expedition that is over stays current until its
 * end has been shown on a screen.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Stadiums;

public sealed class ExpeditionTests
{
    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    [AvaloniaFact]
    public async Task An_expedition_is_sent_and_advised_and_comes_home_with_the_program_closed_in_between()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await OpenMuseum(run);
        await run.Press("StoryButton");
        AbstractScreen offers = await run.WaitFor<ExpeditionAvailableExpeditionsScreen>();
        // Takes the first offer that isn't hard. The cells have to stand in the order of the
        // engine's list, and at least one offer has to qualify, since ElementAt can't take -1.
        int easiest = Engine.GetAvailableListExpeditions().FindIndex(offer => offer.Difficulty != Expedition.ExpeditionDifficulty.Hard);
        await run.Click(offers.GetVisualDescendants().OfType<AvailableExpeditionCell>().ElementAt(easiest));
        // With so much money nothing that happens can make them turn back.
        offers.GetVisualDescendants().OfType<ListBox>().Single().SelectedIndex = (int)Expedition.BudgetLevel.High;
        await run.Press("StartButton");
        await run.WaitFor<ExpeditionMainScreen>();
        string city = Engine.GetCurrentExpedition()!.City;

        // Goes on only while there is an unfinished expedition; a null from Travel ends the loop
        // just as a finished one does.
        while (Travel() is { IsFinished: false })
        {
            // The restart comes before the story is opened, so the choice has to be restored from
            // what was stored.
            DataContainer.Instance.RestartGame();
            await OpenMuseum(run);
            await run.Press("StoryButton");
            AbstractScreen story = await run.WaitFor<ExpeditionStoryScreen>();
            int step = Engine.GetCurrentExpedition()!.NextStepIndex;
            run.PressKey(Key.D1);
            // One answer moves the story on by exactly one step, and its choices disappear so that
            // it can't be given twice.
            Assert.Equal(step + 1, Engine.GetCurrentExpedition()!.NextStepIndex);
            Assert.Empty(story.GetVisualDescendants().OfType<ExpeditionChoiceCell>());
            await run.Press("ContinueButton");
            await run.WaitFor<ExpeditionMainScreen>();
        }

        DataContainer.Instance.RestartGame();
        // The finished expedition has survived the restart as well. Opening the museum then closes
        // it, which is why the city is checked first.
        Assert.Equal(city, Engine.GetCurrentExpedition()!.City);
        AbstractScreen museum = await OpenMuseum(run);
        Assert.Null(Engine.GetCurrentExpedition());
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "MoveButton"));

        // Exactly one artefact can be clicked, the one that was brought home.
        Assert.Single(museum.GetVisualDescendants().OfType<ExpeditionArtefactCell>(), cell => cell.GetVisualDescendants().OfType<Button>().Single().IsEnabled);
        await OpenMuseum(run);
        // The return is reported once: a second visit opens no dialog.
        Assert.Null(DialogLayer.Instance.Top);
    }

    [AvaloniaFact]
    public async Task A_crew_that_has_had_enough_is_asked_nothing_more()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Engine.StartExpedition(CoachedTeam.Find()!, Engine.GetAvailableListExpeditions()[0], Expedition.BudgetLevel.Low);
        // Travel first brings the crew to a stop where it would have a choice; only then is its
        // morale taken away.
        Travel()!.AddMorale(-100);
        await OpenMuseum(run);
        await run.Press("StoryButton");
        AbstractScreen story = await run.WaitFor<ExpeditionStoryScreen>();

        Assert.Empty(story.GetVisualDescendants().OfType<ExpeditionChoiceCell>());
        await run.Press("ContinueButton");
        await run.WaitFor<ExpeditionMainScreen>();
        // Continuing from the story ends the expedition, and the crew comes home without an
        // artefact.
        Assert.Null(Engine.GetCurrentExpedition());
        Assert.Empty(Engine.GetExpeditionCrew().ListArtefactIds);
    }

    [AvaloniaFact]
    public async Task An_empty_platform_still_lets_the_coach_ask_for_others()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = CoachedTeam.Find()!;
        team.AddTrainingPoints(50_000);
        // Hires until nobody is left to choose from. The third argument is the first crew member's
        // id, or null while the crew is empty. If a hire failed, the same candidate would come up
        // forever, so the assertion stops the loop.
        while (Engine.GetListAvailableArcheologists().FirstOrDefault() is { } candidate)
        {
            Assert.True(Engine.HireArcheologist(team, candidate, Engine.GetExpeditionCrew().ListArcheologists.FirstOrDefault()?.Id));
        }

        ScreenManager.Instance.LoadScreen<ExpeditionAvailableCrewScreen>(true);
        AbstractScreen platform = await run.WaitFor<ExpeditionAvailableCrewScreen>();
        await run.Press("RefreshButton");
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Last());
        // After the confirmation the platform is filled again with the full number that the data
        // asks for.
        Assert.Equal(Engine.ExpeditionsData.AvailableArcheologists, platform.GetVisualDescendants().OfType<ArcheologistCell>().Count());
    }

    private static async Task<AbstractScreen> OpenMuseum(ScreenRun run)
    {
        // Going back to SampleScreen first makes the museum open anew on each call, also from
        // within one of its own screens.
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen<ExpeditionMainScreen>(true);
        AbstractScreen museum = await run.WaitFor<ExpeditionMainScreen>();
        run.Settle();
        return museum;
    }

    /// <summary>Home games pass until the crew stops.</summary>
    private static Expedition? Travel()
    {
        // Stops on a choice or when no expedition is left, so the result may be null. A finished
        // expedition is returned, too, and callers have to check IsFinished.
        while (Engine.GetCurrentExpedition() is { HasChoiceToMake: false })
        {
            Engine.OnGameEnd();
        }

        return Engine.GetCurrentExpedition();
    }
}
