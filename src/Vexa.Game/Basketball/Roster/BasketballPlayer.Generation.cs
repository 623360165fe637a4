namespace Vexa.Game.Basketball;

/// <summary>How a new player with a past is drawn.</summary>
public partial class BasketballPlayer
{
    public const float GENERATE_MIN_AMPLITUDE = 0.85f;
    public const float GENERATE_MAX_AMPLITUDE = 1.1f;
    public const float LEAGUE_TWO_POINTS = 0.47f;
    public const float LEAGUE_THREE_POINTS = 0.355f;
    public const float LEAGUE_ASSISTS_PER_GAME = 12f / 7f;
    public const float LEAGUE_REBOUNDS_PER_GAME = 3.125f;
    public const float LEAGUE_STEALS_PER_GAME = 0.78f;
    public const float LEAGUE_BLOCKS_PER_GAME = 0.3f;
    public const float LEAGUE_TURNOVERS_PER_GAME = 1.1f;
    public const float LEAGUE_FOULS_PER_GAME = 3f;
    public const float LEAGUE_FREE_THROW_PERCENTAGE = 0.755f;

    private const double AllStarCoefficient = 1.14;

    /// <summary>
    /// The usual rookie begins below an ordinary player. Good ones stay for a dozen years: with more than ten in a class, the league would have more
    /// of them every year. See "years" of Vexa.Sim.
    /// </summary>
    private const double UsualRookieCoefficient = 0.92;

    private const double GoodRookieCoefficient = 1.0;
    private const double LeastGivenCoefficient = 0.1;

    /// <summary>He gets nearly as many as a shooting guard; the others get more from position to position.</summary>
    private const double ReboundsOfAPointGuard = 0.9;

    private const float LeastAssistsPerGame = 0.1f;
    private const double BestFreeThrowsPercentage = 0.95;
    private const int GamesPerLevel = 60;
    private const int ShotsPerGame = 13;
    private const int MaxDefenseRating = 99;

    /// <summary>How far a generated figure strays from the league's.</summary>
    public static double GetGenVariation() => RandomExtension.NextDouble(GENERATE_MIN_AMPLITUDE, GENERATE_MAX_AMPLITUDE);

    /// <summary>A new player of that level with the games of some past seasons. A coefficient below 0.1 stands for the level's own.</summary>
    public static BasketballPlayer GeneratePlayer(string name, int position, int level, double initialCoeff)
    {
        BasketballPlayer player = new() { Name = name, PlayerLevel = level, Position = position };
        double coeff = initialCoeff < LeastGivenCoefficient ? player.GetCoeffByLevel() : initialCoeff;
        player.InitialGames = Math.Truncate((level + 1) * GamesPerLevel * coeff * GetGenVariation());
        double shotsVariation = GetGenVariation();
        player.DrawBaseRates(coeff);
        player.DrawPast(coeff * shotsVariation);
        player.InitDefenseRating();
        player.BasePointsPerGame = player.GetCareerPtsPerGame();
        player.GeneratePlayerHeight();
        return player;
    }

    public override double GetCoeffByLevel() => PlayerLevel switch
    {
        PLAYER_LEVEL_ROOKIE => DrawRookieCoefficient(),
        PLAYER_LEVEL_ELITE => ELITE_LEVEL_COEFF,
        PLAYER_LEVEL_ALL_STAR => AllStarCoefficient,
        _ => 1.0,
    };

    /// <summary>Ball thieves and shot blockers defend better. Each call adds to what the rating already holds.</summary>
    public void InitDefenseRating()
    {
        int bonus = DefenseBonus(BaseStealsPerGame) + DefenseBonus(BaseBlocksPerGame);
        DefenseRating = Math.Min(MaxDefenseRating, DefenseRating + bonus);
    }

    public void GeneratePlayerHeight()
    {
        if (Height != 0)
        {
            return;
        }

        Height = (float)(RandomExtension.NextDouble(0, 0.1) + (0.1 * Position + 1.8) - RandomExtension.NextDouble(0, 0.05));
        if (IsCenter())
        {
            Height -= (float)RandomExtension.NextDouble(0, 0.05);
        }
    }

    /// <summary>Forgets the games of the generated past; the player begins as one who never played.</summary>
    public void ResetAllCareerStatsForMyPlayer()
    {
        InitialGames = 0;
        CareerFieldGoalsAttempts = 0;
        CareerFieldGoalsMade = 0;
        Career3FieldGoalsAttempts = 0;
        Career3FieldGoalsMade = 0;
        CareerOffensiveRebounds = 0;
        CareerDefensiveRebounds = 0;
        CareerSteals = 0;
        CareerTurnovers = 0;
        CareerFreeThrowsAttempts = 0;
        CareerFreeThrowsMade = 0;
        CareerAssists = 0;
        CareerBlocks = 0;
    }

    private static double DrawRookieCoefficient() => RandomExtension.NextInt(0, 100) switch
    {
        < 20 => ROOKIE_LEVEL_COEFF,
        < 40 => RandomExtension.NextDouble((double)ROOKIE_LEVEL_COEFF, GoodRookieCoefficient),
        < 70 => UsualRookieCoefficient,
        < 90 => GoodRookieCoefficient,
        _ => AllStarCoefficient,
    };

    private static int DefenseBonus(double perGame) => perGame switch
    {
        >= 2 => 20,
        > 1 => 10,
        _ => 0,
    };

    private void DrawBaseRates(double coeff)
    {
        BaseFieldGoalPercentage = coeff * GetGenVariation() * LEAGUE_TWO_POINTS + (IsCenter() ? 0.02 : 0);
        Base3FieldGoalPercentage = coeff * GetGenVariation() * LEAGUE_THREE_POINTS - (IsCenter() ? 0.02 : 0);

        double assists = (coeff * GetGenVariation() * 3.8 - Position) * LEAGUE_ASSISTS_PER_GAME + (Position == POSITION_PG ? 0.3 : 0);
        BaseAssistsPerGame = Math.Max(assists, LeastAssistsPerGame);

        double rebounds = coeff * Math.Max(ReboundsOfAPointGuard, Position) * GetGenVariation() * LEAGUE_REBOUNDS_PER_GAME;
        double defensiveShare = RandomExtension.NextDouble(0.6, 0.9);
        BaseOffenseReboundsPerGame = rebounds * (1 - defensiveShare);
        BaseDefenseReboundsPerGame = rebounds * defensiveShare;

        BaseStealsPerGame = (Position == POSITION_PG ? 2 : 1) * coeff * GetGenVariation() * LEAGUE_STEALS_PER_GAME;
        int blocksFactor = Position switch
        {
            POSITION_PF => 5,
            POSITION_CENTER => 7,
            _ => 1,
        };
        BaseBlocksPerGame = coeff * GetGenVariation() * LEAGUE_BLOCKS_PER_GAME * blocksFactor;
        BaseTurnoversPerGame = coeff * GetGenVariation() * LEAGUE_TURNOVERS_PER_GAME;
        BaseFoulsPerGame = coeff * GetGenVariation() * LEAGUE_FOULS_PER_GAME;

        double freeThrowsFactor = Position switch
        {
            POSITION_SG => 1.05,
            POSITION_CENTER => 0.9,
            _ => 1,
        };
        BaseFreeThrowsPercentage = Math.Min(
            BestFreeThrowsPercentage, freeThrowsFactor * coeff * GetGenVariation() * LEAGUE_FREE_THROW_PERCENTAGE);
    }

    private void DrawPast(double shotsFactor)
    {
        CareerFieldGoalsAttempts = (ShotsPerGame * shotsFactor * InitialGames).TruncateToInt();
        CareerFieldGoalsMade = (BaseFieldGoalPercentage * CareerFieldGoalsAttempts).TruncateToInt();

        double threesPerGame = (5 - Position) * 0.7 * GetGenVariation();
        if (Position == POSITION_SG)
        {
            threesPerGame *= RandomExtension.NextDouble(1.0, 2.0);
        }

        Career3FieldGoalsAttempts = (threesPerGame * InitialGames).TruncateToInt();
        Career3FieldGoalsMade = (Base3FieldGoalPercentage * Career3FieldGoalsAttempts).TruncateToInt();
        CareerOffensiveRebounds = (InitialGames * BaseOffenseReboundsPerGame).TruncateToInt();
        CareerDefensiveRebounds = (InitialGames * BaseDefenseReboundsPerGame).TruncateToInt();
        CareerAssists = (InitialGames * BaseAssistsPerGame).TruncateToInt();
        CareerSteals = (InitialGames * BaseStealsPerGame).TruncateToInt();
        CareerBlocks = (InitialGames * BaseBlocksPerGame).TruncateToInt();
        CareerTurnovers = (InitialGames * BaseTurnoversPerGame).TruncateToInt();
        CareerFreeThrowsAttempts = (RandomExtension.NextDouble(0.15, 0.25) * CareerFieldGoalsAttempts).TruncateToInt();
        CareerFreeThrowsMade = (BaseFreeThrowsPercentage * CareerFreeThrowsAttempts).TruncateToInt();
    }
}
