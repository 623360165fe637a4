/*
 * Scans the desktop project's .axaml and .cs sources as XML and text, without opening a window.
 * Each test gets its files from FindSources, collects the offenders in a list and asserts that it
 * is empty, so a scan does not stop at the first one. The sources are read from disk, so the tests
 * need the repository around their build output.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Vexa.Desktop.Tests;

/// <summary>Reads the window's sources for what would leave a player without a translation, with his mouse alone, or with an empty battery.</summary>
public sealed partial class TemplatesTests
{
    /// <summary>
    /// Compared with an attribute's local name, which loses its namespace prefix but keeps a dot:
    /// ToolTip.Tip is a single XML name.
    /// </summary>
    private static readonly string[] ShownAttributes =
    [
        "Text", "Content", "Title", "Subtitle", "Header", "Label", "PlaceholderText", "OnContent", "OffContent", "ToolTip.Tip", "AutomationProperties.Name",
    ];

    private static readonly string[] PointerEvents = ["PointerPressed", "PointerReleased", "Tapped", "DoubleTapped"];

    [Fact]
    public void No_text_is_written_into_a_template_or_its_code()
    {
        List<string> found = [];
        foreach (string file in FindSources("*.axaml"))
        {
            XElement root = XElement.Load(file);
            found.AddRange(root.DescendantsAndSelf().Attributes()
                .Where(attribute => ShownAttributes.Contains(attribute.Name.LocalName) && IsLiteral(attribute.Value))
                .Select(attribute => $"{Path.GetFileName(file)}: {attribute}"));
            // Words between the tags of an element are nodes and not attributes, so the pass above
            // does not see them.
            found.AddRange(root.DescendantsAndSelf()
                .Where(element => element.Name.LocalName is "TextBlock" or "Run" or "Button")
                .SelectMany(element => element.Nodes().OfType<XText>())
                .Where(text => IsLiteral(text.Value))
                .Select(text => $"{Path.GetFileName(file)}: {text.Value.Trim()}"));
        }

        foreach (string file in FindSources("*.cs"))
        {
            // Text = $"{score} pts" is found, because two letters in a row stand outside the
            // braces; Text = $"{score}" and Text = "x" are not.
            found.AddRange(TextInCode().Matches(File.ReadAllText(file)).Select(match => $"{Path.GetFileName(file)}: {match.Value}"));
        }

        Assert.Empty(found);
    }

    [Fact]
    public void Nothing_answers_the_pointer_alone()
    {
        List<string> found = [.. FindSources("*.axaml").SelectMany(file => XElement.Load(file).DescendantsAndSelf().Attributes()
            .Where(attribute => PointerEvents.Contains(attribute.Name.LocalName))
            .Select(attribute => $"{Path.GetFileName(file)}: {attribute} (use a Button, which the keyboard reaches too)"))];

        Assert.Empty(found);
    }

    [Fact]
    public void No_animation_waits_to_be_seen()
    {
        // The animations' parent is the Style that carries the selector; a Style without one would
        // end the test with an exception.
        List<string> found = [.. FindSources("*.axaml").SelectMany(file => XElement.Load(file).Descendants()
            .Where(element => element.Name.LocalName == "Style.Animations")
            .Select(element => element.Parent!.Attribute("Selector")!)
            .Where(selector => !selector.Value.Contains("[IsVisible=True]", StringComparison.Ordinal))
            .Select(selector => $"{Path.GetFileName(file)}: {selector} (keeps the window busy while it is hidden; [IsVisible=True] lets it begin later)"))];

        Assert.Empty(found);
    }

    /// <summary>
    /// A leading brace marks a binding or another markup extension. Without a letter there is
    /// nothing to translate, so "12:30" passes and "Play" does not.
    /// </summary>
    private static bool IsLiteral(string text) => !text.StartsWith('{') && text != "Vexa" && text.Any(char.IsLetter);

    private static IEnumerable<string> FindSources(string pattern)
    {
        string folder = AppContext.BaseDirectory;
        // Climbs from the build output to the folder that holds the solution. GetDirectoryName
        // gives null above the root, which ends the search with the exception.
        while (!File.Exists(Path.Combine(folder, "Vexa.slnx")))
        {
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The tests run outside the repository.");
        }

        return Directory.EnumerateFiles(Path.Combine(folder, "src", "Vexa.Desktop"), pattern, SearchOption.AllDirectories)
            .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"));
    }

    /// <summary>Letters outside braces: what is filled in has its own source.</summary>
    [GeneratedRegex("""\b(?:Text|Content|Title|Subtitle|Header|PlaceholderText) = \$?"(?!Vexa")(?:\{[^}"]*\}|[^"{])*?\p{L}{2}[^"]*"[;,]?""")]
    private static partial Regex TextInCode();
}
