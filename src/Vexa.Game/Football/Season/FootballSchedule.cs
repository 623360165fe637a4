namespace Vexa.Game.Football;

/// <summary>Draws the weeks of a year: everybody meets somebody else than last week, and is at home about as often as the others.</summary>
public sealed class FootballSchedule(IEnumerable<string> teamIds)
{
    /// <summary>In the smallest leagues the same two have to meet again.</summary>
    private const int MostDraws = 50;

    private readonly List<string> teams = [.. teamIds];
    private readonly Dictionary<string, int> homeGames = [];
    private List<string[]> lastWeek = [];

    public List<(string Home, string Visitor)> DrawWeek()
    {
        List<string[]> week = DrawPairs();
        for (int draws = 1; draws < MostDraws && week.Exists(HasMetLastWeek); draws++)
        {
            week = DrawPairs();
        }

        lastWeek = week;
        return week.ConvertAll(pair =>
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

    private bool HasMetLastWeek(string[] pair) => lastWeek.Exists(former => former.Contains(pair[0]) && former.Contains(pair[1]));
}
