/*
 * Guards the text tables against gaps that would only show while playing. The translations are
 * compared with the English table, the women's tables with the ordinary ones of their language,
 * and the typography is searched for loose spaces. A last test reads the source code and
 * templates, collects the keys they ask for and looks them up in the English table. The patterns
 * at the end decide what counts as a placeholder, a loose sign, a call or a key.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Core;

public sealed partial class TextTablesTests
{
    [Theory]
    [InlineData("fr")]
    [InlineData("pt")]
    public void Every_text_is_translated_with_the_same_gaps(string language)
    {
        StringTable english = StringTable.Load("en");
        StringTable translated = StringTable.Load(language);

        // Whole key lists are compared, so a surplus key fails as well as a missing one, and the
        // lookups by key below cannot miss.
        Assert.Equal(english.Strings.Keys.Order(), translated.Strings.Keys.Order());
        Assert.Equal(english.Arrays.Keys.Order(), translated.Arrays.Keys.Order());
        Assert.All(english.Strings, text => Assert.Equal(FindGaps(text.Value), FindGaps(translated.Strings[text.Key])));
        // Arrays are compared entry by entry, so a translation with more or fewer entries fails
        // too.
        Assert.All(english.Arrays, entries => Assert.Equal(entries.Value.Select(FindGaps), translated.Arrays[entries.Key].Select(FindGaps)));
    }

    [Theory]
    [InlineData("fr", "Joueurs", "Joueuses")]
    [InlineData("pt", "Jogadores", "Jogadoras")]
    public void A_womens_league_has_its_own_words(string language, string players, string womenPlayers)
    {
        StringTable texts = StringTable.Load(language);
        StringTable womens = StringTable.Load(Path.Combine(language, "women"));
        // A women's table need not be complete, but its keys must exist in the ordinary table, or
        // this lookup throws.
        Assert.All(womens.Strings, text => Assert.Equal(FindGaps(texts.Strings[text.Key]), FindGaps(text.Value)));
        Assert.All(womens.Arrays, entries => Assert.Equal(texts.Arrays[entries.Key].Select(FindGaps), entries.Value.Select(FindGaps)));

        using TestWorld world = new();
        TranslationService service = new(CultureInfo.GetCultureInfo(language));
        service.SetTranslationsAllowedStatus(true);
        BasketballDataContainer.Instance.Season = new BasketballSeason { IsWomenLeague = true };
        Assert.Equal(womenPlayers, service.GetString("lineup_players"));
        // Expected from the ordinary table: where women have no wording of their own, the common
        // one serves.
        Assert.Equal(texts.Strings["lineup_bench"], service.GetString("lineup_bench"));
        Assert.Equal("Coller les ailières", new Translation { Text = "Coller les ailiers", WomensText = "Coller les ailières" }.GetText());

        // The same service must return to the ordinary words, so it has to look at the season on
        // each request and not only when it is created.
        DataContainer.Instance.RestartGame();
        Assert.Equal(players, service.GetString("lineup_players"));
    }

    /// <summary>An ordinary one lets the sign slip to the next line alone.</summary>
    [Theory]
    [InlineData("fr")]
    [InlineData("fr/women")]
    [InlineData("pt")]
    [InlineData("pt/women")]
    public void A_sign_or_unit_keeps_to_its_word_with_a_no_break_space(string folder)
    {
        StringTable texts = StringTable.Load(folder);

        Assert.DoesNotContain(texts.Strings.Values.Concat(texts.Arrays.Values.SelectMany(entries => entries)), text => LooseSign().IsMatch(text));
    }

    [Fact]
    public void Every_text_that_the_game_asks_for_exists()
    {
        StringTable english = StringTable.Load("en");
        HashSet<string> known = [.. english.Strings.Keys, .. english.Arrays.Keys];
        List<string> missing = [];
        foreach (string file in Directory.EnumerateFiles(FindSources(), "*.*", SearchOption.AllDirectories).Where(file => file.EndsWith(".cs") || file.EndsWith(".axaml")))
        {
            string source = File.ReadAllText(file);
            // In code the match ends just behind the opening bracket, where the first argument
            // starts. In a template the pattern itself captures the key.
            IEnumerable<string> keys = file.EndsWith(".cs")
                ? TextInCode().Matches(source).SelectMany(call => FindKeys(source, call.Index + call.Length))
                : TextInTemplate().Matches(source).Select(match => match.Groups[1].Value);
            // Misses are gathered with their file name, so one run reports them all.
            missing.AddRange(keys.Where(key => !known.Contains(key)).Select(key => $"{Path.GetFileName(file)}: {key}"));
        }

        Assert.Empty(missing);
    }

    /// <summary>The keys in a call's first argument, which may choose between several.</summary>
    private static IEnumerable<string> FindKeys(string source, int start)
    {
        int depth = 0, end = start;
        // A comma or closing bracket ends the argument only at depth 0. In GetString(isHome ? "a"
        // : Pick("b", x), y) the comma after "b" is at depth 1, so both "a" and "b" are found.
        while (depth > 0 || source[end] is not (',' or ')'))
        {
            depth += source[end] switch { '(' => 1, ')' => -1, _ => 0 };
            end++;
        }

        return Key().Matches(source[start..end]).Select(key => key.Groups[1].Value);
    }

    private static string FindSources()
    {
        string folder = AppContext.BaseDirectory;
        // Climbs from the test's output folder to the one holding the solution. Above the root
        // GetDirectoryName gives null, which ends the search with an exception.
        while (!File.Exists(Path.Combine(folder, "Vexa.slnx")))
        {
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The tests run outside the repository.");
        }

        return Path.Combine(folder, "src");
    }

    /// <summary>
    /// Sorted and without repeats, so a translation may reorder or repeat its placeholders: "{1} -
    /// {0} {0}" and "{0} {1}" both give "{0 {1".
    /// </summary>
    private static string FindGaps(string text) => string.Join(' ', Gap().Matches(text).Select(gap => gap.Value).Order().Distinct());

    /// <summary>
    /// Stops after the first digit, so a different format behind the number does not matter.
    /// </summary>
    [GeneratedRegex(@"\{\d")]
    private static partial Regex Gap();

    /// <summary>
    /// Catches an ordinary space as in "{0} %", "« Oui" or "5 M". The look-behind passes over a
    /// sign that opens the text or follows another space.
    /// </summary>
    [GeneratedRegex(@"(?<=\S) [:;?!%»]|« |US\$ [\d{]|[\d}] (?:mil?|M|k|m)\b")]
    private static partial Regex LooseSign();

    [GeneratedRegex(@"\{t:Text (?:Key=)?(\w+)")]
    private static partial Regex TextInTemplate();

    [GeneratedRegex(@"\b(?:GetString|GetStringArray|GetStringsArray|ToastWithTranslation)\(")]
    private static partial Regex TextInCode();

    /// <summary>
    /// Takes plain literals in small letters, digits and underscores. Interpolated strings are left
    /// out, and a key held in a variable goes unchecked.
    /// </summary>
    [GeneratedRegex(@"(?<!\$)""([a-z0-9_]+)""")]
    private static partial Regex Key();
}
