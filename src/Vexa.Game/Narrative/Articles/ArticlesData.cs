/*
 * Holds the templates from which articles are put together, in one list for each part of each kind
 * of article. The draft articles draw a title and a text separately, so any title has to suit any
 * text of its group. Placeholders are filled in after the draw, which means that a template must
 * spell them just as the articles engine looks for them. Lists that aren't filled when the object
 * is created stay empty.
 */
namespace Vexa.Game.Narrative;

/// <summary>What the league's journalists have up their sleeves: titles and texts for each kind of article.</summary>
public sealed class ArticlesData
{
    public List<BasketArticleSample> ListArticleTitles { get; init; } = [];
    public List<BasketArticleSample> ListIntroductionsMessages { get; init; } = [];
    public List<GameCourseSample> ListCourseMessages { get; init; } = [];
    public List<BasketArticleSample> ListWinnerBestPlayerMessages { get; init; } = [];
    public List<BasketArticleSample> ListWinnerSecondPlayerMessages { get; init; } = [];
    public List<BasketArticleSample> ListLoserBestPlayerMessages { get; init; } = [];
    public List<string> ListHomecomingMessages { get; init; } = [];
    public List<string> ListReunionMessages { get; init; } = [];
    public List<BasketArticleSample> ListConclusionMessages { get; init; } = [];

    public List<PersonaArticleSample> ListAllStarTitles { get; init; } = [];
    public List<PersonaArticleSample> ListAllStarMessages { get; init; } = [];
    public List<PersonaArticleSample> ListCollegeAllStarTitles { get; init; } = [];
    public List<PersonaArticleSample> ListCollegeAllStarMessages { get; init; } = [];

    public List<PersonaArticleSample> ListPowerRankingsTitles { get; init; } = [];
    public List<PersonaArticleSample> ListPowerRankingsMessages { get; init; } = [];

    public List<PersonaArticleSample> ListPositionPlayersYearTitles { get; init; } = [];
    public List<PersonaArticleSample> ListPositionPlayersYearMessages { get; init; } = [];
    public List<PersonaArticleSample> ListDefendersYearTitles { get; init; } = [];
    public List<PersonaArticleSample> ListDefendersYearMessages { get; init; } = [];
    public List<PersonaArticleSample> ListStadiumAwardsTitles { get; init; } = [];
    public List<PersonaArticleSample> ListStadiumAwardsMessages { get; init; } = [];

    public List<PersonaArticleSample> ListDraftProjectionTitles { get; init; } = [];
    /// <summary>
    /// Each needs the word PLAYERS in capitals, where the numbered picks go. The search minds the
    /// case, and without the word the article would show no picks.
    /// </summary>
    public List<PersonaArticleSample> ListDraftProjectionMessages { get; init; } = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewTitles { get; init; } = [];
    /// <summary>
    /// One intro, one pick position, one interest and one conclusion are joined in this order by
    /// line breaks, so each has to read well after any of the part before it. Tokens are filled in
    /// only after joining.
    /// </summary>
    public List<PersonaArticleSample> ListDraftProspectInterviewIntros { get; init; } = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewPickPosition { get; init; } = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewInterest { get; init; } = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewConclusions { get; init; } = [];

    public List<string> ListDraftSummaryTitles { get; init; } = [];
    /// <summary>
    /// Becomes the start of both the coach's mail and the article. The picks are added below it by
    /// code, so it needs no placeholder for them.
    /// </summary>
    public List<string> ListDraftSummaryTexts { get; init; } = [];
    public List<string> ListCollegeDraftSummaryTitles { get; init; } = [];
    public List<string> ListCollegeDraftSummaryTexts { get; init; } = [];
    public List<string> ListPreDraftGameTitles { get; init; } = [];
    public List<string> ListPreDraftGameTexts { get; init; } = [];
    public List<string> ListSchoolReunionTitles { get; init; } = [];
    public List<string> ListSchoolReunionTexts { get; init; } = [];
}
