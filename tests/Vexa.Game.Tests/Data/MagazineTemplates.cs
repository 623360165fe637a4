/*
 * Ties each subject of a magazine story to the tokens its text may hold, and builds from that
 * table the checks of the magazine data. File starts with the checks on issues, titles and postman
 * texts, then folds the table in, one text check for each subject. The static fields are
 * initialised from top to bottom, so the table and Title have to stay above File.
 */
using static Vexa.Game.Narrative.MagazineSample;

namespace Vexa.Game.Tests.Data;

/// <summary>What the magazine's stories may name, by what they are about.</summary>
internal static class MagazineTemplates
{
    /// <summary>
    /// The check reports counts up to and including this one: an issue with four allowed types
    /// fails, one with five passes.
    /// </summary>
    private const int StoriesOfIssue = 4;

    private static readonly TextPlace Title = new() { IsExpanded = false };
    private static readonly TextPlace Player = new("PLAYER") { HasGenderWords = true };
    private static readonly TextPlace PlayerOfTeam = new("PLAYER TEAM") { HasGenderWords = true };

    /// <summary>
    /// The keys do double duty: they pick the stories that an entry's tokens apply to, and they are
    /// the subjects an issue may allow.
    /// </summary>
    private static readonly Dictionary<ArticleType, TextPlace> Places = new()
    {
        [ArticleType.RecentGameScore] = PlayerOfTeam,
        [ArticleType.MvpRace] = PlayerOfTeam,
        [ArticleType.Draft] = new("UNIVERSITY PLAYER") { HasGenderWords = true },
        [ArticleType.MinorTeam] = new("COACH TEAM RECORD PLAYER"),
        [ArticleType.AllStar] = PlayerOfTeam,
        [ArticleType.Training] = Player,
        [ArticleType.Trade] = new("TEAM2 TEAM"),
        [ArticleType.BigWin] = new("TEAM2 SCORE TEAM"),
        [ArticleType.MvpInterview] = PlayerOfTeam,
        [ArticleType.FrontOfficeInterview] = new("ASSISTANT COACH TEAM") { HasGenderWords = true },
        [ArticleType.CupPrediction] = new("TEAM"),
        [ArticleType.TeamToWatch] = new("TEAM"),
        [ArticleType.StadiumChef] = new("CHEF PARK TEAM") { HasGenderWords = true },
        [ArticleType.RookieOfYearPrediction] = PlayerOfTeam,
    };

    /// <summary>
    /// Aggregate hands the file returned by one Texts call to the next, so a new entry in Places
    /// gets its check with no change here.
    /// </summary>
    public static DataFile File { get; } = Places.Aggregate(
        DataFile.Of<MagazineData>()
            .Unique(data => data.ListIssuesData.Select(issue => issue.IssueNumber))
            .Unique(data => data.ListMagazineSamples.Select(story => story.Title))
            .Refers(data => data.ListIssuesData.SelectMany(issue => issue.ListAllowedTypes), _ => Places.Keys)
            .None(data => data.ListIssuesData.Where(issue => issue.ListAllowedTypes.Count <= StoriesOfIssue).Select(issue => $"Issue {issue.IssueNumber} has too few subjects."))
            .Texts(Title, data => data.ListMagazineSamples.Select(story => story.Title), data => data.ListIssuesData.SelectMany(issue => issue.ListTitles))
            .Texts(new(), data => data.ListPostmanTexts),
        (file, place) => file.Texts(place.Value, data => data.ListMagazineSamples.Where(story => story.Type == place.Key).Select(story => story.Text)));
}
