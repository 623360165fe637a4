using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>What the backend keeps for the player and for the whole title.</summary>
public sealed partial class BackendAccount
{
    public const string ItemClassTraining = "training";
    public const string ItemClassFranchisePoints = "franchise_points";
    public const string ItemClassPlayer = "player";
    public const string ItemClassBlacktop = "blacktop";
    public const string ItemClassBattlePassSolo = "battlepass_solo";

    public const string TitleDataDailyPlayer = "daily_player_position";
    public const string TitleDataSeasonalPlayer = "iap_seasonal_event_player_id";
    public const string TitleDataDailyChallengesCount = "daily_challenges_count";
    public const string TitleDataMpTowerRewards = "mp_tower_rewards";
    public const string TitleDataMpFranchiseElo = "mp_franchise_hydra_elo";
    public const string TitleDataDailyDeal = "my_player_daily_deal";
    public const string TitleDataDailyQuantity = "my_player_daily_quantity";

    private const int MostNews = 10;

    private static readonly IReadOnlyDictionary<string, string> NoData = new Dictionary<string, string>();

    private IReadOnlyDictionary<string, string>? titleData;
    private IReadOnlyList<CatalogItem>? listCatalogItems;

    public event Action? EventInventoryLoaded;

    public IReadOnlyDictionary<string, string> UserData { get; private set; } = NoData;

    /// <summary>What only the backend writes.</summary>
    public IReadOnlyDictionary<string, string> UserReadOnlyData { get; private set; } = NoData;

    /// <summary>Nothing before it was loaded.</summary>
    public IReadOnlyList<ItemInstance>? LastInventory { get; private set; }

    /// <summary>Reads both kinds of the account's data again. What can't be read stays as it was, and the answer is false.</summary>
    public async Task<bool> GetUserData()
    {
        if (!IsLoggedIn)
        {
            return false;
        }

        IReadOnlyDictionary<string, string>? own = await Ask(Backend.GetUserData);
        IReadOnlyDictionary<string, string>? readOnly = await Ask(Backend.GetUserReadOnlyData);
        UserData = own ?? UserData;
        UserReadOnlyData = readOnly ?? UserReadOnlyData;
        return own is not null && readOnly is not null;
    }

    public async Task<bool> LoadTitleData()
    {
        if (!IsLoggedIn || await Ask(Backend.GetTitleData) is not { } loaded)
        {
            return false;
        }

        titleData = loaded;
        return true;
    }

    public string? GetTitleDataValue(string key) => titleData?.GetValueOrDefault(key);

    /// <summary>0 for a key without a whole number.</summary>
    public int GetTitleDataValueAsInt(string key) => int.TryParse(GetTitleDataValue(key), CultureInfo.InvariantCulture, out int value) ? value : 0;

    /// <summary>The catalog is asked for once.</summary>
    public async Task<IReadOnlyList<CatalogItem>?> LoadItemDefinitions() => listCatalogItems ??= await Ask(Backend.GetCatalogItems);

    public CatalogItem? GetItemById(string id) => listCatalogItems?.FirstOrDefault(item => item.ItemId == id);

    public async Task<IReadOnlyList<ItemInstance>?> LoadPlayerItems()
    {
        if (!IsLoggedIn || await Ask(Backend.GetUserInventory) is not { } loaded)
        {
            return null;
        }

        List<string> taken = DataContainer.Instance.GetGlobalPlayerProfile().TakenGifts;
        LastInventory = [.. loaded.Where(item => !taken.Contains(item.ItemInstanceId))];
        EventInventoryLoaded?.Invoke();
        return LastInventory;
    }

    /// <summary>Uses up one unit of an item for a <see cref="ServerRequest"/>. Nothing when there was no answer.</summary>
    public Task<bool?> ConsumeItem(string itemInstanceId, string requestId) => Mark(async () =>
    {
        await Backend.ConsumeItem(itemInstanceId, requestId);
        return true;
    });

    /// <summary>Takes one unit of the day's limited offer for a <see cref="ServerRequest"/>; false when none is left. Nothing when there was no answer.</summary>
    public Task<bool?> TakeDailyDeal(string requestId) => Mark(async () =>
        await Backend.ExecuteCloudScript("onBuyMyPlayerDailyDeal", requestId) is { } answer && JsonConverter.FromJson<MpApiResponse>(answer) is { Success: true });

    public async Task<bool> ExecuteCloudScript(string function, string? parameter = null) => IsLoggedIn && await Try(() => Backend.ExecuteCloudScript(function, parameter));

    /// <summary>The function's own answer; nothing when it failed or has none.</summary>
    public async Task<string?> ExecuteCloudScriptWithResult(string function, string? parameter = null) =>
        IsLoggedIn ? await Ask(() => Backend.ExecuteCloudScript(function, parameter)) : null;

    /// <summary>The latest first; nothing when they can't be had.</summary>
    public async Task<IReadOnlyList<TitleNewsItem>?> LoadNews() => IsLoggedIn ? await Ask(() => Backend.GetTitleNews(MostNews)) : null;

    private async Task<bool?> Mark(Func<Task<bool>> request)
    {
        if (!IsLoggedIn)
        {
            return null;
        }

        try
        {
            return await request();
        }
        catch (BackendException exception)
        {
            LogRefusal(exception);
            return exception.IsLost ? null : false;
        }
    }
}
