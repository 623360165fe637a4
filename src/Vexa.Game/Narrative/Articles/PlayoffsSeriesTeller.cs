using PlayoffsStep = Vexa.Game.Basketball.BasketballSeason.PlayoffsStep;

namespace Vexa.Game.Narrative;

/// <summary>Reads from the days of the playoffs how a series stood after a game.</summary>
internal sealed class PlayoffsSeriesTeller
{
    private readonly int wins;
    private readonly int losses;

    /// <param name="season">Whose playoffs.</param>
    /// <param name="game">The game after which the series is looked at.</param>
    /// <param name="day">On which the game was played.</param>
    public PlayoffsSeriesTeller(BasketballSeason season, BasketballGameScore game, int day)
    {
        string winnerId = game.GetWinnerTeamId();
        string loserId = game.GetLoserTeamId();
        for (int played = day; played >= season.DaysInSeason; played--)
        {
            // Those who are in a series play each other every day until it is decided.
            BasketballGameDay? games = season.GetGameDay(played);
            if (games?.GetGameScoreByTeamId(winnerId) is not { } score || score != games.GetGameScoreByTeamId(loserId))
            {
                break;
            }

            _ = score.GetWinnerTeamId() == winnerId ? wins++ : losses++;
        }

        if (wins > 0)
        {
            PlayoffsStep round = Array.Find(Enum.GetValues<PlayoffsStep>(), step => ArePaired(BasketballPlayoffsEngine.GetRound(season, step), winnerId, loserId));
            // In summer the last of the past seasons is this one.
            string? champion = season.IsOffseason ? null : DataContainer.Instance.ListPastSeasons().LastOrDefault()?.ChampionId;
            Course = GetCourse(round, BasketballPlayoffsEngine.GetWinsRequired(season, round)) switch
            {
                GameCourse.Title when winnerId == champion => GameCourse.TitleKept,
                GameCourse.SeriesWon when loserId == champion => GameCourse.ChampionsOut,
                var course => course,
            };
        }
    }

    /// <summary>Nothing when the game belongs to no series.</summary>
    public GameCourse? Course { get; }

    /// <summary>Fills in the games won by both, the higher number first.</summary>
    public string PutFigures(string text) => text.PutName("STANDING", $"{Math.Max(wins, losses)}-{Math.Min(wins, losses)}");

    private static bool ArePaired(List<string>? round, string firstId, string secondId) =>
        round?.IndexOf(firstId) is { } first and >= 0 && round.IndexOf(secondId) is var second and >= 0 && first / 2 == second / 2;

    private GameCourse GetCourse(PlayoffsStep round, int winsRequired)
    {
        bool isFinals = round == PlayoffsStep.Finale;
        if (wins >= winsRequired)
        {
            return isFinals ? (losses > 0 && losses == winsRequired - 1 ? GameCourse.TitleInLastGame : GameCourse.Title)
                : round == PlayoffsStep.SecondRound ? GameCourse.FinalsReached
                : winsRequired == 1 ? GameCourse.KnockedOut
                : GameCourse.SeriesWon;
        }

        return (wins - losses) switch
        {
            > 0 when losses == 0 && wins == 1 => isFinals ? GameCourse.FinalsOpened : GameCourse.SeriesOpened,
            > 0 => isFinals ? GameCourse.FinalsLed : GameCourse.SeriesLed,
            0 when isFinals && wins == winsRequired - 1 => GameCourse.FinalsDrawnOut,
            0 => isFinals ? GameCourse.FinalsLevel : GameCourse.SeriesLevel,
            _ => isFinals ? GameCourse.FinalsShortened : GameCourse.SeriesShortened,
        };
    }
}
