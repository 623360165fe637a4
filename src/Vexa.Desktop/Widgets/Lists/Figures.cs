using System.Globalization;

namespace Vexa.Desktop.Widgets;

/// <summary>How figures read in tables.</summary>
public static class Figures
{
    /// <summary>A share with three decimals; below one it drops the zero, as sports pages do: ".512", "1.000".</summary>
    public static string Ratio(double share)
    {
        string text = share.ToPercentageString();
        return text.StartsWith('0') ? text[1..] : text;
    }

    /// <summary>A place in a table, up to the twentieth: "1st", "2nd".</summary>
    public static string Place(int rank) =>
        string.Format(CultureInfo.CurrentCulture, TranslationService.Instance.GetStringArray("place_forms")[rank is > 0 and < 4 ? rank - 1 : 3], rank);

    /// <summary>In the shortest form: "3", "2.5".</summary>
    public static string Short(float value) => value.ToString("0.##", CultureInfo.CurrentCulture);
}
