namespace Vexa.Desktop.Framework;

/// <summary>How loud each kind of sound is: the music of the menus, that of the match, and everything short.</summary>
public sealed record MixerState(float MenuMusic, float MatchMusic, float Effects);
