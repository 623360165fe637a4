using Step = Vexa.Game.Sports.CoachsCalendar.Step;

namespace Vexa.Game.Basketball;

/// <summary>
/// Decides what happens to the coach between two of his games. It is one thing at most: the first that has its day, in the order in
/// which they stand here. Each of them knows its own chances.
/// </summary>
public static class BetweenGames
{
    /// <summary>
    /// Asked once when the days have passed and the next game is due. A challenge only sends its letter, and then nothing waits for an answer.
    /// </summary>
    public static Happening? Find(BasketballSeason season)
    {
        if (CoachsCalendar.GetNextStep(season) is not (Step.Match or Step.Draft)
            || DataContainer.Instance.GetPlayer() is not { } profile
            || season.GetTeamById(profile.TeamId) is not { } team)
        {
            return null;
        }

        bool isFranchisePlayer = season.Mode.FollowsOnePlayer;
        RandomEvent? story = Ask("the random event", () => isFranchisePlayer
                ? MyPlayerEngine.GetInstance().GetRandomEvent(profile, season, team)
                : RandomEvents.OfCoach.GetRandomEvent(profile, season, team, RandomEvents.OwnProbability))
            ?? Ask("the storyline's event", () => Career.Storyline.GetRandomEvent(profile, season, team));
        if (story is not null)
        {
            return new Happening.Event(story);
        }

        bool hasChallenge = !isFranchisePlayer && AssistantsChallenge.SendIfNeeded(team);
        return !hasChallenge && season.ShouldHaveInterview() ? new Happening.Interview() : null;
    }

    /// <summary>The event to which an answer has led, from the same catalogue; nothing when there is nobody whom it could be about.</summary>
    public static RandomEvent? FindFollowUp(string id) =>
        DataContainer.Instance.GetPlayer() is not { } profile
            || BasketballDataContainer.Instance.GetSeason() is not { } season
            || season.GetTeamById(profile.TeamId) is not { } team ? null
        : season.Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().PrepareFollowUp(id, profile, season, team)
        : RandomEvents.OfCoach.PrepareFollowUp(id, profile, season, team);

    /// <summary>Who fails has no turn today, and the next one may speak.</summary>
    private static RandomEvent? Ask(string what, Func<RandomEvent?> find)
    {
        RandomEvent? story = null;
        Guard.Run(what, () => story = find());
        return story;
    }
}
