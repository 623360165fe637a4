namespace Vexa.Game.Services;

/// <summary>
/// What a server of this computer has answered when it gave something, stored with what it changed: a <see cref="ServerRequest"/> that comes
/// again gets the same answer, and nothing more.
/// </summary>
[SavedRecord]
internal sealed class AnsweredRequests
{
    private const int MostAnswers = 200;

    /// <summary>Ids and answers, the latest last.</summary>
    public List<KeyValuePair<string, string>> ListAnswers = [];

    public string? Find(string requestId) => ListAnswers.Find(answer => answer.Key == requestId).Value;

    public void Add(string requestId, string answer)
    {
        ListAnswers.Add(new(requestId, answer));
        ListAnswers.RemoveRange(0, Math.Max(0, ListAnswers.Count - MostAnswers));
    }
}
