namespace Vexa.Game.Services;

/// <summary>The hosted backend refused a request, or couldn't be reached. The message is for the log: it holds nothing private.</summary>
public sealed class BackendException(string message) : Exception(message)
{
    /// <summary>There was no answer: the request may have been carried out, or not.</summary>
    public bool IsLost { get; init; }
}
