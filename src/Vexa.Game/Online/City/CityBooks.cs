namespace Vexa.Game.Online;

/// <summary>The street club's way to agree with the studio, which keeps its money and what its five have learned.</summary>
public static class CityBooks
{
    /// <summary>Takes over what the studio keeps of the club, and answers it. When the studio refuses, its answer says why, and all stays as it was known.</summary>
    public static async Task<MpCityTeam?> Renew(string? sessionId, MpCityTeam club)
    {
        MpCityTeam? kept = await StudioApi.GetMyCityProfile(sessionId);
        if (kept is { Success: true } && club.HasOtherRatings(kept))
        {
            // A lesson that was paid may not have arrived there.
            await StudioApi.SaveCityTeam(sessionId, club);
            kept = await StudioApi.GetMyCityProfile(sessionId);
        }

        if (kept is { Success: true })
        {
            club.CopyProfileFromOnlineProfile(kept);
        }

        return kept;
    }
}
