namespace Vexa.Desktop.Screens.Roster;

internal static class FreeAgentOrder
{
    /// <summary>Free agents have no lineup. The best ones ask for most, and what a rookie is worth stays his secret.</summary>
    public static IEnumerable<BasketballPlayer> OrderByPrice(this IEnumerable<BasketballPlayer> players) => players.OrderByDescending(player => player.GetAskedPrice());
}
