/*
 * Moves the clock forward, back and far away between calls to the studio, and checks that modes
 * stay playable, rewards are paid once and progress returns with its date. Each test enters a
 * TestWorld with its own clock and logs in before it asks the studio anything; a career or a
 * lineup comes first where the games need one. The usual pattern is to do something on the first
 * day, step away and back by whole days, and compare what the studio answers on each date. Some
 * tests also follow the state kept on the game's side, in PassOffice and DungeonEngine, which has
 * to be brought up to date after a jump.
 */
using System.Diagnostics;
using System.Globalization;
using static Vexa.Game.Tests.Studio.StudioAccounts;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Tests.Studio;

/// <summary>The studio lives by the player's clock, which may show anything.</summary>
public sealed class WildClockTests
{
    /// <summary>
    /// The order matters: the days run ahead to 2099, return to the first day, drop to 1970 and
    /// come back. They include a Sunday with the Monday after it, a year's end and a leap day, so
    /// borders are crossed in both directions.
    /// </summary>
    private static readonly string[] Days =
        ["2026-03-02", "2026-03-08", "2026-03-09", "2031-12-31", "2032-02-29", "2099-07-04", "2026-03-02", "2001-01-01", "1970-01-02", "2026-03-16", "2061-10-10", "2026-03-17"];

    [Fact]
    public async Task Every_mode_can_be_played_whatever_day_it_is()
    {
        StoppedClock clock = new(Read(Days[0]));
        using TestWorld world = new(seed: 31, clock: clock);
        await SampleCareer.Found();
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        MpCityTeam club = await CityDeskTests.Found(session);

        // The same session, lineup and club serve every day. What was stored under one date is
        // thus still there when the next one, perhaps decades earlier, is asked for.
        foreach (string day in Days)
        {
            clock.Now = Read(day);
            // Two games a day, so the second meets what the first has just stored, such as a
            // tournament already joined.
            for (int game = 0; game < 2; game++)
            {
                RankedGame ranked = (RankedGame)(await RankedGame.Find(session))!;
                // The opponent arrives as JSON and is turned into a team to play the match. Its
                // result is then reported to the other modes too; only the city game plays its
                // own.
                OnlineMatch match = await OnlineMatch.Play(own, JsonConverter.FromJson<BasketballTeam>(ranked.Opponent.TeamAsJson!)!);
                Assert.False((await ranked.Report(session, match))!.IsError, day);
                Assert.False((await StudioApi.JoinTournament(session, 2))!.IsError, day);
                StudioUser rival = (await StudioApi.PlayContestGame(session))!;
                Assert.True((await StudioApi.OnContestGamePlayed(session, rival.GamerTag, match))!.Success, day);
                rival = (await StudioApi.PlayWeeklyLiveEventGame(session))!;
                Assert.True((await StudioApi.OnWeeklyLiveEventGamePlayed(session, rival.GamerTag, match, 1))!.Success, day);
                Assert.NotNull((await StudioApi.PlayTowerGame(session))!.Team);
                Assert.NotNull(await StudioApi.OnTowerGamePlayed(session, match));
                Assert.NotNull(await StudioApi.PlayLiveEventGame(session));
                Assert.True((await StudioApi.OnLiveEventGameEnded(session, match, 1))!.Success, day);
                // The flag is true in the first game and false in the second, and the report must
                // carry the same value as the request.
                MpCityTeam neighbor = (await StudioApi.PlayCityModeGame(session, game == 0))!;
                OnlineMatch street = await CityMatch.Play(club, neighbor);
                Assert.True((await StudioApi.OnCityGamePlayed(session, neighbor.GamerTag, street.HomeScore, street.VisitorScore, game == 0))!.Success, day);
            }

            MpTournament contest = (await StudioApi.GetTournamentInfo(session))!;
            // Both times are in Unix milliseconds and must lie ahead of the day shown. An end kept
            // from an earlier date would fail once the clock has jumped past it.
            Assert.True(contest.EndDate > clock.Now.ToUnixTimeMilliseconds() && contest.NextResetTime > clock.Now.ToUnixTimeMilliseconds(), day);
            Assert.True((await StudioApi.GetTowerData(session))!.EndTowerModeTs >= contest.EndDate, day);
            Assert.Equal(8, contest.FranchisePoints.Count);
            foreach (PassType type in Enum.GetValues<PassType>())
            {
                Assert.NotNull((await StudioCache.GetInstance().LoadPass(type, session))?.GetFreeBattlePass());
            }

            Assert.True((await StudioApi.GetDailyLiveEvent(session))!.IsOpen(), day);
            // The manager holds events of its own, so it is renewed for the new day before its
            // active event is asked for.
            await LiveOpsManager.GetInstance().Renew();
            Assert.NotNull(LiveOpsManager.GetInstance().GetActiveSoloEventById());
            Assert.Equal(9, (await LiveOpsManager.GetInstance().LoadRemoteMpCalendar())!.Count);
            Assert.NotNull(await StudioApi.GetInboxMessages(session));
            Assert.NotEmpty((await StudioApi.GetMpHistory(session))!);
            Assert.True((await StudioApi.GetMpPlayerHistory(session, BackendAccount.Instance.GetGamerTag()))!.Success, day);

            // All that tells of the player tells the same.
            StudioUser user = (await StudioApi.GetUserAccount(session))!;
            // The rank is worked out for the account and for the board; both must agree on a wrong
            // day too.
            Assert.Equal(user.WorldwideRank, FindOwn(await StudioApi.GetWorldRankingsLeaderboardData(session)).Rank);
            // Pairs each board with the account's field for the same number. The tower board's
            // score is the level reached.
            foreach ((string board, int score) in new[] { ("elo", user.Elo), ("contestPoints", user.ContestPoints), ("towerPoints", user.TowerLevel), ("weeklyLiveEventPoints", user.WeeklyLiveEventPoints) })
            {
                Assert.Equal(score, FindOwn(await StudioApi.GetLeaderboardData(session, board)).Score);
            }
        }
    }

    [Fact]
    public async Task A_clock_that_is_turned_on_and_back_brings_no_reward_again_and_takes_no_floor()
    {
        StoppedClock clock = new(Read(Days[0]));
        using TestWorld world = new(seed: 32, clock: clock);
        await SampleCareer.Found();
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        // The outcome depends on chance even against a team made with 10, so the match is played
        // again until it is won. That one win is then reported for the ranked games and the tower.
        OnlineMatch won;
        do
        {
            won = await OnlineMatch.Play(own, CoachTeams.Create("weak", new TeamAvatar("", "Weak", "#808080", ""), 10, 0));
        }
        while (!won.HasWon);

        // These wins come before the claim below, which has to succeed for the later refusals to
        // mean anything.
        for (int game = 0; game < 3; game++)
        {
            string? opponent = (await StudioApi.PlayRankedGame(session))!.GamerTag;
            await StudioApi.OnRankedGamePlayed(session, opponent, won);
        }

        // OpenPass also opens the season in PassOffice, which must happen before Take records the
        // step there.
        BattlePassStep first = (await OpenPass(session)).GetFreeBattlePass()!.ListSteps[0];
        // The studio grants the step first, and only then does PassOffice note it. The two records
        // are separate, and the test checks both.
        Assert.True((await StudioApi.ClaimBattlePassReward(false, first.Id, PassType.MP, session))!.Success);
        PassOffice.Take(PassType.MP, first, isPremium: false);

        await StudioApi.PlayTowerGame(session);
        int floors = (await StudioApi.OnTowerGamePlayed(session, won))!.TowerLevel;
        // The steps lead to day 35, back to 0, to day -35 and to 0 again, so the right day is
        // reached once from each side.
        foreach (int days in new[] { 35, -35, -35, 35 })
        {
            clock.Now += TimeSpan.FromDays(days);
            await OpenPass(session);
            // The step claimed on the first day stays refused on every date, also where the clock
            // shows another season.
            Assert.Equal("studio_refused_step", (await StudioApi.ClaimBattlePassReward(false, first.Id, PassType.MP, session))!.ErrorType);
            // Away from the first day the tower counts 0 floors; on it the floor won before is
            // there again.
            Assert.Equal(clock.Now == Read(Days[0]) ? floors : 0, (await StudioApi.GetUserAccount(session))!.TowerLevel);
        }

        // The tower win was worth one floor, so the comparisons above were not between zeros.
        // PassOffice must still know the claimed step after its season was opened again on four
        // dates.
        Assert.Equal((1, first.Id), (floors, PassOffice.GetProgression(PassType.MP).LastClaimedFreeRewardLevel));
    }

    [Fact]
    public async Task A_clock_that_was_wrong_for_a_moment_takes_no_points()
    {
        StoppedClock clock = new(Read(Days[0]));
        using TestWorld world = new(seed: 34, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        // The week's id goes along with the report, and its first task supplies the opponent for
        // the one match used in all three events.
        MpTaskWeek week = (await StudioApi.GetTasks())!.Event!;
        OnlineMatch match = await OnlineMatch.Play(own, week.ListTasks[0].Team!.CreateBasketballTeam());
        int score = (await StudioApi.OnTaskGamePlayed(session, 0, match, week.Id))!.Score;
        // The side is picked before the game, so that the matchup's points have a side to belong
        // to.
        await StudioApi.PickDailyMatchupSide(1, session);
        await StudioApi.PlayDailyMatchup(session);
        int pulled = (await StudioApi.OnDailyMatchupPlayed(session, match))!.Points;
        await StudioApi.PlayLiveEventGame(session);
        int ridden = (await StudioApi.OnLiveEventGameEnded(session, match, 1))!.Points;
        // Visits day 14, day 0, day -14 and day 0 again, so that a later and an earlier date are
        // each followed by a return.
        foreach (int days in new[] { 14, -14, -14, 14 })
        {
            clock.Now += TimeSpan.FromDays(days);
            // Whole days are added and taken off, so the clock comes back to exactly the same noon
            // and equality is enough.
            bool isRight = clock.Now == Read(Days[0]);
            Assert.Equal(isRight ? score : 0, (await StudioApi.GetTaskProgress(session))!.TotalScore);
            MpDailyMatchupUserProfile rope = (await StudioApi.GetDailyMatchupProfile(session))!;
            // On another date no side is picked (-1) and no points count. On the right one both
            // are back without being picked or played again.
            Assert.Equal(isRight ? (1, pulled) : (-1, 0), (rope.Side, rope.Points));
            Assert.Equal(isRight ? ridden : 0, FindOwn(await StudioApi.GetLeaderboardData(session, "liveEventPoints")).Score);
        }
    }

    /// <summary>A look with a wrong date pays what lies in the till that day, once. What the right days bring stays the same.</summary>
    [Theory]
    [InlineData(7, 8)]
    [InlineData(365, 1)]
    public async Task A_clock_that_goes_back_and_forth_pays_each_day_and_each_week_once(int days, int daysUntilPay)
    {
        StoppedClock clock = new(Read(Days[0]));
        using TestWorld world = new(seed: 35, clock: clock);
        string? session = await LogIn();
        await CityDeskTests.Found(session);
        // Both dates are seen once before anything is compared, so whatever they pay has already
        // been paid when the coins and gifts are noted.
        await Look(days);
        await Look(-days);
        (int coins, int gifts) = await Look(0);
        // The second visit to the far date may pay nothing, or the totals back on the first day
        // would differ.
        await Look(days);
        Assert.Equal((coins, gifts), await Look(-days));

        // The next morning pays that has not been seen yet.
        Assert.InRange((await Look(daysUntilPay)).Coins, coins + 1, int.MaxValue);

        // Looking is what collects: each call reads the city profile and the items at the new
        // date. A step of 0 only reads again. The last look of the test lands on day 8 after trips
        // to day 7, and on day 1 after trips to day 365; neither has been looked at before.
        async Task<(int Coins, int Gifts)> Look(int passed)
        {
            clock.Now += TimeSpan.FromDays(passed);
            return ((await StudioApi.GetMyCityProfile(session))!.SoftCurrency, (await BackendAccount.Instance.LoadPlayerItems())!.Count);
        }
    }

    [Fact]
    public async Task A_look_with_an_earlier_date_costs_no_reward()
    {
        StoppedClock clock = new(Read(Days[0]));
        using TestWorld world = new(seed: 36, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        OnlineMatch match = await OnlineMatch.Play(own, CoachTeams.Create("weak", new TeamAvatar("", "Weak", "#808080", ""), 10, 0));
        string? rival = (await StudioApi.PlayWeeklyLiveEventGame(session))!.GamerTag;
        Assert.True((await StudioApi.OnWeeklyLiveEventGamePlayed(session, rival, match, 1))!.Success);
        // Lands one week before the ride and then one week after it. The early look must leave the
        // ride unsettled, so that the later one can still close it.
        foreach (int days in new[] { -7, 14 })
        {
            clock.Now += TimeSpan.FromDays(days);
            await StudioApi.GetUserAccount(session);
        }

        // The letter about the ride shows that its week was settled despite the look at an earlier
        // date.
        Assert.Contains((await StudioApi.GetInboxMessages(session))!, letter => letter.Id.StartsWith("Ride", StringComparison.Ordinal));
    }

    [Fact]
    public async Task A_run_below_the_arena_waits_until_the_clock_is_right_again()
    {
        StoppedClock clock = new(Read(Days[0]));
        using TestWorld world = new(seed: 37, clock: clock);
        string? session = await LogIn();
        // The engine takes its dungeons from what the studio loads for the current date, so this
        // comes before the start and again after each jump.
        await StudioCache.GetInstance().LoadDungeons(session);
        DungeonEngine engine = DungeonEngine.GetInstance();
        engine.StartDungeon(engine.GetDungeonTeam(MatchTeams.Create("Seattle")).CreateRunTeam(), engine.CurrentDungeonMetadatas!.ListMetadatas[0], new Dictionary<string, string>(), new Dictionary<string, string>());
        DungeonPlayerData begun = engine.GetDungeonPlayerData()!;
        // Step 3 marks this run. It must be saved, since the end of the test looks for the stored
        // run with this progress and not for a new one.
        begun.CurrentStep = 3;
        engine.SaveDungeonPlayerData();
        // The run belongs to the week loaded, so there is nothing to change.
        Assert.False(engine.ChangeWeek());

        clock.Now += TimeSpan.FromDays(7);
        await StudioCache.GetInstance().LoadDungeons(session);
        // The new week has no run of its own: ChangeWeek answers true and the engine shows none.
        // The old run is set aside, not deleted, as the way back proves.
        Assert.True(engine.ChangeWeek());
        Assert.Null(engine.GetDungeonPlayerData());

        clock.Now -= TimeSpan.FromDays(7);
        await StudioCache.GetInstance().LoadDungeons(session);
        // Here the week has changed as well, yet the answer is false, because the stored run fits
        // the loaded week again. It returns with the same dungeon and step.
        Assert.False(engine.ChangeWeek());
        Assert.Equal((begun.DungeonId, 3), (engine.GetDungeonPlayerData()!.DungeonId, engine.GetDungeonPlayerData()!.CurrentStep));
    }

    [Fact]
    public async Task Whoever_was_away_for_two_weeks_is_told_at_once_what_has_happened()
    {
        TimeSpan longest = TimeSpan.FromMilliseconds(500);
        StoppedClock clock = new(Read(Days[0]));
        using TestWorld world = new(seed: 33, clock: clock);
        string? session = await LogIn();
        // The first round isn't timed. It does the work of a first start, so the timed rounds
        // measure only the two weeks that have passed.
        await Ask();
        List<TimeSpan> answers = [];

        // Other tests and programs run beside this one, and most answers wait for them. One quick answer is enough.
        while (answers.Count < 20 && !answers.Exists(answer => answer < longest))
        {
            // Each try moves on another 14 days, so there are always two new weeks to work out and
            // no answer can come from the try before. After 20 slow tries the loop gives up and
            // the check below fails.
            clock.Now += TimeSpan.FromDays(14);
            long start = Stopwatch.GetTimestamp();
            await Ask();
            answers.Add(Stopwatch.GetElapsedTime(start));
        }

        Assert.InRange(answers.Min(), TimeSpan.Zero, longest);

        async Task Ask()
        {
            await StudioApi.GetUserAccount(session);
            await StudioApi.GetTournamentInfo(session);
            await StudioApi.GetTowerData(session);
            await StudioApi.GetBattlePasses(session);
            await StudioApi.GetLeaderboardData(session, "elo");
            await StudioApi.GetInboxMessages(session);
            await StudioApi.GetJourneyLeagueInfo(session);
        }
    }

    /// <summary>
    /// Single throws when the player is missing from the board or stands on it twice, so each use
    /// checks that as well.
    /// </summary>
    private static StudioUser FindOwn(List<StudioUser>? board) => board!.Single(coach => coach.GamerTag == BackendAccount.Instance.GetGamerTag());

    /// <summary>
    /// Loads the pass for the current date and opens its season in PassOffice, so it has to be
    /// called again after each jump of the clock.
    /// </summary>
    private static async Task<BattlePassMetadatas> OpenPass(string? session)
    {
        BattlePassMetadatas pass = (await StudioCache.GetInstance().LoadBattlePasses(session))!;
        PassOffice.OpenSeason(PassType.MP, pass.SeasonIndex);
        return pass;
    }

    /// <summary>
    /// Reads a day as noon in UTC, whatever the machine's time zone or culture: "2026-03-02"
    /// becomes 12:00 UTC on 2 March 2026.
    /// </summary>
    private static DateTimeOffset Read(string day) => DateTimeOffset.Parse(day + "T12:00:00Z", CultureInfo.InvariantCulture);
}
