using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The parts of team emblems, and the designs that have been set by hand.</summary>
internal sealed class EmblemArt
{
    public static EmblemArt Instance { get; } = ArtFile.Read<EmblemArt>("emblems");

    public required OrderedDictionary<string, Motif> Motifs { get; init; }
    /// <summary>Motifs that only badges wear.</summary>
    public required Dictionary<string, Motif> Signs { get; init; }

    public required OrderedDictionary<string, Shield> Frames { get; init; }
    public required OrderedDictionary<string, Pattern> Fields { get; init; }

    /// <summary>Second colours for teams that have none of their own.</summary>
    public required Color[] Seconds { get; init; }

    /// <summary>The designs of the game's own logos, by logo name.</summary>
    public required Dictionary<string, EmblemDesign> Logos { get; init; }

    /// <summary>The pictures of achievements, events and scenarios, which are built like emblems.</summary>
    public required Dictionary<string, EmblemDesign> Badges { get; init; }

    public Motif GetMotif(string name) => Motifs.TryGetValue(name, out Motif? motif) ? motif : Signs[name];

    /// <summary>What an emblem shows, 100 units wide and high.</summary>
    public sealed record Motif
    {
        /// <summary>Its shaded side.</summary>
        public static readonly SKPath RightHalf = SKPath.ParseSvgPathData("M50 -60H240V240H50Z");

        public required SKPath Main { get; init; }
        public SKPath? Accent { get; init; }
        public SKPath? Cut { get; init; }
        public bool AccentOnTop { get; init; }

        /// <summary>Words in a team's name that call for this motif.</summary>
        public string[] Words { get; init; } = [];
    }

    /// <summary>The outline around a motif, with the motif's place in it. Without a path the motif stands alone.</summary>
    public sealed record Shield
    {
        public SKPath? Path { get; init; }
        public float Scale { get; init; }
        public float Shift { get; init; }
    }

    /// <summary>What lies between outline and motif.</summary>
    public sealed record Pattern
    {
        public SKPath? Path { get; init; }
        public bool IsDark { get; init; }
        public double Opacity { get; init; }
    }
}
