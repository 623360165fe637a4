/*
 * Keeps one season's summary: the champion, the coach's results and the yearly awards. Write
 * builds the entry when a season ends and appends it to the saved history. The award setters fill
 * in an existing entry but don't save it, so the caller has to.
 */
namespace Vexa.Game.Sports;

/// <summary>A year's entry in the league history.</summary>
[SavedRecord]
public class SportsSeasonHistory
{
    /// <summary>The league records kept for every year.</summary>
    [SavedRecord]
    public enum HistoryType
    {
        /// <summary>
        /// HistoryRecord stores one of these, and its empty constructor starts with the value 0,
        /// Points.
        /// </summary>
        Points = 0,
        Rebounds = 1,
        Assists = 2,
        Threes = 3,
        Steals = 4,
        Blocks = 5,
        SeasonTripleDoubles = 6,
        CareerFreeThrows = 7,
        CareerTripleDoubles = 8,
        GameMostPoints = 9,
        GameMostRebounds = 10,
        GameMostAssists = 11,
    }

    /// <summary>
    /// Write puts the coach's season count here, not a calendar year.
    /// </summary>
    public int Year;
    public string? ChampionId;
    public bool DidCoachMadePlayoffs;
    public int CoachWins;
    public int CoachLoses;
    public string? CoachYearTeamId;
    public string? CoachYearTeamName;
    /// <summary>
    /// The player's id comes first, then the team's; null until SetRookieYear is called.
    /// </summary>
    public Pair<string, string>? RookieYearIdAndTeamId;
    public string? RookieYearName;

    public SportsSeasonHistory()
    {
    }

    public SportsSeasonHistory(int year, string? championId, bool didCoachMadePlayoffs, int coachWins, int coachLoses)
    {
        Year = year;
        ChampionId = championId;
        DidCoachMadePlayoffs = didCoachMadePlayoffs;
        CoachWins = coachWins;
        CoachLoses = coachLoses;
    }

    /// <summary>Adds the season that ends to the league's history.</summary>
    public static void Write(Season season, PlayerProfile coach)
    {
        DataContainer container = DataContainer.Instance;
        // Without stats for the coach's team, the season counts as 0 wins and 0 losses.
        SportsTeamStats? record = season.GetTeamStatsById<SportsTeamStats>(coach.TeamId);
        SportsSeasonHistory year = new(
            coach.SeasonsCount, season.PlayoffsChampionTeamId, season.HasReachedPlayoffs(coach.TeamId), record?.Wins ?? 0, record?.Loses ?? 0);
        // Appends without looking for an entry of the same year, so call it once per season.
        container.SaveSeasonHistory<SportsSeasonHistory>([.. container.GetSeasonHistory<SportsSeasonHistory>(), year]);
    }

    public void SetCoachOfYear(SportsTeam team)
    {
        // The name is kept beside the id, so the entry still shows this coach after the team
        // changes him.
        CoachYearTeamId = team.Id;
        CoachYearTeamName = team.CoachName;
    }

    public void SetRookieYear(SportsTeam team, SportsPlayer player)
    {
        RookieYearIdAndTeamId = new Pair<string, string>(player.Id, team.Id);
        RookieYearName = player.Name;
    }
}
