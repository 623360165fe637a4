/*
 * Tests how challenges are drawn, won, paid and replaced in a career. The tests found a league,
 * let ChallengesEngine draw with UpdateChallenges, set progress by hand or by a played match, and
 * collect rewards with FinishChallenge, which adds training points to the coach's team. Time
 * passes only where a test moves its StoppedClock and calls UpdateChallenges again. Restart saves
 * and reloads the game, so what is checked after it must have come from the save.
 */
namespace Vexa.Game.Tests.CareerModes;

public sealed class ChallengesTests
{
    /// <summary>
    /// Noon at the start of a week, so that adding one to three days changes the day but stays
    /// within the same calendar week.
    /// </summary>
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Engine and Team are looked up at each use instead of being kept in a field, so after Restart
    /// the tests see the reloaded state.
    /// </summary>
    private static ChallengesEngine Engine => ChallengesEngine.GetInstance();

    private static BasketballTeam Team => BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;

    [Fact]
    public async Task A_challenge_won_in_a_match_is_paid_once_also_across_a_restart()
    {
        using TestWorld world = new(clock: new StoppedClock(Monday));
        BasketballSeason season = await SampleCareer.Found();
        Engine.UpdateChallenges();
        Challenge scoring = new() { Id = "points", Type = ChallengeModel.ChallengeType.SCORE_POINTS, IsDaily = true, ValueToAchieve = 40, RewardValue = 12 };
        // Without an end in the future the hand-made challenge would count as expired. It is added
        // after UpdateChallenges, so the draw has no part in it.
        scoring.EndChallengeTs = TimeUtils.GetCurrentTimestamp() + scoring.Duration;
        Engine.ListChallenges.Add(scoring);
        BasketballGame match = TodaysMatch.Open(season)!;
        match.PlayToEnd();
        Assert.True((await MatchBooking.Book(season, match)).Outcome.IsDone);

        Restart();
        Assert.Contains(Engine.GetWaitingChallenges(), challenge => challenge.Id == "points");
        int before = Team.TrainingPoints;
        await ChallengesEngine.FinishChallenge("points");
        // The second call must find nothing left to pay: 12 points are added, not 24.
        await ChallengesEngine.FinishChallenge("points");
        Assert.Equal(before + 12, Team.TrainingPoints);

        Restart();
        await ChallengesEngine.FinishChallenge("points");
        Assert.Equal(before + 12, Team.TrainingPoints);
        Challenge crown = Engine.GetDailyChallenges().Find(challenge => challenge.Type == ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED)!;
        // The daily crown counts the challenge once as well, although FinishChallenge was called
        // three times: one of the five it needs.
        Assert.Equal((1, 5), (crown.Progress, crown.ValueToAchieve));
    }

    [Fact]
    public void Each_day_and_each_week_bring_new_challenges_even_after_the_clock_was_ahead()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(clock: clock);
        SmallLeague.Found();
        Assert.Equal((6, 4), Draw());
        List<Challenge> today = Engine.GetDailyChallenges();
        // The clock has not moved since the draw, so nothing is replaced and the engine reports no
        // change.
        Assert.False(Engine.UpdateChallenges());

        clock.Now = Monday.AddDays(1).AddMinutes(1);
        Assert.Equal((6, 4), Draw());
        Assert.Empty(Engine.GetDailyChallenges().Intersect(today));

        clock.Now = Monday.AddYears(1);
        Draw();
        // First steps are left out because they do not expire and may rightly be there after the
        // clock is set back.
        List<Challenge> future = [.. Engine.ListChallenges.Where(challenge => !challenge.IsStarter)];
        // The clock returns from a year ahead. Challenges drawn there end far in the future, so
        // waiting for their expiry would block new ones for about a year; they have to be dropped
        // instead.
        clock.Now = Monday.AddDays(3);
        Assert.Equal((6, 4), Draw());
        Assert.Empty(Engine.ListChallenges.Intersect(future));

        static (int Daily, int Weekly) Draw()
        {
            // Draw also demands that UpdateChallenges reports a change, so it may only be called
            // when new challenges are due.
            Assert.True(Engine.UpdateChallenges());
            return (Engine.GetDailyChallenges().Count, Engine.GetWeeklyChallenges().Count);
        }
    }

    [Theory]
    [InlineData(5, 1)]
    [InlineData(4, 0)]
    public async Task What_was_achieved_yesterday_is_paid_today_and_counts_for_yesterdays_crown(int achieved, int crowns)
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(clock: clock);
        await SampleCareer.Found();
        Engine.UpdateChallenges();
        // Of the six daily challenges one is the crown, which needs the other five. The range must
        // therefore hold ordinary ones only, and 5 is the largest number that makes sense here.
        List<Challenge> yesterday = Engine.GetDailyChallenges().GetRange(0, achieved);
        yesterday.ForEach(challenge => challenge.SetProgress(challenge.ValueToAchieve));
        await ChallengesEngine.FinishChallenge(yesterday[0].Id);

        clock.Now = Monday.AddDays(2);
        Engine.UpdateChallenges();
        // The restart between two updates shows that unpaid rewards survive the change of day, the
        // save and another update.
        Restart();
        Engine.UpdateChallenges();
        List<Challenge> waiting = Engine.GetWaitingChallenges();
        int points = Team.TrainingPoints;
        foreach (Challenge challenge in waiting)
        {
            await ChallengesEngine.FinishChallenge(challenge.Id);
        }

        // One challenge was already paid the day it was won. With 5 achieved, 4 still wait and the
        // crown joins them, which makes 5; with 4 achieved, 3 wait and there is no crown.
        Assert.Equal(achieved - 1 + crowns, waiting.Count);
        Assert.Equal(points + waiting.Sum(challenge => challenge.RewardValue), Team.TrainingPoints);
        // Rewards collected late must not count towards the crown of the new day.
        Assert.Equal(0, Engine.GetDailyChallenges().Single(challenge => challenge.Type == ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED).Progress);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_what_the_career_can_do_is_asked_for(bool isFranchisePlayer)
    {
        using TestWorld world = new();
        SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = isFranchisePlayer });
        // The draw is random, so it is repeated 40 times to make an unsuitable challenge likely to
        // show up.
        for (int i = 0; i < 40; i++)
        {
            Engine.ResetChallenges();
            foreach (Challenge challenge in Engine.GetDailyChallenges().Concat(Engine.GetWeeklyChallenges()))
            {
                ChallengeModel model = Engine.ChallengeModels.GetTemplateModelById(challenge.ModelTemplateId)!;
                Assert.False(model.IsTiedToMp(), model.Id);
                // The model must suit the kind of career in both directions: a franchise player
                // gets only models meant for him, and a coach gets none of them. The crown is
                // exempt because it appears in both.
                Assert.True(model.IsEligibleForMyPlayer == isFranchisePlayer || model.Type == ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED, model.Id);
            }
        }
    }

    /// <summary>
    /// Rookies with 0 and 1 points share the range 2 to 5, so a low average still leads to a goal
    /// above zero. With the same 10 points, an elite player is asked for more than a normal one.
    /// </summary>
    [Theory]
    [InlineData(SportsPlayer.PlayerLevelRookie, 0, 2, 5)]
    [InlineData(SportsPlayer.PlayerLevelRookie, 1, 2, 5)]
    [InlineData(SportsPlayer.PlayerLevelNormal, 10, 25, 55)]
    [InlineData(SportsPlayer.PlayerLevelElite, 10, 50, 100)]
    public void Whoever_plays_little_is_asked_for_little(int level, int points, int least, int most)
    {
        using TestWorld world = new();
        SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        BasketballPlayer player = Team.ListPlayers[0];
        player.ResetAllCareerStatsForMyPlayer();
        // One finished game gives the player a season to average over. The free throws are set
        // afterwards and count one point each, so 10 of them stand for 10 points in that game.
        player.FinishGame(true, true, 0, false, null);
        (player.PlayerLevel, player.SeasonFreeThrowsMade) = (level, points);
        MyPlayerEngine.GetInstance().CreateFranchisePlayer(player, false, false);
        ChallengeModel model = Engine.ChallengeModels.GetTemplateModelById("my_d_points")!;

        // The goal varies from draw to draw, so 50 draws are held against the range.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.InRange(ChallengeDraw.Make(model, true, 0).ValueToAchieve, least, most));
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void The_online_arena_is_asked_for_as_soon_as_its_door_opens(int level, bool expected)
    {
        using TestWorld world = new();
        SmallLeague.Found(new SeasonConfig());
        // Fits takes no level as an argument; it depends on the account saved here, which must be
        // stored before the call.
        StudioCache.GetInstance().SaveUserAccount(new StudioUser { PlayerLevel = level });

        Assert.Equal(expected, ChallengeDraw.Fits(Engine.ChallengeModels.GetTemplateModelById("d_arena")!));
    }

    [Fact]
    public void First_steps_follow_each_other_and_never_expire()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(clock: clock);
        SmallLeague.Found();
        Engine.UpdateChallenges();
        clock.Now = Monday.AddDays(60);
        Engine.UpdateChallenges();
        // Sixty days later the single first step is still open, and no other has joined it.
        Assert.Equal([0], List());

        Array.ForEach([StarterChallenge.SeeLineup, StarterChallenge.WinMatch, StarterChallenge.CoachAfterFirstWeek], Engine.AccomplishStarterChallenge);
        Engine.AccomplishStarterChallenge(StarterChallenge.CoachInSecondHalf);
        // Finished steps stay in the list beside those they have opened. Four steps were reported,
        // yet only three wait for payment, so reporting a step does not by itself make it count.
        Assert.Equal([0, 1, 10, 2, 4, 6, 7], List());
        Assert.Equal([0, 1, 4], Engine.GetWaitingChallenges().Select(challenge => challenge.StarterId));

        static IEnumerable<int> List() => Engine.GetStarterChallenges().Select(challenge => challenge.StarterId);
    }

    [Fact]
    public void A_career_that_changes_its_mode_keeps_what_is_won()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        Engine.UpdateChallenges();
        Challenge won = Engine.GetWeeklyChallenges()[0];
        won.SetProgress(won.ValueToAchieve);
        // Only the mode changes, not the clock, so the true result of the next update comes from
        // the mode alone.
        season.GetSeasonConfig().IsMyFranchisePlayerMode = true;

        Assert.True(Engine.UpdateChallenges());

        // Templates for franchise players start with "my_". The won challenge is the only other
        // one allowed to stay, so three of the four weekly ones are new.
        Assert.Equal([won], Engine.GetWeeklyChallenges().Where(challenge => !challenge.ModelTemplateId.StartsWith("my_", StringComparison.Ordinal)));
        Assert.Equal(4, Engine.GetWeeklyChallenges().Count);
    }

    private static void Restart()
    {
        // Saves still waiting must be written before the restart, or the game would reload an
        // older state.
        SaveManager.WriteWaiting();
        DataContainer.Instance.RestartGame();
    }
}
