using System.Globalization;

namespace Vexa.Game.Core;

/// <summary>Amounts, scores and names as the screens and the generated texts show them. Number words are English.</summary>
public static class Strings
{
    private const string S = "s";
    private const string CharactersNotAllowedInInput = "!|$?\"\\/";

    private static readonly string[] numNames = ["", " one", " two", " three", " four", " five", " six", " seven", " eight", " nine"];

    /// <summary>Shortens from 10,000 on: "10.5K", "2.5M".</summary>
    public static string FormatLargeNumber(double value) => value switch
    {
        >= 10_000_000 => Show("{0}M", value / 1_000_000),
        >= 1_000_000 => Show("{0:0.0}M", value / 1_000_000),
        > 10_000 => Show("{0:0.0}K", value / 1_000),
        _ => Show("{0}", value),
    };

    /// <summary>Shows an amount that is counted in thousands.</summary>
    public static string FormatKNumber(double value) => value switch
    {
        >= 10_000_000 => Show("{0:0}M", value / 1_000),
        >= 1_000_000 => Show("{0:0.0}M", value / 1_000),
        > 1_000 => Show("{0:0.00}M", value / 1_000),
        _ => Show("{0:0.00}K", value),
    };

    /// <summary>Innings in baseball's notation, where the decimal counts the outs: two thirds of an inning are ".2".</summary>
    public static string FormatInningsPitcher(double innings)
    {
        string text = Show("{0:0.0}", innings);
        return text[^1] switch
        {
            '3' => text[..^1] + "1",
            '6' or '7' => text[..^1] + "2",
            _ => innings.TruncateToInt().ToString(CultureInfo.InvariantCulture),
        };
    }

    public static string GetOrdinalFor(int value)
    {
        string suffix = (value % 100) is 11 or 12 or 13
            ? "th"
            : (value % 10) switch { 1 => "st", 2 => "nd", 3 => "rd", _ => "th" };
        return value.ToString(CultureInfo.InvariantCulture) + suffix;
    }

    public static string Pluralize(string text, int count) => count > 1 ? text + S : text;

    /// <summary>The word of a number below 10, after a blank, and nothing for 0; larger numbers in digits.</summary>
    public static string NumberToWords(int number) =>
        number < numNames.Length ? numNames[number] : number.ToString(CultureInfo.InvariantCulture);

    /// <summary>How a win reads by its margin, from a nail-biter to a rout.</summary>
    public static string GetAdjectiveForScore(IStringProvider context, int winnerScore, int loserScore)
    {
        int entry = Math.Abs(winnerScore - loserScore) switch
        {
            < 2 => 1,
            < 6 => 0,
            < 11 => 3,
            < 16 => 4,
            < 21 => 2,
            _ => 5,
        };
        return context.GetStringArray("game_adjectives")[entry];
    }

    /// <summary>A name as it was typed, without the characters that texts and files give a meaning of their own.</summary>
    public static string CleanInput(string text) =>
        string.Concat(text.Where(character => !CharactersNotAllowedInInput.Contains(character))).Trim();

    public static string ReplaceLast(string source, string find, string replace)
    {
        int place = source.LastIndexOf(find, StringComparison.Ordinal);
        return place < 0 ? source : source.Remove(place, find.Length).Insert(place, replace);
    }

    /// <summary>A text with its gaps filled. Where it ends with the name of a "Jr.", the period of the name is enough.</summary>
    public static string Fill(CultureInfo culture, string text, params object?[] arguments)
    {
        for (int i = 0; i < arguments.Length; i++)
        {
            if (arguments[i] is string and [.., '.'])
            {
                text = text.Replace($"{{{i}}}.", $"{{{i}}}", StringComparison.Ordinal);
            }
        }

        return string.Format(culture, text, arguments);
    }

    private static string Show(string form, double value) => string.Format(CultureInfo.CurrentCulture, form, value);
}
