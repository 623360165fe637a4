/*
 * Holds the texts that articles are made of, one list per part of an article, and does nothing
 * with them itself. A list that isn't set is empty rather than null. The init setters let a list
 * be replaced only while the object is being built, but its contents can still be changed
 * afterwards by whoever holds it.
 */
namespace Vexa.Game.Narrative;

/// <summary>What the league's journalists have up their sleeves: titles and texts for each kind of article.</summary>
public sealed class DodurData
{
    /// <summary>
    /// Order matters in a list of this type where GameRecapTexts picks from it: samples for low
    /// scores come first and those for high scores last.
    /// </summary>
    public List<BasketArticleSample> ListArticleTitles { get; init; } = [];
    public List<BasketArticleSample> ListIntroductionsMessages { get; init; } = [];
    /// <summary>
    /// Each entry ties its texts to one GameCourse. An entry that leaves Course unset counts as
    /// Overtime, the enum's first value.
    /// </summary>
    public List<GameCourseSample> ListCourseMessages { get; init; } = [];
    public List<BasketArticleSample> ListWinnerBestPlayerMessages { get; init; } = [];
    public List<BasketArticleSample> ListWinnerSecondPlayerMessages { get; init; } = [];
    public List<BasketArticleSample> ListLoserBestPlayerMessages { get; init; } = [];
    public List<BasketArticleSample> ListConclusionMessages { get; init; } = [];

    public List<PersonaDodurSample> listAllStarTitles { get; init; } = [];
    public List<PersonaDodurSample> listAllStarMessages { get; init; } = [];
    public List<PersonaDodurSample> ListCollegeAllStarTitles { get; init; } = [];
    public List<PersonaDodurSample> ListCollegeAllStarMessages { get; init; } = [];

    public List<PersonaDodurSample> listPowerRankingsTitles { get; init; } = [];
    public List<PersonaDodurSample> listPowerRankingsMessages { get; init; } = [];

    public List<PersonaDodurSample> listPositionPlayersYearTitles { get; init; } = [];
    public List<PersonaDodurSample> listPositionPlayersYearMessages { get; init; } = [];
    public List<PersonaDodurSample> ListDefendersYearTitles { get; init; } = [];
    public List<PersonaDodurSample> ListDefendersYearMessages { get; init; } = [];
    public List<PersonaDodurSample> listStadiumAwardsTitles { get; init; } = [];
    public List<PersonaDodurSample> listStadiumAwardsMessages { get; init; } = [];

    public List<PersonaDodurSample> ListDraftProjectionTitles { get; init; } = [];
    public List<PersonaDodurSample> ListDraftProjectionMessages { get; init; } = [];
    public List<PersonaDodurSample> ListDraftProspectInterviewTitles { get; init; } = [];
    public List<PersonaDodurSample> ListDraftProspectInterviewIntros { get; init; } = [];
    public List<PersonaDodurSample> ListDraftProspectInterviewPickPosition { get; init; } = [];
    public List<PersonaDodurSample> ListDraftProspectInterviewInterest { get; init; } = [];
    public List<PersonaDodurSample> ListDraftProspectInterviewConclusions { get; init; } = [];

    /// <summary>
    /// From here on the entries are bare strings, with no tag or course that could limit when a
    /// text suits.
    /// </summary>
    public List<string> ListDraftSummaryTitles { get; init; } = [];
    public List<string> ListDraftSummaryTexts { get; init; } = [];
    public List<string> ListCollegeDraftSummaryTitles { get; init; } = [];
    public List<string> ListCollegeDraftSummaryTexts { get; init; } = [];
    public List<string> ListPreDraftGameTitles { get; init; } = [];
    public List<string> ListPreDraftGameTexts { get; init; } = [];
    public List<string> ListSchoolReunionTitles { get; init; } = [];
    public List<string> ListSchoolReunionTexts { get; init; } = [];
}
