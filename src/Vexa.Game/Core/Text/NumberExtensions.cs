using System.Globalization;
using System.Numerics;

namespace Vexa.Game.Core;

/// <summary>Conversions and the forms in which numbers are shown. Shown numbers follow the window's language.</summary>
public static class NumberExtensions
{
    private const double CentimetresPerInch = 2.5;
    private const int InchesPerFoot = 12;

    /// <summary>The one way from real numbers to integers: toward zero, 0 for not-a-number, the lowest integer for either infinity.</summary>
    public static int TruncateToInt(this double value) => double.IsInfinity(value) ? int.MinValue : (int)value;

    public static int TruncateToInt(this float value) => float.IsInfinity(value) ? int.MinValue : (int)value;

    public static string ToIntPercentageString<T>(this T value) where T : IFloatingPoint<T> => Show(value, "0");

    public static string ToSimplePercentageString<T>(this T value) where T : IFloatingPoint<T> => Show(value, "0.0");

    public static string ToDoublePercentageString<T>(this T value) where T : IFloatingPoint<T> => Show(value, "0.00");

    /// <summary>The usual form of shooting percentages, such as 0.456.</summary>
    public static string ToPercentageString<T>(this T value) where T : IFloatingPoint<T> => Show(value, "0.000");

    /// <summary>A height in metres as feet and inches: "6-8", or "6ft" when no inch is left over.</summary>
    public static string FromMetricToImperial(this double metres)
    {
        int inches = (Math.Abs(metres * 100) / CentimetresPerInch).TruncateToInt();
        (int feet, int rest) = Math.DivRem(inches, InchesPerFoot);
        return rest == 0 ? $"{feet}ft" : $"{feet}-{rest}";
    }

    private static string Show<T>(T value, string form) where T : IFloatingPoint<T> => value.ToString(form, CultureInfo.CurrentCulture);
}
