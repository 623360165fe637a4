namespace Vexa.Game.Online;

[SavedRecord]
public sealed class LiveEventRewardStep
{
    public int RequiredScore;

    /// <summary>0 for none.</summary>
    public int TrainingPoints;

    /// <summary>Who joins the club; empty for nobody.</summary>
    public string EventPlayerId = "";

    /// <summary>Exactly enough is enough.</summary>
    public bool IsReached(int score) => score >= RequiredScore;
}
