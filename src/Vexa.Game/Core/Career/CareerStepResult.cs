namespace Vexa.Game.Core;

/// <summary>How a step of the career ended. After a failure the career is loaded again as it was before the step.</summary>
public sealed record CareerStepResult(Exception? Failure)
{
    public static readonly CareerStepResult Done = new((Exception?)null);

    public bool IsDone => Failure is null;
}
