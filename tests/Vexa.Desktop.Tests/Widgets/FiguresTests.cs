/*
 * Checks the figures and texts that widgets make of numbers: chips and grades, bars and balances,
 * standings, shares and places. Each case hands its numbers to one widget or one static function
 * and compares what comes back, mostly just below, at or beyond a limit. The cases share nothing
 * but the current culture, which the one on shares replaces and has to put back.
 */
using System.Globalization;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Widgets;

/// <summary>What the widgets make of numbers.</summary>
public class FiguresTests
{
    /// <summary>
    /// The flag picks the scale: 75 begins Good when it is true, 60 when it is false. A rating
    /// below zero still gets a tone.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(74, true, Tone.Mid)]
    [InlineData(75, true, Tone.Good)]
    [InlineData(24, true, Tone.Bad)]
    [InlineData(59, false, Tone.Mid)]
    [InlineData(60, false, Tone.Good)]
    [InlineData(-5, false, Tone.Bad)]
    public void A_chip_shows_how_good_a_rating_is(int rating, bool over100, Tone expected)
    {
        StatsChip chip = new();
        chip.SetDetails("Passing", rating, over100, withRating: true);
        Assert.Equal((expected, $"Passing - {rating}"), (chip.Tone, chip.Text));
    }

    [AvaloniaTheory]
    [InlineData(64, false, "C+", Tone.Mid)]
    [InlineData(90, true, "B+", Tone.Good)]
    [InlineData(55, true, "D", Tone.Low)]
    [InlineData(96, true, "A+", Tone.Best)]
    [InlineData(10, true, "F", Tone.Bad)]
    public void A_grade_has_its_letter_and_colour(int rating, bool over100, string grade, Tone expected)
    {
        LetterChip chip = new();
        chip.SetDetails("", rating, over100, withRating: false);
        Assert.Equal((grade, expected), (chip.Grade, chip.Tone));
    }

    /// <summary>
    /// Values beyond an end stop at it: 15 of 0 to 10 gives 1 and -3 gives 0. An empty range gives
    /// 0, where dividing by its width would give no number.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(15, 0, 10, 1)]
    [InlineData(-3, 0, 10, 0)]
    [InlineData(5, 0, 10, 0.5)]
    public void A_bar_never_leaves_its_track(double value, double min, double max, double expected) =>
        Assert.Equal(expected, RatioBar.GetRatio(value, min, max));

    /// <summary>
    /// Bounds given in reverse mean that less is better: from 10 to 2, a value of 4 gives 1 - 4 /
    /// 10 = 0.6. A value outside counts as the nearest bound, so 20 in 40 to 100 gives 40 / 100 =
    /// 0.4.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(0, 100, 120, 1)]
    [InlineData(40, 100, 20, 0.4)]
    [InlineData(10, 2, 4, 0.6)]
    public void Less_can_be_better_on_the_balance(double min, double max, double value, double expected) =>
        Assert.Equal(expected, BalanceChart.GetRatio(min, max, value), 9);

    /// <summary>
    /// 5 wins of 8 games are .625. A team without games has .000 instead of a division by zero, and
    /// only a leading zero goes: 1.000 keeps its one.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(5, 3, ".625")]
    [InlineData(0, 0, ".000")]
    [InlineData(4, 0, "1.000")]
    public void Standings_drop_the_zero(int wins, int losses, string expected)
    {
        using DesktopWorld world = new();
        Assert.Equal(expected, StandingsRow.Of("Team", null, wins, losses, false, 1).Figure);
    }

    /// <summary>English shares keep their point where the computer writes a comma, since the league's own texts are English.</summary>
    [AvaloniaTheory]
    [InlineData("en", ".000 .377 1.000")]
    [InlineData("fr", "0_% 37,7_% 100_%")]
    [InlineData("pt", "0% 37,7% 100%")]
    public void Shares_read_as_in_the_papers_of_the_language(string language, string expected)
    {
        CultureInfo before = CultureInfo.CurrentCulture;
        // English runs under a French culture on purpose: its point must come from the form, not
        // from the culture.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(language == "pt" ? "pt-BR" : "fr-FR");
        try
        {
            string form = StringTable.Load(language).Strings["share_form"];
            // The underscore in the expected texts stands for a no-break space, which nobody could
            // tell from a plain one in the data.
            Assert.Equal(expected.Replace('_', '\u00a0'), string.Join(' ', new[] { 0, 0.377, 1 }.Select(share => Figures.Ratio(share, form))));
        }
        finally
        {
            // Put back even when the check fails, or the comma could spread to whatever runs next.
            CultureInfo.CurrentCulture = before;
        }
    }

    /// <summary>
    /// The teens are the trap: 12 ends in 2 and 111 in 1, yet both take "th", while 23 takes "rd".
    /// </summary>
    [AvaloniaTheory]
    [InlineData(1, "1st")]
    [InlineData(3, "3rd")]
    [InlineData(10, "10th")]
    [InlineData(12, "12th")]
    [InlineData(23, "23rd")]
    [InlineData(111, "111th")]
    public void Places_count_as_people_do(int rank, string expected)
    {
        using DesktopWorld world = new();
        Assert.Equal(expected, Figures.Place(rank));
    }
}
