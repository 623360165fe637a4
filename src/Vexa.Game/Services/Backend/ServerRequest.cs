namespace Vexa.Game.Services;

/// <summary>
/// Something that a server marks by itself when it gives it: a gift, a pair of shoes from its stock. <see cref="ServerRequests"/> stores the
/// request before it asks, and the server gives the same id the same answer: so nothing comes twice, and nothing is lost when the game ends
/// in between.
/// </summary>
[SavedRecord]
public abstract class ServerRequest
{
    public string Id = RandomExtension.GenerateId();

    /// <summary>The career that gets what is asked for.</summary>
    public string? GameId;

    /// <summary>What is asked for. As long as that is open, it isn't asked for under another id.</summary>
    public abstract string Subject { get; }

    /// <summary>Whether the server gives it; nothing when there was no answer.</summary>
    public abstract Task<bool?> Ask();

    /// <summary>Brings it to the career, in the step that also closes the request.</summary>
    public abstract void Give();
}
