namespace Vexa.Game.Studio;

/// <summary>How the other coaches fare in the event of a week.</summary>
internal static class WeeklyTable
{
    /// <summary>What another coach has gathered until now, or in a week that is over.</summary>
    public static int GetPoints(Coach coach, int week)
    {
        double passed = Math.Clamp((StudioClock.Now - StudioClock.GetStart(StudioClock.GetMonday(week))) / TimeUtils.WeekMilliseconds, 0, 1);
        int games = (int)(passed * StudioClock.DaysAWeek * WeeklyRecord.GamesADay * coach.Diligence);
        return (int)(games * GameWorth.GetUsual(coach.Roll("week", week)));
    }

    public static int GetPoints(StudioAccount account) => account.Weekly.Week == StudioClock.ThisWeek ? account.Weekly.Points : 0;

    /// <summary>Of equals, the player comes first.</summary>
    public static int GetPlace(Coaches coaches, int points, int week) => 1 + coaches.All.Count(coach => GetPoints(coach, week) > points);

    public static Coach FindBest(Coaches coaches, int week) => coaches.All.MaxBy(coach => GetPoints(coach, week))!;

    /// <summary>What both sides have gathered, the player's points among them.</summary>
    public static int[] GetSides(Coaches coaches, WeeklyRecord record, int week) =>
        coaches.CountSides("week", week, coach => GetPoints(coach, week), record.Week == week ? record.Side - 1 : -1, record.Points);
}
