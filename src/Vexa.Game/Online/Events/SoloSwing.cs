namespace Vexa.Game.Online;

/// <summary>What a game of an event for one alone has brought.</summary>
/// <param name="Score">Below 0 when it cost something.</param>
/// <param name="Points">Training points of the steps that it has passed.</param>
/// <param name="NewPlayers">The names of those who have joined the club for them.</param>
public sealed record SoloSwing(int Score, int Points, IReadOnlyList<string> NewPlayers)
{
    /// <summary>Counts the game, gives what the passed steps promise, and stores both in one step.</summary>
    public static SoloSwing Book(LiveEvent liveEvent, OnlineMatch match, BasketballSeason season, BasketballTeam coachTeam) => CareerStep.Do(() =>
    {
        ZarnService studio = ZarnService.GetInstance();
        MpLiveOpsSoloEventData data = studio.GetSoloEventData(liveEvent);
        int before = data.CurrentScore;
        int score = liveEvent.ScoringConfig.CalculateScore(match.Score, match.Home.id);
        data.OnGamePlayed(score);
        List<LiveEventRewardStep> passed = liveEvent.Reward.GetAllStepsBeforeScore(before, data.CurrentScore);
        int points = passed.Sum(step => step.TrainingPoints);
        List<MpEventPlayer> players = [.. passed.Select(step => EventPlayers.Find(step.EventPlayerId)).OfType<MpEventPlayer>()];
        if (points > 0)
        {
            coachTeam.EarnTrainingPoints(points, "mp_live_solo");
        }

        foreach (MpEventPlayer player in players)
        {
            EventPlayers.Sign(season, coachTeam, player);
        }

        studio.SaveSoloEventData(data);
        if (passed.Count > 0)
        {
            Career.Save(withGameDays: false);
            passed.ForEach(_ => Career.Analytics.SendEvent("EVENT_LIVE_SOLO_STEP_SUCCESS"));
        }

        return new SoloSwing(score, points, [.. players.Select(player => player.Name)]);
    });
}
