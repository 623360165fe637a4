namespace Vexa.Game.Studio;

/// <summary>Where a player lives, and the guild that he has founded.</summary>
[SavedRecord]
internal sealed class GuildRecord
{
    /// <summary>Nothing outside any guild.</summary>
    public string? Tag;

    /// <summary>Empty for a guild that was here before.</summary>
    public string FoundedName = "";

    public int FoundedDay;
}
