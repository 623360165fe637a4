/*
 * Checks with one decision that ElectionEngine changes the LikeLevel of the voters an effect
 * concerns and stops at 100, reading the result from the engine's own population.
 */
using static Vexa.Game.Narrative.PopulationSample;

namespace Vexa.Game.Tests.Narrative;

public sealed class ElectionTests
{
    [Fact]
    public void A_decision_moves_those_whom_it_concerns_within_bounds()
    {
        using TestWorld world = new();
        List<PopulationSample> voters = ElectionEngine.GeneratePopulation();
        // Democrats start at 85 so that their gains run into the upper bound, while the rest, at
        // 50, have room to show theirs in full.
        voters.ForEach(voter => voter.LikeLevel = voter.CurrentParty == Party.Democrat ? 85 : 50);
        ElectionDecision decision = new()
        {
            ListEffects =
            [
                new() { IsIncrease = true, Intensity = ElectionEffect.EffectIntensity.Strong, ImpactedParty = Party.Democrat },
                new() { IsIncrease = true, Intensity = ElectionEffect.EffectIntensity.Strong, ListQueryTags = [PopulationTags.IsUsingCar, PopulationTags.IsUsingPublicTransports] },
                new() { Intensity = ElectionEffect.EffectIntensity.Strong },
            ],
        };

        ElectionEngine.ApplyDecision(decision);

        Assert.Equal(100, voters.Count);
        // The second call has to return the population just changed. Democrats rise by 15 to the
        // limit of 100, the others by 10 to 60.
        Assert.All(ElectionEngine.GeneratePopulation(), voter => Assert.Equal(voter.CurrentParty == Party.Democrat ? 100 : 60, voter.LikeLevel));
    }
}
