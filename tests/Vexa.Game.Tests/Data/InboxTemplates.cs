/*
 * Builds the rules that the letters of PostmanData must pass: which names are filled into body,
 * sender and subject, and how a club's name may stand in a sentence. Describe runs when the static
 * property File is initialised and calls Letters for one kind after another; Letters stores the
 * kind's getter in Kinds and adds its rules to the file. The rules are lambdas that run only in
 * Check, once the data is read, and by then Kinds is complete. FindUnknownKinds compares Kinds
 * with the data to report letters that no call covers.
 */
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Data;

/// <summary>What each kind of message fills into its templates.</summary>
internal static partial class InboxTemplates
{
    /// <summary>
    /// Senders and subjects are judged by this place. Letters copies it using "with" to add a
    /// kind's head names, so the shared instance stays as it is.
    /// </summary>
    private static readonly TextPlace Plain = new() { IsExpanded = false };
    /// <summary>
    /// Keeps the defaults of TextPlace. A kind passes it as its subject's place when Plain doesn't
    /// fit.
    /// </summary>
    private static readonly TextPlace Expanded = new();

    /// <summary>
    /// Filled by Letters while Describe runs, and read later by the rule on senders and by
    /// FindUnknownKinds. A getter is kept rather than its letters, since no data has been read yet
    /// when the kinds are listed.
    /// </summary>
    private static readonly List<Func<PostmanData, IEnumerable<PostmanMessage>>> Kinds = [];

    /// <summary>How a club is called.</summary>
    internal enum TeamName
    {
        /// <summary>"The Seattle Breakers" begins a sentence.</summary>
        Beginning,

        /// <summary>"the Seattle Breakers" doesn't.</summary>
        Inside,

        /// <summary>"Breakers" needs an article.</summary>
        Bare,
    }

    /// <summary>
    /// Has to stay below Plain, Expanded and Kinds: static initialisers run in the order they are
    /// written, and Describe uses all three. Placed above Kinds, it would call Add on null and the
    /// type would fail to load.
    /// </summary>
    public static DataFile<PostmanData> File { get; } = Describe();

    /// <summary>
    /// Each call appends to the static Kinds, so a second call would list the kinds twice. The rule
    /// methods return the same DataFile they were called on, which is why the calls below can
    /// ignore what they return.
    /// </summary>
    private static DataFile<PostmanData> Describe()
    {
        // The rule on senders goes through Kinds although it is still empty at this point; that
        // works because the lambda runs in Check. It picks senders that contain "owner" in lower
        // case and wants each of them in ListOwners. In the rule before it, an acceptance letter
        // or trade reaction without a PossibleRepliesId is looked up as an empty id, so it fails
        // unless a set of replies has that id.
        DataFile<PostmanData> file = DataFile.Of<PostmanData>()
            .Unique(data => data.ListInboxReplies.Select(replies => replies.Id))
            .Refers(
                data => data.ListAcceptanceMessagesForContractExtension.Concat(data.ListAcceptanceMessagesFromOldHands)
                    .Concat(data.ListAcceptanceMessagesForFreeAgent).Concat(data.ListCollegeAcceptanceMessages)
                    .Concat(data.ListTradePlayerReactions).Select(letter => letter.PossibleRepliesId ?? ""),
                data => data.ListInboxReplies.Select(replies => replies.Id))
            .Refers(data => Kinds.SelectMany(getLetters => getLetters(data)).Select(letter => letter.Sender).Where(sender => sender.Contains("owner", StringComparison.Ordinal)), data => data.ListOwners)
            .Texts(new("PLAYER CITY TEAM"), data => data.ListInboxReplies.SelectMany(replies => replies.ListReplies).Select(reply => reply.Message))
            .Texts(Plain, data => data.ListInboxReplies.SelectMany(replies => replies.ListReplies).Select(reply => reply.Label));

        // Contracts, free agency and trades.
        Letters(file, data => data.ListFreeAgencyOpening, "");
        // The first string names what the body can use, the second what sender and subject can
        // use. COACH is therefore known in the body here but not in the subject.
        Letters(file, data => data.ListFreeAgencyTeam, "CITY COACH", "CITY");
        Letters(file, data => data.ListFreeAgencyFromWatchlistMessages, "CITY COACH", "CITY");
        Letters(file, data => data.ListBiggestFaSignedMessages, "");
        Letters(file, data => data.ListCollegeBiggestSignedMessages, "");
        Letters(file, data => data.ListFaContractReleaseMessages, "COACH");
        // Bare means the text has to bring the article: "the TEAM" passes and becomes "the
        // Breakers", while "your TEAM" is reported.
        Letters(file, data => data.ListAcceptanceMessagesForContractExtension, "CITY COACH TEAM PLAYER", team: TeamName.Bare);
        Letters(file, data => data.ListAcceptanceMessagesFromOldHands, "CITY COACH TEAM PLAYER", team: TeamName.Bare);
        Letters(file, data => data.ListAcceptanceMessagesForFreeAgent, "CITY COACH TEAM PLAYER", team: TeamName.Bare);
        Letters(file, data => data.ListCollegeAcceptanceMessages, "CITY COACH TEAM PLAYER", team: TeamName.Bare);
        Letters(file, data => data.ListRefusalMessagesForContractExtension, "PRICE_BUMP CITY COACH TEAM PLAYER", team: TeamName.Bare);
        // Two values of IsNegotiating times two of IsPreferringAnotherOffer make four groups, and
        // each is a kind of its own that must have at least one letter. Together they cover every
        // refusal, which FindUnknownKinds depends on. The lambdas run after the loop has ended;
        // foreach gives each pass its own isNegotiating, where the counter of a for loop would be
        // shared by them all.
        foreach (bool isNegotiating in new[] { false, true })
        {
            Letters(file, data => GetRefusals(data).Where(letter => !letter.IsPreferringAnotherOffer && letter.IsNegotiating == isNegotiating),
                "PRICE_BUMP CITY COACH TEAM PLAYER", team: TeamName.Bare);
            // Only these letters can name the rival bid, so BEST_OFFER_CITY and PRICE are added
            // here. In the group above, either of them would be a name that nothing fills in.
            Letters(file, data => GetRefusals(data).Where(letter => letter.IsPreferringAnotherOffer && letter.IsNegotiating == isNegotiating),
                "PRICE_BUMP BEST_OFFER_CITY PRICE CITY COACH TEAM PLAYER", team: TeamName.Bare);
        }

        Letters(file, data => data.ListContractExpiringMessages, "TEAM CITY COACH PLAYER", team: TeamName.Bare);
        Letters(file, data => data.ListTradeOfferMessages, "COACH CITY", "CITY");
        Letters(file, data => data.ListSeveralTradeOffersMessages, "COUNT COACH CITY", "CITY");
        Letters(file, data => data.ListTradeDeadlineMessages, "COACH", "CITY");
        // TEAM2 is left out of the check on club names, so only TEAM is held to the rule for
        // Inside.
        Letters(file, data => data.ListTradePlayerReactions, "PLAYER TEAM2 TEAM COACH", team: TeamName.Inside);

        // Players.
        Letters(file, data => data.ListHappyPlayerMessages, "COACH TEAM CITY", "COACH TEAM CITY", team: TeamName.Beginning);
        Letters(file, data => data.ListAngryPlayerMessages, "COACH TEAM CITY", "COACH TEAM CITY", team: TeamName.Beginning);
        Letters(file, data => data.ListPlayerTrainingRequestMessages, "COACH");
        // isGendered reaches the body alone. Sender and subject are still judged by Plain, without
        // gender words.
        Letters(file, data => data.ListPlayerGoalAchievedMessages, "PLAYER TEAM COACH", isGendered: true, team: TeamName.Inside);
        Letters(file, data => data.ListInjuryReportMessages, "COACH DAYS PLAYER", isGendered: true);
        Letters(file, data => data.ListNicknameMessages, "PLAYER NICKNAME TEXT");
        Letters(file, data => data.ListMyPlayerNicknameMessages, "NICKNAME TEXT");
        Letters(file, data => data.ListCoverMessages, "PLAYER COACH", isGendered: true);
        Letters(file, data => data.ListMyPlayerCoverMessages, "");
        Letters(file, data => data.ListSoonRetiringPlayerMessages, "COACH PLAYER");
        Letters(file, data => data.ListRetiringPlayersMessages, "COACH PLAYERS", "CITY");
        Letters(file, data => data.ListHofMessages, "COACH PLAYER CITY");
        Letters(file, data => data.ListHofPlayerRequestMessages, "PLAYER COACH TEAM", team: TeamName.Inside);

        // The season and its titles.
        Letters(file, data => data.ListTutorialMessages, "ASSISTANT TEAM COACH", team: TeamName.Inside);
        Letters(file, data => data.ListCollegeTutorialMessages, "ASSISTANT TEAM COACH", team: TeamName.Inside);
        Letters(file, data => data.ListRateAppMessages, "COACH");
        Letters(file, data => data.ListPreseasonBeginningMessages, "");
        Letters(file, data => data.ListPreseasonEndMessages, "");
        Letters(file, data => data.ListSummerLeagueMessages, "PLAYER0 PLAYER1 PLAYER2 TEAM0 TEAM1 TEAM2 POINTS REBOUNDS ASSISTS", team: TeamName.Inside);
        Letters(file, data => data.ListYearProjectionMessages, "");
        Letters(file, data => data.ListPowerRankingsMessages, "TEAM COACH", team: TeamName.Inside);
        Letters(file, data => data.ListPlayoffsMessages, "");
        Letters(file, data => data.ListCupMvpMessages, "PLAYER TEAM", team: TeamName.Beginning);
        Letters(file, data => data.ListCupParadeMessages, "PLAYER COACH CITY TEAM", "PLAYER", isGendered: true, team: TeamName.Beginning);
        Letters(file, data => data.ListMyPlayerCupParadeMessages, "PLAYER CITY TEAM", "PLAYER", isGendered: true, team: TeamName.Beginning);
        Letters(file, data => data.ListWorldCupEndMessages, "TEAM", team: TeamName.Inside);
        Letters(file, data => data.ListTessarAwardMessages, "COACH TEAM", team: TeamName.Beginning);
        Letters(file, data => data.ListQuendalAwardMessages, "COACH TEAM", team: TeamName.Beginning);

        // Awards and the all-star weekend.
        Letters(file, data => data.ListMvpRaceMessages, "PLAYER0 TEAM0 PLAYER1 TEAM1 PLAYER2 TEAM2");
        Letters(file, data => data.ListMvpAwardMessages, "PLAYER TEAM SHARE_WINNER CANDIDATE0 SHARE0 CANDIDATE1 SHARE1 CANDIDATE2 SHARE2", team: TeamName.Inside);
        Letters(file, data => data.ListCoachOfTheYearMessages, "COACH TEAM", team: TeamName.Beginning);
        Letters(file, data => data.ListPositionPlayersYearMessage, "");
        Letters(file, data => data.ListDefendersYearMessage, "");
        Letters(file, data => data.ListBestPlayersWorldRankingMessages, "PLAYERS");
        Letters(file, data => data.ListAllStarPreviewMessages, "");
        Letters(file, data => data.ListMpMessages, "");
        Letters(file, data => data.ListLegendsContestCityMessages, "CITY");
        Letters(file, data => data.ListLegendsContestMessage, "");
        Letters(file, data => data.ListCollegeLegendsContestMessage, "");
        // WTEAM counts as a club's name too, so it has to begin a sentence or follow a colon, just
        // as TEAM does under Beginning.
        Letters(file, data => data.ListThreePointsChallengeMessages, "DESCRIPTION PLAYER1 PLAYER2 PLAYER3 PLAYER4 PLAYER5 WINNER WTEAM", team: TeamName.Beginning);
        Letters(file, data => data.ListDunkContestMessages, "DESCRIPTION PLAYER1 PLAYER2 PLAYER3 PLAYER4 PLAYER5 WINNER WTEAM", team: TeamName.Beginning);
        // These texts get a rule for their wording but don't go through Letters, so they have no
        // check of sender, subject or club names and no entry in Kinds. FindUnknownKinds has to
        // add the dunk contest's descriptions by hand for that reason; the other list holds plain
        // strings, which it doesn't look at.
        file.Texts(
            new("WINNER COMMENTATOR") { HasGenderWords = true, AreChoicesFirst = true },
            data => data.ListThreePointsChallengeDescriptions,
            data => data.ListDunkContestDescriptions.Select(description => description.Body));
        Letters(file, data => data.ListUltimateDuelMessages, "WINNER LOSER PLAYERS SCORE WTEAM", isGendered: true, team: TeamName.Beginning);

        // The draft and where prospects come from.
        Letters(file, data => data.ListDraftBeginningMessages, "COACH", "CITY");
        Letters(file, data => data.ListDraftBeginningWithoutScoutsMessages, "COACH", "CITY");
        Letters(file, data => data.ListDraftProjectionMessages, "");
        Letters(file, data => data.ListDraftFirstProspectMessages, "");
        Letters(file, data => data.ListDraftPreGameMessages, "");
        // The subject argument replaces the place of the subject only. The sender is still judged
        // by Plain with the head names, which are empty here.
        Letters(file, data => data.ListDraftHofChildMessages, "PLAYER CHILD", subject: Expanded);
        Letters(file, data => data.ListDraftHofGrownChildMessages, "PLAYER CHILD", subject: Expanded);
        Letters(file, data => data.ListPostDraftRankingArticles, "PLAYER UNIVERSITY TEAM RANKING", team: TeamName.Inside);
        Letters(file, data => data.ListPostDraftScoutingReportPositiveMessages, "REPORTRATING COACH SCOUT RATING");
        Letters(file, data => data.ListPostDraftScoutingReportNegativeMessages, "REPORTRATING COACH SCOUT RATING");
        Letters(file, data => data.ListCollegeCoachDraftedPlayersMessages, "CITY COACH", "CITY");
        Letters(file, data => data.ListCollegePreDraftMessages, "CITY COACH", "CITY");
        Letters(file, data => data.ListUniversityBestPlayerMessages, "UNIVERSITY PLAYER", "UNIVERSITY CITY", isGendered: true);
        Letters(file, data => data.ListUniversitiesRankingMessages, "WINNERCOACH WINNER DEMOTE1 DEMOTE2 PROMOTE1 PROMOTE2 RANKINGS1 RANKINGS2");
        Letters(file, data => data.ListUniversityBestFriendFiredMessages, "COACH UNIVERSITY SENDER");
        Letters(file, data => data.ListUniversityNudgeMessages, "");
        Letters(file, data => data.ListMyUniversityReminderMessages, "COACH UNIVERSITY");
        Letters(file, data => data.ListMyUniversityHiringMessages, "COACH UNIVERSITY");
        Letters(file, data => data.ListHighSchoolGraduatingMessages, "PLAYERS");
        Letters(file, data => data.ListHighSchoolSeasonEndMessages, "COACH COUNT RECORD");
        Letters(file, data => data.ListHighSchoolStartNudgeMessages, "COACH");
        Letters(file, data => data.ListProdigyNudgeMessages, "COACH");

        // Coaches, scouts and the minor team.
        Letters(file, data => data.ListChangedCoachTeamInCareerMode, "COACH OLD_TEAM TEAM", team: TeamName.Beginning);
        Letters(file, data => data.ListNewCoachWelcomeCareerMode, "RNAME COACH TEAM", team: TeamName.Beginning);
        // Names allowed in the subject are given through its own place, not through the head
        // names, so the sender can't use them. The subject needs its own AreChoicesFirst as well,
        // because the argument areChoicesFirst is applied to the body only.
        Letters(file, data => data.ListFiredAiCoachMessages, "COACH CITY TEAM", subject: new("COACH CITY TEAM") { AreChoicesFirst = true }, areChoicesFirst: true, team: TeamName.Inside);
        Letters(file, data => data.ListCoachRetiresMessages, "NAME");
        Letters(file, data => data.ListScoutLevelUpMessages, "SCOUT");
        Letters(file, data => data.ListScoutOfYearMessages, "SCOUT TEAM COACH", team: TeamName.Inside);
        Letters(file, data => data.ListScoutRetiringMessages, "SCOUT AGE");
        // MINORTEAM and TEAM are both held to Beginning. MINORTEAMCOACH is a person, and the
        // pattern for club names passes over it.
        Letters(file, data => data.ListMinorTeamReportMessages, "MINORTEAMCOACH MINORTEAM COACH TEAM WINS LOSSES", team: TeamName.Beginning);
        Letters(file, data => data.ListMinorTeamLevelUpMessages, "MINORTEAMCOACH MINORTEAM COACH TEAM", team: TeamName.Beginning);
        Letters(file, data => data.ListMinorCoachRetiresMessages, "NAME TEAM", team: TeamName.Bare);

        // The arena, and the storyline's challenge.
        Letters(file, data => data.ListStadiumBeginningMessage, "COACH PARK DIRECTOR");
        Letters(file, data => data.ListStadiumExtensionsMessages, "PARK DIRECTOR", "PARK");
        Letters(file, data => data.ListStadiumAfterEventMessages, "PARK DIRECTOR EVENT ATTENDANCE");
        Letters(file, data => data.ListStadiumAfterShowMessages, "PARK DIRECTOR EVENT ATTENDANCE");
        Letters(file, data => data.ListStadiumAwardsMessages, "");
        Letters(file, data => data.ListStadiumSpecialGuestMessages, "PARK FNAME NAME", isGendered: true);
        Letters(file, data => data.ListStadiumRenewMenuMessages, "FNAME NAME COACH PARK", subject: Expanded);
        Letters(file, data => data.ListStadiumChefRetiringMessages, "FNAME NAME CRESTAURANT");
        Letters(file, data => data.ListRedezazavaWinMessages, "COACH TEAM", team: TeamName.Inside);
        Letters(file, data => data.ListRedezazavaLossMessages, "COACH TEAM", team: TeamName.Inside);
        return file.None(FindUnknownKinds);
    }

    /// <summary>Nobody would look at the letters of a kind that has no line above.</summary>
    private static IEnumerable<string> FindUnknownKinds(PostmanData data)
    {
        // A property is reported as soon as one of its letters is missing from the known ones, so
        // a filter that lets some refusals slip through shows up as well. Lists of a derived type
        // such as PostmanRefusalMessage are included, because IEnumerable is covariant. An empty
        // list passes here, and a property that is null or holds something else is skipped.
        HashSet<PostmanMessage> known = [.. Kinds.SelectMany(getLetters => getLetters(data)), .. data.ListDunkContestDescriptions];
        return typeof(PostmanData).GetProperties()
            .Where(kind => kind.GetValue(data) is IEnumerable<PostmanMessage> letters && !known.IsSupersetOf(letters))
            .Select(kind => kind.Name);
    }

    /// <summary>
    /// Both lists are judged as one, so a group of refusals counts as filled when either list has a
    /// letter for it.
    /// </summary>
    private static IEnumerable<PostmanRefusalMessage> GetRefusals(PostmanData data) =>
        data.ListRefusalMessagesForFreeAgent.Concat(data.ListCollegeRefusalMessages);

    /// <param name="file">The file's rules.</param>
    /// <param name="getLetters">The templates of one kind.</param>
    /// <param name="names">What the kind fills into the body.</param>
    /// <param name="headNames">What it fills into sender and subject.</param>
    /// <param name="subject">How the subject is shown, when it isn't as it stands.</param>
    /// <param name="isGendered">The kind speaks of somebody.</param>
    /// <param name="areChoicesFirst">The kind makes its choices before it fills in names.</param>
    /// <param name="team">What stands for TEAM and its kin.</param>
    private static void Letters(
        DataFile<PostmanData> file,
        Func<PostmanData, IEnumerable<PostmanMessage>> getLetters,
        string names,
        string headNames = "",
        TextPlace? subject = null,
        bool isGendered = false,
        bool areChoicesFirst = false,
        TeamName? team = null)
    {
        // Without this entry the kind's letters would be reported by FindUnknownKinds, and their
        // senders would escape the rule on owners.
        Kinds.Add(getLetters);
        // Three rules for each kind: the body's text, then sender and subject, then the place of
        // club names. An empty sender or subject is skipped, whereas the list of bodies may not be
        // empty. With team left null, the third rule finds nothing.
        file.Texts(new(names) { HasGenderWords = isGendered, AreChoicesFirst = areChoicesFirst }, data => getLetters(data).Select(letter => letter.Body))
            .None(data => getLetters(data).SelectMany(letter => FindProblems(letter, Plain with { Names = headNames }, subject)))
            .None(data => getLetters(data).SelectMany(letter => FindMisplacedTeams(letter.Body, team)));
    }

    /// <summary>Some kinds bring a sender or a subject of their own.</summary>
    private static IEnumerable<string> FindProblems(PostmanMessage letter, TextPlace head, TextPlace? subject) =>
        new[] { (Text: letter.Sender, Place: head), (Text: letter.Subject, Place: subject ?? head) }
            .Where(line => line.Text.Length > 0)
            .SelectMany(line => TextLint.FindProblems(line.Text, line.Place));

    /// <summary>
    /// Returns one line for each misplaced name, quoting the body with its tags. A digit after TEAM
    /// isn't part of the match, so TEAM0 is reported as TEAM.
    /// </summary>
    internal static IEnumerable<string> FindMisplacedTeams(string body, TeamName? team)
    {
        // A tag becomes a line break, so a name straight after one counts as beginning a sentence:
        // "Hi COACH,<br>TEAM won" turns into two lines, the second starting with TEAM. This holds
        // for any tag, including one in the middle of a sentence.
        string text = Tag().Replace(body, "\n");
        // Each case keeps the matches that break its rule. "COACH, TEAM won" is reported for
        // Beginning, since it would read "The" after a comma. "We won. TEAM lost" is reported for
        // Inside, and so is "the TEAM", which would double the article. After a colon both forms
        // are accepted: Beginning excuses it, and Inside doesn't take it for a sentence's start.
        return (team switch
        {
            TeamName.Beginning => Team().Matches(text).Where(match => !BeginsSentence(text, match) && !FollowsColon(text, match)),
            TeamName.Inside => Team().Matches(text).Where(match => BeginsSentence(text, match) || FollowsArticle(text, match)),
            TeamName.Bare => Team().Matches(text).Where(match => !FollowsArticle(text, match)),
            _ => [],
        }).Select(match => $"{match.Value} reads wrongly in \"{body}\"");
    }

    /// <summary>
    /// Only the text before the match is tested, so the pattern's end anchor stands exactly where
    /// the name begins.
    /// </summary>
    private static bool BeginsSentence(string text, Match match) => SentenceEnd().IsMatch(text[..match.Index]);

    /// <summary>
    /// TrimEnd drops spaces and line breaks first, so "Result: TEAM" counts although a space stands
    /// between them.
    /// </summary>
    private static bool FollowsColon(string text, Match match) => text[..match.Index].TrimEnd().EndsWith(':');

    /// <summary>
    /// Matches "The" as well as "the", but only with a single space between article and name. A tag
    /// in between has become a line break by now and separates them.
    /// </summary>
    private static bool FollowsArticle(string text, Match match) => text[..match.Index].EndsWith("the ", StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Takes everything from "&lt;" to the next "&gt;", across line breaks too. A "&lt;" that is
    /// never closed stays in the text.
    /// </summary>
    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    /// <summary>TEAM2 is a city wherever TEAM is a club.</summary>
    [GeneratedRegex("(?<![A-Z_])(TEAM(?!2)|OLD_TEAM|WTEAM|MINORTEAM(?!COACH))")]
    private static partial Regex Team();

    /// <summary>
    /// A sentence begins where nothing comes before, after ".", "!" or "?" with an optional closing
    /// quote and at least one space, or on a new line with an optional opening quote. "We won. "
    /// matches; "We won, " and "We won." without a space don't.
    /// </summary>
    [GeneratedRegex("""(^|[.!?]"?\s+|\n\s*"?)$""")]
    private static partial Regex SentenceEnd();
}
