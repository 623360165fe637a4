using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Every title of the street with whoever holds it, the latest first.</summary>
public sealed partial class MpHistoryScreen : AbstractMpScreen
{
    public MpHistoryScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_HISTORY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            LoadHistory().Watch();
        }
    }

    private async Task LoadHistory()
    {
        List<MpHistoryEntry>? entries = await StudioApi.GetMpHistory(GetSessionId()).OrNothing();
        if (!await WaitUntilSeen())
        {
            return;
        }

        if (entries is not { Count: > 0 })
        {
            Logger.LogWarning("No history loaded");
            ToastWithTranslation("mp_rankings_error");
            Finish(true);
            return;
        }

        LoadingText.IsVisible = false;
        Titles.ItemsSource = entries.ConvertAll(title => HistoryRow.WithHolder(title, title.User?.GamerTag == CurrentMpProfile?.GamerTag ? CoachTeam : null));
    }

    private async void OnRowOpened(object? sender, RowOpenedEventArgs e) => await CopyToClipboard(((HistoryRow)e.Item).GamerTag ?? "", "mp_gamer_tag_hint_friend");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
