/*
 * Builds the clubhouse from two tables, the rooms inside and the places around it. UpdateUi asks
 * ClubhouseRooms for the door of each tenant, which says whether it exists and is open, then puts
 * cells, dark windows and signs into House on top of the fixed scenery. CreateRoom and CreateSign
 * tie each button to Enter, which refuses closed doors or leads to the right screen. Everything is
 * built anew on each navigation and after the daily bonus, so no cell is ever updated in place.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Styling;
using Material.Icons;
using Door = Vexa.Game.CareerModes.ClubhouseRooms.Door;
using Room = Vexa.Game.CareerModes.ClubhouseRooms.Room;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>
/// The club's house, cut open: every room is a door. A room belongs to the first of its tenants whom this career has; where there is none, its
/// window is dark.
/// </summary>
public sealed partial class ClubhouseScreen : AbstractPlayerScreen, IDailyBonusHost
{
    private const int RoomsInRow = 4;

    /// <summary>
    /// The same size as the plan of a ClubhouseCell. RoomStep adds the walls to it: 290 + 5.5
    /// across and 218 + 3.5 down.
    /// </summary>
    private static readonly Rect FirstRoom = new(28, 158, 290, 218);
    private static readonly Vector RoomStep = new(295.5, 221.5);
    /// <summary>
    /// Measured within a room's own plan, as are HallPictures, while FirstRoom and the places in
    /// Outside are measured in the house.
    /// </summary>
    private static readonly Rect Gift = new(114, 108, 62, 62);
    private static readonly Rect[] HallPictures = [new(24, 35, 56, 66), new(117, 35, 56, 66), new(210, 35, 56, 66)];

    /// <summary>From left to right, floor by floor.</summary>
    private static readonly (string Scene, ClubhouseTenant[] Tenants)[] Rooms =
    [
        ("club.office", [new(Room.FrontOffice, "nav_front_office", typeof(FrontOfficeScreen))]),
        ("club.trades", [new(Room.Trades, "clubhouse_trades", typeof(TradesScreen))]),
        ("club.draft", [new(Room.Draft, "clubhouse_draft", typeof(DraftScreen)), new(Room.Schedule, "clubhouse_schedule", typeof(CoachScheduleScreen))]),
        ("club.maker", [new(Room.AllStarMaker, "clubhouse_maker", typeof(ProdigyAllStarMakerScreen)), new(Room.Search, "clubhouse_search", typeof(SearchScreen))]),
        ("club.trophies", [new(Room.Awards, "clubhouse_trophies", typeof(AwardsScreen)), new(Room.History, "clubhouse_history", typeof(HistoryScreen))]),
        ("club.fame", [new(Room.HallOfFame, "clubhouse_fame", typeof(HofScreen)), new(Room.Staff, "coaches_title", typeof(FrontOfficeCoachesScreen))]),
        ("club.rivalry", [new(Room.Rivalry, "rivalry_title", typeof(RivalryScreen))]),
        ("club.path", [new(Room.PathOfChampions, "clubhouse_path", typeof(BattlePassScreen)), new(Room.Rankings, "clubhouse_rankings", typeof(RankingsScreen)), new(Room.Standings, "nav_season", typeof(SeasonScreen))]),
        ("club.lockers", [new(Room.Roster, "offseason_roster", typeof(LineupScreen)) { Name = "LineupButton" }]),
        ("club.free", [new(Room.FreeAgents, "free_agents", typeof(LineupScreen))]),
        ("club.challenges", [new(Room.Challenges, "nav_tasks", typeof(ChallengesScreen)), new(Room.Training, "hub_training", typeof(TrainingScreen))]),
        ("club.door", [new(Room.DailyBonus, "clubhouse_gift", null)]),
    ];

    /// <summary>What stands around the house, each with its name beside it.</summary>
    private static readonly (string Scene, Rect Place, Rect Sign, MaterialIconKind Icon, ClubhouseTenant Tenant)[] Outside =
    [
        ("club.blacktop", new(290, 34, 432, 110), new(290, 4, 432, 32), MaterialIconKind.BasketballHoopOutline, new(Room.Blacktop, "clubhouse_blacktop", typeof(BlacktopScreen))),
        ("club.glass", new(790, 34, 320, 110), new(790, 4, 320, 32), MaterialIconKind.SproutOutline, new(Room.MinorTeam, "nav_minor_team", typeof(MinorTeamScreen))),
        ("club.kid", new(52, 825, 68, 59), new(128, 838, 180, 32), MaterialIconKind.StarShootingOutline, new(Room.Prodigy, "clubhouse_prodigy", typeof(ProdigyCreateScreen))),
        ("club.bus", new(400, 829, 160, 65), new(568, 838, 210, 32), MaterialIconKind.SchoolOutline, new(Room.HighSchool, "clubhouse_high_school", typeof(HighSchoolMainScreen))),
        ("club.students", new(770, 824, 80, 59), new(856, 838, 184, 32), MaterialIconKind.TownHall, new(Room.Universities, "clubhouse_universities", typeof(UniversitiesListScreen))),
        ("item.till", new(1044, 832, 44, 50), new(1094, 838, 138, 32), MaterialIconKind.StoreOutline, new(Room.Shop, "nav_shop", typeof(ShopScreen))),
    ];

    private static readonly string[] DarkWindows = ["town.window", "town.plant", "town.blinds", "town.window", "town.curtains"];

    /// <summary>
    /// How many children House has from the markup. What comes after them belongs to UpdateUi,
    /// which removes and rebuilds it.
    /// </summary>
    private readonly int scenery;

    public ClubhouseScreen()
    {
        InitializeComponent();
        // Must be counted after InitializeComponent and before anything is added, or UpdateUi
        // would leave old rooms standing or remove scenery.
        scenery = House.Children.Count;
        // The sky's colour depends on day or night, so it is painted again when the theme changes.
        ActualThemeVariantChanged += (_, _) => PaintSky();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MANAGE_TEAM";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        PaintSky();
        UpdateUi();
    }

    public void OnDailyBonusClick()
    {
        if (Season is { } current && CoachTeam is { } team)
        {
            new DailyBonusView().Show(current, team);
            UpdateUi();
        }
    }

    /// <summary>In a high window, there is more sky than in the drawing.</summary>
    private void PaintSky() => Sky.Background = new SolidColorBrush(SceneArt.Instance.GetColor(
        "sky", ScenePicture.Of("club.house", CoachTeam, isDay: ActualThemeVariant == ThemeVariant.Light)));

    private void UpdateUi()
    {
        // Done before the check below: without season, team or profile the bare house remains, not
        // the rooms of an earlier visit.
        House.Children.RemoveRange(scenery, House.Children.Count - scenery);
        if (Season is not { } current || CoachTeam is not { } team || PlayerProfile is not { } profile)
        {
            return;
        }

        ClubhouseSigns signs = new(current, team);
        // One entry for each of Rooms, at the same index, and null where no tenant exists. The
        // order of tenants decides: club.draft shows the draft if this career has it, otherwise
        // the schedule.
        List<ClubhouseTenant?> tenants = [.. Rooms.Select(room => Array.Find(room.Tenants, HasRoom))];
        IEnumerable<ClubhouseTenant> neighbors = Outside.Select(place => place.Tenant).Where(HasRoom);
        // Closed rooms are left out, so the light goes to one that can be entered.
        List<Room> open = [.. tenants.OfType<ClubhouseTenant>().Concat(neighbors).Select(tenant => tenant.Room).Where(room => GetDoor(room).IsOpen)];
        // The first waiting room that is open gets the light, so the order of ListWaiting is the
        // order of importance. The cast to Room? gives null when there is none, rather than the
        // first value of the enum.
        Room? lit = ClubhouseRooms.ListWaiting(current, team).Cast<Room?>().FirstOrDefault(room => open.Contains(room!.Value));
        for (int i = 0; i < Rooms.Length; i++)
        {
            // Room 6 is in column 2 of row 1, so it starts at 28 + 2 × 295.5 = 619 and 158 + 221.5
            // = 379.5.
            Rect place = FirstRoom.Translate(new Vector(RoomStep.X * (i % RoomsInRow), RoomStep.Y * (i / RoomsInRow)));
            // The window depends on the index alone and so stays the same on each rebuild: for i =
            // 4, 12 % 5 = 2 gives town.blinds.
            House.Add(tenants[i] is { } tenant ? CreateRoom(Rooms[i].Scene, tenant, GetDoor(tenant.Room), signs, lit) : new SceneView { Scene = DarkWindows[i * 3 % DarkWindows.Length] }, place);
        }

        foreach ((string scene, Rect place, Rect sign, MaterialIconKind icon, ClubhouseTenant tenant) in Outside)
        {
            if (HasRoom(tenant))
            {
                SceneView thing = new() { Scene = scene };
                House.Add(thing, place);
                // The sign may overlap its drawing by up to 2: that of the blacktop ends at 4 + 32
                // = 36, and its drawing starts at 34. Signs beside their drawing start lower than
                // it and are aligned left.
                Button way = CreateSign(tenant, GetDoor(tenant.Room), icon, isAbove: sign.Y < place.Y && sign.Bottom <= place.Y + 2);
                way.Classes.Set("lit", tenant.Room == lit);
                House.Add(way, sign);
                thing.Presses(way);
            }
        }

        Door GetDoor(Room room) => ClubhouseRooms.GetDoor(room, current, profile);

        bool HasRoom(ClubhouseTenant tenant) => GetDoor(tenant.Room).Exists;
    }

    private ClubhouseCell CreateRoom(string scene, ClubhouseTenant tenant, Door door, ClubhouseSigns signs, Room? lit)
    {
        ClubhouseCell cell = new(scene)
        {
            Name = tenant.Name ?? $"{tenant.Room}Button",
            Label = GetString(tenant.Label),
            Waiting = signs.Read(tenant.Room, door),
        };
        if (tenant.Room is Room.HallOfFame or Room.Staff)
        {
            // Pictures and gift are added before Close adds its dark layer, which is meant to
            // cover them.
            HangPictures(cell, tenant.Room);
        }
        else if (tenant.Room == Room.DailyBonus && DataContainer.Instance.GetGlobalPlayerProfile().HasNewDailyBonus())
        {
            cell.Add(new SceneView { Scene = "item.gift" }, Gift);
        }

        if (!door.IsOpen)
        {
            cell.Close(Explain(door));
        }
        else if (tenant.Room == lit)
        {
            cell.LightUp();
        }

        // The door is the one read at the last UpdateUi; a lock that opens meanwhile is noticed at
        // the next one.
        cell.Click += (_, _) => Enter(tenant, door);
        return cell;
    }

    /// <summary>Three frames hang on the wall: for the latest players of the hall of fame, or for those who work here.</summary>
    private static void HangPictures(ClubhouseCell cell, Room room)
    {
        // Each face is a deferred action, since staff and players are set by different methods.
        // The hall of fame gives its last three players in the order of the map; without a season
        // there are none.
        IEnumerable<Action<AvatarView>> faces = room == Room.Staff
            ? FrontOfficeEngine.GetInstance().GetCoaches().ListStaff().Select(coach => (Action<AvatarView>)(face => face.SetNpc(coach)))
            : Season?.MapHallOfFame.Values.SelectMany(players => players).TakeLast(HallPictures.Length)
                .Select(player => (Action<AvatarView>)(face => face.SetPlayer(player, CoachTeam))) ?? [];
        // Zip ends with the shorter list: staff beyond the third get no frame, and with fewer
        // faces part of the wall stays bare.
        foreach ((Action<AvatarView> show, Rect frame) in faces.Zip(HallPictures))
        {
            AvatarView face = new() { CornerRadius = default, Covers = true };
            show(face);
            cell.Add(face, frame);
        }
    }

    private Button CreateSign(ClubhouseTenant tenant, Door door, MaterialIconKind icon, bool isAbove)
    {
        Button sign = new()
        {
            Name = $"{tenant.Room}Button",
            Classes = { "sign" },
            Content = GetString(tenant.Room == Room.Universities && Career.Mode.IsCollege ? "hub_college" : tenant.Label),
            HorizontalAlignment = isAbove ? HorizontalAlignment.Center : HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Center,
        };
        Look.SetIcon(sign, door.IsOpen ? icon : MaterialIconKind.Lock);
        ToolTip.SetTip(sign, door.IsOpen ? null : Explain(door));
        sign.Click += (_, _) => Enter(tenant, door);
        return sign;
    }

    /// <summary>
    /// Only for a closed door, which must bring its Refusal. The time left is passed to each text,
    /// whether or not it has a place for it.
    /// </summary>
    private string Explain(Door door) => GetString(door.Refusal!, $"{door.TimeLeft:hh\\:mm\\:ss}");

    private void Enter(ClubhouseTenant tenant, Door door)
    {
        // The draft room, the shop and the prodigy answer for themselves, and may lead elsewhere.
        if (!door.IsOpen && tenant.Room is not (Room.Draft or Room.Prodigy or Room.Shop))
        {
            Toast(Explain(door));
            return;
        }

        switch (tenant.Room)
        {
            case Room.Roster:
                // Roster and free agents share a screen, so the arguments tell them apart, not the
                // tenant's Screen.
                NavigateToScreen<LineupScreen>(new LineupArgs { IsRosterMode = true, TeamId = CoachTeam?.Id });
                break;
            case Room.FreeAgents:
                NavigateToScreen<LineupScreen>(new LineupArgs { IsFreeAgents = true });
                break;
            case Room.Trades:
                OpenTrades();
                break;
            case Room.Draft:
                OpenDraftScreen();
                break;
            case Room.MinorTeam:
                NavigateToMinorTeam(false);
                break;
            case Room.Prodigy:
                OnProdigyClick();
                break;
            case Room.PathOfChampions:
                GoToOwnPass();
                break;
            // In other careers the guard fails, and the default below opens the list of
            // universities.
            case Room.Universities when Career.Mode.IsCollege:
                // Those on the list play elsewhere: he never meets them.
                NavigateToScreen<MyUniversityScreen>();
                break;
            case Room.Shop:
                OpenShop("clubhouse");
                break;
            case Room.DailyBonus:
                OnDailyBonusClick();
                break;
            default:
                // A tenant whose Screen is null needs its own case above, as the daily bonus has.
                NavigateToScreen(tenant.Screen!);
                break;
        }
    }
}
