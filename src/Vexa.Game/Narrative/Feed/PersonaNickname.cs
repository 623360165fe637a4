namespace Vexa.Game.Narrative;

/// <summary>A nickname that the feed may give a player.</summary>
public sealed class PersonaNickname
{
    public string Name = "";

    /// <summary>How it came about.</summary>
    public string Text { get; init; } = "";
}
