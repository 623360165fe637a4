using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.League;

/// <summary>The playoffs so far, round by round.</summary>
public static class PlayoffsBracket
{
    /// <summary>The rounds whose series are known. It reads every day of the playoffs, so a window calls it on a worker.</summary>
    public static List<Round> List(BasketballSeason season)
    {
        ILookup<(string, string), BasketballGameScore> games = GetPlayedGames(season);
        List<Round> rounds = [];
        for (PlayoffsStep step = PlayoffsStep.Wildcard; step <= PlayoffsStep.Finale && step <= season.CurrentPlayoffsStep; step++)
        {
            List<string> teamIds = BasketballPlayoffsEngine.GetRound(season, step) ?? [];
            int winsRequired = BasketballPlayoffsEngine.GetWinsRequired(season, step);
            List<Series> series = [];
            for (int i = 0; i + 1 < teamIds.Count; i += 2)
            {
                if (season.GetTeamById(teamIds[i]) is { } first && season.GetTeamById(teamIds[i + 1]) is { } second)
                {
                    (BasketballTeam better, BasketballTeam other) = Playoffs.GetHomeCourt(season, first.Id, second.Id) == first.Id ? (first, second) : (second, first);
                    int wins = games[GetPair(first.Id, second.Id)].Count(game => game.GetWinnerTeamId() == better.Id);
                    series.Add(new Series(better, other, wins, games[GetPair(first.Id, second.Id)].Count() - wins, winsRequired));
                }
            }

            rounds.Add(new Round(step, winsRequired, series));
        }

        return rounds;
    }

    /// <summary>By the two clubs, which meet in one series at most.</summary>
    private static ILookup<(string, string), BasketballGameScore> GetPlayedGames(BasketballSeason season) => Enumerable
        .Range(season.DaysInSeason, Math.Max(0, season.ListGamedaysIds.Count - season.DaysInSeason))
        .SelectMany(day => season.GetGameDay(day)?.ListGameScores ?? [])
        .Where(game => game.HasBeenPlayed())
        .ToLookup(game => GetPair(game.HomeTeamId, game.VisitorTeamId));

    /// <summary>The same whoever is at home.</summary>
    private static (string, string) GetPair(string firstId, string secondId) =>
        string.CompareOrdinal(firstId, secondId) < 0 ? (firstId, secondId) : (secondId, firstId);

    public sealed record Round(PlayoffsStep Step, int WinsRequired, List<Series> ListSeries);

    /// <param name="First">Who began at home.</param>
    public sealed record Series(BasketballTeam First, BasketballTeam Second, int FirstWins, int SecondWins, int WinsRequired)
    {
        public BasketballTeam? Winner => FirstWins >= WinsRequired ? First : SecondWins >= WinsRequired ? Second : null;
    }
}
