/*
 * Writes the all-star report and the two players-of-the-year articles for basketball. Each draws
 * its texts from dodurData, puts in player links, nicknames and teams, and answers what Publish
 * returns. The two yearly articles differ only in their texts and share PublishPlayersOfYear,
 * which sorts the winners by position. The all-star report is instead built from the score and the
 * two rosters.
 */
namespace Vexa.Game.Narrative;

/// <summary>The articles about the best players: the all-star game, and who was the best of the year where.</summary>
public partial class BasketballDodurEngine
{
    /// <summary>Each year's report replaces the one before.</summary>
    public const string ALL_STAR_GAME_ID = "ALL_STAR";

    /// <summary>Reports on the all-star game; answers the article's id.</summary>
    public string? CreateArticleAboutAllStarGame(
        BasketballGame game,
        PersonaCommentator commentator,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listWestAllStarPlayers,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listEastAllStarPlayers,
        string firstCoach,
        string secondCoach)
    {
        // Chooses between the college and the other texts, for the message and the title alike;
        // the sides are called West and East in both cases. The west wins only if the home score
        // is higher, so 98 to 98 names the east.
        bool isCollege = Career.Mode.IsCollege;
        (string side, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> winners) =
            game.VisitorTeamScore < game.HomeTeamScore ? ("West", listWestAllStarPlayers) : ("East", listEastAllStarPlayers);
        // Sorting the two scores lets the text read "120-110" even when the visitors won.
        int best = Math.Max(game.HomeTeamScore, game.VisitorTeamScore);
        int least = Math.Min(game.HomeTeamScore, game.VisitorTeamScore);
        // Both rosters need players: captains are drawn from them, and winners[0] throws on an
        // empty list. The caller decides who is named as WINNER by putting that player first.
        string text = Draw(isCollege ? dodurData.ListCollegeAllStarMessages : dodurData.listAllStarMessages)
            .PutName("WEST", ListRoster(listWestAllStarPlayers))
            .PutName("EAST", ListRoster(listEastAllStarPlayers))
            .PutName("WCAPTAIN", listWestAllStarPlayers.Sample().Player.name.EscapeTags())
            .PutName("ECAPTAIN", listEastAllStarPlayers.Sample().Player.name.EscapeTags())
            .PutName("COACH1", firstCoach.EscapeTags())
            .PutName("COACH2", secondCoach.EscapeTags())
            .PutName("SCORE", $"{best}-{least}")
            .PutName("SIDE", side)
            .PutName("WINNER", winners[0].Player.name.EscapeTags());
        string title = Draw(isCollege ? dodurData.ListCollegeAllStarTitles : dodurData.listAllStarTitles);
        // The constant id, unlike a generated one, lets other code ask for the report without
        // having kept the answer.
        return Publish(commentator, title, text, false, ALL_STAR_GAME_ID);
    }

    /// <summary>
    /// The winners may come in any order, since PublishPlayersOfYear sorts them.
    /// </summary>
    public override string? CreateArticleAboutPositionPlayersOfYear(
        PersonaCommentator commentator, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams) =>
        PublishPlayersOfYear(commentator, dodurData.listPositionPlayersYearTitles, dodurData.listPositionPlayersYearMessages, listPlayersAndTeams);

    public override string? CreateArticleAboutDefendersOfYear(
        PersonaCommentator commentator, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams) =>
        PublishPlayersOfYear(commentator, dodurData.ListDefendersYearTitles, dodurData.ListDefendersYearMessages, listPlayersAndTeams);

    /// <summary>
    /// The break is part of each entry, so the last player has one too and no separator is needed.
    /// </summary>
    private static string ListRoster(IEnumerable<(SportsTeam Team, SportsPlayer Player)> players) => string.Concat(players.Select(player =>
        $"{Career.Texts.MakePlayerLink(player.Player, true)}{DescribeNickname(player.Player)} from {player.Team.CityOrName().EscapeTags()}<br/>"));

    /// <summary>
    /// Only basketball players may be passed; the cast throws for any other kind.
    /// </summary>
    private static int GetPosition(SportsPlayer player) => ((BasketballPlayer)player).Position;

    private string PublishPlayersOfYear(
        PersonaCommentator commentator,
        IReadOnlyList<PersonaDodurSample> titles,
        IReadOnlyList<PersonaDodurSample> messages,
        IEnumerable<(SportsTeam Team, SportsPlayer Player)> winners)
    {
        // The array is read once for all winners. Its order has to match the position numbers,
        // which index it from 0: a player at position 0 gets the first label, and a number outside
        // the array throws.
        string[] positions = Career.Strings.GetStringArray("player_positions");
        // Winners who share a position stay in the order in which they were given. The query runs
        // only when ToLines reads it.
        IEnumerable<string> lines = winners
            .OrderBy(winner => GetPosition(winner.Player))
            .Select(winner => (positions[GetPosition(winner.Player)] + ":").Bold()
                + $" {Career.Texts.MakePlayerLink(winner.Player, false)}{DescribeNickname(winner.Player)} from {winner.Team.CityOrName().EscapeTags()}");
        // The drawn message must contain BATTERS in capitals, because the ordinal Replace puts the
        // list only there; without the word the article would appear without its winners.
        return Publish(commentator, Draw(titles), Draw(messages).Replace("BATTERS", ToLines(lines), StringComparison.Ordinal), true);
    }
}
