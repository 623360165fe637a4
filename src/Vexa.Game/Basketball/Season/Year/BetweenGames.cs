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
        profile.OpenEventId = story?.Id;
        if (story is not null)
        {
            DataContainer.Instance.SavePlayer();
            return new Happening.Event(FindEvent(story.Id) ?? story);
        }

        bool hasChallenge = !isFranchisePlayer && AssistantsChallenge.SendIfNeeded(team);
        return !hasChallenge && season.ShouldHaveInterview() ? new Happening.Interview() : null;
    }

    /// <summary>What was still waiting for an answer when the program ended: there is no way around one.</summary>
    public static Happening? FindOpen() =>
        DataContainer.Instance.GetPlayer()?.OpenEventId is { } id && FindEvent(id) is { } story ? new Happening.Event(story) : null;

    /// <summary>
    /// An event of this career's catalogue or of the storyline, such as one to which an answer has led; nothing when there is nobody whom it could be
    /// about. Asked for again on the same day, it is about the same people.
    /// </summary>
    public static RandomEvent? FindEvent(string id) =>
        DataContainer.Instance.GetPlayer() is not { } profile
            || BasketballDataContainer.Instance.GetSeason() is not { } season
            || season.GetTeamById(profile.TeamId) is not { } team ? null
        : GameWorld.Current.Random.DrawFor($"{season.Id} {season.CurrentDay} {id}", () => season.Mode.FollowsOnePlayer
            ? MyPlayerEngine.GetInstance().PrepareFollowUp(id, profile, season, team)
            : RandomEvents.OfCoach.PrepareFollowUp(id, profile, season, team)
                ?? GameAssets.Get<StorylineData>().RedezazavaRandomEvents.PrepareFollowUp(id, profile, season, team));

    /// <summary>Who fails has no turn today, and the next one may speak.</summary>
    private static RandomEvent? Ask(string what, Func<RandomEvent?> find)
    {
        RandomEvent? story = null;
        Guard.Run(what, () => story = find());
        return story;
    }
}
