/*
 * Checks the memory of texts already told, and the filter that keeps unsuitable texts out of a
 * career. ToldTexts.Draw picks a text and remembers it in the same call, so the order of draws is
 * part of each test that uses it. The memory outlasts a restart, is shared by the careers of one
 * installation and travels in a career file. SportWords.Fits is separate and depends on the league
 * that was founded.
 */
namespace Vexa.Game.Tests.Narrative;

public sealed class ToldTextsTests
{
    [Fact]
    public void All_texts_are_told_before_one_returns_also_after_a_restart_and_in_a_list_that_has_changed()
    {
        using TestWorld world = new();
        string[] texts = [.. "ABCDEFGH".Select(letter => letter.ToString())];
        // Eight draws from eight texts, sorted because their order is left to chance. They equal
        // the list only if none came twice.
        Assert.Equal(texts, Enumerable.Range(0, texts.Length).Select(_ => ToldTexts.GetInstance().Draw(texts)).Order(StringComparer.Ordinal));

        DataContainer.Instance.RestartGame();
        // "new" stands where "A" stood, and the other seven have been told. A memory that was lost
        // could return one of those, and one that kept places instead of texts would take "new"
        // for told.
        Assert.Equal("new", ToldTexts.GetInstance().Draw(["new", .. texts[1..]]));
    }

    [Fact]
    public void A_year_tells_nothing_again_soon_and_not_in_the_order_of_the_last()
    {
        using TestWorld world = new();
        const int Count = 40;
        string[] texts = [.. Enumerable.Range(0, Count).Select(number => $"Letter {number}")];
        List<string> told = [.. Enumerable.Range(0, 3 * Count).Select(_ => ToldTexts.GetInstance().Draw(texts))];

        // With 40 texts the window is 30 draws long, so between two tellings of one text there are
        // at least 29 others.
        Assert.All(Enumerable.Range(0, told.Count - (Count * 3 / 4)), turn => Assert.Distinct(told.Skip(turn).Take(Count * 3 / 4)));
        // Compares each of the last 80 draws with the one 40 turns earlier. Going round in a fixed
        // order would give 80 matches; fewer than 40 are allowed.
        Assert.True(told[Count..].Zip(told).Count(year => year.First == year.Second) < Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void All_careers_share_one_memory_also_with_one_that_once_had_its_own(bool isFirstFromThen)
    {
        using TestWorld world = new();
        DataContainer container = DataContainer.Instance;
        string first = container.AddNewSave();
        string[] all = [.. "ABCDEF".Select(letter => letter.ToString())];
        // A list of one text leaves Draw no choice, so the test knows exactly what has been told:
        // A and B here, C in the second career, D in the first again.
        ToldTexts.GetInstance().Draw(all[..1]);
        ToldTexts.GetInstance().Draw(all[1..2]);
        if (isFirstFromThen)
        {
            // Moves the told texts out of the shared store into the one of the open career, then
            // writes a save list that knows only that career. This is the state from which the
            // memories have to be brought together.
            container.DataSaver.Save("told_texts", container.DataSaver.Load<long[]>("told_texts", false), true);
            container.DataSaver.Delete("told_texts", false);
            container.DataSaver.Save(DataContainer.PrefsGameSaves, new List<GameSaveMetadata> { new(first) }, false);
        }

        string second = container.AddNewSave();
        ToldTexts.GetInstance().Draw(all[2..3]);
        container.SetGameSaveId(first);
        ToldTexts.GetInstance().Draw(all[3..4]);
        container.SetGameSaveId(second);

        Assert.Equal(["E", "F"], Enumerable.Range(0, 2).Select(_ => ToldTexts.GetInstance().Draw(all)).Order(StringComparer.Ordinal));
    }

    [Fact]
    public async Task A_career_takes_along_to_another_computer_what_was_read()
    {
        string file = Path.GetTempFileName();
        try
        {
            // The first world must be gone before the second begins, so that "A" can only arrive
            // through the file.
            using (TestWorld home = new(seed: 1))
            {
                SmallLeague.Found();
                ToldTexts.GetInstance().Draw(["A"]);
                CareerFile.Write(file);
            }

            using TestWorld away = new();
            ToldTexts.GetInstance().Draw(["B"]);
            Assert.True((await GameSaveImport.Import(CareerFile.Read(file))).IsDone);
            // "B" was told here before the import and must survive it, so the memories are joined
            // and not replaced. "C" was drawn nowhere and shows that HasTold can also say no.
            Assert.Equal(["A", "B"], new[] { "A", "B", "C" }.Where(ToldTexts.GetInstance().HasTold));
        }
        finally
        {
            File.Delete(file);
        }
    }

    [Theory]
    [InlineData(SeasonConfig.SpecialGameMode.None, "The owner called. The rim is bent.")]
    [InlineData(SeasonConfig.SpecialGameMode.College, "The rim is bent.")]
    public void Nobody_is_told_of_another_sport_nor_a_college_of_owners(SeasonConfig.SpecialGameMode mode, string expected)
    {
        using TestWorld world = new();
        SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, SpecialSelectedGameMode = mode });
        string[] texts = ["The owner called.", "The bullpen is empty.", "The rim is bent."];

        Assert.Equal(expected, string.Join(' ', texts.Where(text => SportWords.GetInstance().Fits(text))));
    }
}
