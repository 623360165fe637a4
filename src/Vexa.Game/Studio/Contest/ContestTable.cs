namespace Vexa.Game.Studio;

/// <summary>How the franchises stand in a week: every coach plays his games as the days pass.</summary>
internal static class ContestTable
{
    public const int MostFidelity = 5;

    private const int GamesAWeek = 14;
    private const double LeastSpirit = 0.6;
    private const double MostSpirit = 1.3;

    /// <summary>Contests before the player came.</summary>
    private const int PastWeeks = 40;

    /// <summary>What a coach has won until now, or in the whole of a past week.</summary>
    public static int GetPoints(Coach coach, int week)
    {
        double passed = week == StudioClock.ThisWeek ? StudioClock.PartOfWeek : 1;
        int games = (int)(GamesAWeek * passed * Math.Min(1, GetSpirit(coach.Franchise, week) * (0.3 + 0.7 * coach.Diligence)));
        int wins = (int)Math.Round(games * (0.25 + 0.5 * coach.Roll("contest", week)));
        int fidelity = (int)(coach.Roll("fidelity", 0) * (MostFidelity + 1));
        return wins * MpTournament.PointsForWin + (games - wins) * MpTournament.PointsForLoss + games * fidelity;
    }

    /// <summary>The franchises' points by their ids.</summary>
    public static int[] GetPoints(Coaches coaches, StudioAccount account, int week)
    {
        int[] points = new int[Coach.FranchisesCount];
        foreach (Coach coach in coaches.All)
        {
            points[coach.Franchise] += GetPoints(coach, week);
        }

        if (account.Contest.Shares.GetValueOrDefault(week) is { } own)
        {
            points[own.Franchise] += own.Points;
        }

        return points;
    }

    /// <summary>Who won the weeks before this one, the latest first.</summary>
    public static IReadOnlyList<int> ListWinners(Coaches coaches, StudioAccount account) => Remember(coaches, account).Winners;

    /// <summary>The contests that the player's franchise has won with his help.</summary>
    public static int CountTitles(Coaches coaches, StudioAccount account) => Remember(coaches, account).Titles;

    /// <summary>Some weeks a whole house stays up, in others there is something on elsewhere.</summary>
    private static double GetSpirit(int franchise, int week) =>
        GameWorld.Current.Random.DrawFor($"franchise {franchise} {week}", () => RandomExtension.NextDouble(LeastSpirit, MostSpirit));

    public static int GetWinner(int[] points) => Array.IndexOf(points, points.Max());

    /// <summary>Who has won the most for a franchise.</summary>
    public static Coach FindBest(Coaches coaches, int franchise, int week) => coaches.All.Where(coach => coach.Franchise == franchise).MaxBy(coach => GetPoints(coach, week))!;

    public static int GetLast(int[] points) => Array.IndexOf(points, points.Min());

    private static Past Remember(Coaches coaches, StudioAccount account)
    {
        Memory memory = GameWorld.Current.Single<Memory>();
        if (memory.Known?.Week != StudioClock.ThisWeek || memory.Known.Id != account.Id)
        {
            memory.Known = new Past(
                StudioClock.ThisWeek,
                account.Id,
                [.. Enumerable.Range(1, PastWeeks).Select(ago => GetWinner(GetPoints(coaches, account, StudioClock.ThisWeek - ago)))],
                account.Contest.Shares.Count(share => share.Key < StudioClock.ThisWeek && GetWinner(GetPoints(coaches, account, share.Key)) == share.Value.Franchise));
        }

        return memory.Known;
    }

    /// <summary>The past is worked out once a week.</summary>
    private sealed class Memory
    {
        public Past? Known { get; set; }
    }

    private sealed record Past(int Week, string Id, IReadOnlyList<int> Winners, int Titles);
}
