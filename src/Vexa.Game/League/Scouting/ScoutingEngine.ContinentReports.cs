/*
 * Turns the days a scout has spent on a prospect into a report with a number and a few phrases.
 * GenerateScoutingReport takes a rating and a factor from GetProspectRating, then passes the
 * factor to GenerateReportText, which bends each skill by it before it picks an adjective. The
 * report is added to the list in memory; saving is left to the caller.
 */
using System.Globalization;

namespace Vexa.Game.League;

/// <summary>What baseball's scouts write home.</summary>
public sealed partial class ScoutingEngine
{
    public void GenerateScoutingReport(Scout scout, BaseballPlayer prospect)
    {
        ScoutingReportAccuracy accuracy = scout.ScoutedPlayerDaysSpent switch
        {
            < 2 => ScoutingReportAccuracy.LOW,
            2 => ScoutingReportAccuracy.MEDIUM,
            _ => ScoutingReportAccuracy.HIGH,
        };
        (int rating, double factor) = GetProspectRating(scout, prospect, accuracy);
        // The cap holds for the number alone: a true 70 seen at 1.2 comes to 84 and is stored as
        // 80, while the text still works with 1.2.
        ScoutingReport report = new(scout.Id, prospect.Id) { AccuracyLevel = accuracy, Rating = Math.Min(MostReportedRating, rating) };
        report.ReportText = GenerateReportText(prospect, report, factor);
        GetListScoutingReports().Add(report);
    }

    /// <param name="prospect">The one reported on.</param>
    /// <param name="report">Holds the rating.</param>
    /// <param name="multiplier">What the scout sees in place of 1.</param>
    public string GenerateReportText(BaseballPlayer prospect, ScoutingReport report, double multiplier)
    {
        ScoutingMetadata words = ScoutingMetadata;
        (List<string> Phrases, int Rating)[] skills = prospect switch
        {
            BaseballBatter batter =>
            [
                (words.ListRatingContactReports, BaseballRatingHelper.GetHittingRating(batter)),
                (words.ListRatingPowerReports, BaseballRatingHelper.GetPowerRating(batter)),
                (words.ListRatingSpeedReports, BaseballRatingHelper.GetSpeedRating(batter)),
            ],
            BaseballPitcher pitcher =>
            [
                (words.ListRatingPitchingReports, BaseballRatingHelper.GetEraRating(pitcher)),
                (words.ListRatingCommandReports, BaseballRatingHelper.GetCommandRating(pitcher)),
                (words.ListRatingStrikeoutsReports, BaseballRatingHelper.GetStrikeoutsRating(pitcher)),
            ],
            _ => [],
        };
        // Defense comes last for batters and pitchers alike, and is the sole phrase for any other
        // kind of player. A skill of 36 seen at 1.25 counts as 45, so it is called great instead
        // of below average.
        IEnumerable<string> phrases = skills.Append((words.ListRatingDefenseReports, BaseballRatingHelper.GetDefenseRating(prospect)))
            .Select(skill => Format(skill.Item1, GetRatingQualifier(skill.Item2 * multiplier)));
        string text = $"{words.ListReportIntroductions.Sample()}{string.Join(", ", phrases)}. {Format(words.ListRatingReportLabel, report.Rating)}";
        return Career.Texts.ReplaceAlternativeTexts(Career.Texts.ReplaceGenderTexts(text, prospect), '|');
    }

    /// <summary>
    /// A bound belongs to the lower group: 20 is bad, 20.5 and 40 are below average.
    /// </summary>
    public string GetRatingQualifier(double ratingOver80) => (ratingOver80 switch
    {
        <= 20 => ScoutingMetadata.ListRatingBadAdjectives,
        <= 40 => ScoutingMetadata.ListRatingBelowAverageAdjectives,
        _ => ScoutingMetadata.ListRatingGreatAdjectives,
    }).Sample() ?? "";

    /// <summary>
    /// The value goes where the template says {0}. A template with a stray brace makes
    /// string.Format throw.
    /// </summary>
    private static string Format(List<string> templates, object value) =>
        string.Format(CultureInfo.InvariantCulture, templates.Sample() ?? "", value);
}
