namespace Vexa.Game.Online;

/// <summary>A play that stops at the moment that decides, and what may come next.</summary>
public sealed record OracleGameSituation
{
    private const int LastMoment = -1;

    public string Id { get; init; } = RandomExtension.GenerateShortId();

    public string Question { get; init; } = "";

    public List<string> ListAnswers { get; init; } = [];

    public int CorrectAnswer { get; init; }

    public int QuestionStartFrameIndex { get; init; }

    /// <summary>The play stops before this moment until the player has answered; -1 when it runs to its end.</summary>
    public int QuestionEndFrameIndex { get; init; } = LastMoment;

    /// <summary>The same once he has answered.</summary>
    public int EndFrameIndex { get; init; } = LastMoment;

    public int IqPoints { get; init; } = 1;

    /// <summary>The name of the play in "Data/Oracle/".</summary>
    public string OracleDataPath { get; init; } = "";

    public OracleEvent ReadEvent() => JsonConverter.FromResFile<OracleEvent>("Data/Oracle/" + OracleDataPath);

    /// <summary>The moment before which the play stops now.</summary>
    public int GetEnd(OracleEvent play, bool hasAnswered)
    {
        int end = hasAnswered ? EndFrameIndex : QuestionEndFrameIndex;
        return end == LastMoment ? play.ListMoments.Count : Math.Min(end, play.ListMoments.Count);
    }
}
