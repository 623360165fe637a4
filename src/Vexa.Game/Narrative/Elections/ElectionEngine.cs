/*
 * Holds a random population and lets election decisions change how much its voters like the
 * player. The voters are drawn when the Population object is built and are reached through
 * GameWorld, so changes made by ApplyDecision are seen by later calls of GeneratePopulation.
 */
using static Vexa.Game.Narrative.PopulationSample;

namespace Vexa.Game.Narrative;

/// <summary>A small town that votes. It is never stored: every start of the game has new voters.</summary>
public static class ElectionEngine
{
    /// <summary>The same voters at every call.</summary>
    public static List<PopulationSample> GeneratePopulation() => GameWorld.Current.Single<Population>().Voters;

    /// <summary>
    /// Effects add up: a voter hit by two of them changes twice, in list order. Changing voters
    /// inside the loop is fine because Hits doesn't read LikeLevel, the only value that changes.
    /// </summary>
    public static void ApplyDecision(ElectionDecision decision)
    {
        foreach (ElectionEffect effect in decision.ListEffects)
        {
            foreach (PopulationSample voter in GeneratePopulation().Where(effect.Hits))
            {
                voter.ChangeLikeLevel(effect.GetBonus());
            }
        }
    }

    private sealed class Population
    {
        private const int VotersCount = 100;
        private const int CarDriversPercent = 89;

        /// <summary>
        /// An initialised property, not a computed one: a getter that drew voters would lose their
        /// changed like levels at each read.
        /// </summary>
        public List<PopulationSample> Voters { get; } = [.. Enumerable.Range(0, VotersCount).Select(_ => DrawVoter())];

        private static PopulationSample DrawVoter() => new()
        {
            Age = (AgeCategory)RandomExtension.NextInt((int)AgeCategory.Senior),
            Education = (EducationLevel)RandomExtension.NextInt((int)EducationLevel.Graduate),
            CurrentParty = (Party)RandomExtension.NextInt((int)Party.Republican, (int)Party.Democrat),
            IncomeLevel = (EconomicLevel)RandomExtension.NextInt((int)EconomicLevel.Poor, (int)EconomicLevel.Rich),
            LikeLevel = RandomExtension.RollGaussianD100(),
            ListTags = DrawTags(),
        };

        private static List<PopulationTags> DrawTags()
        {
            // Each voter gets exactly one means of transport, the car for rolls up to 89. Studying
            // is drawn separately, so a voter has one or two tags.
            List<PopulationTags> tags = [RandomExtension.RollD100() <= CarDriversPercent ? PopulationTags.IsUsingCar : PopulationTags.IsUsingPublicTransports];
            if (RandomExtension.GetRandomBool())
            {
                tags.Add(PopulationTags.IsStudying);
            }

            return tags;
        }
    }
}
