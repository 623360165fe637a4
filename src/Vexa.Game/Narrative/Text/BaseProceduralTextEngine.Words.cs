using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>The random words and numbers that any text may ask for.</summary>
public partial class BaseProceduralTextEngine
{
    public const string ACTIVITY_TOKEN = "ACTIVITY";
    public const string TOPIC_TOKEN = "TOPIC1";
    public const string TOPIC2_TOKEN = "TOPIC2";
    public const string UNIVERSITY_TOKEN = "UNIVERSITY";
    public const string MOVIE_COMPLEX_TOKEN = "MOVIEC";
    public const string MOVIE_TOKEN = "MOVIE";
    public const string BOOK_TOKEN = "BOOK";
    public const string EPITHET_TOKEN = "EPITHET";
    public const string RANDOM_FIRST_NAME_TOKEN = "RFNAME";
    public const string RANDOM_FIRST_NAME_FEMALE_TOKEN = "RFFNAME";
    public const string RANDOM_FIRST_NAME_MALE_TOKEN = "RFMNAME";
    public const string RANDOM_NAME_TOKEN = "RNAME";
    public const string SPORTS_TEAM_TOKEN = "RTEAM";
    public const string ITEM_SUFFIX_TOKEN = "ISUFFIX";
    public const string BAND_TOKEN = "BAND";
    public const string RESTAURANT_TOKEN = "RESTAURANT";
    public const string RANDOM_CITY_TOKEN = "RCITY";
    public const string GREETINGS_TOKEN = "GREETINGS";
    public const string NEWSPAPER_TOKEN = "NEWSPAPER";
    public const string RELATIVE_TOKEN = "RELATIVE";
    public const string COMPANY_TOKEN = "COMPANY";
    public const string HOTEL_TOKEN = "HOTEL";
    public const string JOB_TOKEN = "JOB";
    public const string FASHION_BRAND_TOKEN = "FASHION";
    public const string RANDOM_NUMBER_50 = "RN50";
    public const string RANDOM_NUMBER_1000 = "RN1000";
    public const string RANDOM_NUMBER_100 = "RN100";
    public const string PLACE_TOKEN = "VISITPLACE";
    public const string MEAL_TOKEN = "MEAL";

    /// <summary>In the order in which they are replaced: a longer token stands before one it contains, and a word may hold the tokens after its own.</summary>
    private static readonly (string Token, Func<ProceduralTextMetadata, string?> Draw)[] RandomWords =
    [
        (ACTIVITY_TOKEN, words => words.ListPlotActivities.Sample()),
        (TOPIC_TOKEN, words => words.ListTopics.GenerateText()),
        (TOPIC2_TOKEN, words => words.ListTopics.GenerateText()),
        (UNIVERSITY_TOKEN, words => words.ListUniversities.GenerateText()),
        (MOVIE_COMPLEX_TOKEN, words => words.ListComplexMovies.GenerateText().UcFirst()),
        (MOVIE_TOKEN, words => words.ListSimpleMovies.GenerateText().UcFirst()),
        (BOOK_TOKEN, words => words.ListBooks.GenerateText().UcFirst()),
        (EPITHET_TOKEN, words => words.ListItemEpithets.GenerateText()),
        (RANDOM_FIRST_NAME_TOKEN, words => words.ListFirstNames.GenerateText()),
        (RANDOM_FIRST_NAME_FEMALE_TOKEN, words => words.ListFirstNamesFemale.GenerateText()),
        (RANDOM_FIRST_NAME_MALE_TOKEN, words => words.ListFirstNamesMale.GenerateText()),
        (RANDOM_NAME_TOKEN, words => words.ListLastNames.GenerateText()),
        (SPORTS_TEAM_TOKEN, words => words.ListSportsTeamNames.GenerateText()),
        (ITEM_SUFFIX_TOKEN, words => words.ListItemSuffixes.GenerateText()),
        (BAND_TOKEN, words => words.ListBands.GenerateText()),
        (RESTAURANT_TOKEN, words => words.ListRestaurants.GenerateText()),
        (RANDOM_CITY_TOKEN, words => words.ListCities.GenerateText()),
        (GREETINGS_TOKEN, words => words.ListGreetings.GenerateText()),
        (NEWSPAPER_TOKEN, words => words.ListNewspapers.GenerateText()),
        (RELATIVE_TOKEN, words => words.ListPlotNpcRelationship.Sample()),
        (COMPANY_TOKEN, words => words.ListCompanies.GenerateText()),
        (HOTEL_TOKEN, words => words.ListHotels.GenerateText()),
        (JOB_TOKEN, words => words.ListJobs.GenerateText()),
        (FASHION_BRAND_TOKEN, words => words.ListFashionBrands.GenerateText()),
        (RANDOM_NUMBER_50, _ => DrawNumber(roll => roll / 2)),
        (RANDOM_NUMBER_1000, _ => DrawNumber(roll => roll * 10)),
        (RANDOM_NUMBER_100, _ => DrawNumber(roll => roll)),
    ];

    /// <summary>Every token that any text may hold, in the order of replacement.</summary>
    public static IReadOnlyList<string> AnywhereTokens { get; } = [.. RandomWords.Select(word => word.Token), PLACE_TOKEN, MEAL_TOKEN, SPORTS_TOKEN];

    /// <summary>Puts in the random words: one draw for each token, whether it occurs or not, which every occurrence shows.</summary>
    public string ReplaceProceduralNames(string text)
    {
        ProceduralTextMetadata words = ProceduralTextMetadata;
        string result = text;
        foreach ((string token, Func<ProceduralTextMetadata, string?> draw) in RandomWords)
        {
            result = result.Replace(token, draw(words), StringComparison.Ordinal);
        }

        result = ReplaceWithArticle(result, PLACE_TOKEN, () => words.ListPlacesToVisit.GenerateText());
        return ReplaceWithArticle(result, MEAL_TOKEN, () => StadiumEngine.GetInstance().StadiumData.StadiumChefData.ListMeals.Sample()?.Name);
    }

    /// <summary>"a " or "an ".</summary>
    public string GetArticleForEpithet(string word) => IndefiniteArticle.For(word) + " ";

    private static string DrawNumber(Func<int, int> scale) => (scale(RandomExtension.RollGaussianD100()) + 1).ToString(CultureInfo.InvariantCulture);

    private string ReplaceWithArticle(string text, string token, Func<string?> draw) =>
        text.Contains(token, StringComparison.Ordinal) && draw() is { Length: > 0 } word
            ? text.Replace(token, GetArticleForEpithet(word) + word, StringComparison.Ordinal)
            : text.Replace(token, "", StringComparison.Ordinal);
}
