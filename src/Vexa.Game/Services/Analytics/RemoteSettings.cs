namespace Vexa.Game.Services;

/// <summary>The settings that the studio may change without a new version of the game, by key.</summary>
public sealed class RemoteSettings
{
    public Dictionary<string, bool> Switches { get; init; } = [];

    public Dictionary<string, double> Numbers { get; init; } = [];
}
