/*
 * Checks which clubhouse rooms a career has, which of them are closed and for what reason.
 * ClubhouseRooms.GetDoor answers from the season and the coach's profile: a door may not exist at
 * all, or exist with a refusal and sometimes the time left. SeasonOnDay sets up both, a season on
 * a chosen day and a saved profile, so it has to be created before Profile is read. The tests then
 * change the season or the profile and ask again, and two of them also follow the trade deadline
 * through ListWaiting and CareerGates.
 */
using Door = Vexa.Game.CareerModes.ClubhouseRooms.Door;
using Room = Vexa.Game.CareerModes.ClubhouseRooms.Room;

namespace Vexa.Game.Tests.CareerModes;

public class ClubhouseRoomsTests
{
    private static PlayerProfile Profile => DataContainer.Instance.GetPlayer()!;

    /// <summary>
    /// Each row gives the mode, the rooms that do not exist and the rooms that refuse entry. Names
    /// are separated by spaces and sorted ordinally, as List returns them, so a new room must be
    /// put in its alphabetical place.
    /// </summary>
    [Theory]
    [InlineData(GameMode.REGULAR, "", "")]
    [InlineData(GameMode.CHALLENGE, "", "")]
    [InlineData(GameMode.CAREER, "PathOfChampions Rivalry", "")]
    [InlineData(
        GameMode.MY_PLAYER, "AllStarMaker DailyBonus FreeAgents FrontOffice HighSchool MinorTeam PathOfChampions Prodigy Rivalry Shop Staff Trades Training", "")]
    [InlineData(GameMode.SPEEDRUN, "DailyBonus PathOfChampions Prodigy Rivalry", "")]
    [InlineData(GameMode.JAM, "PathOfChampions Prodigy Rivalry", "")]
    [InlineData(GameMode.EPIC_TIERS, "PathOfChampions Prodigy Rivalry", "")]
    [InlineData(GameMode.COLLEGE, "AllStarMaker DailyBonus Draft HallOfFame MinorTeam PathOfChampions Prodigy Rivalry Trades Training", "")]
    public void Each_kind_of_career_has_its_own_rooms(GameMode mode, string missing, string closed)
    {
        using TestWorld world = new();
        BasketballSeason season = new SeasonOnDay(25, mode);
        // One chapter earlier the rivalry would still be locked and show up among the closed
        // rooms.
        Profile.CurrentChapter = 6;

        // The rooms come from the enum itself, so a newly added one is checked in all modes
        // without further code.
        Dictionary<Room, Door> doors = Enum.GetValues<Room>().ToDictionary(room => room, room => ClubhouseRooms.GetDoor(room, season, Profile));

        Assert.Equal(missing, List(door => !door.Exists, (room, _) => $"{room}"));

        // Online rooms need a server, which no test has.
        Assert.Equal(closed, List(door => door.Refusal is not null and not "mp_login_error_network", (room, door) => $"{room}:{door.Refusal}"));

        string List(Predicate<Door> isListed, Func<Room, Door, string> describe) => string.Join(
            ' ', doors.Where(door => isListed(door.Value)).Select(door => describe(door.Key, door.Value)).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void A_closed_room_says_why()
    {
        using TestWorld world = new();
        // Day 50 lies past the trade deadline; days 43 and 44, used further down, do not.
        BasketballSeason season = new SeasonOnDay(50, GameMode.REGULAR);
        Assert.Equal("trades_closed", Ask(Room.Trades));
        season.GetSeasonConfig().IsGodMode = true;
        Assert.Null(Ask(Room.Trades));

        Profile.CurrentChapter = 5;
        Assert.Equal("rivalry_locked", Ask(Room.Rivalry));
        // Three coached seasons do not open the rivalry in chapter 5, but they change the reason
        // from locked to opening soon.
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([.. Enumerable.Range(1, 3).Select(year => new BasketHistory(year, Profile.TeamId, true, 50, 32))]);
        Assert.Equal("rivalry_locked_open_soon", Ask(Room.Rivalry));
        (Profile.CurrentChapter, Profile.IsZuzovaDisabled) = (6, true);
        // The switch in the profile wins over the chapter, which by itself would open the room.
        Assert.Equal("rivalry_error_disabled", Ask(Room.Rivalry));

        DateTime now = TimeUtils.TimestampToDateTime(TimeUtils.GetCurrentTimestamp());
        Profile.AllStarMakerLastGenDate = now.AddHours(-11);
        Door maker = ClubhouseRooms.GetDoor(Room.AllStarMaker, season, Profile);
        Assert.Equal("prodigy_maker_error_time", maker.Refusal);
        // The wait is twelve hours, so 11 hours after the last use one hour is left. The range
        // allows for the moments that pass while the test runs.
        Assert.InRange(maker.TimeLeft!.Value.TotalMinutes, 59, 60);
        // A date in the future, left by a clock that was ahead, must not lock the room for months.
        Profile.AllStarMakerLastGenDate = now.AddDays(90);
        Assert.Null(Ask(Room.AllStarMaker));

        BasketballPlayer made = new() { IsCustomAllStar = true, CurrentContract = new SportsContract(5, 0, false, false) };
        season.ListTeams[0].AddNewPlayer(made);
        Profile.AllStarMakerLastGenDate = now;
        // Both reasons apply here, as the room was used just now and the team has a made star. The
        // star is named first.
        Assert.Equal("prodigy_maker_error_star", Ask(Room.AllStarMaker));
        (made.CurrentContract, Profile.AllStarMakerLastGenDate) = (new SportsContract(2, 30, false, false), null);
        Assert.Null(Ask(Room.AllStarMaker));

        // In a first season this room exists but refuses, while the high school is not there at
        // all.
        Profile.SeasonsCount = 1;
        Assert.Equal("prodigy_maker_error_first", Ask(Room.AllStarMaker));
        Assert.False(ClubhouseRooms.GetDoor(Room.HighSchool, season, Profile).Exists);

        string? Ask(Room room) => ClubhouseRooms.GetDoor(room, season, Profile).Refusal;
    }

    [Fact]
    public void Where_trades_are_not_allowed_no_deadline_is_announced()
    {
        using TestWorld world = new();
        BasketballSeason season = new SeasonOnDay(43, GameMode.REGULAR);
        // On day 43 the coach is reminded that trades are about to end.
        Assert.Contains(Room.Trades, ClubhouseRooms.ListWaiting(season, season.ListTeams[0]));

        season.GetSeasonConfig().AreTradesOpen = false;

        Assert.DoesNotContain(Room.Trades, ClubhouseRooms.ListWaiting(season, season.ListTeams[0]));
        // A league without trades has no such room, which differs from the closed door with a
        // reason after the deadline.
        Assert.False(ClubhouseRooms.GetDoor(Room.Trades, season, Profile).Exists);
    }

    [Fact]
    public void Trades_are_over_when_the_last_days_match_begins()
    {
        using TestWorld world = new();
        BasketballSeason season = new SeasonOnDay(44, GameMode.REGULAR);
        Assert.Null(CareerGates.GetTradesRefusal(season));

        // The day stays 44. A saved current game alone ends the trades, even though nothing has
        // been played in it yet.
        BasketballDataContainer.Instance.SaveCurrentGame(new BasketballGame(season.ListTeams[0], new BasketballTeam("Salem", "Lanterns", "#203040"), false, false));

        Assert.Equal("trades_closed", CareerGates.GetTradesRefusal(season));
        Assert.DoesNotContain(Room.Trades, ClubhouseRooms.ListWaiting(season, season.ListTeams[0]));
    }

    /// <summary>A coach's second season.</summary>
    private sealed class SeasonOnDay : BasketballSeason
    {
        /// <summary>
        /// Three modes have their own flag in the config and four are special game modes. REGULAR
        /// sets neither, so it leaves the config at its defaults.
        /// </summary>
        public SeasonOnDay(int day, GameMode mode)
        {
            SetConfig(new SeasonConfig
            {
                IsChallengeMode = mode == GameMode.CHALLENGE,
                IsCoachCareerMode = mode == GameMode.CAREER,
                IsMyFranchisePlayerMode = mode == GameMode.MY_PLAYER,
                SpecialSelectedGameMode = mode switch
                {
                    GameMode.SPEEDRUN => SeasonConfig.SpecialGameMode.Speedrun,
                    GameMode.JAM => SeasonConfig.SpecialGameMode.Jam,
                    GameMode.EPIC_TIERS => SeasonConfig.SpecialGameMode.EpicTiers,
                    GameMode.COLLEGE => SeasonConfig.SpecialGameMode.College,
                    _ => SeasonConfig.SpecialGameMode.None,
                },
            });
            CurrentDay = day;
            BasketballTeam team = new("Tulsa", "Larks", "#102030");
            AddNewTeam(team);
            // The profile must name the team just added. The count of 2 matters, because rooms
            // such as the high school are missing in a first season.
            DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = team.Id, SeasonsCount = 2 });
        }
    }
}
