/*
 * Keeps the inbox in one list, loaded on first use and saved after changes, and supplies the steps
 * by which messages are made. Write checks that the templates are welcome, Draw picks one that
 * fits the sport, and the resulting PostmanLetter is filled in and sent. SendGenericMessage stamps
 * the message with its date, filters unwelcome mail and stores the rest. News and mail share the
 * list and its limit, and are told apart by IsNews. Since the list is ordered oldest first, the
 * views reverse it.
 */
namespace Vexa.Game.Narrative;

/// <summary>
/// The inbox as it works in every sport. Each kind of message has one operation, in the file of its theme: it takes one of the kind's
/// templates, fills in its names and sends it.
/// </summary>
public abstract partial class BasePostmanEngine : IPostmanEngine
{
    public const string PrefsPostman = "PREFS_POSTMAN";
    /// <summary>
    /// Counts news and mail together, so a flood of news can push out old mail.
    /// </summary>
    public const int MaxMessages = 200;
    public const string LineBreak = "<br/>";

    /// <summary>
    /// Limits only what is shown; older news stays stored.
    /// </summary>
    private const int MostNewsShown = 16;
    private const string BasketballWire = "Courtside Wire";

    /// <summary>
    /// The template data is read from the resource on first access and kept for the life of this
    /// engine.
    /// </summary>
    private readonly Lazy<PostmanData> templates = new(() => JsonConverter.FromResFile<PostmanData>("Data/postman"));
    /// <summary>
    /// Null until GetListAllMessages first loads it, so other methods should go through that
    /// method.
    /// </summary>
    private List<PostmanMessage>? listMessages;

    protected PostmanData PostmanData => templates.Value;

    public static string MakePlayerLink(SportsPlayer player) => Career.Texts.MakePlayerLink(player, true);

    /// <summary>
    /// Returns an empty text, not the input, when either the text or the player is missing.
    /// </summary>
    public static string ReplaceGenderTexts(string? text, SportsPlayer? player) =>
        text is null || player is null ? "" : Career.Texts.ReplaceGenderTexts(text, player);

    /// <summary>
    /// Hands out the live list, not a copy, so changes by a caller alter the inbox and last only
    /// once saved. Nothing stored gives an empty list.
    /// </summary>
    public List<PostmanMessage> GetListAllMessages() =>
        listMessages ??= DataContainer.Instance.DataSaver.Load<List<PostmanMessage>>(PrefsPostman, true) ?? [];

    public void SaveMessages() => DataContainer.Instance.DataSaver.Save(PrefsPostman, GetListAllMessages(), true);

    /// <summary>
    /// Returns a new list, newest first, so reordering it leaves the inbox untouched.
    /// </summary>
    public List<PostmanMessage> GetListMessagesForInbox(bool isNews)
    {
        IEnumerable<PostmanMessage> newestFirst = GetListAllMessages().Where(message => message.IsNews == isNews).Reverse();
        return [.. isNews ? newestFirst.Take(MostNewsShown) : newestFirst];
    }

    public bool HasUnreadMessages(bool isNews) => GetListAllMessages().Exists(message => message.IsNews == isNews && !message.IsRead);

    /// <summary>
    /// With shouldSave false the mark exists only in memory until something else saves the list.
    /// </summary>
    public void MarkAsRead(PostmanMessage message, bool shouldSave)
    {
        message.SetHasReadIt();
        if (shouldSave)
        {
            SaveMessages();
        }
    }

    public void MarkNewsAsRead()
    {
        // Collected first so that storage is written only if a message actually changed.
        List<PostmanMessage> unread = GetListAllMessages().FindAll(message => message is { IsNews: true, IsRead: false });
        unread.ForEach(message => message.SetHasReadIt());
        if (unread.Count > 0)
        {
            SaveMessages();
        }
    }

    public int DeleteMessage(PostmanMessage message)
    {
        // The place must be taken before the removal. It lets PutBackMessage undo the deletion,
        // and is -1 if the message was not in the list.
        int place = GetListAllMessages().IndexOf(message);
        GetListAllMessages().Remove(message);
        SaveMessages();
        return place;
    }

    public void PutBackMessage(PostmanMessage message, int place)
    {
        // The list may have shrunk since the deletion, so the place is brought into range: -1
        // becomes 0, and 12 in a list of 9 becomes 9.
        GetListAllMessages().Insert(Math.Clamp(place, 0, GetListAllMessages().Count), message);
        SaveMessages();
    }

    public void DeleteMessages(List<PostmanMessage> messages)
    {
        GetListAllMessages().RemoveAll(messages.Contains);
        SaveMessages();
    }

    public void DeleteAllMessages()
    {
        // Despite the name, news stays; only mail is removed.
        GetListAllMessages().RemoveAll(message => !message.IsNews);
        SaveMessages();
    }

    public void CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium)
    {
        // Mail with a coach's tag always goes, but ballpark mail only when the player doesn't want
        // to manage the stadium. News is kept.
        GetListAllMessages().RemoveAll(message =>
            !message.IsNews && (CoachTags.Contains(message.Tag) || (doesNotWantToManageStadium && message.Tag == ArenaTag)));
        SaveMessages();
    }

    public void SendGenericMessage(string sender, string subject, string message, string? tag, bool isNews, string? tagId = null) =>
        SendGenericMessage(sender, subject, message, tag, tagId, null, isNews, null);

    public void SendGenericArticleMessage(string title, string text, string sender, string articleId) =>
        SendGenericMessage(sender, title, text, MagazineTag, articleId, null, true, null);

    /// <summary>The one way in which a message enters the inbox; the oldest gives way when it is full. What isn't welcome stays outside.</summary>
    public PostmanMessage SendGenericMessage(
        string sender, string subject, string message, string? tag, string? tagId, string? senderTeamId, bool isNews, string? possibleRepliesId)
    {
        // Alternatives separated by '|' are settled now, so the stored body reads the same each
        // time it is opened.
        string body = Career.Texts.ReplaceAllProceduralText(message, '|');
        PostmanMessage added = new(RandomExtension.GenerateId(), sender, subject, body, tag, tagId, senderTeamId, isNews)
        {
            PossibleRepliesId = possibleRepliesId,
        };
        // Without a current season the message keeps its default date. In summer a marker replaces
        // the day.
        if (Career.Season is { } season)
        {
            added.SeasonNumber = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0;
            added.SeasonDay = season.IsSummer() ? PostmanMessage.Summer : season.CurrentDay;
        }

        // Unwelcome mail is returned to the caller but neither stored nor saved. News skips this
        // check.
        if (!isNews && !IsWelcome(tag))
        {
            return added;
        }

        List<PostmanMessage> messages = GetListAllMessages();
        messages.Add(added);
        // One message was added, so removing one is enough: 200 become 201, and the oldest, at
        // index 0, goes.
        if (messages.Count > MaxMessages)
        {
            messages.RemoveAt(0);
        }

        SaveMessages();
        return added;
    }

    public PostmanReplies? GetRepliesById(string? id) => PostmanData.ListInboxReplies.Find(replies => replies.Id == id);

    /// <summary>
    /// A sender is an office if it is listed as one or has a word starting in lower case, as
    /// "Department of Parks" does through "of". Empty words from double spaces are skipped.
    /// </summary>
    public bool IsOffice(string sender) => PostmanData.ListOffices.Contains(sender) || sender.Split(' ').Any(word => word.Length > 0 && char.IsLower(word[0]));

    public void SendReply(PostmanMessage message, PostmanReply reply, SportsTeam coachTeam)
    {
        // A message that offers no replies is left unchanged.
        if (message.PossibleRepliesId is null)
        {
            return;
        }

        string text = reply.Message
            .PutName(PlayerToken, message.Sender.EscapeTags())
            .PutName(CityToken, coachTeam.City.EscapeTags())
            .PutName(TeamToken, coachTeam.NameInSentence().EscapeTags());
        string coach = CoachNames.GetFamilyName(coachTeam.CoachName).EscapeTags();
        // The answer is added to the body of the letter it answers, between marks that carry the
        // coach's family name; no new message is created.
        message.AppendBody($"{ReceivedLetter.AnswerMark}{coach}{ReceivedLetter.AnswerMarkEnd}{Career.Texts.ReplaceAllProceduralText(text, '|')}");
        SaveMessages();
    }

    internal static string ToLines(IEnumerable<string> lines) => string.Concat(lines.Select(line => line + LineBreak));

    /// <summary>What the wire writes fits every sport, but not its name. An owner's letters come from whoever owns the coach's club.</summary>
    internal string GetSender(PostmanMessage template)
    {
        // The number of earlier clubs picks the owner, wrapping round the list: with 5 owners and
        // 7 earlier clubs it is index 2. The same club thus keeps one owner, whichever owner the
        // template names.
        List<string> owners = PostmanData.ListOwners;
        return template.Sender == BasketballWire ? Career.Feed.AwardSender
            : owners.Contains(template.Sender) ? owners[(DataContainer.Instance.GetPlayer()?.CountClubsBefore() ?? 0) % owners.Count]
            : template.Sender;
    }

    private protected PostmanMessage Draw(IReadOnlyList<PostmanMessage> templates)
    {
        // The sender and subject are tested along with the body, using the sender as it will be
        // shown.
        List<PostmanMessage> fitting = [.. templates.Where(template => SportWords.GetInstance().Fits(template.Body, $"{GetSender(template)}: {template.Subject}"))];
        // If no template fits the sport, the whole list is used, so a message can still be drawn.
        return ToldTexts.GetInstance().Draw(fitting.Count > 0 ? fitting : templates, template => template.Body);
    }

    /// <summary>A letter that isn't welcome stays a blank sheet.</summary>
    private protected PostmanLetter Write(IReadOnlyList<PostmanMessage> templates) =>
        IsWelcome(templates) ? new PostmanLetter(this, Draw(templates)) : new PostmanLetter(null, new PostmanMessage());

    /// <summary>
    /// Numbers from 1 in the order given. Lines are joined as they are, so names must be escaped
    /// beforehand.
    /// </summary>
    private static IEnumerable<string> Number(IEnumerable<string> lines) => lines.Select((line, index) => $"{index + 1}. {line}");
}
