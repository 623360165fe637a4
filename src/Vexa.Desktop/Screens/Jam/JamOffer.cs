using Avalonia;

namespace Vexa.Desktop.Screens.Jam;

/// <summary>How an activity stands on the shelves.</summary>
/// <param name="Key">Of its texts, without their endings.</param>
/// <param name="Event">For the analytics.</param>
/// <param name="Corner">In the drawing of the room.</param>
internal sealed record JamOffer(JamActivity Activity, string Key, string Scene, string Event, Point Corner)
{
    /// <summary>In the order in which they are read.</summary>
    public static readonly IReadOnlyList<JamOffer> All =
    [
        new(JamActivity.RookieContract, "jam_force_rookie_contract", "jam.contract", "EVENT_JAM_ROOKIE", new Point(32, 119)),
        new(JamActivity.Injury, "jam_injury", "jam.peel", "EVENT_JAM_INJURY", new Point(312, 124)),
        new(JamActivity.StolenPayroll, "jam_steal_payroll", "jam.payroll", "EVENT_JAM_PAYROLL", new Point(592, 129)),
        new(JamActivity.EnergyDrink, "jam_energy", "jam.can", "EVENT_JAM_ENERGY", new Point(32, 381)),
        new(JamActivity.Merge, "jam_merge", "jam.merge", "EVENT_JAM_MERGE", new Point(312, 375)),
        new(JamActivity.Retirement, "jam_retire", "jam.chair", "EVENT_JAM_RETIRE", new Point(592, 369)),
        new(JamActivity.TimeTravel, "jam_time_travel", "jam.clock", "EVENT_JAM_TIME_TRAVEL", new Point(32, 638)),
        new(JamActivity.MakeAllStar, "jam_make_as", "jam.star", "EVENT_JAM_MAKE_AS", new Point(312, 641)),
        new(JamActivity.Healing, "jam_heal", "jam.aid", "EVENT_JAM_HEAL", new Point(592, 644)),
    ];
}
