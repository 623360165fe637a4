namespace Vexa.Game.CareerModes;

/// <summary>Something that the coach can try at his university for a year.</summary>
public sealed class MyUniversityPolicy
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";
    public PolicyType Type { get; init; }

    /// <summary>In college points.</summary>
    public int Price { get; init; }

    /// <summary>In percent.</summary>
    public int ProbabilityToWork { get; init; } = 50;

    public int RewardValue { get; init; }

    // The ranking counts from 0, the best.

    public bool HasConditions { get; init; }
    public int MinRanking { get; init; } = NoMinRanking;
    public int MaxRanking { get; init; } = -1;
    public int MinReputation { get; init; } = NoMinReputation;
    public int MaxReputation { get; init; } = -1;

    private const int NoMinRanking = 20;
    private const int NoMinReputation = 10;

    public enum PolicyType
    {
        BetMarketing = 0,
        BetHiring = 1,
        BetTraining = 2,
        BetFacilities = 3,
        FireCoach = 4,
        CoachReputation = 5,
    }

    /// <summary>Points can only go to a team where the coach's own plays for the university; there he won't fire himself.</summary>
    public bool MakesSense(bool isCollegeMode) => Type switch
    {
        PolicyType.BetHiring or PolicyType.BetTraining => isCollegeMode,
        PolicyType.FireCoach => !isCollegeMode,
        _ => true,
    };

    public bool IsOffered(int reputation, int ranking) =>
        !HasConditions
        || ((MinReputation >= NoMinReputation || reputation >= MinReputation)
            && (MaxReputation < 1 || reputation <= MaxReputation)
            && (MinRanking >= NoMinRanking || ranking >= MinRanking)
            && (MaxRanking < 1 || ranking <= MaxRanking));
}
