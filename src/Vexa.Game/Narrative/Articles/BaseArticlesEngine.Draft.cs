/*
 * Writes the articles around the draft, from projections and an interview with the best prospect
 * to the summaries of the picks. Each method draws templates from ArticlesData, fills them in and
 * hands title and text to Publish. Both summaries go through PublishDraft, which also mails the
 * coach. Names are escaped before they enter a text, and the order of replacements matters,
 * because some values put in are themselves tokens for a later step.
 */
namespace Vexa.Game.Narrative;

/// <summary>The articles around the draft.</summary>
public abstract partial class BaseArticlesEngine
{
    private const int ProjectedPicks = 10;
    /// <summary>
    /// The rating is multiplied by a random factor between these two. A prospect rated 80 can pass
    /// for 64 to 96 and one rated 70 for 56 to 84, so they may swap places.
    /// </summary>
    private const double LeastEsteem = 0.8;
    private const double MostEsteem = 1.2;

    public string? CreateArticleAboutDraftProjections(
        PersonaCommentator commentator,
        IReadOnlyList<SportsPlayer> listProspects,
        DraftClass draftClass,
        IReadOnlyList<SportsTeam> listSortedTeams)
    {
        string[] titles = Career.Strings.GetStringArray("draft_player_titles");
        // A title index outside the array leaves the name alone: with three titles, 2 gives the
        // last one, while -1 and 3 give none.
        string Describe(SportsPlayer player) => draftClass.GetPlayerTitleId(player.Id) is var title and >= 0 && title < titles.Length
            ? $"{player.Name} ({titles[title]})".EscapeTags()
            : player.Name.EscapeTags();

        // The teams must come in the order of their picks, since Zip pairs by position and stops
        // at the shorter list: eight teams make eight lines. The query is deferred and its order
        // random, so going through picks twice would give two different rankings.
        IEnumerable<string> picks = OrderByEsteem(listProspects)
            .Take(ProjectedPicks)
            .Zip(listSortedTeams, (player, team) => $"{Describe(player)} to {team.CityOrName().EscapeTags()}")
            .Select((pick, index) => Number(index, pick));
        string text = Draw(ArticlesData.ListDraftProjectionMessages).Replace("PLAYERS", ToLines(picks), StringComparison.Ordinal);
        return Publish(commentator, Draw(ArticlesData.ListDraftProjectionTitles), text, true);
    }

    /// <summary>Whoever is called the best of his year is the best.</summary>
    public string? CreateArticleForDraftFirstProspect(PersonaCommentator commentator, IReadOnlyList<SportsPlayer> listProspects)
    {
        // Null only when there are no prospects. The plain rating counts here, without the
        // guesswork of OrderByEsteem.
        if (listProspects.MaxBy(player => player.GetPlayerRating()) is not { } prospect)
        {
            return null;
        }

        (string university, string coach) = GetSchool(prospect);
        // The school goes in before the random words. Where GetSchool doesn't know a name, it
        // returns a token, which is still in the text when ReplaceProceduralNames makes names up.
        string text = string.Join(
                LineBreak,
                Draw(ArticlesData.ListDraftProspectInterviewIntros),
                Draw(ArticlesData.ListDraftProspectInterviewPickPosition),
                Draw(ArticlesData.ListDraftProspectInterviewInterest),
                Draw(ArticlesData.ListDraftProspectInterviewConclusions))
            .Replace(BaseProceduralTextEngine.UniversityToken, university, StringComparison.Ordinal)
            .Replace(CoachToken, coach, StringComparison.Ordinal);

        // The random words come before his name, whose token is part of theirs.
        string words = GameWorld.Current.Random.DrawApart(() => Career.Texts.ReplaceProceduralNames(Career.Texts.ReplaceGenderTexts(text, prospect)));
        return Publish(
            commentator,
            Draw(ArticlesData.ListDraftProspectInterviewTitles),
            words.PutName(BaseProceduralTextEngine.NameToken, prospect.Name.EscapeTags()),
            true);
    }

    /// <summary>The text is finished.</summary>
    public string? CreateArticleAboutDraftRankings(PersonaCommentator commentator, string title, string article) =>
        Publish(commentator, title, article.AsName(), false);

    /// <summary>
    /// The list must be in the order of the picks, as the numbers come from the position. A null
    /// player means that the team passed, and its line keeps its number.
    /// </summary>
    public string? CreateArticleForDraftSummary(IReadOnlyList<(SportsTeam Team, SportsPlayer? Player)> mapTeamAndPlayers) =>
        PublishDraft(
            ArticlesData.ListDraftSummaryTitles,
            ArticlesData.ListDraftSummaryTexts,
            mapTeamAndPlayers.Select((pick, index) => Number(index, pick.Player is null
                ? pick.Team.NameAtStart().EscapeTags() + " passed"
                : $"{Career.Texts.MakePlayerLink(pick.Player, true)} to {pick.Team.NameInSentence().EscapeTags()}")));

    public string? CreateCollegeArticleForDraftSummary(IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> mapTeamAndPlayers, string? coachTeamId) =>
        PublishDraft(
            ArticlesData.ListCollegeDraftSummaryTitles,
            ArticlesData.ListCollegeDraftSummaryTexts,
            mapTeamAndPlayers.Select((pick, index) =>
            {
                string line = Number(index, $"{Career.Texts.MakePlayerLink(pick.Player, false)} from {pick.Team.NameInSentence().EscapeTags()}");
                // The coach's own players stand out in bold; without a coach's team no line
                // matches.
                return pick.Team.Id == coachTeamId ? line.Bold() : line;
            }));

    /// <summary>Where the prospect plays and for whom, as text that may be put in. What isn't known is made up.</summary>
    private protected virtual (string University, string Coach) GetSchool(SportsPlayer prospect)
    {
        UniversityEngine engine = UniversityEngine.GetInstance();
        UniversityData? university = engine.GetUniversityById(prospect.UniversityId);
        // The two are settled apart: the university's name needs only its metadata, while the
        // coach's comes from the university's own data. If that is null, the whole chain after the
        // question mark is skipped and the random name token steps in.
        return (
            engine.UniversityMetadatas.GetMetadataById(prospect.UniversityId) is { } metadata
                ? engine.GetUniversityName(metadata, university).EscapeTags().AsName()
                : BaseProceduralTextEngine.UniversityToken,
            university?.CoachName.EscapeTags().AsName() ?? BaseProceduralTextEngine.RandomNameToken);
    }

    /// <summary>Journalists only guess how good a prospect is.</summary>
    private static IEnumerable<SportsPlayer> OrderByEsteem(IEnumerable<SportsPlayer> prospects) =>
        prospects.OrderByDescending(player => player.GetPlayerRating() * RandomExtension.NextDouble(LeastEsteem, MostEsteem));

    /// <summary>The coach's mail and the article begin with the same words.</summary>
    private string PublishDraft(IReadOnlyList<string> titles, IReadOnlyList<string> texts, IEnumerable<string> picks)
    {
        PersonaCommentator reporter = Career.Feed.GetRandomReporter();
        string title = Draw(titles);
        string introduction = Career.Texts.ReplaceAllProceduralText(Draw(texts), '|').AsName();
        // The id is made before either is sent, so that the mail can carry the id of the article
        // published after it. Title and introduction are likewise drawn once and shared; the picks
        // go only into the article.
        string id = RandomExtension.GenerateId();
        Career.Inbox.SendDraftSummaryMessage(reporter.Name, title, introduction, id);
        return Publish(reporter, title, introduction + ParagraphSeparator + ToLines(picks), true, id);
    }
}
