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

        Assert.Equal(english.Strings.Keys.Order(), translated.Strings.Keys.Order());
        Assert.Equal(english.Arrays.Keys.Order(), translated.Arrays.Keys.Order());
        Assert.All(english.Strings, text => Assert.Equal(FindGaps(text.Value), FindGaps(translated.Strings[text.Key])));
        Assert.All(english.Arrays, entries => Assert.Equal(entries.Value.Select(FindGaps), translated.Arrays[entries.Key].Select(FindGaps)));
    }

    private static string FindGaps(string text) => string.Join(' ', Gap().Matches(text).Select(gap => gap.Value).Order().Distinct());

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Gap();
}
