namespace Vexa.Game.Online;

/// <summary>How far the player has come in the quiz on reading the game. He takes it once, across all careers.</summary>
[SavedRecord]
public class OracleUserProfile
{
    private const int IqForAnswer = 20;

    public bool HasFinishedTest;
    public int StarterCurrentQuestionIndex;
    public int StarterCurrentScore;

    public void Answer(bool isCorrect)
    {
        StarterCurrentQuestionIndex++;
        StarterCurrentScore += isCorrect ? 1 : 0;
    }

    public int GetFinalScore() => StarterCurrentScore * IqForAnswer;
}
