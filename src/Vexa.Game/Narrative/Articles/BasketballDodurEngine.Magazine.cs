using System.Globalization;
using System.Text;
using static Vexa.Game.Narrative.DodurMagazineSample;

namespace Vexa.Game.Narrative;

/// <summary>The magazine, four times a season: a few stories about whoever the season has made interesting.</summary>
public partial class BasketballDodurEngine
{
    private const int StoriesOfIssue = 4;
    private const int FurtherAttempts = 5;
    private const string StoryEnd = "\n\n";

    /// <summary>The texts of what was printed, oldest first.</summary>
    private List<string>? printedStories;

    private static DodurMagazineData MagazineData => GameAssets.Get<DodurMagazineData>();

    public override string? CreateArticleForMagazine(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, int issue)
    {
        if (MagazineData.GetIssueDataByIssueNumber(issue) is not { } data)
        {
            return null;
        }

        List<ArticleType> subjectsLeft = [.. data.ListAllowedTypes];
        StringBuilder stories = new();
        int count = 0;
        for (int attempt = 0; attempt < StoriesOfIssue + FurtherAttempts && count < StoriesOfIssue; attempt++)
        {
            subjectsLeft.Remove(AddSubArticle(season, subjectsLeft, ref count, stories));
        }

        if (count == 0)
        {
            return null;
        }

        ChroniclerEngine.GetInstance().ClearChronicles();
        PersonaCommentator reporter = personaEngine.GetRandomReporter();
        string title = string.Create(CultureInfo.InvariantCulture, $"QHR Mag #{issue} - {data.ListTitles.Sample()}");
        string id = RandomExtension.GenerateId();
        CreateDodurArticle("j" + reporter.id.ToString(CultureInfo.InvariantCulture), reporter.name, title, stories.ToString(), id, true);
        postmanEngine.SendGenericArticleMessage(title, MagazineData.ListPostmanTexts.Sample() ?? "", reporter.name, id);
        return id;
    }

    /// <summary>Tries one subject, a player's great game when none is left; answers which it was.</summary>
    private ArticleType AddSubArticle(Season season, List<ArticleType> listTypes, ref int articlesCount, StringBuilder sb)
    {
        ArticleType type = listTypes.Count == 0 ? ArticleType.RecentGameScore : listTypes.Sample();
        if (GetSubArticleForMagazine(season, type) is { } story)
        {
            // The whole issue is expanded again when it is published.
            sb.Append(story.AsName()).Append(StoryEnd);
            articlesCount++;
        }

        return type;
    }

    /// <summary>A finished story about such a subject; nothing when the season has none.</summary>
    private string? GetSubArticleForMagazine(Season season, ArticleType type)
    {
        if (DrawStory(type) is not { } sample || TransformMagazineArticle(season, $"{sample.Title.Bold()}\n{sample.Text}", type) is not { } text)
        {
            return null;
        }

        string story = DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(text, '|');
        GetPrintedStories().Add(story);
        return story;
    }

    private static string? TransformMagazineArticle(Season season, string text, ArticleType type) =>
        season is BasketballSeason basketballSeason ? new MagazineStory(basketballSeason, text).Tell(type) : text;

    /// <summary>One that wasn't printed yet, or else the one that was longest ago.</summary>
    private DodurMagazineSample? DrawStory(ArticleType type) => MagazineData.ListMagazineSamples
        .Where(sample => sample.Type == type)
        .GroupBy(sample => GetPrintedStories().FindLastIndex(story => story.Contains(sample.Title.Bold(), StringComparison.Ordinal)))
        .MinBy(group => group.Key)?.ToList().Sample();

    private List<string> GetPrintedStories() => printedStories ??=
    [
        .. DataContainer.Instance.GetPostmanEngine().GetListAllMessages()
            .Where(message => message.tag == BasePostmanEngine.LQMAG_TAG)
            .Select(message => GetArticleById(message.tagId)?.Content)
            .OfType<string>(),
    ];
}
