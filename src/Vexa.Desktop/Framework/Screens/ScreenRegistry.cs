using System.Reflection;

namespace Vexa.Desktop.Framework;

/// <summary>
/// The screens that data and the studio name by a text. "Lineup", "LineupScreen" and "Clubhouse/lineup" are one: folder, case and the word
/// "Screen" don't count. Code opens a screen by its class.
/// </summary>
public sealed class ScreenRegistry(params Assembly[] assemblies)
{
    private const string Suffix = "Screen";

    private readonly Dictionary<string, Type> screens = assemblies
        .SelectMany(assembly => assembly.GetTypes())
        .Where(type => type.IsSubclassOf(typeof(AbstractScreen)) && !type.IsAbstract && type.GetConstructor([]) is not null)
        .ToDictionary(type => GetKey(type.Name), StringComparer.OrdinalIgnoreCase);

    public IEnumerable<Type> ListScreens => screens.Values.OrderBy(type => type.FullName, StringComparer.Ordinal);

    public Type? Find(string name) => screens.GetValueOrDefault(GetKey(name));

    private static string GetKey(string name)
    {
        string last = name[(name.LastIndexOf('/') + 1)..];
        return last.EndsWith(Suffix, StringComparison.OrdinalIgnoreCase) ? last[..^Suffix.Length] : last;
    }
}
