namespace Vexa.Game.Sports;

/// <summary>One day of games, stored under its own key.</summary>
[SavedRecord]
public abstract class GameDay
{
    public string id = RandomExtension.GenerateId();

    /// <summary>Drops what the stored day does not need.</summary>
    public abstract void PrepareForSave();
}

/// <summary>One day of a league's games, played or not.</summary>
public abstract class GameDay<TScore> : GameDay where TScore : GameScore
{
    public List<TScore> listGameScores = [];

    public List<TScore> GetListGameScores() => listGameScores;

    public void AddGameScore(TScore gameScore) => listGameScores.Add(gameScore);

    public TScore? GetGameScoreByTeamId(string? teamId) =>
        listGameScores.Find(score => score.homeTeamId == teamId || score.visitorTeamId == teamId);

    public TScore? GetGameScoreById(string? gamescoreId) => listGameScores.Find(score => score.id == gamescoreId);

    /// <summary>All games of the day, the given team's first.</summary>
    public List<TScore> GetListGameScores(string? firstTeamId) =>
        [.. listGameScores.OrderByDescending(score => score.homeTeamId == firstTeamId || score.visitorTeamId == firstTeamId)];

    public override void PrepareForSave() => listGameScores.ForEach(score => score.PrepareForSave());
}
