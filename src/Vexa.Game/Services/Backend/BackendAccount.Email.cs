/*
 * Ties an e-mail login to the player's account and lets such a login replace the account used on
 * this computer. LoginWithEmail signs in at the backend, TakeOverAccount writes the account found
 * there into the local profile, and LoginAnew drops the old session and opens another. Signing up
 * adds a contact address and then a password to the present account.
 */
namespace Vexa.Game.Services;

/// <summary>An e-mail address and a password open the account on another computer, too.</summary>
public sealed partial class BackendAccount
{
    /// <summary>
    /// Makes the account of that address this computer's own, and loads everything anew. The caller adds its gamer tag to those that
    /// have logged in here.
    /// </summary>
    public async Task<bool> LoginWithEmail(string email, string password)
    {
        // The local conditions come first, so the backend's session is not touched when one of
        // them fails.
        if (!IsLoggedIn || GetGamerTag() is null || !await Try(() => Backend.LoginWithEmailAddress(email, password)))
        {
            return false;
        }

        bool isTakenOver = await TakeOverAccount();
        // The backend now holds the session of the other account, wanted or not.
        await LoginAnew(isTakenOver);
        return isTakenOver;
    }

    public async Task<bool> SignUpWithEmail(string email, string password) =>
        IsLoggedIn && GetGamerTag() is not null && await Try(() => Backend.AddOrUpdateContactEmail(email)) && await AddPasswordToAccount(email, password);

    public async Task<bool> AddPasswordToAccount(string email, string password)
    {
        if (!IsLoggedIn || GetProfile() is not { } profile || !await Try(() => Backend.AddUsernamePassword(email, password, profile.Gamertag)))
        {
            return false;
        }

        // Set only once the backend has accepted the password.
        profile.IsLoggedWithEmail = true;
        SaveProfile();
        return true;
    }

    /// <summary>The session stays open.</summary>
    public void SignOut()
    {
        if (GetProfile() is { } profile)
        {
            profile.IsLoggedWithEmail = false;
            SaveProfile();
        }
    }

    private async Task<bool> TakeOverAccount()
    {
        // Asks the backend directly, so that UserData keeps the present account's values if the
        // takeover fails.
        if (await Ask(Backend.GetUserData) is not { } data)
        {
            return false;
        }

        // The tag posted with the team comes first; when it is missing or empty, the GamertagEntry
        // value is used.
        string? tag = data.GetValueOrDefault(TeamGamerTagEntry) is { Length: > 0 } played ? played : data.GetValueOrDefault(GamertagEntry);
        GlobalPlayerProfile player = DataContainer.Instance.GetGlobalPlayerProfile();
        if (string.IsNullOrEmpty(tag))
        {
            Logger.LogWarning("The account has no gamer tag.");
            return false;
        }

        // A tag that was used here before needs no free place; only a new one does.
        if (!player.HasAlreadyLoggedInWithAccount(tag) && !player.CanLogInWithNewTag())
        {
            Logger.LogWarning("No more accounts can be used here than those before " + tag);
            return false;
        }

        if (await Ask(Backend.GetAccountInfo) is not { Length: > 0 } customId)
        {
            Logger.LogWarning("The account of " + tag + " can't be opened from here.");
            return false;
        }

        // The profile is changed only after every check has passed, so a refused takeover leaves
        // it as it was.
        currentProfile!.LoginWithNewAccount(customId, tag);
        SaveProfile();
        return true;
    }

    private Task LoginAnew(bool isOtherAccount)
    {
        session = null;
        if (isOtherAccount)
        {
            // All of this belongs to the account before. A posted score of 900 left standing, for
            // example, would keep the new account's 400 off the board.
            UserData = UserReadOnlyData = NoData;
            LastInventory = null;
            lastMyPlayerPostedScore = 0;
            StudioCache.GetInstance().SaveUserAccount(null);
            StudioCache.GetInstance().InitCityTeam(null);
            StudioCache.GetInstance().ForgetDungeonWeek();
            StudioCache.GetInstance().SaveTaskProgress(null);
            StudioCache.GetInstance().ForgetCards();
        }

        return TryToOpenSession();
    }
}
