/*
 * Reports the all-star game and tells the base class how basketball positions are ordered and
 * named. The report takes its winning side from the score, fills the rosters and names into a
 * drawn text, and goes through Publish under a fixed id. GetPosition is not used by that report:
 * PublishPlayersOfYear in the base class calls it for each winner.
 */
namespace Vexa.Game.Narrative;

/// <summary>The articles about the best players: the all-star game, and who was the best of the year where.</summary>
public partial class BasketballArticlesEngine
{
    /// <summary>Each year's report replaces the one before.</summary>
    public const string AllStarGameId = "ALL_STAR";

    /// <summary>Reports on the all-star game; answers the article's id.</summary>
    public string? CreateArticleAboutAllStarGame(
        BasketballGame game,
        PersonaCommentator commentator,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listWestAllStarPlayers,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listEastAllStarPlayers,
        string firstCoach,
        string secondCoach)
    {
        // The home team stands for the west: 120 at home against 110 makes the west the winner. An
        // equal score falls to the east.
        bool isCollege = Career.Mode.IsCollege;
        (string west, string east) = isCollege ? ("upper division", "lower division") : ("West", "East");
        (string side, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> winners) =
            game.VisitorTeamScore < game.HomeTeamScore ? (west, listWestAllStarPlayers) : (east, listEastAllStarPlayers);
        // The score is written with the higher number first, whichever side won.
        int best = Math.Max(game.HomeTeamScore, game.VisitorTeamScore);
        int least = Math.Min(game.HomeTeamScore, game.VisitorTeamScore);
        // The captains are drawn from the lists, but WINNER is the first player of the winning
        // list, so that list must not be empty and its order matters.
        string text = Draw(isCollege ? ArticlesData.ListCollegeAllStarMessages : ArticlesData.ListAllStarMessages)
            .PutName("WEST", ListRoster(listWestAllStarPlayers))
            .PutName("EAST", ListRoster(listEastAllStarPlayers))
            .PutName("WCAPTAIN", listWestAllStarPlayers.Sample().Player.Name.EscapeTags())
            .PutName("ECAPTAIN", listEastAllStarPlayers.Sample().Player.Name.EscapeTags())
            .PutName("COACH1", firstCoach.EscapeTags())
            .PutName("COACH2", secondCoach.EscapeTags())
            .PutName("SCORE", $"{best}-{least}")
            .PutName("SIDE", side)
            .PutName("WINNER", winners[0].Player.Name.EscapeTags());
        string title = Draw(isCollege ? ArticlesData.ListCollegeAllStarTitles : ArticlesData.ListAllStarTitles);
        // With false, CreateArticle adds no message to the feed.
        return Publish(commentator, title, text, false, AllStarGameId);
    }

    private protected override (int Order, string Label)? GetPosition(SportsPlayer player)
    {
        // The cast throws for a player of another sport, so the lists may hold only basketball
        // players. The number serves both as sort key and to find the label.
        int position = ((BasketballPlayer)player).Position;
        return (position, PlayerUiHelper.GetPlayerPositionLabel(Career.Strings, position));
    }
}
