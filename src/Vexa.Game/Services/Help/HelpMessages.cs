namespace Vexa.Game.Services;

/// <summary>The pages of the help book. Those on online games stand in a section of their own.</summary>
public sealed class HelpMessages
{
    public List<HelpMessage> ListMessages = [];

    public HelpMessage? GetMessageById(string id) => ListMessages.Find(message => message.ReferenceId == id);
}
