using System.Reflection;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Every screen by its name. "Lineup", "LineupScreen" and "Clubhouse/lineup" are one: folder, case and the word "Screen" don't count.
/// </summary>
public sealed class ScreenRegistry(params Assembly[] assemblies)
{
    private const string Suffix = "Screen";

    private readonly Dictionary<string, Type> screens = assemblies
        .SelectMany(assembly => assembly.GetTypes())
        .Where(type => type.IsSubclassOf(typeof(AbstractScreen)) && !type.IsAbstract && type.GetConstructor([]) is not null)
        .ToDictionary(type => GetKey(type.Name), StringComparer.OrdinalIgnoreCase);

    public IEnumerable<Type> ListScreens => screens.Values.OrderBy(type => type.FullName, StringComparer.Ordinal);

    public bool Has(string name) => screens.ContainsKey(GetKey(name));

    public AbstractScreen Create(string name) => screens.TryGetValue(GetKey(name), out Type? type)
        ? (AbstractScreen)(Activator.CreateInstance(type) ?? throw new InvalidOperationException($"{type} can't be created."))
        : throw new ArgumentException($"There is no screen \"{name}\".", nameof(name));

    private static string GetKey(string name)
    {
        string last = name[(name.LastIndexOf('/') + 1)..];
        return last.EndsWith(Suffix, StringComparison.OrdinalIgnoreCase) ? last[..^Suffix.Length] : last;
    }
}
