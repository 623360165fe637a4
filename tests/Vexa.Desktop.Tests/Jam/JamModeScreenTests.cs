/*
 * Drives the jam mode screen and its dialogs by clicks in a headless window and checks the effect
 * on the coached team. ScreenRun.Begin has to come first in a test, because Team and the screens
 * read the running career. One test pays for a merge, one reads the club list of the injury
 * activity, and one shows that a career begun without the Jam mode is kept off the screen.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Jam;

public sealed class JamModeScreenTests
{
    private static BasketballTeam Team => CoachedTeam.Find()!;

    [AvaloniaFact]
    public async Task Two_players_are_picked_and_merged_once_the_coach_has_confirmed_the_price()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Jam });
        // The price is added before the balance is noted, so the later comparisons start from a
        // sum that already includes it.
        Team.AddTrainingPoints(JamBackRoom.Prices.MergeTp);
        int points = Team.TrainingPoints;
        (BasketballPlayer first, BasketballPlayer second) = (Team.ListPlayers[1], Team.ListPlayers[3]);
        AbstractScreen screen = run.Open<JamModeScreen>(args: null);

        await run.Click(screen.GetVisualDescendants().OfType<JamActivityCell>().ElementAt(4).GetVisualDescendants().OfType<Button>().Single());
        await Pick(run, first);
        await Pick(run, second);
        // Picking both players must cost nothing yet; the balance falls only after the last button
        // of the dialog is clicked.
        Assert.Equal(points, Team.TrainingPoints);
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Last());
        await run.WaitUntil(() => !GameWorld.Current.IsBusy && Team.TrainingPoints < points);

        Assert.Equal(points - JamBackRoom.Prices.MergeTp, Team.TrainingPoints);
        Assert.False(Team.HasPlayer(first) || Team.HasPlayer(second));
        Assert.Contains(Team.ListPlayers, player => player.Name == PlayerMerger.GetName(first, second));
    }

    [AvaloniaFact]
    public async Task A_banana_peel_is_offered_for_the_own_club_last()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Jam });
        Team.AddTrainingPoints(JamBackRoom.Prices[JamActivity.Injury]);
        AbstractScreen screen = run.Open<JamModeScreen>(args: null);

        await run.Click(screen.GetVisualDescendants().OfType<JamActivityCell>().ElementAt(1).GetVisualDescendants().OfType<Button>().Single());

        RowList clubs = DialogLayer.Instance.Top!.GetVisualDescendants().OfType<RowList>().Single();
        // The index ^1 is the last row: in a list of n clubs the own one has to stand at n - 1.
        Assert.Same(Team, ((TeamPickerRow)clubs.Items[^1]!).Team);
    }

    [AvaloniaFact]
    public async Task Other_careers_have_no_back_room()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen before = run.Open<SampleScreen>();
        ScreenManager.Instance.LoadScreen<JamModeScreen>(true);
        run.Settle();
        // A refused load must leave the very same screen instance in place, not a new one of the
        // same type.
        Assert.Same(before, ScreenManager.Instance.CurrentScreen);
    }

    /// <summary>
    /// Top is read anew on each call, so the second pick works on whatever dialog is then open.
    /// Single fails when the player is missing or listed twice.
    /// </summary>
    private static async Task Pick(ScreenRun run, BasketballPlayer player) => await run.Click(
        DialogLayer.Instance.Top!.GetVisualDescendants().OfType<PlayerPickerCell>().Single(cell => ((PlayerPickerRow)cell.DataContext!).Player == player));
}
