namespace Vexa.Game.Football;

/// <summary>What his figures come to. A rate of nothing is 0.</summary>
public partial class FootballPlayer
{
    /// <summary>So many points of a rating are a yard of a runner's, and of a punter's.</summary>
    private const double PointsOfRunningYard = 14;

    private const double PointsOfPuntedYard = 3.4;

    /// <summary>What potential and training have made of him, in points of his rating. Age takes it back.</summary>
    public double GetGrowth() => PotentialBonus / 2.0 + TrainingBonus;

    public double GetPassingPercentage() =>
        careerPassingMade == 0 ? 0 : GetRate(careerPassingMade, careerPassingAttempts) + PotentialBonus / 150.0 + TrainingBonus / 100.0;

    public double GetPassingYardsAverage() => careerPassingMade == 0 ? 1 : GetRate(careerPassingTotalYards, careerPassingMade);

    /// <summary>Thrown by a quarterback, caught by a defender.</summary>
    public int GetPassingInterceptions() => careerDefenseInterceptions == 0 ? careerPassingInterceptions : careerDefenseInterceptions;

    public double GetReceivingPercentage() =>
        careerReceivingTargets == 0 ? 0 : GetRate(careerReceivingReceptions, careerReceivingTargets) + GetGrowth() / 100;

    public double GetReceivingAverageYards() => GetRate(careerReceivingYards, careerReceivingReceptions);

    public double GetRushingYardsAverage() =>
        careerRushingAttempts == 0 ? 0 : GetRate(careerRushingYards, careerRushingAttempts) + GetGrowth() / PointsOfRunningYard;

    public double GetFieldGoalSuccessPercentage() =>
        careerFgAttempts == 0 ? 0 : GetRate(careerFgMade, careerFgAttempts) + GetGrowth() / 100;

    public double GetFieldGoalYardsAverage() => GetRate(careerFgYards, careerFgMade);

    public double GetPuntYardsAverage() =>
        careerPuntsYards == 0 ? 0 : GetRate(careerPuntsYards, careerPuntsMade) + PotentialBonus * 0.5 + TrainingBonus / PointsOfPuntedYard;

    public int GetOffensiveRatingForPlay(bool isRunningPlay) =>
        (isRunningPlay ? offensiveLineRunningRating : offensiveLinePassingRating) + (int)GetGrowth();

    public int GetDefensiveRatingForPlay(bool isRunningPlay) =>
        (isRunningPlay ? defensiveLineRunningRating : defensiveLinePassingRating) + (int)GetGrowth();

    public int GetOffensiveTotalRating() => offensiveLineRunningRating / 2 + offensiveLinePassingRating / 2 + (int)GetGrowth();

    public int GetDefensiveTotalRating() => defensiveLineRunningRating / 2 + defensiveLinePassingRating / 2 + (int)GetGrowth();

    public double GetSeasonPassingPercentage() => GetRate(seasonPassingMade, seasonPassingAttempts);

    public double GetSeasonPuntYardsAverage() => GetRate(seasonPuntsYards, seasonPuntsMade);

    /// <summary>What he usually does of something in a game.</summary>
    public double GetPerGame(int careerFigure) => GetRate(careerFigure, careerGames);

    private static double GetRate(double part, double whole) => whole == 0 ? 0 : part / whole;
}
