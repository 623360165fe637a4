/*
 * Looks up the passes of each kind in the studio's cache, and tells from them whether a reward is
 * left to claim. The getters give nothing while no passes are cached.
 */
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

    /// <summary>Whether a free reward waits to be claimed, or something of an earlier season.</summary>
    public bool HasBattlePassRewardAvailable(PassType type)
    {
        GlobalPlayerProfile profile = GlobalPlayerProfile;
        // Each kind has its own points: a type other than FP and MP counts as solo, and MP has 0
        // while no account is known.
        int xp = type switch
        {
            PassType.FP => profile.FpPassXp,
            PassType.MP => CurrentMpProfile?.BattlePassXp ?? 0,
            _ => profile.SoloPassXp,
        };
        // Without a known pass the answer is false. Rewards left from an earlier season suffice
        // even when the current free pass has none waiting.
        return Studio.GetPass(type) is { } season
            && (season.GetFreeBattlePass()?.FindWaiting(PassOffice.GetProgression(type).LastClaimedFreeRewardLevel, xp) is not null
                || (season.Earlier is { } earlier && PassOffice.CountLeft(earlier) > 0));
    }
}
