/*
 * Covers draft classes made by the user: keeping them as files, editing prospects within limits,
 * copying prospects from a career, importing a class into a college league and reporting
 * unreadable files. DraftWorkshop looks after the stored classes, CustomProspects fills, changes
 * and describes their prospects, and UserFile reads a class from a path. Tests that need a fixed
 * course of chance give TestWorld a seed.
 */
namespace Vexa.Game.Tests.League;

public class DraftWorkshopTests
{
    [Fact]
    public void A_class_is_kept_renamed_and_deleted()
    {
        using TestWorld world = new();
        ImportedDraftClass made = DraftWorkshop.Create();
        string file = SaveManager.DetermineSavePath("custom_draft") + "draft_" + made.Id;
        // Create writes the file at once. The whole text is compared, so the names and the order
        // of the fields are fixed as well as their values.
        Assert.Equal($$"""{"Id":"{{made.Id}}","Name":"Custom draft class","Version":1,"ListPlayers":[]}""", File.ReadAllText(file));

        CustomProspects.Fill(made, true);
        // Nothing usable is left of a name made of spaces and punctuation, so Rename refuses it
        // and returns false.
        Assert.False(DraftWorkshop.Rename(made, " ?! "));
        Assert.True(DraftWorkshop.Rename(made, "Summer class"));
        // With the career forgotten, the list and the opened class have to come from what was
        // stored. Comparing both as JSON covers the prospects too.
        GameWorld.Current.ForgetCareer();

        Assert.Equal([(made.Id, "Summer class")], DraftWorkshop.ListClasses().Select(listed => (listed.Id, listed.Name)));
        ImportedDraftClass opened = DraftWorkshop.Open(made.Id)!;
        Assert.Equal(JsonConverter.ToJson(made), JsonConverter.ToJson(opened));
        Assert.Equal(75, opened.ListPlayers!.Select(prospect => prospect.Name).Distinct().Count());

        DraftWorkshop.Delete(opened);
        // Flush comes before the look at the disk, so that a deletion still waiting in SaveManager
        // has been carried out.
        SaveManager.Flush();
        Assert.False(File.Exists(file));
        Assert.Empty(DraftWorkshop.ListClasses());
        Assert.Null(DraftWorkshop.Open(made.Id));
    }

    [Fact]
    public void What_is_entered_stays_within_its_bounds()
    {
        using TestWorld world = new();
        BasketCustomRosterDataPlayer prospect = CustomProspects.Create();
        // A refused name stops the whole change: the defence stays at 50 although the entry
        // carries another value.
        Assert.False(CustomProspects.Change(prospect, new() { Name = "A!", Age = 20 }));
        Assert.Equal(("New Player", 50), (prospect.Name, prospect.Defense));

        // Signs and outer spaces are dropped from the name, and numbers move to the nearest bound:
        // age 30 becomes 21, position 7 becomes 4, passing 9 becomes 7, defence 5 becomes 10 and
        // potential 9 becomes 5.
        Assert.True(CustomProspects.Change(prospect, new() { Name = " Pim $Ostrander? ", Age = 30, Position = 7, Passing = 9, Defense = 5, Potential = 9 }));

        Assert.Equal(("Pim Ostrander", 21, 4, 7, 10, 5), (prospect.Name, prospect.Age, prospect.Position, prospect.Passing, prospect.Defense, prospect.Potential));
    }

    [Fact]
    public void Prospects_of_the_career_keep_their_grades()
    {
        using TestWorld world = new();
        BasketballPlayer player = BasketballGenerator.GenerateListPlayers(1, SportsPlayer.PlayerLevelRookie)[0];

        // Passing is written as an index into Grades, so only its letter can be compared. The
        // defence has to come back as the same number.
        BasketCustomRosterDataPlayer written = CustomProspects.Describe(player);
        BasketballPlayer read = new ImportedDraftClass { ListPlayers = [written] }.CreatePlayers()[0];

        Assert.Equal((player.Name, player.Position, player.Potential, player.PlayedGames), (read.Name, read.Position, read.Potential, read.PlayedGames));
        Assert.Equal(BasketballRatingHelper.GetDefenseRating(player), BasketballRatingHelper.GetDefenseRating(read));
        Assert.Equal(
            BasketballRatingHelper.GetRatingLetter(BasketballRatingHelper.GetPassingRating(player)),
            BasketballRatingHelper.Grades[written.Passing]);
    }

    [Fact]
    public void A_copy_of_the_careers_class_knows_no_more_than_the_scouts()
    {
        using TestWorld world = new(seed: 1);
        BasketballDraftClass draftClass = new() { ListPlayers = BasketballGenerator.GenerateListPlayers(60, SportsPlayer.PlayerLevelRookie) };
        // With the same potential for all 60, each copied value other than 5 belongs to a prospect
        // whose grade the scouts do not know.
        draftClass.ListPlayers.ForEach(player => player.Potential = 5);
        draftClass.ForceRevealPlayer(null, draftClass.ListPlayers[7]);

        List<BasketCustomRosterDataPlayer> copy = CustomProspects.Describe(draftClass);

        Assert.Equal(5, copy[7].Potential);
        // The revealed prospect and at least one more show a 5, but no more than half of the class
        // may, or the copy would give away hidden grades.
        Assert.InRange(copy.Count(prospect => prospect.Potential == 5), 2, 30);
    }

    [Fact]
    public async Task A_university_recruits_an_imported_class_in_summer()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = await SampleCareer.Found(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        ImportedDraftClass students = new() { Version = 1, ListPlayers = [new() { Name = "Pim Ostrander", Age = 30 }, new() { Name = "Pam Quill", Age = 17 }] };
        Assert.False(DraftClassImport.IsAllowed(season));
        // An import is refused while the season runs and allowed once summer has started.
        Summer.Start(season, DataContainer.Instance.GetPlayerTeamId());
        Assert.True(DraftClassImport.IsAllowed(season));

        Assert.True((await DraftClassImport.Import(season, students)).IsDone);

        // Ages 30 and 17 both become 18, the age of a new student. The two must be the only free
        // agents, so nobody else may be left among them.
        Assert.Equal([("Pim Ostrander", 18), ("Pam Quill", 18)], BasketballDataContainer.Instance.GetSeason()!.GetFreeAgentsTeam().ListPlayers.Select(player => (player.Name, player.Age)));
    }

    [Theory]
    [InlineData("{\n \"Version\": 1,\n \"ListPlayers\": [\n  { \"Name\": \"Pim\", \"Age\": \"old\" }\n ]\n}", 4)]
    [InlineData("{\n \"Version\": 1\n \"ListPlayers\": []\n}", 3)]
    [InlineData("{ \"Version\": 1, \"ListPlayers\": [null] }", null)]
    [InlineData("{ \"Names\": { \"Pim\": \"Pam\" } }", null)]
    [InlineData("null", null)]
    public void An_unreadable_file_says_where(string text, int? line)
    {
        using TestWorld world = new();
        string path = Path.Combine(GameWorld.Current.SaveRoot, "class.json");
        File.WriteAllText(path, text);

        Assert.Equal(line, Assert.Throws<UserFileException>(() => UserFile.ReadDraftClass(path)).Line);
    }
}
