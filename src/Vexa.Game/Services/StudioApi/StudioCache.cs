using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>The last known answers of the studio's server: screens show them at once, and without a network.</summary>
public sealed partial class StudioCache
{
    public const string PrefsLoggedUser = "LOGGED_USER";
    public const string PrefsFriends = "PREFS_FRIENDS";
    public const string PrefsMpReadNews = "PREFS_MP_READ_NEWS";

    private IReadOnlyList<TitleNewsItem>? listNews;

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    public static StudioCache GetInstance() => GameWorld.Current.Single<StudioCache>();

    /// <summary>Nothing as long as the player has no account at the studio's server.</summary>
    public StudioUser? GetUserAccount() => DataSaver.Load<StudioUser>(PrefsLoggedUser, false);

    public bool HasAccount() => GetUserAccount() is not null;

    /// <summary>Nothing as the user forgets the account.</summary>
    public void SaveUserAccount(StudioUser? user) => DataSaver.Save(PrefsLoggedUser, user, false);

    /// <summary>Recent opponents, the latest first.</summary>
    public List<RecentOpponent> GetFriendsHistory() =>
        [.. (DataSaver.Load<List<RecentOpponent>>(PrefsFriends, false) ?? []).OrderByDescending(friend => friend.LastGame)];

    /// <summary>Nothing for a friend whom this computer has never met.</summary>
    public static RecentOpponent? GetUserInHistory(IReadOnlyList<RecentOpponent> history, BackendFriend friend) =>
        history.FirstOrDefault(coach => coach.GamerTag == friend.TitleDisplayName || coach.GamerTag == friend.Username);

    /// <summary>A friend's gamer tag.</summary>
    public static string GetLabel(BackendFriend friend) => friend.TitleDisplayName.Length > 0 ? friend.TitleDisplayName : friend.Username;

    public void SaveFriendInHistory(StudioUser user, string gamerTag)
    {
        List<RecentOpponent> friends = GetFriendsHistory();
        string tag = gamerTag.ToUpperInvariant();
        if (friends.Find(friend => friend.GamerTag.ToUpperInvariant() == tag) is not { } known)
        {
            friends.Add(known = new RecentOpponent { GamerTag = tag });
        }

        known.UpdateFromUser(user);
        DataSaver.Save(PrefsFriends, friends, false);
    }

    /// <summary>What is new for all players, the latest first. They are asked for once; nothing when they can't be had yet.</summary>
    public async Task<IReadOnlyList<TitleNewsItem>?> LoadNews() => listNews ??= await BackendAccount.Instance.LoadNews();

    public void ReadNews() => DataSaver.Save(PrefsMpReadNews, TimeUtils.GetCurrentTimestamp().ToString("F0", CultureInfo.InvariantCulture), false);

    public bool HasReadNews(TitleNewsItem lastNews) =>
        double.TryParse(DataSaver.Load<string>(PrefsMpReadNews, false), CultureInfo.InvariantCulture, out double readUntil)
        && readUntil >= lastNews.Timestamp.ToUnixTimeMilliseconds();
}
