using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A list that is longer than its place ends with a whole row, instead of with the upper half of one.</summary>
internal static class WholeRows
{
    private const double Hair = 0.5;

    /// <summary>Higher ones are cards: half of one tells that the list goes on, and without it much of the page would be empty.</summary>
    private const double HighestRow = 150;

    /// <summary>The part of the place that rows fill, when all of them are equally high and none is a card.</summary>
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
        return isLonger && highest - lowest < Hair && highest <= Math.Min(place.Height, HighestRow)
            ? place.WithHeight(Math.Floor((place.Height + Hair) / highest) * highest)
            : place;
    }
}
