/*
 * Builds the clickable ways from the hub to its modes, keeps their locks and texts up to date and
 * lays them out. BuildDoors turns the tables Doors and Things into controls, Add gives each its
 * click and records it in ways, and UpdateDoors walks that list whenever the modes are redrawn.
 * PlaceDoors finds the controls by their position among the children of Street, so scenery, doors
 * and things have to stay in that order.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The ways to the modes. Each appears with its screen.</summary>
public sealed partial class MpDashboardScreen
{
    /// <summary>
    /// The least width of a door, in units of the plan; PlaceDoors gives more where the window has
    /// room.
    /// </summary>
    private const double DoorWidth = 137;
    private const double DoorTop = 574;
    private const double DoorHeight = 190;

    /// <summary>
    /// The places of the doors end at 574 + 190 = 764, so those on the sill overlap them by 34
    /// units.
    /// </summary>
    private const double SillTop = 730;
    private const double SillHeight = 148;

    /// <summary>Walls and sky go on that far at either side of the drawing.</summary>
    private const double MostBeside = 240;

    /// <summary>From left to right. The state stands under the name: what runs, or is left today.</summary>
    private static readonly Way[] Doors =
    [
        new(typeof(MpTournamentScreen), "mp_door_contest", "front.contest") { Enter = hub => hub.OnTournamentClick(), State = hub => hub.DescribeContest() },
        new(typeof(MpWeeklyLiveEventScreen), "mp_door_week", "front.week") { State = hub => hub.DescribeWeek() },
        new(typeof(MpLiveEventScreen), "mp_door_tonight", "front.tonight") { State = hub => hub.DescribeTonight() },
        new(typeof(MpCardsMainScreen), "mp_door_cards", "front.cards") { State = hub => hub.DescribeCards() },
        new(typeof(MpBlacktopStreetScreen), "mp_door_talk", "front.steps") { Enter = hub => hub.OnChatClick(), State = hub => hub.GetString("mp_door_talk_hint") },
        new(typeof(MpMyPlayerScreen), "mp_door_duels", "front.duels") { Enter = hub => hub.OnMyPlayerClick(), State = hub => hub.DescribeDuels() },
        new(typeof(MpArenaMainScreen), "mp_door_arena", "front.arena") { Level = StudioUser.LevelOfFarModes, IsOn = user => user.IsArenaEnabled, State = hub => hub.CurrentMpProfile is { } user ? hub.DescribeLeft(user.ArenaEnergy) : null },
        new(typeof(MpCreateCityTeamScreen), "mp_door_city", "front.city") { Level = StudioUser.LevelOfFarModes, IsOn = user => user.IsCityEnabled, State = hub => hub.DescribeCity() },
        new(typeof(DungeonStartScreen), "mp_door_dungeon", "front.cellar") { Level = StudioUser.LevelOfFarModes, IsOn = user => user.AreTrialsEnabled, State = hub => hub.DescribeDungeon() },
    ];

    /// <summary>
    /// None of these sets Level or IsOn, so they are open to newcomers, too.
    /// </summary>
    private static readonly Way[] Things =
    [
        new(typeof(MpLeaderboardScreen), "mp_sill_ranking", "item.binoculars") { Height = 64, Args = () => new MpLeaderboardArgs("elo"), State = hub => hub.DescribePlace() },
        new(typeof(MpFriendsScreen), "mp_sill_friends", "sill.phone") { Height = 64, State = hub => hub.GetString("mp_play_by_tag") },
        new(typeof(BattlePassScreen), "mp_sill_pass", "sill.bus") { Height = 66, State = hub => hub.HasBattlePassRewardAvailable(BattlePass.BattlePassType.MP) ? hub.GetString("battle_pass_reward_to_claim") : hub.GetString("mp_sill_pass_hint") },
        new(typeof(MpSagaMapsScreen), "saga_title", "trip.rose") { Height = 62, State = hub => hub.DescribeLeft(hub.GetSagaEnergy()) },
        new(typeof(JourneyTutorialScreen), "journey_title", "sea.boat") { Height = 88, State = hub => hub.GetString("mp_sill_journey_hint") },
        new(typeof(MpCustomLeagueMyLeaguesScreen), "league_title", "sill.fridge") { Height = 84, State = hub => hub.GetString("league_sill_hint") },
        new(typeof(MpInboxScreen), "nav_inbox", "sill.letters") { Height = 59, State = hub => hub.DescribeLetters() },
        new(typeof(MpNewsScreen), "nav_news", "sill.paper") { Height = 56, State = hub => hub.DescribeNews() },
        new(typeof(MpGuildJoinScreen), "mp_sill_guild", "sill.keys") { Height = 52, State = hub => hub.CurrentMpProfile?.GuildId is { Length: > 0 } guild ? guild : hub.GetString("mp_sill_guild_hint") },
    ];

    /// <summary>
    /// Pairs each control with its row of the table, in the order of building. It is empty until
    /// BuildDoors has run.
    /// </summary>
    private readonly List<(StreetDoor Door, Way Way)> ways = [];

    private void BuildDoors()
    {
        // Doors go in before things, because PlaceDoors counts off the first children after the
        // scenery as doors and takes the rest for things.
        foreach (Way way in Doors)
        {
            Add(way, StreetDoor.OfHouse(way.Screen, GetString(way.Label), way.Scene));
        }

        foreach (Way way in Things)
        {
            Add(way, StreetDoor.OfThing(way.Screen, GetString(way.Label), new SceneView { Scene = way.Scene, Height = way.Height }));
        }
    }

    /// <summary>
    /// Without a profile the player counts as level 1. A way that sets no Level has 0, and 1 &lt; 0
    /// is false, so it is open; one that asked for 5 would still be too far.
    /// </summary>
    private bool IsTooFar(Way way) => (CurrentMpProfile?.PlayerLevel ?? 1) < way.Level;

    /// <summary>
    /// It takes a clear no to shut a way: a missing profile fails the pattern, and a missing IsOn
    /// gives null, which does not equal false.
    /// </summary>
    private bool IsShut(Way way) => CurrentMpProfile is { } user && way.IsOn?.Invoke(user) == false;

    /// <summary>How far it still is to the level that opens a door.</summary>
    private string DescribeWay(int level) => OnlineLevels.FindGamesFor(level) is { } games
        ? GetString("mp_door_games", CurrentMpProfile?.MpTotalGamesPlayed ?? 0, games)
        : GetString("mp_door_level", level);

    private void Add(Way way, StreetDoor door)
    {
        // The conditions are read at the click, since the profile may have been renewed after the
        // door was drawn. A mode that is switched off is reported first, because no level would
        // open it. Enter takes the place of the plain navigation, so Args counts only for ways
        // without it.
        door.Click += (_, _) =>
        {
            if (IsShut(way))
            {
                ToastWithTranslation("mp_mode_locked");
            }
            else if (IsTooFar(way))
            {
                Toast(OnlineLevels.FindGamesFor(way.Level) is { } games ? GetString("mp_mode_locked_games", way.Level, games) : GetString("mp_mode_locked_level", way.Level));
            }
            else if (way.Enter is { } enter)
            {
                enter(this);
            }
            else
            {
                NavigateToScreen(way.Screen, way.Args?.Invoke());
            }
        };
        ways.Add((door, way));
        Street.Children.Add(door);
    }

    private void UpdateDoors()
    {
        foreach ((StreetDoor door, Way way) in ways)
        {
            door.IsShut = IsShut(way) || IsTooFar(way);
            // A lock hides the way's own text, and State is then not called. It can do more than
            // look something up: DescribePlace hands the rank to the diary whenever it is asked.
            door.State = IsShut(way) ? GetString("mp_mode_locked") : IsTooFar(way) ? DescribeWay(way.Level) : way.State?.Invoke(this);
        }
    }

    /// <summary>Doors and things share the width of the window.</summary>
    private void PlaceDoors(Size room)
    {
        // Places are given in units of the plan, so the room is converted first. With a plan of
        // 1200 by 900 in a room of 1600 by 900, the scale is 1, the width is 1600 (at most 1200 +
        // 2 * 240 = 1680), and left is (1200 - 1600) / 2 = -200: the row begins beside the
        // drawing.
        double scale = Math.Min(room.Width / Street.Plan.Width, room.Height / Street.Plan.Height);
        double width = Math.Min(room.Width / scale, Street.Plan.Width + 2 * MostBeside);
        double left = (Street.Plan.Width - width) / 2;
        List<Control> doors = [.. Street.Children.Skip(scenery).Take(Doors.Length)];
        double step = width / doors.Count;
        for (int i = 0; i < doors.Count; i++)
        {
            // Nine doors on a width of 1600 get about 178 each. Below 9 * 137 = 1233 the step is
            // smaller than DoorWidth, and neighbours overlap rather than shrink.
            PlanPanel.SetPlace(doors[i], new Rect(left + step * i, DoorTop, Math.Max(step, DoorWidth), DoorHeight));
        }

        List<Control> things = [.. Street.Children.Skip(scenery + Doors.Length)];
        double share = width / Things.Length;
        // The share is reckoned from the table and the row from the children that are there, so a
        // shorter row would stand in the middle.
        double first = left + (width - share * things.Count) / 2;
        for (int i = 0; i < things.Count; i++)
        {
            PlanPanel.SetPlace(things[i], new Rect(first + share * i, SillTop, share, SillHeight));
        }

        // Before, they had no size at all.
        Street.InvalidateMeasure();
    }

    /// <param name="Screen">Where it leads.</param>
    /// <param name="Label">The key of its name.</param>
    /// <param name="Scene">How it is drawn.</param>
    private sealed record Way(Type Screen, string Label, string Scene)
    {
        /// <summary>
        /// Sets the size of the picture of a thing; BuildDoors does not use it for doors.
        /// </summary>
        public double Height { get; init; }

        /// <summary>The online level from which it is open.</summary>
        public int Level { get; init; }

        /// <summary>The studio can switch some modes off.</summary>
        public Func<StudioUser, bool>? IsOn { get; init; }

        /// <summary>
        /// A function, so that arguments are built at the click; without it the screen is opened
        /// with none.
        /// </summary>
        public Func<INavigationArgs>? Args { get; init; }

        /// <summary>For ways that have conditions; nothing when it is enough to open the screen.</summary>
        public Action<MpDashboardScreen>? Enter { get; init; }

        /// <summary>
        /// Asked again at each UpdateDoors. It receives the hub because the tables are static and
        /// have no instance of their own.
        /// </summary>
        public Func<MpDashboardScreen, string?>? State { get; init; }
    }
}
