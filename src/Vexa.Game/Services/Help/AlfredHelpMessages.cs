namespace Vexa.Game.Services;

/// <summary>All that the adviser has to say, by the names of the screens.</summary>
public sealed class AlfredHelpMessages
{
    public List<AlfredHelpMessage> ListMessages = [];

    public AlfredHelpMessage? GetMessageById(string id) => ListMessages.Find(message => message.IsEnabled && message.ReferenceId == id);
}
