/*
 * Writes the all-star article by filling drawn texts with the roster and both coaches, and tells
 * the shared article code how football players are ordered and labelled.
 */
namespace Vexa.Game.Football;

/// <summary>The articles of a football league.</summary>
public sealed class FootballArticlesEngine : BaseArticlesEngine
{
    private static FootballArticleTexts Texts => GameAssets.Get<FootballArticleTexts>();

    /// <summary>Says who has been chosen; answers the article's id.</summary>
    public string? CreateArticleAboutAllStarGame(
        PersonaCommentator commentator, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listAllStarPlayers, string firstCoach, string secondCoach)
    {
        // The coaches' names are escaped before they go in, so that characters of markup in them
        // stay plain text.
        string text = Draw(Texts.ListAllStarMessages)
            .PutName("PLAYERS", ListRoster(listAllStarPlayers))
            .PutName("COACH1", firstCoach.EscapeTags())
            .PutName("COACH2", secondCoach.EscapeTags());
        return Publish(commentator, Draw(Texts.ListAllStarTitles), text, true);
    }

    private protected override (int Order, string Label)? GetPosition(SportsPlayer player)
    {
        // Any other kind of player makes the cast throw.
        FootballPlayer footballPlayer = (FootballPlayer)player;
        return (footballPlayer.PlayerPosition, PlayerUiHelper.GetPlayerPositionLabel(Career.Strings, footballPlayer));
    }
}
