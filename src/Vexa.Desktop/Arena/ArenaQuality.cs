namespace Vexa.Desktop.Arena;

/// <summary>How much work goes into a picture.</summary>
/// <param name="Fineness">Pixels drawn for each pixel of the window, sideways and upward.</param>
internal sealed record ArenaQuality(float Fineness, int Samples, bool HasReflection, bool HasBloom)
{
    public static IReadOnlyList<ArenaQuality> Levels { get; } = [new(1, 4, true, true), new(0.8f, 2, true, true), new(0.6f, 0, false, false)];
}
