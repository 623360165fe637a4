namespace Vexa.Sim;

/// <summary>Several careers at once, each with a seed of its own. Half of the machine is left to others.</summary>
internal static class SideBySide
{
    /// <param name="careers">How many.</param>
    /// <param name="live">Is given a seed, from 1 on.</param>
    public static Task Live(int careers, Func<ulong, Task> live) => Parallel.ForAsync(
        1, careers + 1, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, async (seed, _) => await live((ulong)seed));
}
