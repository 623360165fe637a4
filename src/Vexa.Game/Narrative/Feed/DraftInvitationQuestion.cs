namespace Vexa.Game.Narrative;

/// <summary>A question for a prospect who came for a workout.</summary>
public sealed class DraftInvitationQuestion
{
    public enum PossibleSteps
    {
        Introduction = 0,
        Coach = 1,
        Assistant = 2,
        FrontOfficeCoach = 3,
        Scout = 4,
        Conclusion = 5,
    }

    public string Title { get; init; } = "";

    /// <summary>What the asker may say.</summary>
    public List<string> ListTexts { get; init; } = [];

    public List<string> ListAnswers { get; init; } = [];
    public List<PossibleSteps> ListPossibleSteps { get; init; } = [];
}
