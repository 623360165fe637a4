namespace Vexa.Game.Online;

/// <summary>What a city club owns after a game, a training, a purchase or a piece of building work.</summary>
public sealed class MpCityGamePlayedResponse : MpApiResponse
{
    /// <summary>League games that are left today.</summary>
    public int Energy;

    public int SoftCurrency;
    public int HardCurrency;
    public int TrainingPoints;
    public int TowerModeCurrentLevel;
}
