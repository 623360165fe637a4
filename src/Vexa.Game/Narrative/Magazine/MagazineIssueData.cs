namespace Vexa.Game.Narrative;

/// <summary>One of the magazine's issues of a season.</summary>
public sealed class MagazineIssueData
{
    public int IssueNumber { get; init; }
    public List<string> ListTitles { get; init; } = [];

    /// <summary>What it may write about. Some subjects don't exist in every season, so there are more than an issue holds.</summary>
    public List<MagazineSample.ArticleType> ListAllowedTypes { get; init; } = [];
}
