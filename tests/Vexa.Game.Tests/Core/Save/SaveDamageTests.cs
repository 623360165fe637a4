/*
 * Damages one file of a played career in several ways and checks that the career opens with the
 * same content and can be played on. PlayCareer builds the career once, behind a Lazy, and returns
 * its files as bytes; each case writes them to a world of its own. There the career is opened,
 * asked for a value through Files, harmed through Damages, opened again and asked the same. Two
 * further tests cover SaveContent's check of single bits and the description of a safety copy.
 */
namespace Vexa.Game.Tests.Core;

/// <summary>What comes back when a career's file is damaged while the program is closed, and that the career then goes on.</summary>
public sealed class SaveDamageTests
{
    /// <summary>
    /// A key for the cases, not the name of a file: the file of the current game day has the day's
    /// id in its name, which is known only once the career is open.
    /// </summary>
    private const string Today = "today's games";

    /// <summary>A career whose coach has played four days and the match of the fifth; its safety copy is three days old.</summary>
    private static readonly Lazy<Task<Dictionary<string, byte[]>>> Career = new(PlayCareer);

    /// <summary>What each file is asked for, which is the same on every day.</summary>
    private static readonly Dictionary<string, Func<object?>> Files = new()
    {
        [DataContainer.PrefsSeason] = () => string.Join(", ", Season.ListTeams),
        [DataContainer.PrefsPlayer] = () => CoachTeam?.ToString(),
        [Today] = () => Season.GetCurrentGameDay()?.Id,
        [DataContainer.PrefsMinorTeam] = () => Container.GetMinorTeam<BasketballMinorTeam>()?.Name,
        ["PREFS_POSTMAN"] = () => Container.GetPostmanEngine().GetListAllMessages()[0].Subject,
        ["PREFS_STADIUMS"] = () => string.Join(", ", StadiumEngine.GetInstance().StadiumContainer.GetListStadiums()!.Select(stadium => stadium.Name)),
        [DataContainer.PrefsGameSaves] = () => Assert.Single(Container.GetListGameSaves()!).TeamName,
        [DataContainer.PrefsLastGameSave] = Container.GetLastGameSaveId,
    };

    /// <summary>
    /// The ways to harm a file, given its path. The last one writes content that is properly
    /// encoded for its key but holds a list of numbers, so only the type gives it away.
    /// </summary>
    private static readonly Dictionary<string, Action<string>> Damages = new()
    {
        ["missing"] = File.Delete,
        ["truncated"] = path => File.WriteAllBytes(path, File.ReadAllBytes(path)[..^20]),
        ["flipped"] = path =>
        {
            // One bit in the middle is turned over, so the length stays as it was.
            byte[] content = File.ReadAllBytes(path);
            content[content.Length / 2] ^= 4;
            File.WriteAllBytes(path, content);
        },
        ["of the wrong kind"] = path => File.WriteAllBytes(path, SaveContent.Encode(SaveFiles.GetKey(path), new List<int> { 3 })),
    };

    /// <summary>
    /// Each file meets each damage twice, with and without the version before it: 8 files, 4
    /// damages and 2 states make 64 cases.
    /// </summary>
    public static TheoryData<string, string, bool> Cases => new(
        from file in Files.Keys
        from damage in Damages.Keys
        from hasPrevious in (bool[])[true, false]
        select (file, damage, hasPrevious));

    /// <summary>
    /// This and the two properties below look things up at each use, because the career is opened
    /// twice in a test and a kept object would belong to the first opening.
    /// </summary>
    private static DataContainer Container => DataContainer.Instance;

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam? CoachTeam => Season.GetTeamById(Container.GetPlayerTeamId());

    [Theory]
    [MemberData(nameof(Cases))]
    public async Task A_damaged_file_comes_back_and_the_career_goes_on(string file, string damage, bool hasPrevious)
    {
        using TestWorld world = new();
        // The bytes are shared by the cases but the files are not, so one case's damage can't
        // reach another.
        foreach ((string name, byte[] content) in await Career.Value)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(world.Folder, name))!);
            await File.WriteAllBytesAsync(Path.Combine(world.Folder, name), content, TestContext.Current.CancellationToken);
        }

        OpenLikeTheProgram();
        // Asked before the damage. For today's games the answer is also the end of the file's
        // name, used in the search below.
        object? expected = Files[file]();
        // The safety copy has files of the same names, so paths with _bck are left out; Single
        // fails if no file or more than one remains.
        string path = Directory.GetFiles(world.Folder, $"{(file == Today ? DataContainer.PrefsGameDay + expected : file)}.binary", SearchOption.AllDirectories)
            .Single(found => !found.Contains("_bck", StringComparison.Ordinal));
        Container.RestartGame();
        if (!hasPrevious)
        {
            // Without the version before it, the file has to come back by other means, although
            // the safety copy is three days older.
            File.Delete(SaveFiles.GetPreviousPath(path));
        }

        Damages[damage](path);
        OpenLikeTheProgram();

        Assert.Equal(expected, Files[file]());
        await SampleCareer.Play(2);
        // Each team plays once a day, so wins and losses must add up to the current day. A day
        // lost or counted twice in the recovery would show here.
        Assert.All(Season.ListTeamsStats, team => Assert.Equal(Season.CurrentDay, team.Wins + team.Loses));
    }

    [Fact]
    public void Every_flipped_bit_is_noticed()
    {
        byte[] content = SaveContent.Encode("KEY", new List<string> { "Seattle", "Breakers" });
        for (int bit = 0; bit < content.Length * 8; bit++)
        {
            byte[] damaged = [.. content];
            // Bit 19, for instance, is in byte 2 and has the mask 8.
            damaged[bit / 8] ^= (byte)(1 << (bit % 8));
            Assert.Throws<InvalidDataException>(() => SaveContent.Decode("KEY", damaged));
            Assert.False(SaveContent.IsSound("KEY", damaged));
        }
    }

    /// <summary>
    /// The order matters: the folder to mend belongs to the career that Open selects, and mending
    /// comes before EnsureSave.
    /// </summary>
    private static void OpenLikeTheProgram()
    {
        DataContainer.Instance.Open(GameType.Basketball);
        ((DataSaver)Container.DataSaver).MendSaveFolder();
        Container.EnsureSave();
    }

    [Fact]
    public async Task A_copy_without_its_season_is_not_offered_to_go_back_to()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        DataSaver saver = (DataSaver)Container.DataSaver;
        saver.CopySaveFolder();
        Assert.Equal(0, saver.DescribeBackup()?.SeasonDay);

        // The pattern also takes in the version before the current one, so no readable season is
        // left in the copy.
        foreach (string version in Directory.GetFiles(SaveManager.DetermineSavePath(saver.GetBackupDestinationPath()), DataContainer.PrefsSeason + ".*"))
        {
            File.WriteAllText(version, "no season");
        }

        Assert.Null(saver.DescribeBackup());
    }

    /// <summary>
    /// The copy is made after the first of four days, which makes it three days old. The match of
    /// the fifth day is then booked without the day being ended, so the files hold a day in
    /// progress.
    /// </summary>
    private static async Task<Dictionary<string, byte[]>> PlayCareer()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        await SampleCareer.Play(1);
        ((DataSaver)Container.DataSaver).CopySaveFolder();
        await SampleCareer.Play(3);
        BasketballGame match = TodaysMatch.Open(Season)!;
        match.PlayToEnd();
        Assert.True((await MatchBooking.Book(Season, match)).Outcome.IsDone);
        // Saves may still be waiting, and the files are read straight from the disk below.
        SaveManager.Flush();
        // Paths are kept relative to the world's folder, so that a test can write the files into
        // its own.
        return Directory.GetFiles(world.Folder, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(world.Folder, file), File.ReadAllBytes);
    }
}
