/*
 * Follows the daily live event and the solo fair from the first game to the reward. A daily game
 * is opened by PlayLiveEventGame, which the helper Play does together with the match, and is then
 * reported once through OnLiveEventGameEnded. The fair is different: SoloSwing.Book pays the club,
 * and the report to StudioApi comes after it. The clock is moved by hand, because energy, sides
 * and gifts depend on the day.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class LiveEventDeskTests
{
    private static readonly DateTimeOffset Noon = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    [Theory]
    [InlineData(1, 26)]
    [InlineData(7, 28)]
    public async Task No_event_comes_back_before_the_others_also_for_who_only_has_time_once_a_week(int daysBetweenVisits, int visits)
    {
        StoppedClock clock = new(Noon);
        using TestWorld world = new(seed: 41, clock: clock);
        string? session = await LogIn();
        List<LiveEvent> seen = [];
        for (int visit = 0; visit < visits; visit++, clock.Now += TimeSpan.FromDays(daysBetweenVisits))
        {
            seen.Add((await StudioApi.GetDailyLiveEvent(session))!);
            Assert.True(seen[^1].IsOpen());
        }

        // As many names as visits means that no event was repeated, neither in 26 days in a row
        // nor in 28 visits a week apart. Half of them have sides: 13 and 14.
        Assert.Equal(visits, seen.Select(liveEvent => liveEvent.Name).Distinct().Count());
        Assert.Equal(visits / 2, seen.Count(liveEvent => liveEvent.HasSides));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_day_of_wins_brings_its_reward_once(bool hasSides)
    {
        StoppedClock clock = new(Noon);
        using TestWorld world = new(seed: 42, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        // Which kind of event is on depends on the day, so the clock goes on until the wanted kind
        // has come.
        while ((await StudioApi.GetDailyLiveEvent(session))!.HasSides != hasSides)
        {
            clock.Now += TimeSpan.FromDays(1);
        }

        int side = hasSides ? 2 : 0;
        Assert.Equal(hasSides ? [0, 0] : [], (await StudioApi.GetDailyLiveEvent(session))!.SidesPoints);
        int earned = 0;
        for (int game = 0; game < 5; game++)
        {
            OnlineMatch match = await Play(session, own, 110, 80);
            // The refusal must not use up the game: the same match is reported again right below,
            // this time with a side.
            if (hasSides && game == 0)
            {
                Assert.Equal("live_refused_side", (await StudioApi.OnLiveEventGameEnded(session, match, 0))!.ErrorType);
            }

            // The side is named only with the first game. The later ones pass 0 and still count,
            // because the choice is kept for the day.
            earned += (await StudioApi.OnLiveEventGameEnded(session, match, game == 0 ? side : 0))!.Points;
            Assert.Equal("studio_refused_not_begun", (await StudioApi.OnLiveEventGameEnded(session, match, 0))!.ErrorType);
        }

        // Five wins at 50 to 100 points each. They also use up the day's energy, so a sixth game
        // throws instead of returning an error type.
        Assert.InRange(earned, 250, 500);
        Assert.Equal("studio_refused_energy", (await Assert.ThrowsAsync<StudioApiException>(() => StudioApi.PlayLiveEventGame(session))).TextKey);
        StudioUser user = (await StudioApi.GetUserAccount(session))!;
        Assert.Equal((0, side), (user.LiveEventEnergy, user.DailyLiveEventSide));
        Assert.Contains((await StudioApi.GetLeaderboardData(session, "liveEventPoints"))!, coach => coach.GamerTag == user.GamerTag && coach.Score == earned);

        // The others have until midnight; only a goal is reached at once.
        Assert.Equal(hasSides ? 0 : 1, await CountGifts());
        clock.Now += TimeSpan.FromDays(2);
        user = (await StudioApi.GetUserAccount(session))!;
        Assert.Equal((5, 0), (user.LiveEventEnergy, user.DailyLiveEventSide));
        // An event without sides has paid already and must not pay again, so exactly one gift is
        // there. With sides it is one or none, depending on which side won.
        Assert.InRange(await CountGifts(), hasSides ? 0 : 1, 1);
    }

    [Fact]
    public async Task A_fair_pays_for_each_step_once_and_ends_with_the_last_swing()
    {
        using TestWorld world = new(seed: 43, clock: new StoppedClock(Noon));
        string? session = await LogIn();
        BasketballSeason season = await SampleCareer.Found();
        BasketballTeam own = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        LiveEvent fair = LiveOpsManager.GetInstance().GetActiveSoloEventById()!;
        int points = own.TrainingPoints, players = own.ListPlayers.Count, promised = 0, joined = 0;
        for (int swing = 0; swing < 5; swing++)
        {
            Assert.True((await StudioApi.PlaySoloLiveEventGame(session))!.Success);
            OnlineMatch match = await OnlineMatch.Play(own, fair.OpponentTeam!.CreateBasketballTeam(), fair.GameConfig);
            (match.Score.FinalHomeTeamScore, match.Score.FinalVisitorTeamScore) = (120, 90);
            // Book changes the club itself, so its points and players are noted before the loop
            // and compared with the summed results after it.
            SoloSwing result = SoloSwing.Book(fair, match, season, own);
            (promised, joined) = (promised + result.Points, joined + result.ListNewPlayers.Count);
            Assert.True((await StudioApi.OnSoloLiveEventGamePlayed(session, match))!.Success);
        }

        Assert.Equal("mp_live_solo_energy_error", (await StudioApi.PlaySoloLiveEventGame(session))!.ErrorType);
        // Equal sums over the whole list of steps show that five swings reach each step and that
        // none is paid twice.
        Assert.Equal((fair.Reward.ListSteps.Sum(step => step.TrainingPoints), fair.Reward.ListSteps.Count(step => step.EventPlayerId.Length > 0)), (promised, joined));
        Assert.Equal((points + promised, players + joined), (own.TrainingPoints, own.ListPlayers.Count));

        using IDisposable nextStart = world.Restart();
        Assert.True(StudioCache.GetInstance().GetSoloEventData(fair) is { IsOver: true, RemainingEnergy: 0 } kept && kept.CurrentScore > fair.Goal);
    }

    /// <summary>
    /// Opens a live event game and plays it, then overwrites the final score, so that the outcome
    /// does not hang on the simulation. The caller still has to report the match.
    /// </summary>
    private static async Task<OnlineMatch> Play(string? session, BasketballTeam own, int home, int visitor)
    {
        StudioUser opponent = (await StudioApi.PlayLiveEventGame(session))!;
        OnlineMatch match = await OnlineMatch.Play(own, JsonConverter.FromJson<BasketballTeam>(opponent.TeamAsJson!)!);
        (match.Score.FinalHomeTeamScore, match.Score.FinalVisitorTeamScore) = (home, visitor);
        return match;
    }

    private static async Task<int> CountGifts() => (await BackendAccount.Instance.LoadPlayerItems())!.Count(item => item.ItemId.StartsWith("training_event", StringComparison.Ordinal));
}
