namespace Vexa.Sim.Promises;

/// <summary>
/// Does the game keep its word? Asks it what it would tell a coach, lets him act on it, and compares that with what comes. A rule that moves may
/// turn a true sentence into a false one: it shows here.
/// </summary>
public static class KeptPromises
{
    private static readonly Rooms<PromiseBook> Rooms = new(
        ("options", OptionPromises.Ask),
        ("talent", TalentPromises.Ask),
        ("arena", ArenaPromises.Ask),
        ("match", MatchPromises.Ask),
        ("player", PlayerPromises.Ask),
        ("card", CardPromises.Ask),
        ("words", GoalPromises.Ask),
        ("online", OnlinePromises.Ask),
        ("trades", TradePromises.Ask),
        ("market", MarketPromises.Ask),
        ("staff", StaffPromises.Ask));

    /// <param name="names">Of the rooms that are asked; all without any.</param>
    public static Task<int> Run(string[] names) => Rooms.Ask(names);
}
