namespace Vexa.Game.League;

/// <summary>The numbers, places and words of scouting.</summary>
public sealed class ScoutingMetadata
{
    /// <summary>Out of 100, on each day, for a scout without a prospect.</summary>
    public double ProspectProbability { get; init; } = 10;

    /// <summary>How far an estimate may be off, in percent.</summary>
    public int ScoutRatingLowAccuracy { get; init; } = 50;

    public int ScoutRatingMediumAccuracy { get; init; } = 25;
    public int ScoutRatingHighAccuracy { get; init; } = 10;

    /// <summary>The least rating at first sight that a scout keeps when told to look for better prospects only.</summary>
    public int ScoutSkillMediumThreshold { get; init; } = 40;

    public int ScoutSkillHighThreshold { get; init; } = 80;
    public int ProbabilityForRetiredToScout { get; init; }

    /// <summary>Lists by scout level: prospects to scout before the next level, and its price in training points.</summary>
    public List<int> ListScoutLevelUpRequiredProspects { get; init; } = [];

    public List<int> ListScoutLevelUpRequiredPicks { get; init; } = [];
    public List<int> ListScoutLevelUpTrainingPrices { get; init; } = [];
    public List<int> ListDraftScoutLevelUpRequiredProspects { get; init; } = [];
    public int ProbabilityToSendRumorMessage { get; init; } = 3;
    public int RefreshDraftScoutsPrice { get; init; }

    /// <summary>A continent stands at the index that is its id.</summary>
    public List<Continent> ListContinents { get; init; } = [];

    public DraftScoutSkillMetadatas DraftScoutSkillMetadatas { get; init; } = new();

    public List<string> ListScoutBios { get; init; } = [];
    public List<string> ListRetiredPlayerScoutBios { get; init; } = [];
    public List<string> ListCoachBios { get; init; } = [];
    public List<string> ListEpithets { get; init; } = [];
    public List<string> ListNicknames { get; init; } = [];
    public List<string> ListJobs { get; init; } = [];
    public List<string> ListTeamSizes { get; init; } = [];
    public List<string> ListFirstNewspapers { get; init; } = [];
    public List<string> ListSecondNewspapers { get; init; } = [];
    public List<string> ListCompanies { get; init; } = [];
    public List<string> ListFirstFakeTeams { get; init; } = [];
    public List<string> ListSecondFakeTeams { get; init; } = [];
    public List<string> ListFirstBooks { get; init; } = [];
    public List<string> ListSecondBooks { get; init; } = [];
    public string TovikBio { get; init; } = "";
    public string MerenzaBio { get; init; } = "";
    public string LegendaryScoutBio { get; init; } = "";

    public List<string> ListReportIntroductions { get; init; } = [];
    public List<string> ListRatingContactReports { get; init; } = [];
    public List<string> ListRatingPowerReports { get; init; } = [];
    public List<string> ListRatingSpeedReports { get; init; } = [];
    public List<string> ListRatingPitchingReports { get; init; } = [];
    public List<string> ListRatingCommandReports { get; init; } = [];
    public List<string> ListRatingStrikeoutsReports { get; init; } = [];
    public List<string> ListRatingDefenseReports { get; init; } = [];
    public List<string> ListRatingBadAdjectives { get; init; } = [];
    public List<string> ListRatingBelowAverageAdjectives { get; init; } = [];
    public List<string> ListRatingAboveAverageAdjectives { get; init; } = [];
    public List<string> ListRatingGreatAdjectives { get; init; } = [];
    public List<string> ListRatingReportLabel { get; init; } = [];

    /// <summary>What a prospect is like, by the rating reported; within a list, by his potential. "|" stands between several for one potential.</summary>
    public List<string> ListDraftReportAwfulPlayers { get; init; } = [];

    public List<string> ListDraftReportBadPlayers { get; init; } = [];
    public List<string> ListDraftReportMediumPlayers { get; init; } = [];
    public List<string> ListDraftReportGoodPlayers { get; init; } = [];
    public List<string> ListDraftReportGreatPlayers { get; init; } = [];
    public List<string> ListDraftReportAmazingPlayers { get; init; } = [];
}
