namespace Vexa.Game.Narrative;

/// <summary>The inbox of a basketball coach.</summary>
[NotBuiltYet]
public class BasketballPostmanEngine : BasePostmanEngine
{
    public void SendYearProjectionsMessage(BasketballSeason season, string? coachTeamId)
    {
    }

    public void SendSummerLeagueMessage(BasketballSeason season)
    {
    }
}
