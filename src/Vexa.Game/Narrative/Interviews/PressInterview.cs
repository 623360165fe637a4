namespace Vexa.Game.Narrative;

/// <summary>A reporter's questions about the last game, whose answers change what players and press think of the coach.</summary>
public static class PressInterview
{
    /// <summary>Gives any answer to each question, for a coach whom the computer replaces.</summary>
    [NotBuiltYet]
    public static void AnswerAtRandom(BasketballSeason season)
    {
    }
}
