namespace Vexa.Game.Basketball;

/// <summary>Box plus-minus and the wins above replacement (WAR) that a player brought or will bring.</summary>
public partial class BasketballPlayer
{
    private const int FullSeasonGames = 82;
    private const double AverageSeasonBpm = 476.66312999999985;
    private const double AverageBpmPerGame = AverageSeasonBpm / FullSeasonGames;

    /// <summary>What a replacement player reaches of the average box plus-minus.</summary>
    private const double ReplacementShare = 0.8;

    private const double GamesPerWin = 40;
    private const int SeasonsForAProjection = 3;

    /// <summary>Nearly everybody is worth so much who scores ten points a game.</summary>
    private const double WarOfGoodSeason = 1.5;

    private const double PointsPerDefense = 0.0044;
    private const double PointsPerBlock = 0.11;
    private const double PointsPerBallWon = 0.03;

    public static double GetAverageSeasonBpm() => AverageSeasonBpm;

    /// <summary>Guards take the first weight, big men the second, small forwards the middle.</summary>
    public static double GetPositionCoeffForWar(double pgCoeff, double cCoeff, int position) => position switch
    {
        <= PositionShootingGuard => pgCoeff,
        PositionSmallForward => (cCoeff - pgCoeff) * 0.5 + pgCoeff,
        _ => cCoeff,
    };

    public double GetPositionCoeffForWar(double pgCoeff, double cCoeff) => GetPositionCoeffForWar(pgCoeff, cCoeff, Position);

    /// <summary>Without the playoffs, which not everybody reaches.</summary>
    public double GetTotalSeasonBpm()
    {
        BasketPlayerHistory line = GetRegularSeason();
        return 0.86 * line.GetPoints()
            + 0.389 * line.Season3FieldGoalsMade
            + GetPositionCoeffForWar(0.58, 1.034) * line.SeasonAssists
            - 0.964 * line.SeasonTurnovers
            + GetPositionCoeffForWar(0.613, 0.281) * line.SeasonOffensiveRebounds
            + GetPositionCoeffForWar(0.116, 0.281) * line.SeasonDefensiveRebounds
            + GetPositionCoeffForWar(1.008, 1.369) * line.SeasonSteals
            + GetPositionCoeffForWar(1.327, 1.025) * line.SeasonBlocks
            - GetPositionCoeffForWar(0.56, 0.78) * line.SeasonFieldGoalsAttempts
            - 0.367 * SeasonFouls
            - GetPositionCoeffForWar(0.246, 0.343) * line.SeasonFreeThrowsAttempts;
    }

    /// <summary>What he has brought in the games that he has played in the regular season.</summary>
    public double GetSeasonWar()
    {
        int games = GetRegularSeason().SeasonGames;
        double aboveReplacement = GetTotalSeasonBpm() - ReplacementShare * games * AverageBpmPerGame;
        return games / GamesPerWin + aboveReplacement / 100;
    }

    /// <summary>The same as a full season would have brought it: past seasons are compared, and short ones have half as many games.</summary>
    public double GetFullSeasonWar() => BasketballDataContainer.Instance.GetSeason() is { } season
        ? GetSeasonWar() * FullSeasonGames / season.GamesInSeason
        : GetSeasonWar();

    public void SaveSeasonWar() => ListSeasonWars.Add(GetFullSeasonWar());

    /// <summary>He has just had a good season, or was once rookie of the year.</summary>
    public override bool WouldBeMissed() => ListSeasonWars is [.., >= WarOfGoodSeason] || ListTitles.Contains(TitleRookieYear);

    /// <summary>The WAR expected of the running season; 0 before three seasons are known.</summary>
    public override double GetProjectedWar() =>
        ListSeasonWars.Count < SeasonsForAProjection ? 0 : WeighWars(ListSeasonWars[^3], ListSeasonWars[^2], ListSeasonWars[^1], Age);

    /// <summary>The first three values count, oldest first.</summary>
    public double GetWeightedWarFromWars(List<double> listYearlyWars, int age) =>
        listYearlyWars.Count < SeasonsForAProjection ? 0 : WeighWars(listYearlyWars[0], listYearlyWars[1], listYearlyWars[2], age);

    /// <summary>What he brought at a past age, or is expected to bring at a later one.</summary>
    public double GetWarForAge(int age)
    {
        double projected = GetProjectedWar();
        if (projected == 0 || age == Age)
        {
            return projected;
        }

        if (age < Age)
        {
            int index = age + ListSeasonWars.Count - Age;
            return index < 0 ? 0 : ListSeasonWars[index];
        }

        double oldest = ListSeasonWars[^2];
        double middle = ListSeasonWars[^1];
        double newest = projected;
        for (int year = Age + 1; year <= age; year++)
        {
            (oldest, middle, newest) = (middle, newest, WeighWars(oldest, middle, newest, year));
        }

        return newest;
    }

    /// <summary>
    /// What he is worth to his team in points, with the ball and in defense. It tells better than the ratings which team will win: those praise scorers
    /// and passers, but not those who rarely miss.
    /// </summary>
    public double GetPointsOfPossession()
    {
        // Who hits threes often takes them often.
        double threes = Base3FieldGoalPercentage;
        return 2 * BaseFieldGoalPercentage * (1 - threes) + 3 * Base3FieldGoalPercentage * threes
            + PointsPerDefense * DefenseRating
            + PointsPerBlock * BaseBlocksPerGame
            + PointsPerBallWon * (BaseStealsPerGame + BaseOffenseReboundsPerGame + BaseDefenseReboundsPerGame);
    }

    /// <summary>His place in the ranking of the world's best, which follows the running season.</summary>
    public double GetBestPlayerWorldScore() =>
        ListSeasonWars.Count < 2 ? 0 : 0.45 * GetExpectedSeasonWar() + 0.35 * ListSeasonWars[^1] + 0.2 * ListSeasonWars[^2];

    /// <summary>What he has brought so far, and for the games that he hasn't played what was expected of him: nobody is worse for an injury.</summary>
    private double GetExpectedSeasonWar()
    {
        int games = BasketballDataContainer.Instance.GetSeason()?.GamesInSeason ?? FullSeasonGames;
        return GetFullSeasonWar() + (1 - (double)GetRegularSeason().SeasonGames / games) * GetProjectedWar();
    }

    private static double WeighWars(double oldest, double middle, double newest, int age) =>
        (30 - age) * 0.1 + 0.1 * oldest + 0.3 * middle + 0.6 * newest;
}
