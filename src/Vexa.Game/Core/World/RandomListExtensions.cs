namespace Vexa.Game.Core;

/// <summary>The list operations that draw from the world's chance.</summary>
public static class RandomListExtensions
{
    /// <summary>A random element, or the type's default for a missing or empty list.</summary>
    public static T? Sample<T>(this IReadOnlyList<T>? list) => RandomExtension.GetRandomElementOfList(list);

    public static void Shuffle<T>(this IList<T> list)
    {
        for (int n = list.Count - 1; n > 0; n--)
        {
            int k = RandomExtension.NextInt(n);
            (list[k], list[n]) = (list[n], list[k]);
        }
    }
}
