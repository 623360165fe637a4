namespace Vexa.Game.Narrative;

/// <summary>A story of the magazine, without the names of those whom it is about.</summary>
public sealed class MagazineSample
{
    public enum ArticleType
    {
        RecentGameScore = 0,
        RecentPitcherGameScore = 1,
        MvpRace = 2,
        Draft = 3,
        MinorTeam = 4,
        AllStar = 5,
        InternationalScout = 6,
        Training = 7,
        Trade = 8,
        BigWin = 9,
        MvpInterview = 10,
        FrontOfficeInterview = 11,
        CupPrediction = 12,
        TeamToWatch = 13,
        StadiumChef = 14,
        RookieOfYearPrediction = 15,
        PlayersWedding = 16,
    }

    /// <summary>Names nobody: a story that was printed this season is known by it.</summary>
    public string Title { get; init; } = "";

    public ArticleType Type { get; init; }
    public string Text { get; init; } = "";
}
