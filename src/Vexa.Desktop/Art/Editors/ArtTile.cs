namespace Vexa.Desktop.Art;

/// <summary>One choice of an editor, shown as a picture.</summary>
internal sealed record ArtTile(Picture Picture, string Name, object Value);
