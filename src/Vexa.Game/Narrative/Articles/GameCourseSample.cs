namespace Vexa.Game.Narrative;

/// <summary>What the recap of a game says about how it was won.</summary>
public sealed class GameCourseSample
{
    public GameCourse Course { get; init; }
    public List<string> ListTexts { get; init; } = [];
}
