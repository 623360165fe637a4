/*
 * Runs the event of the day: it describes it, finds opponents and books the reported games. The
 * account holds one current LiveEventRecord and a list of left ones from other days. Open swaps
 * them when the day has changed and must run before the current record is shown or played on; Book
 * instead looks for the record whose game was begun, so a game may end after its day. Events with
 * sides are paid by Reward once their day is past, those with a goal by Book at once.
 */
using Counting = Vexa.Game.Online.DailyEvents.Counting;

namespace Vexa.Game.Studio;

/// <summary>
/// The event of the day. What counts in a game is another thing each time. With two sides, the stronger one is rewarded when the day is over;
/// without them, whoever reaches the goal.
/// </summary>
internal sealed class LiveEventDesk : StudioDesk
{
    private const string Today = "liveEvent/daily";
    private const string Play = "game/play/liveEvent/play";
    private const string Played = "game/play/liveEvent/played";
    private const string Item = "training_event";
    private const int PointsOfPart = 60;

    private const int PointsForWin = 50;
    private const int PointsForLoss = 15;
    /// <summary>
    /// With this cap a win brings 50 to 100 points and a loss 15 to 65.
    /// </summary>
    private const int MostBonus = 50;
    /// <summary>
    /// Five wins without any bonus bring 250 and just suffice; five losses need a bonus of 33 each.
    /// </summary>
    private const int Goal = 240;
    private const int UsualScore = 80;
    private const int MostAllowed = 130;

    /// <summary>A street game ends at 21.</summary>
    private const int StreetFactor = 4;

    /// <summary>More than that nobody has ever had of anything.</summary>
    private const int MostOfAnything = 150;

    private const int Resting = 4;

    public override IReadOnlyList<string> Paths => [Today, Play, Played];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        return request.Path switch
        {
            Today => Describe(StudioClock.Today, Open(account, coaches), coaches),
            Play => FindOpponent(account, Open(account, coaches), coaches),
            Played => Book(request, account, coaches),
            _ => throw Unknown(),
        };
    }

    /// <summary>The reward waits in the hub, also for who doesn't come back to the event.</summary>
    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user)
    {
        LiveEventRecord record = Open(account, Coaches.Of(visitor.Rivals));
        (user.LiveEventEnergy, user.DailyLiveEventSide) = (record.Energy.GetLeft(LiveEventRecord.GamesADay), record.Side);
    }

    /// <summary>They go round in whole weeks. Each round begins two further on, so that no event always falls on the same weekday.</summary>
    public static DailyEvents.Entry GetEntry(int day)
    {
        List<DailyEvents.Entry> events = GameAssets.Get<DailyEvents>().ListEvents;
        return events[StudioClock.GetTurn(day, events.Count, shift: 2)];
    }

    /// <summary>What another coach has gathered today until now.</summary>
    public static int GetPoints(Coach coach) => GetPoints(coach, StudioClock.Today);

    /// <summary>
    /// A record left from another day counts as 0 here; it isn't exchanged, as Open would do.
    /// </summary>
    public static int GetPoints(StudioAccount account) => account.LiveEvent.Day == StudioClock.Today ? account.LiveEvent.Points : 0;

    private static LiveEventRecord Open(StudioAccount account, Coaches coaches)
    {
        LiveEventRecord record = account.LiveEvent;
        if (record.Day != StudioClock.Today)
        {
            // If the clock went back and forth, today's record may be among the left ones and is
            // continued. Energy and the last opponents are then taken over from the record just
            // left, so changing the day renews neither by itself.
            account.LiveEvent = account.LeftLiveEvents.Exchange(record, known => known.Day == StudioClock.Today) ?? new LiveEventRecord { Day = StudioClock.Today };
            (account.LiveEvent.Energy, account.LiveEvent.Last) = (record.Energy, record.Last);
            // Comes after the exchange, because Reward goes through the left records only.
            Reward(account, coaches);
        }

        return account.LiveEvent;
    }

    /// <summary>A day that is still to come waits for its end: the clock was wrong.</summary>
    private static void Reward(StudioAccount account, Coaches coaches)
    {
        // Events without sides leave Side at 0 and are passed over. The loop removes nothing, so a
        // past day can come up again, each time under the same "day" key.
        foreach (LiveEventRecord past in account.LeftLiveEvents.Where(left => left is { Points: > 0, Side: > 0 } && left.Day < StudioClock.Today))
        {
            int[] sides = GetSides(coaches, past, past.Day);
            // For side 1 this compares sides[0] with sides[1], for side 2 the other way round. A
            // tie is enough for the reward.
            if (sides[past.Side - 1] >= sides[2 - past.Side] && SidePay.Choose(Item, past.Points, PointsOfPart) is { } item)
            {
                account.Give("day " + past.Day, item);
            }
        }
    }

    private static LiveEvent Describe(int day, LiveEventRecord record, Coaches coaches)
    {
        DailyEvents.Entry entry = GetEntry(day);
        string key = $"live_day_{entry.Id}";
        // GetStart counts in milliseconds, while both time stamps of the event are in seconds,
        // hence the division by 1000. Either the sides or the goal are filled in; the other stays
        // an empty list.
        return new LiveEvent
        {
            Id = $"{day}-{entry.Id}",
            Name = key,
            Description = key + "_text",
            RewardLabel = entry.HasSides ? "live_reward_side" : "live_reward_goal",
            PointsLabel = "live_counts_" + entry.Counts.ToString().ToLowerInvariant(),
            Color = entry.Color,
            TrimColor = entry.TrimColor,
            Icon = entry.Country,
            MaxEnergy = LiveEventRecord.GamesADay,
            StartDateTs = StudioClock.GetStart(day) / 1000,
            EndDateTs = StudioClock.GetStart(day + 1) / 1000,
            WinPointsBonus = PointsForWin,
            LossPointsBonus = PointsForLoss,
            IsEnabled = true,
            HasSides = entry.HasSides,
            SidesLabel = entry.HasSides ? [key + "_left", key + "_right"] : [],
            SidesPoints = entry.HasSides ? GetSides(coaches, record, day) : [],
            HasShopOfferAttached = WeeklyDesk.IsForSale(entry.Guest, StudioClock.GetWeek(day)),
            ShopOfferLabel = "weekly_all_players",
            GameConfig = entry.Modifiers.Length > 0 ? BasketGameConfig.GetConfigFromModifier(entry.Modifiers) : null,
            GuestEventPlayer = entry.Guest is { } guest && EventPlayers.Find(guest) is { } player ? player.ToCompactPlayer() : null,
            Reward = new LiveEventReward { ListSteps = entry.HasSides ? [] : [new LiveEventRewardStep { RequiredScore = Goal }] },
            Leaderboard = "liveEventPoints",
        };
    }

    private static StudioUser FindOpponent(StudioAccount account, LiveEventRecord record, Coaches coaches)
    {
        record.Energy.Check(LiveEventRecord.GamesADay);
        // The waiting opponent is given again until his game is reported, unless Find no longer
        // knows him.
        if (record.Opponent is not { } waiting || coaches.Find(waiting) is not { } opponent)
        {
            int elo = account.Ranked.Standing;
            opponent = coaches.DrawNear(elo, coach => coaches.GetElo(coach, account), record.Last);
            record.Opponent = opponent.GamerTag;
            // A new opponent ends the games still open on other days. Otherwise Book, which looks
            // for a record with an opponent, would have more than one to choose from.
            account.LeftLiveEvents.ForEach(left => left.Opponent = null);
        }

        return coaches.DescribeWithTeam(opponent, account);
    }

    private static MpApiResponse Book(StudioRequest request, StudioAccount account, Coaches coaches)
    {
        // The day of this record, not today, decides which event's rules count below.
        LiveEventRecord record = account.LeftLiveEvents.FindBegun(account.LiveEvent, known => known.Opponent is not null);
        DailyEvents.Entry entry = GetEntry(record.Day);
        // The first report fixes the side for the whole day; what later ones say about it is
        // ignored.
        if (entry.HasSides && record.Side < 1)
        {
            record.Side = request["eventSide"] is "1" or "2" ? request.GetInt("eventSide") : throw new StudioRefusal("live_refused_side");
        }

        (int home, int visitor) = (GetAmount(request, "homeScore"), GetAmount(request, "visitorScore"));
        int points = (home > visitor ? PointsForWin : PointsForLoss) + GetBonus(request, entry, home, visitor);
        // All amounts have been read by now, so an unreadable score is refused before a game is
        // used up.
        record.Energy.Begin(LiveEventRecord.GamesADay);
        (record.Opponent, record.Last) = (null, [record.Opponent!, .. record.Last.Take(Resting - 1)]);
        record.Points += points;
        if (entry.HasSides)
        {
            // Matters for a game reported after its day: its points may turn a left record into a
            // rewarded one. Today's record is never paid here.
            Reward(account, coaches);
        }
        else if (record.Points >= Goal)
        {
            account.Give("day " + record.Day, Item);
        }

        account.OnGamePlayed(home > visitor);
        return new MpApiResponse { Success = true, Points = points };
    }

    /// <summary>
    /// Turns what counts today into 0 to 50 extra points. A 95:80 win brings 15 for margin or for
    /// points and 50 for defense. In a street game, 21:15 gives a margin of 6, times 4 makes 24. A
    /// lost margin is negative and becomes 0.
    /// </summary>
    private static int GetBonus(StudioRequest request, DailyEvents.Entry entry, int home, int visitor)
    {
        bool isStreet = BasketGameConfig.GetConfigFromModifier(entry.Modifiers).IsStreetGame;
        int bonus = entry.Counts switch
        {
            Counting.Margin => home - visitor,
            Counting.Points => isStreet ? home / 2 : home - UsualScore,
            Counting.Defense => isStreet ? 12 - visitor / 2 : MostAllowed - visitor,
            Counting.Scorer => GetAmount(request, "mp1"),
            Counting.Rebounder => 2 * GetAmount(request, "mp2"),
            _ => 3 * GetAmount(request, "mp3"),
        };
        return Math.Clamp(bonus * (isStreet ? StreetFactor : 1), 0, MostBonus);
    }

    /// <exception cref="StudioRefusal">No match can end so.</exception>
    private static int GetAmount(StudioRequest request, string field) =>
        request[field].Length == 0 ? 0 : request.GetInt(field) is >= 0 and <= 2 * MostOfAnything and var amount ? amount : throw new StudioRefusal("studio_refused_unreadable");

    /// <summary>
    /// The player's side goes in as 0 or 1. It is -1 if the record belongs to another day, and also
    /// before he has chosen, as 0 - 1.
    /// </summary>
    private static int[] GetSides(Coaches coaches, LiveEventRecord record, int day) =>
        coaches.CountSides("event", day, coach => GetPoints(coach, day), record.Day == day ? record.Side - 1 : -1, record.Points);

    private static int GetPoints(Coach coach, int day)
    {
        // A past day gives 1 and one still to come 0, so the same sum serves for today and for
        // finished days.
        double passed = Math.Clamp((StudioClock.Now - (double)StudioClock.GetStart(day)) / TimeUtils.DayMilliseconds, 0, 1);
        // Only whole games count: a diligence of 0.7 makes 4 games in a full day (4.2) and 2 by
        // noon (2.1).
        int games = (int)(passed * LiveEventRecord.GamesADay * Math.Min(1, coach.Diligence * 1.2));
        // The average bonus is taken as half of MostBonus, so a game lies 60 points above a bare
        // loss at full weight. A roll of 0.4 gives 15 + 60 * 0.53 = 46.8 a game, and 4 games make
        // 187.
        return (int)(games * (PointsForLoss + (PointsForWin + MostBonus / 2.0 - PointsForLoss) * (0.15 + 0.95 * coach.Roll("event", day))));
    }
}
