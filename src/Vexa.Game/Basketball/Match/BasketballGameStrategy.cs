namespace Vexa.Game.Basketball;

/// <summary>A way of playing, on offence or defence, that favours one kind of play. Its bonuses are percentage points.</summary>
public sealed class BasketballGameStrategy
{
    /// <summary>How much more a defence brings against a plan that it was made for.</summary>
    private const double AnswerFactor = 1.5;

    private BasketballGameStrategy? answer;

    /// <summary>Together with the side, which has ids of its own.</summary>
    public int Id;

    public string Name = "";

    /// <summary>Holds PRIMARY and SECONDARY where the two bonuses are shown.</summary>
    public string Description = "";

    public bool IsOffense = true;
    public double MainBonus;
    public double SecondaryBonus;
    public int Position;
    public StrategyType Type;

    /// <summary>From 1, the point guard, to 5: whom it is about, among the own players on offence and the opponents on defence.</summary>
    public int[] Focus = [];

    /// <summary>The plans of attack against which a defence was made.</summary>
    public StrategyType[] Stops = [];

    public DifficultyLevel Difficulty = DifficultyLevel.MEDIUM;
    public List<Translation>? ListNameTranslations;
    public List<Translation>? ListDescriptionTranslations;

    public enum DifficultyLevel
    {
        EASY = 0,
        MEDIUM = 1,
        HARD = 2,
    }

    public enum StrategyType
    {
        BALANCED = 0,
        THREE = 1,
        PAINT = 2,
        ASSISTS = 3,
        BIG_MEN = 4,
        REBOUNDS = 5,
        GUARDS = 6,
        SF = 7,
        FORWARDS = 8,
        SG_SF = 9,
        STAR = 10,
        CENTER = 11,
        ENERGY_FG = 12,
        PG = 13,
        SG = 14,
        PF = 15,
        DUO_GUARDS = 16,
        ALLEY_HOOP = 17,
        STEAL_MORE = 18,
        PG_C = 19,
    }

    /// <summary>Who of a five, in the order of their positions, makes the strategy work.</summary>
    public List<BasketballPlayer> FindFocus(List<BasketballPlayer> five) => Type == StrategyType.STAR && five.Count > 0
        ? [five.MaxBy(player => player.GetPlayerRating())!]
        : [.. five.Where((_, index) => Focus.Contains(index + 1))];

    /// <summary>The defence as it works against a plan of attack. A match asks this all the time, so the stronger form is kept.</summary>
    public BasketballGameStrategy Against(BasketballGameStrategy? attack) => IsMadeFor(attack) ? answer ??= MakeAnswer() : this;

    public bool IsMadeFor(BasketballGameStrategy? attack) => attack is { IsOffense: true } && Array.IndexOf(Stops, attack.Type) >= 0;

    public string GetName() => Translation.Find(ListNameTranslations) ?? Name;

    public string GetDescription() => Translation.Find(ListDescriptionTranslations) ?? Description;

    private BasketballGameStrategy MakeAnswer()
    {
        BasketballGameStrategy stronger = (BasketballGameStrategy)MemberwiseClone();
        stronger.MainBonus *= AnswerFactor;
        return stronger;
    }
}
