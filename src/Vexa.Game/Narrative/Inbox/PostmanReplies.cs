namespace Vexa.Game.Narrative;

/// <summary>The answers that the coach may choose from.</summary>
public sealed class PostmanReplies
{
    public string Id { get; init; } = "";
    public List<PostmanReply> ListReplies { get; init; } = [];
}
