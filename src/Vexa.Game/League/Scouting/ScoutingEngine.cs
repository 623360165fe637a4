namespace Vexa.Game.League;

/// <summary>Keeps the coach's scouts and what they find out.</summary>
public sealed partial class ScoutingEngine
{
    public const string PrefsScouts = "PREFS_SCOUTS";
    public const string PrefsScoutingReports = "PREFS_SCOUTING_REPORTS";
    public const string PrefsScoutingBatters = "PREFS_SCOUTING_BATTERS";
    public const string PrefsScoutingPitchers = "PREFS_SCOUTING_PITCHERS";
    public const string PrefsScoutingDraft = "PREFS_SCOUTING_DRAFT";

    /// <summary>No report promises more.</summary>
    private const int MostReportedRating = 80;


    public static ScoutingEngine GetInstance() => GameWorld.Current.CareerSingle<ScoutingEngine>();

    public ScoutingMetadata ScoutingMetadata => GameAssets.Get<ScoutingMetadata>();

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    /// <summary>The rating as the scout sees it, and the factor by which he is off. Better scouts and closer looks stray less.</summary>
    public (int Rating, double Factor) GetProspectRating(Scout scout, SportsPlayer prospect, ScoutingReportAccuracy accuracy)
    {
        int widestSpread = accuracy switch
        {
            ScoutingReportAccuracy.HIGH => ScoutingMetadata.ScoutRatingHighAccuracy,
            ScoutingReportAccuracy.MEDIUM => ScoutingMetadata.ScoutRatingMediumAccuracy,
            _ => ScoutingMetadata.ScoutRatingLowAccuracy,
        };
        int spread = Math.Max(1, widestSpread - 5 * (scout.Level - 1));
        double factor = RandomExtension.NextInt(100 - spread, 100 + spread) / 100.0;
        bool keepsFirstImpression = accuracy == ScoutingReportAccuracy.LOW && scout.ScoutedPlayerBaseRating >= 1;
        double rating = keepsFirstImpression ? scout.ScoutedPlayerBaseRating : (prospect.GetDraftRating() ?? 0) * factor;
        return (rating.TruncateToInt(), factor);
    }
}
