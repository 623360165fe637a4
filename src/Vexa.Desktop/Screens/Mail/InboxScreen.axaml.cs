/*
 * Keeps the list of letters and the open letter in step with the inbox. UpdateUi reloads messages
 * and rows and sets the selection; a change of selection leads through OnLetterChosen to Open,
 * which shows the letter and marks it as read. Deleting, putting back and deleting all change the
 * inbox first and then reload through UpdateUi. Coming back goes through ShowChanges, which
 * reloads only if the messages differ.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>The coach's letters, the newest first, and beside them the one that lies open.</summary>
public sealed partial class InboxScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Runs parallel to the rows: the same index means the same letter in both, and in the list on
    /// screen. Replace the two together.
    /// </summary>
    private List<PostmanMessage> messages = [];
    private List<InboxRow> rows = [];

    /// <summary>Thrown away since the coach came, the last on top: the bin is near the answers.</summary>
    private readonly Stack<(PostmanMessage Message, int Place)> deleted = [];

    public InboxScreen()
    {
        InitializeComponent();
        Letter.ParentScreen = this;
        Letter.DeleteAsked += OnDeleteMessageClick;
        // Gives the keyboard focus back to the chosen row, if the list has a container for it at
        // the moment.
        Letter.Answered += () => Letters.ContainerFromIndex(Letters.SelectedIndex)?.Focus();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_INBOX_LIST";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            ShowChanges();
            return;
        }

        if (Career.Mode.FollowsOnePlayer)
        {
            Career.Inbox.CleanInboxForMyPlayerMode(MyPlayerEngine.GetInstance().GetPlayer()?.DoesNotWantToManageStadium == true);
        }

        UpdateUi(0);
    }

    /// <summary>What the open letter asked for may be done by now, and somebody may have answered.</summary>
    private void ShowChanges()
    {
        List<PostmanMessage> now = Career.Inbox.GetListMessagesForInbox(false);
        // With the same letters in the same order the rows can stay, and only the open letter is
        // shown anew.
        if (now.SequenceEqual(messages))
        {
            Open(Letters.SelectedIndex);
        }
        else
        {
            // Looks for the open letter by its id, as its place may have moved. If it is gone,
            // FindIndex gives -1 and the first letter opens instead.
            UpdateUi(Math.Max(0, now.FindIndex(message => message.Id == messages.ElementAtOrDefault(Letters.SelectedIndex)?.Id)));
        }
    }

    private void UpdateUi(int opened)
    {
        if (Season is not { } current || CoachTeam is not { } team)
        {
            Finish(true);
            return;
        }

        messages = Career.Inbox.GetListMessagesForInbox(false);
        rows = messages.ConvertAll(message =>
        {
            Correspondent sender = Correspondent.Of(message, current, team);
            return new InboxRow(message.Id, sender.Name, message.Subject)
            {
                Portrait = sender.GetPicture(hasGround: true),
                Role = sender.Role,
                Date = LetterDate.Describe(message, current),
                IsUnread = !message.IsRead,
            };
        });
        Letters.ItemsSource = rows;
        Mail.IsVisible = ReadButton.IsVisible = DeleteAllButton.IsVisible = rows.Count > 0;
        Empty.IsVisible = rows.Count == 0;
        // Comes after messages and rows are set, because Open reads both. Once the last of five
        // letters is deleted, index 4 becomes 3; an empty list gives -1, which selects nothing.
        Letters.SelectedIndex = Math.Min(opened, rows.Count - 1);
        CountLetters();
    }

    private void OnLetterChosen(object? sender, SelectionChangedEventArgs e) => Open(Letters.SelectedIndex);

    private void Open(int index)
    {
        // An index of -1 comes here when the selection is emptied, for example with no letters
        // left.
        if (index < 0 || index >= messages.Count || Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        PostmanMessage message = messages[index];
        Letter.Show(new ReceivedLetter(current, message), current, team);
        // Only an unread letter changes the inbox, its row and the count, so opening it again
        // costs no further update.
        if (!message.IsRead)
        {
            Career.Inbox.MarkAsRead(message, true);
            rows[index].IsUnread = false;
            CountLetters();
        }
    }

    private void CountLetters()
    {
        int unread = messages.Count(message => !message.IsRead);
        Subtitle = messages.Count == 0 ? null : GetString("mail_count", unread, messages.Count);
        ReadButton.IsEnabled = unread > 0;
    }

    private void OnMarkAllReadClick(object? sender, RoutedEventArgs e)
    {
        foreach (PostmanMessage message in messages)
        {
            Career.Inbox.MarkAsRead(message, false);
        }

        // One call after the loop covers all the letters, where Open marks a single one and makes
        // no such call.
        Career.Inbox.SaveMessages();
        rows.ForEach(row => row.IsUnread = false);
        CountLetters();
    }

    private void OnDeleteMessageClick()
    {
        if (Letters.SelectedIndex is var index and >= 0)
        {
            // DeleteMessage returns the place that PutBackMessage needs later. This has to happen
            // before UpdateUi, which replaces the messages that the index refers to.
            deleted.Push((messages[index], Career.Inbox.DeleteMessage(messages[index])));
            UndoButton.IsVisible = true;
            // The same index now belongs to the letter that followed, so that one opens.
            UpdateUi(index);
        }
    }

    private void OnPutBackClick(object? sender, RoutedEventArgs e)
    {
        if (deleted.TryPop(out (PostmanMessage Message, int Place) last))
        {
            Career.Inbox.PutBackMessage(last.Message, last.Place);
            UndoButton.IsVisible = deleted.Count > 0;
            // The row is looked up afresh in the reloaded list instead of being taken from the
            // stored place.
            UpdateUi(Career.Inbox.GetListMessagesForInbox(false).IndexOf(last.Message));
        }
    }

    private async void OnDeleteAllClick(object? sender, RoutedEventArgs e)
    {
        ConfirmPopup question = new(GetString("mail_delete_all_title"), GetString("mail_delete_all_text"), GetString("mail_delete_all_keep"), GetString("mail_delete_all"), isDestructive: true);
        if (await question.Show())
        {
            Career.Inbox.DeleteAllMessages();
            // Letters deleted one by one earlier can't be put back after this either.
            deleted.Clear();
            UndoButton.IsVisible = false;
            UpdateUi(0);
        }
    }
}
