/*
 * Sorts teams into a new list and leaves the given sequence as it was; equal teams keep their
 * incoming order, and a value without its own case falls back to the city.
 */
namespace Vexa.Game.League;

public static class TeamOrderExtensions
{
    /// <summary>The richest first, the earliest pick first, cities by the alphabet.</summary>
    public static List<SportsTeam> Sort(this TeamOrder order, IEnumerable<SportsTeam> teams) => order switch
    {
        TeamOrder.MoneyForFreeAgents => [.. teams.OrderByDescending(team => team.MoneyForFreeAgents)],
        TeamOrder.TeamMoney => [.. teams.OrderByDescending(team => team.TeamMoney)],
        TeamOrder.DraftOrder => [.. teams.OrderBy(team => team.DraftOrder)],
        _ => [.. teams.OrderBy(team => team.City, StringComparer.CurrentCulture)],
    };
}
