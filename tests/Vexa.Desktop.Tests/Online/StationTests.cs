/*
 * Walks the ways into and out of the station screen: from the hub's call, from the franchise
 * player's page, and on to the tasks and the battle pass. A layout test checks that the hanging
 * clock leaves the heading free. The tests share two finders, one for the hub's call and one for
 * the drawn buttons of the station.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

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
        // The hub is taken anew from the wait, so the search for the call runs on the screen that
        // is shown now.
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
        // Index 1 is the second drawn button in the order of the visual tree. The list is searched
        // again for the second click, so no button from before the settling is used.
        await run.Click(FindTrains(station)[1]);
        run.Settle();
        await run.Click(FindTrains(station)[1]);
        await run.WaitFor<BattlePassScreen>();
    }

    /// <summary>It hangs over today, and the heading stands at the left.</summary>
    [AvaloniaTheory]
    [InlineData(5)]
    [InlineData(6)]
    public async Task The_clock_never_hangs_over_the_heading(int daysUntil)
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Clock.Stop();
        // The clock is stopped and moved before the station opens, so the page is laid out for a
        // day five or six days on.
        run.Clock.Advance(TimeSpan.FromDays(daysUntil));
        AbstractScreen station = run.Open<MpStationScreen>();
        run.Settle();
        Control clock = station.GetVisualDescendants().OfType<SceneView>().Single(scene => scene.Scene == "train.clock");
        StackPanel heading = station.GetVisualDescendants().OfType<StackPanel>().Single(panel => panel.Name == "Heading");
        Assert.All(heading.Children, text => Assert.False(FindPlace(clock).Intersects(FindPlace(text))));

        // Both rectangles are measured from the station's top left corner, otherwise Intersects
        // would compare places in different parents. TranslatePoint gives null for a control
        // outside the station's tree, and Value then throws.
        Rect FindPlace(Control control) => new(control.TranslatePoint(default, station)!.Value, control.Bounds.Size);
    }

    /// <summary>
    /// The call is known by the screen it leads to, not by its name or text. Null means that the
    /// hub is not calling, which the first test expects at its end.
    /// </summary>
    private static Button? FindCall(AbstractScreen hub) =>
        ScreenRun.FindButtons(hub).Find(button => button.DataContext is HubCall call && call.Screen == typeof(MpStationScreen));

    private static List<Button> FindTrains(AbstractScreen station) => ScreenRun.FindButtons(station).FindAll(button => button.Classes.Contains("drawn"));
}
