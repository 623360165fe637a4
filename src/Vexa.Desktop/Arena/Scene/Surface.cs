namespace Vexa.Desktop.Arena;

/// <summary>What something is made of.</summary>
/// <param name="Rgb">The colour, or with <paramref name="Team"/> how much of the team's colour comes back.</param>
/// <param name="Team">The share of the team's colour.</param>
/// <param name="Glow">How much it shines by itself.</param>
/// <param name="Gloss">How much of the lamps it mirrors.</param>
/// <param name="Opacity">Less than 1 for glass, which has to be drawn last.</param>
internal sealed record Surface(uint Rgb, float Team = 0, float Glow = 0, float Gloss = 0, float Opacity = 1)
{
    public Bytes4 Color(float shade) => new((byte)(Rgb >> 16), (byte)(Rgb >> 8), (byte)Rgb, (byte)MathF.Round(Math.Clamp(shade, 0, 1) * 255));

    public Bytes4 Numbers => Bytes4.Of(Team, Glow, Gloss, Opacity);
}
