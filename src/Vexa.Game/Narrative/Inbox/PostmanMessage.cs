namespace Vexa.Game.Narrative;

/// <summary>A mail or a news item in the coach's inbox.</summary>
[SavedRecord]
public class PostmanMessage
{
    public const int Summer = -1;

    public string? Id { get; set; }
    public string Sender { get; set; } = "";
    public string Subject { get; set; } = "";
    public string Body { get; set; } = "";

    /// <summary>What the message is about.</summary>
    public string? Tag { get; set; }

    /// <summary>The player, article, university, club or ring that the tag points at.</summary>
    public string? TagId { get; set; }

    /// <summary>The club that the sender plays for, when he is a player of it.</summary>
    public string? SenderTeamId { get; set; }

    public bool IsRead { get; set; }
    public bool IsNews { get; set; }

    /// <summary>The coach may repeat the contract offer refused here, with the money and the years kept below.</summary>
    public bool CanReofferContract { get; set; }

    public double ContractMoney { get; set; }
    public int ContractYears { get; set; }

    /// <summary>The answers that the coach may give; nothing once he has answered.</summary>
    public string? PossibleRepliesId { get; set; }

    /// <summary>Which of the career's seasons it was sent in, from 1; 0 for a message older than this mark.</summary>
    public int SeasonNumber { get; set; }

    /// <summary>The season's day, from 0; <see cref="Summer"/> between two seasons.</summary>
    public int SeasonDay { get; set; }

    /// <summary>For reading a stored message.</summary>
    public PostmanMessage()
    {
    }

    public PostmanMessage(string? id, string sender, string subject, string body, string? tag, string? tagId, string? senderTeamId, bool isNews)
    {
        Id = id;
        Sender = sender;
        Subject = subject;
        Body = body;
        Tag = tag;
        TagId = tagId;
        SenderTeamId = senderTeamId;
        IsNews = isNews;
    }

    public void SetHasReadIt() => IsRead = true;

    /// <summary>For the coach's answer: there is no second one.</summary>
    public void AppendBody(string newBody)
    {
        Body += newBody;
        PossibleRepliesId = null;
    }
}
