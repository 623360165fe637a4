namespace Vexa.Game.Football;

/// <summary>What a coach sees before he calls a play.</summary>
/// <param name="DistanceToGoal">In yards, as the two others.</param>
/// <param name="CurrentDriveNumber">How many plays the side has had in this series: 0 on first down, 3 on fourth.</param>
/// <param name="DistanceToTenYards">To a new series.</param>
public readonly record struct FootballSituation(int DistanceToGoal, int CurrentDriveNumber, int DistanceToTenYards)
{
    private const int CloseToGoal = 15;

    /// <summary>How much is at stake, from 0 to 2.</summary>
    public int Leverage => (DistanceToGoal < CloseToGoal ? 1 : 0) + (CurrentDriveNumber switch
    {
        1 when DistanceToTenYards is 9 or 10 => 1,
        2 when DistanceToTenYards < 4 => 1,
        _ => 0,
    });
}
