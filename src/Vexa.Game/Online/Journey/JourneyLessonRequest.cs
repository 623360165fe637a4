namespace Vexa.Game.Online;

/// <summary>One more point of a rating for somebody of the regatta.</summary>
[SavedRecord]
public sealed class JourneyLessonRequest : JourneyRequest
{
    public int Rating;

    /// <summary>In the regatta's own money, which the studio keeps.</summary>
    public bool IsPaidInCoins;

    public override string Subject => $"{base.Subject} {Rating}";

    protected override int Price => IsPaidInCoins ? 0 : Answer!.Points;

    public override void Give()
    {
        base.Give();
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.JOURNEY, 1, true, null);
    }

    protected override Task<MpApiResponse?> Send(string? sessionId) =>
        StudioApi.TrainJourneyPlayer(sessionId, PlayerId, Club.TrainingPoints, Rating, IsPaidInCoins, Id);
}
