/*
 * Counts progress up to a drawn target; a new draw replaces the whole object, so progress restarts
 * at zero.
 */
namespace Vexa.Game.CareerModes;

/// <summary>What the favourite player works toward.</summary>
[SavedRecord]
public class PlayerGoal
{
    public string MetadataId = "";
    public int Target;
    public int CurrentProgress;

    public bool IsFinished() => CurrentProgress >= Target;

    /// <summary>
    /// The sign of the count is dropped and the sum stops at the target: 8 of 10 with -5 gives 10.
    /// </summary>
    public void IncrementProgress(int count) => CurrentProgress = Math.Min(CurrentProgress + Math.Abs(count), Target);
}
