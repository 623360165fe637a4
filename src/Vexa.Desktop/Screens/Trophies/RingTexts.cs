namespace Vexa.Desktop.Screens.Trophies;

/// <summary>Says how a ring was won.</summary>
internal static class RingTexts
{
    public static string DescribeNumber(TrophyCabinet.WonRing ring) => TranslationService.Instance.GetString("rings_number", ring.Number);

    /// <summary>Nothing when nobody knows any more.</summary>
    public static string? DescribeTitle(TrophyCabinet.WonRing ring) => ring.Title is { } title ? DescribeSeason(title) : null;

    /// <summary>Which season it was, and how the club played.</summary>
    public static string DescribeSeason(TrophyCabinet.Winning title) => title.Record is { } record
        ? TranslationService.Instance.GetString("rings_season", Figures.Season(title.Year), record.Wins, record.Loses)
        : Figures.Season(title.Year);
}
