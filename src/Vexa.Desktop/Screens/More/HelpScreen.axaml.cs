/*
 * Lists the help pages under section headings, filters them by a search and shows the chosen one.
 * UpdateUi builds the rows from Pages and the query; Select then sets the list's selection, and
 * OnRowSelected answers that change by having OnMessageClick fill in the page. Select has to come
 * after UpdateUi, since it looks only among the rows now listed. The field isOnline narrows Pages
 * to the online section, so it is set before both on arrival.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.More;

/// <summary>The help book: its contents by section, a search in all pages, and the open one.</summary>
public sealed partial class HelpScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Indexed by the number of a page's section, so the order has to follow HelpSection. Nine
    /// scenes cover sections 0 to 8; a higher one would throw when its page is opened.
    /// </summary>
    private static readonly string[] Scenes =
        ["room.office", "room.lockers", "room.hall", "room.bleachers", "monument.square", "room.home", "room.kitchen", "fair.ground", "room.press"];

    private bool isOnline;

    public HelpScreen()
    {
        InitializeComponent();
        Adviser.Person = AlfredHelpView.Himself;
        // The hands take their skin from the adviser's portrait, so this reads his picture after
        // the person was set; the cast throws if that picture is of another kind.
        Hands.Source = ScenePicture.Of("rung.hands", null) with { Skin = PortraitArt.Instance.Skins[((PortraitPicture)Adviser.Source!).Face.Skin] };
        if (!AppConsts.HasStudioPages)
        {
            // Nobody would answer.
            Actions.Remove(SupportButton);
        }
    }

    /// <summary>All pages, in the order in which other screens count them.</summary>
    private List<HelpMessage> Pages => isOnline
        ? GameAssets.Get<HelpMessages>().ListMessages.FindAll(message => message.Section == HelpMessage.HelpSection.Online)
        : GameAssets.Get<HelpMessages>().ListMessages;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back nothing is rebuilt, so the search and the open page stay.
        if (fromBack)
        {
            return;
        }

        if (Season is not null)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.ReadHelp);
        }

        HelpArgs? wanted = args as HelpArgs;
        // When there are no online pages the whole book is shown, rather than an empty list.
        isOnline = wanted?.IsMpHelp == true && GameAssets.Get<HelpMessages>().ListMessages.Exists(message => message.Section == HelpMessage.HelpSection.Online);
        UpdateUi();
        // A VisitId counts from 0 through Pages as stored, not as sorted in the list: 3 is the
        // fourth stored page, or the fourth online one in an online book. It goes before a
        // ReferenceId, which counts only when the VisitId is negative. A number past the end or an
        // unknown id gives null, and Select then opens the first page.
        HelpMessage? page = wanted switch
        {
            { VisitId: >= 0 and int place } => Pages.ElementAtOrDefault(place),
            { ReferenceId: { Length: > 0 } id } => Pages.Find(message => message.ReferenceId == id),
            _ => null,
        };
        Select(page);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_HELP";

    private void UpdateUi()
    {
        string query = SearchField.Text?.Trim() ?? "";
        string[] sections = GetStringArray("help_sections");
        List<HelpRow> rows = [];
        // Groups come in the order in which their first page appears, so sorting first puts the
        // headings in section order. A section without a hit gets no heading.
        foreach (IGrouping<HelpMessage.HelpSection, HelpMessage> section in Pages
            .Where(message => query.Length == 0 || message.Contains(query))
            .OrderBy(message => message.Section).ThenBy(message => message.OrderInSection)
            .GroupBy(message => message.Section))
        {
            rows.Add(new HelpRow(sections[(int)section.Key], null));
            rows.AddRange(section.Select(message => new HelpRow(message.GetTitle(), message)));
        }

        Contents.ItemsSource = rows;
        NothingFound.IsVisible = rows.Count == 0;
        DetailsLayout.IsVisible = Illustration.IsVisible = rows.Count > 0;
    }

    /// <summary>Opens a page, or the first one when the book doesn't have it.</summary>
    private void Select(HelpMessage? message)
    {
        // Headings have a null message, so if they weren't left out, Select(null) would find the
        // first heading instead of falling back to the first page.
        List<HelpRow> pages = [.. Contents.Items.OfType<HelpRow>().Where(row => row.IsPage)];
        if ((pages.Find(row => row.Message == message) ?? pages.FirstOrDefault()) is { } row)
        {
            Contents.SelectedItem = row;
            Contents.ScrollIntoView(row);
        }
    }

    private void OnMessageClick(HelpMessage message)
    {
        Illustration.Scene = Scenes[(int)message.Section];
        DetailsSection.Text = GetStringArray("help_sections")[(int)message.Section];
        DetailsTitle.Text = message.GetTitle();
        DetailsText.Markup = message.GetText();
        // Scrolls to the top, or the new page would open as far down as the last one was read.
        DetailsLayout.Offset = default;
    }

    private void OnRowSelected(object? sender, SelectionChangedEventArgs e)
    {
        // A cleared selection doesn't match, and the page shown last stays.
        if (Contents.SelectedItem is HelpRow { Message: { } message })
        {
            OnMessageClick(message);
        }
    }

    /// <summary>Headings can't be chosen.</summary>
    private void OnRowPrepared(object? sender, ContainerPreparedEventArgs e) => e.Container.IsEnabled = (Contents.Items[e.Index] as HelpRow)?.IsPage == true;

    /// <summary>The book opens at the first page that was found.</summary>
    private void OnSearchTextChanged(object? sender, TextChangedEventArgs e)
    {
        UpdateUi();
        // With no hits this selects nothing, and UpdateUi has already hidden the page.
        Select(null);
    }

    private void OnChatClick(object? sender, RoutedEventArgs e)
    {
        SendEvent("EVENT_HELP_CHAT");
        OnSupportClick();
    }

    private void OnAdviceClick(object? sender, RoutedEventArgs e)
    {
        AlfredService.Instance.ResetVisitedMessages();
        ToastWithTranslation("help_advice_reset");
    }
}
