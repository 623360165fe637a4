namespace Vexa.Game.Basketball;

/// <summary>How a new player with a past is drawn.</summary>
public partial class BasketballPlayer
{
    public const float GenerateMinAmplitude = 0.85f;
    public const float GenerateMaxAmplitude = 1.1f;
    public const float LeagueTwoPoints = 0.47f;
    public const float LeagueThreePoints = 0.355f;
    public const float LeagueAssistsPerGame = 12f / 7f;
    public const float LeagueReboundsPerGame = 3.125f;
    public const float LeagueStealsPerGame = 0.78f;
    public const float LeagueBlocksPerGame = 0.3f;
    public const float LeagueTurnoversPerGame = 1.1f;
    public const float LeagueFoulsPerGame = 3f;
    public const float LeagueFreeThrowPercentage = 0.755f;

    private const double AllStarCoefficient = 1.14;

    /// <summary>
    /// The usual rookie begins below an ordinary player. Good ones stay for a dozen years: with more than ten in a class, the league would have more
    /// of them every year. See "years" of Vexa.Sim.
    /// </summary>
    private const double UsualRookieCoefficient = 0.92;

    private const double GoodRookieCoefficient = 1.0;

    /// <summary>
    /// So many of a hundred rookies were born to steal, and as many to block. Without them the shipped players would keep both records for ever;
    /// with more, the league would have other figures in year ten than in year one.
    /// </summary>
    private const int BornThievesAndBlockers = 4;

    private const double LeastGivenCoefficient = 0.1;

    /// <summary>He gets nearly as many as a shooting guard; the others get more from position to position.</summary>
    private const double ReboundsOfAPointGuard = 0.9;

    private const float LeastAssistsPerGame = 0.1f;
    private const double BestFreeThrowsPercentage = 0.95;
    private const int GamesPerLevel = 60;
    private const int ShotsPerGame = 13;
    private const int MaxDefenseRating = 99;

    /// <summary>How far a generated figure strays from the league's.</summary>
    public static double GetGenVariation() => RandomExtension.NextDouble(GenerateMinAmplitude, GenerateMaxAmplitude);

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
        PlayerLevelRookie => DrawRookieCoefficient(),
        PlayerLevelElite => EliteLevelCoefficient,
        PlayerLevelAllStar => AllStarCoefficient,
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
        < 20 => RookieLevelCoefficient,
        < 40 => RandomExtension.NextDouble((double)RookieLevelCoefficient, GoodRookieCoefficient),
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

    private double DrawGift() =>
        PlayerLevel == PlayerLevelRookie && RandomExtension.RollD100() <= BornThievesAndBlockers ? RandomExtension.NextDouble(1.5, 2.0) : 1;

    private void DrawBaseRates(double coeff)
    {
        BaseFieldGoalPercentage = coeff * GetGenVariation() * LeagueTwoPoints + (IsCenter() ? 0.02 : 0);
        Base3FieldGoalPercentage = coeff * GetGenVariation() * LeagueThreePoints - (IsCenter() ? 0.02 : 0);

        double assists = (coeff * GetGenVariation() * 3.8 - Position) * LeagueAssistsPerGame + (Position == PositionPointGuard ? 0.3 : 0);
        BaseAssistsPerGame = Math.Max(assists, LeastAssistsPerGame);

        double rebounds = coeff * Math.Max(ReboundsOfAPointGuard, Position) * GetGenVariation() * LeagueReboundsPerGame;
        double defensiveShare = RandomExtension.NextDouble(0.6, 0.9);
        BaseOffenseReboundsPerGame = rebounds * (1 - defensiveShare);
        BaseDefenseReboundsPerGame = rebounds * defensiveShare;

        BaseStealsPerGame = (Position == PositionPointGuard ? 2 : 1) * coeff * GetGenVariation() * LeagueStealsPerGame * DrawGift();
        int blocksFactor = Position switch
        {
            PositionPowerForward => 5,
            PositionCenter => 7,
            _ => 1,
        };
        BaseBlocksPerGame = coeff * GetGenVariation() * LeagueBlocksPerGame * blocksFactor * DrawGift();
        BaseTurnoversPerGame = coeff * GetGenVariation() * LeagueTurnoversPerGame;
        BaseFoulsPerGame = coeff * GetGenVariation() * LeagueFoulsPerGame;

        double freeThrowsFactor = Position switch
        {
            PositionShootingGuard => 1.05,
            PositionCenter => 0.9,
            _ => 1,
        };
        BaseFreeThrowsPercentage = Math.Min(
            BestFreeThrowsPercentage, freeThrowsFactor * coeff * GetGenVariation() * LeagueFreeThrowPercentage);
    }

    private void DrawPast(double shotsFactor)
    {
        CareerFieldGoalsAttempts = (ShotsPerGame * shotsFactor * InitialGames).TruncateToInt();
        CareerFieldGoalsMade = (BaseFieldGoalPercentage * CareerFieldGoalsAttempts).TruncateToInt();

        double threesPerGame = (5 - Position) * 0.7 * GetGenVariation();
        if (Position == PositionShootingGuard)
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
