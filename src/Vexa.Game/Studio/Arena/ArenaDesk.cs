/*
 * Answers the arena requests and fills the arena fields of a user from the account's ArenaRecord.
 * Answer and the public Describe both go through Open first, which settles the last day and sets
 * today's ArenaDay, so the rest can rely on record.Today. Games spend energy and bring rating,
 * points and money; points open chests, chests bring more money, and money signs event players.
 * Coaches get the same Lift when listed and when a game is booked, so the multiplier shown and the
 * one paid are figured alike.
 */
namespace Vexa.Game.Studio;

/// <summary>
/// Watches the courts under balloons: who is up there today, how high the player rises, and what his points open. Everybody stands a little
/// higher there than on the ladder, so that the second court is no dream and the third one is.
/// </summary>
internal sealed class ArenaDesk : StudioDesk
{
    private const int Lift = 200;
    /// <summary>
    /// Three plain wins of 8 points fill one chest, and so does a single win that counts three
    /// times.
    /// </summary>
    private const int ChestThreshold = 24;
    private const int PointsForWin = 8;
    private const int PointsForLoss = 2;
    private const int MoneyForWin = 3;
    private const int MoneyForLoss = 1;
    private const int MoneyInChest = 5;
    private const int PlayerPrice = 400;

    private const int OpponentsOfEach = 2;

    /// <summary>Nobody further below or above is asked up.</summary>
    private const int LowestGap = -120;
    private const int HighestGap = 300;

    /// <summary>How far ahead somebody is against whom a win counts twice, and three times. So each of them is worth the risk.</summary>
    private static readonly int[] Gaps = [80, 180];

    public override IReadOnlyList<string> Paths => ["arena/"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        ArenaRecord record = Open(account);
        return request.Path switch
        {
            "arena/opponents" => new MpArenaOpponentsResponse { Success = true, ListOpponents = ListOpponents(account, Coaches.Of(request.Visitor.Rivals)) },
            "arena/played" => Book(request, account, record),
            "arena/claim" => OpenChest(account, record),
            "arena/shop" => Sell(request["playerId"], record),
            _ => throw Unknown(),
        };
    }

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user)
    {
        ArenaRecord record = Open(account);
        (user.IsArenaEnabled, user.ArenaEnergy, user.ArenaElo) = (true, record.Energy.GetLeft(ArenaRecord.GamesADay), GetElo(account));
        (user.ArenaDailyPoints, user.ArenaDailyTiers, user.ArenaTiersThreshold) = (record.Today.Points, record.Today.Chests, ChestThreshold);
        (user.ArenaCurrency, user.ArenaPlayerPrice, user.NextArenaResetTime) = (record.Money, PlayerPrice, StudioClock.Tomorrow);
    }

    /// <summary>What another coach has won up there today.</summary>
    public static int GetPoints(Coach coach)
    {
        double passed = 1 - (StudioClock.Tomorrow - StudioClock.Now) / TimeUtils.DayMilliseconds;
        // The added game lets rounding down reach five before midnight: at a diligence of 1, half
        // a day gives 0.5 * 6 = 3 games, and five sixths of it give all five.
        int games = (int)(Math.Clamp(passed, 0, 1) * (ArenaRecord.GamesADay + 1) * coach.Diligence);
        // A game is worth 2 points at a roll of 0 and 16, a doubled win, at a roll of 1; 3 games
        // at 0.5 give 27.
        return (int)(games * (PointsForLoss + (2 * PointsForWin - PointsForLoss) * coach.Roll("arena", StudioClock.Today)));
    }

    /// <summary>
    /// A stored rating of 0 means no game for this club yet, so the rating follows the ladder
    /// standing until Book writes one.
    /// </summary>
    private static int GetElo(StudioAccount account) => account.Arena.Elo > 0 ? account.Arena.Elo : account.Ranked.Standing + Lift;

    /// <summary>Chests that were left closed the day before are opened for him.</summary>
    private static ArenaRecord Open(StudioAccount account)
    {
        ArenaRecord record = account.Arena;
        if (record.Today.Day != StudioClock.Today)
        {
            // Counted from the points of the day being left: with 24 points and no chest opened,
            // one chest pays 5.
            int chests = CountChests(record);
            record.Money += (chests - record.Today.Chests) * MoneyInChest;
            // Marked as opened before the day is put away, so that coming back to it after a clock
            // change doesn't pay them again.
            record.Today.Chests = chests;
            record.Today = record.LeftDays.Exchange(record.Today, known => known.Day == StudioClock.Today) ?? new ArenaDay { Day = StudioClock.Today };
        }

        return record;
    }

    private static int CountChests(ArenaRecord record) => Math.Min(ArenaChests.ChestsADay, record.Today.Points / ChestThreshold);

    /// <summary>Two of each kind, the best first. They stay until a game was played; whoever has been met rests.</summary>
    private static List<StudioUser> ListOpponents(StudioAccount account, Coaches coaches)
    {
        int own = GetElo(account);
        List<(Coach Coach, int Elo)> resting = [.. coaches.All.Where(coach => !account.Arena.Today.Met.Contains(coach.GamerTag)).Select(coach => (coach, coaches.GetElo(coach, account) + Lift))];
        // The key holds the day and the number met, so asking again draws the same people until
        // Book adds somebody to Met.
        List<(Coach Coach, int Elo)> chosen = GameWorld.Current.Random.DrawFor($"{account.Id} arena {account.Arena.Today.Day} {account.Arena.Today.Met.Count}", () =>
        {
            resting.Shuffle();
            // GroupBy keeps the shuffled order, so Take picks two at random from each kind: gaps
            // of -120 to 79, 80 to 179 and 180 to 300.
            return resting.FindAll(other => other.Elo - own is >= LowestGap and <= HighestGap)
                .GroupBy(other => GetMultiplier(own, other.Elo))
                .SelectMany(kind => kind.Take(OpponentsOfEach))
                .ToList();
        });
        // At the top there may be nobody above, at the bottom nobody below.
        int missing = OpponentsOfEach * (Gaps.Length + 1) - chosen.Count;
        // Fills up to six with the nearest ratings, even outside the allowed gaps; when too few
        // are resting, the list stays shorter.
        chosen.AddRange([.. resting.Except(chosen).OrderBy(other => Math.Abs(other.Elo - own)).Take(missing)]);
        return [.. chosen.OrderByDescending(other => other.Elo).Select(other => Describe(other.Coach, other.Elo))];

        StudioUser Describe(Coach coach, int elo)
        {
            // Rank carries the win multiplier from 1 to 3 here, not a place on a board.
            StudioUser user = coaches.Describe(coach, account);
            (user.Elo, user.Rank) = (elo, GetMultiplier(own, elo));
            return user;
        }
    }

    /// <summary>What a win counts against somebody.</summary>
    private static int GetMultiplier(int own, int other) => 1 + Gaps.Count(gap => other - own >= gap);

    private static MpArenaGameResponse Book(StudioRequest request, StudioAccount account, ArenaRecord record)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        Coach opponent = coaches.Get(request["opponent"]);
        bool hasWon = request.GetScore("d") > request.GetScore("v");
        // Checked before Energy.Begin, so that a refused repeat doesn't begin a game.
        if (record.Today.Met.Contains(opponent.GamerTag))
        {
            throw new StudioRefusal("studio_refused_not_begun");
        }

        record.Energy.Begin(ArenaRecord.GamesADay);
        int own = GetElo(account);
        int other = coaches.GetElo(opponent, account) + Lift;
        // Against somebody rated 100 higher a win brings 8 * 2 = 16 points; a loss brings 2
        // whoever it was.
        int points = hasWon ? PointsForWin * GetMultiplier(own, other) : PointsForLoss;
        // Kept at 1 or more, because GetElo reads 0 as no game yet and would go back to the ladder
        // standing.
        record.Elo = Math.Max(1, own + OnlineElo.GetGain(own, other, hasWon));
        record.Today.Points += points;
        record.Money += hasWon ? MoneyForWin : MoneyForLoss;
        record.Today.Met.Add(opponent.GamerTag);
        account.OnGamePlayed(hasWon);
        return Describe(account, points);
    }

    private static MpArenaGameResponse OpenChest(StudioAccount account, ArenaRecord record)
    {
        // Points aren't spent on chests, only counted against those opened: at 24 points with one
        // opened, the next request is refused.
        if (CountChests(record) <= record.Today.Chests)
        {
            throw new StudioRefusal("studio_refused_chest");
        }

        record.Today.Chests++;
        record.Money += MoneyInChest;
        return Describe(account, 0);
    }

    private static MpArenaGameResponse Describe(StudioAccount account, int points) => new()
    {
        Success = true,
        Points = points,
        ArenaEnergy = account.Arena.Energy.GetLeft(ArenaRecord.GamesADay),
        ArenaElo = GetElo(account),
        ArenaDailyPoints = account.Arena.Today.Points,
        ArenaCurrency = account.Arena.Money,
        ArenaDailyTiers = account.Arena.Today.Chests,
    };

    private static MpApiResponse Sell(string playerId, ArenaRecord record)
    {
        if (GameAssets.Get<MpArenaPlayers>().GetPlayerById(playerId) is null || record.Signed.Contains(playerId))
        {
            throw new StudioRefusal("studio_refused_signed");
        }

        if (record.Money < PlayerPrice)
        {
            throw new StudioRefusal("studio_refused_arena_money");
        }

        // Reached only after both checks, so a refusal leaves money and signings as they were;
        // exactly 400 is enough.
        record.Money -= PlayerPrice;
        record.Signed.Add(playerId);
        // Points holds the money that is left, not arena points.
        return new MpApiResponse { Success = true, Points = record.Money };
    }
}
