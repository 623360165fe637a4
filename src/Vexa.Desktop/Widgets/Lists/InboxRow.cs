
namespace Vexa.Desktop.Widgets;

/// <summary>A message in the list of the inbox.</summary>
public sealed record InboxRow(string? MessageId, string Sender, string Subject) : ListRow<InboxCell>
{
    /// <summary>The sender's face or his club's emblem; without one his initial stands there.</summary>
    public Picture? Portrait { get; init; }

    public string Initial => Sender.UcFirst() is { Length: > 0 } name ? name[..1] : "";

    public static InboxRow Of(PostmanMessage message, Picture? portrait) =>
        new(message.id, message.sender, message.subject) { IsNew = !message.IsRead, Portrait = portrait };
}
