using System.Text.Json.Serialization;
using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>Who sits on a bench and what is around it, from back to front. Kept in "Art/benches.json", a bench for each kind of career.</summary>
internal sealed record BenchPlan
{
    private static readonly Lazy<Dictionary<string, BenchPlan>> Plans = new(() => ArtFile.Read<Dictionary<string, BenchPlan>>("benches"));

    /// <summary>The left side of the bench.</summary>
    public float Bench { get; init; }

    /// <summary>By how many degrees everybody leans.</summary>
    public float Lean { get; init; }

    public Thing[] Behind { get; init; } = [];

    /// <summary>On the bench, but behind the people.</summary>
    public Thing[] Beside { get; init; } = [];

    public required Sitter[] People { get; init; }

    public Thing[] Things { get; init; } = [];

    public static BenchPlan Get(string kind) => Plans.Value[kind];

    /// <param name="Who">A key for his face; "coach" is the coach of the career.</param>
    /// <param name="At">His middle.</param>
    /// <param name="Size">Of his portrait.</param>
    /// <param name="Over">A scene that lies over his portrait.</param>
    public sealed record Sitter(
        string Who, float At, float Size, [property: JsonConverter(typeof(JsonStringEnumConverter<Mood>))] Mood Mood, string? Over = null, string? Mouth = null, double? Turn = null, double? Nod = null, int? Skin = null, int Age = 24);

    /// <param name="Scene">A drawn thing, "owner" for the club's owner or "jersey" for its jersey.</param>
    /// <param name="Angle">In degrees, around its middle.</param>
    /// <param name="Word">Written on it.</param>
    /// <param name="First">Its colours, if not the club's.</param>
    public sealed record Thing(string Scene, float X, float Y, float Width, float Angle = 0, bool IsMirrored = false, string? Word = null, int? Skin = null, Color? First = null, Color? Second = null);
}
