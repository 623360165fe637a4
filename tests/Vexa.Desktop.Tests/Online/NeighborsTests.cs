/*
 * Covers the inbox, the wallpapers of the profile and the sign-up for an account. Actions go
 * through the screens, and the outcome is checked in StudioCache, in the service's own answer, or
 * in both. The second look matters because a cache that has changed doesn't prove that the change
 * was stored.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

/// <summary>What others write, how one's own window looks, and the account behind it.</summary>
public sealed class NeighborsTests
{
    private static StudioCache Studio => StudioCache.GetInstance();

    [AvaloniaFact]
    public async Task A_letter_is_read_leads_to_its_writer_and_is_thrown_away()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.ReceiveLetters();
        AbstractScreen page = run.Open<MpInboxScreen>();
        MpInboxMessage letter = Studio.ListInboxMessages!.First(message => message.Type == MpInboxMessage.LadderType);
        int count = Studio.ListInboxMessages!.Count;

        // The letter's index in the cached list is used to pick the row, which holds only while
        // the page shows the letters in that same order.
        await run.Click(page.GetVisualDescendants().OfType<ListBoxItem>().ElementAt(Studio.ListInboxMessages!.IndexOf(letter)));
        await run.WaitUntil(() => ScreenRun.FindButtons(page).Exists(button => button.Name == "WriterButton"));
        Assert.True(letter.IsRead);
        await run.Press("WriterButton");
        await run.WaitUntil(() => run.Window.GetVisualDescendants().OfType<MpProfilePopup>().Any());
        run.Window.GetVisualDescendants().OfType<MpProfilePopup>().Single().Hide();
        await run.Rest();
        await run.Press("DeleteButton");

        Assert.Equal(count - 1, Studio.ListInboxMessages!.Count);
        // The letter must be gone from the service as well, or it would come back with the next
        // fetch.
        Assert.Equal(count - 1, (await StudioApi.GetInboxMessages(BackendAccount.Instance.GetSessionId()))!.Count);
    }

    [AvaloniaFact]
    public async Task The_player_hangs_a_wallpaper_and_learns_how_others_are_earned()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Open<MpDashboardScreen>();
        await run.Press("ProfileButton");
        MpProfilePopup popup = run.Window.GetVisualDescendants().OfType<MpProfilePopup>().Single();
        List<WallpaperTile> tiles = [.. popup.GetVisualDescendants().OfType<WallpaperTile>()];

        await run.Click(tiles[2]);
        // The third tile carries background 1: the index of a tile and the id of its wallpaper
        // aren't the same.
        await run.WaitUntil(() => Studio.GetUserAccount()!.VanityBackgroundId == 1);
        // The last tile may lie outside the visible part, where a click wouldn't reach it.
        tiles[^1].BringIntoView();
        run.Settle();
        await run.Click(tiles[^1]);
        // Clicking a wallpaper that hasn't been earned must leave the stored choice at 1.
        Assert.Equal(1, (await StudioApi.GetUserAccount(BackendAccount.Instance.GetSessionId()))!.VanityBackgroundId);
    }

    [AvaloniaFact]
    public async Task A_password_brings_the_club_its_points_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        int points = Gallery.SampleSeason.Coached.TrainingPoints;
        // The second round signs up again after signing out, to show that the bonus isn't paid
        // twice.
        for (int time = 0; time < 2; time++)
        {
            AbstractScreen page = run.Open<MpAccountScreen>();
            // Hidden fields are left out, so that index 0 is the address and index 1 the password.
            // The address is typed with spaces around it.
            List<TextBox> fields = [.. page.GetVisualDescendants().OfType<TextBox>().Where(field => field.IsEffectivelyVisible)];
            (fields[0].Text, fields[1].Text) = (" coach@example.com ", "1234567");
            await run.Press("SignUpButton");
            // With the box unticked the press must have no effect. In the second round this also
            // shows that signing out has cleared the address.
            Assert.False(BackendAccount.Instance.HasEmailInAccount());
            page.GetVisualDescendants().OfType<CheckBox>().Single(box => box.IsEffectivelyVisible).IsChecked = true;
            await run.Press("SignUpButton");
            await run.WaitUntil(BackendAccount.Instance.HasEmailInAccount);
            BackendAccount.Instance.SignOut();
        }

        // Two rounds, but one bonus: the team's points may have grown by
        // AccountBonus.TrainingPoints only once.
        Assert.Equal(points + AccountBonus.TrainingPoints, BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!.TrainingPoints);
    }
}
