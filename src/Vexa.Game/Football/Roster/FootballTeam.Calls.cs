namespace Vexa.Game.Football;

/// <summary>Which play the coach calls. He goes by what the club has learnt, if the playbook still has it, by what he likes, and sometimes by nothing at all.</summary>
public partial class FootballTeam
{
    private const int FourthDown = 3;
    private const int WorthTrying = 5;
    private const int FieldGoalDistance = 34;

    public FootballGameStrategy? GetOffensiveStrategy(FootballSituation situation, List<FootballGameStrategy> listOffenseStrategies, bool isOvertime)
    {
        // In overtime three points win, however close the goal line is.
        if (situation.CurrentDriveNumber == FourthDown && (isOvertime || situation.DistanceToGoal > WorthTrying))
        {
            int kick = situation.DistanceToGoal > FieldGoalDistance ? FootballGameStrategy.TypePunt : FootballGameStrategy.TypeFieldGoal;
            return listOffenseStrategies.Find(strategy => strategy.Type == kick)
                ?? throw new InvalidDataException("The playbook has no punt or no field goal.");
        }

        int best = StrategyLearner.GetBestStrategy(situation, isOffense: true);
        if (best >= 0 && RandomExtension.RollD100() >= 70 && listOffenseStrategies.Find(strategy => strategy.Id == best) is { } known)
        {
            return known;
        }

        bool isFavorite = RandomExtension.RollD100() < 60;
        return listOffenseStrategies.FindAll(strategy => isFavorite
            ? strategy.Type == CoachingOffenseStrategy
            : strategy.Type is not (FootballGameStrategy.TypePunt or FootballGameStrategy.TypeFieldGoal)).Sample();
    }

    public FootballGameStrategy? GetDefensiveStrategy(FootballSituation situation, List<FootballGameStrategy> listDefenseStrategies)
    {
        int best = StrategyLearner.GetBestStrategy(situation, isOffense: false);
        if (best >= 0 && RandomExtension.RollD100() >= 50 && listDefenseStrategies.Find(strategy => strategy.Id == best) is { } known)
        {
            return known;
        }

        return RandomExtension.RollD100() < 70
            ? listDefenseStrategies.FindAll(strategy => strategy.Counter == CoachingDefenseStrategy).Sample()
            : listDefenseStrategies.Sample();
    }
}
