using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>The dungeons of the week.</summary>
public static partial class StudioApi
{
    public static Task<MpDungeonProfile?> GetDungeonUserProfile(string? sessionId) => Studio.Get<MpDungeonProfile>("dungeon", sessionId);

    /// <param name="cacheMetaId">Of the week that is known here; when it still holds, the answer only says so.</param>
    /// <param name="sessionId">Who asks.</param>
    public static Task<DungeonMetadatas?> GetDungeonMetadatas(string? cacheMetaId, string? sessionId) =>
        Studio.Get<DungeonMetadatas>("dungeon/metadatas?currentDungeonId=" + StudioConnection.Escape(cacheMetaId), sessionId);

    /// <param name="version">Of the things that are known here; 0 for none. When it still holds, the answer only says so.</param>
    /// <param name="sessionId">Who asks.</param>
    public static Task<DungeonItemsMetadatas?> GetDungeonItems(int version, string? sessionId) =>
        Studio.Get<DungeonItemsMetadatas>("dungeon/items?version=" + version.ToString(CultureInfo.InvariantCulture), sessionId);

    public static Task<MpApiResponse?> StartDungeon(string? sessionId, string requestId) => Studio.Post<MpApiResponse>("dungeon/start", new()
    {
        ["sessionId"] = sessionId,
        ["requestId"] = requestId,
    });
}
