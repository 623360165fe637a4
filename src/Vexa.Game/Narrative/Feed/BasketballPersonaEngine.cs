namespace Vexa.Game.Narrative;

/// <summary>The feed of a basketball league.</summary>
[NotBuiltYet]
public class BasketballPersonaEngine : BasePersonaEngine
{
    /// <summary>What fans and players say after the coach's game.</summary>
    public void GenerateMessagesForGame(
        IStringProvider context, BasketballGameScore score, SportsTeam homeTeam, SportsTeam visitorTeam, bool isPlayoffs, string? playerTeamId)
    {
    }

    public void AddCareerHighPointsMessage(BasketballPlayer player)
    {
    }

    public void AddCareerHighReboundsMessage(BasketballPlayer player)
    {
    }

    public void AddCareerHighAssistsMessage(BasketballPlayer player)
    {
    }
}
