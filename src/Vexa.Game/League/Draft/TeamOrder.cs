namespace Vexa.Game.League;

/// <summary>How a list of teams can be sorted.</summary>
public enum TeamOrder
{
    City = 0,
    MoneyForFreeAgents = 1,
    TeamMoney = 2,
    DraftOrder = 3,
}
