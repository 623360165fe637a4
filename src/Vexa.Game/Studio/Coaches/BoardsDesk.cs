/*
 * Ranks the player among the other coaches on the board that was asked for. Each Board holds the
 * functions that score a coach and the player; Answer scores everybody, sorts them, writes rank
 * and score into their descriptions, and returns the top and the player's neighbourhood, or
 * everybody for the world's board.
 */
namespace Vexa.Game.Studio;

/// <summary>
/// The online leaderboards: the best, and those around whoever asks; the world's is whole. They move with the clock, because the other
/// coaches play, too.
/// </summary>
internal sealed class BoardsDesk : StudioDesk
{
    private const string World = "users/leaderboards/world";
    private const string DungeonBoard = "mp_dungeon";
    private const int Best = 3;
    private const int Around = 12;

    /// <summary>Of equals, the player comes first.</summary>
    private const double AheadOfEquals = 0.999;

    private static readonly Board Ranked = new((coach, _) => coach.Elo, (own, _) => own.Elo);

    /// <summary>
    /// Where OfPlayer gives 0 beside an OfAccount, that 0 is not used, because Answer prefers
    /// OfAccount. The table is built once, but its functions read the clock when they are called,
    /// so weekly boards follow the current week.
    /// </summary>
    private static readonly Dictionary<string, Board> Boards = new()
    {
        ["elo"] = Ranked,
        ["contestPoints"] = new Board((_, coach) => ContestTable.GetPoints(coach, StudioClock.ThisWeek), (own, _) => own.ContestPoints),
        ["towerPoints"] = new Board((_, coach) => TowerTable.GetFloors(coach), (own, _) => own.TowerLevel),
        ["vezoredTotalPoints"] = new Board((_, coach) => TaskDesk.GetTotal(coach), (_, _) => 0) { OfAccount = TaskDesk.GetTotal },
        ["weeklyLiveEventPoints"] = new Board((_, coach) => WeeklyTable.GetPoints(coach, StudioClock.ThisWeek), (_, _) => 0) { OfAccount = WeeklyTable.GetPoints },
        ["liveEventPoints"] = new Board((_, coach) => LiveEventDesk.GetPoints(coach), (_, _) => 0) { OfAccount = LiveEventDesk.GetPoints },
        ["mp_daily_matchup_points"] = new Board((_, coach) => MatchUpDesk.GetPoints(coach), (_, _) => 0) { OfAccount = MatchUpDesk.GetPoints },
        ["cityModePoints"] = new Board((_, coach) => CityClubs.GetLeaguePoints(coach), (_, _) => 0) { OfAccount = CityDesk.GetLeaguePoints },
        ["cityModeTowerPoints"] = new Board((_, coach) => CityClubs.GetTowerLevel(coach), (_, _) => 0) { OfAccount = CityDesk.GetTowerLevel },
        ["arenaDailyPoints"] = new Board((_, coach) => ArenaDesk.GetPoints(coach), (own, _) => own.ArenaDailyPoints),
        ["cardsTower"] = new Board(CardDesk.GetLevel, (_, _) => 0) { OfAccount = CardDesk.GetLevel },
        // These two are posted to the backend.
        [BackendAccount.MyPlayerEloBoard] = new Board((coach, _) => coach.MyPlayerRankedElo, (own, visitor) => visitor.Statistics.GetValueOrDefault(BackendAccount.MyPlayerEloBoard, own.MyPlayerRankedElo)),
        [DungeonBoard] = new Board((_, coach) => coach.Person.Statistics[DungeonBoard], (_, visitor) => visitor.Statistics.GetValueOrDefault(DungeonBoard)),
    };

    public override IReadOnlyList<string> Paths => ["users/leaderboards", "city/leaderboard"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        bool isWorld = request.Path == World;
        // The world's board ignores the requested name; elsewhere an unlisted name is refused.
        Board board = isWorld ? Ranked : Boards.GetValueOrDefault(request["leaderboard"]) ?? throw Unknown();
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        // This same object goes into the list below, so the rank written there can be read from it
        // in the filter.
        StudioUser own = StudioWorld.Describe(account, request.Visitor);
        // The player's added fraction must stay below 1: his 1200 sorts as 1200.999, ahead of a
        // coach with 1200.5 but behind one with 1201.
        List<(StudioUser User, double Score)> places =
        [
            .. coaches.All.Select(coach => (User: coaches.Describe(coach, account), Coach: coach)).Select(other => (other.User, board.OfCoach(other.User, other.Coach)))
                .Append((own, (board.OfAccount?.Invoke(account) ?? board.OfPlayer(own, request.Visitor)) + AheadOfEquals))
                .OrderByDescending(place => place.Item2),
        ];
        // Ranks start at 1 and are not shared, even between equals. The cast removes the fractions
        // that only served the sorting.
        foreach ((int index, (StudioUser user, double score)) in places.Index())
        {
            (user.Rank, user.Score) = (index + 1, (int)score);
        }

        // The crown goes by rating on every board, and is given before the filter, so its holder
        // may be missing from the answer. The list always holds at least the player.
        places.MaxBy(place => place.User.Elo).User.IsKing = true;
        // Filtering comes last, so the ranks still count everybody: at rank 40, the player gets
        // ranks 1 to 3 and 28 to 52.
        return places.Select(place => place.User).Where(user => isWorld || user.Rank <= Best || Math.Abs(user.Rank - own.Rank) <= Around).ToList();
    }

    /// <summary>What counts on a board. Whole numbers are shown; the rest only decides between equals.</summary>
    private sealed record Board(Func<StudioUser, Coach, double> OfCoach, Func<StudioUser, StudioVisitor, int> OfPlayer)
    {
        /// <summary>For what only the studio's own record of the player knows.</summary>
        public Func<StudioAccount, int>? OfAccount { get; init; }
    }
}
