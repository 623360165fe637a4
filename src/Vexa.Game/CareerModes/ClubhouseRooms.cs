/*
 * Decides for each room of the house whether a career has it, whether it is open now, and which
 * key explains a refusal. GetDoor sends a room to its own rule and gets a Door back, which is
 * missing, closed with a reason, or open. Separately, ListWaiting turns the matters on the coach's
 * desk into rooms, without asking whether their doors are open. Nothing is stored here: the
 * answers come from the season, the profile and the game in progress at the time of the call.
 */
namespace Vexa.Game.CareerModes;

/// <summary>The house of the club: which of its rooms a career has, why one is closed today, and where something waits for the coach.</summary>
public static class ClubhouseRooms
{
    /// <summary>
    /// Below this count the high school is missing, not closed: a profile with one season gets no
    /// refusal to show, one with two finds it open if the mode leads a team.
    /// </summary>
    private const int SeasonsBeforeHighSchool = 2;
    private const int TitlesThatMakeEnemies = 3;

    /// <summary>The machine needs it after each order, also when nobody was signed.</summary>
    private static readonly TimeSpan MakerRest = TimeSpan.FromHours(12);

    public enum Room
    {
        FrontOffice,
        Trades,
        Draft,
        AllStarMaker,
        Awards,
        HallOfFame,
        Rivalry,
        PathOfChampions,
        Roster,
        FreeAgents,
        Challenges,
        DailyBonus,
        Blacktop,
        MinorTeam,
        Prodigy,
        HighSchool,
        Universities,
        Shop,
        Training,
        Search,
        Rankings,
        History,
        Schedule,
        Standings,
        Staff,
    }

    /// <summary>
    /// Arms are tried from top to bottom, so a room's guarded arms go from the strongest reason to
    /// the weakest: a race has no daily bonus at all, whatever the day. A room whose guards all
    /// fail, such as the shop with no game in progress, falls through to the last arm and is open.
    /// So does a room that isn't named here, such as the standings; a new room is therefore open to
    /// every career until it gets an arm.
    /// </summary>
    public static Door GetDoor(Room room, BasketballSeason season, PlayerProfile profile)
    {
        CareerMode mode = season.Mode;
        return room switch
        {
            Room.FrontOffice or Room.FreeAgents or Room.Staff => Door.OpenIf(mode.LeadsTeam),
            Room.MinorTeam or Room.Training => Door.OpenIf(CareerGates.CanManageMinorTeam(season)),
            Room.HallOfFame => Door.OpenIf(!mode.IsCollege),
            Room.HighSchool => Door.OpenIf(mode.LeadsTeam && profile.SeasonsCount >= SeasonsBeforeHighSchool),
            Room.Draft => GetDraftDoor(season),
            Room.Trades => GetTradesDoor(season),
            Room.DailyBonus when !mode.LeadsClub || mode.IsRace => Door.Missing,
            Room.DailyBonus when !DailyBonus.IsOffered(season) => Door.ClosedFor("daily_bonus_first_days"),
            Room.AllStarMaker => GetMakerDoor(season, profile),
            Room.Rivalry => GetRivalryDoor(season, profile),
            Room.PathOfChampions => GetPathDoor(season),
            Room.Prodigy => GetProdigyDoor(season, profile),
            Room.Shop when !mode.LeadsTeam => Door.Missing,
            Room.Shop when HasGameInProgress() => Door.ClosedFor("iap_game_progress_error"),
            Room.Blacktop when HasGameInProgress() => Door.ClosedFor("blacktop_game_progress_error"),
            _ => Door.Open,
        };
    }

    /// <summary>Until the machine takes another order; nothing when it does now.</summary>
    public static TimeSpan? GetMakerRest(PlayerProfile profile)
    {
        // A clock that was once set ahead must not lock the room for months.
        TimeSpan? left = profile.AllStarMakerLastGenDate + MakerRest - TimeUtils.TimestampToDateTime(TimeUtils.GetCurrentTimestamp());
        // An order of five hours ago leaves seven hours. One dated three days ahead would leave
        // 84, more than a whole rest, and so counts as none. A missing value fails both
        // comparisons and gives null too.
        return left > TimeSpan.Zero && left <= MakerRest ? left : null;
    }

    /// <summary>The rooms in which the coach could decide something now, the most pressing first.</summary>
    public static IEnumerable<Room> ListWaiting(BasketballSeason season, BasketballTeam team)
    {
        // The desk's order is kept, and the daily bonus comes after all of it. Several matters can
        // lead to the same room, like the deadline and the offers to the trades, and repeats
        // aren't removed: whoever needs each room once must see to that. As an iterator, it asks
        // the desk only when it is enumerated.
        foreach (CoachsDesk.Item item in CoachsDesk.GetItems(season, team))
        {
            if (FindRoom(item.What) is { } room)
            {
                yield return room;
            }
        }

        if (DataContainer.Instance.GetGlobalPlayerProfile().CanClaimDailyBonus(season, HasGameInProgress()))
        {
            yield return Room.DailyBonus;
        }
    }

    /// <summary>Challenges that are won and not collected yet.</summary>
    public static int CountRewards() => ChallengesEngine.GetInstance().GetWaitingChallenges().Count;

    /// <summary>
    /// A matter without a room gives null, and ListWaiting skips it. A new matter stays unseen
    /// there until it is mapped here.
    /// </summary>
    private static Room? FindRoom(CoachsDesk.Matter matter) => matter switch
    {
        CoachsDesk.Matter.Rewards => Room.Challenges,
        CoachsDesk.Matter.TradeDeadline or CoachsDesk.Matter.TradeOffers => Room.Trades,
        CoachsDesk.Matter.EndingContracts => Room.Roster,
        CoachsDesk.Matter.ReadyProspects => Room.MinorTeam,
        CoachsDesk.Matter.IdleScouts => Room.Draft,
        CoachsDesk.Matter.FreeChairs => Room.FrontOffice,
        CoachsDesk.Matter.SchoolBudget or CoachsDesk.Matter.SchoolSpots => Room.HighSchool,
        CoachsDesk.Matter.UniversityBudget => Room.Universities,
        _ => null,
    };

    private static Door GetDraftDoor(BasketballSeason season) => CareerGates.GetDraftDoor(season) switch
    {
        CareerGates.DraftDoor.Open => Door.Open,
        CareerGates.DraftDoor.NotOpenYet => Door.ClosedFor("draft_not_opened_yet"),
        CareerGates.DraftDoor.Over => Door.ClosedFor("draft_finished_message"),
        _ => Door.Missing,
    };

    /// <summary>
    /// What the mode or the season's settings rule out takes the room away; only then is a refusal
    /// looked for, so a career without trades never reads why they are closed today.
    /// </summary>
    private static Door GetTradesDoor(BasketballSeason season) =>
        !season.Mode.LeadsTeam || !season.Mode.HasTrades || !season.GetSeasonConfig().AreTradesOpen ? Door.Missing
        : CareerGates.GetTradesRefusal(season) is { } refusal ? Door.ClosedFor(refusal)
        : Door.Open;

    /// <summary>
    /// The checks run from the longest wait to the shortest, and the first that fails gives the
    /// reason: seasons, then a custom star whose contract has no money, then the rest of the
    /// machine, then the game in progress.
    /// </summary>
    private static Door GetMakerDoor(BasketballSeason season, PlayerProfile profile)
    {
        if (!season.Mode.LeadsClub)
        {
            return Door.Missing;
        }

        if (profile.SeasonsCount < 2)
        {
            return Door.ClosedFor("prodigy_maker_error_first");
        }

        // He stays for years, the machine rests for hours: whoever waits hears of him first.
        if (season.GetEveryone().Exists(player => player is { IsCustomAllStar: true, CurrentContract.Money: 0 }))
        {
            return Door.ClosedFor("prodigy_maker_error_star");
        }

        // The rest closes the door only while FindMade has nothing. If somebody made is found, the
        // coach gets in although hours are left, unless a game is in progress. Only this refusal
        // carries the time left.
        return GetMakerRest(profile) is { } left && AllStarMaker.FindMade() is null ? Door.ClosedFor("prodigy_maker_error_time", left)
            : HasGameInProgress() ? Door.ClosedFor("iap_game_progress_error")
            : Door.Open;
    }

    private static Door GetRivalryDoor(BasketballSeason season, PlayerProfile profile)
    {
        CareerMode mode = season.Mode;
        if (!mode.LeadsClub || mode.IsCoachForHire || mode.IsSpecial)
        {
            return Door.Missing;
        }

        if (!season.GetSeasonConfig().IsRivalryEnabled)
        {
            return Door.ClosedFor("rivalry_error_disabled");
        }

        // Until the chapter has started the door stays closed, however many titles there are; they
        // only choose the text. Two titles give the plain refusal, three the one that promises an
        // opening soon.
        if (!Career.Storyline.HasStartedZuzovaChapter(profile))
        {
            bool isClose = CoachsRecord.CountTitles(profile) >= TitlesThatMakeEnemies;
            return Door.ClosedFor(isClose ? "rivalry_locked_open_soon" : "rivalry_locked");
        }

        return profile.IsZuzovaDisabled ? Door.ClosedFor("rivalry_error_disabled") : Door.Open;
    }

    /// <summary>
    /// The login is asked last, so that nobody is told to log in for something his career or its
    /// present state doesn't allow anyway.
    /// </summary>
    private static Door GetPathDoor(BasketballSeason season) =>
        !season.Mode.CanMeetOthers ? Door.Missing
        : !CareerGates.CanPlayMp(season) ? Door.ClosedFor("scenarios_mp_disabled")
        : !BackendAccount.Instance.IsLoggedIn ? Door.ClosedFor("mp_login_error_network")
        : Door.Open;

    /// <summary>Who has already had his prodigy of the year is led to him.</summary>
    private static Door GetProdigyDoor(BasketballSeason season, PlayerProfile profile) => CareerGates.GetProdigyDoor(profile, season) switch
    {
        CareerGates.ProdigyDoor.Locked => Door.Missing,
        CareerGates.ProdigyDoor.NotInFirstDays => Door.ClosedFor("prodigy_season_unlock"),
        CareerGates.ProdigyDoor.ComeBackLater => Door.ClosedFor("prodigy_fabulous_comeback_later"),
        _ => Door.Open,
    };

    /// <summary>
    /// A current game that is merely kept counts as well: it closes the shop, the blacktop and the
    /// maker, and is passed on when the daily bonus is claimed.
    /// </summary>
    private static bool HasGameInProgress() => BasketballDataContainer.Instance.GetCurrentGame() is not null;

    /// <param name="Exists">This kind of career has the room.</param>
    /// <param name="Refusal">The key of why it is closed today; nothing when it is open.</param>
    /// <param name="TimeLeft">Until it opens again, if that is known to the second.</param>
    public readonly record struct Door(bool Exists, string? Refusal = null, TimeSpan? TimeLeft = null)
    {
        /// <summary>
        /// Left at the default of the struct: Exists is false and there is no refusal. IsOpen has
        /// to ask for both, since a missing door has no refusal either.
        /// </summary>
        public static readonly Door Missing;
        public static readonly Door Open = new(true);

        public bool IsOpen => Exists && Refusal is null;

        /// <summary>
        /// False gives a door equal to Missing, not a closed one. A room that exists but refuses
        /// needs ClosedFor and a key.
        /// </summary>
        public static Door OpenIf(bool exists) => new(exists);

        public static Door ClosedFor(string refusal, TimeSpan? timeLeft = null) => new(true, refusal, timeLeft);
    }
}
