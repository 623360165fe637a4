namespace Vexa.Game.Narrative;

/// <summary>A post in the feed.</summary>
[SavedRecord]
public sealed class PersonaMessage
{
    [SavedRecord]
    public enum PersonaTag
    {
        None = 0,

        /// <summary>About a trade that was made; the feed leads on to the transactions.</summary>
        Trade = 1,
    }

    /// <param name="authorId">A journalist's or commentator's number, <see cref="PersonaSample.FanId"/>, a team's id or the author's name.</param>
    /// <param name="author">The name shown.</param>
    /// <param name="content">The finished text.</param>
    /// <param name="gamescoreId">The article that the post announces.</param>
    /// <param name="priority">Only kept.</param>
    public PersonaMessage(string authorId, string author, string content, string? gamescoreId, int priority)
    {
        Id = RandomExtension.GenerateId();
        AuthorId = authorId;
        Author = author;
        Content = content;
        GamescoreId = gamescoreId;
        HasArticle = gamescoreId.IsNotEmpty();
        Priority = priority;
        Likes = RandomExtension.RollGaussianD100();
    }

    public string Id { get; private set; }
    public string AuthorId { get; private set; }
    public string Author { get; private set; }
    public PersonaTag Tag { get; set; }
    public string Content { get; private set; }
    public int Priority { get; private set; }
    public string? GamescoreId { get; private set; }

    [SavedName("HasDodurArticle")]
    public bool HasArticle { get; private set; }

    /// <summary>In thousands.</summary>
    public int Likes { get; private set; }

    public bool IsPoll { get; private set; }
    public string PollOption1 { get; private set; } = "";
    public string PollOption2 { get; private set; } = "";
    public int PollOption1Votes { get; private set; }
    public int PollOption2Votes { get; private set; }

    /// <summary>Lets the fans choose between two answers. Who offers the same answer twice gets a draw.</summary>
    public void SetPollData(string choice1, string choice2)
    {
        IsPoll = true;
        PollOption1 = choice1;
        PollOption2 = choice2;
        PollOption1Votes = RandomExtension.RollGaussianD100();
        PollOption2Votes = RandomExtension.RollGaussianD100();
        if (choice1 == choice2)
        {
            PollOption1Votes = PollOption2Votes;
        }
    }

    public void Sign(string authorId, string author) => (AuthorId, Author) = (authorId, author);

    public override string ToString() => $"{Id} from {Author} with article: {HasArticle}/ {Content}";
}
