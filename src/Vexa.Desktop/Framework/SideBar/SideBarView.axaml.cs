using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Framework;

/// <summary>The way to the main places of the game. It stands beside every screen that belongs to one of them.</summary>
public sealed partial class SideBarView : GameControl
{
    private static readonly TimeSpan HeaderUpdateInterval = TimeSpan.FromSeconds(1);

    private readonly DispatcherTimer updates;
    private (BasketballSeason Season, int Day, AbstractScreen? Screen) counted;

    public SideBarView()
    {
        InitializeComponent();
        updates = new DispatcherTimer(HeaderUpdateInterval, DispatcherPriority.Background, (_, _) => Refresh()) { IsEnabled = false };
    }

    private static ScreenManager ScreenManager => ScreenManager.Instance;

    /// <summary>The screen that knows the way: the top one, or that from which it was opened.</summary>
    private static AbstractPlayerScreen? ParentScreen => ScreenManager.Children.OfType<AbstractPlayerScreen>().LastOrDefault();

    /// <summary>Shows the team, the place and what is new. While a worker changes the career everything keeps its last value.</summary>
    public void Refresh()
    {
        if (!IsEffectivelyVisible)
        {
            return;
        }

        if (!Items.IsVisible || !GameWorld.Current.IsBusy)
        {
            ShowPlaces();
            Items.IsVisible = true;
        }

        SideBarEntry? current = ScreenManager.GetSideBarEntry();
        foreach (SideBarItem item in Items.Children.OfType<SideBarItem>())
        {
            item.IsCurrent = item.Entry == current;
        }

        // Whoever comes by key begins where he is.
        KeyboardNavigation.SetTabOnceActiveElement(Items, Items.Children.OfType<SideBarItem>().FirstOrDefault(item => item.IsVisible && item.Entry == current));

        if (CoachedTeam.Find() is not { } team)
        {
            return;
        }

        (TeamCity.Text, TeamName.Text) = (team.City, team.Name);
        ShowUser(team);
        TagButton.Content = BackendAccount.Instance.GetGamerTag();
        TagButton.IsVisible = current == SideBarEntry.Online && TagButton.Content is not null;
        CoachRole.IsVisible = !TagButton.IsVisible;
        List<PostmanMessage> unread = Career.Inbox.GetListAllMessages().FindAll(message => !message.IsRead);
        NewsItem.NewsCount = unread.Count(message => message.IsNews);
        InboxItem.NewsCount = unread.Count - NewsItem.NewsCount;
        CountMatters(team);
        TasksItem.NewsCount = ClubhouseRooms.CountRewards();
    }

    /// <summary>The coach, or the one player whose career this is.</summary>
    private void ShowUser(BasketballTeam team)
    {
        BasketballPlayer? player = Career.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayerFromTeam(team) : null;
        if (player is null)
        {
            (Face.Team, Face.Person) = (team, Person.CoachOf(team));
        }
        else
        {
            Face.SetPlayer(player, team);
        }

        CoachName.Text = player?.Name ?? team.CoachName;
        CoachRole.Text = player is null ? GetString("head_coach") : $"{GetStringArray("player_positions").ElementAtOrDefault(player.Position)}, #{player.JerseyNumber}";
    }

    /// <summary>What the desk holds is read from files, so it is counted once for each day and screen.</summary>
    private void CountMatters(BasketballTeam team)
    {
        if (BasketballDataContainer.Instance.GetSeason() is not { } season || (season, season.CurrentDay, ScreenManager.CurrentScreen) is var now && now == counted)
        {
            return;
        }

        counted = now;
        List<CoachsDesk.Item> items = CoachsDesk.GetItems(season, team);
        ClubhouseItem.NewsCount = Count(CoachsDesk.Matter.TradeOffers);
        MinorTeamItem.NewsCount = Count(CoachsDesk.Matter.ReadyProspects);
        DraftItem.NewsCount = Count(CoachsDesk.Matter.IdleScouts);
        FrontOfficeItem.NewsCount = Count(CoachsDesk.Matter.FreeChairs);

        int Count(CoachsDesk.Matter matter) => items.Find(item => item.What == matter)?.Count ?? 0;
    }

    /// <summary>Only places that exist are offered; a line stands between groups that both have some.</summary>
    private void ShowPlaces()
    {
        BasketballSeason? season = CoachedTeam.Find() is null ? null : BasketballDataContainer.Instance.GetSeason();
        CareerMode mode = season is null ? CareerMode.Of(GameMode.REGULAR) : Career.Mode;
        Separator? line = null;
        bool hasPlaceAbove = false;
        foreach (Control child in Items.Children)
        {
            if (child is Separator separator)
            {
                line?.IsVisible = false;
                line = separator;
            }
            else if (child is SideBarItem item)
            {
                item.IsVisible = IsOpen(item.Entry, mode, season);
                if (item.IsVisible)
                {
                    line?.IsVisible = hasPlaceAbove;
                    line = null;
                    hasPlaceAbove = true;
                }
            }
        }

        line?.IsVisible = false;
    }

    /// <param name="entry">A place in the club.</param>
    /// <param name="mode">Some places mean nothing in it.</param>
    /// <param name="season">Nothing before there is a career: then no door is closed.</param>
    private static bool IsOpen(SideBarEntry entry, CareerMode mode, BasketballSeason? season) => entry switch
    {
        SideBarEntry.MyPlayer => mode.FollowsOnePlayer,
        SideBarEntry.Online => mode.CanMeetOthers || (season is not null && CareerGates.CanDuel(season)),
        SideBarEntry.FrontOffice => mode.LeadsTeam,
        SideBarEntry.Draft => mode.HasDraft,
        SideBarEntry.Stadium => season is null || CareerGates.CanManageStadium(season),
        SideBarEntry.MinorTeam => mode is { LeadsTeam: true, HasMinorTeam: true },
        SideBarEntry.Tiers => mode.HasTiers,
        SideBarEntry.Jam => mode.BendsRules,
        _ => true,
    };

    protected override void OnLoaded(RoutedEventArgs e)
    {
        base.OnLoaded(e);
        updates.Start();
        ScreenManager.ScreenChanged += Refresh;
        Refresh();
    }

    protected override void OnUnloaded(RoutedEventArgs e)
    {
        base.OnUnloaded(e);
        updates.Stop();
        ScreenManager.ScreenChanged -= Refresh;
    }

    private void OnNextGameClick(object? sender, RoutedEventArgs e) => SwitchTo<NextGameScreen>();

    private void OnMyPlayerClick(object? sender, RoutedEventArgs e) => SwitchTo<MyFranchisePlayerScreen>();

    private void OnSeasonClick(object? sender, RoutedEventArgs e) => SwitchTo<SeasonScreen>();

    private void OnClubhouseClick(object? sender, RoutedEventArgs e) => SwitchTo<ClubhouseScreen>();

    private void OnJamClick(object? sender, RoutedEventArgs e) => SwitchTo<JamModeScreen>();

    private void OnMoreClick(object? sender, RoutedEventArgs e) => SwitchTo<MoreScreen>();

    private void OnInboxClick(object? sender, RoutedEventArgs e) => SwitchTo<InboxScreen>();

    private void OnInboxNewsClick(object? sender, RoutedEventArgs e) => SwitchTo<InboxNewsScreen>();

    private void OnTasksClick(object? sender, RoutedEventArgs e) => SwitchTo<ChallengesScreen>();

    private void OnTiersClick(object? sender, RoutedEventArgs e) => SwitchTo<EpicModeScreen>();

    private void OnFrontOfficeClick(object? sender, RoutedEventArgs e) => SwitchTo<FrontOfficeScreen>();

    private void OnSearchClick(object? sender, RoutedEventArgs e) => SwitchTo<SearchScreen>();

    private void OnMinorTeamClick(object? sender, RoutedEventArgs e) => OpenFromMain(() => ParentScreen?.NavigateToMinorTeam(false));

    private void OnDraftClick(object? sender, RoutedEventArgs e) => OpenFromMain(() => ParentScreen?.OpenDraftScreen());

    private void OnStadiumClick(object? sender, RoutedEventArgs e) => OpenFromMain(() => ParentScreen?.OnStadiumClick());

    private void OnMultiplayerClick(object? sender, RoutedEventArgs e) => OpenFromMain(() => GoToMpMode(ScreenManager, null, null));

    private async void OnGamerTagClick(object? sender, RoutedEventArgs e) => await CopyToClipboard(TagButton.Content as string ?? "", "mp_gamer_tag_hint");

    private void OnShopClick(object? sender, RoutedEventArgs e) => OpenFromMain(() => ParentScreen?.OpenShop("fP_bottom_menu"));

    /// <summary>The way back leads to the page that the question came from.</summary>
    private void OnHelpClick(object? sender, RoutedEventArgs e)
    {
        if (ScreenManager.CurrentScreen?.CanLeave() != false)
        {
            ScreenManager.LoadScreen<HelpScreen>(true);
        }
    }

    /// <summary>Unless the player has to stay where he is.</summary>
    internal static void SwitchTo<TScreen>() where TScreen : AbstractScreen, new()
    {
        if (ScreenManager.CurrentScreen?.CanLeave() != false)
        {
            ScreenManager.SwitchTo<TScreen>();
        }
    }

    /// <summary>Opens a place whose door may be closed; the way back leads to the main screen, not through every place since.</summary>
    private static void OpenFromMain(Action open)
    {
        AbstractScreen? before = ScreenManager.CurrentScreen;
        if (before?.CanLeave() != false)
        {
            open();
            if (ScreenManager.CurrentScreen != before)
            {
                ScreenManager.KeepMainAndTop();
            }
        }
    }
}
