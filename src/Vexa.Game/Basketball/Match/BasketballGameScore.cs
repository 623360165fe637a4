using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>The stored result of a game: scores, box scores and the scoring log. It is empty until the game has been played.</summary>
[SavedRecord]
public sealed class BasketballGameScore : GameScore
{
    public const int GameTurnHome = 0;
    public const int GameTurnAway = 1;

    private const string CompletedSummary = "Completed";

    public int FinalHomeTeamScore;
    public int FinalVisitorTeamScore;
    public string? Summary;
    private BasketballTeam? homeTeam;
    private BasketballTeam? visitorTeam;

    public BasketballGameScore() => Id = RandomExtension.GenerateId();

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

        HomeTeamId = currentGame.HomeTeam.Id;
        VisitorTeamId = currentGame.VisitorTeam.Id;
        FinalHomeTeamScore = currentGame.HomeTeamScore;
        FinalVisitorTeamScore = currentGame.VisitorTeamScore;
        HomeTeamStats = currentGame.HomeTeamStats;
        VisitorTeamStats = currentGame.VisitorTeamStats;
        ListQuarterHomeScores = currentGame.ListQuarterHomeScores;
        ListQuarterVisitorScores = currentGame.ListQuarterVisitorScores;
        ListGameActions = currentGame.ListGameActions;
        StepsPlayed = currentGame.StepsPlayed;
        Summary = CompletedSummary;
    }

    /// <summary>Takes over another score of the same two teams.</summary>
    public void Copy(BasketballGameScore gameScore)
    {
        Id = gameScore.Id;
        FinalHomeTeamScore = gameScore.FinalHomeTeamScore;
        FinalVisitorTeamScore = gameScore.FinalVisitorTeamScore;
        HomeTeamStats = gameScore.HomeTeamStats;
        VisitorTeamStats = gameScore.VisitorTeamStats;
        ListQuarterHomeScores = gameScore.ListQuarterHomeScores;
        ListQuarterVisitorScores = gameScore.ListQuarterVisitorScores;
        ListGameActions = gameScore.ListGameActions;
        Summary = gameScore.Summary;
    }

    public override void ForgetResult()
    {
        FinalHomeTeamScore = FinalVisitorTeamScore = 0;
        HomeTeamStats = [];
        VisitorTeamStats = [];
        ListQuarterHomeScores = [];
        ListQuarterVisitorScores = [];
        ListGameActions = [];
        Summary = null;
    }

    public override void PrepareForSave()
    {
        homeTeam = null;
        visitorTeam = null;
    }

    public override int GetHomeTeamScore() => FinalHomeTeamScore;

    public override int GetVisitorTeamScore() => FinalVisitorTeamScore;

    public BasketballTeam? GetHomeTeam() => homeTeam;

    public BasketballTeam? GetVisitorTeam() => visitorTeam;

    public Dictionary<string, BasketGameStats> GetTeamStats(string teamId) => teamId == HomeTeamId ? HomeTeamStats : VisitorTeamStats;

    public int GetTotalRebounds(string teamId) => GetTeamStats(teamId).Values.Sum(line => line.ReboundsMade);

    public int GetTotalAssists(string teamId) => GetTeamStats(teamId).Values.Sum(line => line.Assists);

    /// <summary>The side's best scorer with his points; nothing when nobody of the team has scored.</summary>
    public Pair<BasketballPlayer, int>? GetBestScorerInTeam(BasketballTeam team, bool isHome) => GetBest(team, isHome, line => line.PointsMade);

    public Pair<BasketballPlayer, int>? GetBestRebounderInTeam(BasketballTeam team, bool isHome) => GetBest(team, isHome, line => line.ReboundsMade);

    public Pair<BasketballPlayer, int>? GetBestAssistsInTeam(BasketballTeam team, bool isHome) => GetBest(team, isHome, line => line.Assists);

    /// <summary>The id and line of a team's most valuable player, the winners' when it is the match's; nothing without a box score.</summary>
    public KeyValuePair<string, BasketGameStats>? GetGameMvp(SportsTeam team)
    {
        Dictionary<string, BasketGameStats> lines = GetTeamStats(team.Id);
        return lines.Count == 0
            ? null
            : lines.OrderByDescending(entry => entry.Value.GetGamescore()).ThenByDescending(entry => entry.Value.PointsMade).First();
    }

    /// <summary>Who of the team was on the floor: the best game first, then whoever had the ball in his hands most.</summary>
    public List<string> GetMostSeen(SportsTeam team)
    {
        string? best = GetGameMvp(team)?.Key;
        return [.. GetTeamStats(team.Id)
            .Where(entry => entry.Value.HasPlayed())
            .OrderByDescending(entry => entry.Key == best)
            .ThenByDescending(entry => entry.Value.IsStarter)
            .ThenByDescending(entry => entry.Value.GetFieldGoalsAttempts() + entry.Value.ReboundsMade + entry.Value.Assists + entry.Value.Turnovers)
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
        if (CheckScoreSanity(HomeTeamStats, FinalHomeTeamScore, false) && CheckScoreSanity(VisitorTeamStats, FinalVisitorTeamScore, false))
        {
            return;
        }

        PlatformLog.Error("INSANITY");
        Logger.LogException(new InvalidDataException(string.Create(
            CultureInfo.InvariantCulture,
            $"Score is not sane for gamescore {Id} and day {currentDay} for teams {HomeTeamId}/{VisitorTeamId}")));
        CheckScoreSanity(HomeTeamStats, FinalHomeTeamScore, true);
        CheckScoreSanity(VisitorTeamStats, FinalVisitorTeamScore, true);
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
