/*
 * Checks how a career leaves the game as a file and comes back: CareerFile writes and reads it,
 * GameSaveImport checks it and puts it into a slot of its own. Most tests found a career in a
 * seeded TestWorld, damage or move it, and look at the failure or the resulting state. Export
 * gives the current career as text and ReadFiles its save files as bytes; equal results before and
 * after mean that nothing was changed. The fault tests expect the reason in the message, so its
 * wording is part of what they check.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Text;

namespace Vexa.Game.Tests.Core;

/// <summary>
/// One test reads a count of allocated bytes for the whole process, to which tests running at the
/// same time would add.
/// </summary>
[Collection(nameof(Alone))]
public sealed class GameSaveTests
{
    /// <summary>
    /// The key names the test case and is also the text that the refusal must contain, so a
    /// reworded message needs a reworded key.
    /// </summary>
    private static readonly Dictionary<string, Action<GameSave>> Faults = new()
    {
        ["its coach is missing"] = save => save.PlayerProfile = null,
        ["its minor team is missing"] = save => save.MinorTeam = null,
        ["its league is missing"] = save => save.Season!.ListTeams.Clear(),
        ["a team has no players"] = save => save.Season!.ListTeams[2].ListPlayers.Clear(),
        ["the coach's team is not in the league"] = save => save.Season!.ListTeams.RemoveAt(0),
        ["a team is missing in the standings"] = save => save.Season!.ListTeamsStats.RemoveAt(3),
        ["is no picture's name"] = save => save.Pictures["Avatars/../../outside.png"] = [],
        ["one that is too large"] = save => save.Pictures["Avatars/avatar_1.png"] = CreatePicture(23_000),
        ["a player's position to 77"] = save => save.Season!.ListTeams[1].ListPlayers[2].Position = 77,
        ["a player's points to NaN"] = save => save.Season!.ListTeams[1].ListPlayers[2].BasePointsPerGame = double.NaN,
        ["a team's training points to 2147483647"] = save => save.Season!.ListTeams[0].AddTrainingPoints(int.MaxValue),
        ["is damaged"] = save => save.OtherRecords[DataContainer.PrefsWatchList] = [1, 2, 3],
        ["a part of its schedule is missing"] = save => save.ListGameDays[^1] = null,
    };

    public static TheoryData<string> FaultNames => [.. Faults.Keys];

    private static DataContainer Container => DataContainer.Instance;

    [Fact]
    public async Task An_exported_career_goes_on_in_a_slot_of_its_own()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        BasketballSeason season = await SampleCareer.Found();
        // Into the playoffs, whose state only the season itself knows.
        await SampleCareer.Play(season.DaysInSeason + 2);
        season.AddPlayerToHallOfFame(season.ListTeams[3].Id, season.FreeAgentsTeam!.ListPlayers[0]);
        season.FreeAgentsTeam.ListPlayers.RemoveAt(0);
        season.ChangeToExtremeDifficulty();
        // Taken after the last change to the season, for comparison with the imported one.
        byte[] stored = NrbfWriter.Encode(season);
        BasketballPlayer drawn = season.ListTeams[0].ListPlayers[0];
        string portrait = SaveManager.DetermineSavePath("Avatars") + $"avatar_{drawn.Id}.png";
        Directory.CreateDirectory(Path.GetDirectoryName(portrait)!);
        await File.WriteAllBytesAsync(portrait, CreatePicture(512), TestContext.Current.CancellationToken);
        Container.AddNewAvatar(drawn.Id, portrait, true, false);
        Container.GetWatchList().Add(drawn.Id);
        Container.SaveWatchList();
        WorldCupEngine.GetInstance().OpenWorldCup<RealBasketWorldCup>(season);
        string formerId = Container.GetLastGameSaveId()!;
        string exported = Export();
        string file = Path.Combine(world.Folder, CareerFile.SuggestName(season, season.ListTeams[0]));
        CareerFile.Write(file);
        // With the original gone, the portrait read at the end can only come from the career file.
        File.Delete(portrait);

        CareerStepResult result = await GameSaveImport.Import(CareerFile.Read(file));

        Assert.Null(result.Failure);
        // The import opens a new slot and leaves the former one, so there are two saves.
        Assert.NotEqual(formerId, Container.GetLastGameSaveId());
        Assert.Equal(2, Container.GetListGameSaves()!.Count);
        Assert.Equal(exported, Export());

        // The text leaves out what nobody else may read, which a save file holds.
        Assert.Equal(stored, NrbfWriter.Encode(BasketballDataContainer.Instance.GetSeason()!));
        Assert.Equal([drawn.Id], Container.GetWatchList());
        Assert.NotNull(WorldCupEngine.GetInstance().GetCurrentWorldCup<RealBasketWorldCup>());
        Assert.Equal(CreatePicture(512), await File.ReadAllBytesAsync(portrait, TestContext.Current.CancellationToken));
        await SampleCareer.Play(1);
        // The variable still holds the former season, which stands still while the imported one
        // plays a day.
        Assert.Equal(season.CurrentDay + 1, BasketballDataContainer.Instance.GetSeason()!.CurrentDay);
    }

    [Fact]
    public async Task A_computer_that_writes_decimals_with_a_comma_lives_the_same_career()
    {
        Assert.Equal(await Live("en-US"), await Live("de-DE"));

        static async Task<byte[][]> Live(string region)
        {
            // A culture set inside an async method doesn't flow back to its caller, so the first
            // run leaves no region behind for the second.
            CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(region);
            using TestWorld world = new(seed: 1, new StoppedClock(new DateTimeOffset(2026, 3, 4, 12, 0, 0, TimeSpan.Zero)));
            DataContainer.Instance.Open(GameType.Basketball);
            await SampleCareer.Found();
            await SampleCareer.Play(5);
            // The restart brings reading into the comparison, not only writing.
            DataContainer.Instance.RestartGame();
            await SampleCareer.Play(5);
            // The worlds may have different folders, so the paths serve only to put the files in
            // the same order and the contents alone are compared.
            return [.. ReadFiles(world).OrderBy(file => file.Key, StringComparer.Ordinal).Select(file => file.Value)];
        }
    }

    [Theory]
    [MemberData(nameof(FaultNames))]
    public void Half_a_career_is_refused_with_what_it_lacks(string fault)
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found();
        // Goes through text and back, so the fault is put into a copy and not into the running
        // career.
        GameSave save = JsonConverter.FromJson<GameSave>(Export())!;
        Faults[fault](save);

        Assert.Contains(fault, Assert.Throws<InvalidDataException>(() => GameSaveImport.Read(JsonConverter.ToJson(save))).Message);
    }

    [Fact]
    public void A_career_file_that_has_changed_since_it_was_written_is_refused()
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found();
        string file = Path.Combine(world.Folder, "career.dvx");
        CareerFile.Write(file);
        // The untouched file must open first, or the refusal below could have another cause.
        Assert.Equal(16, CareerFile.Read(file).Season!.ListTeams.Count);

        string content = File.ReadAllText(file);
        // Both names are equally long and the JSON stays well formed, so only the changed content
        // can give the file away.
        File.WriteAllText(file, content.Replace($"\"{nameof(BasketballPlayer.SeasonGames)}\"", "\"seasonGamez\"", StringComparison.Ordinal));

        // Makes sure that the replacement found something to replace.
        Assert.NotEqual(content, File.ReadAllText(file));
        Assert.Throws<InvalidDataException>(() => CareerFile.Read(file));
    }

    /// <summary>
    /// The rows fill memory in three ways: 300,000 empty teams in under a megabyte of text, one
    /// string of 52.8 million characters, and a tiny text in a file of 250 MiB.
    /// </summary>
    [Theory]
    [InlineData("{\"Season\": {\"ListTeams\": [", "{},", "]}}", 300_000, 0)]
    [InlineData("{\"Pictures\": {}, \"OtherRecords\": {\"A\": \"", "AAAAAAAAAAAAAAAA", "\"}}", 3_300_000, 0)]
    [InlineData("{", "", "}", 1, 250 << 20)]
    public void A_strangers_file_is_refused_before_it_fills_the_memory(string start, string filling, string end, int times, int length)
    {
        using TestWorld world = new();
        string file = Path.Combine(world.Folder, "career.dvx");
        using (StreamWriter text = new(file))
        {
            text.Write(start);
            for (int i = 0; i < times; i++)
            {
                text.Write(filling);
            }

            text.Write(end);
            // The writer buffers, so without this the stream's length would be too small and the
            // next line could cut the text off.
            text.Flush();
            // Only the third row asks for a length; with 0 the larger value is the text's own, and
            // the file stays as it is.
            text.BaseStream.SetLength(Math.Max(length, text.BaseStream.Length));
        }

        long before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Equal("The file holds more than any career.", Assert.Throws<InvalidDataException>(() => CareerFile.Read(file)).Message);
        // The limit is 60 MiB. The string of the second row alone would take over 100 MB at two
        // bytes a character. Read works synchronously, so the count of this thread covers it.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 60 << 20);
    }

    /// <summary>Each of them lacks little, and would bring two teams. A checksum can be written by anybody.</summary>
    [Theory]
    [InlineData(100_000, true, "lack")]
    [InlineData(100_000, false, "is damaged")]
    [InlineData(200_000, true, "more records than any career")]
    public async Task Tiny_records_of_a_stranger_bring_no_thousands_of_teams(int count, bool hasChecksum, string reason)
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        List<object> games = [new string('-', 32 * count), .. Enumerable.Range(0, count).Select(_ => new SampleBareGame())];
        byte[] stream = NrbfWriter.Encode(games, new SavedTypes([typeof(SampleBareGame)]));
        // Latin-1 maps each byte to one character and back, so the binary parts survive the
        // replacement. Both names have 14 letters, which keeps the length stored before the name
        // right.
        byte[] relabelled = Encoding.Latin1.GetBytes(Encoding.Latin1.GetString(stream).Replace(nameof(SampleBareGame), nameof(BasketballGame), StringComparison.Ordinal));
        GameSave save = JsonConverter.FromJson<GameSave>(Export())!;
        // Without the checksum the same records are refused earlier, as damaged; with it they get
        // as far as the checks of their content.
        save.OtherRecords["ANY"] = hasChecksum ? SaveContent.AddChecksum("ANY", relabelled) : relabelled;
        string career = Export();

        long before = GC.GetTotalAllocatedBytes();
        // Import may throw or return its failure; throwing the returned one here catches both. If
        // it succeeded, the null would cause another exception type and fail the next check.
        Exception? failure = await Record.ExceptionAsync(async () => throw (await GameSaveImport.Import(save)).Failure!);

        Assert.Contains(reason, Assert.IsType<InvalidDataException>(failure).Message);
        // At most 600 MiB, counted over all threads, because an awaited import may go on on
        // another one.
        Assert.InRange(GC.GetTotalAllocatedBytes() - before, 0, 600 << 20);
        Assert.Equal(career, Export());
    }

    [Fact]
    public void What_the_game_exports_opens_again_however_many_pictures_there_are()
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found();
        foreach (BasketballPlayer player in BasketballDataContainer.Instance.GetSeason()!.GetAllListPlayers())
        {
            string portrait = SaveManager.DetermineSavePath("Avatars") + $"avatar_{player.Id}.png";
            Directory.CreateDirectory(Path.GetDirectoryName(portrait)!);
            // Each portrait has 1,000,064 bytes, 64 of them the header that tells an allowed size.
            File.WriteAllBytes(portrait, [.. CreatePicture(512), .. new byte[1_000_000]]);
            Container.AddNewAvatar(player.Id, portrait, false, false);
        }

        string file = Path.Combine(world.Folder, "career.dvx");
        CareerFile.Write(file);

        // The export stops adding pictures at some point, so that it never writes a file which
        // Read would refuse as too large.
        Assert.InRange(CareerFile.Read(file).Pictures.Count, 50, 67);
    }

    [Fact]
    public async Task An_import_that_fails_halfway_leaves_the_career_as_it_was()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        GameSave save = GameSaveImport.Read(Export());
        // Added after Read has checked the save, so the bad id comes up only during the import
        // itself.
        save.ListGameDays.Add(new BasketballGameDay { Id = "../../outside" });
        // A second career becomes the current one, and it is this one that the failed import must
        // leave alone.
        await SampleCareer.Found();
        await SampleCareer.Play(2);
        Dictionary<string, byte[]> before = ReadFiles(world);
        string career = Export();

        CareerStepResult result = await GameSaveImport.Import(save);

        Assert.NotNull(result.Failure);
        Assert.Equal(before, ReadFiles(world));
        Assert.Equal(career, Export());
        // The career must not only look the same but still be playable.
        await SampleCareer.Play(1);
    }

    /// <summary>The beginning of a PNG, which tells its size.</summary>
    private static byte[] CreatePicture(int side)
    {
        // Eight bytes of signature, the chunk's length and "IHDR" make 16, so width and height
        // follow at 16 and 20, big-endian as PNG demands.
        byte[] picture = [0x89, .. "PNG\r\n\u001A\n\0\0\0\rIHDR"u8, .. new byte[48]];
        BinaryPrimitives.WriteInt32BigEndian(picture.AsSpan(16), side);
        BinaryPrimitives.WriteInt32BigEndian(picture.AsSpan(20), side);
        return picture;
    }

    private static string Export() =>
        JsonConverter.ToJson(new GameSave(Container.GetPlayer()!, Container.GetGlobalPlayerProfile(), BasketballDataContainer.Instance.GetSeason()!));

    /// <summary>Every file but the previous versions, which saving the same again replaces.</summary>
    private static Dictionary<string, byte[]> ReadFiles(TestWorld world)
    {
        // Saves may still be waiting to be written; without this the files could lag behind the
        // career.
        SaveManager.Flush();
        return Directory.GetFiles(world.Folder, "*.binary", SearchOption.AllDirectories).ToDictionary(file => file, File.ReadAllBytes);
    }
}
