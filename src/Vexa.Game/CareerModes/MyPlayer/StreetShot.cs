namespace Vexa.Game.CareerModes;

/// <summary>One attack on a small court, where a shot from afar counts 2 and one from near 1.</summary>
/// <param name="KeepsBall">He missed and got his own rebound.</param>
public readonly record struct StreetShot(bool IsLong, bool IsMade, bool KeepsBall)
{
    /// <summary>Whoever gets here first has won.</summary>
    public const int WinningScore = 21;

    public int Points => !IsMade ? 0 : IsLong ? 2 : 1;

    /// <summary>Good shooters go to the basket more often: everybody knows what they can do from afar.</summary>
    public static StreetShot Take(BasketballPlayer attacker, BasketballPlayer defender)
    {
        bool isLong = attacker.Base3FieldGoalPercentage * 100 < RandomExtension.RollD100();
        bool isMade = BasketballGameHelper.ShootBall(
            attacker, defender, isLong, !isLong, null, null, attacker.Position, defender.Position, false, false, true, out _);
        return new StreetShot(isLong, isMade, !isMade && BasketballGameHelper.AttackerTryingToRebound(attacker, defender, 0, 0));
    }
}
