namespace Vexa.Game.Football;

/// <summary>What the commentator says, by what has happened on the field.</summary>
public sealed class OnFieldData
{
    public List<string> listPassFailedMessages { get; init; } = [];
    public List<string> listPassSuccessfulMessages { get; init; } = [];
    public List<string> listReceptionFailedMessages { get; init; } = [];
    public List<string> listPassAndRushMessages { get; init; } = [];
    public List<string> listSackMessages { get; init; } = [];
    public List<string> listTurnChangeMessages { get; init; } = [];
    public List<string> listTurnoverMessages { get; init; } = [];
    public List<string> listTouchdownMessages { get; init; } = [];
    public List<string> listRushFailedMessages { get; init; } = [];
    public List<string> listRunningPlaysMessages { get; init; } = [];

    /// <summary>The quarterback has kept the ball and run with it himself.</summary>
    public List<string> listRunningQbPlaysMessages { get; init; } = [];

    public List<string> listInterceptionMessages { get; init; } = [];
    public List<string> listPuntMessages { get; init; } = [];

    /// <summary>Before the ball is kicked. One of the next two lists goes on.</summary>
    public List<string> listFieldGoalMessages { get; init; } = [];

    public List<string> listFieldGoalSuccessMessages { get; init; } = [];
    public List<string> listFieldGoalFailMessages { get; init; } = [];
    public List<string> listCounteredPlayMessages { get; init; } = [];
    public List<string> listFumbleMessages { get; init; } = [];

    /// <summary>Praise for somebody who is having a good week.</summary>
    public List<string> listSuccessMessages { get; init; } = [];

    public List<string> listTrainingPointsMessages { get; init; } = [];
}
