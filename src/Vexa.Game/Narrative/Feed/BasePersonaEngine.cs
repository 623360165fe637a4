using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>
/// The feed as it works in every sport. Each kind of post has one operation, in the file of its theme: it takes one of the kind's
/// templates, fills in its names and chooses who posts it.
/// </summary>
public abstract partial class BasePersonaEngine : BaseProceduralTextEngine, IPersonaEngine
{
    public const string PREFS_PERSONA = nameof(PREFS_PERSONA);
    public const int MAX_PERSONA_MESSAGES = 24;

    private static readonly Lazy<PersonaData> ShippedData = new(() => JsonConverter.FromResFile<PersonaData>("Data/persona"));

    private readonly RestingDraw people = new();
    private List<PersonaMessage>? listMessages;
    private List<string>? fans;

    public PersonaFlavorData PersonaFlavorData => GameAssets.Get<PersonaFlavorData>();

    public PersonaData personaData { get; init; } = ShippedData.Value;

    /// <summary>Some have named themselves after what they love in another sport.</summary>
    private List<string> Fans => fans ??= personaData.listFans.FindAll(fan => SportWords.GetInstance().Fits(fan));

    private List<PersonaMessage> Messages => listMessages ??= DataContainer.Instance.DataSaver.Load<List<PersonaMessage>>(PREFS_PERSONA, true) ?? [];

    public List<PersonaMessage> GetListMessages() => [.. Messages];

    public void SaveMessages() => DataContainer.Instance.DataSaver.Save(PREFS_PERSONA, Messages, true);

    public PersonaCommentator GetRandomReporter() => Draw(personaData.listJournalists);

    public PersonaCommentator? GetJournalistById(string authorId) => FindById(personaData.listJournalists, authorId);

    public PersonaCommentator? GetCommentatorById(string authorId) => FindById(personaData.listCommentators, authorId);

    public bool IsWoman(string author) => author.Split(' ').Any(personaData.listWomensNames.Contains) || ProceduralTextMetadata.IsWoman(author) == true;

    public PersonaMessage AddGenericMessage(PersonaCommentator commentator, string content, bool shouldSave, int priority, string? gameScoreId) =>
        Add(commentator.id.ToString(CultureInfo.InvariantCulture), commentator.name, content, shouldSave, priority, gameScoreId);

    public PersonaMessage AddGenericMessage(string fanName, string content, bool shouldSave, int priority, string? fanId) =>
        Add(fanId ?? fanName, fanName, content, shouldSave, priority, null);

    public void SignAnnouncements(NewsArticle article)
    {
        string authorId = personaData.listJournalists.Find(journalist => journalist.name == article.Author)?.id.ToString(CultureInfo.InvariantCulture)
            ?? PersonaSample.PRESS_ID;
        foreach (PersonaMessage post in Messages.Where(post => post.GamescoreId == article.GameScoreId || post.Content == article.Title))
        {
            post.Sign(authorId, article.Author);
        }

        SaveMessages();
    }

    /// <summary>The coach asks in his own words, so nothing in them is filled in.</summary>
    public PersonaMessage AddPollMessage(SportsTeam coachTeam, string text, string choice1, string choice2)
    {
        PersonaMessage poll = AddGenericMessage(coachTeam.NameAtStart(), text.EscapeTags().AsName(), false, 0, coachTeam.id);
        poll.SetPollData(choice1, choice2);
        SaveMessages();
        return poll;
    }

    public void AddArbitraryFanMessage(string message) => AddFanMessage(message, true);

    /// <summary>A nickname that suits the player's character, with the category it comes from.</summary>
    public (PersonaNickname, PersonaNicknameCategory) GetNicknameForPlayer(SportsPlayer player)
    {
        PersonaNicknameCategory category = Draw(personaData.listNicknameCategories.FindAll(category => category.id == 0 || category.id == player.personality));
        return (Draw(category.listNicknames), category);
    }

    public string GetTimeoutMessage(SportsPlayer player)
    {
        int energy = player.energy switch
        {
            < 25 => PersonaTimeoutMessage.Exhausted,
            < 50 => PersonaTimeoutMessage.Tired,
            _ => PersonaTimeoutMessage.Rested,
        };
        int morale = player.morale < 25 ? PersonaTimeoutMessage.LowMorale : PersonaTimeoutMessage.GoodMorale;
        return ToldTexts.GetInstance().Draw(
            personaData.listTimeoutMessages.Where(visit => visit.energyLevel == energy && visit.moraleLevel == morale).Select(visit => visit.message));
    }

    internal PersonaMessage AddFanMessage(string content, bool shouldSave) =>
        AddGenericMessage(Draw(Fans), content, shouldSave, 0, PersonaSample.FAN_ID);

    private protected PersonaPost Write(IReadOnlyList<string> templates) => new(this, ToldTexts.GetInstance().Draw(templates));

    private protected PersonaPost Write(IEnumerable<PersonaSample> samples) => Write([.. samples.Select(sample => sample.message)]);

    /// <summary>Somebody who hasn't spoken lately.</summary>
    private protected T Draw<T>(IReadOnlyList<T> entries) where T : class => people.Draw(entries);

    private static PersonaCommentator? FindById(List<PersonaCommentator> authors, string authorId) =>
        authors.Find(author => author.id.ToString(CultureInfo.InvariantCulture) == authorId);

    /// <summary>The one way in which a post enters the feed; the oldest gives way when it is full.</summary>
    private PersonaMessage Add(string authorId, string author, string content, bool shouldSave, int priority, string? gameScoreId)
    {
        PersonaMessage added = new(authorId, author, ReplaceAllProceduralText(content, '|'), gameScoreId, priority);
        Messages.Add(added);
        if (Messages.Count > MAX_PERSONA_MESSAGES)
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
