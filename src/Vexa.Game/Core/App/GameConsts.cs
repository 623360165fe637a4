/*
 * Gives the rules their fixed numbers; as compile-time constants they are copied into the code
 * that uses them, so another assembly sees a changed value only once rebuilt.
 */
namespace Vexa.Game.Core;

/// <summary>Calendar days and career constants shared by every sport. Days are 0-based indexes of the season's calendar.</summary>
public static class GameConsts
{
    public const int EnergyRestBonus = 20;
    public const int MoraleWinBonus = 10;
    /// <summary>
    /// Carries its own minus sign: adding it lowers morale, subtracting it would raise it.
    /// </summary>
    public const int MoraleLossMalus = -7;
    public const int MoraleNotPlayingMalus = -1;
    public const int AllStarDay = 40;
    /// <summary>
    /// Ten days before AllStarDay, but a number of its own: moving one leaves the other behind.
    /// </summary>
    public const int AllStarPreviewDay = 30;
    /// <summary>
    /// The election days aren't declared in calendar order: sorted, they are 76, 78, 79, 80 and 81.
    /// </summary>
    public const int MvpElectionDay = 79;
    public const int PositionPlayersYearElectionDay = 78;
    public const int DefensivePlayersYearElectionDay = 76;
    public const int RookieElectionDay = 80;
    public const int CrownsElectionDay = 81;
    public const int TradePeriodEndDay = 45;
    public const int OffseasonMinDays = 32;
    public const int OffseasonFreeAgencyDay = 3;
    public const int GameStartPayrollBonus = 5;
    public const int PlayerRetirementMinAge = 33;
    public const int AgeToRetireForGood = 42;
    public const int AgeToRetireForGoodAi = 38;
    public const int AgeToRetireForGoodLegendary = 45;
    public const int HallOfFameRatingThreshold = 92;
    public const int HallOfFameVorpThreshold = 500;
    public const int OffseasonDayBeforeMaxBudget = 20;
    public const int LegendsContestCityDay = 22;
    public const int TrainingMaxLevel = 5;
    public const int ZuzovaDay = 13;
    public const int MaxFansPopularity = 10000;
}
