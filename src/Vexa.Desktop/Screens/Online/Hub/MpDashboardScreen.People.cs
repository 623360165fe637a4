/*
 * Loads letters and news, words their doors, and opens the profile of whoever is clicked in a
 * window. ShowNeighbours fills neighbors in step with windows, so an index found in one is valid
 * in the other.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What others have written, and the way to their windows.</summary>
public sealed partial class MpDashboardScreen
{
    /// <summary>
    /// Null where nobody stands in the window.
    /// </summary>
    private readonly StudioUser?[] neighbors = new StudioUser?[4];
    private bool hasNews;

    private async Task LoadLetters()
    {
        if (await StudioApi.GetInboxMessages(GetSessionId()).OrNothing() is { } letters)
        {
            Studio.ListInboxMessages = letters;
        }
    }

    /// <summary>
    /// Only the first entry decides whether there is something new; an empty list counts as read.
    /// </summary>
    private async Task LoadNews() => hasNews = await Studio.LoadNews() is { Count: > 0 } news && !Studio.HasReadNews(news[0]);

    private string? DescribeLetters() => Studio.CountUnreadLetters() is var count and > 0 ? GetString("mp_letters_new", count) : null;

    private string? DescribeNews() => GetString(hasNews ? "mp_news_new" : "mp_news_read");

    private void OnWindowClick(object? sender, RoutedEventArgs e)
    {
        // The sender is the control around the window, hence the comparison with Parent. An
        // unknown sender gives -1 and is ignored.
        if (Array.FindIndex(windows, window => window.Parent == sender) is var index and >= 0 && neighbors[index] is { } coach)
        {
            MpProfilePopup.Open(this, coach);
        }
    }

    private void OnProfileClick(object? sender, RoutedEventArgs e)
    {
        if (CurrentMpProfile is { } user)
        {
            MpProfilePopup.Open(this, user);
        }
    }
}
