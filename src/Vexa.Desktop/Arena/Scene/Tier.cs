namespace Vexa.Desktop.Arena;

/// <summary>A block of rows around the floor, each higher than the one before it.</summary>
/// <param name="Start">How far the first row lies behind the wall around the floor.</param>
/// <param name="Height">The floor of the first row.</param>
/// <param name="FirstRise">How much the second row is higher than the first; each later step grows by <paramref name="Growth"/>.</param>
internal sealed record Tier(int Rows, float Start, float Height, float FirstRise, float Growth)
{
    public const float RowDepth = 0.84f;

    public static Tier Lower { get; } = new(18, 0.1f, 0.95f, 0.3f, 0.014f);

    public static Tier Upper { get; } = new(14, 13.4f, 13.4f, 0.5f, 0.01f);

    public float End => Start + Rows * RowDepth;

    public float Top => HeightOf(Rows - 1);

    public float StartOf(int row) => Start + row * RowDepth;

    public float HeightOf(int row) => Height + row * FirstRise + row * (row - 1) / 2f * Growth;
}
