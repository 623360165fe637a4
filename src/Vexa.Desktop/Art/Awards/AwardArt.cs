using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The parts of rings and trophies.</summary>
internal sealed class AwardArt
{
    public static AwardArt Instance { get; } = ArtFile.Read<AwardArt>("awards");

    public required SKPath Band { get; init; }
    public required SKPath Shoulders { get; init; }
    public required SKPath Inlays { get; init; }
    public required Dictionary<string, SKPath> Faces { get; init; }
    public required Dictionary<string, RingDesign> Rings { get; init; }
    public required Dictionary<string, Color> Metals { get; init; }
    public required Dictionary<string, TrophyShape> Trophies { get; init; }

    public sealed record RingDesign(string Motif, string Face, string Metal, Color Stone);

    /// <summary>From back to front: handles, body, the rim of a cup, what the body carries, the lines on all that, and what holds it.</summary>
    public sealed record TrophyShape(string Metal, SKPath? Wings, SKPath Body, SKPath? Opening, SKPath? Ball, SKPath Engraving, SKPath? Front, SKPath Base);
}
