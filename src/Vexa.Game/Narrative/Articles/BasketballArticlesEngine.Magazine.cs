using System.Globalization;
using static Vexa.Game.Narrative.MagazineSample;

namespace Vexa.Game.Narrative;

/// <summary>The magazine, four times a season: a few stories about whoever the season has made interesting.</summary>
public partial class BasketballArticlesEngine
{
    private const int StoriesOfIssue = 4;
    private const int FurtherAttempts = 5;

    private static MagazineData MagazineData => GameAssets.Get<MagazineData>();

    public override string? CreateArticleForMagazine(Season season, int issue)
    {
        if (MagazineData.GetIssueDataByIssueNumber(issue) is not { } data)
        {
            return null;
        }

        List<ArticleType> subjectsLeft = [.. data.ListAllowedTypes];
        List<string> stories = [];
        for (int attempt = 0; attempt < StoriesOfIssue + FurtherAttempts && stories.Count < StoriesOfIssue; attempt++)
        {
            AddSubArticle(season, subjectsLeft, stories);
        }

        if (stories.Count == 0)
        {
            return null;
        }

        PutNewFaceFirst(stories);
        ChroniclerEngine.GetInstance().ClearChronicles();
        return PublishIssue(data, stories);
    }

    /// <summary>Tries one subject, which is used up whether it has a story or not. When none is left, it is once more a star's great game.</summary>
    private void AddSubArticle(Season season, List<ArticleType> subjectsLeft, List<string> stories)
    {
        ArticleType type = subjectsLeft.Count == 0 ? ArticleType.RecentGameScore : subjectsLeft.Sample();
        subjectsLeft.Remove(type);
        if (GetSubArticleForMagazine(season, type) is { } story)
        {
            stories.Add(story);
        }
    }

    /// <summary>A finished story about such a subject; nothing when the season has none.</summary>
    private string? GetSubArticleForMagazine(Season season, ArticleType type)
    {
        if (DrawStory(type) is not { } sample || TransformMagazineArticle(season, sample.Title.Bold() + LineBreak + sample.Text, type) is not { } text)
        {
            return null;
        }

        return Career.Texts.ReplaceAllProceduralText(text, '|');
    }

    private static string? TransformMagazineArticle(Season season, string text, ArticleType type) =>
        season is BasketballSeason basketballSeason ? new MagazineStory(basketballSeason, text).Tell(type) : text;

    /// <summary>The first player of an issue is on its cover: if possible, somebody who hasn't been on one this season.</summary>
    private static void PutNewFaceFirst(List<string> stories)
    {
        HashSet<string?> known = [.. Career.Inbox.GetListAllMessages()
            .Where(message => message.Tag == BasePostmanEngine.MagazineTag)
            .Select(message => Career.Articles.GetArticleById(message.TagId))
            .OfType<NewsArticle>()
            .Select(article => MagazineIssue.Of(article)?.CoverStory.PlayerId)];
        if (stories.Find(story => MagazineIssue.FindPlayer(story) is { } player && !known.Contains(player)) is { } cover)
        {
            stories.Remove(cover);
            stories.Insert(0, cover);
        }
    }

    private string PublishIssue(MagazineIssueData data, List<string> stories)
    {
        PersonaCommentator reporter = Career.Feed.GetRandomReporter();
        string issueTitle = MagazineIssue.MakeTitle(data.IssueNumber, Draw(data.ListTitles));
        string authorId = "j" + reporter.Id.ToString(CultureInfo.InvariantCulture);
        string id = RandomExtension.GenerateId();

        // Publishing expands the text once more, which must not change it.
        CreateArticle(authorId, reporter.Name, issueTitle, string.Join(ParagraphSeparator, stories).AsName(), id, true);
        Career.Inbox.SendGenericArticleMessage(issueTitle, Draw(MagazineData.ListPostmanTexts), reporter.Name, id);
        return id;
    }

    private static MagazineSample? DrawStory(ArticleType type)
    {
        List<MagazineSample> samples = MagazineData.ListMagazineSamples.FindAll(sample => sample.Type == type);
        return samples.Count == 0 ? null : ToldTexts.GetInstance().Draw(samples, sample => sample.Title);
    }
}
