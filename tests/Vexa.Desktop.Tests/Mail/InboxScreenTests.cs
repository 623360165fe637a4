/*
 * Checks the inbox screen against the career's mail: letters are sent through Career.Inbox, the
 * screen is opened, and clicks or keys act on the letter that lies open. The tests follow an
 * answer through deleting, undoing and a restart, the sender shown for a free agent, and what a
 * letter offers depending on morale, trade offers and its week. After a change the screen is
 * looked up through ScreenManager again, since another instance may be standing there.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Mail;

public sealed class InboxScreenTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [AvaloniaFact]
    public async Task A_letter_is_answered_once_and_the_answer_stays()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        // The order of sending decides the rows: the deadline letter, sent last, takes index 0 and
        // the player's reaction index 1.
        Career.Inbox.AddTradeRumorPlayerReactionMessage(team.ListPlayers[2], team, Season.ListTeams.First(other => other != team));
        Career.Inbox.SendTradeDeadlineMessages(team);
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        run.Settle();
        await run.Click(run.Window.GetVisualDescendants().OfType<SideBarItem>().Single(item => item.Name == "InboxItem"));
        InboxScreen inbox = await run.WaitFor<InboxScreen>();

        // The newest lies open, the player's is below it.
        RowList letters = inbox.GetVisualDescendants().OfType<RowList>().Single();
        // The letter that lies open counts as read at once, so the first value is already false.
        Assert.Equal([false, true], letters.ItemsSource!.Cast<InboxRow>().Take(2).Select(row => row.IsUnread));
        Point bin = FindBin();
        await run.Click(letters.ContainerFromIndex(1)!);
        Assert.False(((InboxRow)letters.SelectedItem!).IsUnread);
        List<Button> answers = FindAnswers();
        Assert.Equal(3, answers.Count);
        Assert.Equal(bin, FindBin()); // Whoever throws one letter after the other away answers none by accident.
        answers[1].Focus();
        run.PressKey(Key.Enter);
        run.PressKey(Key.Enter); // He hasn't read yet what he has written.

        Assert.Empty(FindAnswers());
        // Kept to compare with after the undoing, so it has to be a list of its own that the
        // deletions below don't shorten.
        List<PostmanMessage> all = Career.Inbox.GetListMessagesForInbox(false);
        PostmanMessage message = all[1];
        await run.Press("DeleteButton");
        // No letter is chosen between the two presses: the selection has to move on by itself, or
        // the second would have nothing to throw away.
        await run.Press("DeleteButton");
        Assert.Equal(all.Count - 2, Career.Inbox.GetListMessagesForInbox(false).Count);
        await run.Press("UndoButton");
        await run.Press("UndoButton");
        // Both letters have to come back at their old places, as the lists are compared in order.
        Assert.Equal(all, Career.Inbox.GetListMessagesForInbox(false));
        // Made from the message itself and not read from the screen, so the text shown is checked
        // against what the mail holds.
        string answer = new ReceivedLetter(Season, message).Answer!;
        Assert.Equal(answer, FindText("AnswerText"));

        // Also after the game was closed in between.
        DataContainer.Instance.RestartGame();
        run.Open<InboxScreen>(args: null);
        // The letter is found by its id, which holds across the restart, when rows and messages
        // may be new objects.
        ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<RowList>().Single().SelectedIndex = ((List<InboxRow>)ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<RowList>().Single().ItemsSource!).FindIndex(row => row.MessageId == message.Id);
        run.Settle();
        Assert.Equal(answer, FindText("AnswerText"));
        Assert.Empty(FindAnswers());

        // TranslatePoint gives null for a control that is no longer in the same visual tree, so
        // the inbox must still be shown when this is called.
        Point FindBin() => inbox.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "DeleteButton").TranslatePoint(default, inbox)!.Value;

        // Buttons inside a hidden parent don't count, so an answered letter may keep them as long
        // as they can't be seen.
        static List<Button> FindAnswers() =>
            [.. ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().Where(button => button.Classes.Contains("answer") && button.IsEffectivelyVisible)];

        static string? FindText(string name) =>
            ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<LinkableText>().Single(text => text.Name == name && text.IsEffectivelyVisible).Markup;
    }

    [AvaloniaFact]
    public async Task A_free_agent_writes_with_his_own_face()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballPlayer player = Season.GetFreeAgentsTeam().ListPlayers[0];
        Career.Inbox.SendContractOfferRefusal(player, SampleSeason.Coached, new SportsContract(2, 1, false, false), null, null, false);
        run.Open<InboxScreen>(args: null);
        InboxRow letter = ((List<InboxRow>)ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<RowList>().Single().ItemsSource!)[0];

        // The position is the index into the translated names: a 2 would pick the third of them.
        Assert.Equal((player.Name, TranslationService.Instance.GetStringArray("player_positions")[player.Position]), (letter.Sender, letter.Role));
        // The team is null here because he is in the free agents' pool.
        Assert.Equal(TeamUiUtils.GetPortrait(player, null), letter.Portrait);
    }

    [AvaloniaFact]
    public async Task What_a_letter_asks_is_done_from_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        BasketballPlayer player = team.ListPlayers[3];
        player.CurrentContract = new SportsContract(1, 20, false, false);
        player.NextContract = null;
        Career.Inbox.SendTradeDeadlineMessages(team);
        // Sent last, so this letter lies open at index 0 with the deadline letter below it.
        Career.Inbox.SendContractExpiringMessage(team, player);
        // The morale falls after the letter was sent. Whether the contract can be offered must
        // therefore be decided when the letter is shown, not when it is written.
        player.AddOrRemoveMorale(-100);
        ScreenManager.Instance.SwitchTo<InboxScreen>();
        run.Settle();
        Assert.Equal((false, true), (IsSeen("ActionButton"), IsSeen("NoContract")));

        player.AddOrRemoveMorale(100);
        ScreenManager.Instance.SwitchTo<InboxScreen>();
        await run.Press("ActionButton");
        Assert.IsType<Screens.Roster.ContractOfferScreen>(ScreenManager.Instance.CurrentScreen);

        // A letter that came meanwhile lies on top, and the coach is still at his.
        Career.Inbox.SendTradeDeadlineMessages(team);
        ScreenManager.Instance.GoBack(true);
        run.Settle();
        RowList letters = ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<RowList>().Single();
        // The new letter takes index 0 and pushes the contract letter from 0 to 1. The selection
        // follows the letter and doesn't stay at the row.
        Assert.Equal((4, 1), (letters.ItemCount, letters.SelectedIndex));
        letters.SelectedIndex = 0;
        await run.Press("ActionButton");
        Assert.IsType<TradesScreen>(ScreenManager.Instance.CurrentScreen);
        ScreenManager.Instance.GoBack(true);

        BasketballTeam other = Season.ListTeams.First(club => club != team);
        // One stored offer has to give exactly one line in the letter, which Single below demands.
        DataContainer.Instance.SaveTradeOffers([new TradeOffer(other.Id, team.Id, [other.ListPlayers[0].Id], [player.Id], false, false)]);
        ScreenManager.Instance.SwitchTo<InboxScreen>();
        run.Settle();
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<OfferLine>().Single());
        Assert.IsType<TradesScreen>(ScreenManager.Instance.CurrentScreen);

        // The letter of another week doesn't speak of this week's offer.
        Career.Inbox.SendTradeOffersMessage(team, 1);
        ScreenManager.Instance.SwitchTo<InboxScreen>();
        run.Settle();
        // The offer shows once in the letter open at first and must be gone in the one below it,
        // so the line belongs to a letter and not to the whole screen.
        Assert.Single(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<OfferLine>());
        ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<RowList>().Single().SelectedIndex = 1;
        run.Settle();
        Assert.Empty(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<OfferLine>());

        // A control that exists but is hidden, itself or through a parent, counts as not seen.
        static bool IsSeen(string name) =>
            ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Control>().Any(control => control.Name == name && control.IsEffectivelyVisible);
    }
}
