namespace Vexa.Game.Narrative;

/// <summary>The league's magazine: what each of the season's issues may hold, and the stories to choose from.</summary>
public sealed class MagazineData
{
    public List<MagazineIssueData> ListIssuesData { get; init; } = [];
    public List<MagazineSample> ListMagazineSamples { get; init; } = [];

    /// <summary>What the inbox says about a new issue.</summary>
    public List<string> ListPostmanTexts { get; init; } = [];

    public MagazineIssueData? GetIssueDataByIssueNumber(int issue) => ListIssuesData.Find(data => data.IssueNumber == issue);
}
