namespace Vexa.Game.Narrative;

/// <summary>The story's letters, and the terms of the challenge with which it ends.</summary>
public sealed class StorylineData
{
    public List<PlotMessage> ListHiddenPlotMessages { get; init; } = [];

    /// <summary>The first one introduces the rival.</summary>
    public List<PlotMessage> ListRivalMessages { get; init; } = [];

    public List<PlotMessage> ListZuzovaArrivalMessages { get; init; } = [];
    public List<PlotMessage> ListZuzovaFirstYearMessages { get; init; } = [];

    /// <summary>The first one that fits is sent.</summary>
    public List<TauntMessage> ListZuzovaTauntMessages { get; init; } = [];

    public string RedezazavaCharacterName { get; init; } = "Redezazava";
    public List<PlotMessage> ListRedezazavaStartMessages { get; init; } = [];
    public string RedezazavaFirstDialog { get; init; } = "";

    /// <summary>The last chapter opens at the end of a season once the coach has beaten his rival more often than this.</summary>
    public int RedezazavaMinRivalWinsToStart { get; init; } = 150;

    /// <summary>How likely a day brings a game of the challenge, in percent.</summary>
    public int RedezazavaChallengeProbability { get; init; } = 2;

    public int RedezazavaTrainingPointsReward { get; init; }
    public RandomEvents RedezazavaRandomEvents { get; init; } = new();
}
