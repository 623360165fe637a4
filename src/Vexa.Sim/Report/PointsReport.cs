/*
 * Holds a year's points and prints each account as a total followed by its entries.
 */
namespace Vexa.Sim;

/// <summary>A year's points, by source and by purpose.</summary>
public sealed record PointsReport(Dictionary<string, int> Earned, Dictionary<string, int> Spent)
{
    public string Describe() => $"  earned {Describe(Earned)}\n  spent  {Describe(Spent)}";

    /// <summary>
    /// The largest entry comes first: a 5 and b 20 give "25: b 20 a 5", an empty account "0:".
    /// </summary>
    private static string Describe(Dictionary<string, int> account) => account.Values.Sum() + account
        .OrderByDescending(entry => entry.Value)
        .Aggregate(":", (text, entry) => $"{text} {entry.Key} {entry.Value}");
}
