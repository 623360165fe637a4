namespace Vexa.Game.Basketball;

/// <summary>One day of the league's games, played or not.</summary>
[SavedRecord]
public class BasketballGameDay : GameDay
{
    public List<BasketballGameScore> listGameScores = [];

    public List<BasketballGameScore> GetListGameScores() => listGameScores;

    public void AddGameScore(BasketballGameScore gameScore) => listGameScores.Add(gameScore);

    public BasketballGameScore? GetGameScoreByTeamId(string? teamId) =>
        listGameScores.Find(score => score.homeTeamId == teamId || score.visitorTeamId == teamId);

    public BasketballGameScore? GetGameScoreById(string? gamescoreId) => listGameScores.Find(score => score.id == gamescoreId);

    /// <summary>All games of the day, the given team's first.</summary>
    public List<BasketballGameScore> GetListGameScores(string? firstTeamId) =>
        [.. listGameScores.OrderByDescending(score => score.homeTeamId == firstTeamId || score.visitorTeamId == firstTeamId)];

    public override void PrepareForSave()
    {
        foreach (BasketballGameScore score in listGameScores)
        {
            score.PrepareForSave();
        }
    }
}
