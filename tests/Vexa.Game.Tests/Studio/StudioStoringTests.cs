/*
 * Checks that career and studio still agree after crashes, damaged or lost files, restored older
 * files and failed writes. The tests act through StudioApi or ServerRequests, interfere with files
 * in the world's folder, and then look again, often after world.Restart. Where a test copies or
 * blocks a file it flushes first, so that the file holds the state it means to work on.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

/// <summary>The border between a career and the studio, of which each stores its half.</summary>
public sealed class StudioStoringTests
{
    /// <summary>
    /// Read anew from the current profile at each use, so it shows what is open at that moment.
    /// </summary>
    private static List<ServerRequest> Open => DataContainer.Instance.GetGlobalPlayerProfile().ListOpenRequests;

    [Fact]
    public async Task What_the_studio_has_answered_is_on_its_disk()
    {
        using TestWorld world = new();
        string? session = await LogIn();
        for (int lesson = 1; lesson <= 10; lesson++)
        {
            Assert.True((await StudioApi.TrainJourneyPlayer(session, "voyagers-1", 1000, 0, false))!.Success);

            // As a program finds it that starts after a crash.
            using IDisposable next = new GameWorld(Path.Combine(world.Folder, "Studio")).Enter();
            // The second world reads the studio's folder without any flush before it, so lesson n
            // must already be stored as n trainings. It is left at the end of each round, and the
            // next lesson runs in the test's own world.
            Assert.Equal(lesson, SaveManager.Load<StudioAccount>(Assert.Single(SaveManager.ListKeys("Accounts")), "Accounts")!.Journey.Trainings.Count);
        }
    }

    [Fact]
    public async Task Damage_at_the_studio_is_told_if_need_be_by_the_next_start()
    {
        using TestWorld world = new();
        string? session = await LogIn();
        await StudioApi.TrainJourneyPlayer(session, "voyagers-1", 1000, 0, false);
        await StudioApi.TrainJourneyPlayer(session, "voyagers-1", 1000, 0, false);
        // Every file of the account is overwritten, so no older version is left to fall back on.
        foreach (string version in Directory.GetFiles(Path.Combine(world.Folder, "Studio", "QHR20", "Accounts")))
        {
            File.WriteAllBytes(version, [1, 2, 3]);
        }

        // This start is the one that meets the damage, but it ends without asking for problems.
        // The next start must still report it, and just once.
        using (world.Restart())
        {
            await StudioApi.GetJourneyLeagueInfo(await LogIn());
        }

        using IDisposable next = world.Restart();
        SaveManager.Init();
        Assert.Equal(SaveProblem.ProblemKind.Lost, Assert.Single(GameWorld.Current.Single<SaveProblems>().TakeAll()).Kind);
    }

    [Fact]
    public async Task Whose_account_was_lost_finds_his_place_on_the_ladder_again()
    {
        using TestWorld world = new();
        string lineup = JsonConverter.ToJson(await SendLineup(await LogIn()));
        // Written out before the folder is deleted, so that no waiting save brings the account
        // back.
        SaveManager.WriteWaiting();
        Directory.Delete(Path.Combine(world.Folder, "Studio", "QHR20", "Accounts"), recursive: true);

        using IDisposable next = world.Restart();
        string? session = await LogIn();
        await StudioApi.SaveTeam(session, lineup, 0, 0, "15", "Coach");
        Assert.NotNull((await StudioApi.PlayRankedGame(session))!.TeamAsJson);
    }

    [Fact]
    public async Task A_gift_that_was_taken_does_not_come_again_with_an_older_account()
    {
        using TestWorld world = new();
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        await LogIn();
        ItemInstance gift = Assert.Single((await BackendAccount.Instance.LoadPlayerItems())!);
        SaveManager.Flush();
        string file = SaveManager.DetermineSavePath(LocalBackend.Folder) + SaveManager.DetermineSaveFileName("ACCOUNTS");
        // The account as it was while the gift still lay there, put back after the gift is taken.
        // The studio's file then offers it again, and only the career's side can know better.
        byte[] older = await File.ReadAllBytesAsync(file, TestContext.Current.CancellationToken);
        Assert.True(await ServerRequests.Send(new GiftRequest { ItemInstanceId = gift.ItemInstanceId, TrainingPoints = 10 }));
        SaveManager.Flush();
        await File.WriteAllBytesAsync(file, older, TestContext.Current.CancellationToken);

        using IDisposable next = world.Restart();
        await LogIn();
        Assert.Empty((await BackendAccount.Instance.LoadPlayerItems())!);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task What_can_not_be_stored_is_refused_and_stays_refused(bool isStudioFull)
    {
        using TestWorld world = new();
        DataContainer.Instance.Open(GameType.Basketball);
        BasketballTeam club = (await SampleCareer.Found()).ListTeams[0];
        club.AddTrainingPoints(1000);
        Career.Save(withGameDays: false);
        string? session = await LogIn();
        // A first lesson makes sure that the studio has an account file, which the search below
        // expects to find exactly once.
        Assert.True((await StudioApi.TrainJourneyPlayer(session, "voyagers-1", 1000, 0, false))!.Success);
        SaveManager.Flush();
        string file = isStudioFull
            ? Assert.Single(Directory.GetFiles(Path.Combine(world.Folder, "Studio", "QHR20", "Accounts"), "*.binary"))
            : SaveManager.DetermineSavePath("Save") + SaveManager.DetermineSaveFileName(DataContainer.PrefsPlayerGlobal);
        // A directory under the temporary file's name makes the write fail, because no file can be
        // created there.
        Directory.CreateDirectory(SaveFiles.GetTemporaryPath(file));
        JourneyLessonRequest request = new() { PlayerId = "voyagers-1" };

        if (isStudioFull)
        {
            // A full studio answers with a refusal, while a career that can not be saved throws
            // from Send itself.
            Assert.False(await ServerRequests.Send(request));
            Assert.Equal("studio_refused_disk", request.Answer!.ErrorType);
        }
        else
        {
            await Assert.ThrowsAsync<SaveFileException>(() => ServerRequests.Send(request));
        }

        Directory.Delete(SaveFiles.GetTemporaryPath(file));
        int points = club.TrainingPoints;
        // The refused lesson must not linger: nothing is open, and FinishOpen finds nothing to
        // make up for.
        Assert.Empty(Open);
        Assert.Empty(await ServerRequests.FinishOpen());
        Assert.True(await ServerRequests.Send(new JourneyLessonRequest { PlayerId = "voyagers-1" }));
        // Once the disk works again a new lesson goes through and costs between 1 and 30 points,
        // measured from after the refusal.
        Assert.InRange(club.TrainingPoints, points - 30, points - 1);
    }
}
