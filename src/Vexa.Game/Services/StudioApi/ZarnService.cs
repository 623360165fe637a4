namespace Vexa.Game.Services;

/// <summary>The player's account at the studio's own server, and whom he met there.</summary>
[NotBuiltYet]
public sealed class ZarnService
{
    public static ZarnService GetInstance() => GameWorld.Current.Single<ZarnService>();

    /// <summary>Nothing while nobody is logged in.</summary>
    public ZarnUser? GetUserAccount() => null;

    /// <summary>Recent opponents, the latest first.</summary>
    public List<MpZarnUserHistory> GetFriendsHistory() => [];
}
