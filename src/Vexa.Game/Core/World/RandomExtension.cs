/*
 * Turns the random source of the current world into the draws the game rules use: ranges, dice,
 * bell-shaped rolls, list picks and ids. Integer draws all end in Draw, which scales one double to
 * the range. Since the source is looked up through GameWorld.Current on each draw, the calling
 * flow decides which world's sequence is used.
 */
using System.Runtime.CompilerServices;

namespace Vexa.Game.Core;

/// <summary>The chance of the whole game logic. Integer ranges include both ends.</summary>
public static class RandomExtension
{
    private const double GaussianMean = 50;
    private const double GaussianDeviation = 16.66;
    private const int ShortIdLength = 7;

    public static int NextInt(int max) => Draw(0, max);

    public static int NextInt(int min, int max) => Draw(min, max);

    public static double NextDouble() => GameWorld.Current.Random.NextDouble();

    public static double Random() => NextDouble();

    public static double NextDouble(float min, float max) => min + NextDouble() * (max - min);

    public static double NextDouble(double min, double max) => min + NextDouble() * (max - min);

    public static bool GetRandomBool() => NextInt(0, 1) == 0;

    public static int RollD20() => NextInt(1, 20);

    public static int RollD60() => NextInt(1, 60);

    public static int RollD100() => NextInt(1, 100);

    public static int RollDie(int number) => NextInt(1, number);

    public static int RollDice(int number, int value)
    {
        int sum = 0;
        for (int i = 0; i < number; i++)
        {
            // Each die is drawn on its own, so 3 dice of 6 give 3 to 18 with the middle likeliest.
            sum += NextInt(1, value);
        }

        return sum;
    }

    /// <summary>0 to 100, bell-shaped around 50; three deviations span the range.</summary>
    public static int RollGaussianD100()
    {
        double u1 = NextDouble();
        double u2 = NextDouble();
        // Box-Muller transform; 1 - u1 turns a draw of 0 into Log(1) = 0 instead of minus
        // infinity.
        double normal = Math.Sqrt(-2 * Math.Log(1 - u1)) * Math.Sin(2 * Math.PI * (1 - u2));
        // The cast drops the fraction: a normal of 1 gives 66.66, so 66.
        return (int)Math.Clamp(GaussianMean + GaussianDeviation * normal, 0, 100);
    }

    /// <summary>
    /// A null or empty list gives default without using up a draw.
    /// </summary>
    public static T? GetRandomElementOfList<T>(IReadOnlyList<T>? list) =>
        list is null || list.Count == 0 ? default : list[NextInt(0, list.Count - 1)];

    public static string GenerateId() => GameWorld.Current.Random.NextGuid().ToString();

    public static string GenerateGamertag() => GenerateShortId();

    /// <summary>
    /// Seven characters stop before a GUID's first hyphen, leaving only hex digits.
    /// </summary>
    public static string GenerateShortId() => GenerateId()[..ShortIdLength].ToUpperInvariant();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static int Draw(int min, int max)
    {
        // One more than the span, so that max itself can come up; an empty range (max just below min) gives min.
        long span = (long)max - min + 1;
        if (span < 0)
        {
            throw new ArgumentOutOfRangeException(nameof(max), max, $"The range {min} to {max} is reversed.");
        }

        // For 1 to 6 the span is 6: a draw of 0.99 gives 5.94, cut to 5, so 6.
        return (int)(min + (long)(GameWorld.Current.Random.NextDouble() * span));
    }
}
