/*
 * Checks that a career step is stored whole or undone whole, in memory as well as on disk, and
 * that steps run one after another. CareerStep.Run reports an error in its result, while
 * CareerStep.Do lets it through to the caller; WhenStored holds back a callback until the step is
 * stored. The larger actions tested here, such as closing a day, booking a match or closing a
 * year, are judged by the same rule. Most checks compare the encoded season before and after,
 * since a failed step may leave a different season object behind.
 */
namespace Vexa.Game.Tests.Core;

public sealed class CareerStepTests
{
    /// <summary>
    /// Looked up on each use, because a failed step can replace the season object and a kept
    /// reference would then show stale data.
    /// </summary>
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [Fact]
    public async Task A_step_that_fails_late_has_never_happened()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        await SampleCareer.Play(1);
        // The encoded bytes stand for the whole season, so a change left behind anywhere in it
        // shows up in one comparison.
        byte[] before = NrbfWriter.Encode(Season);

        CareerStepResult result = await CareerStep.Run(async () =>
        {
            // A full day is played before the throw, so there is real work to undo.
            await SampleCareer.Play(1);
            throw new InvalidOperationException("The lights went out.");
        });

        Assert.Equal("The lights went out.", result.Failure?.Message);
        Assert.Equal(before, NrbfWriter.Encode(Season));
        await SampleCareer.Play(1);
        // One day before the failure and one after it make 2; a 3 would mean that the failed day
        // had stayed.
        Assert.Equal(2, Season.CurrentDay);
    }

    [Fact]
    public async Task A_season_that_is_stored_already_is_not_written_before_a_step()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        BasketballSeason season = await SampleCareer.Found();
        SaveManager.Flush();
        string file = Directory.GetFiles(SaveManager.BaseSavePath, DataContainer.PrefsSeason + ".binary", SearchOption.AllDirectories).Single();

        // Each write moves the file to the version before it.
        season.ListTeams[0].AddTrainingPoints(1);
        // The changed season is written here once, so the version before it differs from what is
        // stored now.
        byte[] stored = await Step();
        Assert.NotEqual(stored, File.ReadAllBytes(SaveFiles.GetPreviousPath(file)));
        // Nothing has changed since. A needless write would move the stored bytes to the previous
        // version and make the two equal.
        await Step();
        Assert.NotEqual(stored, File.ReadAllBytes(SaveFiles.GetPreviousPath(file)));

        season.ListTeams[0].AddTrainingPoints(1);
        // After a new change exactly one write is due, which leaves the former bytes as the
        // previous version. Two writes would have pushed them out.
        Assert.NotEqual(stored, await Step());
        Assert.Equal(stored, File.ReadAllBytes(SaveFiles.GetPreviousPath(file)));

        async Task<byte[]> Step()
        {
            Assert.True((await CareerStep.Run(() => Task.CompletedTask)).IsDone);
            return File.ReadAllBytes(file);
        }
    }

    [Fact]
    public async Task A_day_that_fails_changes_nothing_and_can_be_tried_again()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        BasketballPlayer trained = Season.ListTeams[0].ListPlayers[0];
        // Training changes the season in memory just before the day is closed. It is part of the
        // encoded state, so undoing the day must not undo the training.
        trained.TrainPlayer();
        byte[] before = NrbfWriter.Encode(Season);
        BasketballGameStrategies strategies = GameAssets.Get<BasketballGameStrategies>();

        // The missing list makes closing the day fail. The assets are shared, so the real
        // strategies have to be put back before the next try.
        GameAssets.Replace(new BasketballGameStrategies { ListStrategies = null! });
        CareerStepResult result = await DayClosing.Close(Season);

        Assert.NotNull(result.Failure);
        // The player of the same id is another object now: whoever holds on to players across a
        // failed step has to look them up again.
        Assert.NotSame(trained, Season.GetPlayerById(trained.Id));
        Assert.Equal(before, NrbfWriter.Encode(Season));
        GameAssets.Replace(strategies);
        await SampleCareer.Play(1);
        // Eight wins are one day's eight matches, each counted once in spite of the failed try.
        Assert.Equal((1, 8), (Season.CurrentDay, Season.ListTeamsStats.Sum(stats => stats.Wins)));
    }

    [Fact]
    public async Task A_match_or_a_year_that_can_not_be_stored_counts_once_it_can()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        BasketballGame match = TodaysMatch.Open(Season)!;
        match.PlayToEnd();
        // The journal lies beside the career's folder and bears its name with an ending added;
        // Single holds because one career exists here.
        string journal = Directory.GetDirectories(SaveManager.BaseSavePath, "Save_*").Single() + ".journal";
        await FailOnce(async () => (await MatchBooking.Book(Season, match)).Outcome);
        Assert.Equal(1, Season.ListTeamsStats.Sum(stats => stats.Wins));
        // The pass gets 1 point if the first team has won and 0 otherwise, so a match counted on
        // both tries would show as 2.
        Assert.Equal(match.WinnerTeam.Id == Season.ListTeams[0].Id ? 1 : 0, DataContainer.Instance.GetGlobalPlayerProfile().FpPassXp);

        while (!Season.IsSeasonComplete())
        {
            await SampleCareer.Play(1);
        }

        // Taken before the year is closed, to see that each player ages by one year and not by
        // two, once for each try.
        Dictionary<string, int> ages = Season.GetAllListPlayers().ToDictionary(player => player.Id, player => player.Age);
        await FailOnce(async () => (await SeasonClosing.Close(Season)).Outcome);
        Assert.Equal((2, 1), (DataContainer.Instance.GetPlayer()!.SeasonsCount, DataContainer.Instance.GetSeasonHistory<BasketHistory>().Count));
        Assert.Single(Season.ListTeams.SelectMany(team => team.ListTeamTitles), title => title == SportsTeam.AwardLeagueChampion);
        Assert.All(Season.GetAllListPlayers(), player => Assert.Equal(ages[player.Id] + 1, player.Age));

        byte[] minorTeam = NrbfWriter.Encode(DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!);
        DataContainer.Instance.RestartGame();
        Assert.Equal(minorTeam, NrbfWriter.Encode(DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!));

        // Where the season's file is damaged now, last year doesn't come back in its place.
        SaveManager.Flush();
        // An empty file can't be read as a season, so the restart depends on another version of
        // it. Being in the offseason shows that this version dates from after the year was closed.
        await File.WriteAllBytesAsync(Directory.GetFiles(world.Folder, "PREFS_SEASON.binary", SearchOption.AllDirectories).Single(), [], TestContext.Current.CancellationToken);
        DataContainer.Instance.RestartGame();
        Assert.True(Season.IsOffseason);

        // A folder in the place of the file that decides a step keeps the step from being stored.
        async Task FailOnce(Func<Task<CareerStepResult>> step)
        {
            byte[] before = NrbfWriter.Encode(Season);
            Directory.CreateDirectory(journal);
            Assert.IsType<SaveFileException>((await step()).Failure);
            Assert.Equal(before, NrbfWriter.Encode(Season));
            Directory.Delete(journal);
            // The same delegate runs again, and it asks for Season anew, so the second try works
            // on the season that was put back.
            Assert.True((await step()).IsDone);
        }
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public async Task A_reward_and_its_mark_come_together_or_not_at_all(bool isClick, bool fails)
    {
        using TestWorld world = new();
        DataContainer container = DataContainer.Instance;
        container.Open(GameType.Basketball);
        container.AddNewSave();
        container.SavePlayer(new PlayerProfile { TeamId = "before" });
        // The player is saved with the career and the global profile apart from it, so together
        // they show whether a step covers both.
        container.GetGlobalPlayerProfile().SavesCreated = 1;
        container.SaveGlobalPlayerProfile();
        bool isTold = false;

        if (isClick)
        {
            // Do passes the exception on to the caller, so it has to be the TimeoutException
            // itself and not one wrapped around it.
            Assert.Equal(fails, Record.Exception(() => CareerStep.Do(Claim)) is TimeoutException);
        }
        else
        {
            // Task.Run moves the claim to a pool thread, where its saves and its callback must
            // still count as part of the step.
            Assert.Equal(!fails, (await CareerStep.Run(() => Task.Run(Claim))).IsDone);
        }

        (string?, int) expected = fails ? ("before", 1) : ("after", 7);
        Assert.Equal(expected, (container.GetPlayer()!.TeamId, container.GetGlobalPlayerProfile().SavesCreated));
        // The callback is registered before the saves, yet it may run only if the step gets
        // stored.
        Assert.Equal(!fails, isTold);
        using IDisposable nextStart = world.Restart();
        DataContainer.Instance.Open(GameType.Basketball);
        // The same pair has to come from disk after a restart: ("after", 7) or ("before", 1),
        // never one half of each.
        Assert.Equal(expected, (DataContainer.Instance.GetPlayer()!.TeamId, DataContainer.Instance.GetGlobalPlayerProfile().SavesCreated));

        void Claim()
        {
            container.GetPlayer()!.TeamId = "after";
            container.GetGlobalPlayerProfile().SavesCreated = 7;
            CareerStep.WhenStored(() => isTold = true);
            // What a step calls may be a step by itself.
            CareerStep.Do(container.SavePlayer);
            container.SaveGlobalPlayerProfile();
            // Thrown after both saves were asked for, so the failure has to take back saves and
            // not just changes in memory.
            if (fails)
            {
                throw new TimeoutException();
            }
        }
    }

    [Fact]
    public async Task What_a_step_leaves_running_is_not_part_of_it()
    {
        using TestWorld world = new();
        DataContainer.Instance.Open(GameType.Basketball);
        DataContainer.Instance.AddNewSave();
        // Keeps Later waiting until the step that started it is over.
        TaskCompletionSource hasEnded = new();
        List<string> told = [];
        Task left = null!;
        CareerStep.Do(() =>
        {
            // A callback that registers another one is the edge case here: the inner one must have
            // run by the time Do returns.
            CareerStep.WhenStored(() => CareerStep.WhenStored(() => told.Add("inside")));
            left = Later();
        });
        Assert.Equal(["inside"], told);

        hasEnded.SetResult();
        await left;
        Assert.Equal(["inside", "outside"], told);

        async Task Later()
        {
            await hasEnded.Task;
            // Later was started inside the step but gets here after its end, so the callback must
            // run by itself instead of waiting for a step that is already stored.
            CareerStep.WhenStored(() => told.Add("outside"));
        }
    }

    [Fact]
    public async Task What_is_asked_for_twice_at_once_happens_once()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        // Two separate games of the same fixture are both played to the end, so the results may
        // differ and just one of them can count.
        BasketballGame[] matches = [TodaysMatch.Open(Season)!, TodaysMatch.Open(Season)!];
        Array.ForEach(matches, match => match.PlayToEnd());

        BookedMatch[] booked = await Twice(i => MatchBooking.Book(Season, matches[i]));
        Assert.All(booked, match => Assert.True(match.Outcome.IsDone));
        // The second request gets the booking of the first as its answer, not an error.
        Assert.Equal(booked[0], booked[1]);
        Assert.Equal(1, Season.ListTeamsStats.Sum(stats => stats.Wins));

        Assert.All(await Twice(_ => CoachsCalendar.PassDays()), day => Assert.True(day.IsDone));
        // The match booked above belongs to this day: it is one of the 8 wins and isn't played
        // again.
        Assert.Equal((1, 8), (Season.CurrentDay, Season.ListTeamsStats.Sum(stats => stats.Wins)));

        HighSchoolSeason school = HighSchoolEngine.GetInstance().CreateSeason(Season, Season.ListTeams[0]);
        await Twice(_ => HighSchoolEngine.GetInstance().PlayNextGame(Season));
        Assert.Equal(1, school.CurrentChampionshipDay);

        Summer.Start(Season, Season.ListTeams[0].Id);
        int week = Season.OffseasonDay;
        await Twice(_ => Offseason.AdvanceDay(Season));
        // Two requests made in the same week move the offseason on by one week, not two.
        Assert.Equal(week + 1, Season.OffseasonDay);
        Assert.All(await Twice(_ => Offseason.StartPreseason(Season)), camp => Assert.True(camp.IsDone));
        Assert.True(Season.IsPreseason);

        // Both ask before either has its turn.
        static async Task<T[]> Twice<T>(Func<int, Task<T>> ask)
        {
            // The open turn keeps a first step running, so both requests have to queue behind it.
            // Without it the first could be finished before the second is asked, and the test
            // would prove nothing about overlap.
            TaskCompletionSource turn = new();
            Task<CareerStepResult> before = CareerStep.Run(() => turn.Task);
            Task<T>[] requests = [ask(0), ask(1)];
            turn.SetResult();
            await before;
            return await Task.WhenAll(requests);
        }
    }

    [Fact]
    public async Task Steps_started_side_by_side_take_turns()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();

        await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => SampleCareer.Play(1)));

        // Unlike the doubled requests above, these four days are all wanted: none may be lost or
        // run into another, which gives 4 days and 32 wins.
        Assert.Equal((4, 4 * 8), (Season.CurrentDay, Season.ListTeamsStats.Sum(stats => stats.Wins)));
        Assert.False(world.World.IsBusy);
    }
}
