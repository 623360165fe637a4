using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>The settings of the title as they are today. Each day has its own, whatever the clock was set to before.</summary>
internal static class LocalTitleData
{
    private const int PositionsCount = 5;
    private const int MostDeals = 5;

    /// <summary>A guest of the shop stays for an eighth of a year.</summary>
    private const int DaysOfGuest = 46;

    /// <summary>Counted from a Monday long ago.</summary>
    public static int Today => DateOnly.FromDateTime(GameWorld.Current.Clock.GetLocalNow().DateTime).DayNumber;

    public static int ThisWeek => Today / 7;

    public static int DealsToday => 1 + Today * 3 % MostDeals;

    public static DateTimeOffset GetStart(int week) => TimeUtils.GetStartOfDay(week * 7);

    public static Dictionary<string, string> Get(int dealsLeft)
    {
        Dictionary<string, string> values = new(GameAssets.Get<BackendContent>().TitleData)
        {
            [BackendAccount.TitleDataDailyPlayer] = Write(Today % PositionsCount),
        };
        List<MpEventPlayer> guests = [.. GameAssets.Get<MpEventPlayersCollections>().ListCollections.SelectMany(collection => collection.ListPlayers)];
        if (guests.Count > 0)
        {
            values[BackendAccount.TitleDataSeasonalPlayer] = guests[Today / DaysOfGuest % guests.Count].EventId;
        }

        List<MyPlayerItem> treasures = GameAssets.Get<MyPlayerMetadata>().MyPlayerItems.ListItems.FindAll(item => item.Rarity == MyPlayerItem.ItemRarity.Dravenic);
        if (treasures.Count > 0)
        {
            values[BackendAccount.TitleDataDailyDeal] = treasures[Today % treasures.Count].Id;
            values[BackendAccount.TitleDataDailyQuantity] = Write(dealsLeft);
        }

        return values;
    }

    private static string Write(int value) => value.ToString(CultureInfo.InvariantCulture);
}
