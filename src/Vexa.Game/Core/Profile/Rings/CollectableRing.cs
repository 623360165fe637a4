namespace Vexa.Game.Core;

/// <summary>A championship ring that the coach's club can win.</summary>
public sealed class CollectableRing
{
    public string Id { get; init; } = RandomExtension.GenerateShortId();
    public string Name { get; init; } = "";

    /// <summary>A picture's name.</summary>
    public string Sprite { get; init; } = "";
}
