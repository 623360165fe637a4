namespace Vexa.Game.Studio;

/// <summary>How far a player is on a pass, as his own profile has it: rewards are marked there, together with what they brought.</summary>
/// <param name="Xp">What he has earned on this computer; the online pass's experience is the studio's own.</param>
/// <param name="Season">The season to which the marks belong.</param>
/// <param name="LastFree">The last step that was taken of the free track; -1 before the first.</param>
/// <param name="LastPremium">The same for the premium track.</param>
internal readonly record struct PassMarks(int Xp, int Season, int LastFree, int LastPremium)
{
    public static PassMarks Of(BattlePassProgression? marks, int xp) =>
        marks is null ? new PassMarks(xp, -1, -1, -1) : new PassMarks(xp, marks.CurrentWeek, marks.LastClaimedFreeRewardLevel, marks.LastClaimedPremiumRewardLevel);
}
