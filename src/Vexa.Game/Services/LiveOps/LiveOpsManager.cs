namespace Vexa.Game.Services;

/// <summary>What the studio adds to the game while it runs: events, players, offers.</summary>
[NotBuiltYet]
public sealed class LiveOpsManager
{
    public List<MpEventPlayers> listRemoteEventPlayers = [];

    public static LiveOpsManager GetInstance() => GameWorld.Current.Single<LiveOpsManager>();
}
