namespace Vexa.Game.Football;

/// <summary>The duels of a soccer game. Whoever has the ball wins when both are as good.</summary>
public static class SoccerGameHelper
{
    public static bool DoSkillTest(int skill1, int skill2) => skill1 + RandomExtension.RollD60() >= skill2 + RandomExtension.RollD60();

    public static bool TryToPass(SoccerPlayer passer, SoccerPlayer defender) => DoSkillTest(passer.PassingRating, defender.DefenseRating);

    public static bool TryToDodgeDefender(SoccerPlayer ballOwner, SoccerPlayer defender) => DoSkillTest(ballOwner.TechnicityRating, defender.DefenseRating);

    public static bool TryToKickToGoal(SoccerPlayer shooter, SoccerPlayer goalKeeper) => DoSkillTest(shooter.ShootingRating, goalKeeper.GoalkeeperRating);
}
