using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// The online hub: the street as the player sees it from his window. The nearest coaches stand in theirs, somebody waits behind the blind, and
/// every mode is a door. It shows what is known at once, and then asks the studio.
/// </summary>
public sealed partial class MpDashboardScreen : AbstractMpScreen
{
    /// <summary>What has been drawn in the template; doors and things follow.</summary>
    private readonly int scenery;

    private readonly CoachWindow[] windows;
    private readonly TextBlock[] names;
    private OnlineDiary diary = OnlineDiary.Open();

    public MpDashboardScreen()
    {
        InitializeComponent();
        scenery = Street.Children.Count;
        windows = [Window0, Window1, Window2, Window3];
        names = [Name0, Name1, Name2, Name3];
        Tower.Presses(TowerButton);
        ActualThemeVariantChanged += (_, _) =>
        {
            Sky.Background = GetDusk();
            UpdateModes();
        };
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_DASHBOARD";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (Season is null || CoachTeam is null)
        {
            Finish(true);
            return;
        }

        if (!fromBack)
        {
            Sky.Background = GetDusk();
            BuildDoors();
        }

        LowerBlind();
        diary = OnlineDiary.Open();
        (currentTournament, currentTower) = (Studio.GetTournamentInfo(), Studio.GetTowerInfo());
        UpdateUi();
        if (fromBack && args is MpFriendsArgs friend)
        {
            StartFriendlyGame(friend.TagToAddAsFriend, friend.IsBlacktopGame).Watch();
        }
        else
        {
            Renew(isFirst: !fromBack).Watch();
            GoOn(args as MpDashboardArgs);
        }
    }

    /// <summary>Asks for everything that may have changed. What can't be had stays as it was.</summary>
    private async Task Renew(bool isFirst)
    {
        if (!BackendAccount.Instance.IsLoggedIn)
        {
            return;
        }

        // First the street is seen, then the studio is asked.
        await Dispatcher.UIThread.InvokeAsync(() => { }, DispatcherPriority.ContextIdle);
        if (!IsOnTop)
        {
            return;
        }

        Task modes = LoadModes(isFirst);
        modes.Watch();
        try
        {
            await LoadUserInfo();
            Studio.SaveNeighbours(await StudioApi.GetLeaderboardData(GetSessionId(), EloBoard));
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            return;
        }

        if (!IsOnTop)
        {
            return;
        }

        UpdateUi();
        if (BackendAccount.Instance.GetGamerTag() is { } tag && GlobalPlayerProfile.AddGamerTagToLoggedInIfNeeded(tag))
        {
            DataContainer.Instance.SaveGlobalPlayerProfile();
        }

        // A gift or a lineup changes the career, and the modes' houses wear the club's colours.
        await modes;
        if (!IsOnTop)
        {
            return;
        }

        await OfferGift(Gift);
        if (isFirst && IsOnTop)
        {
            UnlockAchievements();
            // Whoever comes from another career is as strong as its club.
            if (CurrentMpProfile is { HasTeam: false } || diary.LineupCareer != CareerId)
            {
                await SaveLineup();
            }

            await AnnounceWeek();
        }
    }

    private void UpdateUi()
    {
        StudioUser user = CurrentMpProfile ?? new StudioUser();
        ShowLeague(user);
        GamesLeft.Text = !user.HasTeam ? GetString("mp_lineup_first")
            : user.MpTotalGamesPlayed == 0 ? GetString("mp_first_game")
            : GetString("mp_games_left", user.Energy);
        EnergyButton.IsVisible = user is { HasTeam: true, Energy: 0 } && HasEnergyPack();
        LineupSent.Text = DescribeLineup();
        ShowNeighbours(Studio.GetNeighbours());
        UpdateModes();
    }

    private void ShowLeague(StudioUser user)
    {
        Rating.Text = Figures.Grouped(user.Elo);
        Division.IsVisible = LeagueBar.IsVisible = user.IsPlaced;
        if (!user.IsPlaced)
        {
            LeagueLogo.Source = new LeagueBadge(0, "?");
            (LeagueName.Text, NextLeague.Text) = (GetString("mp_no_league"), GetString("mp_no_league_hint"));
            return;
        }

        string[] leagues = GetStringArray("mp_league_levels");
        string league = leagues.ElementAtOrDefault(user.LeagueIndex) ?? "";
        LeagueLogo.Source = LeagueBadge.Of(user.LeagueIndex, league);
        LeagueName.Text = league;
        Division.Text = GetString("mp_league_division", user.DivisionIndex);
        int start = OnlineElo.GetStartOfLeague(user.LeagueIndex);
        int? next = OnlineElo.GetNextLeagueStart(user.Elo);
        // The last league has divisions to climb, too.
        int? division = next is null ? OnlineElo.GetNextDivisionStart(user.Elo) : null;
        LeagueBar.Ratio = (next ?? division) is { } end ? (user.Elo - start) / (double)(end - start) : 1;
        NextLeague.Text = next is { } goal ? GetString("mp_next_league", leagues[user.LeagueIndex + 1], Figures.Grouped(goal))
            : division is { } better ? GetString("mp_next_league", GetString("mp_league_division", user.DivisionIndex - 1), Figures.Grouped(better))
            : GetString("mp_last_league");
    }

    /// <summary>The four who stand nearest on the ranked board, the better ones above. Only first names fit below the windows, so no two share one.</summary>
    private void ShowNeighbours(IEnumerable<StudioUser> board)
    {
        int elo = CurrentMpProfile?.Elo ?? 0;
        List<StudioUser> nearest =
        [
            .. board.Where(coach => coach.GamerTag != CurrentMpProfile?.GamerTag)
                .OrderBy(coach => Math.Abs(coach.Elo - elo))
                .DistinctBy(GetFirstName)
                .Take(windows.Length)
                .OrderByDescending(coach => coach.Elo),
        ];
        for (int i = 0; i < windows.Length; i++)
        {
            StudioUser? coach = nearest.ElementAtOrDefault(i);
            neighbors[i] = coach;
            ((Avalonia.Controls.Control)windows[i].Parent!).IsHitTestVisible = coach is not null;
            Avalonia.Automation.AutomationProperties.SetName(windows[i].Parent!, coach?.Name);
            windows[i].Show(coach, turn: i % 2 == 0 ? 0.5 : -0.5);
            names[i].Inlines = coach is null ? [] : [new Run(GetFirstName(coach)) { FontWeight = FontWeight.Bold }, new Run("  " + Figures.Grouped(coach.Elo))];
        }
    }

    private static string GetFirstName(StudioUser coach) => (coach.Name ?? "").Split(' ')[0];

    private string DescribePlace()
    {
        int place = CurrentMpProfile?.WorldwideRank ?? 0;
        int climbed = diary.BookPlace(place);
        return place < 1 ? GetString("mp_unranked")
            : climbed > 0 ? GetString("mp_place_up", Figures.Place(place), climbed)
            : climbed < 0 ? GetString("mp_place_down", Figures.Place(place), -climbed)
            : Figures.Place(place);
    }

    private void OnStreetSizeChanged(object? sender, SizeChangedEventArgs e) => PlaceDoors(e.NewSize);
}
