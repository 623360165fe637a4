namespace Vexa.Sim.Promises;

/// <summary>What the career as one player promises.</summary>
internal static class PlayerPromises
{
    public static async Task Ask(PromiseBook book)
    {
        await PlayersLine.Ask(book);
        await PlayersOffice.Ask(book);
    }
}
