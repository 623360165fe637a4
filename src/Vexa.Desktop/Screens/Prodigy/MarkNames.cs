namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>Where the names of the marks stand, when some marks are too close to each other.</summary>
internal static class MarkNames
{
    public const double Height = 46;

    /// <summary>Of the words on the line of a limit.</summary>
    public const double LimitHeight = 18;

    private const double BottomEdge = 4;

    /// <summary>
    /// Puts each name as near to its mark as it gets without touching another one or a limit. Without room for that, each stays beside its mark.
    /// </summary>
    /// <param name="marks">Their heights, from the top.</param>
    /// <param name="room">How high the whole place is.</param>
    /// <param name="distance">From the middle of one name to the next.</param>
    /// <param name="limits">Their heights.</param>
    public static double[] SpreadOut(double[] marks, double room, double distance, double[] limits)
    {
        double[] free = [.. Enumerable.Range(0, (int)room).Select(height => (double)height).Where(IsFree)];

        // For each place that a name may take: how far it and those above it are moved in all at least, and where the one above then stands.
        (double Moved, int Above)[][] ways = new (double, int)[marks.Length][];
        for (int name = 0; name < marks.Length; name++)
        {
            ways[name] = new (double, int)[free.Length];
            (double Moved, int Place) best = (name == 0 ? 0 : double.PositiveInfinity, -1);
            int above = 0;
            for (int place = 0; place < free.Length; place++)
            {
                for (; name > 0 && free[above] <= free[place] - distance; above++)
                {
                    best = ways[name - 1][above].Moved < best.Moved ? (ways[name - 1][above].Moved, above) : best;
                }

                ways[name][place] = (best.Moved + Math.Abs(free[place] - marks[name]), best.Place);
            }
        }

        if (marks.Length == 0 || free.Length == 0 || double.IsInfinity(ways[^1].Min().Moved))
        {
            return marks;
        }

        double[] places = new double[marks.Length];
        int chosen = Array.IndexOf(ways[^1], ways[^1].Min());
        for (int name = marks.Length - 1; name >= 0; name--)
        {
            places[name] = free[chosen];
            chosen = ways[name][chosen].Above;
        }

        return places;

        bool IsFree(double height) =>
            height >= Height / 2
            && height <= room - Height / 2 - BottomEdge
            && limits.All(limit => height + Height / 2 <= limit - LimitHeight || height - Height / 2 >= limit);
    }
}
