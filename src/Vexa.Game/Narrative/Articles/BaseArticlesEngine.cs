/*
 * Turns the results of a season into stored articles: each public operation draws a title and a
 * text from ArticlesData, swaps the upper-case tokens in them for names, and passes both to
 * Publish. Publish chooses the key, hands the article to CreateArticle for expansion and storage,
 * and answers that key, which GetArticleById accepts later. A null answer means that no article
 * was made. A sport takes part by overriding GetPosition, which orders and labels the players of
 * the year, and CreateArticleForMagazine.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>The articles that every sport has. Each kind has one operation: it takes one of the kind's texts and puts in the names.</summary>
public abstract partial class BaseArticlesEngine : IArticlesEngine
{
    /// <summary>
    /// The drawn texts must contain these words exactly as written here, since they mark where a
    /// name is put in.
    /// </summary>
    public const string CityToken = "CITY";
    public const string CoachToken = "COACH";
    public const string TeamToken = "TEAM";

    private protected const string LineBreak = "\n";
    private protected const string ParagraphSeparator = LineBreak + LineBreak;

    public ArticlesData ArticlesData => GameAssets.Get<ArticlesData>();

    public string? CreateArticleAboutPositionPlayersOfYear(
        PersonaCommentator commentator, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams) =>
        PublishPlayersOfYear(commentator, ArticlesData.ListPositionPlayersYearTitles, ArticlesData.ListPositionPlayersYearMessages, listPlayersAndTeams);

    public string? CreateArticleAboutDefendersOfYear(
        PersonaCommentator commentator, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams) =>
        PublishPlayersOfYear(commentator, ArticlesData.ListDefendersYearTitles, ArticlesData.ListDefendersYearMessages, listPlayersAndTeams);

    /// <summary>
    /// The caller has to sort the teams best first, because a team's rank is taken from its place
    /// in the list.
    /// </summary>
    public string? CreateArticleAboutPowerRankings(PersonaCommentator commentator, IReadOnlyList<SportsTeam> listSortedTeams, string? coachTeamId)
    {
        // The pattern fails for a null list as well as an empty one, so the first team can be used
        // below without a check.
        if (listSortedTeams is not [SportsTeam first, ..])
        {
            return null;
        }

        // CreateArticle expands only the content, so a name put into the title has to be finished
        // here with ShowNames.
        string title = Draw(ArticlesData.ListPowerRankingsTitles).PutName(CityToken, first.CityOrName()).ShowNames();
        string introduction = Draw(ArticlesData.ListPowerRankingsMessages).PutTeam(TeamToken, first);
        // The index starts at 0 and the rank at 1: the third team, ranked fifth before, ends in
        // "(+2)". Trim drops the space left over when a team's city or name is empty.
        IEnumerable<string> ranking = listSortedTeams.Select((team, index) =>
        {
            string line = Number(index, $"{team.City} {team.Name}".Trim().EscapeTags() + DescribeMove(team.PreviousPowerRanking, index + 1));
            return team.Id == coachTeamId ? line.Bold() : line;
        });
        return Publish(commentator, title, introduction + ParagraphSeparator + ToLines(ranking), false);
    }

    public string? CreateArticleAboutStadiumAwards(
        PersonaCommentator commentator,
        Stadium? bestAttendanceStadium,
        Stadium? bestFoodStadium,
        Stadium? bestShoppingStadium,
        Stadium? bestFamilyValueStadium,
        Stadium? bestTouristsValueStadium,
        Stadium? bestJerseySalesStadium,
        Stadium? bestMuseumStadium)
    {
        // This stays empty without a stadium or a chef. With no food stadium the joined winner
        // below is therefore an empty string and not null, which is why the filter tests for both.
        string chef = bestFoodStadium?.Chef is { } cook ? $" (Chef {cook.GetCompleteName()})" : "";
        (string Token, string? Winner)[] awards =
        [
            ("ATTENDANCE", bestAttendanceStadium?.Name),
            ("SHOPPING", bestShoppingStadium?.Name),
            ("FAMILY", bestFamilyValueStadium?.Name),
            ("TOURIST", bestTouristsValueStadium?.Name),
            ("JERSEY", bestJerseySalesStadium?.Name),
            ("MUSEUM", bestMuseumStadium?.Name),
            ("FOOD", bestFoodStadium?.Name + chef),
        ];
        // A line that mentions an award without a winner is left out whole, even if it also names
        // an award that has one. Lines without any token stay.
        IEnumerable<string> lines = Draw(ArticlesData.ListStadiumAwardsMessages).Split(LineBreak)
            .Where(line => !Array.Exists(awards, award => string.IsNullOrEmpty(award.Winner) && line.Contains(award.Token, StringComparison.Ordinal)));
        // Awards without a winner can go through the same loop, because the drawn lines with their
        // tokens are already gone. The chef's name is escaped here together with the stadium's.
        string text = awards.Aggregate(string.Join(LineBreak, lines), (told, award) => told.PutName(award.Token, award.Winner?.EscapeTags()));
        return Publish(commentator, Draw(ArticlesData.ListStadiumAwardsTitles), text, false);
    }

    /// <summary>
    /// Null tells the caller that there is no issue; a sport with a magazine overrides this.
    /// </summary>
    public virtual string? CreateArticleForMagazine(Season season, int issue) => null;

    /// <summary>What the position is called, and its place in a list of all. Nothing in a sport without positions.</summary>
    private protected virtual (int Order, string Label)? GetPosition(SportsPlayer player) => null;

    /// <summary>
    /// Each player's entry closes with its own break, so an empty list gives an empty string.
    /// </summary>
    private protected static string ListRoster(IEnumerable<(SportsTeam Team, SportsPlayer Player)> players) => string.Concat(players.Select(player =>
        $"{Career.Texts.MakePlayerLink(player.Player, true)}{DescribeNickname(player.Player)} from {player.Team.CityOrName().EscapeTags()}<br/>"));

    private protected static string Draw(IEnumerable<PersonaArticleSample> list) => Draw(list.Select(sample => sample.Message));

    private protected static string Draw(IEnumerable<string> list) => ToldTexts.GetInstance().Draw(list);

    /// <summary>Nothing will be changed in these lines any more.</summary>
    private protected static string ToLines(IEnumerable<string> lines) => string.Concat(lines.Select(line => line + LineBreak)).AsName();

    /// <summary>
    /// Takes the index counted from 0: index 0 gives "1. " before the line.
    /// </summary>
    private protected static string Number(int index, string line) => string.Create(CultureInfo.InvariantCulture, $"{index + 1}. {line}");

    /// <summary>
    /// Brings its own leading space, so callers append it directly to the name and get no stray gap
    /// when there is no nickname.
    /// </summary>
    private protected static string DescribeNickname(SportsPlayer player) => player.Nickname.Length == 0 ? "" : $" \"{player.Nickname.EscapeTags()}\"";

    /// <summary>Answers what the article is saved under.</summary>
    private protected string Publish(PersonaCommentator author, string title, string text, bool isAnnounced, string? id = null)
    {
        // Keep stores by GameScoreId, so the key goes in as that argument and not as the article's
        // own Id. A fixed id overwrites what was stored under it; without one, a new key is
        // generated.
        string key = id ?? RandomExtension.GenerateId();
        // CreateArticle trims the "j" again before it looks up the journalist for the feed
        // message.
        CreateArticle("j" + author.Id.ToString(CultureInfo.InvariantCulture), author.Name, title, text, key, isAnnounced);
        return key;
    }

    private string PublishPlayersOfYear(
        PersonaCommentator commentator,
        IReadOnlyList<PersonaArticleSample> titles,
        IReadOnlyList<PersonaArticleSample> messages,
        IEnumerable<(SportsTeam Team, SportsPlayer Player)> winners)
    {
        // OrderBy is stable, so winners with equal positions keep the order they came in. Where
        // GetPosition answers null for all, the whole list keeps it.
        IEnumerable<string> lines = winners
            .OrderBy(winner => GetPosition(winner.Player)?.Order)
            .Select(winner => (GetPosition(winner.Player)?.Label + ":").Bold()
                + $" {Career.Texts.MakePlayerLink(winner.Player, false)}{DescribeNickname(winner.Player)} from {winner.Team.CityOrName().EscapeTags()}");
        // ToLines has already passed the list through AsName, so it goes in by a plain,
        // case-sensitive Replace instead of PutName.
        return Publish(commentator, Draw(titles), Draw(messages).Replace("WINNERS", ToLines(lines), StringComparison.Ordinal), true);
    }

    /// <summary>How far a team has come since the last ranking; nothing when it is its first.</summary>
    private static string DescribeMove(int previousRank, int rank)
    {
        // A rank of 0 or less counts as no earlier ranking, since real ranks start at 1.
        if (previousRank <= 0)
        {
            return "";
        }

        // Smaller ranks are better, so the old rank comes first: from 5 to 3 gives 2, shown as
        // "(+2)", and from 2 to 4 gives "(-2)".
        int climbed = previousRank - rank;
        return climbed == 0 ? " (=)" : string.Create(CultureInfo.InvariantCulture, $" ({climbed:+0;-0})");
    }
}
