using System.Globalization;

namespace Vexa.Desktop.Widgets;

/// <summary>How figures read in tables.</summary>
public static class Figures
{
    /// <summary>A share as the sports pages of a language write it: ".512" and "1.000" in English, "51,2 %" and "100 %" in French.</summary>
    public static string Ratio(double share) => Ratio(share, TranslationService.Instance.GetString("share_form"));

    /// <summary>For narrow columns: ".512", "51 %".</summary>
    public static string ShortRatio(double share) => Ratio(share, TranslationService.Instance.GetString("share_form").Replace("0.0", "0", StringComparison.Ordinal));

    public static string Ratio(double share, string form) =>
        !form.Contains('%') ? share.ToString(form, CultureInfo.InvariantCulture)
        : share.ToString(share is 0 or 1 ? form.Replace(".0", "", StringComparison.Ordinal) : form, CultureInfo.CurrentCulture);

    /// <summary>A place in a table: "1st", "12th", "23rd".</summary>
    public static string Place(int rank)
    {
        const int other = 3;
        int last = rank % 10;
        bool isOther = last is 0 or > other || rank % 100 is > 10 and < 20;
        int form = isOther ? other : rank < 10 ? last - 1 : other + last;
        return string.Format(CultureInfo.CurrentCulture, TranslationService.Instance.GetStringArray("place_forms")[form], rank);
    }

    /// <summary>The length of a contract: "1 year", "3 years".</summary>
    public static string Years(int count) => Count("contract_year", count);

    /// <summary>The length of an injury: "1 day", "12 days".</summary>
    public static string Days(int count) => Count("injury_day", count);

    /// <summary>A season of the career, counted from its first: "Season 3".</summary>
    public static string Season(int number) => TranslationService.Instance.GetString("season_number", number);

    /// <summary>The period of a running game, counted from 1; whatever follows the last quarter is overtime.</summary>
    public static string Period(int quarter) => TranslationService.Instance.GetStringArray("live_quarters").ElementAtOrDefault(quarter - 1)
        ?? TranslationService.Instance.GetString("live_overtime");

    /// <summary>Something per game: "21.0".</summary>
    public static string Average(double value) => (Math.Round(value, 1, MidpointRounding.AwayFromZero) + 0.0).ToString("0.0", CultureInfo.CurrentCulture);

    /// <summary>A change: "+8", "−3".</summary>
    public static string Signed(int change) => change.ToString("+0;−0", CultureInfo.CurrentCulture);

    public static string Whole(int value) => value.ToString(CultureInfo.CurrentCulture);

    /// <summary>A value whose scale nobody can guess: "2/5".</summary>
    public static string OutOf(int value, int most) => $"{Whole(Math.Min(value, most))}/{Whole(most)}";

    public static string Potential(SportsPlayer player) => OutOf(player.Potential, SportsPlayer.MaxPotential);

    /// <summary>How much of what can be trained he has learned: "3 of 20".</summary>
    public static string Training(BasketballPlayer player) =>
        TranslationService.Instance.GetString("training_stars", player.GetTrainingStars(), player.GetMostTrainingStars());

    public static string Popularity(SportsPlayer player) => OutOf(player.Popularity, SportsPlayer.MaxPopularity);

    /// <summary>What may be large, in groups of three digits: "12,500".</summary>
    public static string Grouped(int value) => value.ToString("N0", CultureInfo.CurrentCulture);

    /// <summary>The arena's money, which is counted in thousands: "7K", "2.45M".</summary>
    public static string Till(double thousands) => thousands == 0 ? "0"
        : Math.Abs(thousands) >= 1000 ? TranslationService.Instance.GetString("stadium_millions", (thousands / 1000).ToString("#,0.##", CultureInfo.CurrentCulture))
        : TranslationService.Instance.GetString("stadium_thousands", thousands.ToString("0.#", CultureInfo.CurrentCulture));

    /// <summary>Followers and whatever else goes into the millions: "9,300", "63.4K", "2.4M".</summary>
    public static string Large(double value) => value switch
    {
        >= 1_000_000 => TranslationService.Instance.GetString("stadium_millions", Shorten(value / 1_000_000)),
        >= 10_000 => TranslationService.Instance.GetString("stadium_thousands", Shorten(value / 1_000)),
        _ => Grouped(value.TruncateToInt()),
    };

    /// <summary>The games won or lost in a row, lost ones below 0, in the letters that stand over the columns of both: "W3".</summary>
    public static string Streak(int games) => games == 0
        ? "-"
        : TranslationService.Instance.GetString(games > 0 ? "standings_wins" : "standings_losses") + Whole(Math.Abs(games));

    /// <summary>A nickname in the quotes of the language.</summary>
    public static string Nickname(string name) => TranslationService.Instance.GetString("nickname_quoted", name);

    /// <summary>In the shortest form: "3", "2.5".</summary>
    public static string Short(double value) => value.ToString("0.##", CultureInfo.CurrentCulture);

    private static string Shorten(double value) => value.ToString("0.#", CultureInfo.CurrentCulture);

    /// <summary>The text of that key in the right number: "1 credit", "3 credits".</summary>
    public static string Count(string word, int count) => $"{count} {Strings.Pluralize(TranslationService.Instance.GetString(word), count)}";
}
