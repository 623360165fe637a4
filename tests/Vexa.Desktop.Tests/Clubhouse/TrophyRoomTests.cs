/*
 * Checks the trophy room of the coach and that of another club in a headless window. The first
 * test gives the team its rings before a screen is opened, then follows them from the room to the
 * hub, where the achievement appears. The second passes another team's id with AwardsArgs and
 * looks at what the room shows and hides.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Clubhouse;

public sealed class TrophyRoomTests
{
    private static AchievementsEngine Engine => AchievementsEngine.GetInstance();

    [AvaloniaFact]
    public async Task Ten_rings_earn_an_achievement_which_the_hub_celebrates()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Ids come from the catalogue's first ten rings. ToList is there for ForEach, which a
        // plain sequence lacks.
        GameAssets.Get<CollectableRings>().ListRings.Take(10).ToList().ForEach(ring => SampleSeason.Coached.AddRing(ring.Id));
        ScreenManager.Instance.SwitchTo<ClubhouseScreen>();
        await run.Press("AwardsButton");
        AwardsScreen room = await run.WaitFor<AwardsScreen>();
        Assert.Equal(10, room.GetVisualDescendants().OfType<Button>().Count(button => button.Classes.Contains("ring")));
        await run.Press("RingsButton");
        await run.WaitFor<CollectableRingsScreen>();

        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        NextGameScreen hub = await run.WaitFor<NextGameScreen>();
        // The celebration may come some time after the hub, so it is awaited before the engine is
        // read.
        await run.WaitUntil(() => hub.GetVisualDescendants().OfType<UnlockedAchievementView>().Any());
        Assert.Equal(["rings_10"], Engine.GetListUnlockedAchievements());
        // Once celebrated, the achievement must have left the queue, or it would still be waiting
        // to be shown.
        Assert.Empty(Engine.ListAchievementsToUnlock);
    }

    [AvaloniaFact]
    public async Task Another_club_shows_its_trophies_but_not_the_coachs_hands()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam other = BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != SampleSeason.Coached);
        ScreenManager.Instance.LoadScreen<AwardsScreen>(true, new AwardsArgs(other.Id));
        run.Settle();
        AwardsScreen room = await run.WaitFor<AwardsScreen>();

        // The hands are still in the tree, as Single demands, but they must not be visible.
        Assert.False(room.GetVisualDescendants().OfType<RingHands>().Single().IsVisible);
        Assert.Contains(room.GetVisualDescendants().OfType<TextBlock>(), text => text.IsEffectivelyVisible && text.Text == other.CoachName);

        Button trophy = room.GetVisualDescendants().OfType<Button>().First(button => button.Classes.Contains("trophy"));
        await run.Click(trophy);
        Assert.True(trophy.Flyout!.IsOpen);
        run.PressKey(Key.Escape);
        Assert.False(trophy.Flyout.IsOpen);
        // Escape closes the trophy's flyout and nothing more: the room itself stays open.
        Assert.Same(room, ScreenManager.Instance.CurrentScreen);
    }
}
