using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>
/// All careers share one stock of texts. One that speaks of a rim or a court is not told where baseball is played, and the other way round;
/// nor does a college read of owners, agents and rookies.
/// </summary>
public sealed class SportWords
{
    /// <summary>The list of what only a league of clubs has.</summary>
    private const string Professionals = nameof(Professionals);

    private readonly Dictionary<(string Text, bool IsCollege), bool> known = [];
    private readonly Regex foreignWords;
    private readonly Regex professionalWords;

    public SportWords()
    {
        SportWordLists lists = GameAssets.Get<SportWordLists>();
        ILookup<bool, string> words = lists
            .Where(sport => sport.Key != Professionals)
            .SelectMany(sport => sport.Value.Select(word => (IsOwn: sport.Key.Equals(Career.Sport.Name, StringComparison.OrdinalIgnoreCase), Word: word)))
            .ToLookup(entry => entry.IsOwn, entry => entry.Word);
        foreignWords = FindAny(words[false].Except(words[true]));
        professionalWords = FindAny(lists[Professionals]);
    }

    public static SportWords GetInstance() => GameWorld.Current.CareerSingle<SportWords>();

    /// <param name="text">What is told.</param>
    /// <param name="heading">What stands above it, if anything: who writes, and about what.</param>
    public bool Fits(string text, string? heading = null)
    {
        // A player begins at college and turns professional in the same career.
        bool isCollege = Career.Mode.IsCollege;
        if (!known.TryGetValue((text, isCollege), out bool fits))
        {
            known[(text, isCollege)] = fits = new[] { text, heading ?? "" }.All(part => !foreignWords.IsMatch(part) && !(isCollege && professionalWords.IsMatch(part)));
        }

        return fits;
    }

    private static Regex FindAny(IEnumerable<string> words) =>
        new($@"(?<![\w-])(?:{string.Join('|', words.Select(Regex.Escape))})(?![\w-])", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
}
