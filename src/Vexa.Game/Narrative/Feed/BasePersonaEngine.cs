/*
 * Keeps the feed's list of posts and supplies what the engines of single sports build on. Write
 * draws a template and returns a post to be filled in; posting it ends in Add, which resolves
 * procedural text, appends the post and drops the oldest one when there are too many. The list is
 * loaded on first use and then lives in memory, so a change lasts only once SaveMessages has run.
 * Code that alters a post after adding it therefore saves afterwards.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>
/// The feed as it works in every sport. Each kind of post has one operation, in the file of its theme: it takes one of the kind's
/// templates, fills in its names and chooses who posts it.
/// </summary>
public abstract partial class BasePersonaEngine : BaseProceduralTextEngine, IPersonaEngine
{
    public const string PrefsPersona = "PREFS_PERSONA";
    public const int MaxPersonaMessages = 24;

    /// <summary>
    /// Read from the resource file once, on first use, and then shared by all engines that keep the
    /// default data.
    /// </summary>
    private static readonly Lazy<PersonaData> ShippedData = new(() => JsonConverter.FromResFile<PersonaData>("Data/persona"));

    private readonly RestingDraw people = new();
    private List<PersonaMessage>? listMessages;
    /// <summary>
    /// Filtered once, on the first draw of a fan, and kept; a later change of sport words would not
    /// reach it.
    /// </summary>
    private List<string>? fans;

    public PersonaFlavorData PersonaFlavorData => GameAssets.Get<PersonaFlavorData>();

    public PersonaData PersonaData { get; init; } = ShippedData.Value;

    /// <summary>Some have named themselves after what they love in another sport.</summary>
    private List<string> Fans => fans ??= PersonaData.ListFans.FindAll(fan => SportWords.GetInstance().Fits(fan));

    /// <summary>
    /// Null until first needed. When nothing has been saved yet, the feed starts as an empty list.
    /// </summary>
    private List<PersonaMessage> Messages => listMessages ??= DataContainer.Instance.DataSaver.Load<List<PersonaMessage>>(PrefsPersona, true) ?? [];

    /// <summary>
    /// Only the list is copied. The posts in it are the feed's own objects, so altering one alters
    /// the feed.
    /// </summary>
    public List<PersonaMessage> GetListMessages() => [.. Messages];

    /// <summary>
    /// Writes the whole list, and with it any earlier post that was added without saving.
    /// </summary>
    public void SaveMessages() => DataContainer.Instance.DataSaver.Save(PrefsPersona, Messages, true);

    public PersonaCommentator GetRandomReporter() => Draw(PersonaData.ListJournalists);

    public PersonaCommentator? GetJournalistById(string authorId) => FindById(PersonaData.ListJournalists, authorId);

    public PersonaCommentator? GetCommentatorById(string authorId) => FindById(PersonaData.ListCommentators, authorId);

    /// <summary>
    /// One matching part of the name is enough. Otherwise the text metadata decides, and when it
    /// can't tell, the answer is false.
    /// </summary>
    public bool IsWoman(string author) => author.Split(' ').Any(PersonaData.ListWomensNames.Contains) || ProceduralTextMetadata.IsWoman(author) == true;

    public PersonaMessage AddGenericMessage(PersonaCommentator commentator, string content, bool shouldSave, int priority, string? gameScoreId) =>
        Add(commentator.Id.ToString(CultureInfo.InvariantCulture), commentator.Name, content, shouldSave, priority, gameScoreId);

    public PersonaMessage AddGenericMessage(string fanName, string content, bool shouldSave, int priority, string? fanId) =>
        Add(fanId ?? fanName, fanName, content, shouldSave, priority, null);

    public void SignAnnouncements(NewsArticle article)
    {
        // The article carries only a name, so the id is looked up by it; an author who is no
        // listed journalist signs with the press id.
        string authorId = PersonaData.ListJournalists.Find(journalist => journalist.Name == article.Author)?.Id.ToString(CultureInfo.InvariantCulture)
            ?? PersonaSample.PressId;
        foreach (PersonaMessage post in Messages.Where(post => post.GamescoreId == article.GameScoreId || post.Content == article.Title))
        {
            post.Sign(authorId, article.Author);
        }

        SaveMessages();
    }

    /// <summary>The coach asks in his own words, so nothing in them is filled in.</summary>
    public PersonaMessage AddPollMessage(SportsTeam coachTeam, string text, string choice1, string choice2)
    {
        // Added unsaved, since the two answers are set only on the next line. The team's id makes
        // the team the author.
        PersonaMessage poll = AddGenericMessage(coachTeam.NameAtStart(), text.EscapeTags().AsName(), false, 0, coachTeam.Id);
        poll.SetPollData(choice1, choice2);
        SaveMessages();
        return poll;
    }

    public void AddArbitraryFanMessage(string message) => AddFanMessage(message, true);

    /// <summary>A nickname that suits the player's character, with the category it comes from.</summary>
    public (PersonaNickname, PersonaNicknameCategory) GetNicknameForPlayer(SportsPlayer player)
    {
        // Category 0 suits everybody: a player of personality 3 draws from categories 0 and 3.
        PersonaNicknameCategory category = Draw(PersonaData.ListNicknameCategories.FindAll(category => category.Id == 0 || category.Id == player.Personality));
        return (Draw(category.ListNicknames), category);
    }

    public string GetTimeoutMessage(SportsPlayer player)
    {
        // The bounds belong to the upper level: 24 is exhausted, 25 and 49 are tired, 50 is
        // rested. Morale likewise turns good at 25.
        int energy = player.Energy switch
        {
            < 25 => PersonaTimeoutMessage.Exhausted,
            < 50 => PersonaTimeoutMessage.Tired,
            _ => PersonaTimeoutMessage.Rested,
        };
        int morale = player.Morale < 25 ? PersonaTimeoutMessage.LowMorale : PersonaTimeoutMessage.GoodMorale;
        return ToldTexts.GetInstance().Draw(
            PersonaData.ListTimeoutMessages.Where(visit => visit.EnergyLevel == energy && visit.MoraleLevel == morale).Select(visit => visit.Message));
    }

    /// <summary>
    /// Fans share one id, so only the name tells them apart.
    /// </summary>
    internal PersonaMessage AddFanMessage(string content, bool shouldSave) =>
        AddGenericMessage(Draw(Fans), content, shouldSave, 0, PersonaSample.FanId);

    /// <summary>
    /// Nothing enters the feed yet; the caller still has to fill in the tokens and post.
    /// </summary>
    private protected PersonaPost Write(IReadOnlyList<string> templates) => new(this, ToldTexts.GetInstance().Draw(templates));

    private protected PersonaPost Write(IEnumerable<PersonaSample> samples) => Write([.. samples.Select(sample => sample.Message)]);

    /// <summary>Somebody who hasn't spoken lately.</summary>
    private protected T Draw<T>(IReadOnlyList<T> entries) where T : class => people.Draw(entries);

    private static PersonaCommentator? FindById(List<PersonaCommentator> authors, string authorId) =>
        authors.Find(author => author.Id.ToString(CultureInfo.InvariantCulture) == authorId);

    /// <summary>The one way in which a post enters the feed; the oldest gives way when it is full.</summary>
    private PersonaMessage Add(string authorId, string author, string content, bool shouldSave, int priority, string? gameScoreId)
    {
        // Resolved before it is stored, so a post reads the same each time it is shown.
        PersonaMessage added = new(authorId, author, ReplaceAllProceduralText(content, '|'), gameScoreId, priority);
        Messages.Add(added);
        // The list grows by one post at a time, so one removal is enough: the 25th post pushes out
        // the first.
        if (Messages.Count > MaxPersonaMessages)
        {
            Messages.RemoveAt(0);
        }

        if (shouldSave)
        {
            SaveMessages();
        }

        return added;
    }
}
