namespace Vexa.Desktop.Screens.Trophies;

/// <summary>Says how a ring was won.</summary>
internal static class RingTexts
{
    public static string DescribeNumber(TrophyCabinet.WonRing ring) => TranslationService.Instance.GetString("rings_number", ring.Number);

    /// <summary>Nothing when nobody knows any more.</summary>
    public static string? DescribeTitle(TrophyCabinet.WonRing ring, int originYear) => ring.Title is { } title ? DescribeSeason(title, originYear) : null;

    /// <summary>The year, and the season that the club played.</summary>
    public static string DescribeSeason(TrophyCabinet.Winning title, int originYear)
    {
        int year = originYear + title.Year - 1;
        return title.Record is { } record ? TranslationService.Instance.GetString("rings_season", year, record.Wins, record.Loses) : $"{year}";
    }
}
