/*
 * Makes up a player whose past fits his position and level. GeneratePlayer settles a coefficient,
 * draws his games and then only the figures that his position needs; the others stay 0, which the
 * rates read as nothing done. Nearly every figure comes from Draw, an average times the
 * coefficient and a random factor. Line ratings are the exception: they are drawn on a curve of
 * their own and ignore the coefficient.
 */
namespace Vexa.Game.Football;

/// <summary>A new player comes with the figures of a career, drawn around the league's averages.</summary>
public partial class FootballPlayer
{
    private const float GenerateMinAmplitude = 0.85f;
    private const float GenerateMaxAmplitude = 1.15f;
    /// <summary>
    /// The .0 matters: between whole numbers these shares would come to 0.
    /// </summary>
    private const double ShareOfPassesMade = 350.0 / 580;
    private const double ShareOfTargetsCaught = 115.0 / 163;
    private const double ShareOfFieldGoalsMade = 34.0 / 42;
    private const int GamesOfLevel = 12;
    private const int OrdinaryLineRating = 85;

    /// <param name="name">His surname.</param>
    /// <param name="position">Where he plays.</param>
    /// <param name="level">From rookie to all-star.</param>
    /// <param name="initialCoeff">How his figures compare with the averages; at 0 his level decides.</param>
    public static FootballPlayer GeneratePlayer(string name, int position, int level, double initialCoeff)
    {
        FootballPlayer player = new() { Name = name, PlayerLevel = level, PlayerPosition = position };
        // Any coefficient below 0.1 counts as none given, not just 0.
        double coeff = initialCoeff < 0.1 ? player.GetCoeffByLevel() : initialCoeff;
        // Must come before the switch, because GenerateDefense reads InitialGames. Level 2 with a
        // coefficient of 1 gives 36 games on average, so 30 to 41.
        player.InitialGames = player.CareerGames = Draw((level + 1) * GamesOfLevel, coeff);
        switch (position)
        {
            case PositionQuarterback:
                player.GeneratePassing(coeff);
                player.GenerateRushing(coeff);
                break;
            case PositionHalfback or PositionFullback or PositionWideReceiver or PositionTightEnd:
                player.GenerateReceiving(coeff);
                player.GenerateRushing(coeff);
                break;
            case PositionCenter or PositionGuard or PositionTackle:
                player.GenerateRushing(coeff);
                break;
            case PositionKicker:
                player.GenerateKicking(coeff);
                break;
            case PositionKickoffReturner:
                player.CareerPuntsMade = Draw(46, coeff);
                player.CareerPuntsYards = Draw(960, coeff);
                break;
            default:
                player.GenerateDefense(coeff);
                break;
        }

        // Quarterbacks and receivers get these as well as the linemen. Defenders have had theirs
        // in GenerateDefense, and kickers and returners keep 0.
        if (player.IsOffensive())
        {
            player.OffensiveLinePassingRating = DrawLineRating();
            player.OffensiveLineRunningRating = DrawLineRating();
        }

        return player;
    }

    private void GeneratePassing(double coeff)
    {
        CareerPassingAttempts = Draw(580, coeff);
        // Taken from the attempts just drawn, so that he never completes more than he throws: 580
        // attempts give about 315 to 385.
        CareerPassingMade = (CareerPassingAttempts * ShareOfPassesMade * RandomExtension.NextDouble(0.9, 1.1)).TruncateToInt();
        CareerPassingInterceptions = Draw(15, coeff);
        CareerPassingTotalYards = Draw(5208, coeff);
        CareerPassingSacks = Draw(27, coeff);
        CareerPassingTouchdown = Draw(37, coeff);
    }

    private void GenerateRushing(double coeff)
    {
        CareerRushingAttempts = Draw(347, coeff);
        CareerRushingYards = Draw(1801, coeff);
    }

    private void GenerateReceiving(double coeff)
    {
        CareerReceivingTargets = Draw(163, coeff);
        // The share is the average here and his targets are the coefficient. Even at 1.15 the
        // share stays near 0.81, so catches can't exceed targets.
        CareerReceivingReceptions = Draw(ShareOfTargetsCaught, CareerReceivingTargets);
        CareerReceivingYards = Draw(1023, coeff);
    }

    private void GenerateDefense(double coeff)
    {
        // InitialGames already contains the coefficient, so it counts twice in the figures built
        // on it: 1.2 works as 1.44.
        CareerDefenseInterceptions = Draw(3 * InitialGames, coeff);
        CareerDefenseInterceptionsYards = Draw(38, coeff);
        CareerDefenseFumbles = Draw(InitialGames, coeff);
        CareerDefenseSacks = Draw(2 * InitialGames, coeff);
        CareerDefenseTkl = Draw(108, coeff);
        CareerDefenseTklAst = Draw(37, coeff);
        DefensiveLinePassingRating = DrawLineRating();
        DefensiveLineRunningRating = DrawLineRating();
    }

    private void GenerateKicking(double coeff)
    {
        CareerFgAttempts = Draw(42, coeff);
        // Drawn like the catches: 42 attempts give 28 to 39 made, never more than he tried.
        CareerFgMade = Draw(ShareOfFieldGoalsMade, CareerFgAttempts);
        CareerFgYards = Draw(1030, coeff);
    }

    private static int Draw(double average, double coeff) =>
        (average * coeff * RandomExtension.NextDouble(GenerateMinAmplitude, GenerateMaxAmplitude)).TruncateToInt();

    /// <summary>From 51 to 95, and few near the top.</summary>
    private static int DrawLineRating()
    {
        // The exponent makes high ratings rarer: a roll of 50 gives 70, and only 100 gives 95.
        double rating = Math.Exp(0.0062 * RandomExtension.RollD100()) * 51.407;
        // A second roll of 4 or less throws the first away and gives 85.
        return RandomExtension.RollD100() <= 4 ? OrdinaryLineRating : Math.Min(rating.TruncateToInt(), BestLineRating);
    }
}
