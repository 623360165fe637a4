namespace Vexa.Game.Football;

/// <summary>The result of a football game, with what both sides have done for it. What belongs to a side stands by who had the ball.</summary>
[SavedRecord]
public class FootballGameScore : GameScore
{
    public int finalHomeTeamScore { get; private set; }
    public int finalVisitorTeamScore { get; private set; }

    /// <summary>By the numbers of <see cref="FootballSide"/>.</summary>
    public Dictionary<int, int> homeHitResults { get; private set; } = [];

    public Dictionary<int, int> visitorHitResults { get; private set; } = [];
    public List<FootballStrategyContext> HomeStrategiesResults { get; private set; } = [];
    public List<FootballStrategyContext> VisitorStrategiesResults { get; private set; } = [];
    public Dictionary<string, int> HomeMapPlayerIdAndYards { get; private set; } = [];
    public Dictionary<string, int> VisitorMapPlayerIdAndYards { get; private set; } = [];

    public FootballGameScore() => id = RandomExtension.GenerateId();

    public void InitFromGame(FootballGame currentGame)
    {
        (FootballSide home, FootballSide visitor) = (currentGame.Home, currentGame.Visitor);
        (homeTeamId, visitorTeamId) = (home.Team.id, visitor.Team.id);
        (finalHomeTeamScore, finalVisitorTeamScore) = (home.Score, visitor.Score);
        (homeHitResults, visitorHitResults) = (home.Stats, visitor.Stats);
        (HomeStrategiesResults, VisitorStrategiesResults) = (home.StrategiesResults, visitor.StrategiesResults);
        (HomeMapPlayerIdAndYards, VisitorMapPlayerIdAndYards) = (home.MapPlayerIdAndYards, visitor.MapPlayerIdAndYards);
    }

    public override int GetHomeTeamScore() => finalHomeTeamScore;

    public override int GetVisitorTeamScore() => finalVisitorTeamScore;

    /// <summary>The player who has won most yards for the team, the first of equals.</summary>
    public string? GetBestPlayer(string teamId)
    {
        Dictionary<string, int> yards = teamId == homeTeamId ? HomeMapPlayerIdAndYards : VisitorMapPlayerIdAndYards;
        return yards.Count == 0 ? null : yards.MaxBy(player => player.Value).Key;
    }

    public override void ForgetResult()
    {
        (finalHomeTeamScore, finalVisitorTeamScore) = (0, 0);
        (homeHitResults, visitorHitResults) = ([], []);
        (HomeStrategiesResults, VisitorStrategiesResults) = ([], []);
        (HomeMapPlayerIdAndYards, VisitorMapPlayerIdAndYards) = ([], []);
    }
}
