namespace Vexa.Game.Online;

/// <summary>The tokens and things of the saga. They belong to the player, whichever career he plays.</summary>
[SavedRecord]
public sealed class Wallet
{
    public Dictionary<string, long> MapCurrencyIdAndMoney { get; set; } = [];
    public Dictionary<string, int> MapItemIdAndCount { get; set; } = [];

    public long GetCurrencyAmount(string id) => MapCurrencyIdAndMoney.GetValueOrDefault(id);

    /// <summary>A negative amount spends.</summary>
    public void AddCurrency(string id, long bonus) => MapCurrencyIdAndMoney[id] = GetCurrencyAmount(id) + bonus;

    public int GetItemsCount(string id) => MapItemIdAndCount.GetValueOrDefault(id);

    public void AddItem(string id) => MapItemIdAndCount[id] = GetItemsCount(id) + 1;

    /// <summary>False when there was none.</summary>
    public bool RemoveItem(string id)
    {
        if (GetItemsCount(id) < 1)
        {
            return false;
        }

        MapItemIdAndCount[id]--;
        return true;
    }
}
