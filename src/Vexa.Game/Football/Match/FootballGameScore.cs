namespace Vexa.Game.Football;

/// <summary>The result of a football game, with what both sides have done for it. What belongs to a side stands by who had the ball.</summary>
[SavedRecord]
public class FootballGameScore : GameScore
{
    public int FinalHomeTeamScore { get; private set; }
    public int FinalVisitorTeamScore { get; private set; }

    /// <summary>By the numbers of <see cref="FootballSide"/>.</summary>
    public Dictionary<int, int> HomeHitResults { get; private set; } = [];

    public Dictionary<int, int> VisitorHitResults { get; private set; } = [];
    public List<FootballStrategyContext> HomeStrategiesResults { get; private set; } = [];
    public List<FootballStrategyContext> VisitorStrategiesResults { get; private set; } = [];
    public Dictionary<string, int> HomeMapPlayerIdAndYards { get; private set; } = [];
    public Dictionary<string, int> VisitorMapPlayerIdAndYards { get; private set; } = [];

    public FootballGameScore() => Id = RandomExtension.GenerateId();

    public void InitFromGame(FootballGame currentGame)
    {
        (FootballSide home, FootballSide visitor) = (currentGame.Home, currentGame.Visitor);
        (HomeTeamId, VisitorTeamId) = (home.Team.Id, visitor.Team.Id);
        (FinalHomeTeamScore, FinalVisitorTeamScore) = (home.Score, visitor.Score);
        (HomeHitResults, VisitorHitResults) = (home.Stats, visitor.Stats);
        (HomeStrategiesResults, VisitorStrategiesResults) = (home.StrategiesResults, visitor.StrategiesResults);
        (HomeMapPlayerIdAndYards, VisitorMapPlayerIdAndYards) = (home.MapPlayerIdAndYards, visitor.MapPlayerIdAndYards);
    }

    public override int GetHomeTeamScore() => FinalHomeTeamScore;

    public override int GetVisitorTeamScore() => FinalVisitorTeamScore;

    /// <summary>The player who has won most yards for the team, the first of equals.</summary>
    public string? GetBestPlayer(string teamId)
    {
        Dictionary<string, int> yards = teamId == HomeTeamId ? HomeMapPlayerIdAndYards : VisitorMapPlayerIdAndYards;
        return yards.Count == 0 ? null : yards.MaxBy(player => player.Value).Key;
    }

    public override void ForgetResult()
    {
        (FinalHomeTeamScore, FinalVisitorTeamScore) = (0, 0);
        (HomeHitResults, VisitorHitResults) = ([], []);
        (HomeStrategiesResults, VisitorStrategiesResults) = ([], []);
        (HomeMapPlayerIdAndYards, VisitorMapPlayerIdAndYards) = ([], []);
    }
}
