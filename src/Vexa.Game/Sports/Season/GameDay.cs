namespace Vexa.Game.Sports;

/// <summary>One day of games, stored under its own key.</summary>
[SavedRecord]
public abstract class GameDay
{
    public string Id = RandomExtension.GenerateId();

    /// <summary>Drops what the stored day does not need.</summary>
    public abstract void PrepareForSave();
}

/// <summary>One day of a league's games, played or not.</summary>
public abstract class GameDay<TScore> : GameDay where TScore : GameScore
{
    public List<TScore> ListGameScores = [];

    public List<TScore> GetListGameScores() => ListGameScores;

    public void AddGameScore(TScore gameScore) => ListGameScores.Add(gameScore);

    public TScore? GetGameScoreByTeamId(string? teamId) =>
        ListGameScores.Find(score => score.HomeTeamId == teamId || score.VisitorTeamId == teamId);

    public TScore? GetGameScoreById(string? gamescoreId) => ListGameScores.Find(score => score.Id == gamescoreId);

    /// <summary>All games of the day, the given team's first.</summary>
    public List<TScore> GetListGameScores(string? firstTeamId) =>
        [.. ListGameScores.OrderByDescending(score => score.HomeTeamId == firstTeamId || score.VisitorTeamId == firstTeamId)];

    public override void PrepareForSave() => ListGameScores.ForEach(score => score.PrepareForSave());
}
