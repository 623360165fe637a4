namespace Vexa.Game.Narrative;

/// <summary>What a message is about, by which the inbox offers the way there; and the words that templates leave open.</summary>
public abstract partial class BasePostmanEngine
{
    public const string FREE_AGENCY_TAG = "Free agency";
    public const string CONTRACT_EXTENSION_TAG = "Contract extension";
    public const string DRAFT_TAG = "Draft";
    public const string DRAFT_RANKINGS_TAG = "Draft Rankings";
    public const string MVP_BATTERS_RACE_TAG = "MVP Batters Race";
    public const string MVP_PITCHERS_RACE_TAG = "MVP Pitchers Race";
    public const string POWER_RANKINGS_TAG = "Power Rankings";
    public const string TRADES_TAG = "Trades";
    public const string LEGENDS_CONTEST_TAG = "Legends Contest";
    public const string POSITION_PLAYERS_YEAR_TAG = "Position players of the year";
    public const string DEFENSIVE_PLAYERS_YEAR_TAG = "Defensive players of the year";
    public const string MINOR_TEAM_TAG = "Minor Team";

    /// <summary>Letters are stored with their tags, so these two keep their first wording.</summary>
    public const string ARENA_TAG = "Ballpark";

    public const string ARENA_AWARDS_TAG = "Ballpark Awards";

    public const string PLOT_TAG = "The Long Game";
    public const string RIVALRY_TAG = "The Rivalry";
    public const string RATE_APP_TAG = "Rate the app";
    public const string UNIVERSITY_TAG = "University";
    public const string TUTORIAL_TAG = "Welcome";
    public const string MP_TAG = "Multiplayer mode";
    public const string FAVORITE_PLAYER_TAG = "Superstar";
    public const string FRONT_OFFICE_TAG = "Front Office";
    public const string MAGAZINE_TAG = "QHR Mag";
    public const string REDEZAZAVA_TAG = "Redezazava";
    public const string PRODIGY_TAG = "The Prodigy";
    public const string SCOUTS_TAG = "Scouts";
    public const string RINGS_TAG = "Rings";
    public const string HIGHSCHOOL_TAG = "High School";

    public const string CITY_TOKEN = "CITY";
    public const string COACH_TOKEN = "COACH";
    public const string TEAM_TOKEN = "TEAM";
    public const string MINOR_TEAM_TOKEN = "MINORTEAM";
    public const string MINOR_TEAM_COACH_TOKEN = "MINORTEAMCOACH";
    public const string PLAYER_TOKEN = "PLAYER";
    public const string BEST_OFFER_CITY_TOKEN = "BEST_OFFER_CITY";
    public const string RATING_TOKEN = "RATING";
    public const string PARK_DIRECTOR_TOKEN = "DIRECTOR";
    public const string PARK_TOKEN = "PARK";
    public const string EVENT_TOKEN = "EVENT";
    public const string ATTENDANCE_TOKEN = "ATTENDANCE";
    public const string UNIVERSITY_TOKEN = "UNIVERSITY";
    public const string SCOUT_TOKEN = "SCOUT";

    private const string NameToken = "NAME";
    private const string FirstNameToken = "FNAME";
    private const string PlayersToken = "PLAYERS";
}
