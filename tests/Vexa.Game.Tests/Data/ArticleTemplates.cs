/*
 * Holds the rules for the texts of the articles: which names each list may use, which lists must
 * cover every case and which texts may not repeat. The places at the top describe what a kind of
 * text may contain, and File strings them together with the lists they apply to. DataCheckTests
 * takes File for its "ArticlesData" entry and runs it against the data. The small methods at the
 * end turn the different sample types into plain texts.
 */
namespace Vexa.Game.Tests.Data;

/// <summary>What the texts of each kind of article may name.</summary>
internal static class ArticleTemplates
{
    /// <summary>
    /// Shared by the headlines. All but those of the power rankings use it as it is, without names;
    /// the power rankings add CITY.
    /// </summary>
    private static readonly TextPlace Title = new() { IsExpanded = false };

    /// <summary>
    /// A base without names: every part of the recap copies it and adds the names its own list may
    /// use, so a name allowed in one paragraph isn't allowed in the next by itself.
    /// </summary>
    private static readonly TextPlace Recap = new() { AreChoicesFirst = true };

    private static readonly TextPlace AllStars = new("WEST EAST WCAPTAIN ECAPTAIN COACH1 COACH2 SCORE SIDE WINNER");
    private static readonly TextPlace BestOfYear = new("WINNERS");
    /// <summary>
    /// NAME stands apart from the other names as a late one, and the four lists of the interview
    /// share this place, its title excepted.
    /// </summary>
    private static readonly TextPlace Interview = new("UNIVERSITY COACH") { LateNames = "NAME", HasGenderWords = true };

    /// <summary>
    /// Must stay below the places above, since static fields are set in the order they are written
    /// and this chain reads them. None takes whatever is wrong, so an empty result passes. The
    /// first rule wants a sample without tags in each recap list, for a game where no tag fits. The
    /// second wants a text for each GameCourse. Unique looks at all recap lists together, so one
    /// sentence may not serve as both introduction and conclusion.
    /// </summary>
    public static DataFile File { get; } = DataFile.Of<ArticlesData>()
        .None(data => GetRecapLists(data).Where(samples => !samples.Exists(sample => sample.ListTags.Count == 0)).Select(_ => "A part of the recap has nothing for an ordinary game."))
        .None(data => Enum.GetNames<GameCourse>().Except(data.ListCourseMessages.Select(sample => sample.Course.ToString())))
        .Unique(data => GetRecapLists(data).SelectMany(GetTexts))
        .Texts(Recap with { Names = "WCITY WNAME LCITY LNAME PLAYER1" }, data => GetTexts(data.ListArticleTitles))
        .Texts(Recap with { Names = "WCITY WNAME LCITY LNAME SCORE" }, data => GetTexts(data.ListIntroductionsMessages))
        .Texts(Recap with { Names = "WCITY WNAME LCITY LNAME LEAD RESULT QUARTER OVERTIMES STANDING RUN" }, data => data.ListCourseMessages.SelectMany(sample => sample.ListTexts))
        .Texts(Recap with { Names = "WCITY WNAME LCITY LNAME PLAYER1 STAT11 STAT12", HasGenderWords = true }, data => GetTexts(data.ListWinnerBestPlayerMessages))
        .Texts(Recap with { Names = "PLAYER2 STAT21" }, data => GetTexts(data.ListWinnerSecondPlayerMessages))
        .Texts(Recap with { Names = "LCITY LNAME PLAYER3 STAT31 STAT32" }, data => GetTexts(data.ListLoserBestPlayerMessages))
        .Texts(Recap with { Names = "HERO FORMERCITY AVERAGE", HasGenderWords = true }, data => data.ListHomecomingMessages)
        .Texts(Recap with { Names = "HERO FORMERCITY", HasGenderWords = true }, data => data.ListReunionMessages)
        .Texts(Recap with { Names = "WCITY WNAME LCITY LNAME WRECORD" }, data => GetTexts(data.ListConclusionMessages))
        .Texts(AllStars, data => GetMessages(data.ListAllStarMessages), data => GetMessages(data.ListCollegeAllStarMessages))
        .Texts(Title with { Names = "CITY" }, data => GetMessages(data.ListPowerRankingsTitles))
        .Texts(new("TEAM"), data => GetMessages(data.ListPowerRankingsMessages))
        .Texts(BestOfYear, data => GetMessages(data.ListPositionPlayersYearMessages), data => GetMessages(data.ListDefendersYearMessages))
        .Texts(new("ATTENDANCE SHOPPING FAMILY TOURIST JERSEY MUSEUM FOOD"), data => GetMessages(data.ListStadiumAwardsMessages))
        .Texts(new("PLAYERS"), data => GetMessages(data.ListDraftProjectionMessages))
        .Texts(
            Interview,
            data => GetMessages(data.ListDraftProspectInterviewIntros),
            data => GetMessages(data.ListDraftProspectInterviewPickPosition),
            data => GetMessages(data.ListDraftProspectInterviewInterest),
            data => GetMessages(data.ListDraftProspectInterviewConclusions))
        .Texts(new(), data => data.ListDraftSummaryTexts, data => data.ListCollegeDraftSummaryTexts)
        .Texts(new("WCAPTAIN WUNIVERSITY LCAPTAIN LUNIVERSITY SCORE") { HasGenderWords = true }, data => data.ListPreDraftGameTexts)
        .Texts(new("PLAYER SCHOOL POINTS COACH TEAM") { HasGenderWords = true }, data => data.ListSchoolReunionTexts)
        .Texts(
            Title,
            data => GetMessages(data.ListAllStarTitles),
            data => GetMessages(data.ListCollegeAllStarTitles),
            data => GetMessages(data.ListPositionPlayersYearTitles),
            data => GetMessages(data.ListDefendersYearTitles),
            data => GetMessages(data.ListStadiumAwardsTitles),
            data => GetMessages(data.ListDraftProjectionTitles),
            data => GetMessages(data.ListDraftProspectInterviewTitles),
            data => data.ListDraftSummaryTitles,
            data => data.ListCollegeDraftSummaryTitles,
            data => data.ListPreDraftGameTitles,
            data => data.ListSchoolReunionTitles);

    private static IEnumerable<string> GetMessages(List<PersonaArticleSample> samples) => samples.Select(sample => sample.Message);

    /// <summary>
    /// One sample can hold several texts, so they are flattened and each is checked by itself.
    /// </summary>
    private static IEnumerable<string> GetTexts(List<BasketArticleSample> samples) => samples.SelectMany(sample => sample.GetTexts());

    /// <summary>
    /// The lists that need an ordinary sample and share no sentence. The course messages are left
    /// out, as they are chosen by GameCourse and have their own rule. A new list of recap samples
    /// has to be added here to come under both rules.
    /// </summary>
    private static List<BasketArticleSample>[] GetRecapLists(ArticlesData data) =>
    [
        data.ListArticleTitles, data.ListIntroductionsMessages, data.ListWinnerBestPlayerMessages,
        data.ListWinnerSecondPlayerMessages, data.ListLoserBestPlayerMessages, data.ListConclusionMessages,
    ];
}
