namespace Vexa.Game.Sports;

/// <summary>
/// Draws the rounds of a year: everybody meets everybody before he meets somebody again, and then at the other's place. After that the order is drawn
/// anew.
/// </summary>
/// <param name="teamIds">An even number, in any order.</param>
public sealed class FairSchedule(IEnumerable<string> teamIds)
{
    private readonly List<string> teams = [.. teamIds];
    private List<(string Home, string Visitor)> lastRound = [];
    private int round;

    public List<(string Home, string Visitor)> DrawRound()
    {
        int opponents = teams.Count - 1;
        if (round == 0)
        {
            DrawOrder();
        }

        lastRound = [.. ListPairs().Select((pair, place) =>
        {
            // Everybody moves up by one place from round to round, so that he is at home twice, then on the road twice.
            bool isAtHome = (place + round % opponents / 2) % 2 == 0;
            bool isReturnMatch = round >= opponents;
            return isAtHome != isReturnMatch ? pair : (pair.Second, pair.First);
        })];
        teams.Insert(1, teams[^1]);
        teams.RemoveAt(teams.Count - 1);
        round = (round + 1) % (2 * opponents);
        return lastRound;
    }

    private void DrawOrder()
    {
        do
        {
            teams.Shuffle();
        }
        while (teams.Count > 2 && ListPairs().Any(pair => lastRound.Contains(pair) || lastRound.Contains((pair.Second, pair.First))));
    }

    private IEnumerable<(string First, string Second)> ListPairs() => teams.Take(teams.Count / 2).Zip(Enumerable.Reverse(teams));
}
