namespace Vexa.Game.Narrative;

/// <summary>A mail or a news item in the coach's inbox.</summary>
[SavedRecord]
public class PostmanMessage
{
    public const int Summer = -1;

    public string? id { get; set; }
    public string sender { get; set; } = "";
    public string subject { get; set; } = "";
    public string body { get; set; } = "";

    /// <summary>What the message is about.</summary>
    public string? tag { get; set; }

    /// <summary>The player, article, university, club or ring that the tag points at.</summary>
    public string? tagId { get; set; }

    /// <summary>The club that the sender plays for, when he is a player of it.</summary>
    public string? senderTeamId { get; set; }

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
        this.id = id;
        this.sender = sender;
        this.subject = subject;
        this.body = body;
        this.tag = tag;
        this.tagId = tagId;
        this.senderTeamId = senderTeamId;
        IsNews = isNews;
    }

    public void SetHasReadIt() => IsRead = true;

    /// <summary>For the coach's answer: there is no second one.</summary>
    public void AppendBody(string newBody)
    {
        body += newBody;
        PossibleRepliesId = null;
    }
}
