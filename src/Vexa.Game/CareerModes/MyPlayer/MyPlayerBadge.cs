namespace Vexa.Game.CareerModes;

/// <summary>Something for the franchise player to be proud of.</summary>
public sealed class MyPlayerBadge
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";

    /// <summary>X stands for the threshold.</summary>
    public string Description { get; init; } = "";

    /// <summary>The sign on it.</summary>
    public string Icon { get; init; } = "";

    public DifficultyRate Difficulty { get; init; }
    public UnlockCondition Condition { get; init; }
    public int UnlockConditionValue { get; init; }

    public enum DifficultyRate
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
    }

    /// <summary>What is compared with a threshold; sponsors ask for the same things.</summary>
    public enum UnlockCondition
    {
        PointsScoredInGame = 0,
        ReboundsInGame = 1,
        AssistsInGame = 2,
        StealsInGame = 3,
        BlocksInGame = 4,
        SeasonGames = 5,
        Train = 6,
        SeasonTotalPoints = 7,
        SeasonTotalRebounds = 8,
        SeasonTotalAssists = 9,
        CareerGames = 10,
        CareerTotalPoints = 11,
        CareerTotalRebounds = 12,
        CareerTotalAssists = 13,
        AverageRating = 14,
        LegendsContest = 15,
        Rings = 16,
        Mvp = 17,
        PlayerOfWeek = 18,
        PlayerOfMonth = 19,
        PlayerOfYear = 20,
        BestDefender = 21,
        ScoringTitle = 22,
        OwnedItemsCount = 23,
        BuyEpicItem = 24,
        BuyDravenicItem = 25,
        TotalFriendsCount = 26,
        SponsorFriendsCount = 27,
        CustomFriendsCount = 28,
    }

    public string GetCompleteDescription() => FillIn(Description, Condition, UnlockConditionValue);

    /// <summary>What has to be reached. Totals are meant for full seasons; a short one has half as many games.</summary>
    internal static int GetThreshold(UnlockCondition condition, int value) => condition switch
    {
        UnlockCondition.SeasonGames or UnlockCondition.SeasonTotalPoints or UnlockCondition.SeasonTotalRebounds or UnlockCondition.SeasonTotalAssists
            or UnlockCondition.CareerGames or UnlockCondition.CareerTotalPoints or UnlockCondition.CareerTotalRebounds or UnlockCondition.CareerTotalAssists
            => Career.Season?.ScaleToSeason(value) ?? value,
        _ => value,
    };

    internal static string FillIn(string text, UnlockCondition condition, int value) =>
        text.Replace("X", GetThreshold(condition, value).ToString("N0", System.Globalization.CultureInfo.CurrentCulture), StringComparison.Ordinal);
}
