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

        /// <summary>Universities learn whom the professionals would pick.</summary>
        DraftProjection,
        MvpElection,
        EndOfSeason,
    }

    public static List<Entry> List(BasketballSeason season, string teamId)
    {
        List<Entry> entries = [];
        for (int day = 0; day < season.ListGamedaysIds.Count; day++)
        {
            if (day == season.CurrentDay)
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

            if (day + 1 == season.DaysInSeason)
            {
                entries.Add(new Entry(day, Occasion.EndOfSeason));
            }
        }

        return entries;
    }

    private static Occasion? GetOccasion(BasketballSeason season, int day) => season.Mode.IsCollege ? GetCollegeOccasion(day) : day switch
    {
        BasketGameConsts.DraftOpeningDay => Occasion.DraftOpening,
        BasketGameConsts.AllStarDay => Occasion.LegendsContest,
        GameConsts.TradePeriodEndDay => Occasion.TradeDeadline,
        BasketGameConsts.DraftDay => Occasion.Draft,
        BasketGameConsts.MvpElectionDay => Occasion.MvpElection,
        _ => null,
    };

    /// <summary>A university neither trades nor drafts.</summary>
    private static Occasion? GetCollegeOccasion(int day) => day switch
    {
        BasketGameConsts.CollegeLegendsContestDay => Occasion.LegendsContest,
        BasketGameConsts.CollegePreDraftDay + 1 => Occasion.DraftProjection,
        BasketGameConsts.CollegeAwardsDay => Occasion.MvpElection,
        _ => null,
    };

    /// <summary>Either a date or a game of the team. The day is an index, the first is 0, and a date comes when so many days have been played.</summary>
    public sealed record Entry(int Day, Occasion? What = null)
    {
        public BasketballGameDay? GameDay { get; init; }

        public BasketballGameScore? Game { get; init; }
    }
}
