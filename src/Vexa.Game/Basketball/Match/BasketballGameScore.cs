using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>The stored result of a game: scores, box scores and the scoring log. It is empty until the game has been played.</summary>
[SavedRecord]
public sealed class BasketballGameScore : GameScore
{
    public const int GAME_TURN_HOME = 0;
    public const int GAME_TURN_AWAY = 1;

    private const string CompletedSummary = "Completed";

    public int finalHomeTeamScore;
    public int finalVisitorTeamScore;
    public string? summary;
    private BasketballTeam? homeTeam;
    private BasketballTeam? visitorTeam;

    public BasketballGameScore() => id = RandomExtension.GenerateId();

    /// <summary>Lines by player id, in the order in which they were begun.</summary>
    public Dictionary<string, BasketGameStats> HomeTeamStats { get; private set; } = [];

    public Dictionary<string, BasketGameStats> VisitorTeamStats { get; private set; } = [];

    public List<int> ListQuarterHomeScores { get; private set; } = [];

    public List<int> ListQuarterVisitorScores { get; private set; } = [];

    public List<GameAction> ListGameActions { get; private set; } = [];

    /// <summary>How many steps the match took, while it is still known.</summary>
    [NotStored]
    public int StepsPlayed { get; private set; }

    /// <summary>Takes the result over; maps and lists are shared with the match.</summary>
    public void InitFromGame(BasketballGame? currentGame)
    {
        if (currentGame is null)
        {
            return;
        }

        homeTeamId = currentGame.HomeTeam.id;
        visitorTeamId = currentGame.VisitorTeam.id;
        finalHomeTeamScore = currentGame.HomeTeamScore;
        finalVisitorTeamScore = currentGame.VisitorTeamScore;
        HomeTeamStats = currentGame.homeTeamStats;
        VisitorTeamStats = currentGame.visitorTeamStats;
        ListQuarterHomeScores = currentGame.ListQuarterHomeScores;
        ListQuarterVisitorScores = currentGame.ListQuarterVisitorScores;
        ListGameActions = currentGame.ListGameActions;
        StepsPlayed = currentGame.StepsPlayed;
        summary = CompletedSummary;
    }

    /// <summary>Takes over another score of the same two teams.</summary>
    public void Copy(BasketballGameScore gameScore)
    {
        id = gameScore.id;
        finalHomeTeamScore = gameScore.finalHomeTeamScore;
        finalVisitorTeamScore = gameScore.finalVisitorTeamScore;
        HomeTeamStats = gameScore.HomeTeamStats;
        VisitorTeamStats = gameScore.VisitorTeamStats;
        ListQuarterHomeScores = gameScore.ListQuarterHomeScores;
        ListQuarterVisitorScores = gameScore.ListQuarterVisitorScores;
        ListGameActions = gameScore.ListGameActions;
        summary = gameScore.summary;
    }

    public override void ForgetResult()
    {
        finalHomeTeamScore = finalVisitorTeamScore = 0;
        HomeTeamStats = [];
        VisitorTeamStats = [];
        ListQuarterHomeScores = [];
        ListQuarterVisitorScores = [];
        ListGameActions = [];
        summary = null;
    }

    public override void PrepareForSave()
    {
        homeTeam = null;
        visitorTeam = null;
    }

    public override int GetHomeTeamScore() => finalHomeTeamScore;

    public override int GetVisitorTeamScore() => finalVisitorTeamScore;

    public BasketballTeam? GetHomeTeam() => homeTeam;

    public BasketballTeam? GetVisitorTeam() => visitorTeam;

    public Dictionary<string, BasketGameStats> GetTeamStats(string teamId) => teamId == homeTeamId ? HomeTeamStats : VisitorTeamStats;

    public int GetTotalRebounds(string teamId) => GetTeamStats(teamId).Values.Sum(line => line.ReboundsMade);

    public int GetTotalAssists(string teamId) => GetTeamStats(teamId).Values.Sum(line => line.assists);

    /// <summary>The side's best scorer with his points; nothing when nobody of the team has scored.</summary>
    public Pair<BasketballPlayer, int>? GetBestScorerInTeam(BasketballTeam team, bool isHome) => GetBest(team, isHome, line => line.PointsMade);

    public Pair<BasketballPlayer, int>? GetBestRebounderInTeam(BasketballTeam team, bool isHome) => GetBest(team, isHome, line => line.ReboundsMade);

    public Pair<BasketballPlayer, int>? GetBestAssistsInTeam(BasketballTeam team, bool isHome) => GetBest(team, isHome, line => line.assists);

    /// <summary>The id and line of a team's most valuable player, the winners' when it is the match's; nothing without a box score.</summary>
    public KeyValuePair<string, BasketGameStats>? GetGameMvp(SportsTeam team)
    {
        Dictionary<string, BasketGameStats> lines = GetTeamStats(team.id);
        return lines.Count == 0
            ? null
            : lines.OrderByDescending(entry => entry.Value.GetGamescore()).ThenByDescending(entry => entry.Value.PointsMade).First();
    }

    /// <summary>Who of the team was on the floor: the best game first, then whoever had the ball in his hands most.</summary>
    public List<string> GetMostSeen(SportsTeam team)
    {
        string? best = GetGameMvp(team)?.Key;
        return [.. GetTeamStats(team.id)
            .Where(entry => entry.Value.HasPlayed())
            .OrderByDescending(entry => entry.Key == best)
            .ThenByDescending(entry => entry.Value.IsStarter)
            .ThenByDescending(entry => entry.Value.GetFieldGoalsAttempts() + entry.Value.ReboundsMade + entry.Value.assists + entry.Value.turnovers)
            .Select(entry => entry.Key)];
    }

    /// <summary>Whether the lines add up to the score.</summary>
    public bool CheckScoreSanity(Dictionary<string, BasketGameStats> results, int score, bool shouldLog)
    {
        int sum = results.Values.Sum(line => line.PointsMade);
        if (shouldLog)
        {
            PlatformLog.Error(string.Create(CultureInfo.InvariantCulture, $"Points calculated: {sum} but score is {score}"));
        }

        return score == sum;
    }

    public void CheckGameSanity(int currentDay)
    {
        if (CheckScoreSanity(HomeTeamStats, finalHomeTeamScore, false) && CheckScoreSanity(VisitorTeamStats, finalVisitorTeamScore, false))
        {
            return;
        }

        PlatformLog.Error("INSANITY");
        Logger.LogException(new InvalidDataException(string.Create(
            CultureInfo.InvariantCulture,
            $"Score is not sane for gamescore {id} and day {currentDay} for teams {homeTeamId}/{visitorTeamId}")));
        CheckScoreSanity(HomeTeamStats, finalHomeTeamScore, true);
        CheckScoreSanity(VisitorTeamStats, finalVisitorTeamScore, true);
    }

    private Pair<BasketballPlayer, int>? GetBest(BasketballTeam team, bool isHome, Func<BasketGameStats, int> getCount)
    {
        string? bestId = null;
        int best = 0;
        foreach ((string playerId, BasketGameStats line) in isHome ? HomeTeamStats : VisitorTeamStats)
        {
            int count = getCount(line);
            if (count > best)
            {
                (bestId, best) = (playerId, count);
            }
        }

        return team.GetBasketballPlayerById(bestId) is { } player ? new Pair<BasketballPlayer, int>(player, best) : null;
    }
}
