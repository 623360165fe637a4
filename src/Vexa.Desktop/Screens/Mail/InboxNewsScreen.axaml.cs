/*
 * Fills the news page in three parts: cuttings from the inbox, a rack of magazine covers, and the
 * feed. On the first visit OnNavigateTo marks the news as read and runs ShowNews, ShowMagazines
 * and the feed's update. ShowNews alternates large cells with two-column grids from AddColumns,
 * while ShowMagazines stacks covers on a canvas. Both only add to their panels, so coming back
 * refreshes nothing but the feed. Cuttings and covers alike open their article by the tag id of
 * their message.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>The league's news as cuttings, the season's magazines on their rack, and everything that people say.</summary>
public sealed partial class InboxNewsScreen : AbstractPlayerScreen
{
    /// <summary>Every so many pieces of news one is large.</summary>
    private const int BigEvery = 7;

    /// <summary>A large one with a row below it.</summary>
    private const int FewNews = 3;

    private const double CoverWidth = 176;
    private const double PrintedWidth = 600;

    /// <summary>How far an older issue looks out behind the next.</summary>
    private const double CoverStep = 40;

    /// <summary>
    /// Each older cover hangs this much lower and is this much / 1.5, about 5.3, narrower than the
    /// one before it.
    /// </summary>
    private const double CoverDrop = 8;

    /// <summary>In the panel's colour, so that each cover ends where the next one begins.</summary>
    private const double CoverEdge = 3;

    private const int MostCovers = 4;

    public InboxNewsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_NEWS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            // The coach may have posted something.
            if (Season is { } posted)
            {
                Feed.UpdateUi(this, posted.ListTeams);
            }

            return;
        }

        Career.Inbox.MarkNewsAsRead();
        if (Season is { } current && CoachTeam is { } team)
        {
            ShowNews(current, team);
            ShowMagazines(current);
            Feed.UpdateUi(this, current.ListTeams);
        }
    }

    private void ShowNews(BasketballSeason current, BasketballTeam team)
    {
        List<PostmanMessage> news = Career.Inbox.GetListMessagesForInbox(true);
        // Stays empty until the first small piece: place 0 is a large one and place 1 calls
        // AddColumns, so there are columns before any cell is put into them.
        StackPanel[] columns = [];
        for (int i = 0; i < news.Count; i++)
        {
            PostmanMessage message = news[i];
            bool hasArticle = Career.Articles.GetArticleById(message.TagId) is not null;
            // With 7, the places 0, 7 and 14 are large, and the six after each share one grid.
            if (i % BigEvery == 0)
            {
                InboxNewsBigCell big = new();
                big.ReadAsked += () => OnMessageClick(message);
                big.SetBigMessage(message, current, team, hasArticle, shouldAnimate: i == 0);
                Cuttings.Children.Add(big);
            }
            else
            {
                if (i % BigEvery == 1)
                {
                    // Each large piece is followed by a new grid; cells put into the old one would
                    // appear above it.
                    columns = AddColumns();
                }

                InboxNewsCell cell = new();
                cell.ReadAsked += () => OnMessageClick(message);
                cell.SetMessage(message, current, team, hasArticle);
                // Places 1 to 6 become 0 to 5 and then alternate: 1, 3 and 5 go left, 2, 4 and 6
                // go right.
                columns[(i % BigEvery - 1) % columns.Length].Children.Add(cell);
            }
        }

        News.IsVisible = news.Count > 0;
        EmptyView.IsVisible = news.Count == 0;
        PressRoom.IsVisible = news.Count <= FewNews;
        Wall.Source = PressWallPicture.Of(team, ActualThemeVariant == ThemeVariant.Light);
    }

    /// <summary>Cuttings are of different lengths, so each column goes its own way.</summary>
    private StackPanel[] AddColumns()
    {
        StackPanel left = new(), right = new() { [Grid.ColumnProperty] = 1 };
        Grid grid = new() { ColumnDefinitions = new ColumnDefinitions("*,*"), Children = { left, right } };
        // Bound rather than copied, so the gaps between and within the columns follow the spacing
        // of the cuttings when it changes.
        grid[!Grid.ColumnSpacingProperty] = Cuttings[!StackPanel.SpacingProperty];
        left[!StackPanel.SpacingProperty] = right[!StackPanel.SpacingProperty] = Cuttings[!StackPanel.SpacingProperty];
        Cuttings.Children.Add(grid);
        return [left, right];
    }

    /// <summary>This season's issues, the newest in front. Older ones are pulped when the season ends.</summary>
    private void ShowMagazines(BasketballSeason current)
    {
        foreach (PostmanMessage message in Career.Inbox.GetListAllMessages().Where(message => message.Tag == BasePostmanEngine.MagazineTag).Reverse())
        {
            // Counts only covers already on the rack, so a message whose article is gone, or is no
            // magazine issue, leaves no hole in the stack.
            int place = Covers.Children.Count;
            if (place == MostCovers || Career.Articles.GetArticleById(message.TagId) is not { } article || MagazineIssue.Of(article) is not { } issue)
            {
                continue;
            }

            // From 176 for the front cover down to 160 for the fourth.
            double width = CoverWidth - place * CoverDrop / 1.5;
            MagazineCover cover = new();
            PictureView.SetPixelScale(cover, width / PrintedWidth * 2);
            cover.Show(issue, current, message.SeasonNumber);
            Button button = new()
            {
                Classes = { "bare" },
                Padding = default,
                CornerRadius = new CornerRadius(4),
                Width = width,
                ZIndex = -place,
                Content = new Viewbox { Child = cover, Margin = new Thickness(0, 0, CoverEdge, 0) },
            };
            // Bound to the resource, so the edge that the margin leaves free takes the new colour
            // when the theme changes.
            button.Bind(BackgroundProperty, button.GetResourceObservable("s1"));
            // Adding what the cover lost in width keeps the right edges exactly one step apart.
            // The fourth starts at 120 + 176 - 160 = 136 and ends at 296, which is 120 beyond the
            // front one.
            Canvas.SetLeft(button, place * CoverStep + CoverWidth - width);
            Canvas.SetTop(button, place * CoverDrop);
            AutomationProperties.SetName(button, article.Title);
            ToolTip.SetTip(button, article.Title);
            // The tag id can't be null here, since an article has been found by it above.
            button.Click += (_, _) => DisplayArticle(message.TagId!);
            Covers.Children.Add(button);
        }

        Kiosk.IsVisible = Covers.Children.Count > 0;
    }

    private void OnPostClick(object? sender, RoutedEventArgs e) => NavigateToScreen<PersonaCreatorScreen>();

    private void OnMessageClick(PostmanMessage message)
    {
        // News without a tag has nothing to open, so the click stays without sound or effect.
        if (message.TagId is { Length: > 0 } article)
        {
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.CLICK, true);
            DisplayArticle(article);
        }
    }
}
