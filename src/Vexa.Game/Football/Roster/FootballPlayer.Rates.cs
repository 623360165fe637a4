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
        CareerPassingMade == 0 ? 0 : GetRate(CareerPassingMade, CareerPassingAttempts) + PotentialBonus / 150.0 + TrainingBonus / 100.0;

    public double GetPassingYardsAverage() => CareerPassingMade == 0 ? 1 : GetRate(CareerPassingTotalYards, CareerPassingMade);

    /// <summary>Thrown by a quarterback, caught by a defender.</summary>
    public int GetPassingInterceptions() => CareerDefenseInterceptions == 0 ? CareerPassingInterceptions : CareerDefenseInterceptions;

    public double GetReceivingPercentage() =>
        CareerReceivingTargets == 0 ? 0 : GetRate(CareerReceivingReceptions, CareerReceivingTargets) + GetGrowth() / 100;

    public double GetReceivingAverageYards() => GetRate(CareerReceivingYards, CareerReceivingReceptions);

    public double GetRushingYardsAverage() =>
        CareerRushingAttempts == 0 ? 0 : GetRate(CareerRushingYards, CareerRushingAttempts) + GetGrowth() / PointsOfRunningYard;

    public double GetFieldGoalSuccessPercentage() =>
        CareerFgAttempts == 0 ? 0 : GetRate(CareerFgMade, CareerFgAttempts) + GetGrowth() / 100;

    public double GetFieldGoalYardsAverage() => GetRate(CareerFgYards, CareerFgMade);

    public double GetPuntYardsAverage() =>
        CareerPuntsYards == 0 ? 0 : GetRate(CareerPuntsYards, CareerPuntsMade) + PotentialBonus * 0.5 + TrainingBonus / PointsOfPuntedYard;

    public int GetOffensiveRatingForPlay(bool isRunningPlay) =>
        (isRunningPlay ? OffensiveLineRunningRating : OffensiveLinePassingRating) + (int)GetGrowth();

    public int GetDefensiveRatingForPlay(bool isRunningPlay) =>
        (isRunningPlay ? DefensiveLineRunningRating : DefensiveLinePassingRating) + (int)GetGrowth();

    public int GetOffensiveTotalRating() => OffensiveLineRunningRating / 2 + OffensiveLinePassingRating / 2 + (int)GetGrowth();

    public int GetDefensiveTotalRating() => DefensiveLineRunningRating / 2 + DefensiveLinePassingRating / 2 + (int)GetGrowth();

    public double GetSeasonPassingPercentage() => GetRate(SeasonPassingMade, SeasonPassingAttempts);

    public double GetSeasonPuntYardsAverage() => GetRate(SeasonPuntsYards, SeasonPuntsMade);

    /// <summary>What he usually does of something in a game.</summary>
    public double GetPerGame(int careerFigure) => GetRate(careerFigure, CareerGames);

    private static double GetRate(double part, double whole) => whole == 0 ? 0 : part / whole;
}
