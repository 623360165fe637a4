using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.League;

/// <summary>A line of a club's history: a finished season, and how far the club came in it.</summary>
/// <param name="Year">Counted from the career's first season.</param>
/// <param name="Last">
/// The last round it played in: none without playoffs, finished for the champion. Nothing where it was in the playoffs and nobody remembers how long.
/// </param>
public sealed record ClubSeason(int Year, int Wins, int Losses, PlayoffsStep? Last)
{
    /// <summary>The first season comes first.</summary>
    public static List<ClubSeason> List(BasketballSeason season, string teamId) =>
        [.. season.ListFinishedYears().Select(year => Of(year, teamId)).OfType<ClubSeason>()];

    /// <summary>Nothing for a club that didn't play in that year.</summary>
    public static ClubSeason? Of(BasketHistory year, string? teamId) => teamId is not null && year.GetTeamStatsById(teamId) is { } stats
        ? new ClubSeason(year.Year, stats.Wins, stats.Loses, FindLastRound(year, stats))
        : null;

    private static PlayoffsStep? FindLastRound(BasketHistory year, SportsTeamStats stats)
    {
        if (year.ChampionId == stats.TeamId)
        {
            return PlayoffsStep.Finished;
        }

        // The games of the last round stay apart from those before, and only the finalists have any in the end.
        return stats.PlayoffsWins + stats.PlayoffsLoses > 0 ? PlayoffsStep.Finale
            : stats.TotalPlayoffsGamesPlayed == 0 ? PlayoffsStep.None
            : year.GetTeamAdvancedStatsById(stats.TeamId) is { LastPlayoffsStep: not PlayoffsStep.None and var last } ? last
            : null;
    }
}
