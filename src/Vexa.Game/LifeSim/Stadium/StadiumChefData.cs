namespace Vexa.Game.LifeSim;

/// <summary>The chefs' contest: its dishes, its judges, and what is said there.</summary>
public sealed class StadiumChefData
{
    public string ShowName { get; init; } = "";

    /// <summary>Arenas that enter a contest.</summary>
    public int ChefsInChallenge { get; init; } = 10;

    public int JudgesCount { get; init; } = 3;

    /// <summary>What a chef without any skill costs, in training points.</summary>
    public int PriceToRecruit { get; init; } = 750;

    public int ShowRewardTp { get; init; }
    public int ShowRewardFinalLossTp { get; init; }
    public List<StadiumChef> ListJudges { get; init; } = [];
    public List<string> ListChefBios { get; init; } = [];
    public List<StadiumMeal> ListMeals { get; init; } = [];

    /// <summary>Six hexadecimal digits each.</summary>
    public List<string> ListSkinColors { get; init; } = [];

    public List<string> ListHairColors { get; init; } = [];
    public StadiumChef ShowHost { get; init; } = new();

    /// <summary>How often a judge can't keep his remark to himself, in percent.</summary>
    public int PunchLineProbability { get; init; }

    /// <summary>One for each round.</summary>
    public List<string> ListShowInitTexts { get; init; } = [];

    public List<string> ListShowMealIntros { get; init; } = [];
    public List<string> ListShowMealSelectionTexts { get; init; } = [];
    public List<string> ListShowResultIntros { get; init; } = [];
    public List<string> ListShowResultBad { get; init; } = [];
    public List<string> ListShowResultMedium { get; init; } = [];
    public List<string> ListShowResultHigh { get; init; } = [];
    public List<string> ListShowFinalWin { get; init; } = [];
    public List<string> ListShowFinalLoss { get; init; } = [];

    public StadiumChef? GetChefById(string id) => ListJudges.Find(judge => judge.Id == id);
}
