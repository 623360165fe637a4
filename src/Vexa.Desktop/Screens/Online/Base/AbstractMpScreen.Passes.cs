using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What the passes have for the player, as far as this computer knows.</summary>
public abstract partial class AbstractMpScreen
{
    protected static BattlePass? GetFreeBattlePass() => Studio.GetBattlePassesFromCache()?.GetFreeBattlePass();

    protected static BattlePass? GetPremiumBattlePass() => Studio.GetBattlePassesFromCache()?.GetPremiumBattlePass();

    protected static BattlePass? GetSoloFreeBattlePass() => Studio.GetSoloBattlePassesFromCache()?.GetFreeBattlePass();

    protected static BattlePass? GetSoloPremiumBattlePass() => Studio.GetSoloBattlePassesFromCache()?.GetPremiumBattlePass();

    protected static BattlePass? GetFpFreeBattlePass() => Studio.GetFpBattlePassesFromCache()?.GetFreeBattlePass();

    protected static BattlePass? GetFpPremiumBattlePass() => Studio.GetFpBattlePassesFromCache()?.GetPremiumBattlePass();

    /// <summary>Whether a free reward waits to be claimed.</summary>
    public bool HasBattlePassRewardAvailable(PassType type)
    {
        GlobalPlayerProfile profile = globalPlayerProfile;
        (BattlePass? pass, BattlePassProgression? progression, int xp) = type switch
        {
            PassType.FP => (GetFpFreeBattlePass(), profile.FpBattlePassProgression, profile.FpPassXp),
            PassType.MP => (GetFreeBattlePass(), profile.BattlePassProgression, currentMpProfile?.BattlePassXp ?? 0),
            _ => (GetSoloFreeBattlePass(), profile.SoloBattlePassProgression, profile.SoloPassXp),
        };
        return progression is not null && pass?.FindWaiting(progression.LastClaimedFreeRewardLevel, xp) is not null;
    }
}
