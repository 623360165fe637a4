/*
 * Turns a player's own figures into a rating from 50 to 99. GetPlayerRating picks a formula by
 * position. The passing, receiving, running, kicking and sack formulas work on the scouts' scale,
 * which FromScouts stretches to 100, while offensive linemen and the defenders behind the line
 * bring a total of their own. Nothing is stored here, so each call works the rating out again.
 */
namespace Vexa.Game.Football;

/// <summary>What an American football player can do. Every position is rated by what it asks for.</summary>
public static class FootballRatingHelper
{
    private const int LegendsRating = 93;
    private const int BestRating = 94;
    private const int LeastRating = 50;

    public static int GetPlayerRating(FootballPlayer player)
    {
        int rating = player.PlayerPosition switch
        {
            FootballPlayer.PositionQuarterback => FromScouts(GetPassingRating(player)),
            FootballPlayer.PositionWideReceiver => FromScouts(GetReceivingRating(player)),
            FootballPlayer.PositionHalfback or FootballPlayer.PositionFullback or FootballPlayer.PositionTightEnd =>
                FromScouts((GetReceivingRating(player) + GetRunningRating(player)) / 2),
            FootballPlayer.PositionCenter or FootballPlayer.PositionGuard or FootballPlayer.PositionTackle => player.GetOffensiveTotalRating(),
            FootballPlayer.PositionDefensiveEnd or FootballPlayer.PositionDefensiveTackle => GetDefensiveLineRating(player),
            FootballPlayer.PositionKicker => FromScouts(GetFieldGoalRating(player)),
            FootballPlayer.PositionKickoffReturner => FromScouts(GetPuntRating(player)),
            _ => player.GetDefensiveTotalRating(),
        };
        // Ordinary players stop at 94. A legend at 94 or below gets exactly 93, and one above
        // keeps his figure up to the final limit: 70 becomes 93, 97 stays 97.
        if (rating <= BestRating)
        {
            rating = player.IsLegendary() ? LegendsRating : rating;
        }
        else if (!player.IsLegendary())
        {
            rating = BestRating;
        }

        return Math.Clamp(rating, LeastRating, 99);
    }

    /// <summary>
    /// Doubles the distance from 60: a rating of 94 gives 68, 60 gives 0, and anything lower is
    /// negative.
    /// </summary>
    public static int GetDraftRating(FootballPlayer player) => 2 * player.GetPlayerRating() - 120;

    /// <summary>
    /// Without a pass the result is that of a zero rate, (0 + 20) * 0.8 = 16. A rate of 0.6 gives
    /// 64, which FromScouts turns into 80.
    /// </summary>
    public static int GetPassingRating(FootballPlayer player) =>
        player.CareerPassingMade == 0 ? 16 : ((100 * player.GetPassingPercentage() + 20) * 0.8).TruncateToInt();

    public static int GetReceivingRating(FootballPlayer player) =>
        player.CareerReceivingTargets == 0 ? 0 : ((100 * player.GetReceivingPercentage() + 15) * 0.8).TruncateToInt();

    public static int GetRunningRating(FootballPlayer player) => (12 * player.GetRushingYardsAverage()).TruncateToInt();

    public static int GetSacksRating(FootballPlayer player) => player.GetPerGame(player.CareerDefenseSacks) switch
    {
        < 1 => 0,
        < 1.5 => 20,
        < 2 => 40,
        < 2.5 => 60,
        _ => 80,
    };

    public static int GetFieldGoalRating(FootballPlayer player) => (80 * player.GetFieldGoalSuccessPercentage()).TruncateToInt();

    public static int GetPuntRating(FootballPlayer player) => (2.8 * player.GetPuntYardsAverage()).TruncateToInt();

    /// <summary>
    /// Line ratings weigh three eighths each and sacks a quarter. With 80, 70 and 1.6 sacks per
    /// game: 120 + 105 + 50 = 275, and 275 / 4 gives 68. Growth comes on top, undivided.
    /// </summary>
    private static int GetDefensiveLineRating(FootballPlayer player) =>
        (1.5 * player.DefensiveLinePassingRating + 1.5 * player.DefensiveLineRunningRating + FromScouts(GetSacksRating(player))).TruncateToInt() / 4
        + (int)player.GetGrowth();

    /// <summary>The scouts' scale ends at 80.</summary>
    private static int FromScouts(int rating) => rating * 100 / 80;
}
