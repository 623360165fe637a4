namespace Vexa.Game.Services;

/// <summary>The player's friends, and what the backend is told of his doings.</summary>
public sealed partial class BackendAccount
{
    public async Task<bool> AddFriend(string gamerTag) => IsLoggedIn && await Try(() => Backend.AddFriend(gamerTag));

    public async Task<bool> RemoveFriend(BackendFriend friend) => IsLoggedIn && await Try(() => Backend.RemoveFriend(friend.Id));

    /// <summary>Nothing when the list can't be had.</summary>
    public async Task<IReadOnlyList<BackendFriend>?> GetFriends() => IsLoggedIn ? await Ask(Backend.GetFriendsList) : null;

    /// <summary>Tells the backend what the player did.</summary>
    public void SendEvent(string eventName, IReadOnlyDictionary<string, object>? parameters = null)
    {
        if (IsLoggedIn)
        {
            _ = Try(() => Backend.WritePlayerEvent(eventName, parameters));
        }
    }
}
