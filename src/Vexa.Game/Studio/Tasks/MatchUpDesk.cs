/*
 * Answers the dailyMatchup requests of a two-sided contest that changes every two days. Open swaps
 * the player's record once the event number has moved on and pays for past events; side, play and
 * the two views use the record it returns. A game takes two requests: play checks and marks the
 * record, and game adds the points to a marked record, even if the event has changed since. Rival
 * coaches have no record here: their points are computed from the clock, their diligence and a
 * roll.
 */
namespace Vexa.Game.Studio;

/// <summary>Holds the rope: every two days there are two other sides, and every coach pulls for one of them.</summary>
internal sealed class MatchUpDesk : StudioDesk
{
    private const int DaysOfEvent = 2;
    private const string Item = "training_rope";
    private const string ItemOfOnePlayer = "franchise_points_rope";
    private const int PointsOfPart = 100;

    public override IReadOnlyList<string> Paths => ["dailyMatchup/"];

    /// <summary>
    /// Days 100 and 101 are both event 50, and day 102 opens 51. Saved records carry this number,
    /// so another DaysOfEvent would attach them to other days.
    /// </summary>
    private static int ThisEvent => StudioClock.Today / DaysOfEvent;

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        if (request.Path == "dailyMatchup/game")
        {
            return Describe(Book(request, account, coaches));
        }

        MatchUpRecord record = Open(account, coaches);
        switch (request.Path)
        {
            case "dailyMatchup/event":
                return Describe(record, coaches);
            case "dailyMatchup/profile":
                return Describe(record);
            case "dailyMatchup/side":
                // A side can be chosen once, and only as 0 or 1. A refusal throws before the
                // assignment, so the record keeps what it had.
                record.Side = record.Side == -1 && request.GetInt("side") is 0 or 1 ? request.GetInt("side") : throw new StudioRefusal("studio_refused_side");
                return Describe(record, coaches);
            case "dailyMatchup/play":
                Begin(record);
                // Comes after Begin, so that a refusal there leaves the older marks alone. Once it
                // has passed, the next result belongs to this record and not to an event gone by.
                account.LeftMatchUps.ForEach(left => left.HasBegun = false);
                return Describe(record);
            default:
                throw Unknown();
        }
    }

    /// <summary>The winners' reward waits in the hub, also for who doesn't come back to the rope.</summary>
    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) => Open(account, Coaches.Of(visitor.Rivals));

    /// <summary>What another coach has pulled until now.</summary>
    public static int GetPoints(Coach coach) => GetPoints(coach, ThisEvent);

    /// <summary>
    /// Reads without Open, so a record of another event counts 0 here and is not exchanged.
    /// </summary>
    public static int GetPoints(StudioAccount account) => account.MatchUp.Event == ThisEvent ? account.MatchUp.Points : 0;

    private static MatchUpRecord Open(StudioAccount account, Coaches coaches)
    {
        MatchUpRecord record = account.MatchUp;
        if (record.Event != ThisEvent)
        {
            account.MatchUp = account.LeftMatchUps.Exchange(record, known => known.Event == ThisEvent) ?? new MatchUpRecord { Event = ThisEvent };
            // The energy goes along, so a new event alone doesn't hand out fresh games.
            account.MatchUp.Energy = record.Energy;
            Reward(account, coaches);
        }

        return account.MatchUp;
    }

    /// <summary>A rope that is still to come waits for its end: the clock was wrong.</summary>
    private static void Reward(StudioAccount account, Coaches coaches)
    {
        foreach (MatchUpRecord past in account.LeftMatchUps.Where(left => left.Points > 0 && left.Event < ThisEvent))
        {
            int[] sides = GetSides(coaches, past, past.Event);
            // A draw pays, too. Points come only from booked games, and Begin refuses a game
            // without a side, so Side is 0 or 1 here and 1 - Side is the other one.
            if (sides[past.Side] >= sides[1 - past.Side] && FindItem(past) is { } item)
            {
                // The loop meets the same past records again at a later change of event or booked
                // game. The key depends on the event alone: event 50 is "matchup 50" each time.
                account.Give("matchup " + past.Event, item);
            }
        }
    }

    private static MpDailyMatchupEventResponse Describe(MatchUpRecord record, Coaches coaches)
    {
        List<MatchUps.Pair> pairs = GameAssets.Get<MatchUps>().ListPairs;
        MatchUps.Pair pair = pairs[ThisEvent % pairs.Count];
        int[] sides = GetSides(coaches, record, ThisEvent);
        return new MpDailyMatchupEventResponse
        {
            Success = true,
            Event = new MpDailyMatchupEvent
            {
                Id = $"{ThisEvent}-{pair.Id}",
                Title = "matchup_title",
                EndDateTs = StudioClock.GetStart((ThisEvent + 1) * DaysOfEvent),
                Side1 = $"matchup_{pair.Id}_left",
                Side2 = $"matchup_{pair.Id}_right",
                Side1Points = sides[0],
                Side2Points = sides[1],
                Side1Logo = pair.LeftLogo,
                Side2Logo = pair.RightLogo,
                Side1Color = pair.LeftSky,
                Side2Color = pair.RightSky,
                MaxEnergy = MatchUpRecord.GamesADay,
                RewardLabel = "matchup_reward",
            },
        };
    }

    private static MpDailyMatchupUserProfile Describe(MatchUpRecord record) => new()
    {
        Success = true,
        Energy = record.Energy.GetLeft(MatchUpRecord.GamesADay),
        Side = record.Side,
        Points = record.Points,
        Worth = FindItem(record) is { } item ? GameAssets.Get<BackendContent>().ListItems.Find(kind => kind.Id == item)?.Contents?.WholePoints ?? 0 : 0,
    };

    private static string? FindItem(MatchUpRecord record) => SidePay.Choose(record.IsOnePlayer ? ItemOfOnePlayer : Item, record.Points, PointsOfPart);

    private static void Begin(MatchUpRecord record)
    {
        if (record.Side == -1)
        {
            throw new StudioRefusal("studio_refused_side");
        }

        record.Energy.Check(MatchUpRecord.GamesADay);
        record.HasBegun = true;
    }

    private static MatchUpRecord Book(StudioRequest request, StudioAccount account, Coaches coaches)
    {
        MatchUpRecord record = account.LeftMatchUps.FindBegun(account.MatchUp, known => known.HasBegun);
        int margin = request.GetScore("d") - request.GetScore("v");
        record.Energy.Begin(MatchUpRecord.GamesADay);
        (record.HasBegun, record.IsOnePlayer) = (false, request.IsSet("isOnePlayer"));
        record.Points += GameWorth.Get(margin);
        account.OnGamePlayed(margin > 0);
        // Runs after the points are added, because a late result can lift a past side to victory.
        // A past record that is still in account.MatchUp waits for the next Open.
        Reward(account, coaches);
        return record;
    }

    private static int[] GetSides(Coaches coaches, MatchUpRecord record, int number) =>
        coaches.CountSides("rope", number, coach => GetPoints(coach, number), record.Event == number ? record.Side : -1, record.Points);

    private static int GetPoints(Coach coach, int number)
    {
        // The part of the event that is over: 0 before its start and 1 after its end, so past
        // events use the same formula. With a diligence of 0.8, half an event makes 0.5 * 2 * 5 *
        // 0.8 = 4 games and a finished one 8.
        double passed = Math.Clamp((StudioClock.Now - (double)StudioClock.GetStart(number * DaysOfEvent)) / (DaysOfEvent * TimeUtils.DayMilliseconds), 0, 1);
        int games = (int)(passed * DaysOfEvent * MatchUpRecord.GamesADay * coach.Diligence);
        return (int)(games * GameWorth.GetUsual(coach.Roll("rope", number)));
    }
}
