/*
 * Makes sure that a faulty content file is reported with its name and its fault. Both tests write
 * files into the folder of a TestWorld and load them, StringTable.LoadFolder for the XML texts and
 * JsonConverter.FromResFile for JSON data. Either must throw an InvalidDataException whose message
 * helps to find the place.
 */
namespace Vexa.Game.Tests.Core;

public sealed class BrokenFilesTests
{
    /// <summary>
    /// The first row is sound by itself and fails because clubhouse.xml already has "play"; the
    /// second repeats a name within one file.
    /// </summary>
    [Theory]
    [InlineData("<resources><string name=\"play\">Again</string></resources>", "\"play\"")]
    [InlineData("<resources><string-array name=\"days\"/><string-array name=\"days\"/></resources>", "\"days\"")]
    [InlineData("<resources><string>Nameless</string></resources>", "no name")]
    [InlineData("<resources><string name=\"open\">", "not closed")]
    public void A_broken_table_of_texts_is_named_with_its_fault(string content, string fault)
    {
        using TestWorld world = new();
        File.WriteAllText(Path.Combine(world.Folder, "clubhouse.xml"), "<resources><string name=\"play\">Play</string></resources>");
        // The folder loads as long as the good file is alone, so the later failure comes from
        // season.xml.
        Assert.Equal("Play", StringTable.LoadFolder(world.Folder).Strings["play"]);
        File.WriteAllText(Path.Combine(world.Folder, "season.xml"), content);

        string message = Assert.Throws<InvalidDataException>(() => StringTable.LoadFolder(world.Folder)).Message;

        Assert.Contains("season.xml", message, StringComparison.Ordinal);
        Assert.Contains(fault, message, StringComparison.Ordinal);
    }

    /// <summary>
    /// A property that TeamData doesn't know is an error and isn't skipped, and a bare null is
    /// refused although it is valid JSON.
    /// </summary>
    [Theory]
    [InlineData("{\"listCities\": [{\"name\": \"Akron\", \"conference\": \"west\"}]}", "$.listCities[0].conference")]
    [InlineData("{\"listCities\": [{\"name\": \"Akron\", \"colour\": \"#102030\"}]}", "colour")]
    [InlineData("{\"listCities\": [", "JSON")]
    [InlineData("null", "no value")]
    public void A_broken_data_file_is_named_with_its_fault(string content, string fault)
    {
        using TestWorld world = new();
        // The path is passed without its extension, yet the message must name the full file.
        string path = Path.Combine(world.Folder, "teams");
        File.WriteAllText(path + ".json", content);

        string message = Assert.Throws<InvalidDataException>(() => JsonConverter.FromResFile<TeamData>(path)).Message;

        Assert.Contains("teams.json", message, StringComparison.Ordinal);
        Assert.Contains(fault, message, StringComparison.Ordinal);
    }
}
