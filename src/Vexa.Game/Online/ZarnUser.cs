namespace Vexa.Game.Online;

/// <summary>A player of the online modes.</summary>
[NotBuiltYet]
[SavedRecord]
public class ZarnUser
{
    public string Id = RandomExtension.GenerateId();
    public string? gamerTag;

    /// <summary>The coach's name.</summary>
    public string? Name;
}
