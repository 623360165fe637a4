namespace Vexa.Game.Basketball;

/// <summary>The basketball calendar. Days are 0-based indexes of the season's game days.</summary>
public static class BasketGameConsts
{
    public const int SEASON_LENGTH = 82;
    public const int SEASON_LENGTH_COLLEGE = 32;
    public const int PRESEASON_LENGTH = 8;
    public const int DRAFT_DAY = 60;
    public const int DRAFT_ROUNDS_COUNT = 2;
    public const int ALL_STAR_DAY = GameConsts.ALL_STAR_DAY;
    public const int MVP_ELECTION_DAY = GameConsts.MVP_ELECTION_DAY;
    public const int POSITION_PLAYERS_YEAR_ELECTION_DAY = GameConsts.POSITION_PLAYERS_YEAR_ELECTION_DAY;
    public const int ROTY_ELECTION_DAY = GameConsts.ROTY_ELECTION_DAY;
    public const int COLLEGE_AWARDS_DAY = 28;
    public const int COLLEGE_LEGENDS_CONTEST_DAY = 15;

    /// <summary>A day of the preseason.</summary>
    public const int COVER_DAY = 4;

    public const int DRAFT_OPENING_DAY = 20;
    public const int COLLEGE_PRE_DRAFT_DAY = 24;
    public const int PLAYER_SOON_RETIRING_DAY = 27;
    public const int DRAFT_DAY_PROJECTIONS = 55;
    public const int DRAFT_DAY_PROSPECT_INTERVIEW = 56;
    public const int DRAFT_DAY_PRE_GAME = 57;
    public const int PLAYER_TRAINING_REQUEST = 61;
}
