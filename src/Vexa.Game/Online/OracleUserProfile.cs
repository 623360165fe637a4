namespace Vexa.Game.Online;

/// <summary>How far the player has come in the quiz on reading the game.</summary>
[SavedRecord]
public class OracleUserProfile
{
    public bool HasFinishedTest;
    public int StarterCurrentQuestionIndex;
    public int StarterCurrentScore;
}
