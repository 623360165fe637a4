namespace Vexa.Game.Core;

/// <summary>The tour that shows a new coach around.</summary>
public sealed class TutorialSteps
{
    /// <summary>The icon of steps without one of their own.</summary>
    public string DefaultIcon { get; init; } = "";

    /// <summary>In the order of the tour, numbered from 1.</summary>
    public List<TutorialStep> ListSteps { get; init; } = [];

    public TutorialStep? GetCurrentStep(GlobalPlayerProfile profile) => ListSteps.Find(step => step.Id == profile.CurrentTutorialStep);
}
