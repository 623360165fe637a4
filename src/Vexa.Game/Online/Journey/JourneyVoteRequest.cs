namespace Vexa.Game.Online;

/// <summary>Names somebody of the regatta the player of the week.</summary>
[SavedRecord]
public sealed class JourneyVoteRequest : JourneyRequest
{
    public const int VotePrice = 250;

    protected override int Price => VotePrice;

    protected override Task<MpApiResponse?> Send(string? sessionId) => StudioApi.VoteForJourneyPlayerWeek(sessionId, PlayerId, Id);
}
