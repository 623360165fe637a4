namespace Vexa.Game.Services;

/// <summary>Who this computer's player is at the hosted backend.</summary>
[SavedRecord]
[SavedName("PlayfabProfile")]
public class BackendProfile
{
    /// <summary>Opens the account, as a password would: it is never shown or logged.</summary>
    public string CustomId { get; private set; } = RandomExtension.GenerateId();

    /// <summary>The name by which others find him.</summary>
    public string Gamertag { get; private set; } = RandomExtension.GenerateGamertag();

    /// <summary>The account can be opened on another computer, with an e-mail address and a password.</summary>
    public bool IsLoggedWithEmail { get; set; }

    // Part of the stored form only.
    public bool ShouldPostToLeaderboards;

    public void LoginWithNewAccount(string newCustomId, string gamerTag)
    {
        CustomId = newCustomId;
        Gamertag = gamerTag;
        IsLoggedWithEmail = true;
    }
}
