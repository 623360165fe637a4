namespace Vexa.Game.Online;

/// <summary>Ratings of the online modes: what a match moves, and which league a rating belongs to.</summary>
public static class OnlineElo
{
    public const int First = 1000;

    /// <summary>The first is the lowest.</summary>
    public const int DivisionsCount = 3;

    /// <summary>Whoever has just begun to play.</summary>
    internal const int LowestDuellist = 850;

    /// <summary>Against somebody who plays in hard mode a team is worth so much more strength; so it may be weaker.</summary>
    internal const int WorthOfHardMode = 14;

    /// <summary>With this rating all players are as good as anybody can be.</summary>
    internal const int OfBestTeam = 2700;

    private const double MostPointsAMatch = 32;

    /// <summary>A coach this far ahead wins ten matches of eleven.</summary>
    private const double TenToOne = 400;

    private const int WidthOfLeague = 200;

    /// <summary>Where the second to the fifth league begin.</summary>
    private static readonly int[] Leagues = [1100, 1300, 1500, 1700];

    /// <summary>
    /// How strong the players of a team with this rating are, each rating from 1 to 99. Clubs of known players begin above the middle of the ladder,
    /// those of drawn ones below it.
    /// </summary>
    private static readonly (int Elo, int Strength)[] Strengths = [(500, 22), (800, 42), (1200, 66), (1800, 82), (2400, 94), (OfBestTeam, 99)];

    /// <summary>The same for ratings in an account that isn't <see cref="RankedGames.IsRatedAsToday" />.</summary>
    private static readonly (int Elo, int Strength)[] FormerStrengths = [(500, 22), (800, 40), (1200, 58), (1800, 75), (2400, 92), (OfBestTeam, 99)];

    /// <summary>The same for a single player and his duels.</summary>
    private static readonly (int Elo, int Strength)[] Duellists =
        [(LowestDuellist, 1), (1000, 5), (1130, 10), (1300, 20), (1420, 30), (1525, 40), (1670, 60), (1795, 80), (1885, 99), (1930, 110)];

    /// <summary>The points that a match brings; below 0 for a defeat.</summary>
    public static int GetGain(int own, int other, bool hasWon)
    {
        double expected = 1 / (1 + Math.Pow(10, (other - own) / TenToOne));
        int gain = (int)Math.Round(MostPointsAMatch * ((hasWon ? 1 : 0) - expected));
        return hasWon ? Math.Max(1, gain) : Math.Min(-1, gain);
    }

    /// <summary>0 is the first league, 4 the last.</summary>
    public static int GetLeague(int elo) => Leagues.Count(start => elo >= start);

    /// <summary>1 is a league's best division.</summary>
    public static int GetDivision(int elo)
    {
        int passed = (elo - GetStartOfLeague(GetLeague(elo))) * DivisionsCount / WidthOfLeague;
        return DivisionsCount - Math.Clamp(passed, 0, DivisionsCount - 1);
    }

    /// <summary>The rating with which a league begins.</summary>
    public static int GetStartOfLeague(int league) => league == 0 ? Leagues[0] - WidthOfLeague : Leagues[league - 1];

    /// <summary>Where the next league begins; nothing in the last one.</summary>
    public static int? GetNextLeagueStart(int elo) => GetLeague(elo) is var league && league < Leagues.Length ? Leagues[league] : null;

    /// <summary>Where the next division of the same league begins; nothing in the best one.</summary>
    public static int? GetNextDivisionStart(int elo) => GetDivision(elo) is var division && division > 1
        ? GetStartOfLeague(GetLeague(elo)) + (int)Math.Ceiling(WidthOfLeague * (DivisionsCount - division + 1) / (double)DivisionsCount)
        : null;

    internal static double GetStrength(int elo) => Interpolate(Strengths, elo, point => (point.Elo, point.Strength));

    internal static int OfStrength(double strength) => (int)Interpolate(Strengths, strength, point => (point.Strength, point.Elo));

    /// <summary>The rating of today for a team that was rated when other strengths belonged to it.</summary>
    internal static int Renew(int formerElo) => OfStrength(Interpolate(FormerStrengths, formerElo, point => (point.Elo, point.Strength)));

    internal static double GetStrengthOfDuellist(int elo) => Interpolate(Duellists, elo, point => (point.Elo, point.Strength));

    private static double Interpolate((int Elo, int Strength)[] points, double x, Func<(int Elo, int Strength), (int X, int Y)> axes)
    {
        int next = 1;
        while (next < points.Length - 1 && axes(points[next]).X <= x)
        {
            next++;
        }

        var ((x0, y0), (x1, y1)) = (axes(points[next - 1]), axes(points[next]));
        return Math.Clamp(y0 + (x - x0) * (y1 - y0) / (x1 - x0), axes(points[0]).Y, axes(points[^1]).Y);
    }
}
