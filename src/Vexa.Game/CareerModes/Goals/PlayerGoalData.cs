namespace Vexa.Game.CareerModes;

/// <summary>The career's favourite player, with the level and goal of everyone who ever was it.</summary>
[SavedRecord]
public class PlayerGoalData
{
    public string? FavoritePlayerId;
    [SavedName("MapPlayerIdAndlevel")]
    public Dictionary<string, int> MapPlayerIdAndLevel = [];
    public Dictionary<string, PlayerGoal> MapPlayerIdAndGoal = [];
}
