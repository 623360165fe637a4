namespace Vexa.Game.Tests.Core;

public sealed class GameSaveTests
{
    private static readonly Dictionary<string, Action<GameSave>> Faults = new()
    {
        ["its coach is missing"] = save => save.PlayerProfile = null,
        ["its minor team is missing"] = save => save.minorTeam = null,
        ["its league is missing"] = save => save.Season!.ListTeams.Clear(),
        ["a team has no players"] = save => save.Season!.ListTeams[2].ListPlayers.Clear(),
        ["the coach's team is not in the league"] = save => save.Season!.ListTeams.RemoveAt(0),
        ["a team is missing in the standings"] = save => save.Season!.ListTeamsStats.RemoveAt(3),
        ["a part of its schedule is missing"] = save => save.listGameDays[^1] = null,
    };

    public static TheoryData<string> FaultNames => [.. Faults.Keys];

    private static DataContainer Container => DataContainer.Instance;

    [Fact]
    public async Task An_exported_career_goes_on_in_another_slot()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        BasketballSeason season = await SampleCareer.Found();
        // Into the playoffs, whose state only the season itself knows.
        await SampleCareer.Play(season.DaysInSeason + 2);
        season.AddPlayerToHallOfFame(season.ListTeams[3].id, season.freeAgentsTeam!.ListPlayers[0]);
        season.freeAgentsTeam.ListPlayers.RemoveAt(0);
        string exported = Export();

        Container.AddNewSave();
        CareerStepResult result = await GameSaveImport.Import(GameSaveImport.Read(exported));

        Assert.Null(result.Failure);
        Assert.Equal(DescribeImported(exported), DescribeImported(Export()));
        await SampleCareer.Play(1);
        Assert.Equal(season.currentDay + 1, BasketballDataContainer.Instance.GetSeason()!.currentDay);
    }

    [Theory]
    [MemberData(nameof(FaultNames))]
    public void Half_a_career_is_refused_with_what_it_lacks(string fault)
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found();
        GameSave save = JsonConverter.FromJson<GameSave>(Export())!;
        Faults[fault](save);

        Assert.Contains(fault, Assert.Throws<InvalidDataException>(() => GameSaveImport.Read(JsonConverter.ToJson(save))).Message);
    }

    [Fact]
    public async Task An_import_that_fails_halfway_leaves_the_slot_as_it_was()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        GameSave save = GameSaveImport.Read(Export());
        save.listGameDays.Add(new BasketballGameDay { id = "../../outside" });
        await SampleCareer.Found();
        await SampleCareer.Play(2);
        Dictionary<string, byte[]> before = ReadFiles(world);
        string career = Export();

        CareerStepResult result = await GameSaveImport.Import(save);

        Assert.NotNull(result.Failure);
        Assert.Equal(before, ReadFiles(world));
        Assert.Equal(career, Export());
        await SampleCareer.Play(1);
    }

    private static string Export() =>
        JsonConverter.ToJson(new GameSave(Container.GetPlayer()!, Container.GetGlobalPlayerProfile(), BasketballDataContainer.Instance.GetSeason()!));

    /// <summary>An import leaves the slot its own inbox, pictures, prospects, high school and cup.</summary>
    private static string DescribeImported(string exported)
    {
        GameSave save = JsonConverter.FromJson<GameSave>(exported)!;
        (save.GlobalPlayerProfile, save.ListPersonaMessages, save.mapPlayerIdAndAvatars) = (null, null, null);
        (save.draftClass, save.highSchoolSeason, save.worldCup) = (null, null, null);
        return JsonConverter.ToJson(save);
    }

    /// <summary>Every file but the previous versions, which saving the same again replaces.</summary>
    private static Dictionary<string, byte[]> ReadFiles(TestWorld world)
    {
        SaveManager.Flush();
        return Directory.GetFiles(world.Folder, "*.binary", SearchOption.AllDirectories).ToDictionary(file => file, File.ReadAllBytes);
    }
}
