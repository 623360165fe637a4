namespace Vexa.Game.Services;

/// <summary>
/// The hosted backend that keeps the player's account, as the requests that the game sends. Whoever implements it also keeps the
/// session that a login has opened. A refused or lost request fails with a <see cref="BackendException"/>.
/// </summary>
public interface IGameBackend
{
    /// <summary>Opens the account of that id; an unknown id gets a new account.</summary>
    Task<BackendLogin> LoginWithCustomID(string customId);

    /// <summary>Opens another account; the session is that account's from then on.</summary>
    Task LoginWithEmailAddress(string email, string password);

    Task AddOrUpdateContactEmail(string email);

    Task AddUsernamePassword(string email, string password, string userName);

    /// <summary>The custom id on record for the account.</summary>
    Task<string?> GetAccountInfo();

    Task UpdateUserTitleDisplayName(string name);

    Task UpdateAvatarUrl(string text);

    Task<IReadOnlyDictionary<string, string>> GetUserData();

    /// <summary>What only the backend itself writes.</summary>
    Task<IReadOnlyDictionary<string, string>> GetUserReadOnlyData();

    Task UpdateUserData(IReadOnlyDictionary<string, string> entries);

    /// <summary>Settings that all players share.</summary>
    Task<IReadOnlyDictionary<string, string>> GetTitleData();

    /// <summary>The latest first.</summary>
    Task<IReadOnlyList<TitleNewsItem>> GetTitleNews(int count);

    Task<IReadOnlyList<CatalogItem>> GetCatalogItems();

    Task<IReadOnlyList<ItemInstance>> GetUserInventory();

    /// <summary>Uses up one unit. The same request id gets the same answer again, and uses up nothing more.</summary>
    Task ConsumeItem(string itemInstanceId, string requestId);

    Task UpdatePlayerStatistics(IReadOnlyDictionary<string, int> statistics);

    /// <summary>The player and those just above and below him, the best first.</summary>
    Task<IReadOnlyList<LeaderboardEntry>> GetLeaderboardAroundPlayer(string statistic, int count);

    Task AddFriend(string displayName);

    Task RemoveFriend(string friendId);

    Task<IReadOnlyList<BackendFriend>> GetFriendsList();

    Task WritePlayerEvent(string name, IReadOnlyDictionary<string, object>? body);

    /// <summary>Runs a function of the backend and answers its result as text. One that gives something takes a request's id as its parameter.</summary>
    Task<string?> ExecuteCloudScript(string function, string? parameter);

    /// <summary>The address to which the file's bytes are put; the file is in place once the upload is finalized.</summary>
    Task<Uri> InitiateFileUploads(EntityKey entity, string fileName);

    Task FinalizeFileUploads(EntityKey entity, string fileName);

    /// <summary>The account's files by name, each with the address where it can be had.</summary>
    Task<IReadOnlyDictionary<string, Uri>> GetFiles(EntityKey entity);

    /// <summary>A client that reaches the addresses of files.</summary>
    HttpClient CreateFileClient();
}
