/*
 * Stores a career in the cloud, plays on and restores it, also with damaged files, a blocked
 * upload and a game that ends midway. StartCloudSave and RestoreCloudSave return null on success
 * and otherwise the key of a message. Each season allows one upload; the player's
 * CanUseCloudSaveThisSeason and the account both know of it, and the tests check that they agree
 * again after trouble. Begin must run first, as storing needs both an open career and a login.
 */
namespace Vexa.Game.Tests.Services;

public sealed class CloudSaveTests
{
    private static DataContainer Container => DataContainer.Instance;

    private static string CurrentId => Container.DataSaver.GetCurrentGameId()!;

    /// <summary>
    /// Counts the days closed since the career was founded, so it tells which state is loaded.
    /// </summary>
    private static int Day => BasketballDataContainer.Instance.GetSeason()!.CurrentDay;

    [Fact]
    public async Task A_career_comes_back_to_its_stored_day_and_what_was_there_is_kept()
    {
        using TestWorld world = new();
        await Begin();
        await SampleCareer.Play(1);
        string id = CurrentId;
        Assert.Null(await CloudSaveHelper.StartCloudSave());
        Assert.Equal((id, 1, 1), (CloudSaveHelper.GetCloudSaveMetadata()!.GameId, CloudSaveHelper.GetCloudSaveMetadata()!.SeasonsCount, CloudSaveHelper.GetCloudSaveMetadata()!.SeasonDay));
        await SampleCareer.Play(2);
        // Changed after the upload, so the restore must take it away, and the kept folder must
        // bring it back.
        Container.GetWatchList().Add("somebody");
        Container.SaveWatchList();

        Assert.Null(await CloudSaveHelper.RestoreCloudSave());

        Assert.Equal((id, 1, 1), (CurrentId, Day, Assert.Single(Container.GetListGameSaves()!).SeasonDay));
        Assert.Empty(Container.GetWatchList());
        Assert.Equal("cloud_saves_already_saved", await CloudSaveHelper.StartCloudSave());
        // As if the game had ended before it noted that.
        Container.GetPlayer()!.CanUseCloudSaveThisSeason = true;
        // The flag alone doesn't allow another upload: the account still knows of the first, and
        // the refusal sets the flag right.
        Assert.Equal("cloud_saves_already_saved", await CloudSaveHelper.StartCloudSave());
        Assert.False(Container.GetPlayer()!.CanUseCloudSaveThisSeason);
        await SampleCareer.Play(1);
        ((DataSaver)Container.DataSaver).RestoreSaveFolder();
        Container.RestartGame();
        // One day before the upload and two after it make 3. The day played after the restore
        // isn't in it, so the kept folder is the one from before the restore.
        Assert.Equal(3, Day);
        Assert.Equal(["somebody"], Container.GetWatchList());
    }

    [Fact]
    public async Task A_career_that_is_not_here_gets_a_slot_of_its_own_and_another_one_that_is_stays_as_it_is()
    {
        using TestWorld world = new();
        await Begin();
        string stored = CurrentId;
        Assert.Null(await CloudSaveHelper.StartCloudSave());
        await SampleCareer.Play(1);
        await SampleCareer.Found();
        await SampleCareer.Play(2);
        string other = CurrentId;

        // The stored career is still here but another one is open, so the restore is refused and
        // changes neither.
        Assert.Equal("cloud_saves_load_error_game_id", await CloudSaveHelper.RestoreCloudSave());
        Assert.Equal((other, 2), (CurrentId, Day));

        await Container.DeleteGameSave(Container.GetListGameSaves()!.Find(save => save.GameId == stored)!);
        Assert.Null(await CloudSaveHelper.RestoreCloudSave());
        // The upload was made before any day was played, so the career returns at day 0, in a slot
        // beside the other one.
        Assert.Equal((stored, 0), (CurrentId, Day));
        Container.SetGameSaveId(other);
        Assert.Equal(2, Day);
    }

    [Fact]
    public async Task A_byte_changed_in_the_archive_costs_nothing_but_a_message()
    {
        using TestWorld world = new();
        await Begin();
        Assert.Null(await CloudSaveHelper.StartCloudSave());
        await SampleCareer.Play(1);
        string file = Directory.GetFiles(world.Folder, CloudSaveHelper.CloudSaveFileName, SearchOption.AllDirectories).Single();
        byte[] archive = await File.ReadAllBytesAsync(file, TestContext.Current.CancellationToken);
        foreach (double place in (double[])[0, 0.3, 0.6, 0.9])
        {
            byte[] changed = [.. archive];
            // Flips one bit. For an archive of 1000 bytes the places are 0, 300, 600 and 900, so
            // the very start is hit as well as the content.
            changed[(int)(place * archive.Length)] ^= 4;
            await File.WriteAllBytesAsync(file, changed, TestContext.Current.CancellationToken);

            Assert.Equal("cloud_saves_error", await CloudSaveHelper.RestoreCloudSave());
            Assert.Equal(1, Day);
        }

        await File.WriteAllBytesAsync(file, archive, TestContext.Current.CancellationToken);
        // The unchanged archive still works, so the four failed attempts have spoiled nothing.
        Assert.Null(await CloudSaveHelper.RestoreCloudSave());
        Assert.Equal(0, Day);
    }

    [Fact]
    public async Task A_failed_upload_gives_the_seasons_save_back()
    {
        using TestWorld world = new();
        await Begin();
        string blocked = Path.Combine(SaveManager.BaseSavePath, "BackendFiles");
        // A plain file where the backend's folder should be makes the upload fail.
        await File.WriteAllTextAsync(blocked, "no folder", TestContext.Current.CancellationToken);

        Assert.Equal("cloud_saves_error", await CloudSaveHelper.StartCloudSave());
        Assert.Null(CloudSaveHelper.GetCloudSaveMetadata());

        File.Delete(blocked);
        Container.RestartGame();
        // Works once the way is free, so the failed attempt hasn't used up the season's upload.
        Assert.Null(await CloudSaveHelper.StartCloudSave());
    }

    [Theory]
    [InlineData(nameof(IGameBackend.InitiateFileUploads), true)]
    [InlineData(nameof(IGameBackend.FinalizeFileUploads), true)]
    [InlineData(nameof(IGameBackend.ExecuteCloudScript), true)]
    [InlineData(nameof(IGameBackend.GetUserData), false)]
    public async Task A_game_that_ends_while_it_stores_keeps_the_seasons_save_until_the_account_has_confirmed(string lastCall, bool canStoreAgain)
    {
        using TestWorld world = new();
        await Begin();
        // Starts as false, so the test also fails if the callback is never run.
        bool isNextStartRight = false;
        BackendAccount.Instance.Backend = TroubledBackend.Create(lastCall, carriesOut: false, () =>
        {
            using IDisposable nextStart = world.Restart();
            Container.Open(GameType.Basketball);
            // Reads the flag as a game started at this very moment would find it. Up to the script
            // call the upload must still be free; once GetUserData is asked the account has
            // confirmed it, and it is spent.
            isNextStartRight = Container.GetPlayer()!.CanUseCloudSaveThisSeason == canStoreAgain;
        });

        Assert.Null(await CloudSaveHelper.StartCloudSave());
        Assert.True(isNextStartRight);
        Assert.Equal("cloud_saves_already_saved", await CloudSaveHelper.StartCloudSave());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_damaged_account_file_doesnt_part_the_player_from_his_stored_career(bool isEarlierVersionDamaged)
    {
        using TestWorld world = new();
        await Begin();
        string id = CurrentId;
        Assert.Null(await CloudSaveHelper.StartCloudSave());
        await SampleCareer.Play(1);
        // Writes what is still waiting, so that a late save can't replace the damaged files with
        // good ones.
        SaveManager.Flush();
        if (isEarlierVersionDamaged)
        {
            ((DataSaver)Container.DataSaver).CopyPlayerFolders();
        }

        foreach (string folder in (string[])["Save", "Backend"])
        {
            // The wider pattern also takes names with something after .binary, so the earlier
            // versions are damaged too.
            foreach (string file in Directory.GetFiles(SaveManager.DetermineSavePath(folder), isEarlierVersionDamaged ? "*.binary*" : "*.binary"))
            {
                await File.WriteAllTextAsync(file, "dust", TestContext.Current.CancellationToken);
            }
        }

        using IDisposable nextStart = world.Restart();
        Container.Open(GameType.Basketball);
        Container.EnsureSave();
        await BackendAccount.Instance.Login();
        Assert.Null(await CloudSaveHelper.RestoreCloudSave());
        // Same career at day 0, the day of the upload: the login has found the old account in
        // spite of the damage.
        Assert.Equal((id, 0), (CurrentId, Day));
    }

    private static async Task Begin()
    {
        Container.Open(GameType.Basketball);
        await SampleCareer.Found();
        await BackendAccount.Instance.Login();
    }
}
