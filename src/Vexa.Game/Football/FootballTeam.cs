/*
 * Binds the shared team to football players and reports no needs.
 */
namespace Vexa.Game.Football;

/// <summary>A football club.</summary>
[NotBuiltYet]
public class FootballTeam : SportsTeam<FootballPlayer>
{
    public override List<(string position, double need)> listTeamNeeds => [];
}
