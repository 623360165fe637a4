namespace Vexa.Game.Online;

/// <summary>What a game of an event for one alone has brought.</summary>
/// <param name="Score">Below 0 when it cost something.</param>
/// <param name="Points">Training points of the steps that it has passed.</param>
/// <param name="ListNewPlayers">The ids of those who have joined the club for them.</param>
public sealed record SoloSwing(int Score, int Points, IReadOnlyList<string> ListNewPlayers)
{
    /// <summary>Counts the game, gives what the passed steps promise, and stores both in one step.</summary>
    public static SoloSwing Book(LiveEvent liveEvent, OnlineMatch match, BasketballSeason season, BasketballTeam coachTeam) => CareerStep.Do(() =>
    {
        StudioCache studio = StudioCache.GetInstance();
        MpLiveOpsSoloEventData data = studio.GetSoloEventData(liveEvent);
        int before = data.CurrentScore;
        int score = liveEvent.ScoringConfig.CalculateScore(match.Score, match.Home.Id);
        data.OnGamePlayed(score);
        List<LiveEventRewardStep> passed = liveEvent.Reward.GetAllStepsBeforeScore(before, data.CurrentScore);
        int points = passed.Sum(step => step.TrainingPoints);
        if (points > 0)
        {
            coachTeam.EarnTrainingPoints(points, "mp_live_solo");
        }

        List<string> players = [.. passed.Select(step => EventPlayers.Find(step.EventPlayerId)).OfType<MpEventPlayer>().Select(player => EventPlayers.Sign(season, coachTeam, player).Id)];
        studio.SaveMapSoloEventData(data);
        if (passed.Count > 0)
        {
            Career.Save(withGameDays: false);
            passed.ForEach(_ => Career.Analytics.SendEvent("EVENT_LIVE_SOLO_STEP_SUCCESS"));
        }

        return new SoloSwing(score, points, players);
    });
}
