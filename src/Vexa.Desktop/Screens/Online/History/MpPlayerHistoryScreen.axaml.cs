/*
 * Shows the online seasons and titles of one coach, be it the player or somebody else. Arriving
 * picks a gamer tag and starts LoadHistory, which fetches the history and the profile, and
 * UpdateUi then fills the two lists. When either answer is missing, the page reports an error and
 * closes itself, so UpdateUi can count on both.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A coach's seasons on the ladder, and what he has won.</summary>
public sealed partial class MpPlayerHistoryScreen : AbstractMpScreen
{
    public MpPlayerHistoryScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_HISTORY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back from a further page keeps the lists that are already loaded.
        if (!fromBack)
        {
            LoadHistory((args as MpFriendsArgs)?.TagToAddAsFriend ?? CurrentMpProfile?.GamerTag ?? "").Watch();
        }
    }

    /// <summary>Who can't be found has no page: the player is told, and goes back.</summary>
    private async Task LoadHistory(string gamerTag)
    {
        bool isOwn = gamerTag == CurrentMpProfile?.GamerTag;
        // This request starts before the history is awaited, so both run side by side. The
        // player's own profile is at hand and costs no request.
        Task<StudioUser?> profile = isOwn ? Task.FromResult(CurrentMpProfile) : StudioApi.GetFriendProfileAccount(GetSessionId(), gamerTag);
        MpPlayerHistoryEntry? history = await StudioApi.GetMpPlayerHistory(GetSessionId(), gamerTag).OrNothing();
        StudioUser? coach = await profile.OrNothing();
        if (!await WaitUntilSeen())
        {
            return;
        }

        if (history is not { Success: true } || coach is null)
        {
            Logger.LogWarning("No history loaded");
            DisplayMpError(history);
            Finish(true);
            return;
        }

        // On the player's own page the team of the running career goes first; otherwise the club
        // is taken from the profile.
        SportsTeam club = isOwn && CoachTeam is { } own ? own : CoachWindow.GetClub(coach);
        Window.ShowAtHome(coach, club);
        (CoachName.Text, ClubName.Text) = (club.CoachName, club.ToString());
        UpdateUi(history.ListSeasons ?? [], history.ListTitles ?? []);
    }

    private void UpdateUi(List<MpPlayerSeasonHistoryEntry> seasons, List<MpHistoryEntry> titles)
    {
        string[] leagues = GetStringArray("mp_league_levels");
        // A league index beyond the list of names gives an empty name instead of an exception.
        Seasons.ItemsSource = seasons.ConvertAll(season => HistoryRow.Of(season, leagues.ElementAtOrDefault(season.LeagueIndex) ?? ""));
        Titles.ItemsSource = titles.ConvertAll(HistoryRow.Of);
        (LoadingPanel.IsVisible, TitlesHead.IsVisible) = (false, titles.Count > 0);
        EmptyPanel.IsVisible = titles.Count == 0 && seasons.Count == 0;
        Sections.IsVisible = !EmptyPanel.IsVisible;
    }

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_window");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
