/*
 * Plays ranked and friendly duels with a single player and checks who is offered them in a solo
 * career. The duel tests fetch the account from the service before and after, and take the score
 * from the chalk picture on the wall in between. Comparing the two accounts shows what a duel
 * costs and moves: energy and rating when ranked, neither when a friend is called.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class DuelTests
{
    [AvaloniaFact]
    public async Task A_duel_is_chalked_on_the_wall_moves_the_rating_and_stands_on_the_board()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.SendPlayer();
        AbstractScreen screen = run.Open<MpMyPlayerScreen>();
        // The control is kept because its IsEnabled tells two things: that a duel can begin, and
        // later that it is over.
        Button play = screen.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "RankedButton");
        await run.WaitUntil(() => play.IsEnabled);
        StudioUser before = await AskStudio();

        await run.Press("RankedButton");
        PictureView wall = screen.GetVisualDescendants().OfType<PictureView>().Single(view => view.Name == "Chalk");
        // The button may still be enabled just after the press, so the picture is awaited as well.
        await run.WaitUntil(() => play.IsEnabled && wall.Source is not null);

        StudioUser after = await AskStudio();
        Assert.Equal(before.MyPlayerRankedEnergy - 1, after.MyPlayerRankedEnergy);
        ChalkPicture score = Assert.IsType<ChalkPicture>(wall.Source);
        // Only the higher score is bounded: the winner ends with 21 or 22, whoever he is.
        Assert.InRange(Math.Max(score.Own, score.Other), 21, 22);
        // The rating must rise exactly when the player wins. After 21 to 15 both sides are true;
        // after 15 to 21 both are false, so a loss must not raise it.
        Assert.Equal(score.Own > score.Other, after.MyPlayerRankedElo > before.MyPlayerRankedElo);
        List<StudioUser> board = (await StudioApi.GetLeaderboardData(BackendAccount.Instance.GetSessionId(), BackendAccount.MyPlayerEloBoard))!;
        Assert.Equal(after.MyPlayerRankedElo, board.Single(user => user.GamerTag == after.GamerTag).Score);
    }

    [AvaloniaFact]
    public async Task A_friend_is_called_by_his_tag_and_plays_what_the_player_likes()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.SendPlayer();
        AbstractScreen screen = run.Open<MpMyPlayerScreen>();
        Button call = screen.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "FriendButton");
        await run.WaitUntil(() => call.IsEnabled);
        StudioUser before = await AskStudio();
        string tag = (await StudioApi.GetLeaderboardData(BackendAccount.Instance.GetSessionId(), "elo"))![0].GamerTag!;

        await run.Press("FriendButton");
        TextBox field = DialogLayer.Instance.Top!.GetVisualDescendants().OfType<TextBox>().Single();
        // The tag is typed in lower case to show that the search doesn't depend on capitals.
        field.Text = tag.ToLowerInvariant();
        await run.PressEnter();
        await run.WaitUntil(() => DialogLayer.Instance.Top is GenericStringPickerPopup);
        run.Settle();
        // The picker has other buttons too, perhaps; only those with the menu-item class are
        // choices, and the first is taken.
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!).Find(button => button.Classes.Contains("menu-item"))!);

        PictureView wall = screen.GetVisualDescendants().OfType<PictureView>().Single(view => view.Name == "Chalk");
        await run.WaitUntil(() => call.IsEnabled && wall.Source is not null);
        Assert.InRange(Assert.IsType<ChalkPicture>(wall.Source).Own, 0, 22);
        StudioUser after = await AskStudio();
        // A duel with a friend must leave both the energy and the rating as they were.
        Assert.Equal((before.MyPlayerRankedEnergy, before.MyPlayerRankedElo), (after.MyPlayerRankedEnergy, after.MyPlayerRankedElo));
    }

    /// <summary>Where a single player's career can't post his score, others can't meet him either.</summary>
    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Duels_are_all_that_a_career_as_one_player_has_online(bool isChallengeMode)
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.SendPlayer();
        SampleFranchisePlayer.Begin();
        // Set before the screen opens, so that the menu is built with the mode already in place.
        MyPlayerEngine.GetInstance().GetPlayer()!.IsChallengeMode = isChallengeMode;
        run.Open<MyFranchisePlayerScreen>();
        Button online = run.Window.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "OnlineItem");

        // Effective visibility also counts hidden parents, so it doesn't matter which level of the
        // menu hides the item.
        Assert.Equal(isChallengeMode, online.IsEffectivelyVisible);
        if (isChallengeMode)
        {
            await run.Click(online);
            await run.WaitFor<MpMyPlayerScreen>();
        }
    }

    /// <summary>
    /// Asks the service each time instead of reading StudioCache, so the tests compare what is
    /// stored there and not what a screen has put into the cache.
    /// </summary>
    private static async Task<StudioUser> AskStudio() => (await StudioApi.GetUserAccount(BackendAccount.Instance.GetSessionId()))!;
}
