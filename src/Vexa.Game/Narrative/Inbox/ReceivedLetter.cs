namespace Vexa.Game.Narrative;

/// <summary>A letter as it lies open before the coach: who wrote it, what he may answer, and which contract it asks for.</summary>
public sealed class ReceivedLetter
{
    internal const string AnswerMark = "<br/><br/><b>Coach ";
    internal const string AnswerMarkEnd = " replies:</b><br/>";

    public ReceivedLetter(BasketballSeason season, PostmanMessage message)
    {
        Message = message;
        Club = season.GetTeamById(message.SenderTeamId);
        Writer = FindWriter(Club, message);
        Subject = Writer ?? (message.Tag == BasePostmanEngine.FreeAgencyTag || Club is not null ? season.GetPlayerById(message.TagId) : null);
        Replies = Writer is null ? [] : Career.Inbox.GetRepliesById(message.PossibleRepliesId)?.ListReplies ?? [];

        int end = message.Body.LastIndexOf(AnswerMark, StringComparison.Ordinal);
        int start = end < 0 ? -1 : message.Body.IndexOf(AnswerMarkEnd, end, StringComparison.Ordinal);
        (Text, Answer) = start < 0 ? (message.Body, null) : (message.Body[..end], message.Body[(start + AnswerMarkEnd.Length)..]);
        Text = NameLinks.Add(Text, season);
    }

    public PostmanMessage Message { get; }

    /// <summary>Where the writer played when he wrote.</summary>
    public BasketballTeam? Club { get; }

    /// <summary>The player who wrote it, as long as he hasn't left.</summary>
    public BasketballPlayer? Writer { get; }

    /// <summary>The player whom the letter leads to, wherever he is now.</summary>
    public BasketballPlayer? Subject { get; }

    /// <summary>What he wrote, with links to whoever is named.</summary>
    public string Text { get; }

    /// <summary>What the coach wrote back.</summary>
    public string? Answer { get; }

    /// <summary>What the coach may still write back.</summary>
    public IReadOnlyList<PostmanReply> Replies { get; }

    /// <summary>Nobody when a club, an office or somebody who has left it wrote.</summary>
    public static BasketballPlayer? FindWriter(BasketballTeam? club, PostmanMessage message) =>
        club?.GetListAllPlayersWithMinorTeam().Find(player => player.Id == message.TagId) as BasketballPlayer;

    /// <summary>The coach may offer the writer a new contract.</summary>
    public bool AsksForContract => Career.Mode is { LeadsClub: true } && Club?.Id == DataContainer.Instance.GetPlayerTeamId() && Writer?.IsContractSoonExpiring() == true;
}
