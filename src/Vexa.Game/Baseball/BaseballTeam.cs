/*
 * Ties the generic team to baseball players and reports no needs, with a new empty list at each
 * read.
 */
namespace Vexa.Game.Baseball;

/// <summary>A baseball club.</summary>
[NotBuiltYet]
public class BaseballTeam : SportsTeam<BaseballPlayer>
{
    public override List<(string position, double need)> listTeamNeeds => [];
}
