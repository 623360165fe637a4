namespace Vexa.Game.CareerModes;

/// <summary>The career's favourite player, with the level and goal of everyone who ever was it.</summary>
[SavedRecord]
public class PlayerGoalData
{
    public string? FavoritePlayerId;
    public Dictionary<string, int> MapPlayerIdAndlevel = [];
    public Dictionary<string, PlayerGoal> MapPlayerIdAndGoal = [];
}
