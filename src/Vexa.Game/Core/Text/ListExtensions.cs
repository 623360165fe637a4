/*
 * Adds small queries to lists and sequences, and Swap, which changes the list in place.
 */
namespace Vexa.Game.Core;

public static class ListExtensions
{
    public static bool IsEmpty<T>(this List<T> list) => list.Count == 0;

    /// <summary>
    /// Except compares as sets: duplicates in values count once, and empty values give true.
    /// </summary>
    public static bool ContainsAll<T>(this IEnumerable<T> source, IEnumerable<T> values) => !values.Except(source).Any();

    public static void Swap<T>(this IList<T> list, int indexA, int indexB) => (list[indexA], list[indexB]) = (list[indexB], list[indexA]);

    /// <summary>The first element with the largest key above 0, or nothing when no key is.</summary>
    public static T? MaxByOrDefault<T>(this IEnumerable<T> elements, Func<T, double> selector)
    {
        T? best = default;
        double bestKey = 0;
        foreach (T element in elements)
        {
            double key = selector(element);
            // Strictly greater, so the first of equal keys stays and NaN never wins: keys 0, 3, 3
            // give the second element.
            if (key > bestKey)
            {
                best = element;
                bestKey = key;
            }
        }

        return best;
    }
}
