using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.League;

/// <summary>The playoffs so far, round by round.</summary>
public static class PlayoffsBracket
{
    /// <summary>The rounds whose series are known. It reads every day of the playoffs, so a window calls it on a worker.</summary>
    public static List<Round> List(BasketballSeason season)
    {
        Dictionary<(string Home, string Visitor), List<BasketballGameScore>> games = GetPlayedGames(season);
        List<Round> rounds = [];
        for (PlayoffsStep step = PlayoffsStep.Wildcard; step <= PlayoffsStep.Finale && step <= season.CurrentPlayoffsStep; step++)
        {
            List<string> teamIds = BasketballPlayoffsEngine.GetRound(season, step) ?? [];
            int winsRequired = BasketballPlayoffsEngine.GetWinsRequired(season, step);
            List<Series> series = [];
            for (int i = 0; i + 1 < teamIds.Count; i += 2)
            {
                if (season.GetTeamById(teamIds[i]) is { } home && season.GetTeamById(teamIds[i + 1]) is { } visitor)
                {
                    List<BasketballGameScore> played = games.GetValueOrDefault((home.id, visitor.id), []);
                    int homeWins = played.Count(game => game.GetWinnerTeamId() == home.id);
                    series.Add(new Series(home, visitor, homeWins, played.Count - homeWins, winsRequired));
                }
            }

            rounds.Add(new Round(step, winsRequired, series));
        }

        return rounds;
    }

    /// <summary>By home team and visitor, who stay the same through a series.</summary>
    private static Dictionary<(string Home, string Visitor), List<BasketballGameScore>> GetPlayedGames(BasketballSeason season) => Enumerable
        .Range(season.daysInSeason, Math.Max(0, season.listGamedaysIds.Count - season.daysInSeason))
        .SelectMany(day => season.GetGameDay(day)?.listGameScores ?? [])
        .Where(game => game.HasBeenPlayed())
        .GroupBy(game => (game.homeTeamId, game.visitorTeamId))
        .ToDictionary(series => series.Key, series => series.ToList());

    public sealed record Round(PlayoffsStep Step, int WinsRequired, List<Series> ListSeries);

    public sealed record Series(BasketballTeam Home, BasketballTeam Visitor, int HomeWins, int VisitorWins, int WinsRequired)
    {
        public BasketballTeam? Winner => HomeWins >= WinsRequired ? Home : VisitorWins >= WinsRequired ? Visitor : null;
    }
}
