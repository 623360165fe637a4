namespace Vexa.Game.Online;

/// <summary>
/// What only this computer remembers of the street: how it went with every other coach, what they have said, when the lineup was sent, and
/// where the player stood the day before.
/// </summary>
[SavedRecord]
public sealed class OnlineDiary
{
    public const string PrefsMpDiary = "PREFS_MP_DIARY";

    /// <summary>By gamer tag, in capitals.</summary>
    public Dictionary<string, Acquaintance> Acquaintances = [];

    /// <summary>How often each occasion has been spoken about: the next one to speak goes on in the list.</summary>
    public Dictionary<string, int> Said = [];

    /// <summary>The career whose team others play against, and its season and day when it was sent.</summary>
    public string LineupCareer = "";

    public int LineupSeason;
    public int LineupDay;

    private int placeDay;
    private int place;
    private int placeBefore;

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    private static CoachWords Words => GameAssets.Get<CoachWords>();

    private static int Today => DateOnly.FromDateTime(GameWorld.Current.Clock.GetLocalNow().DateTime).DayNumber;

    public static OnlineDiary Open() => DataSaver.Load<OnlineDiary>(PrefsMpDiary, false) ?? new OnlineDiary();

    public void Save() => DataSaver.Save(PrefsMpDiary, this, false);

    /// <summary>Somebody who was never met is new, and not kept.</summary>
    public Acquaintance Find(string? gamerTag) => Acquaintances.GetValueOrDefault((gamerTag ?? "").ToUpperInvariant()) ?? new Acquaintance();

    /// <summary>How many days ago they met last.</summary>
    public int GetDaysSince(Acquaintance coach) => Math.Max(0, Today - coach.LastDay);

    /// <summary>He says the same until they have played.</summary>
    public string Greet(string? gamerTag) => Say("greeting", Words.ListGreetings, Find(gamerTag).GetGreeting(Today));

    /// <summary>Notes a game, and answers what the other coach says to it.</summary>
    public string Book(string? gamerTag, OnlineMatch match)
    {
        Acquaintance coach = Find(gamerTag);
        Count("greeting", coach.GetGreeting(Today));
        coach.Book(match.HomeScore, match.VisitorScore, Today);
        Acquaintances[(gamerTag ?? "").ToUpperInvariant()] = coach;
        Occasion occasion = coach.GetFarewell();
        string words = Say("farewell", Words.ListFarewells, occasion);
        Count("farewell", occasion);
        Save();
        return words;
    }

    public void BookLineup(string career, int season, int day)
    {
        (LineupCareer, LineupSeason, LineupDay) = (career, season, day);
        Save();
    }

    /// <summary>Notes the player's place in the world, and answers how many places he has climbed since the day before.</summary>
    public int BookPlace(int now)
    {
        if (now < 1)
        {
            return 0;
        }

        if (placeDay != Today)
        {
            (placeDay, placeBefore) = (Today, place > 0 ? place : now);
        }

        if (place != now)
        {
            place = now;
            Save();
        }

        return placeBefore - now;
    }

    private string Say(string what, List<CoachWords.Group> groups, Occasion occasion)
    {
        List<string> texts = groups.Find(group => group.When == occasion)!.ListTexts;
        return texts[Said.GetValueOrDefault(GetKey(what, occasion)) % texts.Count];
    }

    private void Count(string what, Occasion occasion)
    {
        string key = GetKey(what, occasion);
        Said[key] = Said.GetValueOrDefault(key) + 1;
    }

    private static string GetKey(string what, Occasion occasion) => $"{what} {occasion}";
}
