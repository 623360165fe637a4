using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>What the arena shows of the team that plays at home.</summary>
/// <param name="DrawEmblem">Draws the emblem, 120 units wide and high.</param>
public sealed record ArenaDress(string City, string Name, string Stadium, Color First, Color Second, Action<SKCanvas> DrawEmblem)
{
    public string Team => $"{City} {Name}".Trim();
}
