/*
 * Tests the save store from its calls down to its files: DataSaver with its keys and transactions,
 * and SaveManager with its writing, recovery and claim on the folder. Saves are visible to Load at
 * once but reach the disk later, so tests call SaveManager.Flush before they look at files.
 * Failures are staged with real obstacles, such as a folder where a file should go, a link to
 * itself or a folder moved away. A new GameWorld on the same folder plays the next start or a
 * second running game, and SaveProblems shows what the player would be told.
 */
namespace Vexa.Game.Tests.Core;

/// <summary>
/// The test framework makes a new instance for each case, so each one has its own folder and saver.
/// </summary>
public sealed class SaveStoreTests : IDisposable
{
    private const string NotOnWindows = "Windows moves and deletes no folder with an open file in it, and lets few make links.";

    private readonly TestWorld world = new();
    /// <summary>
    /// The id decides the folder: career is stored in Save_career.
    /// </summary>
    private readonly DataSaver saver = new() { CurrentGameId = "career" };

    /// <summary>
    /// Must stay public and static, since the test framework looks it up by the name given in
    /// SkipWhen.
    /// </summary>
    public static bool IsWindows => OperatingSystem.IsWindows();

    /// <summary>
    /// Spelled out here and not asked of the store, so that a change of the layout on the disk is
    /// noticed.
    /// </summary>
    private string CareerFolder => Path.Combine(world.Folder, "QHR20", "Save_career");

    private string KeyFile => Path.Combine(CareerFolder, "KEY.binary");

    private string PreviousFile => KeyFile + ".tmp.dvxbk";

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_key_has_one_file_and_the_version_before_it()
    {
        saver.Save("KEY", "first", true);
        SaveManager.Flush();
        // The first save has nothing to replace, so there is no earlier version yet.
        Assert.Equal(["KEY.binary"], ListFiles());

        saver.Save("KEY", "second", true);
        SaveManager.Flush();
        Assert.Equal(["KEY.binary", "KEY.binary.tmp.dvxbk"], ListFiles());
        Assert.Equal("second", SaveContent.Decode("KEY", File.ReadAllBytes(KeyFile)));
        Assert.Equal("first", SaveContent.Decode("KEY", File.ReadAllBytes(PreviousFile)));
        // The last argument chooses between the career's folder (true) and the place shared by
        // careers (false); a key in one is unknown in the other.
        Assert.Null(saver.Load<string>("KEY", false));
    }

    [Fact]
    public async Task What_was_saved_last_is_seen_at_once_and_stays()
    {
        // The same list is changed and saved 200 times, and each load must show the latest number
        // whether or not a write is under way.
        List<int> numbers = [0];
        for (int i = 1; i <= 200; i++)
        {
            numbers[0] = i;
            saver.Save("KEY", numbers, true);
            saver.Save("GONE", numbers, true);
            Assert.Equal([i], saver.Load<List<int>>("KEY", true));
        }

        // Saving null deletes the key, even with earlier saves of it possibly still waiting.
        saver.Save("GONE", null, true);
        Assert.Null(saver.Load<List<int>>("GONE", true));
        await saver.SaveAsync("NUMBER", 7, true);

        SaveManager.Flush();
        Assert.Equal([200], saver.Load<List<int>>("KEY", true));
        Assert.Equal(7, saver.Load<int?>("NUMBER", true));
        // The nullable type tells a missing number from a stored 0.
        Assert.Null(saver.Load<int?>("GONE", true));
        Assert.False(File.Exists(Path.Combine(CareerFolder, "GONE.binary")));
    }

    [Fact]
    public void What_is_saved_while_an_older_state_is_being_written_is_not_forgotten()
    {
        SaveManager.Init();
        // A folder in its place keeps the older state, finished but for its name, from getting there.
        Directory.CreateDirectory(KeyFile);
        saver.Save("KEY", "older", true);
        // Once the .tmp file exists, the writer is at work on the older state, so the next save
        // falls in the middle of that write. If the writer then took the key as done, the latest
        // state would be lost.
        SpinWait.SpinUntil(() => File.Exists(KeyFile + ".tmp"));
        saver.Save("KEY", "latest", true);
        Directory.Delete(KeyFile);

        SaveManager.Flush();

        Assert.Equal("latest", SaveContent.Decode("KEY", File.ReadAllBytes(KeyFile)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    [InlineData(-1)]
    public void A_damaged_file_gives_way_to_the_version_before_it(int lengthLeft)
    {
        // Two flushed saves are needed: the second moves the first into the place of the earlier
        // version.
        saver.Save("KEY", "first", true);
        SaveManager.Flush();
        saver.Save("KEY", "second", true);
        SaveManager.Flush();
        Damage(KeyFile, lengthLeft);
        byte[] damaged = File.ReadAllBytes(KeyFile);

        Assert.Equal("first", saver.Load<string>("KEY", true));
        // The second load must find the same value without a second report, as the single problem
        // below shows.
        Assert.Equal("first", saver.Load<string>("KEY", true));

        SaveProblem problem = Assert.Single(GameWorld.Current.Single<SaveProblems>().TakeAll());
        Assert.Equal(SaveProblem.ProblemKind.PreviousVersionUsed, problem.Kind);
        Assert.Contains("KEY.binary", problem.Message, StringComparison.Ordinal);
        // The harmed content is kept beside the file, byte for byte, and not overwritten by the
        // recovery.
        Assert.Equal(damaged, File.ReadAllBytes(KeyFile + ".damaged"));
    }

    [Fact]
    public void A_damaged_file_without_an_earlier_version_is_kept_aside()
    {
        // Two rounds, because the second damaged file must get a name of its own, damaged2,
        // instead of replacing the first.
        for (int i = 0; i < 2; i++)
        {
            saver.Save("KEY", "only", true);
            SaveManager.Flush();
            // Deleting a file that isn't there does no harm, so this line also works in a round
            // without an earlier version.
            File.Delete(PreviousFile);
            Damage(KeyFile, lengthLeft: 10);
            Assert.Null(saver.Load<string>("KEY", true));
        }

        Assert.Equal(["KEY.binary.damaged", "KEY.binary.damaged2"], ListFiles());
        Assert.All(GameWorld.Current.Single<SaveProblems>().TakeAll(), problem => Assert.Equal(SaveProblem.ProblemKind.Lost, problem.Kind));
    }

    [Fact]
    public async Task A_failing_write_is_told_and_loses_nothing()
    {
        // A file where the folder should be keeps every write from succeeding.
        SaveManager.Init();
        // Init comes first because writing a file creates no folders, and the one above this must
        // exist.
        File.WriteAllText(CareerFolder, "");

        saver.Save("KEY", "kept", true);
        SaveFileException failure = Assert.Throws<SaveFileException>(SaveManager.Flush);
        await Assert.ThrowsAsync<SaveFileException>(() => saver.SaveAsync("KEY", "kept", true));
        DataContainer.Instance.DataSaver = saver;
        // A career step hands the failure back in its result where Flush and SaveAsync throw it.
        // It works with the saver of DataContainer, which is why that is set above.
        Assert.IsType<SaveFileException>((await CareerStep.Run(() => Task.CompletedTask)).Failure);

        Assert.Contains("KEY.binary", failure.Message, StringComparison.Ordinal);
        // Several attempts have failed by now, but the player is told once.
        Assert.Equal(SaveProblem.ProblemKind.NotWritten, Assert.Single(GameWorld.Current.Single<SaveProblems>().TakeAll()).Kind);
        // The value is still served although no file holds it, and the flush below writes it once
        // the obstacle has gone.
        Assert.Equal("kept", saver.Load<string>("KEY", true));

        File.Delete(CareerFolder);
        SaveManager.Flush();
        Assert.Equal("kept", SaveContent.Decode("KEY", File.ReadAllBytes(KeyFile)));
    }

    /// <summary>
    /// Three refusals must be outlasted, so at least four attempts are made; with 100 refusals the
    /// attempts have to end and the last exception must come through.
    /// </summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(100, true)]
    public void A_file_that_is_held_for_a_blink_is_no_failure(int refusals, bool fails)
    {
        int attempts = 0;

        Exception? failure = Record.Exception(() => HeldFiles.Outwait(() =>
        {
            if (++attempts <= refusals)
            {
                throw new UnauthorizedAccessException();
            }
        }));

        Assert.Equal(fails, failure is UnauthorizedAccessException);
    }

    [Fact]
    public void A_file_that_can_not_be_changed_keeps_no_other_from_being_read()
    {
        saver.Save("OTHER", "other", true);
        using (ISaveTransaction transaction = saver.BeginTransaction())
        {
            saver.Save("KEY", "new", true);
            // A folder in its place keeps the file from getting there.
            Directory.CreateDirectory(KeyFile);
            // Commit doesn't throw here: the step is decided, and only moving the file to its
            // place is still to be done.
            transaction.Commit();
        }

        Assert.Equal("other", saver.Load<string>("OTHER", true));
        // KEY is refused instead of being answered with a missing or older value. After the folder
        // has gone, the same load gives the committed one.
        Assert.Throws<SaveFileException>(() => saver.Load<string>("KEY", true));
        Directory.Delete(KeyFile);
        Assert.Equal("new", saver.Load<string>("KEY", true));
    }

    [Fact(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    public void Two_running_games_do_not_share_their_saves()
    {
        GameWorld first = new(world.Folder) { KeepsSavesToItself = true };
        // Leaving the world doesn't give up its claim on the saves; the second world below is
        // refused although the first is no longer entered.
        using (first.Enter())
        {
            SaveManager.Init();
        }

        using (new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter())
        {
            Assert.Throws<SavesInUseException>(SaveManager.Init);
        }

        // Keeps the first world reachable until here, so that garbage collection can't end its
        // hold on the saves before the second Init has run.
        GC.KeepAlive(first);
    }

    /// <summary>Where a drive was mounted, an empty folder may stay behind.</summary>
    [Theory(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    [InlineData(false)]
    [InlineData(true)]
    public void Saves_that_have_gone_come_back_as_they_were(bool isFolderLeft)
    {
        using IDisposable entered = new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter();
        string folder = Path.Combine(world.Folder, "QHR20");
        string away = Path.Combine(world.Folder, "away");
        saver.Save("KEY", "old", true);
        saver.Save("OTHER", "old", true);
        SaveManager.Flush();
        using ISaveTransaction transaction = saver.BeginTransaction();
        // Saved in a transaction that is never committed, because its Commit fails below; it must
        // not turn up when the folder is back.
        saver.Save("OTHER", "undecided", true);
        Directory.Move(folder, away);
        if (isFolderLeft)
        {
            Directory.CreateDirectory(folder);
        }

        // Without this exception a folder that has gone would look like a career with no saves.
        // Reading, listing and committing each have to notice it.
        Assert.Throws<SavesGoneException>(() => saver.Load<string>("KEY", true));
        Assert.Throws<SavesGoneException>(() => saver.ListGameIds());
        Assert.Throws<SavesGoneException>(transaction.Commit);
        transaction.Dispose();
        // Pictures are looked for all the time.
        SaveManager.OpenFolder("Avatars");
        // The save itself is accepted and can be loaded; only the flush fails, as there is nowhere
        // to write.
        saver.Save("KEY", "new", true);
        Assert.Throws<SavesGoneException>(SaveManager.Flush);
        Assert.Equal("new", saver.Load<string>("KEY", true));
        Assert.Equal(SaveProblem.ProblemKind.FolderGone, Assert.Single(GameWorld.Current.Single<SaveProblems>().TakeAll()).Kind);
        // The store must not make the folder again, or new files would stand in the way when the
        // old ones return.
        Assert.Equal(isFolderLeft, Directory.Exists(folder));

        if (isFolderLeft)
        {
            // It would fail if anything had been written there.
            Directory.Delete(folder);
        }

        Directory.Move(away, folder);
        SaveManager.Flush();
        // The waiting save is written on the return, while the undecided one has left no trace.
        Assert.Equal(("new", "old"), (saver.Load<string>("KEY", true), saver.Load<string>("OTHER", true)));
        Assert.Equal("old", SaveContent.Decode("KEY", File.ReadAllBytes(PreviousFile)));

        // Somebody tidies up, and takes only the claim away.
        File.Delete(Path.Combine(folder, "in-use"));
        // This load has to renew the claim whose file was just deleted, since the second world
        // below must still be refused.
        Assert.Equal("new", saver.Load<string>("KEY", true));
        using (new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter())
        {
            Assert.Throws<SavesInUseException>(SaveManager.Init);
        }
    }

    [Fact(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    public void A_drive_that_refuses_everything_has_gone()
    {
        using IDisposable entered = new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter();
        string folder = Path.Combine(world.Folder, "QHR20");
        string away = Path.Combine(world.Folder, "away");
        saver.Save("KEY", "old", true);
        SaveManager.Flush();
        Directory.Move(folder, away);
        // A link to itself makes each access fail with an error other than not found, like a drive
        // that is there but doesn't answer.
        Directory.CreateSymbolicLink(folder, folder);

        Assert.Throws<SavesGoneException>(() => saver.Load<string>("KEY", true));

        // This removes the link only; the saves are still in the folder that was moved away.
        File.Delete(folder);
        Directory.Move(away, folder);
        Assert.Equal("old", saver.Load<string>("KEY", true));
    }

    /// <summary>A drive that is pulled out right after a step has stored all of it by then, or nothing.</summary>
    [Theory(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    [InlineData(false)]
    [InlineData(true)]
    public void A_step_holds_though_its_drive_goes_at_once(bool isStored)
    {
        using IDisposable entered = new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter();
        string away = Path.Combine(world.Folder, "away");
        saver.Save("KEY", "old", true);
        using (ISaveTransaction transaction = saver.BeginTransaction())
        {
            saver.Save("KEY", "new", true);
            // A folder in the place of the version before it keeps the file from being replaced until the drive has gone.
            Directory.CreateDirectory(PreviousFile);
            transaction.Commit();
        }

        // Together with the next line this sets the disk as it may be when the drive goes: no
        // journal, and the staged file either moved to its place or still lying aside.
        Directory.Delete(PreviousFile);
        File.Delete(CareerFolder + ".journal");
        if (isStored)
        {
            File.Move(KeyFile + ".staged", KeyFile, overwrite: true);
        }

        Directory.Move(Path.Combine(world.Folder, "QHR20"), away);
        Assert.Throws<SavesGoneException>(() => saver.Load<string>("KEY", true));
        Directory.Move(away, Path.Combine(world.Folder, "QHR20"));

        // Both cases give the new value, since the running game knows what it has committed even
        // if the disk doesn't.
        Assert.Equal("new", saver.Load<string>("KEY", true));
        saver.Save("KEY", "newer", true);
        SaveManager.Flush();
        // No staged file may be left over once a later save has been written.
        Assert.Equal(["KEY.binary", "KEY.binary.tmp.dvxbk"], ListFiles());
    }

    /// <summary>A drive may also be gone for a moment in which nobody looks.</summary>
    [Theory(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    [InlineData(true)]
    [InlineData(false)]
    public void A_step_that_comes_back_with_its_drive_does_not_overtake_what_is_saved_then(bool isNoticed)
    {
        using IDisposable entered = new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter();
        string away = Path.Combine(world.Folder, "away");
        saver.Save("KEY", "old", true);
        SaveManager.Flush();
        // Made by hand, these two files look like a committed step that wasn't finished: its
        // content is old, and the journal asks to put it in KEY's place.
        File.Copy(KeyFile, KeyFile + ".staged");
        File.WriteAllText(CareerFolder + ".journal", "+KEY.binary");
        // When noticed, a load fails while the folder is away; otherwise the game meets the
        // journal without having seen any gap.
        if (isNoticed)
        {
            Directory.Move(Path.Combine(world.Folder, "QHR20"), away);
            Assert.Throws<SavesGoneException>(() => saver.Load<string>("KEY", true));
            Directory.Move(away, Path.Combine(world.Folder, "QHR20"));
        }

        saver.Save("KEY", "new", true);
        SaveManager.Flush();

        using IDisposable nextStart = new GameWorld(world.Folder).Enter();
        // The next start reads from the disk. If the journal were still there, or were carried out
        // after the save, the old content would win.
        Assert.Equal("new", saver.Load<string>("KEY", true));
    }

    [Fact(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    public void Who_finds_the_saves_in_use_does_not_touch_the_other_games_journal()
    {
        using IDisposable entered = new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter();
        saver.Save("KEY", "old", true);
        SaveManager.Flush();
        // The minus sign asks for KEY to be deleted. The second world must find the saves in use
        // before it acts on this, or it would delete a file of the running game.
        File.WriteAllText(CareerFolder + ".journal", "-KEY.binary");

        using IDisposable second = new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter();
        Assert.Throws<SavesInUseException>(SaveManager.Init);
        Assert.True(File.Exists(KeyFile));
    }

    [Fact(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    public void A_file_that_can_not_be_looked_at_is_not_taken_for_a_missing_one()
    {
        SaveManager.Init();
        Directory.CreateDirectory(CareerFolder);
        // The link leads to itself, so the file can neither be read nor be called missing. An
        // answer of null would make the caller believe that nothing was saved.
        File.CreateSymbolicLink(KeyFile, KeyFile);

        Assert.Throws<SaveFileException>(() => saver.Load<string>("KEY", true));
    }

    [Fact(Skip = NotOnWindows, SkipWhen = nameof(IsWindows))]
    public void A_start_that_failed_does_not_keep_the_next_one_from_the_saves()
    {
        // A file where a career's folder should come back.
        string blocked = Path.Combine(world.Folder, "QHR20", "Save_other");
        Directory.CreateDirectory(blocked + ".replaced");
        File.WriteAllText(blocked, "");
        using (new GameWorld(world.Folder) { KeepsSavesToItself = true }.Enter())
        {
            // The first Init fails on the blocked folder and not on a claim. The second one, in
            // the same world, would meet a claim if the failed start had kept its own.
            Assert.IsNotType<SavesInUseException>(Assert.ThrowsAny<SaveFileException>(SaveManager.Init));
            File.Delete(blocked);
            SaveManager.Init();
        }

        // The start has moved Save_other.replaced back to its proper name.
        Assert.True(Directory.Exists(blocked));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_transaction_holds_as_a_whole_or_not_at_all(bool isCommitted)
    {
        saver.Save("KEY", "old", true);
        saver.Save("GONE", "old", true);
        using (ISaveTransaction transaction = saver.BeginTransaction())
        {
            // Saved from another thread, to show that the transaction covers it too.
            await Task.Run(() => saver.SaveAsync("KEY", "new", true), TestContext.Current.CancellationToken);
            saver.Save("GONE", null, true);
            saver.Save("ADDED", "new", true);
            // GLOBAL lies outside the career and so outside the transaction: it stays in both
            // cases.
            saver.Save("GLOBAL", "new", false);
            SaveManager.Flush();

            Assert.Equal(("new", null, "new"), (Load("KEY"), Load("GONE"), Load("ADDED")));
            // Inside the transaction its changes can be loaded, but even a flush leaves the old
            // content in the file until the commit.
            Assert.Equal("old", SaveContent.Decode("KEY", File.ReadAllBytes(KeyFile)));
            if (isCommitted)
            {
                transaction.Commit();
            }
        }

        Assert.Equal(isCommitted ? ("new", null, "new") : ("old", "old", null), (Load("KEY"), Load("GONE"), Load("ADDED")));
        Assert.Equal("new", saver.Load<string>("GLOBAL", false));
        // After the commit KEY has an earlier version, while GONE has lost its file and left none
        // behind. Without it the two old files are untouched and ADDED was never written.
        Assert.Equal(isCommitted ? ["ADDED.binary", "KEY.binary", "KEY.binary.tmp.dvxbk"] : ["GONE.binary", "KEY.binary"], ListFiles());

        string? Load(string key) => saver.Load<string>(key, true);
    }

    [Fact]
    public void A_transaction_that_can_not_be_written_changes_nothing()
    {
        saver.Save("KEY", "old", true);
        using (ISaveTransaction transaction = saver.BeginTransaction())
        {
            saver.Save("ADDED", "new", true);
            saver.Save("KEY", "new", true);
            // A folder where the new content should go keeps the file from being written.
            Directory.CreateDirectory(KeyFile + ".staged");
            // KEY can't be staged, so the whole step is dropped, including ADDED, which had no
            // obstacle of its own.
            Assert.Throws<SaveFileException>(transaction.Commit);
        }

        Assert.Equal("old", saver.Load<string>("KEY", true));
        saver.Save("KEY", "newer", true);
        SaveManager.Flush();
        // ADDED is missing from the list, so nothing of the failed step was written by the later
        // flush.
        Assert.Equal(["KEY.binary", "KEY.binary.tmp.dvxbk"], ListFiles());
    }

    [Fact]
    public void The_next_start_finishes_what_a_crash_interrupted()
    {
        string restored = Path.Combine(world.Folder, "QHR20", "Save_other");
        string stage = Path.Combine(CareerFolder, "KEY.binary.staged");
        Directory.CreateDirectory(CareerFolder);
        Directory.CreateDirectory(restored + ".replaced");
        File.WriteAllBytes(KeyFile, NrbfWriter.Encode("old"));
        File.WriteAllBytes(stage, NrbfWriter.Encode("new"));
        File.WriteAllBytes(Path.Combine(CareerFolder, "GONE.binary"), NrbfWriter.Encode("old"));
        File.WriteAllBytes(Path.Combine(CareerFolder, "UNDECIDED.binary.staged"), []);
        // A plus puts the staged file in place and a minus deletes the file. The empty lines and
        // zero characters at the end must be passed over. UNDECIDED has a staged file but no line
        // here, so it was never committed and is thrown away.
        File.WriteAllText(CareerFolder + ".journal", "+KEY.binary\n-GONE.binary\n\n\0\0");

        // This first load starts the store, and with it the recovery. KEY was written without
        // SaveContent's wrapping and must be readable all the same.
        Assert.Equal("new", saver.Load<string>("KEY", true));

        Assert.Equal(["KEY.binary", "KEY.binary.tmp.dvxbk"], ListFiles());
        // Only the two careers remain: the journal is gone and Save_other has its name back.
        Assert.Equal([CareerFolder, restored], Directory.GetFileSystemEntries(Path.Combine(world.Folder, "QHR20")).Order());
    }

    [Fact]
    public void A_safety_copy_heals_and_is_never_harmed()
    {
        saver.Save("KEY", "kept", true);
        saver.Save("LOST", "kept", true);
        saver.Save("GONE", "deleted", true);
        saver.CopySaveFolder();
        saver.Delete("GONE", true);
        SaveManager.Flush();
        // KEY is damaged and LOST removed behind the store's back, while GONE was deleted through
        // it. The next copy has to keep the good versions of the first two and drop the third.
        Damage(KeyFile, lengthLeft: 10);
        File.Delete(Path.Combine(CareerFolder, "LOST.binary"));

        // A plain copy of the folder would replace the last good KEY with the damaged one.
        saver.CopySaveFolder();
        Assert.Null(saver.Load<string>("GONE", true));
        saver.RestoreSaveFolder();

        Assert.Equal(["KEY.binary", "LOST.binary"], ListFiles());
        Assert.Equal(("kept", "kept", null), (saver.Load<string>("KEY", true), saver.Load<string>("LOST", true), saver.Load<string>("GONE", true)));
    }

    [Fact]
    public void A_backup_folder_takes_the_careers_place()
    {
        // GONE is in the first copy but not in the second, so its absence after the restore shows
        // that the second copy holds no leftovers.
        saver.Save("GONE", "old", true);
        saver.CopySaveFolder();
        saver.Delete("GONE", true);
        saver.Save("KEY", "old", true);
        saver.CopySaveFolder();
        saver.Save("KEY", "new", true);
        saver.Save("ADDED", "new", true);

        saver.RestoreSaveFolder();
        Assert.Equal(["KEY.binary"], ListFiles());
        Assert.Equal("old", saver.Load<string>("KEY", true));
        // The career that had to make way isn't lost: it is listed under another id, with its
        // latest saves.
        saver.SetCurrentGameId(Assert.Single(saver.ListGameIds(), id => id != "career"));
        Assert.Equal(("new", "new"), (saver.Load<string>("KEY", true), saver.Load<string>("ADDED", true)));
        SaveManager.DeleteFolder(saver.GetFolderName(true));
        saver.SetCurrentGameId("career");

        saver.Save("KEY", "newer", true);
        // No copy has been made since the last restore, so this one has nothing to bring back and
        // leaves the career as it is.
        saver.RestoreSaveFolder();
        Assert.Equal("newer", saver.Load<string>("KEY", true));

        saver.CopySaveFolder();
        // A restore must also work when there is no career folder to replace.
        Directory.Delete(CareerFolder, recursive: true);
        saver.RestoreSaveFolder();
        Assert.Equal("newer", saver.Load<string>("KEY", true));

        saver.CopySaveFolder();
        // This save may still be waiting when the career is deleted; the flush must not bring the
        // folder back, and the safety copy has to go as well.
        saver.Save("KEY", "newest", true);
        saver.DeleteSaveFolder("career");
        SaveManager.Flush();
        Assert.Empty(Directory.GetFileSystemEntries(Path.Combine(world.Folder, "QHR20")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Cleaning_up_takes_game_days_and_articles_only(bool isInTransaction)
    {
        for (int i = 0; i < 350; i++)
        {
            saver.Save(DataContainer.PrefsGameDay + i, "day", true);
        }

        saver.Save("dodur_42", "article", true);
        saver.Save("KEY", "kept", true);
        using (ISaveTransaction? transaction = isInTransaction ? saver.BeginTransaction() : null)
        {
            saver.DeleteAllGameDays();
            saver.DeleteAllArticles();
            transaction?.Commit();
        }

        SaveManager.Flush();
        // Of the 350 days 50 stay, with or without a transaction around the deletion.
        Assert.Equal(50, Directory.GetFiles(CareerFolder, DataContainer.PrefsGameDay + "*").Length);
        // The 50 days and KEY; the article is gone.
        Assert.Equal(51, ListFiles().Count);
    }

    [Fact]
    public void The_next_start_tells_of_a_career_that_comes_back_from_its_copy()
    {
        saver.Save("KEY", "kept", true);
        saver.CopySaveFolder();
        File.Delete(KeyFile);
        // A folder in its place keeps the file from coming back before the game ends.
        Directory.CreateDirectory(KeyFile);
        // The mending starts but can't put the file back, as if the game had ended halfway.
        Assert.ThrowsAny<IOException>(() => SaveManager.MendFolder("Save_career", "KEY"));
        Directory.Delete(KeyFile);

        using IDisposable entered = world.Restart();
        Assert.Equal("kept", saver.Load<string>("KEY", true));
        // The report belongs to the run that was cut short, yet the player must hear of it once in
        // the next one.
        Assert.Equal(SaveProblem.ProblemKind.CopyUsed, Assert.Single(GameWorld.Current.Single<SaveProblems>().TakeAll()).Kind);
    }

    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("a/b")]
    [InlineData("a\\b")]
    [InlineData("C:")]
    [InlineData("é")]
    public void Names_can_not_lead_out_of_their_folder(string name)
    {
        // Names that are empty, lead upwards, contain either kind of slash or a colon, or leave
        // ASCII are refused in each of the three ways in, and on each platform alike.
        Assert.Throws<ArgumentException>(() => saver.Save(name, "x", true));
        Assert.Throws<ArgumentException>(() => SaveManager.SaveJson("x", name, "custom_draft"));
        Assert.Throws<ArgumentException>(() => SaveManager.DetermineSavePath(name));
    }

    [Fact]
    public void Text_files_are_kept_as_they_are()
    {
        SaveManager.SaveJson("{\"é\":1}", "draft_1", "custom_draft");

        // The name is joined on directly because the path ends with a separator, and the file gets
        // no extension.
        Assert.Equal("{\"é\":1}", File.ReadAllText(SaveManager.DetermineSavePath("custom_draft") + "draft_1"));
        Assert.Equal("{\"é\":1}", SaveManager.LoadJson("draft_1", "custom_draft"));
        // A missing text file throws, unlike a missing key, for which Load gives null.
        Assert.Throws<FileNotFoundException>(() => SaveManager.LoadJson("draft_2", "custom_draft"));
    }

    /// <summary>
    /// Cuts the file to its first bytes; a negative length keeps the size but turns the content
    /// into zeros. A length beyond the end of the file would throw.
    /// </summary>
    private static void Damage(string path, int lengthLeft)
    {
        byte[] content = File.ReadAllBytes(path);
        File.WriteAllBytes(path, lengthLeft < 0 ? new byte[content.Length] : content[..lengthLeft]);
    }

    /// <summary>
    /// Sorted by character codes, since the file system promises no order. Folders are left out,
    /// and so is what lies in them.
    /// </summary>
    private List<string?> ListFiles() => [.. Directory.GetFiles(CareerFolder).Select(Path.GetFileName).Order(StringComparer.Ordinal)];
}
