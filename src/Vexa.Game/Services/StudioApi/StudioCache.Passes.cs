/*
 * Loads the passes of three kinds from the studio and keeps the last usable answer of each in the
 * DataSaver. The loaders named after a kind start its request and hand it to the private LoadPass,
 * which stores the answer or falls back on GetPass. GetKey gives reading and writing the same key.
 */
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Services;

/// <summary>The last seasons of the three kinds of pass; nothing before one was loaded.</summary>
public sealed partial class StudioCache
{
    public const string PrefsMpBattlePass = "PREFS_MP_BATTLEPASS";
    public const string PrefsMpBattlePassSolo = "PREFS_MP_BATTLEPASS_SOLO";
    public const string PrefsBattlePassFranchisePlayer = "PREFS_BATTLEPASS_FP";

    public BattlePassMetadatas? GetBattlePassesFromCache() => GetPass(PassType.MP);

    public BattlePassMetadatas? GetSoloBattlePassesFromCache() => GetPass(PassType.SOLO);

    public BattlePassMetadatas? GetFpBattlePassesFromCache() => GetPass(PassType.FP);

    public Task<BattlePassMetadatas?> LoadBattlePasses(string? sessionId) => LoadPass(PassType.MP, StudioApi.GetBattlePasses(sessionId));

    public Task<BattlePassMetadatas?> LoadSoloBattlePasses(string? sessionId) => LoadPass(PassType.SOLO, StudioApi.GetSoloBattlePasses(sessionId));

    public Task<BattlePassMetadatas?> LoadFpBattlePasses(string? sessionId) => LoadPass(PassType.FP, StudioApi.GetFpBattlePasses(sessionId));

    public BattlePassMetadatas? GetPass(PassType type) => DataSaver.Load<BattlePassMetadatas>(GetKey(type), false);

    /// <summary>
    /// Whatever is neither MP nor SOLO counts as FP, here and in GetKey. A new kind needs an arm in
    /// both, or it would overwrite the FP season.
    /// </summary>
    public Task<BattlePassMetadatas?> LoadPass(PassType type, string? sessionId) => type switch
    {
        PassType.MP => LoadBattlePasses(sessionId),
        PassType.SOLO => LoadSoloBattlePasses(sessionId),
        _ => LoadFpBattlePasses(sessionId),
    };

    private async Task<BattlePassMetadatas?> LoadPass(PassType type, Task<BattlePassMetadatas?> request)
    {
        // A StudioApiException is logged and becomes null; other exceptions reach the caller. An
        // answer that isn't whole is dropped before the save, so it can't replace a good one.
        if (await request.OrNothing() is { } loaded && Announcements.IsWhole(loaded))
        {
            DataSaver.Save(GetKey(type), loaded, false);
            return loaded;
        }

        return GetPass(type);
    }

    private static string GetKey(PassType type) => type switch
    {
        PassType.MP => PrefsMpBattlePass,
        PassType.SOLO => PrefsMpBattlePassSolo,
        _ => PrefsBattlePassFranchisePlayer,
    };
}
