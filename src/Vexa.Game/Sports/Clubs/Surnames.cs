namespace Vexa.Game.Sports;

/// <summary>Names for new players, so that no team and no draft class has to tell two of one surname apart.</summary>
public static class Surnames
{
    private const int Tries = 30;

    /// <summary>Those that none of the players bears.</summary>
    public static List<string> ListFree(IEnumerable<string> names, IEnumerable<SportsPlayer> players)
    {
        HashSet<string> taken = [.. players.Select(player => player.Name)];
        return [.. names.Where(name => !taken.Contains(name))];
    }

    /// <summary>A name that no teammate bears, as long as there are enough.</summary>
    public static string Draw(List<string> names, IReadOnlyList<SportsPlayer> teammates)
    {
        string name = names.Sample() ?? "";
        for (int i = 0; i < Tries && teammates.Any(player => player.Name == name); i++)
        {
            name = names.Sample() ?? "";
        }

        return name;
    }
}
