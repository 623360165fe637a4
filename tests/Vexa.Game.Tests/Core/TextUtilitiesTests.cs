/*
 * Checks how the game words and trims its values: numbers, heights, ordinals, sentences,
 * addresses, typed names and times. The tests of large amounts and innings set the current culture
 * first, since the decimal sign follows it, and Dispose puts back the one that was found. The two
 * tests that need a present moment open a TestWorld with a stopped clock before they ask TimeUtils
 * anything, so their expected values never depend on the day they run.
 */
using System.Globalization;

namespace Vexa.Game.Tests.Core;

public sealed class TextUtilitiesTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance for each case, so this holds the culture from before the case
    /// changed it.
    /// </summary>
    private readonly CultureInfo culture = CultureInfo.CurrentCulture;

    public void Dispose() => CultureInfo.CurrentCulture = culture;

    /// <summary>
    /// Ten thousand is still written out, while 10,001 becomes "10.0K". FormatKNumber takes an
    /// amount that is already in thousands: 1,500 stands for 1.5 million and gives "1.50M". Its
    /// decimals go as the amount grows, until 12,345,678 gives "12346M".
    /// </summary>
    [Theory]
    [InlineData(10_000, "10000", "10.00M")]
    [InlineData(10_001, "10.0K", "10.00M")]
    [InlineData(1_000, "1000", "1000.00K")]
    [InlineData(1_500, "1500", "1.50M")]
    [InlineData(2_500_000, "2.5M", "2500.0M")]
    [InlineData(12_345_678, "12.345678M", "12346M")]
    public void Large_amounts_are_shortened(double value, string plain, string inThousands)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

        Assert.Equal(plain, Strings.FormatLargeNumber(value));
        Assert.Equal(inThousands, Strings.FormatKNumber(value));
    }

    [Fact]
    public void Shown_numbers_follow_the_region()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("fr-FR");

        Assert.Equal("0,456", 0.4561.ToPercentageString());
        Assert.Equal("2,5M", Strings.FormatLargeNumber(2_500_000));
        Assert.Equal("5,1", Strings.FormatInningsPitcher(5.333));
    }

    /// <summary>
    /// The digit after the point counts outs, not tenths: 5.333 is five innings and one out, so
    /// "5.1", and 6.667 has two outs, so "6.2". Whole innings get no digit.
    /// </summary>
    [Theory]
    [InlineData(5.333, "5.1")]
    [InlineData(6.667, "6.2")]
    [InlineData(7.0, "7")]
    public void Innings_count_outs(double innings, string expected)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

        Assert.Equal(expected, Strings.FormatInningsPitcher(innings));
    }

    /// <summary>
    /// The expected heights fit a foot of 0.3 metres: 2.0 / 0.3 is 6.67, six feet and 0.67 × 12 = 8
    /// inches. 1.83 gives 6.1 and so one inch, and without inches "ft" is written.
    /// </summary>
    [Theory]
    [InlineData(2.0, "6-8")]
    [InlineData(1.83, "6-1")]
    [InlineData(1.8, "6ft")]
    public void Heights_in_feet_and_inches(double metres, string expected) => Assert.Equal(expected, metres.FromMetricToImperial());

    /// <summary>
    /// The period of "Jr." also ends the sentence, so the template's own is dropped there, but
    /// before the comma the name keeps its period.
    /// </summary>
    [Theory]
    [InlineData("Jo Ibarra Jr.", "Hired: Jo Ibarra Jr. Jo Ibarra Jr., 18")]
    [InlineData("Jo Ibarra", "Hired: Jo Ibarra. Jo Ibarra, 18")]
    public void A_sentence_ends_with_one_period(string name, string expected) =>
        Assert.Equal(expected, Strings.Fill(CultureInfo.InvariantCulture, "Hired: {0}. {0}, {1}", name, 18));

    [Theory]
    [InlineData(0, "0th")]
    [InlineData(1, "1st")]
    [InlineData(12, "12th")]
    [InlineData(22, "22nd")]
    [InlineData(43, "43rd")]
    public void Ordinals(int number, string expected) => Assert.Equal(expected, Strings.GetOrdinalFor(number));

    /// <summary>
    /// Cutting differs from rounding down below zero: -2.9 gives -2, not -3. NaN becomes 0, and
    /// both infinities give int.MinValue, for float as for double.
    /// </summary>
    [Theory]
    [InlineData(-2.9, -2)]
    [InlineData(double.NaN, 0)]
    [InlineData(double.PositiveInfinity, int.MinValue)]
    [InlineData(double.NegativeInfinity, int.MinValue)]
    public void Real_numbers_are_cut_toward_zero(double value, int expected)
    {
        Assert.Equal(expected, value.TruncateToInt());
        Assert.Equal(expected, ((float)value).TruncateToInt());
    }

    [Theory]
    [InlineData("a@b.c", true)]
    [InlineData("coach@süd.example", true)]
    [InlineData("coach@club", false)]
    [InlineData("coach@.example", false)]
    [InlineData("the coach@club.example", false)]
    [InlineData("coach@club@club.example", false)]
    [InlineData("@club.example", false)]
    [InlineData("coach@club..example", false)]
    [InlineData(" ", false)]
    [InlineData(null, false)]
    public void Mail_addresses(string? address, bool isValid) => Assert.Equal(isValid, RegexUtilities.IsValidEmail(address));

    /// <summary>
    /// Two kinds pass: an https address that ends in a lower-case picture ending, with no query
    /// after it, and a path below default/ or npc/ without empty or ".." steps.
    /// </summary>
    [Theory]
    [InlineData("https://pictures.example/me.jpeg", true)]
    [InlineData("http://pictures.example/me.jpeg", false)]
    [InlineData("https://pictures.example/me.PNG", false)]
    [InlineData("https://pictures.example/me.png?size=1", false)]
    [InlineData("default/npc_portrait_male_3", true)]
    [InlineData("npc/women/coach-12", true)]
    [InlineData("npc/../../settings", false)]
    [InlineData("default//etc", false)]
    [InlineData("default/", false)]
    [InlineData("C:/me.png", false)]
    [InlineData(null, false)]
    public void Picture_addresses(string? address, bool isValid) => Assert.Equal(isValid, RegexUtilities.ValidateImageUrl(address));

    [Fact]
    public void Typed_names_cannot_carry_rich_text()
    {
        string name = "<b>Ann</b>".EscapeTags();

        Assert.DoesNotContain("<b>", name, StringComparison.Ordinal);
        Assert.DoesNotContain("</b>", name, StringComparison.Ordinal);
        Assert.Equal("Anns City", Strings.CleanInput("  Ann|s /City?! "));
    }

    [Fact]
    public void Ranges_and_maxima_stay_inside_their_list()
    {
        Assert.Equal("abcdX", "abcdef".ReplaceRange(4, 10, "X"));
        // Both texts score -1, and the answer expected is null, not one of the empty texts.
        Assert.Null(new List<string> { "", "" }.MaxByOrDefault(text => text.Length - 1));
        // "five" and "nine" tie at four letters, and the earlier one wins.
        Assert.Equal("five", new List<string> { "at", "five", "nine" }.MaxByOrDefault(text => text.Length));
    }

    [Fact]
    public void Time_left_until_a_moment()
    {
        using TestWorld world = new(clock: new StoppedClock(new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero)));
        double now = TimeUtils.GetCurrentTimestamp();

        Assert.Equal(1_772_366_400_000, now);
        // No time left gives null, not "00:00:00", so a caller has to expect it at the very moment
        // of the end.
        Assert.Null(TimeUtils.GetRemainingDuration(now));
        Assert.Equal("00:01:30", TimeUtils.GetRemainingDuration(now + 90_000));
        Assert.Equal("1d02:00:00", TimeUtils.GetRemainingDuration(now + 26 * 3_600_000));
    }

    [Fact]
    public void A_week_ends_at_midnight_though_summer_time_begins_in_it()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 7, 12, 0, 0, TimeSpan.Zero), TimeZoneInfo.FindSystemTimeZoneById("America/New_York"));
        using TestWorld world = new(clock: clock);

        // New York's clocks go forward on 8 March, so midnight on the 9th is four hours behind
        // UTC, though on the 7th, where the clock stands, it was five.
        Assert.Equal(new DateTime(2026, 3, 9, 4, 0, 0), TimeUtils.GetStartOfDay(new DateOnly(2026, 3, 9).DayNumber).UtcDateTime);
    }

    /// <summary>
    /// 1 January 2021 is a Friday whose Thursday still lies in 2020, hence week 53. 30 December
    /// 2024 is a Monday whose Thursday is 2 January 2025, hence week 1.
    /// </summary>
    [Theory]
    [InlineData("2021-01-01", 53)]
    [InlineData("2021-01-04", 1)]
    [InlineData("2024-12-30", 1)]
    public void Weeks_belong_to_the_year_of_their_thursday(string date, int week) =>
        Assert.Equal(week, TimeUtils.GetIso8601WeekNumber(DateTime.Parse(date, CultureInfo.InvariantCulture)));
}
