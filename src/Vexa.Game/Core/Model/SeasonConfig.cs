/*
 * Gathers a career's options as public fields that start with the values of an ordinary career.
 * Hard and extreme mode are two separate flags, which the three ChangeTo methods write together so
 * that one of them is on at most; code that sets the fields directly has to keep to that itself.
 * The mod's id and name have private setters and change together in LoadMod.
 */
namespace Vexa.Game.Core;

/// <summary>The options of one career, chosen when the team is founded or by a scenario.</summary>
[SavedRecord]
public class SeasonConfig
{
    [SavedRecord]
    public enum SeasonDifficulty
    {
        Regular = 0,
        Intermediate = 1,
    }

    /// <summary>
    /// The numbers are explicit, so a mode inserted between two others leaves their values alone.
    /// None is 0 and therefore what a new config starts with.
    /// </summary>
    [SavedRecord]
    public enum SpecialGameMode
    {
        None = 0,
        Speedrun = 1,
        Jam = 2,
        EpicTiers = 3,
        College = 4,
    }

    public int OriginYear = 2022;
    public bool IsHardMode;
    public bool IsChampionDifficulty;
    public bool IsExtremeMode;
    public bool IsDynamicDifficultyOn;
    public SeasonDifficulty Difficulty;
    public bool AreTradesOpen = true;
    public bool ArePayrollBonusEnabled = true;
    public bool IsWomenLeague;
    public bool IsRivalryEnabled = true;
    public bool AreInjuriesEnabled;

    /// <summary>Injuries last up to 80 days instead of a week.</summary>
    public bool AreHardInjuriesEnabled;

    public bool IsUsingFantasyDraft;
    public bool IsCoachCareerMode;
    public bool IsChallengeMode;
    public bool IsMyFranchisePlayerMode;
    public SpecialGameMode SpecialSelectedGameMode;
    public bool IsGodMode;
    public bool IsUsingDdaV2 = true;
    public bool IsUsingRandomRosters;
    public bool CanPlayMpMode = true;
    public bool CanConfigureSave;
    public bool IsTimeLimited;
    public bool IsModdedConfig;

    /// <summary>-1 for no limit.</summary>
    public int MaxSeasons = -1;

    public bool IsForcingTeam;
    /// <summary>
    /// Filled even while IsForcingTeam is false, so a name here doesn't show by itself that a team
    /// is forced.
    /// </summary>
    public string ForcedTeam = "Seattle";
    public bool HasLimitedPayroll;
    /// <summary>
    /// Has a value without a limit too; HasLimitedPayroll is the switch and starts false.
    /// </summary>
    public int MaxPayroll = 150;
    public string? ScenarioId;
    public bool AreThreePointersAllowed = true;
    public bool IsSuperLegendsMode;
    public bool IsAutoGeneratingAvatars;
    public bool IsSuperBlockEnabled;
    public bool IsSuperStealEnabled;

    /// <summary>Drafted players sign for three seasons instead of one minor-team season.</summary>
    public bool AreLongRookieContractsEnabled;

    public bool IsShortSeason;
    public bool Is16TeamsLeague;
    public bool AreSkillsForcedEnabled;
    public bool AreLegendsDisabledInDailyBonus;
    public bool ShouldScrambleRealPlayerNames;
    public int ModId { get; private set; }
    public string? ModName { get; private set; }

    public int GetPlayersGender() => IsWomenLeague ? SportsPlayer.GenderFemale : SportsPlayer.GenderMale;

    /// <summary>
    /// Clears both flags, but leaves Difficulty and IsChampionDifficulty as they are.
    /// </summary>
    public void ChangeToRegularDifficulty() => (IsHardMode, IsExtremeMode) = (false, false);

    public void ChangeToHardDifficulty() => (IsHardMode, IsExtremeMode) = (true, false);

    /// <summary>
    /// Writes both flags at once: coming from hard mode, (true, false) becomes (false, true), never
    /// both true.
    /// </summary>
    public void ChangeToExtremeDifficulty() => (IsHardMode, IsExtremeMode) = (false, true);

    /// <summary>
    /// Overwrites both values, a null name included; a new config has id 0 and no name.
    /// </summary>
    public void LoadMod(int modId, string? modName) => (ModId, ModName) = (modId, modName);
}
