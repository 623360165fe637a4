namespace Vexa.Game.Baseball;

/// <summary>What the paper writes about games. Every kind of game, inning and pitcher has texts of its own.</summary>
public sealed class BaseballRecapTexts
{
    public Dictionary<GameKind, List<string>> ListArticleTitles { get; init; } = [];

    /// <summary>For any game.</summary>
    public List<string> ListGenericTitles { get; init; } = [];

    public Dictionary<GameKind, List<string>> ArticleIntros { get; init; } = [];
    public Dictionary<InningKind, List<string>> InningIntros { get; init; } = [];
    public List<string> OutsLabels { get; init; } = [];
    public List<string> KLabels { get; init; } = [];
    public List<string> WalkLabels { get; init; } = [];

    /// <summary>Who had reached a base and came no further.</summary>
    public List<string> ListRunnerOutLabels { get; init; } = [];

    /// <summary>By the log's codes.</summary>
    public Dictionary<int, List<string>> HitsLabels { get; init; } = [];

    /// <summary>Between two outs.</summary>
    public List<string> ListLinks { get; init; } = [];

    /// <summary>What the runs of a play have meant.</summary>
    public Dictionary<InningKind, List<string>> RunsLabels { get; init; } = [];

    /// <summary>What a batter said who has put his team ahead.</summary>
    public List<string> RunsInterviews { get; init; } = [];

    public List<string> HomerunInterviews { get; init; } = [];
    public List<string> InningManyRunsLabel { get; init; } = [];

    /// <summary>What the first lead meant in a game whose winners were never caught.</summary>
    public List<string> InningAdditionalInfo { get; init; } = [];

    /// <summary>By his game's score in tens, from 40 to 90.</summary>
    public Dictionary<int, List<string>> PitcherPerformance { get; init; } = [];

    public List<PitcherExpectation> PitcherPerformanceExpectations { get; init; } = [];

    /// <summary>While nobody can say yet what his year is worth; by the game, as there.</summary>
    public Dictionary<int, List<string>> ListEarlyExpectations { get; init; } = [];

    public List<string> ListPitchersReportLinks { get; init; } = [];
    public List<string> ArticleConclusions { get; init; } = [];
    public List<string> ArticleConclusionsPlayoffs { get; init; } = [];

    /// <summary>For the game that has decided the title.</summary>
    public List<string> ListFinalConclusions { get; init; } = [];

    public List<string> ListLeaderStandings { get; init; } = [];
    public List<string> ListPursuerStandings { get; init; } = [];

    /// <summary>For who won't catch the leader in a week.</summary>
    public List<string> ListDistantStandings { get; init; } = [];

    /// <summary>Without a game between a club and the next one.</summary>
    public List<string> ListSharedLeads { get; init; } = [];

    public List<string> ListLevelRivals { get; init; } = [];
    public List<string> ArticleConclusionsSameDivision { get; init; } = [];
    public List<string> ListAllStarTitles { get; init; } = [];
    public List<string> ListAllStarMessages { get; init; } = [];

    /// <summary>What pitchers and batters are called besides their names.</summary>
    public PitcherNames PitcherDescriptions { get; init; } = new();

    public BatterNames BatterDescriptions { get; init; } = new();

    /// <param name="Rating">2 for a pitcher of whom much is expected, 1 for a good one, -1 for one with a bad year.</param>
    /// <param name="GameScore">2 for a great game, 1 for a good one.</param>
    public sealed record PitcherExpectation(int Rating, int GameScore, List<string> ListTexts);

    public sealed record PitcherNames(
        string LeftHander = "", string RightHander = "", string AllStar = "", string Legend = "", string Rookie = "", string Starter = "", string Reliever = "", string Mvp = "");

    public sealed record BatterNames(string RightHander = "", string LeftHander = "", string AllStar = "", string Legend = "", string Rookie = "", string Mvp = "");
}
