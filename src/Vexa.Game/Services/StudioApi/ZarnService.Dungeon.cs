namespace Vexa.Game.Services;

/// <summary>What the studio knows of the player's dungeons, as long as the game runs.</summary>
public sealed partial class ZarnService
{
    private ZarnDungeonUserProfile? dungeonProfile;

    public ZarnDungeonUserProfile? GetDungeonUserProfile() => dungeonProfile;

    /// <summary>What was known of the week has changed.</summary>
    public void OnDungeonBegun() => dungeonProfile = null;

    /// <summary>Asks for the player's week, and for dungeons and things where those that are known here no longer hold.</summary>
    /// <exception cref="StudioApiException">The studio can't be asked.</exception>
    public async Task<ZarnDungeonUserProfile?> LoadDungeons(string? sessionId)
    {
        DungeonEngine engine = DungeonEngine.GetInstance();
        ZarnDungeonUserProfile? profile = await ZarnApi.GetDungeonUserProfile(sessionId);
        if (await ZarnApi.GetDungeonItems(engine.DungeonItemsMetadatas?.Version ?? 0, sessionId) is { success: false, IsError: false } things)
        {
            engine.SetRemoteDungeonItemsMetadatas(things);
        }

        if (await ZarnApi.GetDungeonMetadatas(engine.CurrentDungeonMetadatas?.Id, sessionId) is { success: false } week)
        {
            engine.SetRemoteDungeonMetadatas(week);
        }

        return dungeonProfile = profile is { IsError: false } && engine is { DungeonItemsMetadatas: not null, CurrentDungeonMetadatas.ListMetadatas.Count: > 0 } ? profile : null;
    }
}
