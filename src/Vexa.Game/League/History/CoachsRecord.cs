namespace Vexa.Game.League;

/// <summary>What the career's coach has won and lost himself, at whatever clubs. The running season counts.</summary>
public sealed record CoachsRecord(int Seasons, int Wins, int Losses, int Titles, int Playoffs)
{
    public static CoachsRecord Of(BasketballSeason season, PlayerProfile coach)
    {
        int yearsAsPlayer = coach.YearsAsPlayer;
        List<BasketHistory> years = season.ListFinishedYears().FindAll(year => year.Year > yearsAsPlayer);
        SportsTeamStats? now = GetRunningSeason(season, coach.TeamId);
        return new CoachsRecord(
            coach.SeasonsCount - yearsAsPlayer - (season.IsOffseason ? 1 : 0),
            years.Sum(year => year.CoachWins) + (now?.Wins ?? 0),
            years.Sum(year => year.CoachLoses) + (now?.Loses ?? 0),
            CountTitles(coach),
            years.Count(year => year.DidCoachMadePlayoffs));
    }

    /// <summary>What a club won before he came, or while he played there, is not his. A title counts from the night on which it is won.</summary>
    /// <param name="coach">Whose titles.</param>
    /// <param name="clubId">Nothing for all his clubs.</param>
    public static int CountTitles(PlayerProfile coach, string? clubId = null) => DataContainer.Instance.ListPastSeasons()
        .Select(year => (year.Year, year.ChampionId))
        .Append((Year: coach.SeasonsCount, ChampionId: Career.Season?.PlayoffsChampionTeamId))
        .Count(year => year.Year > coach.YearsAsPlayer
            && year.ChampionId is { } champion
            && champion == coach.GetTeamIdOf(year.Year)
            && champion == (clubId ?? champion));

    /// <summary>The games of the preseason count for nobody's record, and a season that is over is among the finished years.</summary>
    internal static SportsTeamStats? GetRunningSeason(BasketballSeason season, string? teamId) =>
        season.IsSummer() || season.IsSeasonComplete() ? null : season.GetTeamStatsById(teamId);
}
