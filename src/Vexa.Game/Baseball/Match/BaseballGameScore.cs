namespace Vexa.Game.Baseball;

/// <summary>The result of a baseball game, with the log of both teams, from which every figure of the game can be read.</summary>
[SavedRecord]
public class BaseballGameScore : GameScore
{
    /// <summary>Of the visitors, who bat in every inning.</summary>
    public int InningsCount { get; private set; }

    public Dictionary<int, List<GameHit>> HomeHitResults { get; private set; } = [];
    public Dictionary<int, List<GameHit>> VisitorHitResults { get; private set; } = [];
    public int HomeTeamScore { get; private set; }
    public int VisitorTeamScore { get; private set; }

    public BaseballGameScore() => Id = RandomExtension.GenerateId();

    public void InitFromGame(BaseballGame currentGame)
    {
        HomeTeamId = currentGame.Home.Team.Id;
        VisitorTeamId = currentGame.Visitor.Team.Id;
        (HomeTeamScore, VisitorTeamScore) = (currentGame.Home.Score, currentGame.Visitor.Score);
        (HomeHitResults, VisitorHitResults) = (currentGame.Home.HitResults, currentGame.Visitor.HitResults);
        InningsCount = VisitorHitResults.Count;
    }

    /// <summary>What the team did at bat.</summary>
    public Dictionary<int, List<GameHit>> GetHitsOf(string teamId) => teamId == HomeTeamId ? HomeHitResults : VisitorHitResults;

    /// <summary>What the team's pitchers had to face.</summary>
    public Dictionary<int, List<GameHit>> GetHitsAgainst(string teamId) => teamId == HomeTeamId ? VisitorHitResults : HomeHitResults;

    /// <summary>Who has begun the game for the team on the mound.</summary>
    public string? GetStarterId(string teamId) => GetHitsAgainst(teamId).GetValueOrDefault(1)?.FirstOrDefault()?.HitterId;

    /// <summary>How well the team's starting pitcher did.</summary>
    public int GetGameScoreForPitcher(SportsTeam pitcherTeam) => BaseballGameHelper.GetGameScoreForStarter(GetHitsAgainst(pitcherTeam.Id));

    public override int GetHomeTeamScore() => HomeTeamScore;

    public override int GetVisitorTeamScore() => VisitorTeamScore;

    public override void ForgetResult()
    {
        (HomeTeamScore, VisitorTeamScore, InningsCount) = (0, 0, 0);
        (HomeHitResults, VisitorHitResults) = ([], []);
    }
}
