/*
 * Unlocks an achievement for certain events: Unlock looks up the event's Id in a fixed table and
 * hands the milestone to AchievementsEngine, while an event that isn't in the table is passed over
 * in silence.
 */
namespace Vexa.Game.LifeSim;

/// <summary>Some events are remembered by an achievement, whatever the coach answered.</summary>
public static class RandomEventAchievements
{
    /// <summary>
    /// The keys have to equal the events' ids letter for letter. An occurrence made by
    /// BeginOccurrence keeps its record's Id, so it is found as well.
    /// </summary>
    private static readonly Dictionary<string, Milestone> Achievements = new()
    {
        ["d4b50934-0be5-4dd8-8f25-8bbdb676117e"] = Milestone.DogAtPractice,
        ["82dd2bad-954c-4810-b99f-0f1bf0a34ea1"] = Milestone.WrongBus,
        ["e978f3e7-4737-4d06-99f2-ebf74fc18a69"] = Milestone.MinuteOfRadio,
        ["9519e16a-d154-46c2-8321-c9a0f9130fc4"] = Milestone.HalfCourtFan,
        ["cc3f07e0-4358-4fe8-8a07-f047cad068b4"] = Milestone.LightsOut,
        ["3fb7a762-3d6a-4f72-af80-6d03b744e90e"] = Milestone.StrangeStatue,
        ["5d1ee842-ce21-4bad-bf47-fb5b36dfa64c"] = Milestone.SnowedIn,
        ["23706722-be1f-428b-9abb-dfc4cbffa24f"] = Milestone.LetterFrom1961,
        ["8e0a55b8-494a-4d9f-8d68-de27348ae83e"] = Milestone.TwoAnthems,
        ["5d20f452-a8fe-4d67-a866-8ab9645be6d5"] = Milestone.ThousandGames,
    };

    public static void Unlock(Season season, RandomEvent randomEvent)
    {
        if (Achievements.TryGetValue(randomEvent.Id, out Milestone milestone))
        {
            AchievementsEngine.GetInstance().UnlockAchievement(season, milestone, true);
        }
    }
}
