/*
 * Sends each kind of inbox letter repeatedly in a new test world and checks that the finished
 * texts hold no leftover template marks. The table of kinds maps a readable name to an action, and
 * the theory runs once per name, handing that action the inbox and a cast of league, players,
 * contracts and staff. The world must exist before the cast, because the cast founds its league
 * and reads shared engines through static access. One of the cast's names is built to break
 * careless placeholder replacement, and the final regular expression looks for what such a break
 * leaves behind.
 */
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Narrative;

/// <summary>Sends every kind of message often enough to see most of its letters.</summary>
public partial class InboxKindsTests
{
    /// <summary>
    /// One send shows one text, so a kind is repeated to bring up its other variants. The same
    /// number is the exact message count expected afterwards.
    /// </summary>
    private const int LettersPerKind = 40;

    /// <summary>
    /// An action must add exactly one message per call, or the count check fails. Keys must differ:
    /// this initializer assigns through the indexer, so a repeated key would silently replace the
    /// earlier case. In the refusals, the fourth and fifth arguments are the competing contract and
    /// its club, null when there is none, and the last flag is true while the player still keeps
    /// the offer open. So "an offer outbid" passes BetterOffer, Rival and true, and "an offer
    /// beaten" the same with false.
    /// </summary>
    private static readonly Dictionary<string, Action<BasketballPostmanEngine, Cast>> Kinds = new()
    {
        ["an extension signed"] = (inbox, cast) => inbox.SendContractOfferAcceptance(cast.Player, cast.Team, cast.Extension),
        ["a free agent signed"] = (inbox, cast) => inbox.SendContractOfferAcceptance(cast.Player, cast.Team, cast.Offer),
        ["an extension refused"] = (inbox, cast) => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Extension, null, null, false),
        ["an offer refused"] = (inbox, cast) => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, null, null, false),
        ["an offer held open"] = (inbox, cast) => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, null, null, true),
        ["an offer beaten"] = (inbox, cast) => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, cast.BetterOffer, cast.Rival, false),
        ["an offer outbid"] = (inbox, cast) => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, cast.BetterOffer, cast.Rival, true),
        ["an offer beaten by nobody known"] = (inbox, cast) => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, cast.BetterOffer, null, false),
        ["a recruit signed"] = (inbox, cast) => cast.InCollege(() => inbox.SendContractOfferAcceptance(cast.Player, cast.Team, cast.Offer)),
        ["a recruit's no"] = (inbox, cast) => cast.InCollege(() => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, null, null, false)),
        ["a recruit who waits"] = (inbox, cast) => cast.InCollege(() => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, null, null, true)),
        ["a recruit lost"] = (inbox, cast) => cast.InCollege(() => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, cast.BetterOffer, cast.Rival, false)),
        ["a recruit between two"] = (inbox, cast) => cast.InCollege(() => inbox.SendContractOfferRefusal(cast.Player, cast.Team, cast.Offer, cast.BetterOffer, cast.Rival, true)),
        ["the biggest scholarships"] = (inbox, cast) => cast.InCollege(() => inbox.SendBiggestFaSignedMessage([(cast.Rival, cast.Player)])),
        ["a contract running out"] = (inbox, cast) => inbox.SendContractExpiringMessage(cast.Team, cast.Player),
        ["free agency"] = (inbox, cast) => inbox.SendFreeAgencyOpeningMessage(cast.Players),
        ["new free agents"] = (inbox, cast) => inbox.SendNewFreeAgentsMessage(cast.Team, cast.Players),
        ["watched free agents"] = (inbox, cast) => inbox.SendFreeAgentsFromWatchlistMessage(cast.Team, cast.Players),
        ["the biggest signings"] = (inbox, cast) => inbox.SendBiggestFaSignedMessage([(cast.Rival, cast.Player)]),
        ["signings free to be traded"] = (inbox, cast) => inbox.SendFaContractReleaseMessage(cast.Team),
        ["the trade deadline"] = (inbox, cast) => inbox.SendTradeDeadlineMessages(cast.Team),
        ["a rumor"] = (inbox, cast) => inbox.AddTradeRumorPlayerReactionMessage(cast.Player, cast.Team, cast.Rival),
        ["a happy player"] = (inbox, cast) => inbox.SendHappyPlayerMessage(cast.Team),
        ["an angry player"] = (inbox, cast) => inbox.SendAngryPlayerMessage(cast.Team),
        ["a wish to train"] = (inbox, cast) => inbox.SendPlayerTrainingRequestMessage(cast.Team, cast.Player),
        ["a goal reached"] = (inbox, cast) => inbox.SendFavoritePlayerLevelUpMessage(cast.Team, cast.Player),
        ["an injury"] = (inbox, cast) => inbox.SendInjuryReport(cast.Team, cast.Player),
        ["a nickname"] = (inbox, cast) => inbox.SendNicknameMessage(cast.Player, (new PersonaNickname { Name = "Moth", Text = "PLAYER flies at lamps." }, new())),
        ["the cover"] = (inbox, cast) => inbox.SendCoverMessage(cast.Player, cast.Team),
        ["a franchise player's nickname"] = (inbox, cast) => cast.AsHimself(() => inbox.SendNicknameMessage(cast.Player, (new PersonaNickname { Name = "Moth", Text = "PLAYER flies at lamps." }, new()))),
        ["a franchise player's cover"] = (inbox, cast) => cast.AsHimself(() => inbox.SendCoverMessage(cast.Player, cast.Team)),
        ["a last season"] = (inbox, cast) => inbox.SendSoonRetiringPlayerMessage(cast.Team, cast.Player),
        ["retirements"] = (inbox, cast) => inbox.SendRetiringPlayersMessage(cast.Team, cast.Players),
        ["the hall of fame"] = (inbox, cast) => inbox.SendHofMessage(cast.Team, cast.Player),
        ["a number to retire"] = (inbox, cast) => inbox.SendHofPlayerRequestMessage(cast.Team, [new RetiredPlayer("1", "Odell Varga")]),
        ["the welcome"] = (inbox, cast) => inbox.SendTutorialMessage(cast.Team, ["Quill"]),
        ["the rating"] = (inbox, cast) => inbox.SendRateTheAppMessage(cast.Team),
        ["the preseason"] = (inbox, _) => inbox.SendPreseasonBeginningMessage(),
        ["the preseason's end"] = (inbox, _) => inbox.SendPreseasonEndMessage(),
        ["the summer league"] = (inbox, cast) => inbox.SendSummerLeagueMessage(cast.Season),
        ["the projections"] = (inbox, cast) => inbox.SendYearProjectionsMessage(cast.Season, cast.Team.Id),
        ["the power rankings"] = (inbox, cast) => inbox.SendPowerRankingsMessage(cast.Season.ListTeams, "article"),
        ["the playoffs"] = (inbox, _) => inbox.SendPlayoffsMessage(),
        ["the finals' best player"] = (inbox, cast) => inbox.AddCupMvpMessage(cast.Team, cast.Player),
        ["the parade"] = (inbox, cast) => inbox.AddCupParadeMessage(cast.Team, "ring"),
        ["a franchise player's parade"] = (inbox, cast) => cast.AsHimself(() => inbox.AddCupParadeMessage(cast.Team, "ring")),
        ["the world cup"] = (inbox, cast) => inbox.AddWorldCupChampionMessage(cast.Team),
        ["a second title"] = (inbox, cast) => inbox.SendTessarAwardMessage(cast.Team),
        ["a third title"] = (inbox, cast) => inbox.SendQuendalAwardMessage(cast.Team),
        ["the coach of the year"] = (inbox, cast) => inbox.SendCoachOfTheYearAwardMessage(cast.Team),
        ["the race for the most valuable player"] = (inbox, cast) => inbox.AddMvpRaceMessage([(cast.Team, cast.Player), (cast.Rival, cast.Players[1]), (cast.Team, cast.Players[2])]),
        ["the most valuable player"] = (inbox, cast) => inbox.AddMvpMessage(cast.Player, cast.Team, cast.Players[1..4]),
        ["the players of the year"] = (inbox, _) => inbox.SendPositionPlayersOfYearMessage("article"),
        ["the defenders of the year"] = (inbox, _) => inbox.SendDefendersOfYearMessage("article"),
        ["the world's best"] = (inbox, cast) => inbox.SendBestPlayersWorldRankingMessage(cast.Season, cast.Team.ListPlayers),
        ["baseball's all-stars"] = (inbox, cast) => inbox.SendAllStarPreview([(cast.Team, new BaseballBatter { Name = "Varga", PreferredPosition = "SS" })], []),
        ["the all-star game's host"] = (inbox, cast) => inbox.SendLegendsContestCityMessage(cast.Team.City),
        ["the all-star game"] = (inbox, _) => inbox.SendLegendsContestMessage("article"),
        ["the students' all-star game"] = (inbox, cast) => cast.InCollege(() => inbox.SendLegendsContestMessage("article")),
        ["the three-point contest"] = (inbox, cast) => inbox.AddThreePointsChallengeMessage(cast.Players[..5], cast.Player, cast.Team),
        ["the dunk contest"] = (inbox, cast) => inbox.AddDunkContestMessage(cast.Players[..5], cast.Player, cast.Team),
        ["the duel"] = (inbox, cast) => inbox.AddUltimateDuelMessage(cast.Players, cast.Player, cast.Team, cast.Players[1]),
        ["the draft's beginning"] = (inbox, cast) => inbox.SendDraftBeginningMessage(cast.Team),
        ["the draft's projections"] = (inbox, _) => inbox.SendDraftProjectionsMessage("article"),
        ["the first prospect"] = (inbox, _) => inbox.SendDraftFirstProspectMessage("article"),
        ["the prospects' game"] = (inbox, _) => inbox.SendDraftPreGameMessage("article"),
        ["the draft's summary"] = (inbox, _) => inbox.SendDraftSummaryMessage("Varga", "All picks", "A long night.", "article"),
        ["a famous child"] = (inbox, cast) => inbox.SendDraftHofChildMessage(cast.Player, cast.Players[1]),
        ["the draft's grades"] = (inbox, cast) => inbox.SendPostDraftRankingMessage(
            new Dictionary<string, List<SportsPlayer>> { [cast.Rival.Id] = [], [cast.Team.Id] = cast.Players }, [cast.Rival, cast.Team], [80, 12], cast.Team.Id),
        ["good scouts"] = (inbox, cast) => inbox.SendPostDraftScoutingReport(cast.Team, "Ada Varga", true, 61, 58),
        ["bad scouts"] = (inbox, cast) => inbox.SendPostDraftScoutingReport(cast.Team, "Ada Varga", false, 41, 58),
        ["drafted students"] = (inbox, cast) => inbox.SendCollegeCoachTeamDraftedPlayersMessage(cast.Team, cast.Players, cast.Players[1..3]),
        ["students to draft"] = (inbox, cast) => inbox.SendCollegePreDraftMessage(cast.Team, [(cast.Team, cast.Player)]),
        ["a university's best"] = (inbox, cast) => inbox.SendUniversityBestPlayerMessage(cast.University, cast.UniversityMetadata, cast.Player),
        ["the universities' year"] = (inbox, cast) => inbox.SendUniversityRankingMessages(GameAssets.Get<UniversityMetadatas>(), cast.Universities[..10], cast.Universities[10..]),
        ["a friend fired"] = (inbox, cast) => inbox.SendUniversityBestFriendFiredMessage(cast.Team, cast.University, cast.UniversityMetadata),
        ["universities to visit"] = (inbox, _) => inbox.SendUniversitiesNudgeMessage(),
        ["the university's budget"] = (inbox, cast) => inbox.SendMyUniversityReminderMessage(cast.Team, cast.University, cast.UniversityMetadata),
        ["a university's offer"] = (inbox, cast) => inbox.SendMyUniversityHiringMessage(cast.Team, cast.University, cast.UniversityMetadata),
        ["high-school graduates"] = (inbox, cast) => inbox.SendHighSchoolGraduatingMessage(cast.Players[..3]),
        ["a reunion with a student"] = (inbox, _) => inbox.SendSchoolReunionMessage("Varga", "Extra credit", "They met again.", "article"),
        ["the high school's year"] = (inbox, cast) => inbox.SendHighSchoolSeasonEndMessage(cast.Team, 7, 3, 0),
        ["a high school without a coach"] = (inbox, cast) => inbox.SendHighSchoolNudgeMessage(cast.Team),
        ["a prodigy"] = (inbox, cast) => inbox.SendProdigyNudgeMessage(cast.Team),
        ["another club"] = (inbox, cast) => inbox.SendCoachChangedTeamCareerModeMessage(cast.Rival, cast.Team),
        ["another club's welcome"] = (inbox, cast) => inbox.SendNewCoachTeamWelcomeCareerModeMessage(cast.Rival, cast.Team),
        ["a coach fired"] = (inbox, cast) => inbox.SendFiredAiCoachMessage(cast.Rival),
        ["an assistant's last day"] = (inbox, cast) => inbox.SendCoachRetireMessage(cast.MinorCoach),
        ["a better scout"] = (inbox, cast) => inbox.SendScoutLevelUpMessage(cast.Scout),
        ["the scout of the year"] = (inbox, cast) => inbox.SendScoutOfYearMessage(cast.Team, cast.Scout),
        ["a scout's last day"] = (inbox, _) => inbox.SendScoutRetiringMessage("Ada Varga", 71),
        ["the minor team's year"] = (inbox, cast) => inbox.SendMinorTeamReportMessage(cast.Team, cast.MinorTeam),
        ["a better minor coach"] = (inbox, cast) => inbox.SendMinorCoachLevelUpMessage(cast.Team, cast.MinorTeam),
        ["a minor coach's last day"] = (inbox, cast) => inbox.SendMinorCoachRetireMessage(cast.MinorTeam, cast.MinorCoach),
        ["the arena"] = (inbox, cast) => inbox.SendStadiumBeginningMessage(cast.Team, cast.Stadium),
        ["a bigger arena"] = (inbox, cast) => inbox.SendStadiumExtensionsMessage(cast.Stadium),
        ["a concert"] = (inbox, cast) => inbox.SendStadiumAfterEventMessage(cast.Stadium, new StadiumEvent { Name = "Concert", EventAttractionName = "Moth Parade" }, 12345),
        ["a giveaway"] = (inbox, cast) => inbox.SendStadiumAfterEventMessage(cast.Stadium, Giveaway, 12345),
        ["the arena awards"] = (inbox, _) => inbox.SendStadiumAwardsMessage("article"),
        ["a famous guest"] = (inbox, cast) => inbox.SendSpecialGuestMessage(cast.Stadium, cast.Scout),
        ["a new menu"] = (inbox, cast) => inbox.SendRenewStadiumMenuMessage(cast.Team, cast.Stadium, cast.Chef),
        ["a chef's last day"] = (inbox, cast) => inbox.SendChefRetiringMessage(cast.Chef),
        ["the challenge won"] = (inbox, cast) => inbox.SendRedezazavaWinMessage(cast.Team),
        ["the challenge lost"] = (inbox, cast) => inbox.SendRedezazavaLossMessage(cast.Team),
        ["an article"] = (inbox, _) => inbox.SendGenericArticleMessage("A long read", "Read it.", "Varga", "article"),
    };

    /// <summary>
    /// Builds a new event on each read, so a send can't pass changes on to the next. The two names
    /// differ in their capital letter, which lets a test tell which of them a text has used.
    /// </summary>
    private static StadiumEvent Giveaway => new()
    {
        Name = "Free popcorn",
        NameInSentence = "the free popcorn",
        EventAttractionName = "Free popcorn",
        Type = StadiumEvent.EventType.TYPE_PROMO,
    };

    /// <summary>
    /// Hands over only the keys, because strings can be listed as separate test cases while
    /// delegates can't be serialized. The test looks the action up again by its key.
    /// </summary>
    public static TheoryData<string> Names => [.. Kinds.Keys];

    /// <summary>
    /// Runs one kind against its own world and cast, then reads all the letters back. The cast is
    /// shared by the 40 sends, so whatever an action changes, such as the game mode, still holds
    /// for the sends after it.
    /// </summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Every_letter_arrives_finished(string kind)
    {
        using TestWorld world = new(seed: 5);
        Cast cast = new();
        BasketballPostmanEngine inbox = (BasketballPostmanEngine)Career.Inbox;

        for (int i = 0; i < LettersPerKind; i++)
        {
            Kinds[kind](inbox, cast);
        }

        // Catches a letter that the engine suppressed as well as one that arrived twice: 39 or 41
        // messages fail. It also requires that setting up the cast sends nothing.
        Assert.Equal(LettersPerKind, inbox.GetListAllMessages().Count);
        Assert.All(inbox.GetListAllMessages(), message =>
        {
            Assert.True(message.Sender.Length > 0 && message.Subject.Length > 0 && message.Body.Length > 0, message.Subject);
            // An untouched Shouted would itself trip the pattern with its capitals and braces, so
            // it is swapped for a plain name first. A damaged one no longer matches and stays: if
            // TEAM inside it were replaced by Quill, the text would hold HERNANDEZ{Quill}, and the
            // capitals and both braces would be reported.
            string text = $"{message.Sender} / {message.Subject} / {message.Body}".Replace(Cast.Shouted, "Varga", StringComparison.Ordinal);
            // Compares a list of descriptions instead of a yes or no, so a failure prints the
            // offending piece together with its whole letter.
            Assert.Empty(Unfinished().Matches(text).Select(match => $"{match.Value} in {text}"));
        });
    }

    /// <summary>
    /// A promotion must not be described like a concert. The match is case-sensitive, so "the free
    /// popcorn" from NameInSentence may appear in a body, while the capitalized event name may not.
    /// Only bodies are checked; a subject may carry the name.
    /// </summary>
    [Fact]
    public void Nobody_sings_along_to_popcorn()
    {
        using TestWorld world = new(seed: 5);
        Cast cast = new();
        for (int i = 0; i < LettersPerKind; i++)
        {
            Career.Inbox.SendStadiumAfterEventMessage(cast.Stadium, Giveaway, 12345);
        }

        Assert.All(Career.Inbox.GetListAllMessages(), letter => Assert.DoesNotMatch("Free popcorn|sang along|flashlight", letter.Body));
    }

    /// <summary>
    /// Finds two capitals in a row, as in an unfilled PLAYER, any brace or square bracket, an
    /// unresolved "(if:", two spaces in a row, as an empty value between two words leaves them, and
    /// private-use characters from U+E000 to U+F8FF. A plain abbreviation such as MVP matches too,
    /// so finished letters have to do without it.
    /// </summary>
    [GeneratedRegex("[A-Z]{2,}|[{}\\[\\]]|\\(if:|  |[\uE000-\uF8FF]")]
    private static partial Regex Unfinished();

    /// <summary>Whom the letters are about. Some of them have names that a careless text would tear apart.</summary>
    private sealed class Cast
    {
        /// <summary>Holds HER, and TEAM, and a brace.</summary>
        public const string Shouted = "HERNANDEZ{TEAM}";

        /// <summary>
        /// Season comes first because Team, Rival and, through Team, Player are taken from it. The
        /// names are set before any letter is sent.
        /// </summary>
        public Cast()
        {
            Season = SmallLeague.Found();
            (Team, Rival) = (Season.ListTeams[0], Season.ListTeams[1]);
            (Team.CoachName, Player.Name, Rival.CoachName) = (Shouted, Shouted, "Quill");
            // The happy and the angry letter are given only the team, so the team itself has to
            // hold players at both ends of morale.
            Players[0].ChangeMorale(90);
            Players[1].ChangeMorale(10);
            Player.Nickname = "Moth";
            // Picks the last player of each team, which leaves the level of Player, the first one,
            // as it was generated.
            Season.ListTeams.ForEach(team => team.ListPlayers[^1].PlayerLevel = SportsPlayer.PlayerLevelRookie);
            // Fills the engine's list that Universities reads. Without it, University would have
            // no first element to return.
            UniversityEngine.GetInstance().GenerateUniversitiesForTeams(["Varga", "Quill"]);
        }

        public BasketballSeason Season { get; }
        public BasketballTeam Team { get; }
        public BasketballTeam Rival { get; }
        /// <summary>
        /// Asked of the team again on each read, so it follows roster changes. The table slices it
        /// up to [..5], which throws if the team has fewer than five players.
        /// </summary>
        public List<SportsPlayer> Players => Team.GetListAllPlayers();
        public BasketballPlayer Player => Team.ListPlayers[0];
        /// <summary>
        /// Differs from Offer only in the third argument, which marks an extension of a current
        /// contract. With years and money equal, that flag alone separates the extension letters
        /// from those of free agents.
        /// </summary>
        public SportsContract Extension { get; } = new(3, 7, true, false);
        public SportsContract Offer { get; } = new(3, 7, false, false);
        /// <summary>
        /// Beats Offer on money alone, 12.5 against 7 over the same three years, and brings a sum
        /// that isn't whole into the texts.
        /// </summary>
        public SportsContract BetterOffer { get; } = new(3, 12.5, false, false);
        public List<UniversityData> Universities => UniversityEngine.GetInstance().GetListUniversities();
        public UniversityData University => Universities[0];
        /// <summary>
        /// Looked up by the id of the first university, so both always describe the same school.
        /// </summary>
        public UniversityMetadata UniversityMetadata => GameAssets.Get<UniversityMetadatas>().GetMetadataById(University.Id)!;
        public MinorCoach MinorCoach { get; } = new() { FirstName = "Ada", Name = "Varga" };
        public MinorTeam MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;
        public Scout Scout { get; } = new() { FirstName = "Ada", Name = "Varga" };
        public Stadium Stadium { get; } = new("1", "Harbor Hall") { DirectorName = "Quill" };
        public StadiumChef Chef { get; } = new() { FirstName = "Ada", Name = "Varga", RestaurantName = "Three Fat Pigeons" };

        /// <summary>
        /// Sets the mode before sending, since the engine chooses by it which letters arrive. It
        /// isn't set back, so the remaining sends of the case are in college too; the next case
        /// founds its own season.
        /// </summary>
        public void InCollege(Action send)
        {
            Season.GetSeasonConfig().SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College;
            send();
        }

        /// <summary>
        /// Needs both steps before the send: the flag turns the mode on, and the import makes
        /// Player the user's own player. In this mode the cover and the nickname of somebody else
        /// don't arrive, so the flag alone wouldn't show these letters.
        /// </summary>
        public void AsHimself(Action send)
        {
            Season.GetSeasonConfig().IsMyFranchisePlayerMode = true;
            MyPlayerEngine.GetInstance().ImportGameSave(new MyFranchisePlayer(Player.Id));
            send();
        }
    }
}
