/*
 * Checks AccentColors.OfControls with worked examples: a team colour and the isDark flag go in,
 * and the five colours that come out are compared as one value.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Tests;

public class AccentColorsTests
{
    /// <summary>
    /// #F5C518 shows what the flag changes: with isDark its text stays as it is, without it the
    /// text falls to #785F06, while fill and letters are the same.
    /// </summary>
    [Theory]
    [InlineData("#0A8F8F", true, "#098181", "white", "#0CA7A7", "#0A8F8F", "#065656")]
    [InlineData("#F5C518", true, "#F5C518", "black", "#F5C518", "#F5C518", "#604C05")]
    [InlineData("#F5C518", false, "#F5C518", "black", "#785F06", "#9F7E08", "#604C05")]
    [InlineData("#12355B", true, "#1D5592", "white", "#5B9ADE", "#2978CE", "#12355B")]
    [InlineData("#4B5563", true, "white", "#12161C", "white", "#BDC3CD", "#47505D")]
    [InlineData("#1C1C22", false, "#12161C", "white", "#12161C", "#1C1C22", "#1C1C22")]
    public void A_team_colour_becomes_readable(string team, bool isDark, string fill, string on, string text, string mark, string deep)
    {
        AccentColors colors = AccentColors.OfControls(Color.Parse(team), isDark);
        Assert.Equal(new AccentColors(Color.Parse(fill), Color.Parse(on), Color.Parse(text), Color.Parse(mark), Color.Parse(deep)), colors);
    }
}
