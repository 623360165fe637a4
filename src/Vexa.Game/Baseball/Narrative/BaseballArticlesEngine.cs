/*
 * Turns finished baseball games into published articles. After a game of the season a
 * BaseballGameRecap supplies title, text and perhaps a quote for the feed, all under the name of
 * one reporter. The all-star report instead fills the placeholders of a drawn template with
 * rosters, captains, coaches and score. GetPosition and ListRoster fit baseball players to what
 * the base class works with.
 */
namespace Vexa.Game.Baseball;

/// <summary>The articles of a baseball league.</summary>
public sealed class BaseballArticlesEngine : BaseArticlesEngine
{
    private static BaseballRecapTexts Texts => GameAssets.Get<BaseballRecapTexts>();

    /// <summary>Writes about a game that has just been played. One of the quotes may go into the feed.</summary>
    public void CreateArticleAboutGamescore(BaseballSeason season, BaseballGameScore gameScore, BaseballTeam home, BaseballTeam visitor)
    {
        // Drawn once and kept, so that article and quote come from the same person.
        PersonaCommentator reporter = Career.Feed.GetRandomReporter();
        BaseballGameRecap recap = new(season, gameScore, home, visitor);
        Publish(reporter, recap.GetArticleTitle(), recap.Write(), false, gameScore.Id);
        if (recap.FeedQuote is { } quote)
        {
            Career.Feed.AddGenericMessage(reporter, quote, true, 0, null);
        }
    }

    /// <summary>Reports on the all-star game; answers the article's id.</summary>
    public string? CreateArticleAboutAllStarGame(
        PersonaCommentator commentator, AllStarSide young, AllStarSide veterans, int youngRuns, int veteranRuns, string city)
    {
        // The first batter of each side is its captain, so neither list of batters may be empty.
        // The higher score is put first, whoever won: 3 to 5 reads 5-3.
        string text = Draw(Texts.ListAllStarMessages)
            .PutName("ROSTER1", ListRoster(young.Batters) + ListRoster(young.Pitchers))
            .PutName("ROSTER2", ListRoster(veterans.Batters) + ListRoster(veterans.Pitchers))
            .PutName("DCAPTAIN", young.Batters[0].Player.Name.EscapeTags())
            .PutName("LCAPTAIN", veterans.Batters[0].Player.Name.EscapeTags())
            .PutName("COACH1", young.Coach.EscapeTags())
            .PutName("COACH2", veterans.Coach.EscapeTags())
            .PutName("WINNER", youngRuns > veteranRuns ? "the young" : "the veterans")
            .PutName("SCORE", $"{Math.Max(youngRuns, veteranRuns)}-{Math.Min(youngRuns, veteranRuns)}")
            .PutName("CITY", city.EscapeTags());
        return Publish(commentator, Draw(Texts.ListAllStarTitles), text, true);
    }

    private protected override (int Order, string Label)? GetPosition(SportsPlayer player)
    {
        // Label and array come from the same strings, or the lookup would not match. A label that
        // is not in the array gets the order -1.
        string label = PlayerUiHelper.GetPlayerPositionLabel(Career.Strings, (BaseballPlayer)player);
        return (Array.IndexOf(Career.Strings.GetStringArray("batter_positions"), label), label);
    }

    /// <summary>
    /// Tuples are not covariant, so each pair must be converted one by one before the inherited
    /// overload accepts the list.
    /// </summary>
    private static string ListRoster<T>(IEnumerable<(BaseballTeam Team, T Player)> players) where T : BaseballPlayer =>
        ListRoster(players.Select(player => ((SportsTeam)player.Team, (SportsPlayer)player.Player)));
}
