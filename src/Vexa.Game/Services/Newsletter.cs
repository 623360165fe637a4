namespace Vexa.Game.Services;

/// <summary>The studio's letters to its players. Nobody writes them where the game answers itself.</summary>
public static class Newsletter
{
    public static bool IsWritten => AppConsts.StudioApiHost is not null;

    /// <summary>Whether the studio has taken the address.</summary>
    public static async Task<bool> Register(string email)
    {
        bool isTaken = await StudioApi.RegisterToNewsletter(null, email, BackendAccount.Instance.GetGamerTag(), Career.Team.CoachName).OrNothing() is { Success: true };
        if (isTaken)
        {
            Career.Analytics.SendEvent("EVENT_NEWSLETTER_SIGNED");
        }

        return isTaken;
    }
}
