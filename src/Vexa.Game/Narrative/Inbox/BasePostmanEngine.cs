namespace Vexa.Game.Narrative;

/// <summary>The inbox as it works in every sport: the messages kept, and those that every sport sends.</summary>
public abstract partial class BasePostmanEngine : IPostmanEngine
{
    public const string PREFS_POSTMAN = nameof(PREFS_POSTMAN);
    public const int MAX_MESSAGES = 200;

    private List<PostmanMessage>? listMessages;

    public List<PostmanMessage> GetListAllMessages() =>
        listMessages ??= DataContainer.Instance.DataSaver.Load<List<PostmanMessage>>(PREFS_POSTMAN, true) ?? [];

    public void SaveMessages() => DataContainer.Instance.DataSaver.Save(PREFS_POSTMAN, GetListAllMessages(), true);

    public void SendGenericMessage(string sender, string subject, string message, string? tag, bool isNews) =>
        sendGenericMessage(sender, subject, message, tag, null, null, isNews, null);

    /// <summary>The one way in which a message enters the inbox; the oldest gives way when it is full.</summary>
    public PostmanMessage sendGenericMessage(
        string sender, string subject, string message, string? tag, string? tagId, string? senderTeamId, bool isNews, string? possibleRepliesId)
    {
        string body = DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(message, '|');
        PostmanMessage added = new(RandomExtension.GenerateId(), sender, subject, body, tag, tagId, senderTeamId, isNews)
        {
            PossibleRepliesId = possibleRepliesId,
        };
        List<PostmanMessage> messages = GetListAllMessages();
        messages.Add(added);
        if (messages.Count > MAX_MESSAGES)
        {
            messages.RemoveAt(0);
        }

        SaveMessages();
        return added;
    }
}
