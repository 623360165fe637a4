namespace Vexa.Game.Services;

/// <summary>The letters as they were loaded last.</summary>
public sealed partial class StudioCache
{
    /// <summary>Whoever reads or deletes one does it in here. Nothing until they were asked for.</summary>
    public List<MpInboxMessage>? ListInboxMessages { get; set; }

    public int CountUnreadLetters() => ListInboxMessages?.Count(message => !message.IsRead) ?? 0;
}
