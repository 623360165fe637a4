/*
 * Shows the profile of an online coach in a popup, with two faces: a visitor sees the past games
 * between the two, the owner sees his wallpapers. Open fills it with the account at hand, shows it
 * and then lets Renew fetch a newer one, after which UpdateUi runs again. The methods read the
 * user field, which Renew replaces and a new wallpaper changes. A wallpaper click goes through
 * CallVanityWs, which changes the account after the studio has agreed.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// A coach at his window, close by: who he is, what he has won, and how it stands between him and the player. At his own window the player
/// chooses the wallpaper.
/// </summary>
public sealed partial class MpProfilePopup : GamePopup
{
    /// <summary>
    /// From this level on there is no next one to count towards, so the league takes the place of
    /// the progress.
    /// </summary>
    private const int HighestLevel = 10;
    /// <summary>
    /// Stands for no wallpaper. It is sent to the studio and compared with the account like the id
    /// of any paper.
    /// </summary>
    private const int BareWall = -1;

    private readonly AbstractScreen parentScreen;
    /// <summary>
    /// The tiles in Papers with their ids; both lists are emptied and filled together, so that
    /// MarkChosen finds the tile to ring.
    /// </summary>
    private readonly List<(WallpaperTile Tile, int Id)> tiles = [];
    private StudioUser user;
    /// <summary>
    /// True while the studio is being asked for a wallpaper; further clicks are dropped until it
    /// has answered.
    /// </summary>
    private bool isChoosing;

    private MpProfilePopup(AbstractScreen parentScreen, StudioUser user)
    {
        (this.parentScreen, this.user) = (parentScreen, user);
        InitializeComponent();
    }

    /// <summary>
    /// Tags are compared without regard to case, so the player's own account counts as his own
    /// however he came to open it.
    /// </summary>
    private bool IsVisitor => !string.Equals(user.GamerTag, BackendAccount.Instance.GetGamerTag(), StringComparison.OrdinalIgnoreCase);

    /// <summary>Shows what is known of him at once, and asks the studio for the rest.</summary>
    public static MpProfilePopup Open(AbstractScreen parentScreen, StudioUser user)
    {
        MpProfilePopup popup = new(parentScreen, user);
        // The controls are filled before the popup shows, so it doesn't open empty. Renew comes
        // after Show, because it drops its answer unless the popup is open.
        popup.UpdateUi();
        popup.Show();
        popup.Renew().Watch();
        return popup;
    }

    /// <summary>Somebody of whom only the tag is known.</summary>
    public static async Task Open(AbstractScreen parentScreen, string gamerTag)
    {
        if (await StudioApi.GetFriendProfileAccount(BackendAccount.Instance.GetSessionId(), gamerTag).OrNothing() is { } user)
        {
            Open(parentScreen, user);
        }
        else
        {
            parentScreen.ToastWithTranslation("studio_refused_nobody");
        }
    }

    private async Task Renew()
    {
        string? session = BackendAccount.Instance.GetSessionId();
        // The player's own account is asked for by session alone, anybody else's by tag.
        Task<StudioUser?> request = IsVisitor ? StudioApi.GetFriendProfileAccount(session, user.GamerTag ?? "") : StudioApi.GetUserAccount(session);
        // Without an answer the first account stays on view; an answer that comes after closing is
        // ignored.
        if (await request.OrNothing() is { } now && IsOpen)
        {
            user = now;
            UpdateUi();
        }
    }

    /// <summary>
    /// Runs once with the account at hand and again with the newer one, so each part has to set its
    /// controls in both cases, also back to nothing.
    /// </summary>
    private void UpdateUi()
    {
        SportsTeam club = GetClub();
        CoachName.Text = club.CoachName;
        TeamName.Text = club.ToString();
        TagButton.Content = user.GamerTag;
        MpFranchise? franchise = GameAssets.Get<MpFranchises>().GetFranchiseById(user.FranchiseId);
        (Sign.Source, FranchiseName.Text) = (franchise is null ? null : new EmblemPicture(EmblemDesign.Of(franchise)), franchise?.Name);
        // An index outside the list gives an empty name instead of an exception.
        string league = GetStringArray("mp_league_levels").ElementAtOrDefault(user.LeagueIndex) ?? "";
        (Rating.Text, League.Text) = (Figures.Grouped(user.Elo), CoachFigures.DescribeLeague(user));
        (Record.Text, Share.Text) = ($"{user.Wins}-{user.Loses}", GetString("mp_profile_record", Figures.Ratio(user.GetWinningPercentage())));
        WorldRank.IsVisible = user.WorldwideRank > 0;
        WorldRankLabel.Text = user.WorldwideRank > 0 ? Figures.Place(user.WorldwideRank) : null;
        ShowWindow(club);
        ShowLevel(league);
        (Wallpapers.IsVisible, Past.IsVisible) = (!IsVisitor, IsVisitor);
        if (IsVisitor)
        {
            ShowPast(club);
        }
        else
        {
            ShowPapers(club);
        }
    }

    /// <summary>
    /// At his own window the player sees the team he coaches, if there is one; otherwise the club
    /// is made from the account.
    /// </summary>
    private SportsTeam GetClub() => !IsVisitor && CoachedTeam.Find() is { } own ? own : CoachWindow.GetClub(user);

    private void ShowWindow(SportsTeam club)
    {
        Window.ShowAtHome(user, club);
        // A count of zero gives null, which OfType drops. With two contests and nothing else there
        // is one part; with no titles at all the default text steps in.
        Titles.Text = string.Join("   ", new[]
        {
            Describe("mp_profile_contests", user.ContestTitles),
            Describe("mp_profile_towers", user.TowerTitles),
            Describe("mp_profile_weeks", user.WeeklyLiveEventChampionTitles),
            Describe("mp_profile_passes", user.PassTitles),
        }.OfType<string>().DefaultIfEmpty(GetString("mp_profile_no_titles")));

        string? Describe(string key, int count) => count == 0 ? null : GetString(key, count);
    }

    /// <summary>The games that lead to the next level; whoever has the last one is known by his league.</summary>
    private void ShowLevel(string league)
    {
        RankLabel.Text = Figures.Whole(user.PlayerLevel);
        LevelTitle.Text = GetString("mp_profile_level", user.PlayerLevel);
        RankProgress.IsVisible = !IsVisitor && user.PlayerLevel < HighestLevel;
        if (IsVisitor || user.PlayerLevel >= HighestLevel)
        {
            NextRank.Text = league;
            return;
        }

        int[] ends = OnlineLevels.GetEnds();
        if (ends.Length == 0)
        {
            (NextRank.Text, RankProgress.Ratio) = (null, 1);
            return;
        }

        // The list holds the total of games at which each level ends. With ends at 10, 30 and 60,
        // level 2 and 15 games, next is 30 and previous 10: 15 games to go, and the bar at 5 / 20
        // = 0.25. Level 1 starts from 0.
        int next = ends[Math.Clamp(user.PlayerLevel - 1, 0, ends.Length - 1)];
        int previous = user.PlayerLevel <= 1 ? 0 : ends[Math.Min(user.PlayerLevel - 2, ends.Length - 1)];
        NextRank.Text = GetString("mp_profile_next_rank", next - user.MpTotalGamesPlayed);
        // For a level beyond the list both ends are its last entry; the bar is then full, which
        // also avoids a division by zero.
        RankProgress.Ratio = next == previous ? 1 : Math.Clamp((user.MpTotalGamesPlayed - previous) / (double)(next - previous), 0, 1);
    }

    private void ShowPast(SportsTeam club)
    {
        OnlineDiary diary = OnlineDiary.Open();
        Acquaintance past = diary.Find(user.GamerTag);
        bool hasMet = past.ListGames.Count > 0;
        // Without a common game there is no balance to tell, and the day of the last meeting stays
        // blank too.
        Balance.Text = !hasMet ? GetString("mp_profile_strangers")
            : GetString(past.Wins == past.Losses ? "mp_balance_even" : past.Wins > past.Losses ? "mp_balance_lead" : "mp_balance_behind", past.Wins, past.Losses);
        Greeting.Text = diary.Greet(user.GamerTag);
        int days = diary.GetDaysSince(past);
        LastMet.Text = !hasMet ? null : days == 0 ? GetString("mp_met_today") : days == 1 ? GetString("mp_met_yesterday") : GetString("mp_met_days", days);
        if (CoachedTeam.Find() is BasketballTeam own)
        {
            // The cast needs the visited club to be a BasketballTeam as well. Without a coached
            // basketball team the line isn't filled.
            Line.Show(own, (BasketballTeam)club, past.ListGames);
        }
    }

    private void ShowPapers(SportsTeam club)
    {
        List<MpVanityItem> offered = GameAssets.Get<MpVanityItems>().ListBackgroundItems.FindAll(item => !item.IsHidden);
        // This text also decides whether the tiles are built again: when it goes from 4 to 5 open
        // of 12 they are, and when it stays the same just the mark moves.
        string open = GetString("mp_profile_wallpapers_open", offered.Count(item => item.GetRefusal(user) is null), offered.Count);
        if (OpenPapers.Text == open)
        {
            // The player may be looking through them already.
            MarkChosen();
            return;
        }

        OpenPapers.Text = open;
        Papers.Children.Clear();
        tiles.Clear();
        // The bare wall comes first and has no refusal, so a paper can be taken down again.
        AddTile(ScenePicture.Of("window.room", club), GetString("mp_profile_bare_wall"), BareWall, null);
        foreach (MpVanityItem item in offered)
        {
            // A locked paper shows how it is earned in place of its name, and its refusal is the
            // message when it is clicked.
            string? refusal = item.GetRefusal(user);
            AddTile(ScenePicture.Of(item.Url, club), GetString(refusal is null ? item.Name : $"mp_paper_{item.UnlockCondition}"), item.Id, refusal);
        }

        MarkChosen();
    }

    private void AddTile(Picture picture, string name, int id, string? refusal)
    {
        WallpaperTile tile = new(picture, name, refusal is not null);
        tile.Click += async (_, _) =>
        {
            if (refusal is null)
            {
                await CallVanityWs(id);
            }
            else
            {
                ToastWithTranslation(refusal);
            }
        };
        tiles.Add((tile, id));
        Papers.Children.Add(tile);
    }

    private void MarkChosen()
    {
        foreach ((WallpaperTile tile, int id) in tiles)
        {
            tile.IsChosen = id == user.VanityBackgroundId;
        }
    }

    /// <summary>It hangs as soon as the studio agrees.</summary>
    private async Task CallVanityWs(int id)
    {
        // Clicking the paper that hangs already costs no request.
        if (isChoosing || id == user.VanityBackgroundId)
        {
            return;
        }

        isChoosing = true;
        MpApiResponse? answer = await StudioApi.SetVanityItem(BackendAccount.Instance.GetSessionId(), "background", id).OrNothing();
        isChoosing = false;
        // On failure the account is untouched, so window and mark keep showing the old paper.
        if (answer is not { Success: true })
        {
            ToastWithTranslation("mp_gamescore_loading_error");
            return;
        }

        SendEvent("EVENT_MP_PROFILE_BACKGROUND");
        // Has to be set first: the cache, the window and MarkChosen all read it from the account.
        user.VanityBackgroundId = id;
        StudioCache.GetInstance().SaveUserAccount(user);
        Window.ShowAtHome(user, GetClub());
        MarkChosen();
    }

    private async void OnTagClick(object? sender, RoutedEventArgs e) => await CopyToClipboard(user.GamerTag ?? "", IsVisitor ? "mp_gamer_tag_hint_friend" : "mp_gamer_tag_hint");

    private void OnSeeMpHistoryClick(object? sender, RoutedEventArgs e)
    {
        Hide();
        parentScreen.NavigateToScreen<MpPlayerHistoryScreen>(new MpFriendsArgs(user.GamerTag ?? ""));
    }

    private void OnCloseClick(object? sender, RoutedEventArgs e) => Hide();
}
