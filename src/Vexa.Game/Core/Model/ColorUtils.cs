namespace Vexa.Game.Core;

/// <summary>Colours as texts write them.</summary>
public static class ColorUtils
{
    /// <summary>Reads "#RRGGBB"; white when the text names no colour.</summary>
    public static GameColor ParseColor(string? text) => GameColor.FromHex(text) ?? new GameColor(1, 1, 1);
}
