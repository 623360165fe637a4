namespace Vexa.Game.LifeSim;

/// <summary>Somebody well known who may spend a season at an arena.</summary>
public sealed class StadiumGuest : Npc
{
    public StadiumGuestBonusType BonusType;
    public float BonusValue;

    /// <summary>Who it is, and what the arena has of it.</summary>
    public string DescribeStay() => Bio.Replace("BONUS", $"{Math.Round(BonusValue * 100)}%", StringComparison.Ordinal);

    public enum StadiumGuestBonusType
    {
        ATTENDANCE = 0,
        ATTENDANCE_PERCENTAGE = 1,
        FOOD_OVERALL_BONUS = 2,
        FOOD_FANS_BONUS = 3,
        FOOD_FAMILY_BONUS = 4,
        FOOD_TOURISTS_BONUS = 5,
        SHOPPING_OVERALL_BONUS = 6,
        EVENT_BONUS = 7,
    }
}
