namespace Vexa.Game.Narrative;

/// <summary>
/// The word lists that every generated text and name draws from. Each says how its words stand in a sentence; none holds a
/// character that a choice can't, so that a token may stand inside one.
/// </summary>
public sealed class ProceduralTextMetadata
{
    /// <summary>"He studied at UNIVERSITY."</summary>
    public ProceduralTextSample ListUniversities { get; init; } = new();

    /// <summary>"She played for the RTEAM."</summary>
    public ProceduralTextSample ListSportsTeamNames { get; init; } = new();

    /// <summary>Names of women and men alike.</summary>
    public ProceduralTextSample ListFirstNames { get; init; } = new();

    public ProceduralTextSample ListFirstNamesMale { get; init; } = new();
    public ProceduralTextSample ListFirstNamesFemale { get; init; } = new();
    public ProceduralTextSample ListLastNames { get; init; } = new();

    /// <summary>Titles, as are the complex ones, the books and the newspapers.</summary>
    public ProceduralTextSample ListSimpleMovies { get; init; } = new();

    public ProceduralTextSample ListComplexMovies { get; init; } = new();

    /// <summary>What a thing looks like: "the EPITHET ball".</summary>
    public ProceduralTextSample ListItemEpithets { get; init; } = new();

    /// <summary>What makes a thing special: "the whistle ISUFFIX".</summary>
    public ProceduralTextSample ListItemSuffixes { get; init; } = new();

    public ProceduralTextSample ListBooks { get; init; } = new();

    /// <summary>"The next song is by BAND."</summary>
    public ProceduralTextSample ListBands { get; init; } = new();

    /// <summary>"We met at RESTAURANT."</summary>
    public ProceduralTextSample ListRestaurants { get; init; } = new();

    public ProceduralTextSample ListCities { get; init; } = new();

    /// <summary>"GREETINGS, coach!"</summary>
    public ProceduralTextSample ListGreetings { get; init; } = new();

    public ProceduralTextSample ListNewspapers { get; init; } = new();

    /// <summary>"He works for COMPANY."</summary>
    public ProceduralTextSample ListCompanies { get; init; } = new();

    /// <summary>"They stay at HOTEL."</summary>
    public ProceduralTextSample ListHotels { get; init; } = new();

    /// <summary>"Once a JOB": none begins with a vowel.</summary>
    public ProceduralTextSample ListJobs { get; init; } = new();

    /// <summary>The engine puts the article before them: "They went to VISITPLACE."</summary>
    public ProceduralTextSample ListPlacesToVisit { get; init; } = new();

    /// <summary>"A jacket by FASHION."</summary>
    public ProceduralTextSample ListFashionBrands { get; init; } = new();

    /// <summary>"They argue about TOPIC1 and TOPIC2."</summary>
    public ProceduralTextSample ListTopics { get; init; } = new();

    public List<ProceduralTextSynonym> ListSynonyms { get; init; } = [];
    public List<string> ListPlotNpcGoals { get; init; } = [];
    public List<string> ListPlotNemesisGoals { get; init; } = [];

    /// <summary>"Her RELATIVE called."</summary>
    public List<string> ListPlotNpcRelationship { get; init; } = [];

    /// <summary>"They met at PLACE."</summary>
    public List<string> ListPlotPlaces { get; init; } = [];

    public List<string> ListPlotGoalTransitions { get; init; } = [];
    public List<string> ListPlotTimePeriods { get; init; } = [];

    /// <summary>"He spends his evenings ACTIVITY."</summary>
    public List<string> ListPlotActivities { get; init; } = [];

    public NpcTextProducer NpcTextProducer { get; init; } = new();

    /// <param name="token">In any case.</param>
    public ProceduralTextSynonym? GetSynonymForToken(string token)
    {
        string word = token.ToLowerInvariant();
        return ListSynonyms.Find(synonym => synonym.Token == word);
    }

    /// <summary>Whether somebody whose first name was drawn here is a woman; nothing for any other name.</summary>
    public bool? IsWoman(string name)
    {
        string firstName = name.Split(' ')[0];
        return ListFirstNamesFemale.ListWords.Contains(firstName) ? true
            : ListFirstNamesMale.ListWords.Contains(firstName) ? false
            : null;
    }
}
