/*
 * Fills a text's tokens with random words and numbers. ReplaceProceduralNames walks the
 * RandomWords table from top to bottom, feeding each result into the next replacement, and then
 * handles places and meals, which need an article. The order is therefore part of the behaviour,
 * and a new token has to be placed with care.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>The random words and numbers that any text may ask for.</summary>
public partial class BaseProceduralTextEngine
{
    public const string ActivityToken = "ACTIVITY";
    /// <summary>
    /// The two topics are drawn separately, so a text can name two subjects, though both draws may
    /// give the same one.
    /// </summary>
    public const string TopicToken = "TOPIC1";
    public const string Topic2Token = "TOPIC2";
    public const string UniversityToken = "UNIVERSITY";
    /// <summary>
    /// Contains MOVIE and so has to be replaced first, or a stray C would be left behind a simple
    /// movie's title.
    /// </summary>
    public const string MovieComplexToken = "MOVIEC";
    public const string MovieToken = "MOVIE";
    public const string BookToken = "BOOK";
    public const string EpithetToken = "EPITHET";
    public const string RandomFirstNameToken = "RFNAME";
    public const string RandomFirstNameFemaleToken = "RFFNAME";
    public const string RandomFirstNameMaleToken = "RFMNAME";
    public const string RandomNameToken = "RNAME";
    public const string SportsTeamToken = "RTEAM";
    public const string ItemSuffixToken = "ISUFFIX";
    public const string BandToken = "BAND";
    public const string RestaurantToken = "RESTAURANT";
    public const string RandomCityToken = "RCITY";
    public const string GreetingsToken = "GREETINGS";
    public const string NewspaperToken = "NEWSPAPER";
    public const string RelativeToken = "RELATIVE";
    public const string CompanyToken = "COMPANY";
    public const string HotelToken = "HOTEL";
    public const string JobToken = "JOB";
    public const string FashionBrandToken = "FASHION";
    public const string RandomNumber50 = "RN50";
    /// <summary>
    /// Contains RN100 and so has to be replaced first. Otherwise RN1000 would turn into a number up
    /// to a hundred with a 0 stuck to its end.
    /// </summary>
    public const string RandomNumber1000 = "RN1000";
    public const string RandomNumber100 = "RN100";
    public const string PlaceToken = "VISITPLACE";
    public const string MealToken = "MEAL";

    /// <summary>In the order in which they are replaced: a longer token stands before one it contains, and a word may hold the tokens after its own.</summary>
    private static readonly (string Token, Func<ProceduralTextMetadata, string?> Draw)[] RandomWords =
    [
        (ActivityToken, words => words.ListPlotActivities.Sample()),
        (TopicToken, words => words.ListTopics.GenerateText()),
        (Topic2Token, words => words.ListTopics.GenerateText()),
        (UniversityToken, words => words.ListUniversities.GenerateText()),
        (MovieComplexToken, words => words.ListComplexMovies.GenerateText().UcFirst()),
        (MovieToken, words => words.ListSimpleMovies.GenerateText().UcFirst()),
        (BookToken, words => words.ListBooks.GenerateText().UcFirst()),
        (EpithetToken, words => words.ListItemEpithets.GenerateText()),
        (RandomFirstNameToken, words => words.ListFirstNames.GenerateText()),
        (RandomFirstNameFemaleToken, words => words.ListFirstNamesFemale.GenerateText()),
        (RandomFirstNameMaleToken, words => words.ListFirstNamesMale.GenerateText()),
        (RandomNameToken, words => words.ListLastNames.GenerateText()),
        (SportsTeamToken, words => words.ListSportsTeamNames.GenerateText()),
        (ItemSuffixToken, words => words.ListItemSuffixes.GenerateText()),
        (BandToken, words => words.ListBands.GenerateText()),
        (RestaurantToken, words => words.ListRestaurants.GenerateText()),
        (RandomCityToken, words => words.ListCities.GenerateText()),
        (GreetingsToken, words => words.ListGreetings.GenerateText()),
        (NewspaperToken, words => words.ListNewspapers.GenerateText()),
        (RelativeToken, words => words.ListPlotNpcRelationship.Sample()),
        (CompanyToken, words => words.ListCompanies.GenerateText()),
        (HotelToken, words => words.ListHotels.GenerateText()),
        (JobToken, words => words.ListJobs.GenerateText()),
        (FashionBrandToken, words => words.ListFashionBrands.GenerateText()),
        (RandomNumber50, _ => DrawNumber(roll => roll / 2)),
        (RandomNumber1000, _ => DrawNumber(roll => roll * 10)),
        (RandomNumber100, _ => DrawNumber(roll => roll)),
    ];

    /// <summary>Every token that any text may hold, in the order of replacement.</summary>
    public static IReadOnlyList<string> AnywhereTokens { get; } = [.. RandomWords.Select(word => word.Token), PlaceToken, MealToken, SportsToken];

    /// <summary>Puts in the random words: one draw for each token, whether it occurs or not, which every occurrence shows.</summary>
    public string ReplaceProceduralNames(string text)
    {
        ProceduralTextMetadata words = ProceduralTextMetadata;
        string result = text;
        foreach ((string token, Func<ProceduralTextMetadata, string?> draw) in RandomWords)
        {
            // The search covers words put in earlier, too: a book title holding RCITY gets the
            // same city as the rest of the text, but a city's name holding BOOK would keep it. A
            // draw of null removes the token. Case matters, so an ordinary "movie" is left alone.
            result = result.Replace(token, draw(words), StringComparison.Ordinal);
        }

        // Places and meals come last, so words from the table may ask for them. A place may also
        // hold MEAL, but a meal holding VISITPLACE would keep it.
        result = ReplaceWithArticle(result, PlaceToken, () => words.ListPlacesToVisit.GenerateText());
        return ReplaceWithArticle(result, MealToken, () => StadiumEngine.GetInstance().StadiumData.StadiumChefData.ListMeals.Sample()?.Name);
    }

    /// <summary>"a " or "an ".</summary>
    public string GetArticleForEpithet(string word) => IndefiniteArticle.For(word) + " ";

    /// <summary>
    /// The 1 is added after scaling. A roll of 37 gives 19 for RN50, 38 for RN100 and 371 for
    /// RN1000, which therefore moves in steps of ten. The invariant culture keeps the number's form
    /// the same on every machine.
    /// </summary>
    private static string DrawNumber(Func<int, int> scale) => (scale(RandomExtension.RollGaussianD100()) + 1).ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Draws only when the token occurs, unlike the table, so the stadium's meals are not asked for
    /// in vain. The article comes with the word, as in "a museum", so the text must not write one
    /// before the token. If the draw gives null or an empty word, the token vanishes without an
    /// article, and the spaces around it stay.
    /// </summary>
    private string ReplaceWithArticle(string text, string token, Func<string?> draw) =>
        text.Contains(token, StringComparison.Ordinal) && draw() is { Length: > 0 } word
            ? text.Replace(token, GetArticleForEpithet(word) + word, StringComparison.Ordinal)
            : text.Replace(token, "", StringComparison.Ordinal);
}
