/*
 * Plays one saga series from the maps screen to its result popup and follows both ways out of it.
 * Each round goes from the map through the plans popup to the score and back, and must cost
 * exactly one energy.
 */
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Online;

public sealed class SagaTests
{
    [AvaloniaFact]
    public async Task A_series_is_played_to_its_end_and_then_the_bus_drives_on_or_home()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MpSagaMapsScreen>();
        int energy = StudioCache.GetInstance().GetUserAccount()!.SagaEnergy;
        await run.Press("JoinButton");
        int games = 0;
        while (SagaTrip.FindCurrentLevel() is { Id: 4 })
        {
            await run.WaitFor<MpSagaScreen>();
            await run.Press("PlayButton");
            await run.WaitUntil(() => DialogLayer.Instance.Top is PlansPopup);
            await run.PressEnter();
            await run.WaitFor<GameScoreScreen>();
            games++;
            Assert.Equal(energy - games, StudioCache.GetInstance().GetUserAccount()!.SagaEnergy);
            // The score has to be left here, because the next round begins by waiting for the map
            // and the result popup is awaited below it.
            ScreenManager.Instance.GoBack(true);
        }

        // One game may already end the series, two at most.
        Assert.InRange(games, 1, 2);
        await run.WaitUntil(() => DialogLayer.Instance.Top is SagaResultPopup);
        await run.PressEnter();
        if (SagaTrip.FindCurrentLevel() is { } next)
        {
            Assert.Equal(5, next.Id);
            MpSagaScreen map = await run.WaitFor<MpSagaScreen>();
            await run.WaitUntil(() => map.Bus.Way == 5);
        }
        else
        {
            await run.WaitFor<MpSagaMapsScreen>();
        }
    }
}
