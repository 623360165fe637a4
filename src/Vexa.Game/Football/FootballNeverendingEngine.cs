namespace Vexa.Game.Football;

/// <summary>The story of a football coach.</summary>
[NotBuiltYet]
public class FootballNeverendingEngine : BaseNeverendingEngine
{
    protected override void AddInitialSpecialPlayerToRival(SportsTeam rivalTeam)
    {
    }

    protected override void AddLegendaryPlayerToRivalTeam(SportsTeam rivalTeam)
    {
    }
}
