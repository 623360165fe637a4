namespace Vexa.Game.Core;

/// <summary>How far a new coach has come in the sequence of offers that the hub shows on fixed days of the season.</summary>
[SavedRecord]
public class ShoppingPlayerProfile
{
    [SavedRecord]
    public enum FanhoodStep
    {
        TP_WELCOME = 0,
        FAN_CLUB_OFFER = 1,
        MP_OFFER = 2,
        STARTER_PACK = 3,
        DONE = 4,
    }

    public const int DayTrainingPointsWelcome = 3;
    public const int DayFanClub = 10;
    public const int DayMpMode = 45;
    public const int DayStarterPack = 75;

    public FanhoodStep NextStep;

    // Part of the stored form only.
    public bool HasUsedDoubleTrainingOffer;
}
