/*
 * Prepares the next dungeon run: it shows the week's dungeons, the prizes and the lineup, and lets
 * the player hand out shoes and items before the start. OnNavigateTo redraws, shows the known
 * profile or calls Load; the latter two lead to Show, which readies the team, passes on to a run
 * already under way, and otherwise calls UpdateUi. The two maps hold what is handed out until
 * OnStartDungeonClick sends them with the request. Show must have run before UpdateUi, which reads
 * dungeonProfile and the engine's team.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Interactivity;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The hatch below the arena: the club that goes down there, what everybody takes along, and the dungeon that comes next.</summary>
public sealed partial class DungeonStartScreen : AbstractMpScreen
{
    private const string Board = "mp_dungeon";
    /// <summary>
    /// The first five of the lineup stand in the row of starters, all others on the bench.
    /// </summary>
    private const int Starting = 5;

    /// <summary>So long before the week ends nothing is begun any more.</summary>
    private const double LastHour = 3600000;

    /// <summary>
    /// From a player's EventId to the id of his shoes; the other map does the same for items. A
    /// player is in one of them at most, because OnPickItemClick only adds him after finding him in
    /// neither.
    /// </summary>
    private readonly Dictionary<string, string> mapPlayerIdAndShoeId = [];
    private readonly Dictionary<string, string> mapPlayerIdAndItemId = [];

    /// <summary>
    /// Set by Show, and nextDungeon by UpdateUi. Nothing may read them earlier, as they are null
    /// until then.
    /// </summary>
    private MpDungeonProfile dungeonProfile = null!;
    private DungeonMetadata nextDungeon = null!;

    public DungeonStartScreen()
    {
        InitializeComponent();
        Purse.ShopOpened += () => NavigateToScreen<DungeonShopScreen>();
        // When the countdown runs out, the profile on screen belongs to a week that is over, so a
        // new one is loaded.
        NextWeek.Ended += () => Load().Watch();
    }

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    /// <summary>
    /// Takes the team as present, so it may be read only after Show has asked the engine for it.
    /// </summary>
    private static DungeonTeam Club => Engine.FindDungeonTeam()!;

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_DUNGEON_START";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back to a page that was already built, as from the shop, needs no server: drawing
        // again picks up the coins and things that have changed.
        if (fromBack && Page.IsVisible)
        {
            UpdateUi();
        }
        else if (Studio.GetDungeonUserProfile() is { } known && CoachTeam is not null && known.NextResetDungeonTime > TimeUtils.GetCurrentTimestamp())
        {
            // What was seen a moment ago still holds, but for torches that he may have got meanwhile.
            Show(known);
            // IsOnTop is asked twice: Show may already have left for a run under way, and the
            // player may leave while the answer is awaited. No answer, or one with the same
            // energy, leaves the page as it is.
            if (IsOnTop && await Studio.LoadDungeons(GetSessionId()).OrNothing() is { } now && now.DungeonEnergy != dungeonProfile.DungeonEnergy && IsOnTop)
            {
                dungeonProfile = now;
                UpdateUi();
            }
        }
        else
        {
            await Load();
        }
    }

    private async Task Load()
    {
        MpDungeonProfile? profile = await Ask(GetString("mp_dungeon_profile_loading"), () => Studio.LoadDungeons(GetSessionId()));
        // Stands before the look at the profile, so that a late or failed answer doesn't close
        // anything once the player is elsewhere.
        if (!IsOnTop)
        {
            return;
        }

        if (profile is null || CoachTeam is null)
        {
            Finish(true);
            return;
        }

        Show(profile);
    }

    private void Show(MpDungeonProfile profile)
    {
        dungeonProfile = profile;
        // The result isn't needed here, but the call has to come before ChangeWeek and before Club
        // is read.
        Engine.GetDungeonTeam(CoachTeam!);
        if (Engine.ChangeWeek())
        {
            ToastWithTranslation("mp_dungeon_gone");
        }

        if (DungeonRun.FindDungeon() is not null)
        {
            // A run under way can't be prepared again, so this screen makes room for the one where
            // it is played.
            Finish(false);
            NavigateToScreen<DungeonPlayScreen>();
            return;
        }

        if (!Page.IsVisible)
        {
            // Only the first showing takes over the club's shoes. A later one, such as after the
            // countdown, would otherwise overwrite what the player has chosen here.
            foreach ((string playerId, string shoeId) in Club.MapPlayerIdAndShoeId)
            {
                mapPlayerIdAndShoeId[playerId] = shoeId;
            }
        }

        Page.IsVisible = true;
        UpdateUi();
        if (GlobalPlayerProfile.NoteIfNew(ref GlobalPlayerProfile.HasSeenDungeonDialog, true))
        {
            new NoticePopup(GetString("mp_dungeon_welcome"), GetString("mp_dungeon_welcome_text")).Show();
        }
    }

    private void UpdateUi()
    {
        List<DungeonMetadata> dungeons = Engine.CurrentDungeonMetadatas!.ListMetadatas;
        // With 5 dungeons and a progression of 2, the next one is at index 2. With a progression
        // of 5 all are done: isExtra is true, and Math.Min(4, 5) keeps to the last one, which is
        // offered again for a torch.
        bool isExtra = dungeonProfile.WeekProgression >= dungeons.Count;
        nextDungeon = dungeons[Math.Min(dungeons.Count - 1, dungeonProfile.WeekProgression)];
        Rooms.Source = new DungeonPicture(ScenePicture.Of("cave.rock", CoachedTeam.Find()), "", "", 0);
        Purse.Show(Club);
        DungeonName.Text = GetString(nextDungeon.Name);
        DungeonNumber.Text = isExtra ? GetString("mp_dungeon_extra") : DungeonPlayScreen.DescribePlace(nextDungeon);
        DungeonHint.Text = GetString(nextDungeon.Description, nextDungeon.ListSteps.Count, nextDungeon.HighestRating);
        PrizePoints.Text = GetString("mp_dungeon_found_points", Figures.Grouped(DungeonRun.GetTrainingReward(nextDungeon)));
        PrizeCoins.Text = GetString("mp_dungeon_found_coins", Figures.Grouped(Engine.CurrentDungeonMetadatas!.VictorySoftCurrencyReward));
        StartButton.Content = GetString(isExtra ? "mp_dungeon_start_torch" : "mp_dungeon_start");
        NextWeek.Show(GetString("mp_dungeon_next_week"), dungeonProfile.NextResetDungeonTime);
        Week.Children.Clear();
        for (int i = 0; i < dungeons.Count; i++)
        {
            // With a progression of 2, bars 0 and 1 count as done, bar 2 is the current one and
            // the rest are still to come. Once all are done, no bar is current.
            string color = i < dungeonProfile.WeekProgression ? "s3" : i == dungeonProfile.WeekProgression ? "fill" : "t3";
            // Bound as a dynamic resource and not as a fixed brush, so that the bar follows a
            // change of theme.
            Week.Children.Add(new Border { CornerRadius = new Avalonia.CornerRadius(4), [!Border.BackgroundProperty] = new DynamicResourceExtension(color) });
        }

        List<CompactPlayer> lineup = Club.ListLineup();
        ShowPlayers(Starters, lineup.Take(Starting));
        ShowPlayers(Bench, lineup.Skip(Starting));
    }

    private void ShowPlayers(UniformGrid row, IEnumerable<CompactPlayer> players)
    {
        row.Children.Clear();
        foreach (CompactPlayer player in players)
        {
            // Cells are made anew at each update, so what a player carries is read from the maps
            // at that moment and a change needs only UpdateUi.
            DungeonPlayerCell cell = new(player, FindEquipment(player));
            cell.Opened += () => NavigateToScreen<DungeonPlayerScreen>(new PlayerDetailsArgs(CoachTeam?.Id ?? "", player.EventId!));
            cell.Equipped += () => OnPickItemClick(player).Watch();
            row.Children.Add(cell);
        }
    }

    /// <summary>
    /// Shoes come before items. A player missing from a map gives a null id, and the search goes on
    /// to the other map or ends with null.
    /// </summary>
    private DungeonItem? FindEquipment(CompactPlayer player) =>
        Engine.GetShoeById(mapPlayerIdAndShoeId.GetValueOrDefault(player.EventId!)) ?? Engine.GetItemById(mapPlayerIdAndItemId.GetValueOrDefault(player.EventId!));

    /// <summary>Who takes something along gives it back; anybody else chooses among what is left.</summary>
    private async Task OnPickItemClick(CompactPlayer player)
    {
        // Remove tells whether there was something to give back. If either map had the player, the
        // popup is skipped and only the redraw follows.
        if (!mapPlayerIdAndShoeId.Remove(player.EventId!) && !mapPlayerIdAndItemId.Remove(player.EventId!))
        {
            // A pair of shoes can be worn by one player only, so those already handed out are not
            // offered.
            List<DungeonItem> shoes = Engine.GetOwnedShoes(Club).FindAll(shoe => !mapPlayerIdAndShoeId.ContainsValue(shoe.Id));
            // A copy, since the loop below takes entries out and must not touch the engine's own
            // list.
            List<string> things = [.. Engine.GetListOwnedBonusItems()];
            foreach (string taken in mapPlayerIdAndItemId.Values)
            {
                // Takes out one entry, not all that are equal: of two pieces with the same id, one
                // stays on offer when the other is handed out.
                things.Remove(taken);
            }

            // Ids for which the engine has no item are dropped by OfType. Closing the popup
            // without a choice changes nothing.
            if (await new DungeonEquipmentPopup(player, shoes, [.. things.Select(Engine.GetItemById).OfType<DungeonItem>()]).Show() is not { } item)
            {
                return;
            }

            (DungeonShop.IsShoe(item) ? mapPlayerIdAndShoeId : mapPlayerIdAndItemId)[player.EventId!] = item.Id;
        }

        UpdateUi();
    }

    private async void OnStartDungeonClick(object? sender, RoutedEventArgs e)
    {
        // In milliseconds. With 1,800,000 left, half an hour, the start is refused; with exactly
        // 3,600,000 it is allowed; at 0 or below the week is over and the new one is loaded
        // instead.
        double left = dungeonProfile.NextResetDungeonTime - TimeUtils.GetCurrentTimestamp();
        if (left is > 0 and < LastHour)
        {
            ToastWithTranslation("mp_dungeon_timer_error");
            return;
        }

        if (left <= 0)
        {
            ToastWithTranslation("mp_dungeon_new_week");
            await Load();
            return;
        }

        DungeonStartRequest start = new() { DungeonId = nextDungeon.Id, Shoes = mapPlayerIdAndShoeId, Items = mapPlayerIdAndItemId };
        bool? hasBegun = null;
        await BusyOverlay.Instance.Run(GetString("mp_dungeon_start_loading"), async _ => hasBegun = await ServerRequests.Send(start));
        // Null remains when sending brought no result, and it is treated like a refusal. The
        // choices stay in the maps for another try.
        if (hasBegun != true)
        {
            DisplayMpError(start.Answer);
            return;
        }

        // Done before the look at IsOnTop, because the run has begun on the server even if the
        // player has left this screen meanwhile.
        Studio.ForgetDungeonWeek();
        SendAnalyticsEvent("EVENT_MP_DUNGEON_START");
        if (IsOnTop)
        {
            Finish(false);
            NavigateToScreen<DungeonPlayScreen>();
        }
    }

    private void OnLeaderboardClick(object? sender, RoutedEventArgs e) => SeeLeaderboard(Board);

    private void OnHelpClick(object? sender, RoutedEventArgs e) => SeeMpHelp("mp_dungeon");

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
