using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>All sports share one stock of texts. One that speaks of a rim or a court is not told where baseball is played, and the other way round.</summary>
internal sealed class SportWords
{
    private readonly Dictionary<string, bool> known = [];
    private readonly Regex foreignWords;

    public SportWords()
    {
        ILookup<bool, string> lists = GameAssets.Get<SportWordLists>()
            .SelectMany(sport => sport.Value.Select(word => (IsOwn: sport.Key.Equals(Career.Sport.Name, StringComparison.OrdinalIgnoreCase), Word: word)))
            .ToLookup(entry => entry.IsOwn, entry => entry.Word);
        IEnumerable<string> words = lists[false].Except(lists[true]);
        foreignWords = new Regex($@"(?<![\w-])(?:{string.Join('|', words.Select(Regex.Escape))})(?![\w-])", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
    }

    public static SportWords GetInstance() => GameWorld.Current.CareerSingle<SportWords>();

    /// <param name="text">What is told.</param>
    /// <param name="heading">What stands above it, if anything: who writes, and about what.</param>
    public bool Fits(string text, string? heading = null)
    {
        if (!known.TryGetValue(text, out bool fits))
        {
            known[text] = fits = !foreignWords.IsMatch(text) && (heading is null || !foreignWords.IsMatch(heading));
        }

        return fits;
    }
}
