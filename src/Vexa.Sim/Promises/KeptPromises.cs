namespace Vexa.Sim.Promises;

/// <summary>
/// Does the game keep its word? Asks it what it would tell a coach, lets him act on it, and compares that with what comes. A rule that moves may
/// turn a true sentence into a false one: it shows here.
/// </summary>
public static class KeptPromises
{
    /// <summary>Those who answer for a part of the game, by the name that the command line knows.</summary>
    private static readonly (string Name, Func<PromiseBook, Task> Ask)[] Rooms =
    [
        ("options", OptionPromises.Ask),
        ("talent", TalentPromises.Ask),
        ("arena", ArenaPromises.Ask),
        ("match", MatchPromises.Ask),
        ("player", PlayerPromises.Ask),
        ("words", GoalPromises.Ask),
        ("online", OnlinePromises.Ask),
        ("trades", TradePromises.Ask),
        ("market", MarketPromises.Ask),
        ("staff", StaffPromises.Ask),
    ];

    /// <param name="names">Of the rooms that are asked; all without any.</param>
    public static async Task<int> Run(string[] names)
    {
        if (names.Except(Rooms.Select(room => room.Name)).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"Nobody answers for \"{unknown}\". There are {string.Join(", ", Rooms.Select(room => room.Name))}.");
            return 2;
        }

        bool isKept = true;
        foreach ((string name, Func<PromiseBook, Task> ask) in Rooms.Where(room => names.Length == 0 || names.Contains(room.Name)))
        {
            PromiseBook book = new();
            await ask(book);
            Console.WriteLine(name);
            book.Print();
            isKept &= book.IsKept;
        }

        return isKept ? 0 : 1;
    }
}
