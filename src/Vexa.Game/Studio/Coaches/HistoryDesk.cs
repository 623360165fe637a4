/*
 * Answers two questions about the past: who won the latest titles of four kinds, and what a single
 * coach has won and how he was rated season by season. Neither list is stored as such: winners
 * among the other coaches are worked out again from the tables and rolls, while the player's own
 * part comes from his account. Where both could hold a title, a local function decides whether it
 * goes to the player or to the best coach. TitleBook supplies the titles of a single career.
 */
namespace Vexa.Game.Studio;

/// <summary>Who has won what, and how a coach's seasons went.</summary>
internal sealed class HistoryDesk : StudioDesk
{
    /// <summary>Of each kind of title.</summary>
    private const int MostTitles = 10;

    /// <summary>Of another coach.</summary>
    private const int MostSeasons = 12;

    public override IReadOnlyList<string> Paths => ["history"];

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "history" => ListTitles(request, account),
        "history/player" => DescribeCareer(request, account),
        _ => throw Unknown(),
    };

    private static List<MpHistoryEntry> ListTitles(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        StudioUser own = StudioWorld.Describe(account, request.Visitor);
        // Counting starts at 1, so that the season, week and tower still running are left out. Ten
        // steps back with four kinds make 40 entries, which are then mixed by date, the latest
        // first.
        return
        [
            .. Enumerable.Range(1, MostTitles).SelectMany(ago => new[]
            {
                FindBestOfSeason(RankedSeasons.Current - ago),
                FindBestOfContest(StudioClock.ThisWeek - ago),
                FindBestOfTower(TowerDesk.ThisTower - ago),
                FindBestOfRide(StudioClock.ThisWeek - ago),
            }).OrderByDescending(entry => entry.Date),
        ];

        MpHistoryEntry FindBestOfSeason(int season)
        {
            // The player is asked about first; a coach is looked for only when the season wasn't
            // his.
            bool isOwn = coaches.HasWon(account, season);
            return new StreetTitle(MpHistoryEntry.TypeWorldBest, RankedSeasons.GetEnd(season)).Describe(isOwn ? own : coaches.Describe(coaches.FindBest(account, season), account));
        }

        // Whoever has brought the most to the house that won.
        MpHistoryEntry FindBestOfContest(int week)
        {
            int winner = ContestTable.GetWinner(ContestTable.GetPoints(coaches, account, week));
            Coach best = ContestTable.FindBest(coaches, winner, week);
            // He must have played for the house that won and brought at least as much as its best
            // coach, so a tie goes to the player: 300 against 300 is his.
            bool isOwn = account.Contest.Shares.GetValueOrDefault(week) is { } share && share.Franchise == winner && share.Points >= ContestTable.GetPoints(best, week);
            return new StreetTitle(MpHistoryEntry.TypeContest, StudioClock.GetMonday(week + 1)).Describe(isOwn ? own : coaches.Describe(best, account));
        }

        // Of all who came that far, whoever was there first; the player, if he is one of them.
        MpHistoryEntry FindBestOfTower(int tower)
        {
            bool isOwn = account.Tower.Floors.GetValueOrDefault(tower) == MpTower.LevelsCount;
            // The roll, a fraction below 1, only parts coaches with equally many floors: 5 floors
            // and 0.9 still lose to 6 floors and 0.1. Without the cap, floors above the top would
            // count for more than having been there first.
            Coach best = coaches.All.MaxBy(coach => Math.Min(MpTower.LevelsCount, TowerTable.GetFloors(coach, tower)) + coach.Roll("first", tower))!;
            return new StreetTitle(MpHistoryEntry.TypeTower, TowerDesk.GetEnd(tower)).Describe(isOwn ? own : coaches.Describe(best, account));
        }

        MpHistoryEntry FindBestOfRide(int week)
        {
            // A week without a result gives null, which isn't 1, so the title goes to a coach.
            bool isOwn = account.Weekly.Results.GetValueOrDefault(week)?.Place == 1;
            return new StreetTitle(MpHistoryEntry.TypeWeeklyEvent, StudioClock.GetMonday(week + 1)).Describe(isOwn ? own : coaches.Describe(WeeklyTable.FindBest(coaches, week), account));
        }
    }

    private static MpPlayerHistoryEntry DescribeCareer(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        string tag = request["gamerTag"];
        if (tag.Equals(request.Visitor.Account!.GamerTag, StringComparison.OrdinalIgnoreCase))
        {
            StudioUser own = StudioWorld.Describe(account, request.Visitor);
            // The running season has no final rating yet and is left out. His own seasons aren't
            // cut to MostSeasons, as those of other coaches are.
            return Describe(TitleBook.GetTitles(account, request.Visitor), own, account.Ranked.Seasons.Where(season => season.Key < RankedSeasons.Current).Select(season => (season.Key, season.Value)), account);
        }

        Coach coach = coaches.Get(tag);
        // A coach began coach.FirstDay days before the account did. The later of that season and
        // the twelfth one back is taken: if he began in season 5 and now it is 20, the list runs
        // from 8 to 19. Should he have begun after the current season, Math.Max below makes the
        // list empty, where Enumerable.Range would throw on a negative count.
        int first = Math.Max(RankedSeasons.Find(account.FirstDay - coach.FirstDay), RankedSeasons.Current - MostSeasons);
        return Describe(
            TitleBook.Open(coaches, account).GetTitles(coach),
            coaches.Describe(coach, account),
            Enumerable.Range(first, Math.Max(0, RankedSeasons.Current - first)).Select(season => (season, coaches.GetFinalElo(coach, account, season))),
            account);
    }

    private static MpPlayerHistoryEntry Describe(IEnumerable<StreetTitle> titles, StudioUser coach, IEnumerable<(int Season, int Elo)> seasons, StudioAccount account) => new()
    {
        Success = true,
        ListTitles = [.. titles.Select(title => title.Describe(coach))],
        ListSeasons =
        [
            .. seasons.OrderByDescending(season => season.Season).Select(season => new MpPlayerSeasonHistoryEntry
            {
                SeasonIndex = RankedSeasons.GetIndex(season.Season, account),
                Elo = season.Elo,
                LeagueIndex = OnlineElo.GetLeague(season.Elo),
            }),
        ],
    };
}
