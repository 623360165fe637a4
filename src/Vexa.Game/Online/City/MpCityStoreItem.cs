namespace Vexa.Game.Online;

/// <summary>A pack of the city shop as the studio sells it now.</summary>
[SavedRecord]
public sealed class MpCityStoreItem
{
    public int Id;
    public int PriceHard;
    public int TrainingPointsBonus;
    public int SoftCurrencyBonus;
}
