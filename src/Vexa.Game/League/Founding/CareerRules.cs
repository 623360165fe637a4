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

    public bool HasFantasyDraft { get; set; }

    public bool IsShortSeason { get; set; }

    public bool Is16TeamsLeague { get; set; }

    public bool AreSkillsForced { get; set; }
}
