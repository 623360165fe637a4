using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A list that is longer than its place ends with a whole row, instead of with the upper half of one.</summary>
internal static class WholeRows
{
    private const double Hair = 0.5;

    /// <summary>Higher ones are cards: half of one tells that the list goes on, and without it much of the page would be empty.</summary>
    private const double HighestRow = 150;

    /// <summary>Less than this of a card tells nothing either.</summary>
    private const double Sliver = 8;

    /// <summary>How high rows are that fill their place, when they are to have at least this height.</summary>
    public static double Share(double place, double rowHeight, int count) => Math.Floor(place / Math.Clamp(Math.Floor(place / rowHeight), 1, Math.Max(1, count)));

    /// <summary>The part of the place that rows fill, when all of them are equally high and no card would be lost.</summary>
    public static Size Fit(ItemsControl list, Size place)
    {
        double lowest = double.PositiveInfinity;
        double highest = 0;
        foreach (Control row in list.GetRealizedContainers())
        {
            lowest = Math.Min(lowest, row.DesiredSize.Height);
            highest = Math.Max(highest, row.DesiredSize.Height);
        }

        bool isLonger = highest * list.ItemCount > place.Height + Hair;
        double whole = Math.Floor((place.Height + Hair) / highest) * highest;
        return isLonger && highest - lowest < Hair && whole > 0 && (highest <= HighestRow || place.Height - whole < Sliver)
            ? place.WithHeight(whole)
            : place;
    }
}
