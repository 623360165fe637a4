using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The parts of a jersey and its patterns.</summary>
internal sealed class JerseyArt
{
    public static JerseyArt Instance { get; } = ArtFile.Read<JerseyArt>("jerseys");

    public required SKPath BackNeck { get; init; }
    public required SKPath Body { get; init; }
    public required SKPath Sides { get; init; }
    public required SKPath NeckTrim { get; init; }
    public required SKPath ArmTrim { get; init; }
    public required SKPath Folds { get; init; }
    public required SKPath Glow { get; init; }

    /// <summary>A team's pattern 1 is the first of them.</summary>
    public required Pattern[] Patterns { get; init; }

    public sealed record Pattern(SKPath Path, double Opacity = 1);
}
