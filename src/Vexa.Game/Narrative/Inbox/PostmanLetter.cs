namespace Vexa.Game.Narrative;

/// <summary>A message on its way into the inbox. What is put in goes into its body, unless the operation says otherwise.</summary>
internal sealed class PostmanLetter(BasePostmanEngine? engine, PostmanMessage template)
    : TextDraft<PostmanLetter>(Career.Texts, template.Body)
{
    private string sender = engine?.GetSender(template) ?? template.Sender;
    private string subject = template.Subject;

    public string Subject => subject.ShowNames();

    public bool Mentions(string token) => Text.Contains(token, StringComparison.Ordinal);

    /// <summary>For a text with tokens of its own.</summary>
    public PostmanLetter PutTemplate(string token, string text) => Become(Text.Replace(token, text, StringComparison.Ordinal));

    public PostmanLetter PutInSubject(string token, string name)
    {
        subject = subject.PutName(token, name);
        return this;
    }

    public PostmanLetter PutCoachInSubject(SportsTeam team)
    {
        subject = subject.PutCoach(BaseProceduralTextEngine.CoachToken, team);
        return this;
    }

    public PostmanLetter PutInSender(string token, string name)
    {
        sender = sender.PutName(token, name);
        return this;
    }

    public PostmanLetter From(string name)
    {
        sender = name;
        return this;
    }

    /// <summary>A person who announces an article has written it; the league and the wire announce anybody's.</summary>
    public PostmanLetter Announce(string? articleId)
    {
        if (sender.IndexOf(", ", StringComparison.Ordinal) is var end and > 0)
        {
            Career.Articles.SignArticle(articleId, sender[..end]);
        }

        return this;
    }

    public PostmanLetter Titled(string title)
    {
        subject = title;
        return this;
    }

    public PostmanLetter SpeakOf(INpc person) => Become(Texts.ReplaceGenderTexts(Text, person));

    /// <summary>A subject is shown as it stands, except in the kinds that ask for this.</summary>
    public PostmanLetter ExpandSubject()
    {
        subject = Texts.ReplaceAllProceduralText(subject, '|');
        return this;
    }

    /// <summary>Makes the body's choices before names are put in, so that a choice may hold a name's token.</summary>
    public PostmanLetter ExpandBody() => Become(Texts.ReplaceAllProceduralText(Text, '|'));

    /// <summary>The text as the coach will read it; nothing changes it any more.</summary>
    public string Finish()
    {
        string text = Texts.ReplaceAllProceduralText(Text, '|');
        Text = text.AsName();
        return text;
    }

    /// <summary>Below the text, one line for each.</summary>
    public PostmanLetter List(IEnumerable<string> lines) =>
        Become(Text + (BasePostmanEngine.LineBreak + BasePostmanEngine.LineBreak + BasePostmanEngine.ToLines(lines)).AsName());

    public PostmanMessage SendMail(string? tag = null, string? tagId = null, string? senderTeamId = null, string? repliesId = null) =>
        Send(tag, tagId, senderTeamId, false, repliesId);

    /// <summary>To the news screen, where nobody answers.</summary>
    public PostmanMessage SendNews(string? tag = null, string? tagId = null) => Send(tag, tagId, null, true, null);

    /// <summary>The coach may answer with the template's replies.</summary>
    public PostmanMessage SendAnswerableMail(string? tag, string tagId, string? senderTeamId) =>
        SendMail(tag, tagId, senderTeamId, template.PossibleRepliesId);

    private PostmanMessage Send(string? tag, string? tagId, string? senderTeamId, bool isNews, string? repliesId) =>
        engine?.SendGenericMessage(sender.ShowNames(), Subject, Text, tag, tagId, senderTeamId, isNews, repliesId) ?? template;
}
