namespace Vexa.Game.Online;

/// <summary>A collection of event players.</summary>
public sealed class MpEventPlayers
{
    public string Id { get; init; } = RandomExtension.GenerateShortId();
    public string Name { get; init; } = "";

    /// <summary>A picture's name.</summary>
    public string Icon { get; init; } = "";

    public List<MpEventPlayer> ListPlayers { get; init; } = [];
}
