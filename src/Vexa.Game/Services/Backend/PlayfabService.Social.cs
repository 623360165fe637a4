namespace Vexa.Game.Services;

/// <summary>The player's friends, and what the backend is told of his doings.</summary>
public sealed partial class PlayfabService
{
    public Task<bool> AddFriend(string gamerTag) => Try(() => Backend.AddFriend(gamerTag));

    public Task<bool> RemoveFriend(BackendFriend friend) => Try(() => Backend.RemoveFriend(friend.Id));

    /// <summary>Nothing when the list can't be had.</summary>
    public Task<IReadOnlyList<BackendFriend>?> GetFriends() => Ask<IReadOnlyList<BackendFriend>?>(async () => await Backend.GetFriendsList());

    /// <summary>Tells the backend what the player did.</summary>
    public void SendEvent(string eventName, IReadOnlyDictionary<string, object>? parameters = null)
    {
        if (IsLoggedIn)
        {
            _ = Try(() => Backend.WritePlayerEvent(eventName, parameters));
        }
    }
}
