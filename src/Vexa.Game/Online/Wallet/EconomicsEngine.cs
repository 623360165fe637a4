namespace Vexa.Game.Online;

/// <summary>Keeps the player's wallet, and sells what goes into it.</summary>
public sealed class EconomicsEngine : IPlayerKeeper
{
    public const string PrefsWallet = "PREFS_WALLET";
    public const string SagaTokens = "ST";

    private Wallet? currentWallet;

    public static string[] Keys => [PrefsWallet];

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    public static InventoryItemDefinitions Items => GameAssets.Get<InventoryItemDefinitions>();

    public static EconomicsEngine GetInstance() => GameWorld.Current.PlayerSingle<EconomicsEngine>();

    public Wallet GetWallet() => currentWallet ??= DataSaver.Load<Wallet>(PrefsWallet, false) ?? new Wallet();

    public long GetCurrencyAmount(string id) => GetWallet().GetCurrencyAmount(id);

    public int GetItemsCount(string id) => GetWallet().GetItemsCount(id);

    /// <summary>Saved by whoever pays: together with the mark of what it was paid for.</summary>
    public void AddCurrency(string id, long bonus) => GetWallet().AddCurrency(id, bonus);

    /// <inheritdoc cref="AddCurrency"/>
    public void AddItemToWallet(string id) => GetWallet().AddItem(id);

    public void SaveWallet() => DataSaver.Save(PrefsWallet, GetWallet(), false);

    /// <summary>False, and nothing changes, when it isn't sold for this currency, costs too much, or is owned and can't be owned twice.</summary>
    public bool PurchaseItem(string itemDefinitionId, string currencyId)
    {
        if (GetItemById(itemDefinitionId) is not { } item
            || item.GetPriceByCurrency(currencyId) is not (>= 0 and var price)
            || GetCurrencyAmount(currencyId) < price
            || (!item.IsStackable && GetItemsCount(item.Id) > 0))
        {
            return false;
        }

        AddCurrency(currencyId, -price);
        if (item.IsStorable)
        {
            AddItemToWallet(item.Id);
        }

        SaveWallet();
        return true;
    }

    /// <summary>False when he owns none.</summary>
    public bool UseItem(string id)
    {
        if (!GetWallet().RemoveItem(id))
        {
            return false;
        }

        SaveWallet();
        return true;
    }

    public static List<InventoryItemDefinition> GetShopItemsForTag(string tag) => Items.GetItemsByTag(tag).FindAll(item => item.CanBeSold);

    public static InventoryItemDefinition? GetItemById(string itemId) => Items.GetItemById(itemId);
}
