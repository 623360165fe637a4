/*
 * Adds a coach from the leaderboard to the friends by tag and then calls him to a match. One text
 * field serves both buttons, so it is filled again before each press.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class FriendsTests
{
    [AvaloniaFact]
    public async Task Somebody_is_put_on_the_list_by_his_tag_and_called_from_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Open<MpDashboardScreen>();
        StudioUser coach = (await StudioApi.GetLeaderboardData(BackendAccount.Instance.GetSessionId(), "elo"))![0];
        ScreenManager.Instance.LoadScreen<MpFriendsScreen>(true);
        MpFriendsScreen page = await run.WaitFor<MpFriendsScreen>();
        run.Settle();
        TextBox field = page.GetVisualDescendants().OfType<TextBox>().Single();

        // The player's own tag goes in first. It must not end up on the list, which the check for
        // a single friend proves further down.
        field.Text = BackendAccount.Instance.GetGamerTag()!.ToLowerInvariant();
        await run.Press("AddButton");
        field.Text = coach.GamerTag!.ToLowerInvariant();
        await run.Press("AddButton");
        await run.WaitUntil(() => ListNames(page).Contains(coach.Name!));
        Assert.Equal(coach.GamerTag, Assert.Single((await BackendAccount.Instance.GetFriends())!).TitleDisplayName);

        // The same tag, now in its own spelling, must be recognised as the one added in lower case
        // and answered with a toast.
        field.Text = coach.GamerTag;
        await run.Press("AddButton");
        await run.WaitUntil(() => run.Window.GetVisualDescendants().OfType<Toast>().Any(toast => toast.Label == $"{coach.GamerTag} is on your list already."));

        field.Text = coach.GamerTag.ToLowerInvariant();
        await run.Press("CallButton");
        MpOpponentScreen opponent = await run.WaitFor<MpOpponentScreen>();
        Assert.Contains(coach.Name!, opponent.GetVisualDescendants().OfType<TextBlock>().Select(text => text.Text));
    }

    private static List<string?> ListNames(MpFriendsScreen page) => [.. page.GetVisualDescendants().OfType<TextBlock>().Select(text => text.Text)];
}
