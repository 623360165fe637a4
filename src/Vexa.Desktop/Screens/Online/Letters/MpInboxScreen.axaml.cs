/*
 * Shows the inbox as a list of letters with the chosen one open beside it. The letters come from
 * Studio if it already has them, otherwise from the studio's server, and UpdateUi turns them into
 * rows and selects one. That selection drives the rest through OnLetterChosen, which fills in the
 * details, looks up the writer and marks the letter as read. Rows and messages are matched by
 * index, so the two lists must keep the same order and length.
 */
using System.Globalization;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What people across the street have written. Beside an open letter stands whoever wrote it, at his window.</summary>
public sealed partial class MpInboxScreen : AbstractMpScreen
{
    /// <summary>
    /// This is the very list that Studio holds, so a removal or a read mark made here is still
    /// there on the next visit.
    /// </summary>
    private List<MpInboxMessage> listMessages = [];
    private List<InboxRow> rows = [];
    /// <summary>
    /// Also tells a late answer about a writer whether its letter is still the open one.
    /// </summary>
    private MpInboxMessage? selectedMessage;
    private StudioUser? writer;

    public MpInboxScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_INBOX";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On a return the letters, the selection and the open details are still in place.
        if (fromBack)
        {
            return;
        }

        if (Studio.ListInboxMessages is { } known)
        {
            listMessages = known;
            UpdateUi(0);
        }
        else
        {
            LoadMessages().Watch();
        }
    }

    private async Task LoadMessages()
    {
        if (await Ask(GetString("mp_inbox_loading"), () => StudioApi.GetInboxMessages(GetSessionId())) is { } loaded)
        {
            Studio.ListInboxMessages = listMessages = loaded;
            UpdateUi(0);
        }
    }

    /// <param name="opened">The place of the letter that lies open, as far as there are so many.</param>
    private void UpdateUi(int opened)
    {
        // Built in the order of listMessages, because OnLetterChosen uses one index for both
        // lists.
        rows = listMessages.ConvertAll(message => new InboxRow(message.Id, GetString(GetKind(message).Name), message.Title)
        {
            Portrait = ScenePicture.Of(GetKind(message).Icon, CoachTeam),
            Date = TimeUtils.TimestampToDateTime(message.Date).ToString("M", CultureInfo.CurrentCulture),
            IsUnread = !message.IsRead,
        });
        Letters.ItemsSource = rows;
        EmptyView.IsVisible = rows.Count == 0;
        // After the last of three letters is deleted, opened is 2 and two rows remain, so Min(2,
        // 1) opens the new last one. With no rows it gives -1, which selects nothing.
        Letters.SelectedIndex = Math.Min(opened, rows.Count - 1);
    }

    private static (string Name, string Icon) GetKind(MpInboxMessage message) => message.Type switch
    {
        MpInboxMessage.ContestType => ("mp_inbox_contest", "title.contest"),
        MpInboxMessage.RoadTripType => ("saga_title", "trip.rose"),
        MpInboxMessage.TowerType => ("mp_inbox_tower", "title.tower"),
        MpInboxMessage.LadderType => ("mp_inbox_ladder", "item.binoculars"),
        MpInboxMessage.WeeklyEventType => ("mp_inbox_week", "title.week"),
        MpInboxMessage.DailyEventType => ("mp_inbox_tonight", "ball.big"),
        MpInboxMessage.CustomLeagueType => ("mp_inbox_league", "fridge.magnet"),
        _ => ("mp_inbox_general", "sill.letters"),
    };

    private async void OnLetterChosen(object? sender, SelectionChangedEventArgs e)
    {
        // Clearing the selection also raises this event, with -1; there is no letter to show then.
        if (Letters.SelectedIndex is not (>= 0 and var index))
        {
            return;
        }

        MpInboxMessage message = selectedMessage = listMessages[index];
        DetailsTitle.Text = message.Title;
        DetailsText.Text = message.Text.FromHtml();
        DateTime date = TimeUtils.TimestampToDateTime(message.Date);
        DetailsDate.Text = $"{date.ToString("D", CultureInfo.CurrentCulture)} - {date.ToString("t", CultureInfo.CurrentCulture)}";
        bool leadsToLeague = message.Type == MpInboxMessage.CustomLeagueType;
        // A league letter can be followed even without a link, since OnLinkClick leads from it to
        // the leagues.
        VisitButton.IsVisible = message.HasLink() || leadsToLeague;
        VisitButton.Content = string.IsNullOrEmpty(message.LinkText) ? GetString("mp_inbox_visit") : message.LinkText;
        Details.IsVisible = true;
        AnimationUtils.FadeIn(Details, AnimationUtils.MediumAnimationTime).Watch();
        // Not awaited, so the letter can be read while its writer is still being looked up.
        ShowWriter(message).Watch();
        if (!message.IsRead)
        {
            // Marked here before the studio is told, so the row changes at once and choosing the
            // letter again sends nothing more, even if the call fails.
            message.IsRead = true;
            rows[index].IsUnread = false;
            await StudioApi.SetInboxReadStatus(GetSessionId(), message.Id).OrNothing();
        }
    }

    /// <summary>Only coaches have a window here.</summary>
    private async Task ShowWriter(MpInboxMessage message)
    {
        // The previous writer goes first; otherwise he would stand beside the new letter until the
        // answer comes, or for good if there is none.
        writer = null;
        WriterButton.IsVisible = false;
        // In a league letter the TagId names a league, not a coach, so it isn't looked up. The
        // last comparison comes after the await and drops the answer if another letter has been
        // opened or this one closed.
        if (message.Type != MpInboxMessage.CustomLeagueType && !string.IsNullOrEmpty(message.TagId)
            && await StudioApi.GetFriendProfileAccount(GetSessionId(), message.TagId).OrNothing() is { } coach && selectedMessage == message)
        {
            writer = coach;
            Writer.Show(coach, turn: -0.6);
            WriterName.Text = coach.Name;
            AutomationProperties.SetName(WriterButton, coach.Name);
            WriterButton.IsVisible = true;
        }
    }

    private void CloseDetails()
    {
        selectedMessage = null;
        // With the selection cleared, choosing the same letter again counts as a change and opens
        // it.
        Letters.SelectedIndex = -1;
        Details.IsVisible = false;
    }

    private void OnCloseDetailsClick(object? sender, RoutedEventArgs e) => CloseDetails();

    /// <summary>It is gone here, whatever the studio says.</summary>
    private async void OnDeleteMessageClick(object? sender, RoutedEventArgs e)
    {
        if (selectedMessage is { } message)
        {
            // The index is taken before the removal. The next letter then moves up into that place
            // and is opened: deleting the first of three opens what was the second.
            int index = listMessages.IndexOf(message);
            listMessages.RemoveAt(index);
            CloseDetails();
            UpdateUi(index);
            await StudioApi.DeleteInboxMessage(GetSessionId(), message.Id).OrNothing();
        }
    }

    private void OnLinkClick(object? sender, RoutedEventArgs e)
    {
        if (selectedMessage is not { } message)
        {
            return;
        }

        // A link goes first, even in a league letter. Otherwise it is a league letter, as
        // VisitButton is hidden for the others, and its TagId becomes the league wanted on the
        // next screen.
        if (message.HasLink())
        {
            OpenLink(message.Link!);
        }
        else
        {
            NavigateToScreen<MpCustomLeagueMyLeaguesScreen>(new MpCustomLeaguesArgs(message.TagId));
        }
    }

    private void OnWriterClick(object? sender, RoutedEventArgs e)
    {
        if (writer is { } coach)
        {
            MpProfilePopup.Open(this, coach);
        }
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_letters");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
