namespace Vexa.Game.Sports;

/// <summary>Draws the rounds of a year: everybody meets somebody else than in the last one, and is at home about as often as the others.</summary>
public sealed class FairSchedule(IEnumerable<string> teamIds)
{
    /// <summary>In the smallest leagues the same two have to meet again.</summary>
    private const int MostDraws = 50;

    private readonly List<string> teams = [.. teamIds];
    private readonly Dictionary<string, int> homeGames = [];
    private List<string[]> lastRound = [];

    public List<(string Home, string Visitor)> DrawRound()
    {
        List<string[]> round = DrawPairs();
        for (int draws = 1; draws < MostDraws && round.Exists(HasJustMet); draws++)
        {
            round = DrawPairs();
        }

        lastRound = round;
        return round.ConvertAll(pair =>
        {
            string home = pair.MinBy(homeGames.GetValueOrDefault)!;
            homeGames[home] = homeGames.GetValueOrDefault(home) + 1;
            return (home, pair[0] == home ? pair[1] : pair[0]);
        });
    }

    private List<string[]> DrawPairs()
    {
        teams.Shuffle();
        return [.. teams.Chunk(2).Where(pair => pair.Length == 2)];
    }

    private bool HasJustMet(string[] pair) => lastRound.Exists(former => former.Contains(pair[0]) && former.Contains(pair[1]));
}
