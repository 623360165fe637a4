namespace Vexa.Game.Basketball;

/// <summary>What training gives a player and what it costs his team in training points. The callers check levels and points first.</summary>
public partial class BasketballPlayer
{
    private const int MostShootingLevels = 10;
    private const int SixthStarLevel = 6;
    private const int DefenseTrainingGain = 10;
    private const int LeastDefenseTrainingPrice = 300;
    private const int MostDefenseTrainingPrice = 7000;
    private const int LeastPositionChangePrice = 1024;
    private const int DefenseLostByPositionChange = 20;

    /// <summary>By the level that the coach's favourite has reached. The fourth brings loyalty instead.</summary>
    private static readonly int[] DefenseOfFavorite = [0, 5, 5, 10, 0, 10];

    public int GetTrainingLevel(TrainingType type) => type switch
    {
        TrainingType.Rebounds => TrainingReboundsLevel,
        TrainingType.Assists => TrainingAssistsLevel,
        TrainingType.Defense => TrainingDefenseLevel,
        _ => TrainingBonus,
    };

    public bool CanTrain(TrainingType type) => GetTrainingLevel(type) < GameConsts.TrainingMaxLevel;

    public void TrainPlayer(TrainingType type)
    {
        switch (type)
        {
            case TrainingType.Rebounds:
                TrainingReboundsLevel = NextLevel(TrainingReboundsLevel, GameConsts.TrainingMaxLevel);
                break;
            case TrainingType.Assists:
                TrainingAssistsLevel = NextLevel(TrainingAssistsLevel, GameConsts.TrainingMaxLevel);
                break;
            case TrainingType.Defense:
                TrainingDefenseLevel = NextLevel(TrainingDefenseLevel, GameConsts.TrainingMaxLevel);
                break;
            default:
                TrainingBonus = NextLevel(TrainingBonus, MostShootingLevels);
                break;
        }

        // Imported careers may hold the percentage of a player who never tried a three.
        if (double.IsNaN(Base3FieldGoalPercentage))
        {
            Base3FieldGoalPercentage = 0;
        }
    }

    public int GetNextTrainingLevelPrice(TrainingType type) => GetNextTrainingLevelPrice(GetTrainingLevel(type));

    public int GetNextTrainingLevelPrice(int currentLevel) => 75 * PlayerLevel + 50 * Math.Abs(currentLevel) + 50;

    /// <summary>All stars that he has earned in his four skills.</summary>
    public int GetTrainingStars() => TrainingBonus + TrainingReboundsLevel + TrainingAssistsLevel + TrainingDefenseLevel;

    /// <summary>All that there are for him: the sixth ones count once he has them.</summary>
    public int GetMostTrainingStars() => Math.Max(GetTrainingStars(), Enum.GetValues<TrainingType>().Length * GameConsts.TrainingMaxLevel);

    /// <summary>How many of five stars stand for them. Beside them stands the number: the first star takes four.</summary>
    public int GetGeneralTrainingLevel() => GetTrainingStars() / 4;

    /// <summary>Only a fully trained all-star can earn the sixth star.</summary>
    public bool CanReceiveSixthStarTraining() =>
        PlayerLevel == PlayerLevelAllStar
        && Enum.GetValues<TrainingType>() is var skills
        && Array.TrueForAll(skills, skill => !CanTrain(skill))
        && Array.Exists(skills, skill => GetTrainingLevel(skill) < SixthStarLevel);

    /// <summary>Shooting may have gone further already, and stays there.</summary>
    public void UpgradeSixthStarTraining()
    {
        TrainingBonus = Math.Max(TrainingBonus, SixthStarLevel);
        TrainingReboundsLevel = SixthStarLevel;
        TrainingAssistsLevel = SixthStarLevel;
        TrainingDefenseLevel = SixthStarLevel;
    }

    public int GetSixthStarTrainingPrice() => 2600 - 20 * Age;

    public override void LearnAsFavorite(int level) => DefenseRating += DefenseOfFavorite.ElementAtOrDefault(level);

    /// <summary>Once per player.</summary>
    public void TrainDefense()
    {
        if (!HasTrainedDefense)
        {
            HasTrainedDefense = true;
            DefenseRating += DefenseTrainingGain;
        }
    }

    public int GetDefenseTrainingPrice()
    {
        int tens = Math.Clamp(DefenseRating / 10, 0, 10);
        int price = Math.Pow(3, tens).TruncateToInt() + 100 + 100 * GetGeneralTrainingLevel();
        return Math.Clamp(price, LeastDefenseTrainingPrice, MostDefenseTrainingPrice);
    }

    /// <summary>The one other position that he can learn: guards and forwards among themselves; -1 for a centre.</summary>
    public int GetPossiblePositionIndex() => Position switch
    {
        PositionPointGuard => PositionShootingGuard,
        PositionShootingGuard => PositionPointGuard,
        PositionSmallForward => PositionPowerForward,
        PositionPowerForward => PositionSmallForward,
        _ => -1,
    };

    public int GetChangePositionPrice() => Math.Max(LeastPositionChangePrice, GetDefenseTrainingPrice());

    /// <summary>He has to learn to defend anew.</summary>
    public void ChangePosition(int newPositionIndex)
    {
        Position = newPositionIndex;
        DefenseRating = Math.Max(0, DefenseRating - DefenseLostByPositionChange);
        HasChangedPosition = true;
    }

    private static int NextLevel(int level, int highest) => level < highest ? level + 1 : level;
}
