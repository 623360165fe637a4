/*
 * Shows the leaderboards, a tab for each, with the player's own place set apart. OnNavigateTo
 * fixes which boards there are, and choosing a tab runs OnTabSelected, UpdateUi, Load and Show in
 * turn. Nothing is requested until the player has agreed to leaderboards in his settings. Answers
 * are kept in a dictionary for the life of the screen, so a tab seen before is drawn from memory.
 * The boards must be set before the tabs, because the selected tab is an index into them.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.More;

/// <summary>What careers have reached, beside those of others: the player among his neighbours on each board.</summary>
public sealed partial class LeaderboardsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Holds only boards that were answered. A missing key therefore means not yet loaded or
    /// failed, and Load relies on that to show the error and to ask again.
    /// </summary>
    private readonly Dictionary<string, IReadOnlyList<LeaderboardEntry>> loaded = [];
    private readonly GameSettings settings = GetGameSettingsSync();
    private IReadOnlyList<string> boards = [];

    /// <summary>His team as it is called today, also before it was ever posted.</summary>
    private string? ownAvatar;

    public LeaderboardsScreen() => InitializeComponent();

    /// <summary>
    /// A tab control without a selection reports -1, which counts here as the first board. The list
    /// must not be empty when this is read.
    /// </summary>
    private string Selected => boards[Math.Max(0, Tabs.SelectedIndex)];

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LEADERBOARD";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Boards, tabs and loaded entries are still in place on the way back, so nothing is built
        // or requested again.
        if (fromBack)
        {
            return;
        }

        ShowOwnTeam();
        // The first match wins: a board asked for by the caller goes before the career's own, and
        // the full list is left for the remaining careers.
        boards = args is LeaderboardsArgs wanted ? [wanted.LeaderboardId]
            : Career.Mode.IsCollege ? [BackendAccount.CollegeBoard]
            : Career.Mode.FollowsOnePlayer ? [BackendAccount.MyPlayerScoreBoard]
            : BackendAccount.LeaderboardIds;
        // A single board needs no tabs, yet its tab is still selected below, since the selection
        // is what starts the loading.
        Tabs.IsVisible = boards.Count > 1;
        Tabs.ItemsSource = boards.Select(board => GetString($"leaderboard_{board}")).ToList();
        Tabs.SelectedIndex = 0;
    }

    /// <summary>What the career has to say on each board, with whoever made it: its coach, or the player that it follows.</summary>
    private void ShowOwnTeam()
    {
        // Without a season there is nothing to warn about, so the notice stays hidden.
        NotCounted.IsVisible = Season is { } current && !CareerGates.CanPostOnLeaderboards(current);
        if (CoachTeam is { } team)
        {
            // Show puts this in place of the avatar stored with the player's entry, so a renamed
            // team appears under its present name. It stays null without a team.
            ownAvatar = new TeamAvatar(team.City, team.Name, team.Color, team.Logo).ToString();
            BasketballPlayer? player = Career.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) : null;
            Picture face = player is null ? TeamUiUtils.GetPortrait(Person.CoachOf(team), team, hasGround: false) : TeamUiUtils.GetPortrait(player, team, hasGround: false);
            OwnFace.Source = Faces.Turn(face, Faces.Right / 2, "smirk");
        }
    }

    /// <summary>Nobody is compared with others before he wants it.</summary>
    private void UpdateUi()
    {
        AgreementLayout.IsVisible = !settings.HasEnabledLeaderboards;
        if (settings.HasEnabledLeaderboards)
        {
            Load(Selected).Watch();
        }
    }

    /// <summary>Each board once. An answer that comes when the player looks at another one waits for him.</summary>
    private async Task Load(string board)
    {
        ErrorLayout.IsVisible = false;
        if (!loaded.ContainsKey(board))
        {
            Entries.ItemsSource = null;
            LoadingText.IsVisible = true;
            if (await BackendAccount.Instance.LoadLeaderboard(board) is { } entries)
            {
                // The gift is offered with the first answer that arrives, so this has to be tested
                // before the entry is added. A failed request leaves the count at 0 and the offer
                // open.
                if (loaded.Count == 0)
                {
                    OfferGift(RewardLayout).Watch();
                }

                loaded[board] = entries;
            }
        }

        // The tab may have changed during the await. The entries are stored by then, but only the
        // board in view may touch the layout.
        if (board == Selected)
        {
            LoadingText.IsVisible = false;
            // After a failure the key is missing: the error appears over an empty list, and
            // OnAgainClick leads to a new request.
            ErrorLayout.IsVisible = !loaded.ContainsKey(board);
            Show(board, loaded.GetValueOrDefault(board, []));
        }
    }

    private void Show(string board, IReadOnlyList<LeaderboardEntry> entries)
    {
        List<LeaderboardRow> rows = [.. entries.Select(entry => LeaderboardRow.Of(entry.IsUser ? ownAvatar : entry.Avatar, entry.Position, entry.StatValue, entry.IsUser))];
        Entries.ItemsSource = rows;
        LeaderboardEntry? own = entries.FirstOrDefault(entry => entry.IsUser);
        OwnPanel.IsVisible = own is not null;
        if (own is not null)
        {
            // Rows are made in the order of the entries, and the player's row is brought into view
            // among his neighbours.
            Entries.ScrollIntoView(rows.FindIndex(row => row.IsOwn));
            // A value of 0 counts as never posted and shows a dash. Positions start at 0, so
            // position 4 with a value above 0 is shown as place 5.
            bool hasPosted = own.StatValue > 0;
            OwnPlace.Text = hasPosted ? Figures.Place(own.Position + 1) : "-";
            OwnValue.Text = hasPosted ? GetString("leaderboards_own", Figures.Grouped(own.StatValue)) : GetString("leaderboards_none_yet");
            BoardText.Text = GetString($"leaderboard_{board}_text");
        }
    }

    private void OnTabSelected(object? sender, SelectionChangedEventArgs e)
    {
        // Replacing the tabs can clear the selection for a moment, and an index of -1 should load
        // nothing.
        if (Tabs.SelectedIndex >= 0)
        {
            UpdateUi();
        }
    }

    private void OnAgainClick(object? sender, RoutedEventArgs e) => UpdateUi();

    private async void OnAcceptClick(object? sender, RoutedEventArgs e)
    {
        // UpdateUi reads this flag, so it has to be set before that call hides the agreement and
        // loads the board.
        settings.HasEnabledLeaderboards = true;
        await SaveGameSettings(settings);
        UpdateUi();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private async void OnConsumeItemClick(object? sender, RoutedEventArgs e) => await TakeGift(RewardLayout);
}
