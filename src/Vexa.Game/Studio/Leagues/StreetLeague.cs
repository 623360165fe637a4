namespace Vexa.Game.Studio;

/// <summary>A league as the studio keeps it.</summary>
[SavedRecord]
internal sealed class StreetLeague
{
    public MpCustomLeague League = new();

    public int Number;

    /// <summary>All games of all days, once it has started.</summary>
    public List<LeagueGame> Games = [];

    /// <summary>Who has heard of it and comes in, one after the other.</summary>
    public List<string> Guests = [];

    /// <summary>When it was founded, and later when its day began; in milliseconds since 1970.</summary>
    public double Since = StudioClock.Now;

    /// <summary>In leagues of others every day of the calendar is one of the league. Below 0 in one's own, where the founder ends the day.</summary>
    public int CalendarDay = -1;

    /// <summary>A league that has started opens its first day when its founder says so.</summary>
    public bool IsDayOpen;

    public IEnumerable<LeagueGame> Today => IsDayOpen ? Games.Where(game => game.Day == League.CurrentDay) : [];

    public void OpenDay(int day, double since) => (League.CurrentDay, IsDayOpen, Since) = (day, true, since);

    public IEnumerable<MpCustomLeagueTeamStats> GetStats() => League.PlayersTags.Concat(League.AiTags).Select(tag =>
    {
        MpCustomLeagueTeamStats stats = new() { GamerTag = tag };
        foreach (LeagueGame game in Games.Where(game => game.HasBeenPlayed))
        {
            (LeagueGame.Side Own, LeagueGame.Side Other)? sides = game.Home == tag ? (game.HomeSide, game.VisitorSide) : game.Visitor == tag ? (game.VisitorSide, game.HomeSide) : null;
            if (sides is var (own, other))
            {
                stats.Wins += own.Points > other.Points ? 1 : 0;
                stats.Loses += own.Points < other.Points ? 1 : 0;
                stats.PointsScored += own.Points;
                stats.PointsAllowed += other.Points;
                stats.TotalRebounds += own.Rebounds;
                stats.TotalAssists += own.Assists;
            }
        }

        return stats;
    });
}
