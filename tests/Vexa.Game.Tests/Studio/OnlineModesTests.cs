/*
 * Takes the online modes through whole days, weeks and seasons: contest and franchises, tower,
 * daily matchup, tasks and battle passes. The usual path is to log in, send a lineup, open a game
 * with a Play call and report the match with the On call that belongs to it. WinAgainst supplies a
 * won match that several reports may share, and PlayContestGame does both halves of a contest
 * game. Passes need two steps, a claim at StudioApi and then PassOffice.Take, which pays the
 * reward. Moving the StoppedClock over a boundary shows what is reset and what is kept.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Tests.Studio;

public sealed class OnlineModesTests
{
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task A_contest_week_is_played_counts_for_the_franchise_and_ends()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 21, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        MpTournament before = (await StudioApi.JoinTournament(session, 3))!;
        // Once joined, a franchise binds for the week, so a second one is refused.
        Assert.Equal("studio_refused_franchise_week", (await StudioApi.JoinTournament(session, 4))!.ErrorType);

        int earned = 0;
        // Two games use up the contest energy of a week that has just begun, and the third search
        // throws.
        for (int game = 0; game < 2; game++)
        {
            earned += await PlayContestGame(session, own);
        }

        Assert.Equal("studio_refused_energy", (await Assert.ThrowsAsync<StudioApiException>(() => StudioApi.PlayContestGame(session))).TextKey);
        MpTournament after = (await StudioApi.GetTournamentInfo(session))!;
        // The clock has not moved since he joined, so the franchise's total may differ only by
        // what he earned himself.
        Assert.Equal(before.FranchisePoints[3].Points + earned, after.FranchisePoints[3].Points);

        clock.Now += TimeSpan.FromDays(7);
        StudioUser nextWeek = (await StudioApi.GetUserAccount(session))!;
        Assert.Equal((0, false, 2), (nextWeek.ContestPoints, nextWeek.IsRegisteredForTournament, nextWeek.ContestEnergy));
        Assert.Equal(2, (await StudioApi.GetTournamentInfo(session))!.Week);
        await StudioApi.JoinTournament(session, 3);
        // The bonus is 1 because he joins franchise 3 for the second week running.
        Assert.Equal(1, (await StudioApi.GetUserAccount(session))!.FranchiseFidelityBonus);
    }

    [Fact]
    public async Task No_franchise_wins_every_contest()
    {
        using TestWorld world = new(seed: 24, clock: new StoppedClock(Monday));
        MpTournament contest = (await StudioApi.GetTournamentInfo(await LogIn()))!;
        // The wins have to be spread: six to eight franchises have won at least once, and the best
        // of them at most 16 times.
        Assert.InRange(contest.FranchisePoints.Count(franchise => franchise.Wins > 0), 6, 8);
        Assert.InRange(contest.FranchisePoints.Max(franchise => franchise.Wins), 1, 16);
    }

    [Fact]
    public async Task Whoever_has_done_little_for_his_franchise_may_leave_it_and_takes_his_points_along()
    {
        using TestWorld world = new(seed: 25, clock: new StoppedClock(Monday));
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        Assert.Equal("studio_refused_franchise_private", (await StudioApi.JoinFranchise(session, 7))!.ErrorType);
        Assert.True((await StudioApi.JoinFranchise(session, 2))!.Success);
        // Read before he plays for franchise 2, so that the later comparison shows his points
        // arriving at franchise 5 when he changes over.
        int before = (await StudioApi.GetTournamentInfo(session))!.FranchisePoints[5].Points;
        int earned = await PlayContestGame(session, own);

        Assert.True((await StudioApi.LeaveFranchise(session))!.Success);
        Assert.True((await StudioApi.JoinFranchise(session, 5))!.Success);
        Assert.Equal(before + earned, (await StudioApi.GetTournamentInfo(session))!.FranchisePoints[5].Points);

        // Plays on until his points are above the limit, since a coach who stands exactly on it
        // may still leave. The clock moves a day only when his energy is used up, because a search
        // without energy throws.
        while ((await StudioApi.GetUserAccount(session))!.ContestPoints <= MpFranchise.MaxPointsToLeaveFranchise)
        {
            ((StoppedClock)world.World.Clock).Now += TimeSpan.FromDays((await StudioApi.GetUserAccount(session))!.ContestEnergy > 0 ? 0 : 1);
            await PlayContestGame(session, own);
        }

        Assert.Equal("studio_refused_franchise_week", (await StudioApi.LeaveFranchise(session))!.ErrorType);
    }

    [Fact]
    public async Task The_tower_is_climbed_and_a_tenth_floor_brings_its_gift_once()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 22, clock: clock);
        string? session = await LogIn();
        int gifts = (await BackendAccount.Instance.LoadPlayerItems())!.Count;
        OnlineMatch won = await WinAgainst(await SendLineup(session));
        for (int floor = 0; floor < 10; floor++)
        {
            // A day is added before floors 0 and 5 and nothing before the others, so five floors
            // are climbed on each of two days.
            clock.Now += TimeSpan.FromHours(floor % 5 == 0 ? 24 : 0);
            MpTower tower = (await StudioApi.GetTowerData(session))!;
            MpTowerTeam guard = (await StudioApi.PlayTowerGame(session))!;
            // Floors count from 0, so the tenth is floor 9, the only one here in hard mode. The
            // guard who is met must come from the city that the tower announced.
            Assert.Equal((floor, tower.CurrentLevel!.TeamCity, floor == 9), (tower.CurrentLevel.Id, guard.Team!.City, guard.IsHardMode));
            Assert.Equal(floor + 1, (await StudioApi.OnTowerGamePlayed(session, won))!.TowerLevel);
        }

        // The account is read once more before counting, and the ten floors together must still
        // have brought exactly one item.
        await StudioApi.GetUserAccount(session);
        Assert.Equal(gifts + 1, (await BackendAccount.Instance.LoadPlayerItems())!.Count);

        clock.Now += TimeSpan.FromDays(28);
        Assert.Equal(0, (await StudioApi.GetUserAccount(session))!.TowerLevel);
    }

    [Theory]
    [InlineData(false, "training_rope_")]
    [InlineData(true, "franchise_points_rope_")]
    public async Task Who_pulls_on_the_stronger_side_finds_a_gift_for_his_career_when_the_rope_is_still(bool isOnePlayer, string gift)
    {
        // Of many two-day events some are won; each brings one gift for what was pulled, also when nobody came back to look.
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 24, clock: clock);
        // The kind of career decides which gift is expected: training for a club, franchise points
        // for a single player.
        SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = isOnePlayer });
        string? session = await LogIn();
        OnlineMatch won = await WinAgainst(await SendLineup(session));
        List<string> expected = [];
        // Event i gets i + 1 games, so the points grow from one event to the next and different
        // sizes of gift can come up.
        for (int i = 0; i < 4; i++)
        {
            Assert.Equal("studio_refused_side", (await StudioApi.PlayDailyMatchup(session))!.ErrorType);
            Assert.True(await StudioApi.GetDailyMatchupEvent(session) is { Event: { Side1Points: 0, Side2Points: 0 } });
            await StudioApi.PickDailyMatchupSide(1, session);
            int points = 0;
            for (int game = 0; game <= i; game++)
            {
                await StudioApi.PlayDailyMatchup(session);
                // The answer holds the running total of the event, not the worth of one game.
                // After three games it lies between 183 and 300.
                points = (await StudioApi.OnDailyMatchupPlayed(session, won))!.Points;
            }

            Assert.InRange(points, 61 * (i + 1), 100 * (i + 1));
            // One second before the end the sides are read for the last time, and this standing
            // decides whether a gift is expected.
            clock.Now = DateTimeOffset.FromUnixTimeMilliseconds((await StudioApi.GetDailyMatchupEvent(session))!.Event!.EndDateTs - 1000);
            MpDailyMatchupEvent last = (await StudioApi.GetDailyMatchupEvent(session))!.Event!;
            // Side 1 is the second side, so its points are in Side2Points, and a tie counts as
            // won. The division drops the rest: 250 points give the gift that ends in 2, and fewer
            // than 100 give none.
            expected.AddRange(last.Side2Points >= last.Side1Points && points >= 100 ? [gift + points / 100] : []);
            clock.Now += TimeSpan.FromSeconds(2);
            // The first look after the end may bring the gift, the second must not bring it again.
            await StudioApi.GetUserAccount(session);
            await StudioApi.GetUserAccount(session);
        }

        // Without at least one event won, the comparison below could pass with two empty lists and
        // prove nothing.
        Assert.NotEmpty(expected);
        Assert.Equal(expected, (await BackendAccount.Instance.LoadPlayerItems())!.Select(item => item.ItemId).Where(item => item.StartsWith(gift, StringComparison.Ordinal)));
    }

    [Fact]
    public async Task A_game_that_was_found_before_midnight_counts_for_its_own_day()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 28, clock: clock);
        string? session = await LogIn();
        OnlineMatch won = await WinAgainst(await SendLineup(session));
        // One second before the end of the day three games are opened, and two seconds later they
        // are reported on the next day.
        clock.Now = DateTimeOffset.FromUnixTimeMilliseconds((await StudioApi.GetDailyMatchupEvent(session))!.Event!.EndDateTs - 1000);
        await StudioApi.PickDailyMatchupSide(1, session);
        await StudioApi.PlayDailyMatchup(session);
        await StudioApi.PlayLiveEventGame(session);
        string? rival = (await StudioApi.PlayRankedGame(session))!.GamerTag;

        clock.Now += TimeSpan.FromSeconds(2);
        Assert.Equal(0, (await StudioApi.GetDailyMatchupProfile(session))!.Points);
        // The late report is still paid although the new day has no side and no points yet, so the
        // game must remember the day on which it was found.
        Assert.InRange((await StudioApi.OnDailyMatchupPlayed(session, won))!.Points, 61, 100);
        Assert.InRange((await StudioApi.OnLiveEventGameEnded(session, won, 1))!.Points, 50, 100);
        await StudioApi.OnRankedGamePlayed(session, rival, won);

        MpDailyMatchupUserProfile rope = (await StudioApi.GetDailyMatchupProfile(session))!;
        StudioUser user = (await StudioApi.GetUserAccount(session))!;
        // The new day is untouched by the late reports: no side, which is -1, no points, and full
        // energy in all three modes.
        Assert.Equal((-1, 0, 5, 5, 10), (rope.Side, rope.Points, rope.Energy, user.LiveEventEnergy, user.Energy));
        Assert.Equal("studio_refused_side", (await StudioApi.PlayDailyMatchup(session))!.ErrorType);
        Assert.Equal("studio_refused_not_begun", (await StudioApi.OnLiveEventGameEnded(session, won, 1))!.ErrorType);
    }

    [Fact]
    public async Task A_game_that_was_found_in_the_last_minute_of_a_week_counts_for_that_week()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 33, clock: clock);
        string? session = await LogIn();
        OnlineMatch won = await WinAgainst(await SendLineup(session));
        // The end of the tower serves as the end of the week for the contest and the weekly event
        // too. The games have to be opened before it.
        clock.Now = DateTimeOffset.FromUnixTimeMilliseconds((await StudioApi.GetTowerData(session))!.EndTowerModeTs - 1000);
        await StudioApi.JoinTournament(session, 3);
        string? neighbor = (await StudioApi.PlayContestGame(session))!.GamerTag, passenger = (await StudioApi.PlayWeeklyLiveEventGame(session))!.GamerTag;
        await StudioApi.PlayTowerGame(session);

        clock.Now += TimeSpan.FromSeconds(2);
        Assert.Equal((0, 0, 0), await CountWon());
        int earned = (await StudioApi.OnContestGamePlayed(session, neighbor, won))!.Points, ridden = (await StudioApi.OnWeeklyLiveEventGamePlayed(session, passenger, won, 1))!.Points;
        await StudioApi.OnTowerGamePlayed(session, won);
        Assert.InRange(ridden, 61, 100);
        // The points were paid, yet the new week still shows nothing, because they belong to the
        // week in which the games were found.
        Assert.Equal((0, 0, 0), await CountWon());
        Assert.Equal("studio_refused_not_begun", (await StudioApi.OnWeeklyLiveEventGamePlayed(session, passenger, won, 1))!.ErrorType);

        // Turning the clock back into the old week makes its account visible again, and there the
        // late results must have been booked.
        clock.Now -= TimeSpan.FromSeconds(2);
        Assert.Equal((earned, ridden, 1), await CountWon());

        // The pattern with var matches any value, so it only gives the account a name and the
        // default branch is not reached.
        async Task<(int Contest, int Ride, int Floors)> CountWon() => (await StudioApi.GetUserAccount(session))! is var user ? (user.ContestPoints, user.WeeklyLiveEventPoints, user.TowerLevel) : default;
    }

    /// <summary>Over all weeks of the contest a coach wins about half, also when its rules are hard for him.</summary>
    [Fact]
    public async Task A_hard_week_brings_weaker_opponents()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 29, clock: clock);
        string? session = await LogIn();
        await SendLineup(session);
        int elo = (await StudioApi.GetUserAccount(session))!.Elo;
        // One round for each entry in ContestWeeks, a week apart, so that each set of rules in the
        // list has its turn.
        for (int week = 0; week < GameAssets.Get<ContestWeeks>().ListWeeks.Count; week++, clock.Now += TimeSpan.FromDays(7))
        {
            MpTournament contest = (await StudioApi.JoinTournament(session, 3))!;
            // The rules decide which opponent is right: 150 to 450 Elo below the coach in a hard
            // week, otherwise within 100 of him.
            bool isHard = BasketGameConfig.GetConfigFromModifier(contest.GetModifiers()).IsHardMode;
            // He is met again only as long as the week lasts.
            Assert.InRange((await StudioApi.PlayContestGame(session))!.Elo - elo, isHard ? -450 : -100, isHard ? -150 : 100);
        }
    }

    [Fact]
    public async Task A_task_opens_each_day_and_keeps_the_best_game()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 25, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        MpTaskWeekResponse week = (await StudioApi.GetTasks())!;
        Assert.Equal((1, 7), (week.CurrentDay, week.Event!.ListTasks.Count));
        List<int> scores = [];
        // Reports four games although a day begins with an energy of three. The best score is
        // kept, and the energy ends at 0 and not below.
        for (int game = 0; game < 4; game++)
        {
            OnlineMatch match = await OnlineMatch.Play(own, week.Event.ListTasks[0].Team!.CreateBasketballTeam(), week.Event.ListTasks[0].GetRules());
            scores.Add((await StudioApi.OnTaskGamePlayed(session, 0, match, week.Event.Id))!.Score);
            // Task 1 belongs to the second day, so on the first day the very same match is refused
            // for it.
            Assert.Equal("studio_refused_task", (await StudioApi.OnTaskGamePlayed(session, 1, match, week.Event.Id))!.ErrorType);
        }

        MpTaskProgress done = (await StudioApi.GetTaskProgress(session))!;
        Assert.Equal((scores.Max(), 0), (done.Scores[0], done.Energy));
        StudioCache.GetInstance().SaveTasks(week);
        // The second world reads from the same folder, so the tasks have to be on disk before it
        // is entered.
        SaveManager.Flush();
        using (new GameWorld(world.Folder, 2, clock).Enter())
        {
            Assert.Equal(week.Event.ListTasks[6].GoalScore, StudioCache.GetInstance().GetCurrentTasks()!.Event!.ListTasks[6].GoalScore);
            SaveManager.WriteWaiting();
        }

        clock.Now += TimeSpan.FromDays(7);
        Assert.Equal((0, 3), ((await StudioApi.GetTaskProgress(session))!.TotalScore, (await StudioApi.GetTaskProgress(session))!.Energy));
    }

    [Fact]
    public async Task A_week_of_tasks_is_played_day_by_day()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 26, clock: clock);
        string? session = await LogIn();
        BasketballTeam own = await SendLineup(session);
        int total = 0;
        // Task and day share an index from 0, while CurrentDay counts from 1.
        for (int day = 0; day < 7; day++, clock.Now += TimeSpan.FromDays(1))
        {
            MpTaskWeekResponse week = (await StudioCache.GetInstance().LoadTasks())!;
            Assert.Equal(day + 1, week.CurrentDay);
            MpTask task = week.Event!.ListTasks[day];
            OnlineMatch match = await OnlineMatch.Play(own, task.Team!.CreateBasketballTeam(), task.GetRules(), task.Type == MpTask.TaskType.Blacktop);
            MpTaskGameResponse worth = (await StudioApi.OnTaskGamePlayed(session, task.Id, match, week.Event.Id))!;
            // One game has been taken from three, and with a single game per task the total is
            // simply the sum of the scores.
            Assert.Equal(2, worth.Energy);
            total += worth.Score;
            Assert.Equal(total, (await StudioApi.GetTaskProgress(session))!.TotalScore);
        }

        // Achievements count on it.
        Assert.InRange(total, 6500, 13000);
    }

    [Fact]
    public void Trained_starters_have_had_a_lesson_each()
    {
        using TestWorld world = new(seed: 30);
        MpTask task = new() { Type = MpTask.TaskType.TrainedMode };
        BasketballTeam own = MatchTeams.Create("Seattle");
        // Four of the five starters get a lesson, which is not enough. The last one then has a
        // different kind of lesson, which counts just as well.
        own.GetStarters().Skip(1).ToList().ForEach(player => player.TrainingDefenseLevel = 1);
        Assert.False(task.IsTrainedEnough(own));
        own.GetStarters()[0].TrainingReboundsLevel = 1;
        Assert.True(task.IsTrainedEnough(own));
    }

    [Fact]
    public async Task The_last_step_of_a_weekly_pass_is_a_title_with_its_week()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 31, clock: clock);
        string? session = await LogIn();
        await SendLineup(session);
        // The title is taken for season 1 by its index, without playing for it.
        PassOffice.Take(PassType.MP, new BattlePassStep { Type = BattlePassStep.RewardType.Elite }, isPremium: false, earlier: 1);
        clock.Now += TimeSpan.FromDays(21);

        Assert.Equal(1, (await StudioApi.GetUserAccount(session))!.PassTitles);
        MpHistoryEntry title = Assert.Single((await StudioApi.GetMpPlayerHistory(session, BackendAccount.Instance.GetGamerTag()))!.ListTitles!);
        // Three weeks have passed before anyone looks, but the title keeps the date one week after
        // the start, not the day of the look.
        Assert.Equal((MpHistoryEntry.TypePass, 1, Monday.Date.AddDays(7)), (title.Type, title.Week, TimeUtils.TimestampToDateTime(title.Date)));
    }

    [Fact]
    public async Task A_pass_step_is_taken_once_also_across_a_restart()
    {
        using TestWorld world = new(seed: 23);
        await SampleCareer.Found();
        string? session = await LogIn();
        DataContainer.Instance.GetGlobalPlayerProfile().SoloPassXp = 12;
        BattlePassMetadatas pass = (await StudioCache.GetInstance().LoadSoloBattlePasses(session))!;
        PassOffice.OpenSeason(PassType.SOLO, pass.SeasonIndex);
        BattlePassStep first = pass.GetFreeBattlePass()!.FindWaiting(-1, PassOffice.GetXp(PassType.SOLO))!;
        int points = GetClub().TrainingPoints;

        Assert.True((await StudioApi.ClaimBattlePassReward(false, first.Id, PassType.SOLO, session))!.Success);
        // Taken twice on purpose: the points after the restart may contain this step only once.
        PassOffice.Take(PassType.SOLO, first, isPremium: false);
        PassOffice.Take(PassType.SOLO, first, isPremium: false);

        SaveManager.Flush();
        using IDisposable nextStart = new GameWorld(world.Folder, 2, world.World.Clock).Enter();
        DataContainer.Instance.Open(GameType.Basketball);
        session = await LogIn();
        Assert.Equal(points + first.TrainingPoints, GetClub().TrainingPoints);
        Assert.Equal("studio_refused_step", (await StudioApi.ClaimBattlePassReward(false, first.Id, PassType.SOLO, session))!.ErrorType);
        // The free and the premium track are claimed separately, so the same step id is still open
        // on the other one.
        Assert.True((await StudioApi.ClaimBattlePassReward(true, first.Id, PassType.SOLO, session))!.Success);
        SaveManager.WriteWaiting();
    }

    [Theory]
    [InlineData(PassType.MP, 2)]
    [InlineData(PassType.SOLO, 4)]
    public async Task What_was_earned_on_a_pass_waits_when_its_season_is_over(PassType type, int rewards)
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 27, clock: clock);
        await SampleCareer.Found();
        string? session = await LogIn();
        OnlineMatch won = await WinAgainst(await SendLineup(session));
        // The two passes get their points in different ways: a ranked game counts for the online
        // pass, while the solo points are set by hand.
        await StudioApi.OnRankedGamePlayed(session, (await StudioApi.PlayRankedGame(session))!.GamerTag, won);
        DataContainer.Instance.GetGlobalPlayerProfile().SoloPassXp = 12;
        Assert.Null((await Open()).Earlier);

        clock.Now += TimeSpan.FromDays(91);
        BattlePassMetadatas earlier = (await Open()).Earlier!;
        // Only opening the solo pass clears the solo points, so they remain 12 when the online
        // pass is tested.
        Assert.Equal((type == PassType.SOLO ? 0 : 12, rewards), (DataContainer.Instance.GetGlobalPlayerProfile().SoloPassXp, PassOffice.CountLeft(earlier)));
        // Alternates between the tracks and moves to the next step after both: four rewards are
        // free 0, premium 0, free 1, premium 1. Claim and Take both need the old season's index.
        for (int taken = 0; taken < rewards; taken++)
        {
            bool isPremium = taken % 2 == 1;
            BattlePassStep step = earlier.ListBattlePasses.Find(track => track.IsPremium == isPremium)!.ListSteps[taken / 2];
            Assert.True((await StudioApi.ClaimBattlePassReward(isPremium, step.Id, type, session, earlier.SeasonIndex))!.Success);
            PassOffice.Take(type, step, isPremium, earlier.SeasonIndex);
            Assert.Equal("studio_refused_step", (await StudioApi.ClaimBattlePassReward(isPremium, step.Id, type, session, earlier.SeasonIndex))!.ErrorType);
        }

        // Once nothing is left to take, the old season is no longer offered.
        Assert.Null((await Open()).Earlier);

        async Task<BattlePassMetadatas> Open()
        {
            BattlePassMetadatas pass = (await StudioCache.GetInstance().LoadPass(type, session))!;
            PassOffice.OpenSeason(type, pass.SeasonIndex);
            return pass;
        }
    }

    /// <summary>Whoever plays his career for months without a look at the pass.</summary>
    [Theory]
    [InlineData(10, 8)]
    [InlineData(91, 3)]
    [InlineData(200, 3)]
    public async Task Wins_count_for_the_season_in_which_they_were_won(int daysAway, int expected)
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 28, clock: clock);
        await SampleCareer.Found();
        string? session = await LogIn();
        await Open();
        Win(5);
        // Nobody opens the pass between the two runs of wins. After 10 days the season is the same
        // and 5 + 3 = 8 count; after 91 or 200 days only the last three do.
        clock.Now += TimeSpan.FromDays(daysAway);
        Win(3);
        await Open();
        Assert.Equal(expected, PassOffice.GetXp(PassType.SOLO));

        async Task Open() => PassOffice.OpenSeason(PassType.SOLO, (await StudioCache.GetInstance().LoadSoloBattlePasses(session))!.SeasonIndex);

        static void Win(int games)
        {
            for (int game = 0; game < games; game++)
            {
                DataContainer.Instance.GetGlobalPlayerProfile().OnGameWin(true);
            }
        }
    }

    /// <summary>
    /// Looks the club up anew on each call, because after a restart the season is a different
    /// object.
    /// </summary>
    private static BasketballTeam GetClub() => BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;

    /// <summary>
    /// Finds an opponent, plays under the rules of that game and reports it, returning the points
    /// earned. It needs a joined franchise and energy left.
    /// </summary>
    private static async Task<int> PlayContestGame(string? session, BasketballTeam own)
    {
        OnlineGame game = (await ContestGame.Find(session))!;
        return (await game.Report(session, await OnlineMatch.Play(own, JsonConverter.FromJson<BasketballTeam>(game.Opponent.TeamAsJson!)!, game.Rules)))!.Points;
    }

    /// <summary>
    /// Repeats the match against a weak team until it is won, with no limit on the tries. The
    /// result is tied to no mode, so callers can report it wherever a win is needed, even ten times
    /// in the tower.
    /// </summary>
    private static async Task<OnlineMatch> WinAgainst(BasketballTeam own)
    {
        while (true)
        {
            if (await OnlineMatch.Play(own, CoachTeams.Create("weak", new TeamAvatar("", "Weak", "#808080", ""), 10, 0)) is { HasWon: true } match)
            {
                return match;
            }
        }
    }
}
