using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>
/// A message on its way into the inbox: a template, and what its kind puts into it. A token that is part of a longer one comes after it.
/// Names can't be changed by what is put in later.
/// </summary>
internal sealed class PostmanLetter(BasePostmanEngine engine, PostmanMessage template)
{
    private string sender = template.sender;
    private string subject = template.subject;
    private string body = template.body;

    private static BaseProceduralTextEngine Texts => DataContainer.Instance.ProceduralTextEngine;

    public string Subject => subject.ShowNames();

    public bool Mentions(string token) => body.Contains(token, StringComparison.Ordinal);

    public PostmanLetter Put(string token, string? name) => PutRichText(token, name?.EscapeTags());

    public PostmanLetter Put(string token, int number) => PutRichText(token, number.ToString(CultureInfo.InvariantCulture));

    public PostmanLetter PutBold(string token, string name) => PutRichText(token, name.EscapeTags().Bold());

    /// <summary>"the Seattle Breakers", and "The Seattle Breakers" where a sentence begins.</summary>
    public PostmanLetter PutTeam(string token, SportsTeam team)
    {
        body = body.PutTeam(token, team);
        return this;
    }

    public PostmanLetter PutBoldTeam(string token, SportsTeam team)
    {
        body = body.PutBoldTeam(token, team);
        return this;
    }

    public PostmanLetter PutLink(string token, SportsPlayer player) => PutRichText(token, BasePostmanEngine.MakePlayerLink(player));

    public PostmanLetter PutRichText(string token, string? text)
    {
        body = body.PutName(token, text);
        return this;
    }

    /// <summary>For a text with tokens of its own.</summary>
    public PostmanLetter PutTemplate(string token, string text)
    {
        body = body.Replace(token, text, StringComparison.Ordinal);
        return this;
    }

    public PostmanLetter PutInSubject(string token, string name)
    {
        subject = subject.PutName(token, name);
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
            DataContainer.Instance.GetDodurEngine().SignArticle(articleId, sender[..end]);
        }

        return this;
    }

    public PostmanLetter Titled(string title)
    {
        subject = title;
        return this;
    }

    /// <summary>He or she, his or her.</summary>
    public PostmanLetter SpeakOf(SportsPlayer player)
    {
        body = Texts.ReplaceGenderTexts(body, player);
        return this;
    }

    public PostmanLetter SpeakOf(INpc person)
    {
        body = Texts.ReplaceGenderTexts(body, person);
        return this;
    }

    /// <summary>A subject is shown as it stands, except in the kinds that ask for this.</summary>
    public PostmanLetter ExpandSubject()
    {
        subject = Texts.ReplaceAllProceduralText(subject, '|');
        return this;
    }

    /// <summary>Makes the body's choices before names are put in, so that a choice may hold a name's token.</summary>
    public PostmanLetter ExpandBody()
    {
        body = Texts.ReplaceAllProceduralText(body, '|');
        return this;
    }

    /// <summary>The text as the coach will read it; nothing changes it any more.</summary>
    public string Finish()
    {
        string text = Texts.ReplaceAllProceduralText(body, '|');
        body = text.AsName();
        return text;
    }

    /// <summary>Below the text, one line for each.</summary>
    public PostmanLetter List(IEnumerable<string> lines)
    {
        body += (BasePostmanEngine.LINEBREAK + BasePostmanEngine.LINEBREAK + BasePostmanEngine.ToLines(lines)).AsName();
        return this;
    }

    public PostmanMessage SendMail(string? tag = null, string? tagId = null, string? senderTeamId = null, string? repliesId = null) =>
        Send(tag, tagId, senderTeamId, false, repliesId);

    /// <summary>To the news screen, where nobody answers.</summary>
    public PostmanMessage SendNews(string? tag = null, string? tagId = null) => Send(tag, tagId, null, true, null);

    /// <summary>The coach may answer with the template's replies.</summary>
    public PostmanMessage SendAnswerableMail(string? tag, string tagId, string? senderTeamId) =>
        SendMail(tag, tagId, senderTeamId, template.PossibleRepliesId);

    private PostmanMessage Send(string? tag, string? tagId, string? senderTeamId, bool isNews, string? repliesId) =>
        engine.sendGenericMessage(sender.ShowNames(), Subject, body, tag, tagId, senderTeamId, isNews, repliesId);
}
