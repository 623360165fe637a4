/*
 * Walks through the dungeon: choosing shoes, playing a match, taking loot, facing a keeper and
 * being paid at the end. The run's state lies in DungeonEngine's player data, which exists only
 * while one is below, whereas the team and its coins outlast it. Later rooms are reached by
 * setting CurrentStep directly after SampleDungeon.GoDown, since that call provides the data to
 * change. Screens are then loaded afresh so that they pick the state up.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class DungeonTests
{
    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    [AvaloniaFact]
    public async Task One_goes_down_plays_a_match_and_finds_the_same_room_after_a_walk()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<DungeonStartScreen>();
        // Stats of 99 tilt the match strongly towards the team, as the test counts on getting one
        // step further by it.
        Engine.FindDungeonTeam()!.ListPlayers.ForEach(player => player.SetAllStatsToX(99));
        await run.Press("Equip0");
        await run.WaitUntil(() => DialogLayer.Instance.Top is DungeonEquipmentPopup);
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<DungeonItemBonusCell>().First());
        await run.Press("StartButton");
        await run.WaitFor<DungeonPlayScreen>();
        // One pair was chosen for one player, so the run carries exactly one entry.
        Assert.Single(Engine.GetDungeonPlayerData()!.MapPlayerIdAndShoeId);

        await run.Press("PlayButton");
        await run.WaitFor<GameScreen>();
        await run.Press("SkipQuarterButton");
        await run.Press("SkipGameButton");
        await run.WaitFor<GameScoreScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.WaitFor<DungeonPlayScreen>();
        Assert.Equal(1, Engine.GetDungeonPlayerData()!.CurrentStep);

        await run.Press("PlayButton");
        await run.WaitUntil(() => Find<DungeonLoot>().IsVisible);
        // The room is left without choosing any loot. Loading the start screen has to lead back to
        // the play screen, where the same step offers loot again.
        ScreenManager.Instance.GoBack(true);
        ScreenManager.Instance.LoadScreen<DungeonStartScreen>(true);
        await run.WaitFor<DungeonPlayScreen>();
        await run.PressEnter();
        await run.WaitUntil(() => Find<DungeonLoot>().IsVisible);
        // The 2 key chooses from the loot, which adds one item and moves the run from step 1 to
        // step 2.
        run.PressKey(Key.D2);
        await run.WaitUntil(() => Engine.GetDungeonPlayerData()!.CurrentStep == 2);
        Assert.Single(Engine.GetDungeonPlayerData()!.ListCurrentItems);

        ScreenManager.Instance.GoBack(true);
        ScreenManager.Instance.LoadScreen<DungeonStartScreen>(true);
        Assert.IsType<DungeonPlayScreen>(ScreenManager.Instance.CurrentScreen);
        ScreenManager.Instance.GoBack(true);
        // While a run is on, the start screen leads straight down again, so going back to it would
        // hold the player in a circle.
        Assert.IsNotType<DungeonStartScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_keeper_is_looked_in_the_eye_before_his_match_and_one_may_still_turn_back()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MpDashboardScreen>();
        SampleDungeon.GoDown();
        // Step and dungeon are set by hand to stand before a keeper without playing the rooms
        // above.
        Engine.GetDungeonPlayerData()!.CurrentStep = 20;
        StudioCache.GetInstance().GetDungeonUserProfile()!.CurrentDungeonIndex = 3;
        // It leads straight on, and nothing of the street is seen behind the rooms.
        ScreenManager.Instance.LoadScreen<DungeonStartScreen>(true);
        Assert.IsType<DungeonPlayScreen>(ScreenManager.Instance.CurrentScreen);
        Assert.Single(ScreenManager.Instance.Children.OfType<AbstractScreen>(), screen => screen.IsVisible);
        await run.PressEnter();
        await run.WaitUntil(() => Find<DungeonGate>().IsVisible);
        // The focus must be on this button, because the last Enter below is meant to start the
        // match with it.
        Assert.Equal("TipOffButton", (run.Window.FocusManager?.GetFocusedElement() as Button)?.Name);
        run.PressKey(Key.Escape);
        // Escape only closes the gate; the same room can then be entered again.
        Assert.False(Find<DungeonGate>().IsVisible);
        await run.PressEnter();
        await run.WaitUntil(() => Find<DungeonGate>().IsVisible);
        await run.PressEnter();
        await run.WaitFor<GameScreen>();
    }

    [AvaloniaFact]
    public async Task The_last_room_pays_and_leads_back_up()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleDungeon.GoDown();
        DungeonPlayerData below = Engine.GetDungeonPlayerData()!;
        // The step counts the rooms left behind: it was 1 after the first match. A value equal to
        // the number of steps therefore means that none remains.
        below.CurrentStep = DungeonRun.FindDungeon()!.ListSteps.Count;
        int coins = Engine.FindDungeonTeam()!.SoftCurrency;
        // The shoes are entered on the team and not on the run, because the run is gone after the
        // payment.
        Engine.FindDungeonTeam()!.MapPlayerIdAndShoeId[Engine.FindDungeonTeam()!.ListPlayers[4].EventId!] = "pair_10";
        ScreenManager.Instance.LoadScreen<DungeonPlayScreen>(true);
        await run.WaitUntil(() => DialogLayer.Instance.Top is DungeonEndPopup);
        await run.PressEnter();
        await run.WaitFor<DungeonStartScreen>();
        // The end pays 1000 coins and removes the run's data, which is what lets a new descent
        // begin.
        Assert.Equal((coins + 1000, null), (Engine.FindDungeonTeam()!.SoftCurrency, Engine.GetDungeonPlayerData()));

        // Whoever wore shoes the last time has them on again.
        await run.Press("StartButton");
        await run.WaitFor<DungeonPlayScreen>();
        Assert.Equal(["pair_10"], Engine.GetDungeonPlayerData()!.MapPlayerIdAndShoeId.Values);
    }

    /// <summary>
    /// Looks at the current screen on each call, so a wait follows a change of screens. Exactly one
    /// control of the type must exist there.
    /// </summary>
    private static T Find<T>() where T : Control => ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<T>().Single();
}
