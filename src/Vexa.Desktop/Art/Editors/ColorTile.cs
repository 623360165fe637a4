using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Art;

/// <summary>A colour of a palette.</summary>
internal sealed record ColorTile(string Name, Color Color)
{
    public IBrush Brush { get; } = new ImmutableSolidColorBrush(Color);
}
