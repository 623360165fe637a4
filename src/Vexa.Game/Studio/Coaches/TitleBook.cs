/*
 * Collects the titles of the other coaches in one book for the whole world and lists the player's
 * own on demand. Open must be called to get at the book: it fills it anew when the week or the
 * account has changed, and GetTitles for a coach then only looks him up by tag. The player's
 * titles aren't kept, since they come straight from his account and may grow within the week. Both
 * lists date a title by the first day after it was won, or by today if that day is still ahead.
 */
namespace Vexa.Game.Studio;

/// <summary>What every coach has won. It follows from how the weeks went, and is worked out once a week.</summary>
internal sealed class TitleBook
{
    /// <summary>Whoever has brought fewer points to his house hasn't won with it.</summary>
    private const int LeastPoints = 110;

    private const int PastSeasons = 10;
    private const int PastTowers = 10;
    private const int PastRides = 26;

    /// <summary>
    /// The week and account for which byTag was worked out; another account needs its own book,
    /// because the player's wins take titles away from the coaches.
    /// </summary>
    private (int Week, string Account) known;
    private Dictionary<string, List<StreetTitle>> byTag = [];

    public static TitleBook Open(Coaches coaches, StudioAccount account)
    {
        TitleBook book = GameWorld.Current.Single<TitleBook>();
        if (book.known != (StudioClock.ThisWeek, account.Id))
        {
            book.known = (StudioClock.ThisWeek, account.Id);
            // Weeks that the player won are dropped, so that no coach gets the same title.
            // Grouping by winner asks FindBest once a week instead of once for every coach, and a
            // coach without wins simply gets an empty group.
            ILookup<Coach, int> rides = Enumerable.Range(1, PastRides).Select(ago => StudioClock.ThisWeek - ago)
                .Where(week => account.Weekly.Results.GetValueOrDefault(week)?.Place != 1)
                .ToLookup(week => WeeklyTable.FindBest(coaches, week));
            ILookup<Coach, int> seasons = Enumerable.Range(1, PastSeasons).Select(ago => RankedSeasons.Current - ago)
                .Where(season => !coaches.HasWon(account, season))
                .ToLookup(season => coaches.FindBest(account, season));
            // Gamer tags must differ among the coaches, or ToDictionary throws.
            book.byTag = coaches.All.ToDictionary(coach => coach.GamerTag, coach => FindTitles(coach, coaches, account, rides[coach], seasons[coach]));
        }

        return book;
    }

    /// <summary>Another coach's, the latest first.</summary>
    public IReadOnlyList<StreetTitle> GetTitles(Coach coach) => byTag.GetValueOrDefault(coach.GamerTag) ?? [];

    /// <summary>The player's own, the latest first.</summary>
    public static IEnumerable<StreetTitle> GetTitles(StudioAccount account, StudioVisitor visitor)
    {
        var coaches = Coaches.Of(visitor.Rivals);
        IEnumerable<StreetTitle> seasons = account.Ranked.Seasons.Keys
            .Where(season => season < RankedSeasons.Current && coaches.HasWon(account, season))
            .Select(season => new StreetTitle(MpHistoryEntry.TypeWorldBest, RankedSeasons.GetEnd(season)));
        // Only weeks that are over count, and the player needs no LeastPoints: having a share in
        // the winning house is enough.
        IEnumerable<StreetTitle> contests = account.Contest.Shares
            .Where(share => share.Key < StudioClock.ThisWeek && ContestTable.GetWinner(ContestTable.GetPoints(coaches, account, share.Key)) == share.Value.Franchise)
            .Select(share => new StreetTitle(MpHistoryEntry.TypeContest, StudioClock.GetMonday(share.Key + 1)));
        // A tower may be finished while it still stands, so its end can lie ahead: with today 700
        // and its end 712 the title is dated 700.
        IEnumerable<StreetTitle> towers = account.Tower.Floors
            .Where(tower => tower.Value == MpTower.LevelsCount)
            .Select(tower => new StreetTitle(MpHistoryEntry.TypeTower, Math.Min(StudioClock.Today, TowerDesk.GetEnd(tower.Key))));
        IEnumerable<StreetTitle> rides = account.Weekly.Results
            .Where(week => week.Value.Place == 1)
            .Select(week => new StreetTitle(MpHistoryEntry.TypeWeeklyEvent, StudioClock.GetMonday(week.Key + 1)));
        // These weeks are counted as the account counts them; FindWeek turns them into the clock's
        // weeks for the date, while Week keeps the number as it was.
        IEnumerable<StreetTitle> passes = visitor.PassTitles
            .Select(week => new StreetTitle(MpHistoryEntry.TypePass, Math.Min(StudioClock.Today, StudioClock.GetMonday(account.FindWeek(week) + 1))) { Week = week });
        IEnumerable<StreetTitle> street = account.City.TopFloorDays.Select(day => new StreetTitle(MpHistoryEntry.TypeStreetTower, day));
        // The sort is stable, so titles of the same day stay in the order in which the kinds are
        // joined here.
        return seasons.Concat(contests).Concat(towers).Concat(rides).Concat(street).Concat(passes).OrderByDescending(title => title.Day);
    }

    private static List<StreetTitle> FindTitles(Coach coach, Coaches coaches, StudioAccount account, IEnumerable<int> rides, IEnumerable<int> seasons)
    {
        // The day on which this coach began, coach.FirstDay days before the account: 1000 and 30
        // give 970. Nothing from before it may be his.
        int firstDay = account.FirstDay - coach.FirstDay;
        List<StreetTitle> titles = [.. rides.Where(week => StudioClock.GetMonday(week) >= firstDay).Select(week => new StreetTitle(MpHistoryEntry.TypeWeeklyEvent, StudioClock.GetMonday(week + 1)))];
        // A season counts even if he came in the middle of it, as long as it ended after his first
        // day; a week must have begun no earlier than that day.
        titles.AddRange(seasons.Where(season => RankedSeasons.GetEnd(season) > firstDay).Select(season => new StreetTitle(MpHistoryEntry.TypeWorldBest, RankedSeasons.GetEnd(season))));
        foreach ((int index, int winner) in ContestTable.ListWinners(coaches, account).Index())
        {
            // The list begins with last week: in week 50 index 0 is week 49 and index 2 is week
            // 47.
            int week = StudioClock.ThisWeek - index - 1;
            if (winner == coach.Franchise && StudioClock.GetMonday(week) >= firstDay && ContestTable.GetPoints(coach, week) >= LeastPoints)
            {
                titles.Add(new StreetTitle(MpHistoryEntry.TypeContest, StudioClock.GetMonday(week + 1)));
            }
        }

        // Goes back from the last finished tower and may stop at the first that ended before the
        // coach came, since those before it ended earlier still.
        for (int tower = TowerDesk.ThisTower - 1; tower >= TowerDesk.ThisTower - PastTowers && TowerDesk.GetEnd(tower) > firstDay; tower--)
        {
            if (TowerTable.GetFloors(coach, tower) >= MpTower.LevelsCount)
            {
                titles.Add(new StreetTitle(MpHistoryEntry.TypeTower, TowerDesk.GetEnd(tower)));
            }
        }

        return [.. titles.OrderByDescending(title => title.Day)];
    }
}
