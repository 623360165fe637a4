namespace Vexa.Game.League;

/// <summary>The rules that the player has set for a new career.</summary>
public sealed class CareerRules
{
    public ConfigurationDifficulty Difficulty { get; set; }

    public GameMode Mode { get; set; }

    public bool AreRostersRandom { get; set; }

    public bool IsWomenLeague { get; set; }

    public bool IsGodMode { get; set; }

    public bool AreInjuriesEnabled { get; set; }

    /// <summary>Injuries may last for months.</summary>
    public bool AreHardInjuriesEnabled { get; set; }

    /// <summary>Every player gets a portrait from the start.</summary>
    public bool HasDefaultAvatars { get; set; }

    public bool HasFantasyDraft { get; set; }

    public bool IsShortSeason { get; set; }

    public bool Is16TeamsLeague { get; set; }

    public bool AreSkillsForced { get; set; }

    /// <summary>The franchise player's career, the jam's tricks and the tiers' skills are still to come: their modes are not offered.</summary>
    [NotBuiltYet]
    public static bool IsOffered(GameMode mode) => mode is not (GameMode.MY_PLAYER or GameMode.JAM or GameMode.EPIC_TIERS);

    /// <summary>Skills add nothing to a player's game yet.</summary>
    [NotBuiltYet]
    public static bool CanForceSkills() => false;
}
