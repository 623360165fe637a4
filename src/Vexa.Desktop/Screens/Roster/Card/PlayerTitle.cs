using Material.Icons;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>Something that a player is known for.</summary>
public sealed record PlayerTitle(string Text, MaterialIconKind Icon);
