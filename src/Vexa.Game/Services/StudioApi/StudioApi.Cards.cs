namespace Vexa.Game.Services;

/// <summary>The cards and their tower.</summary>
public static partial class StudioApi
{
    public static Task<MpCardsProfile?> GetCardsUserProfile(string? sessionId, bool withCards) =>
        Studio.Get<MpCardsProfile>("cards?withCards=" + (withCards ? "true" : "false"), sessionId);

    /// <summary>Who is on the day's card stands in the answer's message, by his id.</summary>
    public static Task<MpApiResponse?> ClaimDailyFreeCard(string? sessionId) => Studio.Post<MpApiResponse>("cards/free", new() { ["sessionId"] = sessionId });

    public static Task<MpApiResponse?> OnCardsTowerGameFinished(string? sessionId, bool isWin) => Studio.Post<MpApiResponse>("cards/tower", new()
    {
        ["sessionId"] = sessionId,
        ["isWin"] = isWin ? "true" : "false",
    });
}
