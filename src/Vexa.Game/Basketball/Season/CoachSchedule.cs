namespace Vexa.Game.Basketball;

/// <summary>The season as the coach's team lives it: its games, and between them the dates that everybody waits for.</summary>
public static class CoachSchedule
{
    public enum Occasion
    {
        Today,
        DraftOpening,
        LegendsContest,
        TradeDeadline,
        Draft,
        MvpElection,
        EndOfSeason,
    }

    public static List<Entry> List(BasketballSeason season, string teamId)
    {
        List<Entry> entries = [];
        for (int day = 0; day < season.listGamedaysIds.Count; day++)
        {
            if (day == season.currentDay)
            {
                entries.Add(new Entry(day, Occasion.Today));
            }

            if (GetOccasion(season, day) is { } occasion)
            {
                entries.Add(new Entry(day, occasion));
            }

            if (season.GetGameDay(day) is { } gameDay && gameDay.GetGameScoreByTeamId(teamId) is { } game)
            {
                entries.Add(new Entry(day) { GameDay = gameDay, Game = game });
            }

            if (day + 1 == season.daysInSeason)
            {
                entries.Add(new Entry(day, Occasion.EndOfSeason));
            }
        }

        return entries;
    }

    /// <summary>A university neither trades nor drafts.</summary>
    private static Occasion? GetOccasion(BasketballSeason season, int day) => season.Mode.IsCollege ? null : day switch
    {
        BasketGameConsts.DRAFT_OPENING_DAY => Occasion.DraftOpening,
        BasketGameConsts.ALL_STAR_DAY => Occasion.LegendsContest,
        GameConsts.TRADE_PERIOD_END_DAY => Occasion.TradeDeadline,
        BasketGameConsts.DRAFT_DAY => Occasion.Draft,
        BasketGameConsts.MVP_ELECTION_DAY => Occasion.MvpElection,
        _ => null,
    };

    /// <summary>Either a date or a game of the team. The day is an index: the first is 0.</summary>
    public sealed record Entry(int Day, Occasion? What = null)
    {
        public BasketballGameDay? GameDay { get; init; }

        public BasketballGameScore? Game { get; init; }
    }
}
