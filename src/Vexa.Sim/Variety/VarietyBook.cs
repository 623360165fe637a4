using System.Globalization;

namespace Vexa.Sim.Variety;

/// <summary>
/// What could come, and how often it came: words, faces, kinds of things. Rare things may be rare. What never comes is a fault, and so is one thing
/// that makes up nearly everything.
/// </summary>
internal sealed class VarietyBook : IRoomBook
{
    /// <summary>How often the rarest thing of a family may come, beside how often it would if all were alike.</summary>
    public const double Rare = 0.1;

    /// <summary>For a family that is drawn by lot or in turn, and for one of which everything was given a reason to come.</summary>
    public const double Alike = 1;

    private const double NearlyEverything = 0.95;

    /// <summary>Of a long list so much may wait for something that hardly ever happens.</summary>
    private const double Reserve = 0.05;

    /// <summary>Something is missed when it would have come in 99 of 100 such runs, however rare it may be.</summary>
    private static readonly double Certainty = -Math.Log(0.01);

    private readonly Dictionary<string, Family> families = [];

    public bool IsSound => families.Values.All(family => family.FindFault() is null);

    /// <summary>All that could come. Ask the data for it, or the enum: a list in code forgets what is new.</summary>
    /// <param name="family">What the things have in common.</param>
    /// <param name="kinds">As they are counted.</param>
    /// <param name="rarest">How rare the rarest may be.</param>
    public void Expect<T>(string family, IEnumerable<T> kinds, double rarest = Rare) where T : notnull
    {
        lock (families)
        {
            Family expected = Find(family);
            expected.Rarest = rarest;
            foreach (T kind in kinds)
            {
                expected.Counts.TryAdd(Write(kind), 0);
            }
        }
    }

    public void Expect<TKind>(string family, double rarest = Rare) where TKind : struct, Enum => Expect(family, Enum.GetValues<TKind>(), rarest);

    public void Count(string family, object kind)
    {
        lock (families)
        {
            Dictionary<string, int> counts = Find(family).Counts;
            counts[Write(kind)] = counts.GetValueOrDefault(Write(kind)) + 1;
        }
    }

    public void Print()
    {
        ILookup<bool, KeyValuePair<string, Family>> byNews = families.OrderBy(entry => entry.Key, StringComparer.Ordinal).ToLookup(entry => entry.Value.HasNews);
        foreach ((string name, Family family) in byNews[true])
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {name,-60} {family.Total,7}   {family.Describe()}{(family.FindFault() is { } fault ? "   " + fault : "")}"));
        }

        if (byNews[false].Any())
        {
            Console.WriteLine($"  and {byNews[false].Count()} more in which nothing is missed");
        }
    }

    private Family Find(string name) => families.TryGetValue(name, out Family? family) ? family : families[name] = new Family();

    private static string Write(object kind) => Convert.ToString(kind, CultureInfo.InvariantCulture) ?? "";

    private sealed class Family
    {
        private const int MostNamed = 6;

        public Dictionary<string, int> Counts { get; } = [];

        public double Rarest { get; set; } = Rare;

        public int Total => Counts.Values.Sum();

        /// <summary>Of what is drawn evenly there is nothing to tell but a fault.</summary>
        public bool HasNews => Rarest < Alike || FindFault() is not null;

        /// <summary>Where something may be very rare, something else makes up the rest.</summary>
        private double MostOfOne => Rarest < Rare ? 1 - Rarest / Counts.Count : NearlyEverything;

        private bool IsSeenEnough => Total * Rarest / Counts.Count >= Certainty;

        public string Describe()
        {
            IEnumerable<string> most = Counts.OrderByDescending(entry => entry.Value).Take(MostNamed)
                .Select(entry => string.Create(CultureInfo.InvariantCulture, $"{Cut(entry.Key)} {100.0 * entry.Value / Math.Max(1, Total):0.0} %"));
            string[] missing = ListMissing();
            return $"{Counts.Count - missing.Length} of {Counts.Count} came: {string.Join(", ", most)}{(missing.Length > 0 && FindFault() is null ? $"; not yet {Join(missing)}" : "")}";
        }

        public string? FindFault()
        {
            if (!IsSeenEnough)
            {
                return null;
            }

            string[] missing = ListMissing();
            return missing.Length > Reserve * Counts.Count ? $"NEVER {Join(missing)}"
                : Counts.Values.Max() > MostOfOne * Total ? "NEARLY ALWAYS THE SAME"
                : null;
        }

        private string[] ListMissing() => [.. Counts.Where(entry => entry.Value == 0).Select(entry => Cut(entry.Key))];

        private static string Join(string[] kinds) => $"{string.Join(", ", kinds.Take(MostNamed))}{(kinds.Length > MostNamed ? $" and {kinds.Length - MostNamed} more" : "")}";

        private static string Cut(string kind) => kind.Length <= 40 ? kind : kind[..37] + "...";
    }
}
