namespace Vexa.Game.Narrative;

/// <summary>The word lists that every generated text and name draws from.</summary>
public sealed class ProceduralTextMetadata
{
    public ProceduralTextSample ListUniversities { get; init; } = new();
    public ProceduralTextSample ListSportsTeamNames { get; init; } = new();
    public ProceduralTextSample ListFirstNames { get; init; } = new();
    public ProceduralTextSample ListFirstNamesMale { get; init; } = new();
    public ProceduralTextSample ListFirstNamesFemale { get; init; } = new();
    public ProceduralTextSample ListLastNames { get; init; } = new();
    public ProceduralTextSample ListSimpleMovies { get; init; } = new();
    public ProceduralTextSample ListComplexMovies { get; init; } = new();
    public ProceduralTextSample ListItemEpithets { get; init; } = new();
    public ProceduralTextSample ListItemSuffixes { get; init; } = new();
    public ProceduralTextSample ListBooks { get; init; } = new();
    public ProceduralTextSample ListBands { get; init; } = new();
    public ProceduralTextSample ListRestaurants { get; init; } = new();
    public ProceduralTextSample ListCities { get; init; } = new();
    public ProceduralTextSample ListGreetings { get; init; } = new();
    public ProceduralTextSample ListNewspapers { get; init; } = new();
    public ProceduralTextSample ListCompanies { get; init; } = new();
    public ProceduralTextSample ListHotels { get; init; } = new();
    public ProceduralTextSample ListJobs { get; init; } = new();
    public ProceduralTextSample ListPlacesToVisit { get; init; } = new();
    public ProceduralTextSample ListFashionBrands { get; init; } = new();
    public ProceduralTextSample ListTopics { get; init; } = new();
    public List<ProceduralTextSynonym> ListSynonyms { get; init; } = [];
    public List<string> ListPlotNpcGoals { get; init; } = [];
    public List<string> ListPlotNemesisGoals { get; init; } = [];
    public List<string> ListPlotNpcRelationship { get; init; } = [];
    public List<string> ListPlotPlaces { get; init; } = [];
    public List<string> ListPlotGoalTransitions { get; init; } = [];
    public List<string> ListPlotTimePeriods { get; init; } = [];
    public List<string> ListPlotActivities { get; init; } = [];
    public NpcTextProducer NpcTextProducer { get; init; } = new();
}
