/*
 * Proves that staff and members saved under other names or with a small first letter still load
 * with their values in the right place. One test unpacks a stored game into the save folder and
 * reads it through the engines, from its JSON export and as a record copy, all judged by the
 * shared Check. The other writes a private record, changes its bytes or JSON, and reads it back.
 */
using System.IO.Compression;
using System.Text;

namespace Vexa.Game.Tests.Core;

/// <summary>
/// Assistants and scouts as they were stored and exported when their jobs still had other names. The files are never made anew.
/// </summary>
public sealed class SavedNamesTests
{
    [Fact]
    public void Coaches_and_scouts_stored_under_former_names_are_found()
    {
        using TestWorld world = new();
        DataContainer.Instance.Open(GameType.Basketball);
        DataContainer.Instance.DataSaver.SetCurrentGameId("stored");
        // The folder is asked for only after the container is open and the game id is set, and it
        // must be filled before the engines look for their staff.
        string folder = SaveManager.DetermineSavePath(((DataSaver)DataContainer.Instance.DataSaver).GetFolderName(true));
        using ZipArchive stored = new(typeof(SavedNamesTests).Assembly.GetManifestResourceStream("first-staff.zip")!);
        stored.ExtractToDirectory(folder);

        Check(FrontOfficeEngine.GetInstance().GetCoaches(), ScoutingEngine.GetInstance().GetDraftScouts());
        GameSave exported = JsonConverter.FromJson<GameSave>(File.ReadAllText(Path.Combine(folder, "career.json")))!;
        Check(exported.AssistantCoaches!, exported.ListDraftScouts!);
        Check(RecordCopy.Of(exported.AssistantCoaches!), RecordCopy.Of(exported.ListDraftScouts!));
    }

    [Fact]
    public void Members_stored_with_a_small_first_letter_are_found_and_twins_kept_apart()
    {
        SavedTypes types = new([typeof(Letters)]);
        Letters stored = new() { Jersey = 7, RoundNumber = 2, Round = 5 };
        // Latin1 maps each byte to one character and back, and "jersey" is as long as "Jersey", so
        // the binary stream keeps its layout and lengths.
        byte[] stream = Encoding.Latin1.GetBytes(Shorten(Encoding.Latin1.GetString(NrbfWriter.Encode(stored, types))));

        Assert.All(
            [(Letters)NrbfReader.Decode(stream, types), JsonConverter.FromJson<Letters>(Shorten(JsonConverter.ToJson(stored)))!],
            read => Assert.Equal((7, 2, 5), (read.Jersey, read.RoundNumber, read.Round)));
        Assert.Equal("omaha", JsonConverter.FromJson<SportsTeamStats>("{\"teamId\":\"omaha\"}")!.TeamId);

        static string Shorten(string content) => content.Replace("Jersey", "jersey", StringComparison.Ordinal);
    }

    /// <summary>
    /// All eight ratings differ, so a swapped person or a swapped rating fails.
    /// </summary>
    private static void Check(AssistantCoaches coaches, DraftScouts scouts)
    {
        Assert.Equal(("Varga", 71, 42), (coaches.GuardsCoach!.Name, coaches.GuardsCoach.GuardsBonus, coaches.GuardsCoach.ForwardsBonus));
        Assert.Equal(("Okonjo", 43, 74), (coaches.ForwardsCoach!.Name, coaches.ForwardsCoach.GuardsBonus, coaches.ForwardsCoach.ForwardsBonus));
        Assert.Equal(("Bastrin", 81, 32), (scouts.GuardsScout!.Name, scouts.GuardsScout.GuardsSkill, scouts.GuardsScout.ForwardsSkill));
        Assert.Equal(("Tessar", 33, 84), (scouts.ForwardsScout!.Name, scouts.ForwardsScout.GuardsSkill, scouts.ForwardsScout.ForwardsSkill));
    }

    [SavedRecord]
    private sealed class Letters
    {
        public int Jersey { get; init; }

        /// <summary>
        /// Stored as "round", this differs from its neighbour Round only in the first letter's
        /// case. A reader that ignored case too early would mix up 2 and 5.
        /// </summary>
        [SavedName("round")]
        public int RoundNumber { get; init; }

        public int Round { get; init; }
    }
}
