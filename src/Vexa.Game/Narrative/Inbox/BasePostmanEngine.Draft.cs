/*
 * Builds and sends the letters and news about the draft, university leagues, high schools and the
 * prodigy. A typical method picks a template list, has Write or one of its wrappers draw a
 * template, fills in the tokens and ends with SendMail or SendNews, whose arguments carry a tag
 * and often an id. WriteAsUniversity sets up letters that a university signs, while the small
 * helpers at the end turn picks, names and ids into text. A few methods bypass templates and pass
 * ready text to SendGenericMessage. The post-draft ranking also creates an article, and this must
 * happen before its letter is announced, because the letter needs the article's id.
 */
using System.Globalization;

namespace Vexa.Game.Narrative;

/// <summary>The draft, and where its prospects come from: universities, high schools and the prodigy.</summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// Serves only as the denominator shown beside a team's draft points, as in "64/80". Points are
    /// not capped to it here.
    /// </summary>
    private const int BestDraftGrade = 80;
    /// <summary>
    /// Number of seasons searched back from the current one, which itself counts as the first.
    /// </summary>
    private const int YearsToGrowUp = 10;

    /// <summary>
    /// The scouting staff decides the template list: a club without scouts gets its own wording.
    /// The club's id travels along with the draft tag.
    /// </summary>
    public void SendDraftBeginningMessage(SportsTeam playerTeam) =>
        WriteFromClub(ScoutingEngine.GetInstance().GetDraftScouts().HasScouts() ? PostmanData.ListDraftBeginningMessages : PostmanData.ListDraftBeginningWithoutScoutsMessages, playerTeam)
            .SendMail(DraftTag, playerTeam.Id);

    /// <summary>
    /// The article id is passed twice, once to Announce for the letter and once to SendNews beside
    /// the tag. The next two methods follow the same pattern.
    /// </summary>
    public void SendDraftProjectionsMessage(string? articleId) => Write(PostmanData.ListDraftProjectionMessages).Announce(articleId).SendNews(DraftTag, articleId);

    public void SendDraftFirstProspectMessage(string? articleId) => Write(PostmanData.ListDraftFirstProspectMessages).Announce(articleId).SendNews(DraftTag, articleId);

    public void SendDraftPreGameMessage(string? articleId) => Write(PostmanData.ListDraftPreGameMessages).Announce(articleId).SendNews(DraftTag, articleId);

    /// <summary>
    /// The caller supplies finished text, so no template is drawn. The true argument makes it news,
    /// which SendGenericMessage stores without asking whether the tag is welcome.
    /// </summary>
    public void SendDraftSummaryMessage(string author, string title, string text, string? articleId) =>
        SendGenericMessage(author, title, text, DraftTag, articleId, null, true, null);

    /// <summary>
    /// Announces that a Hall of Famer's child is in the draft, with wording that depends on how
    /// recently the parent played.
    /// </summary>
    public void SendDraftHofChildMessage(SportsPlayer hofer, SportsPlayer child)
    {
        int season = Career.Coach.SeasonsCount;
        // Looks for a team in the current season and the nine before it: in season 12 that is 12
        // down to 3. One hit is enough. Without a current Career.Season each lookup yields null,
        // so the parent counts as not having played lately.
        bool hasPlayedLately = Enumerable.Range(0, YearsToGrowUp).Any(ago => Career.Season?.GetTeamIdInYear(hofer.Id, season - ago) is not null);
        // The texts about a grown child join the choice only if the parent has no team in that
        // window. The general texts stay available in both cases.
        Write(hasPlayedLately ? PostmanData.ListDraftHofChildMessages : [.. PostmanData.ListDraftHofChildMessages, .. PostmanData.ListDraftHofGrownChildMessages])
            .ExpandSubject()
            .Put(PlayerToken, hofer.Name)
            .Put("CHILD", child.Name)
            .SendNews(DraftTag);
    }

    /// <summary>
    /// Writes an article that ranks the clubs' drafts and highlights one drafted player, then sends
    /// a letter leading to it. Ranked teams and points must share the same order, as they are
    /// matched by position.
    /// </summary>
    public void SendPostDraftRankingMessage(
        IReadOnlyDictionary<string, List<SportsPlayer>> mapTeamIdAndPlayers,
        IReadOnlyList<SportsTeam> listRankedTeams,
        IReadOnlyList<int> listTeamPoints,
        string? playerTeamId)
    {
        (string? teamId, List<SportsPlayer>? players) = mapTeamIdAndPlayers.FirstOrDefault(team => team.Value.Count > 0);
        // Player, team and university must all be found or nothing is sent and no article is
        // created. The team is the first in the dictionary with any draftees; if there is none,
        // its id and list are null. UniversityId is used here as a position in ListMetadatas, and
        // one out of range gives null.
        if (players.Sample() is not { } player
            || listRankedTeams.FirstOrDefault(ranked => ranked.Id == teamId) is not { } team
            || GameAssets.Get<UniversityMetadatas>().ListMetadatas.ElementAtOrDefault(player.UniversityId) is not { } university)
        {
            return;
        }

        // Zip stops at the shorter list, so a team without points is left out. Names are escaped
        // before BoldIf adds markup, which would otherwise be escaped too. A line may read "1.
        // Name (64/80)" once numbered.
        IEnumerable<string> ranking = listRankedTeams.Zip(
            listTeamPoints, (ranked, points) => BoldIf(ranked.Id == playerTeamId, $"{ranked.NameInTable().EscapeTags()} ({points}/{BestDraftGrade})"));
        PostmanLetter letter = Write(PostmanData.ListPostDraftRankingArticles)
            .PutLink(PlayerToken, player)
            .PutBold(UniversityToken, university.Name)
            .PutBoldTeam(TeamToken, team)
            .PutRichText("RANKING", ToLines(Number(ranking)));
        // The article takes its title and text from the filled letter, so every token must be put
        // before this step. The id it returns is then used to announce and tag that same letter.
        string? articleId = Career.Articles.CreateArticleAboutDraftRankings(Career.Feed.GetRandomReporter(), letter.Subject, letter.Finish());
        letter.Announce(articleId).SendMail(DraftRankingsTag, articleId);
    }

    /// <summary>
    /// The author is both the sender and the scout named in the text. REPORTRATING receives the
    /// report's average and RATING the other average, so swapping the two integers would compile
    /// but misinform the reader.
    /// </summary>
    public void SendPostDraftScoutingReport(SportsTeam coachTeam, string author, bool isPositive, int averageRating, int averageReportRating) =>
        Write(isPositive ? PostmanData.ListPostDraftScoutingReportPositiveMessages : PostmanData.ListPostDraftScoutingReportNegativeMessages)
            .From(author)
            .Put("REPORTRATING", averageReportRating)
            .PutCoach(coachTeam)
            .Put(ScoutToken, author)
            .Put(RatingToken, averageRating)
            .SendMail(ScoutsTag);

    /// <summary>
    /// Lists the coach's own draftees, each with the overall place at which he was picked.
    /// </summary>
    public void SendCollegeCoachTeamDraftedPlayersMessage(
        SportsTeam coachTeam, IEnumerable<SportsPlayer> listAllDraftedPlayers, IEnumerable<SportsPlayer> listCoachDraftees)
    {
        // The full draft is copied to a list because IndexOf needs one, and its order must be the
        // order of picks. The first player has index 0 and becomes the 1st pick; one who is absent
        // gives -1 and no pick text.
        List<SportsPlayer> drafted = [.. listAllDraftedPlayers];
        WriteFromClub(PostmanData.ListCollegeCoachDraftedPlayersMessages, coachTeam)
            .List(Number(listCoachDraftees.Select(player => MakePlayerLink(player) + DescribePick(drafted.IndexOf(player)))))
            .SendMail();
    }

    /// <summary>
    /// Each line links the player and names the city of the team paired with him. The city is
    /// escaped because the line is already markup.
    /// </summary>
    public void SendCollegePreDraftMessage(SportsTeam coachTeam, IEnumerable<(SportsTeam Team, SportsPlayer Player)> listAllDraftedPlayers) =>
        WriteFromClub(PostmanData.ListCollegePreDraftMessages, coachTeam)
            .List(Number(listAllDraftedPlayers.Select(pick => $"{MakePlayerLink(pick.Player)} from {pick.Team.City.EscapeTags()}")))
            .SendMail();

    public void SendUniversityBestPlayerMessage(UniversityData university, UniversityMetadata universityMetadata, SportsPlayer bestPlayer)
    {
        // The name is computed once and put into both the subject and the body, which are filled
        // separately.
        string name = GetName(university, universityMetadata);
        Write(PostmanData.ListUniversityBestPlayerMessages)
            .From(university.CoachName)
            .PutInSubject(UniversityToken, name)
            .PutInSubject(CityToken, universityMetadata.City)
            .PutBold(UniversityToken, name)
            .Put(PlayerToken, bestPlayer.Name)
            .SpeakOf(bestPlayer)
            .SendMail(UniversityTag, ToId(university));
    }

    /// <summary>
    /// Reports both leagues' final tables. Each list must be ordered best first and hold at least
    /// two universities, since the code reads the first or last two places by index.
    /// </summary>
    public void SendUniversityRankingMessages(
        UniversityMetadatas listMetadatas, IReadOnlyList<UniversityData> listFirstLeagueUniversities, IReadOnlyList<UniversityData> listSecondLeagueUniversities)
    {
        string[] first = GetNames(listMetadatas, listFirstLeagueUniversities);
        string[] second = GetNames(listMetadatas, listSecondLeagueUniversities);
        // With eight universities in the first league, DEMOTE1 is the eighth and DEMOTE2 the
        // seventh. PROMOTE1 and PROMOTE2 are the top two of the second league.
        Write(PostmanData.ListUniversitiesRankingMessages)
            .Put("WINNERCOACH", listFirstLeagueUniversities[0].CoachName)
            .Put("WINNER", first[0])
            .Put("DEMOTE1", first[^1])
            .Put("DEMOTE2", first[^2])
            .Put("PROMOTE1", second[0])
            .Put("PROMOTE2", second[1])
            .PutRichText("RANKINGS1", ToLines(Number(first.Select(StringExtensions.EscapeTags))))
            .PutRichText("RANKINGS2", ToLines(Number(second.Select(StringExtensions.EscapeTags))))
            .SendMail(UniversityTag);
    }

    /// <summary>
    /// The coach is set as sender after WriteAsUniversity has set the university, so this letter is
    /// signed by a person.
    /// </summary>
    public void SendUniversityBestFriendFiredMessage(SportsTeam coachTeam, UniversityData bestFriendUniversity, UniversityMetadata metadata) =>
        WriteAsUniversity(PostmanData.ListUniversityBestFriendFiredMessages, coachTeam, bestFriendUniversity, metadata)
            .From(bestFriendUniversity.CoachName)
            .Put("SENDER", bestFriendUniversity.CoachName)
            .SendMail(UniversityTag);

    public void SendUniversitiesNudgeMessage() => Write(PostmanData.ListUniversityNudgeMessages).SendMail(DraftTag);

    public void SendMyUniversityReminderMessage(SportsTeam coachTeam, UniversityData universityData, UniversityMetadata metadata) =>
        WriteAsUniversity(PostmanData.ListMyUniversityReminderMessages, coachTeam, universityData, metadata)
            .SendMail(UniversityTag, ToId(universityData));

    public void SendMyUniversityHiringMessage(SportsTeam coachTeam, UniversityData hiringUniversity, UniversityMetadata metadata) =>
        WriteAsUniversity(PostmanData.ListMyUniversityHiringMessages, coachTeam, hiringUniversity, metadata)
            .SendMail(UniversityTag, ToId(hiringUniversity));

    public void SendHighSchoolGraduatingMessage(IEnumerable<SportsPlayer> listDraftPlayers)
    {
        // Names are gathered first because the joining depends on their count: none gives an empty
        // text, one stands alone, and three become "A, B and C".
        string[] names = [.. listDraftPlayers.Select(player => player.Name)];
        Write(PostmanData.ListHighSchoolGraduatingMessages)
            .Put(PlayersToken, names.Length < 2 ? string.Concat(names) : $"{string.Join(", ", names[..^1])} and {names[^1]}")
            .SendNews();
    }

    /// <summary>
    /// Goes out as news with an article id but no tag.
    /// </summary>
    public void SendSchoolReunionMessage(string author, string title, string text, string articleId) =>
        SendGenericMessage(author, title, text, null, articleId, null, true, null);

    /// <summary>
    /// A count of zero is written as "none" so that it reads as part of the sentence. The record
    /// shows wins first, as in "12-8".
    /// </summary>
    public void SendHighSchoolSeasonEndMessage(SportsTeam coachTeam, int wins, int loses, int countPlayersGoingToUni) =>
        Write(PostmanData.ListHighSchoolSeasonEndMessages)
            .PutCoach(coachTeam)
            .PutRichText("COUNT", countPlayersGoingToUni == 0 ? "none" : countPlayersGoingToUni.ToString(CultureInfo.InvariantCulture))
            .PutRichText("RECORD", $"{wins}-{loses}")
            .SendMail(HighSchoolTag);

    public void SendHighSchoolNudgeMessage(SportsTeam coachTeam) =>
        Write(PostmanData.ListHighSchoolStartNudgeMessages).PutCoach(coachTeam).SendMail(HighSchoolTag);

    public void SendProdigyNudgeMessage(SportsTeam coachTeam) =>
        Write(PostmanData.ListProdigyNudgeMessages).PutCoach(coachTeam).SendMail(ProdigyTag);

    /// <summary>
    /// Turns a zero-based index into a pick, so 0 gives the ordinal for 1. A negative index means
    /// the player was not found and adds nothing to the line.
    /// </summary>
    private static string DescribePick(int index) => index < 0 ? "" : $" ({Strings.GetOrdinalFor(index + 1)} pick)";

    /// <summary>
    /// The line must already be escaped, because the result is markup.
    /// </summary>
    private static string BoldIf(bool isBold, string line) => isBold ? line.Bold() : line;

    private static string ToId(UniversityData university) => university.Id.ToString(CultureInfo.InvariantCulture);

    private static string GetName(UniversityData university, UniversityMetadata metadata) =>
        UniversityEngine.GetInstance().GetUniversityName(metadata, university);

    /// <summary>
    /// Keeps the order of the input, on which the ranking's places depend. A university without
    /// metadata appears under its OverrideName.
    /// </summary>
    private static string[] GetNames(UniversityMetadatas metadatas, IEnumerable<UniversityData> universities) =>
        [.. universities.Select(university => metadatas.GetMetadataById(university.Id) is { } metadata ? GetName(university, metadata) : university.OverrideName)];

    /// <summary>
    /// Common start for letters from a university: it signs with the same name that fills the
    /// UNIVERSITY token. Callers add what is particular and send the letter.
    /// </summary>
    private PostmanLetter WriteAsUniversity(List<PostmanMessage> templates, SportsTeam coachTeam, UniversityData university, UniversityMetadata metadata) =>
        Write(templates)
            .From(GetName(university, metadata))
            .PutCoach(coachTeam)
            .Put(UniversityToken, GetName(university, metadata));
}
