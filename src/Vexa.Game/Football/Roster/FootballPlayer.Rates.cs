namespace Vexa.Game.Football;

/// <summary>What his figures come to. A rate of nothing is 0.</summary>
public partial class FootballPlayer
{
    public double GetPassingPercentage() =>
        careerPassingMade == 0 ? 0 : GetRate(careerPassingMade, careerPassingAttempts) + PotentialBonus / 150.0 + TrainingBonus / 100.0;

    public double GetPassingYardsAverage() => careerPassingMade == 0 ? 1 : GetRate(careerPassingTotalYards, careerPassingMade);

    /// <summary>Thrown by a quarterback, caught by a defender.</summary>
    public int GetPassingInterceptions() => careerDefenseInterceptions == 0 ? careerPassingInterceptions : careerDefenseInterceptions;

    public double GetReceivingPercentage() =>
        careerReceivingTargets == 0 ? 0 : GetRate(careerReceivingReceptions, careerReceivingTargets) + PotentialBonus / 200.0 + TrainingBonus / 100.0;

    public double GetReceivingAverageYards() => GetRate(careerReceivingYards, careerReceivingReceptions);

    public double GetRushingYardsAverage() => GetRate(careerRushingYards, careerRushingAttempts);

    public double GetFieldGoalSuccessPercentage() =>
        careerFgAttempts == 0 ? 0 : GetRate(careerFgMade, careerFgAttempts) + PotentialBonus / 200.0 + TrainingBonus / 100.0;

    public double GetFieldGoalYardsAverage() => GetRate(careerFgYards, careerFgMade);

    public double GetPuntYardsAverage() =>
        careerPuntsYards == 0 ? 0 : GetRate(careerPuntsYards, careerPuntsMade) + PotentialBonus * 0.5 + TrainingBonus / 100.0;

    public int GetOffensiveRatingForPlay(bool isRunningPlay) => isRunningPlay ? offensiveLineRunningRating : offensiveLinePassingRating;

    public int GetDefensiveRatingForPlay(bool isRunningPlay) => isRunningPlay ? defensiveLineRunningRating : defensiveLinePassingRating;

    public double GetSeasonPassingPercentage() => GetRate(seasonPassingMade, seasonPassingAttempts);

    public double GetSeasonPassingYardsAverage() => GetRate(seasonPassingTotalYards, seasonPassingMade);

    public double GetSeasonReceivingPercentage() => GetRate(seasonReceivingReceptions, seasonReceivingTargets);

    public double GetSeasonReceivingYardsAverage() => GetRate(seasonReceivingYards, seasonReceivingReceptions);

    public double GetSeasonRushingAverageYards() => GetRate(seasonRushingYards, seasonRushingAttempts);

    public double GetSeasonFieldGoalSuccessPercentage() => GetRate(seasonFgMade, seasonFgAttempts);

    public double GetSeasonFieldGoalYardsAverage() => GetRate(seasonFgYards, seasonFgMade);

    public double GetSeasonPuntYardsAverage() => GetRate(seasonPuntsYards, seasonPuntsMade);

    /// <summary>What he usually does of something in a game.</summary>
    public double GetPerGame(int careerFigure) => GetRate(careerFigure, careerGames);

    private static double GetRate(double part, double whole) => whole == 0 ? 0 : part / whole;
}
