namespace Vexa.Game.Online;

/// <summary>Who has brought the player here: he says it once, and both become friends.</summary>
public static class Referral
{
    /// <summary>The studio's answer, which may be a refusal.</summary>
    /// <exception cref="StudioApiException">The studio can't be asked.</exception>
    public static async Task<MpApiResponse?> Thank(string gamerTag)
    {
        BackendAccount account = BackendAccount.Instance;
        MpApiResponse? answer = await StudioApi.UseReferralCode(gamerTag, account.GetSessionId());
        if (answer is { IsError: false, Success: true })
        {
            // Somebody who is a friend already stays one.
            await account.AddFriend(gamerTag);
        }

        return answer;
    }
}
