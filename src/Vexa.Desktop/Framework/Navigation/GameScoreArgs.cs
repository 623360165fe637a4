namespace Vexa.Desktop.Framework;

/// <summary>The result of a game of any kind.</summary>
public sealed class GameScoreArgs : INavigationArgs
{
    public GameScoreArgs(string gameDayId, string gameScoreId) => (GameDayId, GameScoreId) = (gameDayId, gameScoreId);

    public GameScoreArgs(BasketballTeam blacktopTeam, GameScore blacktopGameScore, int blacktopTeamId) =>
        (BlacktopTeam, BlacktopGameScore, BlacktopTeamId) = (blacktopTeam, blacktopGameScore, blacktopTeamId);

    public GameScoreArgs(BasketballGameScore mpGameScore, BasketballTeam mpTeam, string mpOpponentGamerTag) =>
        (MpGameScore, MpTeam, MpOpponentGamerTag) = (mpGameScore, mpTeam, mpOpponentGamerTag);

    public GameScoreArgs(BasketballGameScore mpGameScore, BasketballTeam mpHomeTeam, BasketballTeam mpTeam, string mpOpponentGamerTag)
        : this(mpGameScore, mpTeam, mpOpponentGamerTag) => MpHomeTeam = mpHomeTeam;

    public string? GameDayId { get; }

    public string? GameScoreId { get; }

    public BasketballTeam? BlacktopTeam { get; }

    public GameScore? BlacktopGameScore { get; }

    public int BlacktopTeamId { get; }

    public BasketballGameScore? MpGameScore { get; }

    public BasketballTeam? MpTeam { get; }

    public BasketballTeam? MpHomeTeam { get; }

    public string? MpOpponentGamerTag { get; }

    public bool IsWorldCup { get; init; }

    public bool IsHighSchool { get; init; }

    /// <summary>Neither of the teams is the coach's.</summary>
    public bool IsAllStarGame { get; init; }

    /// <summary>The coach's team has played away; only in leagues of one's own.</summary>
    public bool IsVisitor { get; init; }

    /// <summary>Who has asked for the box score sees it at once, and the evening behind the other tab.</summary>
    public bool IsBoxScoreFirst { get; init; }
}
