namespace Vexa.Sim;

/// <summary>
/// Collects what the coach could read, on the day on which it was written: inbox and feed forget their oldest texts, and articles
/// last for a season.
/// </summary>
public sealed class TextRecorder
{
    private readonly HashSet<string> known = [];

    public List<TextReport> Texts { get; } = [];

    /// <param name="season">Whose texts.</param>
    /// <param name="now">When they were written.</param>
    /// <param name="rules">Checked on the way.</param>
    public void Record(Season season, Moment now, LeagueRules rules)
    {
        int before = Texts.Count;
        foreach (PostmanMessage message in Career.Inbox.GetListAllMessages())
        {
            if (known.Add(message.Id ?? ""))
            {
                Texts.Add(new TextReport(now, message.IsNews ? "news" : "inbox", message.Tag, message.Sender, message.Subject, message.Body));
                rules.CheckLetter(message);
                RecordArticle(message.TagId, message.Tag, now, message.Body);
            }
        }

        List<PersonaMessage> feed = Career.Feed.GetListMessages();
        List<PersonaMessage> posts = feed.FindAll(post => known.Add(post.Id));
        foreach (PersonaMessage post in posts)
        {
            Texts.Add(new TextReport(now, "feed", null, post.Author, "", post.Content));
            RecordArticle(post.GamescoreId, null, now, post.Content);
        }

        rules.CheckFeed(feed.Count, posts.Count);
        foreach (TextReport text in Texts.Skip(before))
        {
            rules.CheckText(season, $"{text.Author}: {text.Title}. {text.Text}");
        }
    }

    /// <summary>What the coach reads before his game.</summary>
    public void RecordPreview(Season season, Moment now, NewsArticle preview, LeagueRules rules)
    {
        Texts.Add(new TextReport(now, "preview", null, preview.Author, "", preview.Content));
        rules.CheckText(season, preview.Content);
    }

    /// <summary>The coach's own game, with what the league's journalists write about it.</summary>
    public void RecordGame(Season season, Moment now, GameScore score, NewsArticle? recap, LeagueRules rules)
    {
        string Tell(string teamId, int points) => $"{season.GetTeamById<SportsTeam>(teamId)} {points}";
        string text = recap is null ? "" : $"{recap.Title}<br/>{recap.Content}";
        string result = $"{Tell(score.VisitorTeamId, score.GetVisitorTeamScore())}, {Tell(score.HomeTeamId, score.GetHomeTeamScore())}";
        Texts.Add(new TextReport(now, "game", null, recap?.Author ?? "", result, text));
        rules.CheckText(season, text);
    }

    /// <summary>The all-star game's article keeps its id over the years, so the text tells whether it is new. Some letters are their article.</summary>
    private void RecordArticle(string? id, string? tag, Moment now, string announcement)
    {
        if (Career.Articles.GetArticleById(id) is { } article && article.Content != announcement && known.Add(id + article.Content))
        {
            Texts.Add(new TextReport(now, "article", tag, article.Author, article.Title, article.Content));
        }
    }
}
