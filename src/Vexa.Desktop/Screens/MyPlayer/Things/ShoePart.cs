using Avalonia;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>One of the six parts of a shoe that have a colour of their own, in the order in which a designed pair keeps them.</summary>
/// <param name="Piece">The piece that shows it best.</param>
/// <param name="Places">Where on that piece, for each model.</param>
internal sealed record ShoePart(string Piece, params Point[] Places)
{
    public static IReadOnlyList<ShoePart> All { get; } =
    [
        new("laces", new(128, 56), new(124, 68), new(119, 80), new(121, 72)),
        new("upper", new(196, 36), new(196, 58), new(196, 76), new(196, 64)),
        new("upper", new(186, 74), new(156, 101), new(125, 104), new(124, 102)),
        new("toe", new Point(36, 106)),
        new("midsole", new Point(36, 126)),
        new("sole", new Point(80, 138)),
    ];

    public Point GetPlace(int model) => Places[model < Places.Length ? model : 0];
}
