namespace Vexa.Game.Football;

/// <summary>What the commentator says, by what has happened on the field.</summary>
public sealed class OnFieldData
{
    public List<string> ListPassFailedMessages { get; init; } = [];
    public List<string> ListPassSuccessfulMessages { get; init; } = [];
    public List<string> ListReceptionFailedMessages { get; init; } = [];
    public List<string> ListPassAndRushMessages { get; init; } = [];
    public List<string> ListSackMessages { get; init; } = [];
    public List<string> ListTurnChangeMessages { get; init; } = [];
    public List<string> ListTurnoverMessages { get; init; } = [];
    public List<string> ListTouchdownMessages { get; init; } = [];
    public List<string> ListRushFailedMessages { get; init; } = [];
    public List<string> ListRunningPlaysMessages { get; init; } = [];

    /// <summary>The quarterback has kept the ball and run with it himself.</summary>
    public List<string> ListRunningQbPlaysMessages { get; init; } = [];

    public List<string> ListInterceptionMessages { get; init; } = [];
    public List<string> ListPuntMessages { get; init; } = [];

    /// <summary>Before the ball is kicked. One of the next two lists goes on.</summary>
    public List<string> ListFieldGoalMessages { get; init; } = [];

    public List<string> ListFieldGoalSuccessMessages { get; init; } = [];
    public List<string> ListFieldGoalFailMessages { get; init; } = [];
    public List<string> ListCounteredPlayMessages { get; init; } = [];
    public List<string> ListFumbleMessages { get; init; } = [];

    /// <summary>Praise for somebody who is having a good week.</summary>
    public List<string> ListSuccessMessages { get; init; } = [];

    public List<string> ListTrainingPointsMessages { get; init; } = [];
}
