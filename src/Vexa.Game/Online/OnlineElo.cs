namespace Vexa.Game.Online;

/// <summary>Ratings of the online modes: what a match moves, and which league a rating belongs to.</summary>
public static class OnlineElo
{
    public const int First = 1000;

    /// <summary>The first is the lowest.</summary>
    public const int DivisionsCount = 3;

    private const double MostPointsAMatch = 32;

    /// <summary>A coach this far ahead wins ten matches of eleven.</summary>
    private const double TenToOne = 400;

    private const int WidthOfLeague = 200;

    /// <summary>Where the second to the fifth league begin.</summary>
    private static readonly int[] Leagues = [1100, 1300, 1500, 1700];

    /// <summary>How strong the players of a team with this rating are, each rating from 1 to 99.</summary>
    private static readonly (int Elo, int Strength)[] Strengths = [(500, 22), (800, 40), (1200, 58), (1800, 75), (2400, 92)];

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

    internal static double GetStrength(int elo) => Interpolate(elo, point => (point.Elo, point.Strength));

    internal static int OfStrength(double strength) => (int)Interpolate(strength, point => (point.Strength, point.Elo));

    private static double Interpolate(double x, Func<(int Elo, int Strength), (int X, int Y)> axes)
    {
        int next = 1;
        while (next < Strengths.Length - 1 && axes(Strengths[next]).X <= x)
        {
            next++;
        }

        var ((x0, y0), (x1, y1)) = (axes(Strengths[next - 1]), axes(Strengths[next]));
        return Math.Clamp(y0 + (x - x0) * (y1 - y0) / (x1 - x0), axes(Strengths[0]).Y, axes(Strengths[^1]).Y);
    }
}
