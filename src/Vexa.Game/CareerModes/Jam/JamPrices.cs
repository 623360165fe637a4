/*
 * Holds what each back-room activity costs in training points and looks the price up by activity.
 * Each price is required, so an object initializer that leaves one out doesn't compile.
 */
namespace Vexa.Game.CareerModes;

/// <summary>What the back room takes, in training points.</summary>
public sealed record JamPrices
{
    public required int ForcedRookieContractTp { get; init; }

    public required int InjurePlayerTp { get; init; }

    public required int StealPayrollTp { get; init; }

    public required int EnergyTp { get; init; }

    public required int MergeTp { get; init; }

    public required int ForceRetireTp { get; init; }

    public required int TimeTravelTp { get; init; }

    public required int MakeAllStarTp { get; init; }

    public required int HealPlayerTp { get; init; }

    /// <summary>
    /// Maps an activity to its own price, so Healing gives HealPlayerTp. An activity without an arm
    /// here throws instead of costing nothing, so a new one needs both a property and an arm.
    /// </summary>
    public int this[JamActivity activity] => activity switch
    {
        JamActivity.RookieContract => ForcedRookieContractTp,
        JamActivity.Injury => InjurePlayerTp,
        JamActivity.StolenPayroll => StealPayrollTp,
        JamActivity.EnergyDrink => EnergyTp,
        JamActivity.Merge => MergeTp,
        JamActivity.Retirement => ForceRetireTp,
        JamActivity.TimeTravel => TimeTravelTp,
        JamActivity.MakeAllStar => MakeAllStarTp,
        JamActivity.Healing => HealPlayerTp,
        _ => throw new ArgumentOutOfRangeException(nameof(activity)),
    };
}
