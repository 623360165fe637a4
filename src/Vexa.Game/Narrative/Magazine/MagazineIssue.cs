using System.Globalization;
using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>A printed issue of the magazine, taken apart again: it is stored as one text.</summary>
/// <param name="Number">Of the season, from 1.</param>
/// <param name="Headline">On the cover.</param>
public sealed partial record MagazineIssue(int Number, string Headline, IReadOnlyList<MagazineIssue.Story> Stories)
{
    public const string Name = "QHR Mag";

    /// <summary>The story about whoever is on the cover: the first player linked in the issue. Without one it is the first story.</summary>
    public Story CoverStory => Stories.FirstOrDefault(story => story.PlayerId is not null) ?? Stories[0];

    /// <summary>The title of an issue as an article.</summary>
    public static string MakeTitle(int number, string headline) => string.Create(CultureInfo.InvariantCulture, $"{Name} #{number} - {headline}");

    /// <summary>Nothing when the article is no issue of the magazine.</summary>
    public static MagazineIssue? Of(NewsArticle article)
    {
        Match title = Title().Match(article.Title);
        MatchCollection heads = Head().Matches(article.Content);
        if (!title.Success || heads.Count == 0)
        {
            return null;
        }

        List<Story> stories = [.. heads.Select((head, index) =>
        {
            int end = index + 1 < heads.Count ? heads[index + 1].Index : article.Content.Length;
            string text = article.Content[(head.Index + head.Length)..end].Trim();
            return new Story(head.Groups["title"].Value, text, FindPlayer(text));
        })];
        return new MagazineIssue(int.Parse(title.Groups["number"].Value, CultureInfo.InvariantCulture), title.Groups["headline"].Value, stories);
    }

    /// <summary>The first player whom a text links.</summary>
    public static string? FindPlayer(string text) => PlayerLink().Match(text) is { Success: true } link ? link.Groups["id"].Value : null;

    [GeneratedRegex(@"^QHR Mag #(?<number>\d+) - (?<headline>.+)$")]
    private static partial Regex Title();

    /// <summary>A line in bold with an empty one before it.</summary>
    [GeneratedRegex(@"(?:^|\n\n)<b>(?<title>[^\n]+?)</b>\n")]
    private static partial Regex Head();

    [GeneratedRegex("<link=player/(?<id>[^>]+)>")]
    private static partial Regex PlayerLink();

    /// <param name="Title">Without emphasis.</param>
    /// <param name="Text">With emphasis and links.</param>
    /// <param name="PlayerId">Whom it is about, if it is about a player.</param>
    public sealed record Story(string Title, string Text, string? PlayerId);
}
