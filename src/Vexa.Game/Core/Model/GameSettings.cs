/*
 * Holds plain switches with their starting values: a field without an initializer starts false, so
 * a new player has sound, injuries and leaderboards off, but dark mode, timeshift and the daily
 * bonus notifications on.
 */
namespace Vexa.Game.Core;

/// <summary>The player's settings, kept across careers.</summary>
[SavedRecord]
public class GameSettings
{
    public bool HasEnabledDailyBonusNotifications = true;
    public bool HasAcceptedTerms;
    public bool HasEnabledSlowGames;
    public bool HasEnabledLeaderboards;
    public bool HasEnabledInjuries;
    public bool IsDarkModeEnabled = true;
    public bool HasEnabledTimeshift = true;
    public bool IsItFirstSeason = true;
    public bool HasEnabledManualControl;
    public bool HasEnabledSpecialOfferNotifications;
    public bool HasMpNotifications = true;
    public bool HasSoundEnabled;
    public bool HasTranslationsEnabled;
    public bool HasLinkedSteam;
    public bool PcHasEnabled3DStadium = true;
}
