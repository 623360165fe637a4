/*
 * Measures what lessons in each scouting skill bring, for each scout who could take them. Measure
 * seats equal scouts in all jobs, teaches at most one of them, and returns the share of good
 * reports and the chance of a report on a day. Ask takes these two figures once without lessons
 * and then for each pair of skill and pupil, and compares the one that the skill is about. As the
 * staff belongs to the engine, each call of Measure replaces all scouts before it counts.
 */
namespace Vexa.Sim.Promises;

/// <summary>What lessons for the scouts bring, whoever of them goes back to school.</summary>
internal static class ScoutPromises
{
    private const int Prospects = 40_000;
    private const int Days = 40_000;
    private const int Skill = 45;
    private const int Lessons = 5;

    /// <summary>So near the truth is near enough.</summary>
    private const int SmallMistake = 2;

    public static async Task Ask(PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(1, null);
        career.Use(() =>
        {
            (double reports, double days) = Measure(null, default);
            foreach (DraftScoutSkillMetadata skill in ScoutingEngine.GetInstance().ScoutingMetadata.DraftScoutSkillMetadatas.ListSkills)
            {
                foreach (DraftScouts.ScoutType pupil in Enum.GetValues<DraftScouts.ScoutType>())
                {
                    (double better, double sooner) = Measure(skill, pupil);
                    // The two speed skills are judged by the chance of a day and all others by the
                    // quality of the reports. Sentence and both figures hang on this one choice
                    // and have to change together.
                    bool isAboutSpeed = skill.Type is DraftScoutSkillMetadata.DraftScoutSkillType.GuardsSpeed or DraftScoutSkillMetadata.DraftScoutSkillType.ForwardsSpeed;
                    book.Compare($"{skill.Name}: {(isAboutSpeed ? "chance of a report a day" : "good reports of a hundred")}", isAboutSpeed ? sooner : better, isAboutSpeed ? days : reports);
                }
            }
        });
    }

    /// <summary>How many of a hundred reports are good, and how likely one comes on a day, when one of three equal scouts has been taught something.</summary>
    private static (double Reports, double Days) Measure(DraftScoutSkillMetadata? skill, DraftScouts.ScoutType pupil)
    {
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        DraftScouts staff = engine.GetDraftScouts();
        foreach (DraftScouts.ScoutType job in Enum.GetValues<DraftScouts.ScoutType>())
        {
            DraftScout scout = new() { LeaderSkill = Skill, GuardsSkill = Skill, ForwardsSkill = Skill, Personality = default };
            // Only the pupil gets his five lessons. Without a skill the loop doesn't run for
            // anybody, and it doesn't matter which pupil was passed.
            for (int lesson = 0; skill is not null && job == pupil && lesson < Lessons; lesson++)
            {
                scout.UpgradeSkill(skill);
            }

            staff.SetScoutAtJob(scout, job);
        }

        int good = Enumerable.Range(0, Prospects).Count(number =>
        {
            // The remainder goes through positions 0 to 4 in turn, which gives 8,000 prospects for
            // each.
            BasketballPlayer prospect = BasketballPlayer.GeneratePlayer("Varga", number % 5, SportsPlayer.PlayerLevelRookie, 0);
            // A report is good if it misses the draft rating by two at most, up or down: 70 told
            // for 72 counts, 69 doesn't.
            return Math.Abs(engine.GenerateDraftScoutingReport(prospect, staff, engine.FindPositionScout(prospect))!.Rating - BasketballDraftClass.GetDraftRating(prospect)) <= SmallMistake;
        });
        BasketballDraftClass draft = new();
        // 100.0 keeps the division from cutting to whole numbers: 30,001 good ones are 75.0025 and
        // not 75.
        return (100.0 * good / Prospects, Enumerable.Range(0, Days).Average(_ => draft.ChanceToRevealProspect()));
    }
}
