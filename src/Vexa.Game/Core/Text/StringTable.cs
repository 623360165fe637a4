using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;

namespace Vexa.Game.Core;

/// <summary>Every text of one language, merged from the files of its folder.</summary>
public sealed class StringTable
{
    private static readonly ConcurrentDictionary<string, Lazy<StringTable>> Loaded = new();

    public Dictionary<string, string> Strings { get; } = [];

    public Dictionary<string, string[]> Arrays { get; } = [];

    /// <summary>The table of a language ("en"), read once and shared by every world.</summary>
    public static StringTable Load(string language) =>
        Loaded.GetOrAdd(language, static code => new Lazy<StringTable>(() => LoadFolder(GameAssets.GetFilePath(Path.Combine("Strings", code))))).Value;

    /// <summary>The table of a language in a women's league, where its words for players take another form.</summary>
    public static StringTable LoadWomens(string language)
    {
        StringTable table = new();
        foreach (StringTable layer in (ReadOnlySpan<StringTable>)[Load(language), Load(Path.Combine(language, "women"))])
        {
            foreach ((string key, string text) in layer.Strings)
            {
                table.Strings[key] = text;
            }

            foreach ((string key, string[] entries) in layer.Arrays)
            {
                table.Arrays[key] = entries;
            }
        }

        return table;
    }

    /// <summary>Reads every file of a folder. A key that stands twice, or a file that is no table, fails with the file's name.</summary>
    public static StringTable LoadFolder(string folder)
    {
        StringTable table = new();
        foreach (string file in Directory.GetFiles(folder, "*.xml").Order(StringComparer.Ordinal))
        {
            try
            {
                table.Add(XDocument.Load(file));
            }
            catch (Exception exception) when (exception is XmlException or InvalidDataException)
            {
                throw new InvalidDataException($"The texts in \"{file}\" can't be read: {exception.Message}", exception);
            }
        }

        return table;
    }

    private void Add(XDocument document)
    {
        foreach (XElement element in document.Root?.Elements() ?? [])
        {
            string key = element.Attribute("name")?.Value ?? throw new InvalidDataException("An entry has no name.");
            bool isNew = element.Name.LocalName == "string-array"
                ? Arrays.TryAdd(key, [.. element.Elements().Select(item => Unescape(item.Value))])
                : Strings.TryAdd(key, Unescape(element.Value));
            if (!isNew)
            {
                throw new InvalidDataException($"The key \"{key}\" stands twice.");
            }
        }
    }

    private static string Unescape(string text) => text.Replace("\\'", "'", StringComparison.Ordinal);
}
