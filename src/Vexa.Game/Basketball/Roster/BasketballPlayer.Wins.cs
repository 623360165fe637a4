namespace Vexa.Game.Basketball;

/// <summary>Box plus-minus and the wins above replacement (WAR) that a player brought or will bring.</summary>
public partial class BasketballPlayer
{
    private const int FullSeasonGames = 82;
    private const double AverageSeasonBpm = 476.66312999999985;
    private const double AverageBpmPerGame = AverageSeasonBpm / FullSeasonGames;

    /// <summary>What a replacement player reaches of the average box plus-minus.</summary>
    private const double ReplacementShare = 0.8;

    private const double ReplacementSeasonBpm = 381.328;
    private const double GamesPerWin = 40;
    private const int SeasonsForAProjection = 3;

    public static double GetAverageSeasonBpm() => AverageSeasonBpm;

    /// <summary>Guards take the first weight, big men the second, small forwards the middle.</summary>
    public static double GetPositionCoeffForWar(double pgCoeff, double cCoeff, int position) => position switch
    {
        <= POSITION_SG => pgCoeff,
        POSITION_SF => (cCoeff - pgCoeff) * 0.5 + pgCoeff,
        _ => cCoeff,
    };

    public double GetPositionCoeffForWar(double pgCoeff, double cCoeff) => GetPositionCoeffForWar(pgCoeff, cCoeff, Position);

    public double GetTotalSeasonBpm() =>
        0.86 * GetSeasonPointsMade()
        + 0.389 * Season3FieldGoalsMade
        + GetPositionCoeffForWar(0.58, 1.034) * SeasonAssists
        - 0.964 * SeasonTurnovers
        + GetPositionCoeffForWar(0.613, 0.281) * SeasonOffensiveRebounds
        + GetPositionCoeffForWar(0.116, 0.281) * SeasonDefensiveRebounds
        + GetPositionCoeffForWar(1.008, 1.369) * SeasonSteals
        + GetPositionCoeffForWar(1.327, 1.025) * SeasonBlocks
        - GetPositionCoeffForWar(0.56, 0.78) * SeasonFieldGoalsAttempts
        - 0.367 * SeasonFouls
        - GetPositionCoeffForWar(0.246, 0.343) * SeasonFreeThrowsAttempts;

    /// <summary>What the season's figures come to over that many games.</summary>
    public double GetSeasonWar(int seasonGames)
    {
        double aboveReplacement = GetTotalSeasonBpm() / FullSeasonGames - ReplacementShare * AverageBpmPerGame;
        return seasonGames / GamesPerWin + aboveReplacement * seasonGames / 100;
    }

    public void SaveSeasonWar() =>
        ListSeasonWars.Add((GetTotalSeasonBpm() - ReplacementSeasonBpm) / 100 + FullSeasonGames / GamesPerWin);

    /// <summary>The WAR expected of the running season; 0 before three seasons are known.</summary>
    public override double GetProjectedWar() =>
        ListSeasonWars.Count < SeasonsForAProjection ? 0 : WeighWars(ListSeasonWars[^3], ListSeasonWars[^2], ListSeasonWars[^1], age);

    /// <summary>The first three values count, oldest first.</summary>
    public double GetWeightedWarFromWars(List<double> listYearlyWars, int age) =>
        listYearlyWars.Count < SeasonsForAProjection ? 0 : WeighWars(listYearlyWars[0], listYearlyWars[1], listYearlyWars[2], age);

    /// <summary>What he brought at a past age, or is expected to bring at a later one.</summary>
    public double GetWarForAge(int age)
    {
        double projected = GetProjectedWar();
        if (projected == 0 || age == this.age)
        {
            return projected;
        }

        if (age < this.age)
        {
            int index = age + ListSeasonWars.Count - this.age;
            return index < 0 ? 0 : ListSeasonWars[index];
        }

        double oldest = ListSeasonWars[^2];
        double middle = ListSeasonWars[^1];
        double newest = projected;
        for (int year = this.age + 1; year <= age; year++)
        {
            (oldest, middle, newest) = (middle, newest, WeighWars(oldest, middle, newest, year));
        }

        return newest;
    }

    /// <summary>His place in the yearly ranking of the world's best.</summary>
    public double GetBestPlayerWorldScore() =>
        ListSeasonWars.Count < 2 ? 0 : 0.45 * GetProjectedWar() + 0.35 * ListSeasonWars[^1] + 0.2 * ListSeasonWars[^2];

    private static double WeighWars(double oldest, double middle, double newest, int age) =>
        (30 - age) * 0.1 + 0.8 * (0.1 * oldest + 0.3 * middle + 0.6 * newest);
}
