/*
 * Reads the stored seasons of each kind of pass from DataSaver, without asking the server.
 */
namespace Vexa.Game.Services;

/// <summary>The last seasons of the three kinds of pass; nothing before one was loaded.</summary>
public sealed partial class ZarnService
{
    /// <summary>
    /// The constant's own name is the stored key, so renaming it would lose sight of what was saved
    /// before.
    /// </summary>
    public const string PREFS_MP_BATTLEPASS = nameof(PREFS_MP_BATTLEPASS);
    public const string PREFS_MP_BATTLEPASS_SOLO = nameof(PREFS_MP_BATTLEPASS_SOLO);
    public const string PREFS_BATTLEPASS_FP = nameof(PREFS_BATTLEPASS_FP);

    public BattlePassMetadatas? GetBattlePassesFromCache() => DataSaver.Load<BattlePassMetadatas>(PREFS_MP_BATTLEPASS, false);

    public BattlePassMetadatas? GetSoloBattlePassesFromCache() => DataSaver.Load<BattlePassMetadatas>(PREFS_MP_BATTLEPASS_SOLO, false);

    public BattlePassMetadatas? GetFpBattlePassesFromCache() => DataSaver.Load<BattlePassMetadatas>(PREFS_BATTLEPASS_FP, false);
}
