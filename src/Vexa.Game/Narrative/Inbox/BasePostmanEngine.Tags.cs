/*
 * Holds the fixed words that the inbox code shares: tags, which are stored on a message and
 * compared by exact text, and tokens, which stand in templates until a value replaces them.
 * Senders pass the tags when a letter goes out, and cleaning the inbox later selects mail by them.
 * Tokens must match the spelling in the template data, so changing one here means changing the
 * templates as well.
 */
namespace Vexa.Game.Narrative;

/// <summary>What a message is about, by which the inbox offers the way there; and the words that templates leave open.</summary>
public abstract partial class BasePostmanEngine
{
    public const string FreeAgencyTag = "Free agency";
    public const string ContractExtensionTag = "Contract extension";
    /// <summary>
    /// Shared by the draft news, the draft's opening letter and the nudge about universities. The
    /// id sent with it is therefore sometimes a team's, sometimes an article's, and sometimes
    /// absent.
    /// </summary>
    public const string DraftTag = "Draft";
    public const string DraftRankingsTag = "Draft Rankings";
    public const string MvpBattersRaceTag = "MVP Batters Race";
    public const string MvpPitchersRaceTag = "MVP Pitchers Race";
    public const string PowerRankingsTag = "Power Rankings";
    public const string TradesTag = "Trades";
    public const string LegendsContestTag = "Legends Contest";
    public const string PositionPlayersYearTag = "Position players of the year";
    public const string DefensivePlayersYearTag = "Defensive players of the year";
    public const string MinorTeamTag = "Minor Team";

    /// <summary>Letters are stored with their tags, so these two keep their first wording.</summary>
    public const string ArenaTag = "Ballpark";

    public const string ArenaAwardsTag = "Ballpark Awards";

    public const string PlotTag = "The Long Game";
    public const string RivalryTag = "The Rivalry";
    public const string RateAppTag = "Rate the app";
    /// <summary>
    /// Some letters with this tag carry a university's id and others none, so code that reads the
    /// id must allow for null.
    /// </summary>
    public const string UniversityTag = "University";
    public const string TutorialTag = "Welcome";
    public const string MpTag = "Multiplayer mode";
    public const string FavoritePlayerTag = "Superstar";
    public const string FrontOfficeTag = "Front Office";
    /// <summary>
    /// Given to articles sent through SendGenericArticleMessage, with the article's id beside it.
    /// </summary>
    public const string MagazineTag = "QHR Mag";
    public const string RedezazavaTag = "Redezazava";
    public const string ProdigyTag = "The Prodigy";
    public const string ScoutsTag = "Scouts";
    public const string RingsTag = "Rings";
    public const string HighSchoolTag = "High School";
    public const string ChallengeTag = "Challenge";

    public const string CityToken = "CITY";
    public const string CoachToken = "COACH";
    /// <summary>
    /// Also the stem of numbered tokens such as TEAM0 in the MVP race.
    /// </summary>
    public const string TeamToken = "TEAM";
    public const string MinorTeamToken = "MINORTEAM";
    public const string MinorTeamCoachToken = "MINORTEAMCOACH";
    /// <summary>
    /// Numbered by appending an index: the MVP race starts at PLAYER0, the contests at PLAYER1.
    /// </summary>
    public const string PlayerToken = "PLAYER";
    public const string BestOfferCityToken = "BEST_OFFER_CITY";
    public const string RatingToken = "RATING";
    public const string ParkDirectorToken = "DIRECTOR";
    public const string ParkToken = "PARK";
    public const string EventToken = "EVENT";
    public const string AttendanceToken = "ATTENDANCE";
    public const string UniversityToken = "UNIVERSITY";
    public const string ScoutToken = "SCOUT";

    private const string NameToken = "NAME";
    private const string FirstNameToken = "FNAME";
    /// <summary>
    /// Filled with several names at once, as a sentence or as lines. It begins with PLAYER, so a
    /// plain text search for that token finds this one too.
    /// </summary>
    private const string PlayersToken = "PLAYERS";
}
