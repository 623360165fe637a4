using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Online;

public sealed class StationTests
{
    [AvaloniaFact]
    public async Task New_tasks_call_from_the_hub_until_the_coach_has_been_at_the_station()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        AbstractScreen hub = run.Open<NextGameScreen>();
        await run.WaitUntil(() => FindCall(hub) is not null);
        await run.Click(FindCall(hub)!);
        MpStationScreen station = await run.WaitFor<MpStationScreen>();
        await run.WaitUntil(() => FindTrains(station).Count == 6);
        run.Settle();
        await run.Click(FindTrains(station)[0]);
        await run.WaitFor<MpTasksScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.WaitFor<MpStationScreen>();
        ScreenManager.Instance.GoBack(true);
        hub = await run.WaitFor<NextGameScreen>();
        run.Settle();
        Assert.Null(FindCall(hub));
    }

    [AvaloniaFact]
    public async Task One_players_career_has_a_way_to_its_pass()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        SampleFranchisePlayer.Prosper();
        AbstractScreen home = run.Open<MyFranchisePlayerScreen>();
        string name = TranslationService.Instance.GetString("station_title");
        await run.Click(ScreenRun.FindButtons(home).Single(button => AutomationProperties.GetName(button) == name));
        MpStationScreen station = await run.WaitFor<MpStationScreen>();
        // The rope and the pass: all others are for coaches.
        await run.WaitUntil(() => FindTrains(station).Count == 2);
        run.Settle();
        await run.Click(FindTrains(station)[1]);
        run.Settle();
        await run.Click(FindTrains(station)[1]);
        await run.WaitFor<BattlePassScreen>();
    }

    private static Button? FindCall(AbstractScreen hub) =>
        ScreenRun.FindButtons(hub).Find(button => button.DataContext is HubCall call && call.Screen == typeof(MpStationScreen));

    private static List<Button> FindTrains(AbstractScreen station) => ScreenRun.FindButtons(station).FindAll(button => button.Classes.Contains("drawn"));
}
