/*
 * Describes one consequence of an election promise: which voters it reaches and by how much their
 * liking moves. Hits tests a voter against the conditions, and GetBonus turns the intensity and
 * direction into a signed number. ElectionEngine applies that number to each voter for whom Hits
 * is true.
 */
using static Vexa.Game.Narrative.PopulationSample;

namespace Vexa.Game.Narrative;

/// <summary>Whom a decision pleases or annoys, and how much. Meeting one of its conditions is enough; None is no condition.</summary>
public sealed class ElectionEffect
{
    public enum EffectIntensity
    {
        Weak = 0,
        Medium = 1,
        Strong = 2,
    }

    public bool IsIncrease { get; init; }

    public EffectIntensity Intensity { get; init; } = EffectIntensity.Medium;

    public Party ImpactedParty { get; init; }

    public AgeCategory ImpactedAgeCategory { get; init; }

    public EducationLevel ImpactedEducationLevel { get; init; }

    public EconomicLevel ImpactedEconomicLevel { get; init; }

    public PlaceOfWork ImpactedPlaceOfWork { get; init; }

    /// <summary>One of them is enough.</summary>
    public List<PopulationTags> ListQueryTags { get; init; } = [];

    /// <summary>
    /// Weak, medium and strong give 2, 5 and 10, negated for a decrease: a strong effect with
    /// IsIncrease false gives -10.
    /// </summary>
    public int GetBonus()
    {
        int bonus = Intensity switch
        {
            EffectIntensity.Weak => 2,
            EffectIntensity.Strong => 10,
            _ => 5,
        };
        return IsIncrease ? bonus : -bonus;
    }

    /// <summary>
    /// The checks against None keep an unset condition from matching a voter whose own value is
    /// None. With nothing set and no tags, nobody is hit.
    /// </summary>
    public bool Hits(PopulationSample voter) =>
        (ImpactedParty != Party.None && ImpactedParty == voter.CurrentParty)
        || (ImpactedEducationLevel != EducationLevel.None && ImpactedEducationLevel == voter.Education)
        || (ImpactedEconomicLevel != EconomicLevel.None && ImpactedEconomicLevel == voter.IncomeLevel)
        || (ImpactedAgeCategory != AgeCategory.None && ImpactedAgeCategory == voter.Age)
        || (ImpactedPlaceOfWork != PlaceOfWork.None && ImpactedPlaceOfWork == voter.Work)
        || ListQueryTags.Exists(voter.ListTags.Contains);
}
