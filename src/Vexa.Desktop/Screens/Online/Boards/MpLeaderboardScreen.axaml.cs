using Avalonia;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The ranking of the street: the fire escape with the player on it, and the boards. A mode's own board stands there alone.</summary>
public sealed partial class MpLeaderboardScreen : AbstractMpScreen
{
    private const string EloBoard = "elo";
    private const int Best = 3;
    private static readonly TimeSpan BeforeOthersMoveIn = TimeSpan.FromMilliseconds(400);

    /// <summary>What lies side by side.</summary>
    private static readonly string[][] Shared =
    [
        [EloBoard, "contestPoints", MpTowerScreen.MpTowerLeaderboard, WorldLeaderboardId],
        [CityModeLeaderboardId, CityModeTowerLeaderboardId],
    ];

    /// <summary>The keys of each board's name and of what counts there.</summary>
    private static readonly Dictionary<string, (string Name, string Figure)> Boards = new()
    {
        [EloBoard] = ("mp_game_ranked", "mp_board_rating"),
        ["contestPoints"] = ("mp_door_contest", "mp_board_points"),
        [MpTowerScreen.MpTowerLeaderboard] = ("mp_tower", "mp_board_floors"),
        [WorldLeaderboardId] = ("mp_board_world", "mp_board_rating"),
        [BackendAccount.MyPlayerEloBoard] = ("mp_door_duels", "mp_board_rating"),
        [CityModeLeaderboardId] = ("city_board", "mp_board_points"),
        [CityModeTowerLeaderboardId] = ("city_board_tower", "city_board_level"),
        ["weeklyLiveEventPoints"] = ("weekly_game", "mp_board_points"),
        ["arenaDailyPoints"] = ("mp_door_arena", "mp_board_points"),
        [MpLiveEventScreen.TournamentLeaderboardId] = ("live_board", "mp_board_points"),
        ["cardsTower"] = ("mp_door_cards", "mp_cards_board_levels"),
        ["mp_dungeon"] = ("mp_door_dungeon", "mp_board_points"),
    };

    private readonly Dictionary<string, List<StudioUser>> loaded = [];
    private string leaderboardId = EloBoard;

    public MpLeaderboardScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "EVENT_TOURNAMENT_LEADERBOARD";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        if (CoachTeam is not { } team || CurrentMpProfile is not { } user)
        {
            Finish(true);
            return;
        }

        leaderboardId = (args as MpLeaderboardArgs)?.LeaderboardId ?? EloBoard;
        ShowHouse(team, user, Studio.GetNeighbours());
        string[] tabs = Array.Find(Shared, boards => boards.Contains(leaderboardId)) ?? [leaderboardId];
        Tabs.ItemsSource = tabs.Select(board => GetString(Describe(board).Name)).ToList();
        Tabs.SelectedIndex = Array.IndexOf(tabs, leaderboardId);
        Tabs.SelectionChanged += (_, _) => Choose(tabs[Math.Max(0, Tabs.SelectedIndex)]);
        Choose(leaderboardId);
        MeetNeighbours(team, user).Watch();
    }

    private static (string Name, string Figure) Describe(string board) => Boards.GetValueOrDefault(board, ("mp_sill_ranking", "mp_board_points"));

    private async Task MeetNeighbours(BasketballTeam team, StudioUser user)
    {
        // The world's board is long: first the house is seen, then more people move in.
        await Task.Delay(BeforeOthersMoveIn);
        if (await Load(WorldLeaderboardId) is { } everybody && IsOnTop)
        {
            ShowHouse(team, user, everybody);
        }
    }

    /// <summary>Duels have ratings of their own, and so a ladder.</summary>
    private void ShowHouse(BasketballTeam team, StudioUser user, IEnumerable<StudioUser> coaches)
    {
        Func<StudioUser, int> getElo = leaderboardId == BackendAccount.MyPlayerEloBoard ? coach => coach.MyPlayerRankedElo : coach => coach.Elo;
        House.Show(team, getElo(user), coaches.Where(coach => !IsOwn(coach)), getElo);
    }

    /// <summary>Each board once. The world's is long, so all are read on a worker. Nothing when it can't be had.</summary>
    private async Task<List<StudioUser>?> Load(string board)
    {
        if (loaded.TryGetValue(board, out List<StudioUser>? known))
        {
            return known;
        }

        string? session = GetSessionId();
        Task<List<StudioUser>?> request = Task.Run(() => board switch
        {
            WorldLeaderboardId => StudioApi.GetWorldRankingsLeaderboardData(session),
            CityModeLeaderboardId or CityModeTowerLeaderboardId => StudioApi.GetCityLeaderboardData(session, board),
            _ => StudioApi.GetLeaderboardData(session, board),
        });
        if (await request.OrNothing() is { } users)
        {
            loaded[board] = users;
            return users;
        }

        return null;
    }

    /// <summary>Who can't see a board goes back.</summary>
    private async Task LoadLeaderboard(string board)
    {
        List<StudioUser>? users = await Load(board);
        if (board != leaderboardId || !IsOnTop)
        {
            return;
        }

        if (users is null)
        {
            DisplayNetworkError();
            Finish(true);
            return;
        }

        OnLeaderboardLoaded(users);
    }

    private void OnLeaderboardLoaded(List<StudioUser> users)
    {
        users = leaderboardId == WorldLeaderboardId ? users : ChooseVisible(users);
        bool hasGap = users.Count > Best && users[Best].Rank > Best + 1;
        Coaches.ItemsSource = users.Select((coach, index) => CoachRow.Of(coach, IsOwn(coach) ? CoachTeam : null) with { IsCut = hasGap && index == Best - 1 }).ToList();
        LoadingText.IsVisible = false;
    }

    /// <summary>The first three and the nearest of the others: as many as there is room for, so that nobody has to look for himself.</summary>
    private List<StudioUser> ChooseVisible(List<StudioUser> users)
    {
        int place = users.Find(IsOwn)?.Rank ?? 0;
        int room = Math.Max(0, (int)(Coaches.Bounds.Height / Coaches.RowHeight) - Best);
        return [.. users.Take(Best).Concat(users.Skip(Best).OrderBy(coach => Math.Abs(coach.Rank - place)).Take(room).OrderBy(coach => coach.Rank))];
    }

    /// <summary>In another window there is room for more or fewer.</summary>
    private void OnListChanged(object? sender, AvaloniaPropertyChangedEventArgs e)
    {
        if ((e.Property == BoundsProperty || e.Property == RowList.RowHeightProperty) && IsOnTop && loaded.TryGetValue(leaderboardId, out List<StudioUser>? users))
        {
            OnLeaderboardLoaded(users);
        }
    }

    private bool IsOwn(StudioUser coach) => coach.GamerTag == CurrentMpProfile?.GamerTag;

    private void Choose(string board)
    {
        leaderboardId = board;
        FigureTitle.Text = GetString(Describe(board).Figure);
        LoadLeaderboard(board).Watch();
    }

    /// <summary>In the street league it is the clubs that count.</summary>
    private void OnUserClick(object? sender, RowOpenedEventArgs e)
    {
        if (leaderboardId != CityModeLeaderboardId)
        {
            MpProfilePopup.Open(this, ((CoachRow)e.Item).Coach);
        }
    }

    private void OnChampionsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MpHistoryScreen>();

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_ranking");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
