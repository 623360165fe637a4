/*
 * Lays out the news like a newspaper page, with the first item as the lead and the others below
 * it. A fresh visit marks the news as read through StudioCache and then waits for the items; a
 * return keeps the page as it is.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The street's newspaper: the latest story on top, the older ones below it.</summary>
public sealed partial class MpNewsScreen : AbstractScreen
{
    public MpNewsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_NEWS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (!fromBack)
        {
            StudioCache.GetInstance().ReadNews();
            UpdateUi().Watch();
        }
    }

    private async Task UpdateUi()
    {
        IReadOnlyList<TitleNewsItem>? news = await StudioCache.GetInstance().LoadNews();
        // The news arrives after an await. If the player has gone elsewhere by then, neither the
        // toast nor Finish may touch the screen he is on now.
        if (ScreenManager.CurrentScreen != this)
        {
            return;
        }

        // Null counts as a failed load and closes the screen, while an empty list only hides the
        // lead.
        if (news is null)
        {
            ToastWithTranslation("whats_new_error");
            Finish(true);
            return;
        }

        LoadingText.IsVisible = false;
        Lead.IsVisible = news.Count > 0;
        // The day comes from the game's clock, not from the stories.
        Today.Text = GameWorld.Current.Clock.GetLocalNow().ToString("D", CultureInfo.CurrentCulture);
        (LeadTitle.Text, LeadText.Text) = news.Count > 0 ? (news[0].Title, news[0].Body) : ("", "");
        Stories.Children.Clear();
        // The first item is already the lead; with one item or none, Skip leaves nothing to add.
        Stories.Children.AddRange(news.Skip(1).Select(CreateStory));
    }

    private static Border CreateStory(TitleNewsItem story) => new()
    {
        Padding = new Thickness(14, 0, 14, 24),
        Child = new StackPanel
        {
            Spacing = 6,
            Children =
            {
                new Border { Height = 1, Background = Brushes.Black, Opacity = 0.25, Margin = new Thickness(0, 0, 0, 8) },
                new TextBlock { Text = story.Title, FontSize = 18, LineHeight = 24, FontWeight = FontWeight.Bold, TextWrapping = TextWrapping.Wrap },
                new TextBlock { Text = story.Body, Classes = { "body" }, LineHeight = 22, TextWrapping = TextWrapping.Wrap },
            },
        },
    };

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
