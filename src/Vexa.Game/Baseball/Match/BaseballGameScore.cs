namespace Vexa.Game.Baseball;

/// <summary>The result of a baseball game, with the log of both teams, from which every figure of the game can be read.</summary>
[SavedRecord]
public class BaseballGameScore : GameScore
{
    /// <summary>Of the visitors, who bat in every inning.</summary>
    public int inningsCount { get; private set; }

    public Dictionary<int, List<GameHit>> HomeHitResults { get; private set; } = [];
    public Dictionary<int, List<GameHit>> VisitorHitResults { get; private set; } = [];
    public int homeTeamScore { get; private set; }
    public int visitorTeamScore { get; private set; }

    public BaseballGameScore() => id = RandomExtension.GenerateId();

    public void InitFromGame(BaseballGame currentGame)
    {
        homeTeamId = currentGame.Home.Team.id;
        visitorTeamId = currentGame.Visitor.Team.id;
        (homeTeamScore, visitorTeamScore) = (currentGame.Home.Score, currentGame.Visitor.Score);
        (HomeHitResults, VisitorHitResults) = (currentGame.Home.HitResults, currentGame.Visitor.HitResults);
        inningsCount = VisitorHitResults.Count;
    }

    /// <summary>What the team did at bat.</summary>
    public Dictionary<int, List<GameHit>> GetHitsOf(string teamId) => teamId == homeTeamId ? HomeHitResults : VisitorHitResults;

    /// <summary>What the team's pitchers had to face.</summary>
    public Dictionary<int, List<GameHit>> GetHitsAgainst(string teamId) => teamId == homeTeamId ? VisitorHitResults : HomeHitResults;

    /// <summary>Who has begun the game for the team on the mound.</summary>
    public string? GetStarterId(string teamId) => GetHitsAgainst(teamId).GetValueOrDefault(1)?.FirstOrDefault()?.hitterId;

    /// <summary>How well the team's starting pitcher did.</summary>
    public int GetGameScoreForPitcher(SportsTeam pitcherTeam) => BaseballGameHelper.GetGameScoreForStarter(GetHitsAgainst(pitcherTeam.id));

    public override int GetHomeTeamScore() => homeTeamScore;

    public override int GetVisitorTeamScore() => visitorTeamScore;

    public override void ForgetResult()
    {
        (homeTeamScore, visitorTeamScore, inningsCount) = (0, 0, 0);
        (HomeHitResults, VisitorHitResults) = ([], []);
    }
}
