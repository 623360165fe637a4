namespace Vexa.Game.Core;

/// <summary>Calendar days and career constants shared by every sport. Days are 0-based indexes of the season's calendar.</summary>
public static class GameConsts
{
    public const int ENERGY_REST_BONUS = 20;
    public const int MORAL_WIN_BONUS = 10;
    public const int MORAL_LOSS_MALUS = -7;
    public const int MORALE_NOT_PLAYING_MALUS = -1;
    public const int ALL_STAR_DAY = 40;
    public const int ALL_STAR_PREVIEW_DAY = 30;
    public const int MVP_ELECTION_DAY = 79;
    public const int POSITION_PLAYERS_YEAR_ELECTION_DAY = 78;
    public const int DEFENSIVE_PLAYERS_YEAR_ELECTION_DAY = 76;
    public const int ROTY_ELECTION_DAY = 80;
    public const int CROWNS_ELECTION_DAY = 81;
    public const int TRADE_PERIOD_END_DAY = 45;
    public const int OFFSEASON_MIN_DAYS = 32;
    public const int OFFSEASON_FREE_AGENCY_DAY = 3;
    public const int GAME_START_PAYROLL_BONUS = 5;
    public const int PLAYER_RETIREMENT_MIN_AGE = 33;
    public const int AGE_TO_RETIRE_FOR_GOOD = 42;
    public const int AGE_TO_RETIRE_FOR_GOOD_AI = 38;
    public const int AGE_TO_RETIRE_FOR_GOOD_LEGENDARY = 45;
    public const int HOF_RATING_THRESHOLD = 92;
    public const int HOF_VORP_THRESHOLD = 500;
    public const int OFFSEASON_DAY_BEFORE_MAX_BUDGET = 20;
    public const int LEGENDS_CONTEST_CITY_DAY = 22;
    public const int TRAINING_MAX_LEVEL = 5;
    public const int ZUZOVA_DAY = 13;
    public const int MAX_FANS_POPULARITY = 10000;
}
