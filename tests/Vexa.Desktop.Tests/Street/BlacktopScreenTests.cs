/*
 * Drives the blacktop screen in a headless window in two ways: opened by itself, where a crew's
 * button starts a match, and opened as a picker, where a crew's cell hands its team id to the
 * screen beneath.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Street;

public sealed class BlacktopScreenTests
{
    [AvaloniaFact]
    public async Task A_crew_is_challenged_unless_a_league_game_waits()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        // The saved game is what blocks the challenge: with it, a click on the fourth button
        // leaves the screen where it is, and once null is saved the same button leads to a match.
        BasketballDataContainer.Instance.SaveCurrentGame(TodaysMatch.Open(season));
        AbstractScreen blacktop = run.Open<BlacktopScreen>();
        List<Button> crews = [.. blacktop.GetVisualDescendants().OfType<BlacktopCell>().SelectMany(cell => cell.GetVisualDescendants().OfType<Button>())];
        Assert.Equal(GameAssets.Get<BlacktopTeams>().ListTeams.Count, crews.Count);
        await run.Click(crews[3]);
        Assert.Same(blacktop, ScreenManager.Instance.CurrentScreen);

        BasketballDataContainer.Instance.SaveCurrentGame(null);
        await run.Click(crews[3]);
        GameScreen match = await run.WaitFor<GameScreen>();
        Assert.Contains(match.GetVisualDescendants().OfType<TextBlock>(), text => text.Text == "Loudspeakers");
        ScreenManager.Instance.GoBack(true);
    }

    [AvaloniaFact]
    public async Task Another_screen_can_ask_for_a_crew()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<SampleScreen>();
        ScreenManager.Instance.LoadScreen<BlacktopScreen>(true, new BlacktopPickerArgs { IsInPickerMode = true });
        run.Settle();
        // Index 4 is the fifth cell, and the id expected back is 5, read from the last visit that
        // SampleScreen recorded.
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<BlacktopCell>().ElementAt(4));
        Assert.Equal(5, Assert.IsType<BlacktopArgs>(Assert.IsType<SampleScreen>(ScreenManager.Instance.CurrentScreen).Visits[^1].Args).TeamId);
    }
}
