/*
 * Runs the weekly event for one player: shows it, hands out opponents, books reported games and
 * sells event players. Nearly all state sits in account.Weekly, and nothing runs on a timer: Open
 * moves that record to the current week whenever somebody looks, and EndWeeks then ranks and
 * rewards the weeks behind it. A game takes two requests, FindOpponent first and Book after it,
 * tied together by Opponent and FoundWeek. Ranks and sides come from WeeklyTable, which works out
 * the other coaches' points.
 */
namespace Vexa.Game.Studio;

/// <summary>Sends the train of the week: who rides along, by which rules, and what the ride brings.</summary>
internal sealed class WeeklyDesk : StudioDesk
{
    /// <summary>
    /// Counts for challenges alone; other rides are decided by place or by side.
    /// </summary>
    private const int PointsGoal = 1000;
    /// <summary>
    /// Live money for each game. At 6 a win, the guest at 250 takes 42 wins, or fewer with the 2
    /// for each loss.
    /// </summary>
    private const int MoneyForWin = 6;
    private const int MoneyForLoss = 2;
    private const int PlayerPrice = 400;
    private const int GuestPrice = 250;

    private const string RewardOfSide = "training_ride";
    /// <summary>
    /// With the five parts of SidePay, 700 points bring "training_ride_2", 1500 or more bring
    /// "training_ride_5", and fewer than 300 bring nothing.
    /// </summary>
    private const int PointsOfPart = 300;

    /// <summary>What the places of a competition bring, from the last one that still counts. The first one brings the guest.</summary>
    private static readonly (int Place, string Item)[] Rewards = [(30, "training_medium"), (100, "training_small")];

    public override IReadOnlyList<string> Paths => ["liveEvent/weekly"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        // Open comes before the switch, so every branch works on a record that stands at the
        // current week, with the past ones settled.
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        WeeklyRecord record = Open(account, coaches);
        return request.Path switch
        {
            "liveEvent/weekly" => new MpWeeklyLiveEventResponse { Success = true, WeeklyLiveEvent = Describe(record, coaches) },
            "liveEvent/weeklyGame/play" => FindOpponent(coaches, account, record),
            "liveEvent/weeklyGame/played" => Book(request, coaches, account, record),
            "liveEvent/weeklyShop" => Sell(request["playerId"], record),
            _ => throw Unknown(),
        };
    }

    /// <summary>
    /// Goes through Open too, so merely showing the user can close a week and give out its reward.
    /// </summary>
    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user)
    {
        WeeklyRecord record = Open(account, Coaches.Of(visitor.Rivals));
        (user.WeeklyLiveEventEnergy, user.WeeklyLiveEventPoints) = (record.Energy.GetLeft(WeeklyRecord.GamesADay), record.Points);
        (user.WeeklyLiveEventSide, user.LiveCurrency) = (record.Side, record.Money);
        user.WeeklyLiveEventChampionTitles = record.Results.Values.Count(result => result.Place == 1);
    }

    /// <summary>The event of a week. They come one after the other, and each is announced once.</summary>
    public static WeeklyEvents.Ride GetRide(int week)
    {
        // The ride follows from the week number alone: with 6 rides, week 20 has ride 2. Past
        // weeks are looked up in the same way when they are rewarded, so adding or reordering
        // rides also changes what an open past week was.
        List<WeeklyEvents.Ride> rides = GameAssets.Get<WeeklyEvents>().ListEvents;
        return rides[week % rides.Count];
    }

    /// <summary>Whether an event player can be signed for live money that week.</summary>
    public static bool IsForSale(string? eventPlayerId, int week)
    {
        string[] collections = GetRide(week).Collections;
        return GameAssets.Get<MpEventPlayersCollections>().ListCollections
            .Exists(collection => collections.Contains(collection.Id) && collection.ListPlayers.Exists(player => player.EventId == eventPlayerId));
    }

    /// <summary>
    /// RidePost asks this for past weeks as well, so the week is passed in and not taken from the
    /// clock.
    /// </summary>
    public static bool IsGoalReached(int week, int points) => GetRide(week).IsChallenge && points >= PointsGoal;

    /// <summary>What a week has brought waits in the hub, also for who doesn't come back to the train.</summary>
    public static WeeklyRecord Open(StudioAccount account, Coaches coaches)
    {
        WeeklyRecord record = account.Weekly;
        if (record.Week == StudioClock.ThisWeek)
        {
            return record;
        }

        // A week without points leaves no result, and so is never ranked. Find gives it place 0,
        // which marks it as open for EndWeeks.
        if (record.Points > 0)
        {
            record.Results[record.Week] = record.Find(record.Week);
        }

        // A result for the current week exists already if the clock once ran ahead and came back.
        // Its points and side are taken up again; otherwise the week starts at 0 points with side
        // -1.
        record.Results.Remove(StudioClock.ThisWeek, out WeeklyResult? left);
        (record.Week, record.Side, record.Points) = (StudioClock.ThisWeek, left?.Side ?? -1, left?.Points ?? 0);
        EndWeeks(account, coaches, record);
        return record;
    }

    /// <summary>Nobody has won a week yet that is still to come: the clock was wrong, and its end is waited for.</summary>
    private static void EndWeeks(StudioAccount account, Coaches coaches, WeeklyRecord record)
    {
        // Place 0 means not ranked yet. ToList takes a copy first, because the loop writes to
        // Results.
        foreach ((int week, WeeklyResult open) in record.Results.Where(result => result.Value.Place == 0 && result.Key < StudioClock.ThisWeek).ToList())
        {
            // GetPlace starts at 1, so a ranked week no longer matches the filter and isn't ended
            // again by the next call.
            record.Results[week] = open with { Place = WeeklyTable.GetPlace(coaches, open.Points, week) };
            Reward(account, coaches, week, record.Results[week]);
        }
    }

    /// <summary>
    /// A challenge gets nothing here, since Book gives its guest as soon as the goal is reached. In
    /// a competition place 1 brings the guest, 2 to 30 the medium training and 31 to 100 the small
    /// one. Below that Array.Find returns an empty pair, whose Item is null, and nothing is given.
    /// </summary>
    private static void Reward(StudioAccount account, Coaches coaches, int week, WeeklyResult result)
    {
        WeeklyEvents.Ride ride = GetRide(week);
        if (ride.HasSides)
        {
            // GetSides adds the player's points only if the record's week is the one asked for.
            // The account's own record has moved on by now, so a temporary one carries the old
            // week.
            int[] sides = WeeklyTable.GetSides(coaches, new WeeklyRecord { Week = week, Side = result.Side, Points = result.Points }, week);
            // Sides count from 1, the array from 0. On a tie both sides equal the maximum, so both
            // are paid.
            if (result.Side > 0 && sides[result.Side - 1] == sides.Max() && SidePay.Choose(RewardOfSide, result.Points, PointsOfPart) is { } part)
            {
                account.Give("weekly " + week, part);
            }
        }
        else if (!ride.IsChallenge && (result.Place == 1 ? GetItem(ride) : Array.Find(Rewards, reward => result.Place <= reward.Place).Item) is { } item)
        {
            account.Give("weekly " + week, item);
        }
    }

    /// <summary>The guest, as the backend knows him.</summary>
    private static string GetItem(WeeklyEvents.Ride ride) => "player_" + ride.GuestId;

    /// <summary>
    /// Texts go out as keys built from the ride's key. The goal is 0 unless the ride is a
    /// challenge, and the points of the sides are only counted for a ride that has them.
    /// </summary>
    private static MpWeeklyLiveEvent Describe(WeeklyRecord record, Coaches coaches)
    {
        WeeklyEvents.Ride ride = GetRide(record.Week);
        string name = "weekly_" + ride.Key;
        return new MpWeeklyLiveEvent
        {
            Id = record.Week,
            IsEnabled = true,
            Type = ride.IsChallenge ? "Challenge" : "Competition",
            PointsGoal = ride.IsChallenge ? PointsGoal : 0,
            Name = name,
            ShortDescription = name + "_text",
            Description = name + "_text",
            RewardLabel = ride.IsChallenge ? "weekly_reward_guest" : ride.HasSides ? "weekly_reward_sides" : "weekly_reward_places",
            GoalAchievedMessage = "weekly_goal_reached",
            PointsLabel = "weekly_points",
            HeaderImage = ride.Country,
            FeaturedPlayerId = ride.GuestId,
            ShopAvailableCollections = ride.Collections,
            Color = ride.First,
            TrimColor = ride.Second,
            MaxEnergy = WeeklyRecord.GamesADay,
            Modifiers = ride.Modifiers,
            WinPointsBonus = GameWorth.OfWin,
            LossPointsBonus = GameWorth.OfLoss,
            EndDateTs = StudioClock.NextWeek / 1000,
            NextResetTime = StudioClock.Tomorrow,
            EventPlayerPrice = PlayerPrice,
            EventPlayerPricePromo = GuestPrice,
            HasSides = ride.HasSides,
            SidesLabel = ride.HasSides ? [name + "_left", name + "_right"] : [],
            SidesPoints = ride.HasSides ? WeeklyTable.GetSides(coaches, record, record.Week) : [],
        };
    }

    private static StudioUser FindOpponent(Coaches coaches, StudioAccount account, WeeklyRecord record)
    {
        record.Energy.Check(WeeklyRecord.GamesADay);
        // An opponent already found this week is handed out again until his game is reported, so
        // asking twice doesn't bring another one. A new one is drawn if there is none, if he was
        // found in another week, or if he is no longer among the coaches.
        if (record.FoundWeek != record.Week || record.Opponent is not { } waiting || coaches.Find(waiting) is not { } opponent)
        {
            opponent = RankedDesk.Draw(coaches, account, account.Ranked.Standing, record.Last);
            (record.Opponent, record.FoundWeek) = (opponent.GamerTag, record.Week);
        }

        return coaches.DescribeWithTeam(opponent, account);
    }

    private static MpApiResponse Book(StudioRequest request, Coaches coaches, StudioAccount account, WeeklyRecord record)
    {
        // Without a waiting opponent the comparison yields null, which is not true, so a game that
        // was already booked is refused as well.
        if (record.FoundWeek < 0 || record.Opponent?.Equals(request["opponentTag"], StringComparison.OrdinalIgnoreCase) != true)
        {
            throw new StudioRefusal("studio_refused_not_begun");
        }

        // The game belongs to the week in which it was begun. Found on Sunday and reported on
        // Monday, it still adds to the old week, although Open has moved the record on.
        int week = record.FoundWeek;
        WeeklyEvents.Ride ride = GetRide(week);
        int margin = request.GetScore("d") - request.GetScore("v");
        WeeklyResult ridden = record.Find(week);
        ridden = ridden with { Points = ridden.Points + GameWorth.Get(margin) };
        // The side is asked for once, with the first game of the week; later reports keep it. A
        // refusal here leaves the opponent waiting, so the game can be reported again with a side.
        if (ride.HasSides && ridden.Side < 1)
        {
            ridden = ridden with { Side = request["eventSide"] is "1" or "2" ? request.GetInt("eventSide") : throw new StudioRefusal("studio_refused_side") };
        }

        // From here on the record changes, so every refusal above has to stay above. Clearing
        // Opponent closes the game, and he joins the last ones, which the next draw is given.
        record.Energy.Begin(WeeklyRecord.GamesADay);
        (record.Opponent, record.Last) = (null, RankedDesk.Rest(record.Opponent!, record.Last));
        // A margin of 0 is paid as a loss.
        record.Money += margin > 0 ? MoneyForWin : MoneyForLoss;
        account.OnGamePlayed(margin > 0);
        if (week == record.Week)
        {
            (record.Points, record.Side) = (ridden.Points, ridden.Side);
        }
        else
        {
            // Find has set the place to 0, so EndWeeks ranks this week again with the new points,
            // if it is over.
            record.Results[week] = ridden;
            EndWeeks(account, coaches, record);
        }

        // Tested after each game against the total of the game's own week, so a late report can
        // still reach the goal.
        if (IsGoalReached(week, ridden.Points))
        {
            account.Give("weekly " + week, GetItem(ride));
        }

        return new MpApiResponse { Success = true, Points = ridden.Points };
    }

    /// <summary>Whoever has signed before signs again: a coach may lead several clubs.</summary>
    private static MpApiResponse Sell(string playerId, WeeklyRecord record)
    {
        if (!IsForSale(playerId, record.Week))
        {
            throw new StudioRefusal("studio_refused_not_this_week");
        }

        // Only the guest of the current ride has the lower price. The money left goes back as
        // Points.
        int price = playerId == GetRide(record.Week).GuestId ? GuestPrice : PlayerPrice;
        if (record.Money < price)
        {
            throw new StudioRefusal("studio_refused_live_money");
        }

        record.Money -= price;
        return new MpApiResponse { Success = true, Points = record.Money };
    }
}
