namespace Vexa.Game.CareerModes;

/// <summary>What a jam coach can buy in the back room, in the order of its shelves.</summary>
public enum JamActivity
{
    /// <summary>A player signs for one year and no money.</summary>
    RookieContract,

    /// <summary>Somebody in the league gets hurt.</summary>
    Injury,

    /// <summary>A rich club loses some of its budget to the coach's.</summary>
    StolenPayroll,

    EnergyDrink,

    /// <summary>Two players become one.</summary>
    Merge,

    Retirement,

    TimeTravel,

    /// <summary>A player becomes an all-star.</summary>
    MakeAllStar,

    Healing,
}
